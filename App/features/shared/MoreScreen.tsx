/*
 * Lists a fixed set of destinations as cells and pushes the screen of the one pressed. The table
 * below holds what a cell shows, where it leads and the type by which it is tracked. The search
 * entry depends on a feature flag and is filtered out at render time, and the position in the
 * filtered list goes into the tracking.
 */
import { useContext } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { Cell } from '@/components/cells/Cell';
import { AnalyticsContext } from '@/components/contexts';
import { MORE_SCREEN_ITEM_TYPES } from '@/constants/screens';
import { useIsFeatureFlagEnabled } from '@/graphql/featureFlags';
import * as icons from '@/Images/globalIcons';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { ApplicationStyles, DesignTokens, Metrics } from '@/theme';

/** @public */
export const MORE_ICONS = {
  manageAccounts: icons.bank,
  search: icons.search,
  settings: icons.sliders,
  support: icons.questionMark,
} as const;

/**
 * The order here is the order on the screen. The titles are looked up once, when the module loads,
 * and not on each render. `itemType` is also the React key, so each entry needs one of its own.
 */
const ITEMS = [
  {
    itemType: MORE_SCREEN_ITEM_TYPES.MANAGE_ACCOUNTS,
    title: t('manageAccounts'),
    imageSource: MORE_ICONS.manageAccounts,
    screen: ScreenConfigs.FinancialData.ManageAccounts,
  },
  {
    itemType: MORE_SCREEN_ITEM_TYPES.CONTENT_SEARCH,
    title: t('contentSearchMoreMenuTitle'),
    imageSource: MORE_ICONS.search,
    screen: ScreenConfigs.Content.ContentSearchScreen,
  },
  {
    itemType: MORE_SCREEN_ITEM_TYPES.SUPPORT,
    title: t('support'),
    imageSource: MORE_ICONS.support,
    screen: ScreenConfigs.Shared.Support,
  },
  {
    itemType: MORE_SCREEN_ITEM_TYPES.SETTINGS,
    title: t('settings'),
    imageSource: MORE_ICONS.settings,
    screen: ScreenConfigs.Settings.Settings,
  },
];

/** The menu behind the main tabs' menu button. */
export function MoreScreen() {
  const { push } = useNavigate();
  const analytics = useContext(AnalyticsContext);
  const isContentSearchEnabled = useIsFeatureFlagEnabled('ContentSearch');
  // The first half of the condition lets the other entries through whatever the flag says. Without
  // search they close ranks: support moves from index 2 to 1, settings from 3 to 2.
  const items = ITEMS.filter(
    ({ itemType }) => itemType !== MORE_SCREEN_ITEM_TYPES.CONTENT_SEARCH || isContentSearchEnabled,
  );

  // `itemIndex` counts the visible entries, so the same number can mean different entries
  // depending on the flag. `itemType` is what identifies the entry in the event.
  const open = ({ itemType, screen }: (typeof ITEMS)[number], itemIndex: number) => {
    if (itemType === MORE_SCREEN_ITEM_TYPES.MANAGE_ACCOUNTS) {
      // The context may hold no analytics. Then this event is dropped, and the navigation and the
      // second event below go ahead all the same.
      analytics?.track('element_interacted', {
        entity_name: 'manage_accounts_more',
        action: 'select',
        interaction_type: 'press',
      });
    }
    push(screen);
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.MORE_SCREEN_ITEM_PRESSED, { itemType, itemIndex });
  };

  return (
    <ScrollView style={ApplicationStyles.screen.mainContainer} contentContainerStyle={styles.list}>
      {items.map((item, index) => (
        <Cell
          key={item.itemType}
          index={index}
          title={item.title}
          titleNumberOfLines={null}
          imageSource={item.imageSource}
          imageTintColor={DesignTokens.colors['neutral-dark']}
          useRightArrow
          onPress={() => open(item, index)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { paddingTop: Metrics.SPACING_XS } });
