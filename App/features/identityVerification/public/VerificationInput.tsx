/*
 * Shows a contact detail in a text input with its verification state in the title slot, plus an
 * optional edit link at the side. One status is chosen per render: a spinner while a request runs,
 * a check once verified, or else a warning with a link that starts the request. The spinner is
 * driven by useBusyPress around onVerify, the check by the caller's isVerified. Props not taken
 * here go on to QHTextInputV2.
 */
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { configureAutomationTaxonomyNode, useAutomationLabel } from '@/components/automation';
import { Link } from '@/components/buttons/Link';
import { useBusyPress } from '@/components/hooks';
import { QHImage } from '@/components/images/QHImage';
import { SpinAnimation } from '@/components/images/SpinAnimation';
import { QHTextInputV2, type QHTextInputV2Props } from '@/components/inputs/QHTextInputV2';
import { AppText } from '@/components/text/AppText';
import { GLOBAL_ICONS } from '@/constants/icons';
import { pascalCase } from '@/formatters';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;

/**
 * The title is left out because the status row takes that slot.
 */
export interface VerificationInputProps extends Omit<QHTextInputV2Props, 'title' | 'ref'> {
  /**
   * Owned by the caller: a settled onVerify doesn't change it, so the unverified status comes back
   * after sending until this turns true.
   */
  isVerified: boolean;
  /** False while there is nothing yet that could be verified. */
  showVerification?: boolean;
  verifyLinkText: string;
  /** Settles when the member has been sent what they need. */
  onVerify: () => Promise<unknown>;
  /** Without it there is no link to change the value. */
  onEdit?: () => void;
}

/** A way to reach the member. Under it stands whether they have proved that it is theirs. */
export const VerificationInput = configureAutomationTaxonomyNode({
  extractNodeNameFromProps: ({ label }: VerificationInputProps) => `${pascalCase(label)}VerificationInput`,
})(function VerificationInput({
  isVerified,
  showVerification = true,
  verifyLinkText,
  onVerify,
  onEdit,
  ...inputProps
}: VerificationInputProps) {
  // A request that fails tells the member itself.
  const [verify, isSending] = useBusyPress(() => onVerify());

  // Sending is tested before isVerified, so the spinner wins if both hold. The verify link follows
  // the input's disabled prop, so a locked field can't start a request from here.
  const status = isSending ? (
    <Status name="Verifying" text={t('verifyContactInfoVerifying')} circle={colors['neutral-darker']}>
      <SpinAnimation>
        <Mark icon={GLOBAL_ICONS.loading} />
      </SpinAnimation>
    </Status>
  ) : isVerified ? (
    <Status name="Verified" text={t('verifyContactInfoVerified')} circle={colors.green}>
      <Mark icon={GLOBAL_ICONS.check} />
    </Status>
  ) : (
    <>
      <Status name="Unverified" text={t('verifyContactInfoUnverified')}>
        <QHImage source={GLOBAL_ICONS.error} style={styles.circle} tintColor={colors.yellow} />
      </Status>
      <Link automationNodeName="UnverifiedLink" disabled={inputProps.disabled} style={styles.link} onPress={verify}>
        {verifyLinkText}
      </Link>
    </>
  );

  // The title is a View even when showVerification is false; the minHeight of its style keeps room
  // for the status that may appear later.
  return (
    <View style={styles.row}>
      <View style={styles.input}>
        <QHTextInputV2 {...inputProps} title={<View style={styles.status}>{showVerification && status}</View>} />
      </View>
      {onEdit && (
        <Link automationNodeName="EditLink" disabled={inputProps.disabled} style={styles.editLink} onPress={onEdit}>
          {t('edit')}
        </Link>
      )}
    </View>
  );
});

interface StatusProps {
  name: string;
  text: string;
  circle?: string;
  children: ReactNode;
}

/**
 * The name forms the automation labels of both parts: "Verified" gives VerifiedLogo and
 * VerifiedText. Without circle no background colour is set, as for the unverified icon, which
 * itself fills the circle's size.
 */
const Status = ({ name, text, circle, children }: StatusProps) => (
  <>
    <View {...useAutomationLabel(`${name}Logo`)} style={[styles.circle, { backgroundColor: circle }]}>
      {children}
    </View>
    <AppText automationNodeName={`${name}Text`} style={styles.text}>
      {text}
    </AppText>
  </>
);

const Mark = ({ icon }: { icon: ComponentType }) => (
  <QHImage source={icon} style={styles.mark} tintColor={colors.white} />
);

const { tiny } = Metrics.icons;
const { bodyXs } = Fonts.style;

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  input: { flex: 1 },
  status: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    minHeight: Math.max(tiny, bodyXs.lineHeight),
    marginTop: Metrics.SPACING_XXS,
  },
  circle: { width: tiny, height: tiny, borderRadius: tiny / 2, alignItems: 'center', justifyContent: 'center' },
  mark: { width: Metrics.icons.xs, height: Metrics.icons.xs },
  text: { ...bodyXs, marginHorizontal: Metrics.SPACING_XXS, color: colors['neutral-darker'] },
  link: bodyXs,
  editLink: { ...Fonts.style.bodySmall, marginTop: Metrics.SPACING_XXXL, marginStart: Metrics.SPACING_XS },
});
