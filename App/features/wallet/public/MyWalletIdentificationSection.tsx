/*
 * Shows a collapsible list of the member's card accounts on the home screen while at least one is
 * unreported. The accounts and the progress come from useIdentificationProgress, and whether the
 * list is open comes from a cached fragment. A toggle writes that fragment, which is read again
 * here, so the choice outlives the component. Pressing an account presents the identification
 * screen for it; once no account is unreported, the section renders nothing.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { trackInteraction } from '@/analytics/trackInteraction';
import { ImpressionWrapper } from '@/components/impressions';
import { useFragment } from '@/graphql/cache';
import { CollapsibleChecklistModuleStateFragmentFragmentDoc as StateFragment } from '@/graphql/generated/operations';
import { CollapsibleChecklistModuleEnum } from '@/graphql/generated/schema';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { Metrics } from '@/theme';
import { CollapsibleChecklist } from '../checklist/CollapsibleChecklist';
import { CreditCardCell } from '../checklist/CreditCardCell';
import {
  getChecklistCacheId,
  setCollapsibleChecklistModuleState,
} from '../checklist/setCollapsibleChecklistModuleState';
import { useIdentificationProgress } from '../checklist/useIdentificationProgress';

/**
 * Names the stored open state. Reading and writing must use the same value, or a toggle would be
 * saved where the section doesn't look.
 */
const { MyWalletHome } = CollapsibleChecklistModuleEnum;
const SECTION_NAME = 'know_my_wallet_home_module';

/** Asks which cards the member's accounts are, as long as one is open. Show it only once the wallet cards are cached. */
export function MyWalletIdentificationSection({ sectionIndex }: { sectionIndex: number }) {
  const { present } = useNavigate();
  // The unreported accounts decide whether the section shows, but the list draws all of accounts,
  // so those already answered stay in it beside the open ones.
  const { unreported, identified, accounts, progress, progressText } = useIdentificationProgress();
  const stored = useFragment(StateFragment, { id: getChecklistCacheId(MyWalletHome) });
  // Open until the member has toggled it. A stored false has to survive, which is why the default
  // comes in with ?? and not with ||.
  const isOpen = stored.data?.isOpen ?? true;

  const numUnlinkedAccounts = unreported.length;
  // Tracks a view on mount and again when the count changes to another number above zero: going
  // from 3 to 2 sends one more, going from 1 to 0 sends none.
  useEffect(() => {
    if (numUnlinkedAccounts > 0) {
      trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.KNOW_MY_WALLET.HOME_MODULE.VIEWED_PAGE);
    }
  }, [numUnlinkedAccounts]);

  // Waiting for the fragment matters because isOpen is true as long as there is no data: a list
  // the member had collapsed would otherwise mount open.
  if (numUnlinkedAccounts === 0 || stored.loading) return null;
  // The payload counts accounts, not progress steps: with 5 accounts of which 2 are identified,
  // cards_linked is 5 and cards_identified is 2.
  return (
    <ImpressionWrapper
      eventType="know_my_wallet_home_module_impression"
      entityName={SECTION_NAME}
      shouldFlexContainer={false}
      payload={{
        section_name: SECTION_NAME,
        section_position: sectionIndex,
        additional_attributes: {
          cards_linked: accounts.length,
          cards_identified: identified.length,
          module_state: isOpen ? 'open' : 'collapsed',
        },
      }}
    >
      <CollapsibleChecklist
        title={t('myWalletHomeTitle')}
        subtitle={t('myWalletHomeBody')}
        initialIsOpen={isOpen}
        progress={progress}
        progressBarText={progressText}
        onToggle={rememberToggle}
      >
        <View style={styles.list}>
          {accounts.map((account, index) => (
            <CreditCardCell
              key={account.id}
              account={account}
              elementIndex={index}
              sectionIndex={sectionIndex}
              sectionName={SECTION_NAME}
              handleOnPress={() =>
                present(withProps(ScreenConfigs.MemberHome.IdentifyCard, { financialAccount: account }))
              }
            />
          ))}
        </View>
      </CollapsibleChecklist>
    </ImpressionWrapper>
  );
}

/**
 * Gets the state after the toggle, so true is tracked as "open" and false as "collapse". It needs
 * nothing from the component and so stays the same function between renders.
 */
const rememberToggle = (isOpen: boolean) => {
  trackInteraction({
    entity_name: 'open_collapse_know_my_wallet_home_module_module',
    action: isOpen ? 'open' : 'collapse',
  });
  setCollapsibleChecklistModuleState(MyWalletHome, isOpen);
};

const styles = StyleSheet.create({ list: { marginTop: Metrics.SPACING_XL } });
