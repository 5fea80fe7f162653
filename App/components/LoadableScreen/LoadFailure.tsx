/*
 * Draws the message that replaces a screen's content when loading failed. LoadFailure adds a page
 * impression around LoadFailureMessage, which can also be used alone. The message picks its texts
 * from two things, whether the phone is offline and whether the caller passed a way to retry, then
 * shows them and hands them to the spoken error hook.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { pascalCase } from '@/formatters';
import { cloudTrouble } from '@/Images/states';
import { t } from '@/i18n';
import { getIsOffline } from '@/store/selectors/appStatus';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { Link } from '../buttons/Link';
import { NavigationContext } from '../contexts';
import { QHImage } from '../images/QHImage';
import { UncoveredView } from '../layout/UncoveredView';
import { AppText } from '../text/AppText';
import { LIVE_REGION } from '../text/liveRegion';
import { useSpokenError } from '../text/useSpokenError';
import { WithPageImpression } from './WithPageImpression';

const { colors } = DesignTokens;

export interface LoadFailureTitles {
  errorTitle?: string;
  /** When the member can't have it tried again. */
  nonRetriableErrorTitle?: string;
}

interface Props extends LoadFailureTitles {
  /**
   * Leaving it out does more than hide the link: it also selects the non-retriable title and
   * description.
   */
  onRetry?: () => void;
}

/** In place of a screen's content when there is none. */
export const LoadFailure = (props: Props) => (
  <WithPageImpression entityName="generic_loadablescreen_error">
    <LoadFailureMessage {...props} />
  </WithPageImpression>
);

/** The same on a screen whose page impression doesn't wait for its content. */
export function LoadFailureMessage({
  errorTitle = t('loadableScreenErrorTitle'),
  nonRetriableErrorTitle = t('loadableScreenErrorTitle'),
  onRetry,
}: Props) {
  const isOffline = useSelector(getIsOffline);
  // Only names the refresh link for automation; outside a navigation context the name goes without
  // a segment.
  const segmentKey = useContext(NavigationContext)?.segmentKey ?? '';

  // Being offline comes first, whatever titles the caller gave, since a retry can't help without a
  // network. Online, a caller with onRetry gets errorTitle and the question whether to try again;
  // one without gets nonRetriableErrorTitle and the advice to come back later.
  const [title, description] = isOffline
    ? [t('offlineMessageTitle'), t('offlineMessageDescription')]
    : onRetry
      ? [errorTitle, t('loadableScreenErrorRetriableDescription')]
      : [nonRetriableErrorTitle, t('loadableScreenErrorNonretriableDescription')];
  // Title and description are spoken as one text, so going offline while the message shows gives
  // the hook a different text.
  useSpokenError(`${title} ${description}`);

  return (
    <UncoveredView {...LIVE_REGION} style={styles.container}>
      <QHImage source={cloudTrouble} style={styles.picture} />
      <AppText automationNodeName="Title" accessibilityRole="header" style={styles.title}>
        {title}
      </AppText>
      <View style={styles.row}>
        <AppText automationNodeName="Description" style={styles.description}>
          {`${description} `}
        </AppText>
        {!isOffline && onRetry && (
          <Link
            automationNodeName={`${pascalCase(segmentKey)}RefreshLink`}
            onPress={() => onRetry()}
            style={styles.link}
          >
            {t('refresh')}
          </Link>
        )}
      </View>
    </UncoveredView>
  );
}

const styles = StyleSheet.create({
  container: { justifyContent: 'center', marginHorizontal: Metrics.SPACING_XXXL },
  picture: { alignSelf: 'center', marginBottom: Metrics.SPACING_XL },
  title: { ...Fonts.style.title, color: colors['neutral-darkest'], textAlign: 'center' },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: Metrics.SPACING_XS,
  },
  description: { ...Fonts.style.bodyXs, color: colors['neutral-darker'], textAlign: 'center' },
  link: Fonts.style.bodyXs,
});
