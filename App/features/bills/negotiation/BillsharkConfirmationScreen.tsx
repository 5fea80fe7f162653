/*
 * Tells the member that the bill has been handed over, with a title naming the biller, a row of
 * progress steps and one button to move on. It fetches nothing and keeps no state.
 */
import type { Biller } from 'auth-tools/types';
import { BILLSHARK_STATUS } from 'feed-card-templates/billshark';
import { CardProgressBubbles } from 'feed-card-templates/components/CardProgressBubbles';
import { PROGRESS_STATUS } from 'feed-card-templates/progressStatus';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { t } from '@/i18n';
import { Metrics } from '@/theme';
import { BillsharkTitleRow } from './BillsharkTitleRow';
import { nameProvider } from './nameProvider';

const { SUBMITTED, NEGOTIATING, DONE } = BILLSHARK_STATUS.PROGRESS_LABELS;
const { COMPLETE, INCOMPLETE } = PROGRESS_STATUS;

/**
 * Fixed, whatever the bill: the hand-over is complete and the two later steps are still open.
 */
const STEPS = [
  { id: 0, label: SUBMITTED, status: COMPLETE },
  { id: 1, label: NEGOTIATING, status: INCOMPLETE },
  { id: 2, label: DONE, status: INCOMPLETE },
];

interface Props {
  /**
   * Without a biller, or with an empty name, the title falls back to "provider's".
   */
  biller?: Biller;
  /**
   * Called with no arguments; the button's press event is not passed on.
   */
  submit: () => void;
}

/** The bill is handed over; from here on the partner has it. */
export const BillsharkConfirmationScreen = ({ biller, submit }: Props) => (
  <ScrollView showsVerticalScrollIndicator={false}>
    <BillsharkTitleRow title={t('billsharkConfirmationTitle', nameProvider(biller?.name))} />
    <View style={styles.progress}>
      <CardProgressBubbles steps={STEPS} />
    </View>
    <Button onPress={() => submit()}>{t('successButtonText')}</Button>
  </ScrollView>
);

const styles = StyleSheet.create({ progress: { marginVertical: Metrics.SPACING_XL } });
