/*
 * Draws the error page of a Yodlee connection from the variant that its error message selects. A
 * variant holds texts and action names; the screen maps each name to a function, so the main
 * button and the links inside hints share one table. Relinking goes through useSave, whose busy
 * state shows on the main button. Without a portal the page still appears, but it offers no
 * unlinking and gives the impression no institution.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { useSave } from '@/components/forms';
import { AppText } from '@/components/text/AppText';
import { TitleSubtitleView } from '@/components/text/TitleSubtitleView';
import { t } from '@/i18n';
import { useNavigate } from '@/navigation/useNavigate';
import { QH_SUPPORT_URLS } from '@/sdk/links';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import type { LinkingInstitution, LinkingPortal } from '../linkingRecords';
import { getProviderOverviewLogoById } from '../public/institutionLogos';
import { FDPManageProviderAccountHeader } from '../shared/FDPManageProviderAccountHeader';
import { InstitutionImpression } from '../shared/InstitutionImpression';
import { PortalResultLayout } from '../shared/PortalResultLayout';
import { TextEndingInLink } from '../shared/TextEndingInLink';
import { getYodleeErrorVariant, type Hint, type YodleeErrorAction } from './yodleeErrorVariants';

interface Props {
  /** A login that never reached the bank has made none. */
  financialPortal?: LinkingPortal | null;
  marketplaceInstitution?: LinkingInstitution | null;
  onRelink: () => Promise<unknown>;
  onUnlink: () => void;
  onClose: () => void;
  onContactUs: () => void;
}

/** What is wrong with a Yodlee connection, and the one thing that helps. */
export function YodleeErrorScreen({
  financialPortal: portal,
  marketplaceInstitution: institution,
  onRelink,
  onUnlink,
  onClose,
  onContactUs,
}: Props) {
  // A missing portal or message gives the try-again-later variant, so there is always something to
  // draw.
  const { title, subtitle, steps, hint, button } = getYodleeErrorVariant(portal?.errorMessage);
  const { openPage } = useNavigate();
  // Call relink, not onRelink: isRelinking follows only what is sent through useSave.
  const [relink, isRelinking] = useSave({ send: onRelink, canLeave: true });

  // Typed as a full Record, so a new action name does not compile until it has a function here.
  const actions: Record<YodleeErrorAction, () => void> = {
    // The wrapper keeps the arguments of a press from reaching relink.
    relink: () => relink(),
    close: onClose,
    contactUs: onContactUs,
    openBank: () => openPage(institution?.loginUrl ?? ''),
    openHelp: () => openPage(QH_SUPPORT_URLS.LINK_ACCOUNT),
  };
  // The text doubles as the key, so the steps of one variant must differ in their texts. A hint
  // with a link is centred only if the variant has no steps; among steps it is not.
  const renderHint = ({ text, link }: Hint) =>
    link ? (
      <TextEndingInLink key={text} text={text} link={link.text} onPress={actions[link.action]} isCentered={!steps} />
    ) : (
      <AppText key={text} style={styles.step}>
        {text}
      </AppText>
    );

  // The header gets an object made from the institution alone, so it can be drawn for a login that
  // has no portal yet. Steps come before the hint when a variant has both.
  return (
    <InstitutionImpression
      entityName="institution_linked_relink"
      institution={portal && institution}
      source="yodlee"
      state={portal?.authState}
    >
      <PortalResultLayout
        actions={
          <>
            <Button isLoading={isRelinking} onPress={actions[button.action]}>
              {button.text}
            </Button>
            {portal && <Link onPress={onUnlink}>{t('FDPManageProviderAccountDeletePrompt')}</Link>}
          </>
        }
      >
        <FDPManageProviderAccountHeader
          financialPortal={{ marketplaceInstitution: institution }}
          logoSource={getProviderOverviewLogoById(institution, true)}
          accountIsInError
        />
        <TitleSubtitleView title={title} subtitle={subtitle} />
        {steps && <View style={styles.steps}>{steps.map(renderHint)}</View>}
        {hint && renderHint(hint)}
      </PortalResultLayout>
    </InstitutionImpression>
  );
}

const styles = StyleSheet.create({
  steps: { alignSelf: 'stretch', gap: Metrics.SPACING_MEDIUM, marginHorizontal: Metrics.SPACING_MEDIUM },
  step: { ...Fonts.style.bodySmall, color: DesignTokens.colors['neutral-darker'] },
});
