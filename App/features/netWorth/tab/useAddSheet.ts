/*
 * Answers a press on one top bar button with an action sheet and starts what the member picks.
 * Linking an account and adding a home run as flows through startFlow, while adding by hand
 * presents a screen. Each choice is tracked twice, as a legacy event with its location and as an
 * interaction, before anything opens, so the events count attempts and not finished links.
 */
import { useTopBarButtonPressed } from 'shell/navigation';
import { trackInteraction } from '@/analytics/trackInteraction';
import { useActionSheet } from '@/components/overlays/withActionSheetProvider';
import { startAccountLinking } from '@/features/accountLinking/public/startAccountLinking';
import { modal } from '@/fsm/base';
import { useStartFlow } from '@/fsm/useStartFlow';
import { bank } from '@/Images/globalIcons';
import { house, star } from '@/Images/netWorth';
import { t } from '@/i18n';
import { Buttons } from '@/navigation/buttons';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { SELF_REPORTED_PROPERTY, trackLinkAccounts } from '../tracking';

/**
 * The events here carry one of these each: the home choice sends accountType, the manual choice
 * accountLinkDataSource.
 */
const { accountType, accountLinkDataSource } = SELF_REPORTED_PROPERTY;

/**
 * Handed to startFlow as a function. The flow's module is imported at the first use, so it needn't
 * be loaded for members who never add a home.
 */
const startAddAHome = async (containerId: string) => {
  const { AddAHomeFSM } = await import('../flows/AddAHomeFSM');
  modal(AddAHomeFSM).create({ containerId, closeOnInactive: true }).$performNextTransition();
};

/** The "+" in the top bar offers the three ways to add something. */
export const useAddSheet = (portalCount: number) => {
  const showActionSheet = useActionSheet();
  const startFlow = useStartFlow();
  const { present } = useNavigate();
  // Counts the account about to be added: with 2 linked portals it is 3, with none it is 1.
  const nthYodleeAccount = portalCount + 1;

  const linkAccount = () => {
    trackLinkAccounts('NET_WORTH_TOP_PLUS_BUTTON_ACCOUNT', { nthYodleeAccount });
    trackInteraction({ entity_name: 'top_nav_link_an_account' });
    startFlow(startAccountLinking);
  };
  const linkHome = () => {
    trackLinkAccounts('NET_WORTH_TOP_PLUS_BUTTON_HOME_VALUE', { nthYodleeAccount, accountType });
    trackInteraction({ entity_name: 'top_nav_link_a_home' });
    startFlow(startAddAHome);
  };
  const addManually = () => {
    trackLinkAccounts('NET_WORTH_TOP_PLUS_BUTTON_ADD_MANUALLY', { nthYodleeAccount, accountLinkDataSource });
    trackInteraction({ entity_name: 'top_nav_add_manually' });
    present(withProps(ScreenConfigs.NetWorth.SelfReportedSelection, { isManualAdd: true, shouldShowAccount: true }));
  };

  useTopBarButtonPressed(({ buttonId }) => {
    // The listener hears of other top bar buttons too, and those must not open the sheet.
    if (buttonId !== Buttons.yodleeStartButton.id) return;
    showActionSheet({
      accessibilityLabel: t('add'),
      options: [
        { label: t('linkAnAccount'), icon: bank, onPress: linkAccount },
        { label: t('linkAHome'), icon: house, onPress: linkHome },
        { label: t('addSomethingManually'), icon: star, onPress: addManually },
      ],
      onCancel: () => trackInteraction({ entity_name: 'cancel_top_nav_link_account' }),
    });
  });
};
