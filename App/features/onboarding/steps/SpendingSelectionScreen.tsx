/*
 * Offers the spending patterns as radio buttons and writes the chosen one to the store at once.
 * The selection is read back from there, so this component has no state of its own, and an answer
 * given earlier shows as selected when the screen opens again. `submit` therefore takes no
 * argument.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Button } from '@/components/buttons/Button';
import { RadioButton } from '@/components/inputs/RadioButton';
import { KeyboardAwareScrollView } from '@/components/scrolling/KeyboardAwareScrollView';
import { TitleSubtitleView } from '@/components/text/TitleSubtitleView';
import { t } from '@/i18n';
import { addLocalOnboardingData } from '@/store/actions';
import { getLocalOnboardingData } from '@/store/selectors';
import type { RootState } from '@/store/state';
import { useAppDispatch } from '@/store/useAppDispatch';
import { ApplicationStyles } from '@/theme';

/** The answers to how much the member spends each month. @public */
export const CURRENT_SPENDING_PATTERN_MESSAGES = {
  MORE_THAN_I_EARN: t('spendingSelectionMoreThanButton'),
  APPX_WHAT_I_EARN: t('spendingSelectionEqualButton'),
  LESS_THAN_I_EARN: t('spendingSelectionLessThanButton'),
};

interface Props {
  /** The answer is in the store by then. */
  submit: () => void;
}

/** Asks whether a member spends more than they earn. */
export function SpendingSelectionScreen({ submit }: Props) {
  const dispatch = useAppDispatch();
  // Undefined until the member has answered, which keeps the button disabled.
  const chosen = useSelector((state: RootState) => getLocalOnboardingData(state, 'spendingType'));
  // The buttons appear in the order of the keys in `CURRENT_SPENDING_PATTERN_MESSAGES`. Each key
  // is also the value that goes to the store, so renaming one would leave an answer saved under
  // the old name without a selected button. The labels can change freely, since only the key is
  // compared.
  return (
    <KeyboardAwareScrollView style={ApplicationStyles.screen.mainContainer}>
      <View style={ApplicationStyles.screen.container}>
        <TitleSubtitleView title={t('spendingSelectionTitle')} />
        {Object.entries(CURRENT_SPENDING_PATTERN_MESSAGES).map(([pattern, label]) => (
          <RadioButton
            key={pattern}
            label={label}
            value={pattern}
            isSelected={pattern === chosen}
            highlightSelected={false}
            showBottomBorder={false}
            onPress={(spendingType) => dispatch(addLocalOnboardingData({ spendingType }))}
          />
        ))}
      </View>
      <Button enabled={!!chosen} onPress={submit}>
        {t('continue')}
      </Button>
    </KeyboardAwareScrollView>
  );
}
