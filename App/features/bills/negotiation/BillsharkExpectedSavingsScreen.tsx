/*
 * Lets the member choose a biller and a monthly amount, then shows what a negotiation might save.
 * The billers come from the store, and fetchBillers serves to load them again. The chosen name and
 * the amount are local state, from which each render derives biller and validAmount. Those two go
 * to useSavingsEstimate, which answers with a pending flag, an estimate or a way to ask again.
 * Submit can be reached only while an estimate, a biller and a valid amount are all present.
 */
import { getBillers as fetchBillersAction } from 'auth-tools/actions/bills';
import { getBillers } from 'auth-tools/selectors';
import type { Biller } from 'auth-tools/types';
import { useRef, useState } from 'react';
import { type ScrollViewProps, StyleSheet, View } from 'react-native';
import { validateValueRange } from '@/components/forms/validators';
import { QHTextInputV2 } from '@/components/inputs/QHTextInputV2';
import { LoadableScreen } from '@/components/LoadableScreen';
import { QHPicker } from '@/components/pickers/QHPicker';
import { KeyboardAwareScrollView } from '@/components/scrolling/KeyboardAwareScrollView';
import { LoadingSpinner } from '@/components/states/LoadingSpinner';
import { RetryLine } from '@/components/states/RetryLine';
import { LIVE_REGION } from '@/components/text/liveRegion';
import { TitleSubtitleView } from '@/components/text/TitleSubtitleView';
import { SCROLLING_EVENT_THROTTLE } from '@/constants/durations';
import { formatCurrency, valueCurrencyParser } from '@/formatters';
import { t } from '@/i18n';
import { PageImpression } from '@/navigation/PageImpression';
import { useIsRequestPending } from '@/store/useIsRequestPending';
import { useMember } from '@/store/useMember';
import { ApplicationStyles, Metrics } from '@/theme';
import { ExpectedSavings } from './ExpectedSavings';
import { type EstimateRequests, useSavingsEstimate } from './useSavingsEstimate';

/** What a bill may cost to be negotiated, in dollars; both ends are allowed. @public */
export const MINIMUM_BILL_AMOUNT = 5;
/** @public */
export const MAXIMUM_BILL_AMOUNT = 100_000;

interface Props extends EstimateRequests {
  /** The name of a biller. */
  provider?: string;
  /**
   * A starting value, as provider is: both seed the state on the first render, and later changes
   * to these props are not picked up.
   */
  billAmount?: number;
  fetchBillers: () => Promise<unknown>;
  submit: (provider: string, billAmount: number, biller: Biller) => void;
  handleScroll?: ScrollViewProps['onScroll'];
}

/** What a negotiation might save on one bill, and the two ways to get there. */
export function BillsharkExpectedSavingsScreen({ fetchBillers, submit, handleScroll, ...props }: Props) {
  // Empty until the billers have arrived, which keeps the content back through the length check
  // below.
  const billers = useMember(getBillers) ?? [];
  const isLoadingBillers = useIsRequestPending(fetchBillersAction.NAME);
  const [provider, setProvider] = useState(props.provider);
  // Null once the member has cleared it.
  const [billAmount, setBillAmount] = useState<number | null | undefined>(props.billAmount);
  // Points at the View around the amount field. On focus that View becomes the scroll view's
  // focusedChild, and on blur it is let go. The View has collapsable={false} because Android may
  // otherwise flatten it away and leave the ref without a native view to measure.
  const amountField = useRef<View>(null);
  const [focusedComponent, setFocusedComponent] = useState<View | null>(null);

  // The picker deals in names, so the biller is looked up by name and the first match wins. A
  // starting provider that is not in the list gives no biller, and then nothing can be submitted.
  const biller = provider ? billers.find(({ name }) => name === provider) : undefined;
  const { isValid, errorMessage } = validateValueRange(MINIMUM_BILL_AMOUNT, MAXIMUM_BILL_AMOUNT, billAmount);
  // One check serves both the field's error and the estimate: 2 gives an error and undefined here,
  // while 25 passes through. The second test rules out null and undefined for the type checker.
  const validAmount = isValid && billAmount ? billAmount : undefined;
  const { isPending, estimate, askAgain } = useSavingsEstimate(biller?.id, validAmount, props);

  // The amount makes a round trip on each change: the text is parsed to whole dollars, stored, and
  // formatted again for the field. Text without a digit is stored as null and shown as an empty
  // field, so clearing it does not leave a zero behind.
  return (
    <LoadableScreen isLoading={isLoadingBillers} shouldRenderContent={billers.length > 0} handleRefresh={fetchBillers}>
      <PageImpression entityName="billshark_expected_savings_screen">
        <KeyboardAwareScrollView
          focusedChild={focusedComponent}
          style={ApplicationStyles.screen.mainContainer}
          showsVerticalScrollIndicator={false}
          onScroll={handleScroll}
          scrollEventThrottle={SCROLLING_EVENT_THROTTLE}
        >
          <TitleSubtitleView title={t('billsharkExpectedSavingsTitle')} styles={styles.title} />
          <View style={styles.field}>
            <QHPicker
              label={t('billsharkProviderLabel')}
              options={billers.map(({ name = '' }) => ({ label: name, value: name }))}
              value={provider}
              onChangeValue={(name) => setProvider(name === null ? undefined : String(name))}
            />
          </View>
          <View ref={amountField} collapsable={false} style={styles.field}>
            <QHTextInputV2
              label={t('billsharkBillAmountLabel')}
              placeholder={t('billsharkAmountPlaceholder')}
              keyboardType={ApplicationStyles.numericKeyboardType}
              returnKeyType="done"
              value={billAmount == null ? '' : formatCurrency(billAmount)}
              errorMessage={errorMessage}
              onChangeText={(text) => setBillAmount(parseAmount(text))}
              onFocus={() => setFocusedComponent(amountField.current)}
              onBlur={() => setFocusedComponent(null)}
            />
          </View>
          <View {...LIVE_REGION}>
            {isPending && <LoadingSpinner inlineLabel={t('billsharkFindSavings')} />}
            {estimate && provider && biller && validAmount && (
              <ExpectedSavings
                estimate={estimate}
                provider={provider}
                onNegotiateForMe={() => submit(provider, validAmount, biller)}
              />
            )}
          </View>
          {askAgain && <RetryLine onRetry={askAgain} />}
        </KeyboardAwareScrollView>
      </PageImpression>
    </LoadableScreen>
  );
}

/** Whole dollars, as the field shows them. */
const parseAmount = (text: string) => (/\d/.test(text) ? Math.round(valueCurrencyParser(text) ?? 0) : null);

const styles = StyleSheet.create({
  title: { marginTop: Metrics.SPACING_MEDIUM, marginBottom: 0 },
  field: { marginHorizontal: Metrics.SPACING_MEDIUM },
});
