/*
 * Renders the head of one month's section: its name, the total still to pay, and a link that
 * unfolds the paid bills. The component holds no state of its own. Whether the paid bills are
 * shown comes in with the month's data, and a press on the link goes back to the list with the
 * month's number, upon which the list builds new sections. The line with the total doubles as the
 * button that opens the explanation. With sample data both ways of interacting are off.
 */
import { addDollars } from 'auth-tools/money';
import { StyleSheet, View } from 'react-native';
import { useScreen } from 'shell/navigation';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { trackInteraction } from '@/analytics/trackInteraction';
import { type PressEvent, Touchable } from '@/components/buttons/Touchable';
import { useDebouncedPress } from '@/components/buttons/useDebouncedPress';
import { QHImage } from '@/components/images/QHImage';
import { ImpressionWrapper } from '@/components/impressions';
import { AppText } from '@/components/text/AppText';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { formatCurrency } from '@/formatters';
import { expandMore, info } from '@/Images/globalIcons';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { ModalBillsHowItWorksFSM } from '../flows/ModalBillsHowItWorksFSM';
import type { MonthHeader } from './getPredictedBillsMonthsSections';

const { colors } = DesignTokens;

interface Props extends MonthHeader {
  /**
   * Gets the month's number and not the new state; the owner of the state works out which way to
   * turn.
   */
  onPressTogglePaidBillsLink: (monthsFromNow: number) => void;
}

/** A month, what is still to pay in it, and the way to what has been paid. */
export function UpcomingBillsForMonthHeader(props: Props) {
  const { monthLabel, monthsFromNow, paidBills, upcomingBills, showSampleData } = props;
  const { containerId } = useScreen();
  // Paid bills are not part of the sum. A bill without an amount counts as 0 and doesn't spoil the
  // total: 40, undefined and 25 make 65.
  const total = upcomingBills.reduce((sum, { amount = 0 }) => addDollars(sum, amount), 0);

  // Debounced, so that a quick double tap doesn't start the flow twice. The containerId tells the
  // flow which screen it was started from.
  const showHowItWorks = useDebouncedPress(() => {
    ModalBillsHowItWorksFSM.create({ containerId }).$start();
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.VIEW_TOOLTIP, {
      tooltipType: TOOLTIP_TYPES.UPCOMING_BILLS_HOW_IT_WORKS,
    });
  });

  // A total is shown only if something is due; otherwise the line says so in words, which keeps
  // "nothing upcoming" apart from bills whose amounts add up to 0. The info icon disappears
  // together with the touch, so sample data doesn't look pressable.
  return (
    <View style={[styles.header, monthsFromNow > 0 && styles.laterMonth]}>
      <AppText automationNodeName="Title" accessibilityRole="header" style={styles.title}>
        {monthLabel}
      </AppText>
      <Touchable
        automationNodeName="HowItWorksLink"
        disabled={showSampleData}
        onPress={showHowItWorks}
        style={styles.line}
      >
        <AppText automationNodeName="Subtitle" style={styles.subtitle}>
          {upcomingBills.length === 0
            ? t('noUpcomingBills')
            : t('upcomingBillsScreenSubtitle', { formattedUpcomingBillsTotal: formatCurrency(total) })}
        </AppText>
        {!showSampleData && <QHImage automationNodeName="TooltipIcon" source={info} style={styles.icon} />}
      </Touchable>
      {!showSampleData && paidBills.length > 0 && <PaidBillsLink {...props} />}
    </View>
  );
}

/**
 * Rendered only when the month has paid bills, so the count in its text is at least 1.
 */
function PaidBillsLink({ monthsFromNow, paidBills, showPaidBills, onPressTogglePaidBillsLink }: Props) {
  // showPaidBills still holds the state before the press: true means that this press closes the
  // list. The impression id that arrives with the press ties the interaction to the impression
  // reported by the wrapper below.
  const toggle = ({ navigationSourceImpressionId }: PressEvent) => {
    trackInteraction({ impression_id: navigationSourceImpressionId, action: showPaidBills ? 'close' : 'open' });
    onPressTogglePaidBillsLink(monthsFromNow);
  };

  return (
    <ImpressionWrapper
      eventType="element_impression"
      entityName="show_or_hide_paid_bills"
      payload={{
        section_name: monthsFromNow === 0 ? 'current_month' : 'upcoming_month',
        section_position: monthsFromNow,
      }}
      shouldFlexContainer={false}
    >
      <Touchable automationNodeName="PaidBillsLink" aria-expanded={showPaidBills} onPress={toggle} style={styles.line}>
        <AppText automationNodeName="PaidBillsDescription" style={styles.link}>
          {t('nPaidBills', { count: paidBills.length })}
        </AppText>
        <QHImage
          automationNodeName="DropdownArrow"
          source={expandMore}
          style={[styles.icon, showPaidBills && styles.turned]}
        />
      </Touchable>
    </ImpressionWrapper>
  );
}

/**
 * The top border of a later month is a wide, light band that sets it off from the month above;
 * this month has none. The arrow is one image for both states, turned by 180 degrees while the
 * paid bills are shown.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', paddingTop: Metrics.SPACING_XL, paddingBottom: Metrics.SPACING_SMALL },
  laterMonth: { borderTopWidth: Metrics.SPACING_XS, borderColor: colors['neutral-lightest'] },
  title: { ...Fonts.style.title, color: colors['neutral-darkest'] },
  line: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_XXS, paddingVertical: Metrics.SPACING_XS },
  subtitle: { ...Fonts.style.bodySmall, color: colors['neutral-darker'] },
  link: { ...Fonts.style.bodySmall, color: colors.blue },
  icon: { width: Metrics.icons.smaller, height: Metrics.icons.smaller, tintColor: colors.blue },
  turned: { transform: [{ rotate: '180deg' }] },
});
