/*
 * Explains to a blocked member why there is no score. The identity state is matched against an
 * ordered table, and the first entry that applies supplies the texts, an optional link and whether
 * a retry is offered. A known duplicate email replaces the description with three lines that show
 * the address.
 */
import type { IdentityState } from 'auth-tools/reducers';
import * as status from 'auth-tools/selectors';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ErrorScreen } from '@/components/states/ErrorScreen';
import { AppText } from '@/components/text/AppText';
import { type TextKey, t } from '@/i18n';
import { ExternalLinks } from '@/sdk/links';
import type { RootState } from '@/store/state';
import { useMember } from '@/store/useMember';
import { Metrics } from '@/theme';
import { creditStyles } from '../shared/creditStyles';
import { useActivation } from './useActivation';

/**
 * Every field is optional, and what an entry leaves out isn't passed to the error screen. The
 * button gets its text only when canTryAgain is set.
 */
interface BlockedState {
  title?: TextKey;
  description?: TextKey;
  link?: { url: string; text: TextKey };
  canTryAgain?: boolean;
}

/** The first that applies counts. */
const BLOCKED_STATES: (BlockedState & { applies: (identity: IdentityState) => unknown })[] = [
  {
    // Either condition is enough. Since the search stops at the first match, a member who also
    // fits a later entry, such as a failed enrolment, still sees this one.
    applies: (identity) => status.isTransunionOtherThinFile(identity) || status.notEnoughData(identity),
    title: 'blockedNotEnoughDataTitle',
    description: 'blockedNotEnoughDataSubtitle',
    link: { url: ExternalLinks.HOW_TO_BUILD_CREDIT_URL, text: 'blockedNotEnoughDataLink' },
  },
  {
    // The one entry that offers a retry, which starts the activation again.
    applies: (identity) => status.isTransunionNoData(identity) || status.isTransunionFailVerification(identity),
    title: 'blockedFailedVerificationTitle',
    description: 'blockedFailedVerificationSubtitle',
    canTryAgain: true,
  },
  { applies: status.isTransunionDuplicate, title: 'blockedDuplicateTitle', description: 'blockedDuplicateSubtitle' },
  {
    applies: status.isDeceased,
    title: 'blockedIsDeceasedTitle',
    description: 'blockedIsDeceasedSubtitle',
    link: { url: ExternalLinks.TRANSUNION_URL, text: 'blockedIsDeceasedLink' },
  },
  {
    applies: status.enrollFailed,
    description: 'blockedEnrollFailedSubtitle',
    link: { url: ExternalLinks.TRANSUNION_URL, text: 'blockedEnrollFailedLink' },
  },
  {
    applies: status.isAuthenticated,
    title: 'blockedTUAuthenticatedTitle',
    description: 'blockedTUAuthenticatedSubtitle',
  },
  { applies: status.hasTUDuplicateEmail, title: 'blockedTUDuplicateEmailTitle' },
];

/**
 * Covers a blocked member whom no entry describes, so the component can always take its texts from
 * an object.
 */
const OTHERWISE: BlockedState = { title: 'blockedTUTitle', description: 'blockedTUSubtitle' };

/**
 * Hands out objects that were built once with the module. The same state gives the same reference,
 * so useSelector causes no needless redraw.
 */
const getBlockedState = ({ identity }: RootState): BlockedState =>
  BLOCKED_STATES.find(({ applies }) => applies(identity)) ?? OTHERWISE;

/** Why TransUnion gives this member no score, and what they can do about it. */
export function CreditScoreProfileBlockedState() {
  const { title, description, link, canTryAgain } = useSelector(getBlockedState);
  // Takes precedence over the description of whichever entry matched. The entry for a duplicate
  // email has only a title, as its description is built from this address.
  const duplicateEmail = useMember(status.getTUDuplicateEmail);
  const { startTu } = useActivation();
  return (
    <ErrorScreen
      isTabScreen
      title={title && t(title)}
      description={duplicateEmail ? <DuplicateEmail email={duplicateEmail} /> : description && t(description)}
      url={link?.url}
      linkDescription={link && t(link.text)}
      buttonText={canTryAgain ? t('tryAgain') : undefined}
      onButtonPress={startTu}
    />
  );
}

/**
 * Three separate texts, so that the address can stand on a line of its own in a stronger style
 * between the two halves of the sentence.
 */
const DuplicateEmail = ({ email }: { email: string }) => (
  <View style={styles.lines}>
    <AppText automationNodeName="DescriptionSubtitle1" style={[creditStyles.body, creditStyles.centered]}>
      {t('blockedTUDuplicateEmailSubtitlePartOne')}
    </AppText>
    <AppText automationNodeName="DuplicateEmail" style={[creditStyles.subtitle, creditStyles.centered]}>
      {email}
    </AppText>
    <AppText automationNodeName="DescriptionSubtitle2" style={[creditStyles.body, creditStyles.centered]}>
      {t('blockedTUDuplicateEmailSubtitlePartTwo')}
    </AppText>
  </View>
);

const styles = StyleSheet.create({ lines: { gap: Metrics.SPACING_SMALL, marginTop: Metrics.SPACING_MEDIUM } });
