/*
 * Shows the last page of the explainer, where an example bill has moved from the upcoming to the
 * paid section. An empty box marks the place it left, and an arrow points up from there.
 */
import { StyleSheet, View } from 'react-native';
import { QHImage } from '@/components/images/QHImage';
import { SectionLabel } from '@/components/text/SectionLabel';
import { BILLS_FEEDBACK_LOCATIONS } from '@/constants/bills';
import { explainerArrowUp } from '@/Images/bills';
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Metrics } from '@/theme';
import { DEFAULT_BILL_ICON_CIRCLE_SIZE } from '../public/BillIcon';
import { UPCOMING_BILL_CELL_VERTICAL_PADDING, UpcomingBillCell } from '../public/UpcomingBillCell';
import { ExplainerPage, type ExplainerProps } from './ExplainerPage';
import { EXAMPLE_BILLS } from './exampleBills';

const { colors } = DesignTokens;

/**
 * The bill is the second of the examples that the page before lists as unpaid, so the list needs
 * at least two. This page has a button text in place of the arrow, since no page follows.
 */
export const BillsHowItWorksPart3Screen = ({ onSubmit }: ExplainerProps) => (
  <ExplainerPage
    title={t('billsHowItWorksPart3MainText')}
    feedbackLocation={BILLS_FEEDBACK_LOCATIONS.HOW_IT_WORKS_PART_3}
    buttonText={t('billsHowItWorksCompleteButton')}
    onSubmit={onSubmit}
  >
    <SectionLabel sectionIndex={0} label={t('paidBills')} />
    <View style={[styles.box, styles.card]}>
      <UpcomingBillCell bill={EXAMPLE_BILLS[1]} index={0} isPressable={false} isPaid />
    </View>
    <View style={styles.upcoming}>
      <SectionLabel sectionIndex={2} label={t('upcomingBills')} />
      <View style={[styles.box, styles.placeholder]} />
      <QHImage source={explainerArrowUp} style={styles.arrow} />
    </View>
  </ExplainerPage>
);

/**
 * The placeholder is as high as a cell's icon plus its padding above and below: a circle of 40
 * with a padding of 12 would give 64. It shares `box` with the card, so that their edges line up.
 * The arrow is positioned absolutely and takes no room, lying over the top of the upcoming
 * section.
 */
const styles = StyleSheet.create({
  box: {
    marginHorizontal: Metrics.SPACING_MEDIUM,
    borderColor: colors['neutral-lighter'],
    borderRadius: Metrics.standardBorderRadius,
  },
  card: { ...ApplicationStyles.dropShadow, borderWidth: Metrics.standardBorderWidth },
  upcoming: { paddingTop: Metrics.SPACING_XXL },
  placeholder: {
    height: DEFAULT_BILL_ICON_CIRCLE_SIZE + 2 * UPCOMING_BILL_CELL_VERTICAL_PADDING,
    borderWidth: Metrics.hairlineBorderWidth,
    backgroundColor: colors['neutral-lightest'],
  },
  arrow: { position: 'absolute', top: Metrics.SPACING_XS, alignSelf: 'center' },
});
