/*
 * Draws the details of one real asset: a header with logo, name and town, and below it the value
 * with the actions that its origin allows. `isSelfReported` decides between the two sets of
 * actions, and both ways to delete end in the `deleteAsset` that the parent passes in. The parent
 * also owns the progress: once it sets `isDeleting`, a status text takes the place of the whole
 * section. The refresh state comes from `RefreshControlContext` and not from the props.
 */
import type { RealAsset } from 'net-worth/types';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Navigation } from 'shell/navigation';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { createNamedLogger } from '@/boot/logging';
import { ImpressionWrapper } from '@/components/impressions';
import { Section } from '@/components/layout/Section';
import { RefreshControl } from '@/components/scrolling/RefreshControl';
import { RefreshControlContext } from '@/components/scrolling/RefreshControlContext';
import { VisibilityScrollView } from '@/components/scrolling/VisibilityScrollView';
import { AppText } from '@/components/text/AppText';
import { AccountDetailsHeaderOverview } from '@/features/accounts/public/AccountDetailsHeaderOverview';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { formatValue } from '../public/formatValue';
import { getAssetAttributes, NET_WORTH_EVENTS } from '../tracking';
import { DeleteHomeLink } from './DeleteHomeLink';
import { formatTown, getAssetAddress, getAssetName } from './getAssetName';
import { getAssetTexts } from './getAssetTexts';
import { HideFromNetWorthSwitchCell } from './HideFromNetWorthSwitchCell';
import { RealAssetIconSize, RealAssetLogo } from './RealAssetLogo';

const logger = createNamedLogger('netWorth/RealAssetDetails');

interface Props {
  asset: RealAsset;
  /**
   * While true, the section is not rendered at all, so no edit, hiding or second deletion can be
   * started from here.
   */
  isDeleting: boolean;
  /**
   * Handed on as `onConfirmDelete`, to the edit form for a self-reported asset and to
   * `DeleteHomeLink` for any other. Nothing in this component asks for a confirmation first.
   */
  deleteAsset: () => void;
}

/** A valued home can be hidden and unlinked; what the member reported can be edited, and deleted there. */
export function RealAssetDetails({ asset, isDeleting, deleteAsset }: Props) {
  const { id, type, amount, isSelfReported, isHiddenFromNetWorth } = asset;
  // The nickname if there is one, otherwise the short address. The same text serves as the
  // subtitle, as the nickname the edit form starts with, and as the address in the delete link.
  const name = getAssetName(asset);
  const { present } = useNavigate();
  // This component draws its own scroll view, so it has to attach the refresh control here and
  // needs the state that goes with it.
  const { refreshing, onRefresh } = useContext(RefreshControlContext);

  // Reached only for a self-reported asset, as the section gets no `action` otherwise. The form
  // starts with the current amount and name, and takes `deleteAsset` along because this screen
  // shows such an asset no delete link.
  const edit = () => {
    trackLegacyAmplitudeEvent(NET_WORTH_EVENTS.MANUAL_ACCOUNT.EDIT_DETAILS, { assetType: type });
    present(
      withProps(ScreenConfigs.NetWorth.AddSelfReportedAsset, {
        isEditMode: true,
        assetId: id,
        assetType: type,
        initialAmount: amount,
        initialNickname: name,
        onConfirmDelete: deleteAsset,
        // The form is dismissed by its own container id. A failed dismissal is caught and logged,
        // so it does not become an unhandled rejection, and what was submitted is not touched by
        // it.
        onSubmit: ({ containerId }) =>
          Navigation.dismiss(containerId).catch((error) => logger.error('the form stays open', error)),
      }),
    );
  };

  // The label of the value, the edit action, the hide switch and the delete link all hang on
  // `isSelfReported` and have to change together: a reported asset has an "estimatedValue" and can
  // be edited, any other has a "redfinEstimate" and gets the switch and the link.
  return (
    <ImpressionWrapper
      eventType="net_worth_account_details_impression"
      entityName={isSelfReported ? 'net_worth_manual_account_details' : 'net_worth_account_details'}
      payload={{ additional_attributes: getAssetAttributes(asset, 'full_screen') }}
    >
      <VisibilityScrollView
        style={ApplicationStyles.screen.mainContainer}
        showsVerticalScrollIndicator={false}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
      >
        <AccountDetailsHeaderOverview
          IconComponent={
            <RealAssetLogo
              type={type}
              isSelfReported={isSelfReported}
              isHidden={isHiddenFromNetWorth}
              size={RealAssetIconSize.LARGE}
            />
          }
          title={t(getAssetTexts(type).name)}
          subtitle={name}
          subtitleLineTwo={formatTown(getAssetAddress(asset))}
          lastUpdatedTime={asset.lastReportedOrSyncedAt}
          isRefreshing={false}
          isSelfReported={isSelfReported}
        />
        {isDeleting ? (
          <AppText role="status" style={styles.deleting}>
            {t(isSelfReported ? 'deleting' : 'unlinking')}
          </AppText>
        ) : (
          <>
            <Section
              label={t('details')}
              hasTopBorder
              hasBottomBorder={false}
              actionLabel={t('edit')}
              action={isSelfReported ? edit : undefined}
            >
              {!isSelfReported && <HideFromNetWorthSwitchCell asset={asset} />}
              <View style={styles.row}>
                <AppText style={Fonts.style.body}>{t(isSelfReported ? 'estimatedValue' : 'redfinEstimate')}</AppText>
                <AppText style={Fonts.style.body}>{formatValue(amount)}</AppText>
              </View>
            </Section>
            {!isSelfReported && <DeleteHomeLink shortFormAddress={name} onConfirmDelete={deleteAsset} />}
          </>
        )}
      </VisibilityScrollView>
    </ImpressionWrapper>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: Metrics.SPACING_MEDIUM,
    paddingVertical: Metrics.SPACING_SMALL,
  },
  deleting: {
    ...Fonts.style.body,
    color: DesignTokens.colors['neutral-darker'],
    margin: Metrics.SPACING_XL,
    textAlign: 'center',
  },
});
