/*
 * Lets a member set the monthly income and saves it to their financial profile. The amount and the
 * chosen source live here as local state, seeded from the store, while one of two child components
 * draws the inputs depending on whether a projection exists. Pressing the button sends only the
 * fields that fit the source, and after a successful save the form tracks the change and then
 * calls onSubmit or leaves the screen.
 */
import { updateProfile } from 'auth-tools/actions/profiles';
import { UserPreferredIncomeEstimateSources } from 'auth-tools/linkedAccounts';
import { getUserPreferredIncomeEstimateSource, getUserReportedMonthlyEarning } from 'auth-tools/selectors';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { analytics } from '@/analytics';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { QHApptentive } from '@/boot/native';
import { Button } from '@/components/buttons/Button';
import { useSave } from '@/components/forms';
import { useOnVisible } from '@/components/hooks';
import { ImpressionWrapper } from '@/components/impressions';
import { KeyboardAwareView } from '@/components/scrolling/KeyboardAwareView';
import { TitleSubtitleView } from '@/components/text/TitleSubtitleView';
import type { EDIT_INCOME_CTA_LOCATIONS } from '@/constants/cashFlow';
import { EngageEvents } from '@/constants/engageEvents';
import type { ValueOf } from '@/constants/ValueOf';
import { t } from '@/i18n';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { getKeyboardIsVisible } from '@/store/selectors';
import type { RootState } from '@/store/state';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useMember } from '@/store/useMember';
import { ApplicationStyles, Metrics } from '@/theme';
import { EstimatedIncomeDefault } from './EstimatedIncomeDefault';
import { EstimatedIncomeRadioButtons, type IncomeSource } from './EstimatedIncomeRadioButtons';

export const INCOME_FORM_NAME = 'cash_flow_income';

const { PROJECTED, USER_REPORTED } = UserPreferredIncomeEstimateSources;
const { CASH_FLOW, FINANCIAL_PROFILE } = LEGACY_AMPLITUDE_EVENT_CONFIGS;
/** By then the input has unfolded and the keyboard is up. */
const SCROLL_DELAY_MS = 300;

export interface EstimatedIncomeOptions {
  location?: ValueOf<typeof EDIT_INCOME_CTA_LOCATIONS>;
  /** The income has been saved. Without it the screen leaves by itself. */
  onSubmit?: () => unknown;
  title?: string;
  subtitle?: string;
  ctaText?: string;
  autofocusInput?: boolean;
}

interface Props extends EstimatedIncomeOptions {
  /** With it the member chooses between this and an amount of their own. */
  projectedMonthlyIncome?: number | null;
  /**
   * Called at the start of each save, before the request is dispatched.
   */
  onStartSave: () => void;
}

/**
 * A stored preference wins if it is one of the two sources offered here. Otherwise an amount
 * reported earlier selects USER_REPORTED, and that includes 0, since only null and undefined count
 * as absent. With neither, the projection is preselected.
 */
const getInitialSource = ({ identity }: RootState): IncomeSource => {
  const preferred = getUserPreferredIncomeEstimateSource(identity);
  if (preferred === PROJECTED || preferred === USER_REPORTED) return preferred;
  return getUserReportedMonthlyEarning(identity) == null ? PROJECTED : USER_REPORTED;
};

export function EstimatedIncomeForm({
  location,
  onSubmit,
  title = t('updateEstimatedIncomeTitle'),
  subtitle,
  ctaText = t('saveAllCaps'),
  autofocusInput = true,
  projectedMonthlyIncome,
  onStartSave,
}: Props) {
  const dispatch = useAppDispatch();
  const storedAmount = useMember(getUserReportedMonthlyEarning);
  const isKeyboardVisible = useSelector(getKeyboardIsVisible);
  // The stored amount only seeds this state, so a later change in the store doesn't overwrite what
  // is being typed.
  const [amount, setAmount] = useState(storedAmount);
  // useSelector runs on every render, as hooks must, but useState keeps only its first result.
  const [chosenSource, setChosenSource] = useState(useSelector(getInitialSource));
  const leave = useLeaveScreen();
  // A projection of 0 still counts as available; only null and undefined don't.
  const isProjectionAvailable = projectedMonthlyIncome != null;
  // Undefined when there is no choice to make. Then no preference is saved and the scroll below
  // never starts, whatever chosenSource holds.
  const source = isProjectionAvailable ? chosenSource : undefined;

  const scrollView = useRef<ScrollView>(null);
  useEffect(() => {
    if (source !== USER_REPORTED) return;
    // The amount field appears under the last radio button, so it is scrolled into view. Switching
    // the source or unmounting within the delay cancels the timer.
    const timer = setTimeout(() => scrollView.current?.scrollToEnd(), SCROLL_DELAY_MS);
    return () => clearTimeout(timer);
  }, [source]);

  useOnVisible(() => trackLegacyAmplitudeEvent(CASH_FLOW.EDIT_INCOME.VIEWED_PAGE, { isProjectionAvailable, location }));

  const trackUpdate = (formOption: string, errorMessage?: string) =>
    analytics.track('income_posttax_income_updated', {
      form_name: INCOME_FORM_NAME,
      validation_failure_message: errorMessage,
      was_prefilled: storedAmount != null,
      additional_attributes: { form_option: formOption },
    });

  // The event is sent only when the parsed amount differs from the current one, so a callback that
  // repeats the same number isn't counted as an edit. An invalid entry is tracked along with its
  // error message.
  const changeAmount = (next: number | null, _text?: string, errorMessage?: string) => {
    if (next !== amount) trackUpdate('user_input', errorMessage);
    setAmount(next);
  };

  const chooseSource = (next: IncomeSource) => {
    trackUpdate(next === PROJECTED ? 'user_average' : 'enter_myself');
    setChosenSource(next);
  };

  const [save, isSaving] = useSave({
    send: () => {
      onStartSave();
      // With PROJECTED only the preference is sent, so an amount typed before switching isn't
      // saved. With USER_REPORTED both fields go out. Without a projection, typing 4000 gives just
      // { monthly_net_income: 4000 }, because spreading false or undefined adds nothing.
      const data = {
        ...(source !== PROJECTED && { monthly_net_income: amount }),
        ...(source && { user_preferred_income_source: source }),
      };
      return dispatch(updateProfile({ profileType: 'financial_profile', data }));
    },
    onSaved: () => {
      const { EDIT_MONTHLY_INCOME } = FINANCIAL_PROFILE.ESTIMATED_INCOME;
      trackLegacyAmplitudeEvent(EDIT_MONTHLY_INCOME, { isProjectionAvailable, location, source });
      QHApptentive.engage(EngageEvents.AddIncome);
      return (onSubmit ?? leave)();
    },
  });

  // Shared by both variants, so they behave alike and the fields lock while a save is running.
  const input = {
    disabled: isSaving,
    autofocusInput,
    userReportedMonthlyIncome: amount,
    onChangeUserReportedMonthlyIncome: changeAmount,
  };
  // Taps are "handled" so that a radio button reacts to the first tap while the keyboard is open,
  // instead of that tap only closing it. The save button needs an amount unless the projection is
  // chosen, and an amount of 0 is enough.
  return (
    <KeyboardAwareView style={ApplicationStyles.screen.mainContainer}>
      <ScrollView ref={scrollView} keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
        <TitleSubtitleView title={title} subtitle={subtitle} styles={styles.heading} />
        <ImpressionWrapper eventType="form_impression" payload={{ form_name: INCOME_FORM_NAME }}>
          {isProjectionAvailable ? (
            <EstimatedIncomeRadioButtons
              {...input}
              projectedMonthlyIncome={projectedMonthlyIncome}
              selectedButton={chosenSource}
              onPressButton={chooseSource}
            />
          ) : (
            <EstimatedIncomeDefault {...input} />
          )}
        </ImpressionWrapper>
      </ScrollView>
      <Button
        enabled={source === PROJECTED || amount != null}
        isLoading={isSaving}
        stretch={isKeyboardVisible}
        onPress={save}
      >
        {ctaText}
      </Button>
    </KeyboardAwareView>
  );
}

const styles = StyleSheet.create({ heading: { marginTop: Metrics.SPACING_XL } });
