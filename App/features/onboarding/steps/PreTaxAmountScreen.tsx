/*
 * Asks for a yearly amount and passes it to `submit` as a number. The field starts with the amount
 * in the store and follows it when it changes; what is typed stays local until the button is
 * pressed.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Button } from '@/components/buttons/Button';
import { ValidatedTextInput } from '@/components/inputs/ValidatedTextInput';
import { KeyboardAwareScrollView } from '@/components/scrolling/KeyboardAwareScrollView';
import { TitleSubtitleView } from '@/components/text/TitleSubtitleView';
import { Num } from '@/formatters';
import { t } from '@/i18n';
import { getLocalOnboardingData } from '@/store/selectors';
import type { RootState } from '@/store/state';
import { ApplicationStyles } from '@/theme';

const getSavedAmount = (state: RootState) => {
  // Anything but a number counts as no answer, which shows an empty field.
  const amount = getLocalOnboardingData(state, 'preTaxAmount');
  return typeof amount === 'number' ? amount : null;
};

interface Props {
  submit: (amount: number) => void;
}

/** Asks what a member earns in a year. */
export function PreTaxAmountScreen({ submit }: Props) {
  const savedAmount = useSelector(getSavedAmount);
  const [shownSavedAmount, setShownSavedAmount] = useState(savedAmount);
  const [amount, setAmount] = useState(savedAmount);
  // Adjusts the state during the render, so the old amount is never painted. The first setter must
  // run, or the comparison would hold again on each render without end. If the store goes from
  // null to 50000, the field takes 50000, whatever was typed before.
  if (savedAmount !== shownSavedAmount) {
    setShownSavedAmount(savedAmount);
    setAmount(savedAmount);
  }

  // Null and 0 both leave the button disabled, so `submit` gets no empty or zero amount.
  return (
    <KeyboardAwareScrollView style={ApplicationStyles.screen.mainContainer}>
      <View style={ApplicationStyles.screen.container}>
        <TitleSubtitleView title={t('preTaxAmountTitle')} />
        <ValidatedTextInput
          autoFocus
          keyboardType={ApplicationStyles.numericKeyboardType}
          placeholder={t('enterAmount')}
          value={amount === null ? '' : Num.formatCurrency(amount)}
          onChangeText={(text) => setAmount(Num.value(text))}
          isValid
        />
      </View>
      <Button enabled={!!amount} onPress={() => amount && submit(amount)}>
        {t('continue')}
      </Button>
    </KeyboardAwareScrollView>
  );
}
