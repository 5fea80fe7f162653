/*
 * Draws a grid of coloured squares, a row for each year and a column for each month, with a key of
 * the colours below. The history is first turned into rows of months, and each square translates
 * its own status code into a status that has a colour and texts. Squares and key rows report a
 * press through the same callback, which stores the status and opens the one modal they share. The
 * column widths are worked out from the same constants as the squares, so labels and squares stay
 * in line.
 */
import { type Ref, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { Link } from '@/components/buttons/Link';
import { Touchable } from '@/components/buttons/Touchable';
import { Modal, type ModalHandle } from '@/components/overlays/Modal';
import { AppText } from '@/components/text/AppText';
import { pascalCase } from '@/formatters/letterCase';
import { t } from '@/i18n';
import type { PayHistoryEntry } from '@/store/facts/creditFacts';
import { ApplicationStyles, Metrics } from '@/theme';
import { creditStyles } from '../shared/creditStyles';
import { MONTH_NAMES } from '../shared/monthNames';
import { PaymentExplanation } from '../shared/PaymentExplanation';
import { getCalendarDataFromHistory } from './getCalendarDataFromHistory';
import { PAYMENT_HISTORY_CALENDAR_STYLES } from './paymentHistoryCalendarStyles';
import {
  PAY_STATUS_CODE_TO_STATUS_MAPPING,
  PAY_STATUS_COLORS,
  PAY_STATUSES,
  PAYMENT_HISTORY_LEGEND_VALUES,
} from './payStatuses';
import { PAY_STATUS_TEXTS, type PayStatus } from './payStatusTexts';

const {
  DEFAULT_NUM_LEGEND_ROWS_TO_SHOW,
  SQUARE_DIMENSION,
  SQUARE_RIGHT_MARGIN,
  YEAR_TEXT_RIGHT_MARGIN,
  YEAR_TEXT_WIDTH,
} = PAYMENT_HISTORY_CALENDAR_STYLES;

/** How an account was paid, a square for each month. A press on a square or on the key explains its colour. */
export function PaymentHistoryCalendar({ history }: { history?: readonly PayHistoryEntry[] | null }) {
  // Regrouped only when the history array itself changes, not when the key is expanded or a status
  // is picked. A missing history passes through as it is.
  const years = useMemo(() => history && getCalendarDataFromHistory(history), [history]);
  const modal = useRef<ModalHandle>(null);
  // Undefined until the first press, and kept from then on, so the modal still has its text while
  // it closes.
  const [selectedPaymentStatus, setSelectedPaymentStatus] = useState<PayStatus>();
  const [isLegendExpanded, setLegendExpanded] = useState(false);
  // Must stay below the hooks, which have to run in the same order on every render. Only a missing
  // history hides the calendar: an empty one still gives five years of blank squares.
  if (!years) return null;

  // Both happen in one press, so the modal opens with the texts of the square that was pressed.
  const explain = (payStatus: PayStatus) => {
    setSelectedPaymentStatus(payStatus);
    modal.current?.toggleOpen();
  };
  // With undefined as its end, slice returns the whole list; otherwise it stops after the default
  // number of rows.
  const legend = PAYMENT_HISTORY_LEGEND_VALUES.slice(0, isLegendExpanded ? undefined : DEFAULT_NUM_LEGEND_ROWS_TO_SHOW);

  return (
    <View style={styles.calendar}>
      <View style={[styles.row, styles.months]} aria-hidden>
        {MONTH_NAMES.map((month) => (
          <View key={month} style={styles.month}>
            <AppText
              automationNodeName={`${month}Label`}
              maxFontSizeMultiplier={MAX_SCALE}
              style={[creditStyles.fine, styles.monthName]}
            >
              {month}
            </AppText>
          </View>
        ))}
      </View>
      {years.map(({ year, months }) => (
        <View key={year} style={styles.row}>
          <AppText
            automationNodeName={`Year${year}`}
            maxFontSizeMultiplier={MAX_SCALE}
            style={[creditStyles.fine, styles.year]}
          >
            {year}
          </AppText>
          {MONTH_NAMES.map((month, index) => (
            <PaymentHistorySquare
              key={month}
              year={year}
              month={month}
              statusCode={months[index]?.status}
              onPress={explain}
            />
          ))}
        </View>
      ))}
      <AppText
        automationNodeName="LegendTitle"
        accessibilityRole="header"
        style={[creditStyles.subtitle, styles.legendTitle]}
      >
        {t('paymentHistoryLegendTitle')}
      </AppText>
      {legend.map((payStatus) => (
        <PaymentHistoryLegendRow key={payStatus} payStatus={payStatus} onPress={explain} />
      ))}
      <Link hitSlop={0} style={styles.link} onPress={() => setLegendExpanded(!isLegendExpanded)}>
        {t(isLegendExpanded ? 'seeLess' : 'seeMore')}
      </Link>
      <PaymentHistoryModal ref={modal} payStatus={selectedPaymentStatus} />
    </View>
  );
}

interface SquareProps {
  /**
   * Undefined for a month without an entry, since the months of a year are a sparse array.
   */
  statusCode?: string | null;
  year: string;
  month: string;
  onPress: (payStatus: PayStatus) => void;
}

function PaymentHistorySquare({ statusCode, year, month, onPress }: SquareProps) {
  const payStatus = PAY_STATUS_CODE_TO_STATUS_MAPPING[statusCode ?? ''];
  // A month whose code leads to no status still takes up a square. Without it the later months of
  // the row would slide to the left, under the wrong labels. There is nothing to explain, so it
  // can't be pressed.
  if (!payStatus) return <View style={styles.square} />;
  // Not every status has a label, as it is optional in the texts; the title then stands in, so a
  // screen reader hears more than month and year.
  const { label, title } = PAY_STATUS_TEXTS[payStatus];
  return (
    <Touchable
      automationNodeName={`PaymentHistorySquare-${year}-${month}-${pascalCase(statusCode)}`}
      accessibilityLabel={`${month} ${year}: ${label ?? title}`}
      backgroundColor={PAY_STATUS_COLORS[payStatus]}
      style={styles.square}
      onPress={() => onPress(payStatus)}
    />
  );
}

interface LegendRowProps extends Pick<SquareProps, 'onPress'> {
  payStatus: PayStatus;
}

/**
 * The touchable and its label have the same node names in every row, so the row's own name, taken
 * from its status, is what tells them apart in automation.
 */
const PaymentHistoryLegendRow = configureAutomationTaxonomyNode({
  extractNodeNameFromProps: ({ payStatus }: LegendRowProps) => `PaymentHistoryLegend${pascalCase(payStatus)}`,
})(function PaymentHistoryLegendRow({ payStatus, onPress }: LegendRowProps) {
  return (
    <Touchable automationNodeName="Touchable" style={styles.legendRow} onPress={() => onPress(payStatus)}>
      <View style={[styles.legendSquare, { backgroundColor: PAY_STATUS_COLORS[payStatus] }]} />
      <AppText automationNodeName="Label" style={[creditStyles.small, ApplicationStyles.flex1]}>
        {PAY_STATUS_TEXTS[payStatus].label}
      </AppText>
    </Touchable>
  );
});

/**
 * Always mounted along with the calendar, so the ref is filled before the first press. Until a
 * status is chosen it has neither title nor content.
 */
function PaymentHistoryModal({ payStatus, ref }: { payStatus?: PayStatus; ref: Ref<ModalHandle> }) {
  const explanation = payStatus && PAY_STATUS_TEXTS[payStatus];
  // Both statuses show the very same texts, so they share one node name too: a status of 150 days
  // is named like one of 120.
  const name = payStatus === PAY_STATUSES.LATE_150_DAYS ? PAY_STATUSES.LATE_120_DAYS : payStatus;
  return (
    <Modal ref={ref} title={explanation?.title} noHeaderBorder>
      {explanation && <PaymentExplanation {...explanation} automationNodeName={`TooltipText${name}`} />}
    </Modal>
  );
}

/**
 * The month names are turned by 270 degrees, so their length runs upwards. The same 30 is
 * therefore the width of the text and the height of the box around it, while the column stays as
 * narrow as a square and its margin.
 */
const MONTH_LABEL_LENGTH = 30;
/** Of the labels: twelve months have to fit. */
const MAX_SCALE = 1.2;

/**
 * The row of month names starts after the width and margin of the year, which is just how wide the
 * year text is in the rows below. A month is a square plus its right margin, so every name sits
 * over its column. The same margin is used beneath a row, which makes the gaps equal both ways;
 * the months style comes later in the array and replaces it with its own.
 */
const styles = StyleSheet.create({
  calendar: { marginHorizontal: Metrics.SPACING_MEDIUM, marginTop: Metrics.SPACING_XXXXL },
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: SQUARE_RIGHT_MARGIN },
  months: { marginStart: YEAR_TEXT_WIDTH + YEAR_TEXT_RIGHT_MARGIN, marginBottom: Metrics.SPACING_XXS },
  month: {
    width: SQUARE_DIMENSION + SQUARE_RIGHT_MARGIN,
    height: MONTH_LABEL_LENGTH,
    alignItems: 'center',
    justifyContent: 'center',
  },
  monthName: { width: MONTH_LABEL_LENGTH, transform: [{ rotate: '270deg' }] },
  year: { width: YEAR_TEXT_WIDTH + YEAR_TEXT_RIGHT_MARGIN },
  square: {
    width: SQUARE_DIMENSION,
    height: SQUARE_DIMENSION,
    marginEnd: SQUARE_RIGHT_MARGIN,
    borderRadius: Metrics.smallBorderRadius,
  },
  legendTitle: { marginTop: Metrics.SPACING_XL, marginBottom: Metrics.SPACING_XXS },
  legendRow: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_XS, paddingVertical: 6 },
  legendSquare: { width: Metrics.icons.xs, height: Metrics.icons.xs, borderRadius: Metrics.tinyBorderRadius },
  link: { paddingVertical: Metrics.SPACING_XS, textAlign: 'left' },
});
