/*
 * Shows the credit score in a tile of the home tab, with its change in points and an arrow below.
 * The profile's status picks the case: activated shows the points, blocked replaces score and
 * points with a dash and a notice, and any other status has no message. The record comes from the
 * cache that the home query fills, and the values on display also feed the tile's report.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { MaterialIcons } from '@/components/images/MaterialIcons';
import { CREDIT_SCORE_CHANGE_TYPES } from '@/formatters/changeSentiment';
import { useGetCreditScoreDataQuery } from '@/graphql/generated/hooks';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { getCreditScoreProfileCompletionData } from '@/store/selectors/profileCompletion';
import { DesignTokens, Metrics } from '@/theme';
import { FROM_CACHE, type TilePlace, TopNumberTile } from './TopNumberTile';
import { TopNumberTileCreditScoreValue, TopNumberTileSubText } from './tileParts';

const { colors } = DesignTokens;

export function CreditScoreTopNumberTile(place: TilePlace) {
  const { status } = useSelector(getCreditScoreProfileCompletionData);
  const report = useGetCreditScoreDataQuery(FROM_CACHE).data?.tuCreditReportIdentityProfile;
  // A blocked member counts as activated for the tile but not as enrolled in the report, so the
  // two flags must stay apart.
  const isActivated = status === 'Activated';
  const isBlocked = status === 'Blocked';
  // An activated member may still have no score. Then there are neither points nor an arrow, and
  // the value falls back to the no-data text.
  const hasScore = isActivated && typeof report?.vantageScore3 === 'number';

  // The sign is dropped because the arrow takes the direction from a field of its own: a delta of
  // -12 with a decrease becomes 12 points beside a downward arrow. A missing delta counts as 0.
  const change = Math.abs(report?.vantageScore3Delta ?? 0);
  const bucket = isBlocked ? '' : report?.vantageScore3Bucket;
  const points = hasScore ? t('scoreChangePoints', { count: change }) : null;
  // The notice for a blocked profile comes first, so points can't appear beside the dash.
  const message = isBlocked ? t('profileCompletionBlockedGroupTitle') : points;
  const hasFallen = report?.vantageScore3ChangeDirection === CREDIT_SCORE_CHANGE_TYPES.DECREASE;

  return (
    <TopNumberTile
      {...place}
      title={t('userOverviewCreditScoreTitle')}
      rootField="tuCreditReportIdentityProfile"
      destination={ScreenConfigs.Credit.Credit}
      isActivated={isActivated || isBlocked}
      report={{ featureName: 'credit_score', isEnrolled: isActivated, message, category: bucket, change }}
    >
      <TopNumberTileCreditScoreValue
        score={isBlocked ? '—' : (report?.vantageScore3 ?? t('noDataIndicator'))}
        isBlocked={isBlocked}
        creditStatus={bucket}
      />
      <TopNumberTileSubText text={message} icon={hasScore && <ChangeArrow hasFallen={hasFallen} />} />
    </TopNumberTile>
  );
}

/**
 * The label puts the direction into words, which the icon and its colour alone would not.
 */
const ChangeArrow = ({ hasFallen }: { hasFallen: boolean }) => (
  <View role="img" accessibilityLabel={hasFallen ? 'Down' : 'Up'}>
    <MaterialIcons
      name={hasFallen ? 'arrow-downward' : 'arrow-upward'}
      size={Metrics.icons.tiny}
      color={colors[hasFallen ? 'red-light' : 'green-light']}
    />
  </View>
);
