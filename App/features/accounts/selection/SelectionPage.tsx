/*
 * Shows a question over a list of radio buttons and keeps the picked option until the button hands
 * it to the caller. Each pick is reported at once through onPick, while onSubmit gets only the
 * final one. Options serve as React keys, so a list must not hold the same one twice.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { RaisedButton } from '@/components/forms';
import { Title } from '@/components/text/Title';
import { ApplicationStyles, Metrics } from '@/theme';
import { FinancialAccountSelectionRadioCell } from './FinancialAccountSelectionRadioCell';

interface Props<Value> {
  question: string;
  options: readonly Value[];
  getLabel: (option: Value) => string;
  /** What the account has now. */
  current?: Value;
  buttonText: string;
  onPick: (option: Value) => void;
  onSubmit: (option: Value) => void;
}

/** A question with one answer. The button waits for another one than the account has. */
export function SelectionPage<Value extends string>({
  question,
  options,
  getLabel,
  current,
  buttonText,
  onPick,
  onSubmit,
}: Props<Value>) {
  // Takes the present value on the first render only. If that is LOAN, picking CASH enables the
  // button and going back to LOAN disables it again; without a present value any pick will do.
  const [picked, setPicked] = useState(current);
  const pick = (option: Value) => {
    onPick(option);
    setPicked(option);
  };

  return (
    <View style={ApplicationStyles.screen.mainContainer}>
      <ScrollView contentContainerStyle={styles.list}>
        <Title style={styles.question}>{question}</Title>
        <View role="radiogroup" aria-label={question}>
          {options.map((option, index) => (
            <FinancialAccountSelectionRadioCell
              key={option}
              index={index}
              selection={option}
              title={getLabel(option)}
              isSelected={option === picked}
              onPress={pick}
            />
          ))}
        </View>
      </ScrollView>
      <RaisedButton enabled={!!picked && picked !== current} onPress={() => picked && onSubmit(picked)}>
        {buttonText}
      </RaisedButton>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: Metrics.SPACING_MEDIUM },
  question: { margin: Metrics.SPACING_MEDIUM },
});
