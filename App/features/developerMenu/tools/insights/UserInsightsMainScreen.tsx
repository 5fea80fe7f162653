/*
 * Lets a tester pick a module and then opens its insights, either as cards or as raw data. The
 * choice is local state and travels to the opened screen as a prop, and it appears in that
 * screen's title too.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Cell } from '@/components/cells/Cell';
import { QHPicker } from '@/components/pickers/QHPicker';
import { UserInsightEligibleModulesEnum } from '@/graphql/generated/schema';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { ApplicationStyles, Metrics } from '@/theme';

const { UserInsightsScreen, UserInsightsJsonScreen } = ScreenConfigs.DevMenu;

/**
 * Both screens take the same eligibleModule prop, which lets one handler open either. The key
 * serves as React key, cell title and first half of the screen's title.
 */
const VIEWS = [
  { key: 'UI&A Insights', screen: UserInsightsScreen },
  { key: 'UI&A Insights (Raw JSON)', screen: UserInsightsJsonScreen },
];

/**
 * Also used to turn the picker's answer back into a module: a value that isn't in this list, such
 * as the null of 'None', becomes null.
 */
const MODULES = Object.values(UserInsightEligibleModulesEnum);
const OPTIONS = [{ label: 'None', value: null }, ...MODULES.map((value) => ({ label: value, value }))];

/** Leads to what the server has to say in one part of the app. */
export function UserInsightsMainScreen() {
  const { push } = useNavigate();
  // Null is a real choice here, not a missing one: it opens the insights with the title ending in
  // 'None'.
  const [eligibleModule, setEligibleModule] = useState<UserInsightEligibleModulesEnum | null>('MEMBER_HOME');

  return (
    <ScrollView style={ApplicationStyles.screen.mainContainer}>
      <QHPicker
        label={t('developerMenuUserInsightEligibleModule')}
        options={OPTIONS}
        noPlaceholder
        value={eligibleModule}
        onChangeValue={(value) => setEligibleModule(MODULES.find((one) => one === value) ?? null)}
        style={styles.picker}
      />
      {VIEWS.map(({ key, screen }, index) => (
        <Cell
          key={key}
          automationNodeName={`Cell[${index}]`}
          title={key}
          useRightArrow
          hasBorderTop
          onPress={() =>
            push({
              ...withProps(screen, { eligibleModule }),
              topBar: { title: `${key}: ${eligibleModule ?? 'None'}` },
            })
          }
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ picker: { marginHorizontal: Metrics.SPACING_MEDIUM } });
