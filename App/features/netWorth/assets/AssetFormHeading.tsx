import { StyleSheet, View } from 'react-native';
import { ImpressionWrapper } from '@/components/impressions';
import { AppText } from '@/components/text/AppText';
import type { NetWorthRealAssetTypeEnum } from '@/graphql/generated/schema';
import { t } from '@/i18n';
import { Fonts, Metrics } from '@/theme';
import {
  ASSET_TYPE_TO_PROPERTY_TYPE_MAP,
  getHomeErrorImpression,
  HomeValueResultErrorAnalyticsMessage,
} from '../tracking';
import { RealAssetIconSize, RealAssetLogo } from './RealAssetLogo';

export interface AssetFormOrigin {
  assetType: NetWorthRealAssetTypeEnum;
  /** The address of a home brought no estimate. */
  isFromAddress?: boolean;
  /** The member chose the form after an error, or over the homes that were found. */
  isFromError?: boolean;
}

/** Why the member is asked for the value of their home; or just the picture of what they add. */
export function AssetFormHeading({ assetType, isFromAddress, isFromError }: AssetFormOrigin) {
  if (isFromAddress || isFromError) {
    return (
      <ImpressionWrapper
        {...getHomeErrorImpression(HomeValueResultErrorAnalyticsMessage.CantFindValueGotIt)}
        disableEventEmission={!isFromAddress}
        shouldFlexContainer={false}
      >
        <AppText accessibilityRole="header" style={styles.title}>
          {t(isFromAddress ? 'addSelfReportedNotFoundErrorTitle' : 'addSelfReportedGenericErrorTitle')}
        </AppText>
      </ImpressionWrapper>
    );
  }
  return (
    <ImpressionWrapper
      eventType="manual_asset_impression"
      entityName="edit_or_add_manual_asset_type"
      payload={{ additional_attributes: { asset_type: ASSET_TYPE_TO_PROPERTY_TYPE_MAP[assetType] } }}
      shouldFlexContainer={false}
    >
      <View style={styles.logo}>
        <RealAssetLogo type={assetType} isSelfReported size={RealAssetIconSize.LARGE} />
      </View>
    </ImpressionWrapper>
  );
}

const styles = StyleSheet.create({
  title: { ...Fonts.style.title, margin: Metrics.SPACING_XL, textAlign: 'center' },
  logo: { alignItems: 'center', marginVertical: Metrics.SPACING_XL },
});
