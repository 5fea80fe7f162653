/*
 * Lists the kinds of asset that can be added and starts the route that belongs to the one pressed.
 * A cell calls the function from `useChoose`, which reports the choice and then either runs a
 * whole flow or pushes the manual form and, after it, the confirmation. An account runs a flow,
 * and so does a home unless `isManualAdd` is set. The code of a flow is imported only when it is
 * chosen.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { ImpressionWrapper } from '@/components/impressions';
import { AppText } from '@/components/text/AppText';
import { FeatureFlagNames } from '@/constants/featureFlags';
import { NET_WORTH_MANUAL_PROPERTY_TYPES } from '@/constants/netWorth';
import { modalPush, type NativeNavigationFSM } from '@/fsm/base';
import { useStartFlow } from '@/fsm/useStartFlow';
import { useIsFeatureFlagEnabled } from '@/graphql/featureFlags';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { ApplicationStyles, Fonts, Metrics } from '@/theme';
import { ASSET_TYPE_TO_PROPERTY_TYPE_MAP, NET_WORTH_EVENTS } from '../tracking';
import { BaseManualSelectionCell } from './BaseManualSelectionCell';
import { RealAssetIconSize, RealAssetLogo } from './RealAssetLogo';

/**
 * The keys are the kinds that `choose` accepts. They also index the two analytics maps, so a new
 * kind needs an entry there as well as here.
 */
const TITLES = { ACCOUNT: 'account', HOME: 'home', AUTO: 'car', PERSONAL_PROPERTY: 'miscellaneous' } as const;
const PROPERTY_TYPES = ['HOME', 'AUTO', 'PERSONAL_PROPERTY'] as const;

interface Props {
  /** Even a home is added by hand, without an estimate. */
  isManualAdd?: boolean;
  shouldShowAccount?: boolean;
}

/** Asks what the member wants to add, and leads on inside the same modal. */
export function SelfReportedSelectionScreen({ isManualAdd = false, shouldShowAccount = true }: Props) {
  // The hook stands before `&&` so that it runs on each render. Behind `shouldShowAccount` it
  // would be skipped when that is false, which React does not allow for hooks.
  const hasAccount = useIsFeatureFlagEnabled(FeatureFlagNames.SelfReportedFinancialAccounts) && shouldShowAccount;
  // The account comes first and so shifts the `element_position` of the others: a home is at 1
  // with it and at 0 without it.
  const types = hasAccount ? (['ACCOUNT', ...PROPERTY_TYPES] as const) : PROPERTY_TYPES;
  const choose = useChoose(isManualAdd);

  return (
    <ScrollView style={ApplicationStyles.screen.mainContainer} contentContainerStyle={styles.content}>
      <AppText accessibilityRole="header" style={styles.title}>
        {t('netWorthManualSelfReportedSelectionTitle')}
      </AppText>
      {types.map((type, index) => (
        <ImpressionWrapper
          key={type}
          eventType="choose_manual_asset_type_impression"
          entityName="manual_asset_type"
          payload={{
            element_position: index,
            additional_attributes: { asset_type: ASSET_TYPE_TO_PROPERTY_TYPE_MAP[type] },
          }}
        >
          <BaseManualSelectionCell
            title={t(TITLES[type])}
            Icon={<RealAssetLogo type={type} isSelfReported size={RealAssetIconSize.MEDIUM} />}
            onPress={() => choose(type)}
          />
        </ImpressionWrapper>
      ))}
    </ScrollView>
  );
}

/**
 * `modalPush` is applied here because `AddAHomeFSM` does not fix how it is shown; the account flow
 * below is created as it is.
 */
const createHomeFlow = async (containerId: string) => {
  const { AddAHomeFSM } = await import('../flows/AddAHomeFSM');
  return modalPush(AddAHomeFSM).create({ containerId });
};

const createAccountFlow = async (containerId: string) => {
  const { AddFinancialAccountFSM } = await import('@/features/accounts/flows/AddFinancialAccountFSM');
  return AddFinancialAccountFSM.create({ containerId });
};

const useChoose = (isManualAdd: boolean) => {
  const { push, close } = useNavigate();
  const startFlow = useStartFlow();
  const { AddSelfReportedAsset, ManualSelfReportedAssetConfirmation } = ScreenConfigs.NetWorth;

  // The common course of both flows: create it for the container, start it, wait until it is over,
  // and then decide whether the modal has to go.
  const run = (create: (containerId: string) => Promise<NativeNavigationFSM>) =>
    startFlow(async (containerId) => {
      const flow = await create(containerId);
      // A new flow rests in its initial state. Without this call it would show no screen, and the
      // wait below would not end by the flow's own steps.
      flow.$performNextTransition();
      // Who went back out of the flow is here again; who closed it has closed the modal.
      const { name } = await flow.whileActive();
      // A home flow that ends in `CANCELED`, for example, matches neither name, so the modal
      // closes. Closing after `NAVIGATION_POP` too would take away the list the member has just
      // returned to.
      if (name !== 'NAVIGATION_POP' && name !== 'NAVIGATION_DISMISS') close();
    });

  return (type: keyof typeof TITLES) => {
    trackLegacyAmplitudeEvent(NET_WORTH_EVENTS.MANUAL_REPORT.SELECT_TYPE, {
      type: NET_WORTH_MANUAL_PROPERTY_TYPES[type],
    });
    if (type === 'ACCOUNT') return run(createAccountFlow);
    // With `isManualAdd` a home falls through to the form below, just as a car does.
    if (type === 'HOME' && !isManualAdd) return run(createHomeFlow);
    push(
      withProps(AddSelfReportedAsset, {
        assetType: type,
        // The confirmation finds its asset by id, so it can only be pushed once the form has
        // handed that id over.
        onSubmit: ({ assetId }) => push(withProps(ManualSelfReportedAssetConfirmation, { assetId })),
      }),
    );
  };
};

const styles = StyleSheet.create({
  content: { gap: Metrics.SPACING_SMALL, padding: Metrics.SPACING_MEDIUM },
  title: { ...Fonts.style.title, marginVertical: Metrics.SPACING_SMALL, textAlign: 'center' },
});
