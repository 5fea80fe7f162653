/*
 * Draws a form whose fields are described by the card's data. A thin outer component picks one of
 * two variants by the presence of a label, and the labelled variant only swaps the header and
 * hands everything else to the basic one. State, change handling and submission therefore live in
 * one place. Values are collected by field key and sent to the host together.
 */
import type { ReactNode } from 'react';
import { useCallback, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { QHImage } from '@/components/images/QHImage';
import { dollar } from '@/Images/feedCards';
import { DesignTokens } from '@/theme';
import { CardContainer } from '../components/CardContainer';
import { CardFooter } from '../components/CardFooter';
import { CardTitle, UnspacedCardTitle } from '../components/CardTitle';
import { CardFormInput } from '../inputs/CardFormInput';
import type { InputValue } from '../inputs/CardTextInput';
import { reportOnPress } from '../reportOnPress';
import { constants, fontStyles, fontWeights } from '../styles';
import type { FormInputTemplatePropTypes } from '../templateProps';
import { TEST_IDS } from '../testIds';

const { colors } = DesignTokens;

/** Asks for a few values, which go to the host unchecked. */
export const FormInputTemplate = (props: FormInputTemplatePropTypes) =>
  props.templateFields.free_money_label ? (
    <FreeMoneyFormInputTemplate {...props} />
  ) : (
    <BasicFormInputTemplate {...props} />
  );

function BasicFormInputTemplate({
  templateFields,
  handleCardAction,
  onFocusCard,
  renderHeader,
}: FormInputTemplatePropTypes & { renderHeader?: () => ReactNode }) {
  const { title, form_input_fields, primary_cta, primary_action } = templateFields;
  // Drops null entries before the key is read from each field, which would otherwise throw.
  const fields = (form_input_fields ?? []).filter(Boolean);
  // The initialiser runs on the first render only. Each field starts as null, so untouched ones
  // are still in what is sent: with keys "a" and "b", entering 5 in "b" gives a: null and b: 5.
  // Keys must be unique, since they name both the value and the React element.
  const [formData, setFormData] = useState<Record<string, InputValue | null>>(() =>
    Object.fromEntries(fields.map(({ key }) => [key, null])),
  );
  // Updates from the previous data instead of a captured copy, so two changes in quick succession
  // both survive. That is also why the dependency list can be empty and the function stays the
  // same between renders.
  const onChange = useCallback(
    (value: InputValue, id: string) => setFormData((data) => ({ ...data, [id]: value })),
    [],
  );
  // Built anew on each render so that it holds the latest values. Below, a field's remaining
  // properties are spread last, so they win over the props set before them.
  const onSubmit = reportOnPress(handleCardAction, primary_action, { feedCardFormData: formData });

  return (
    <CardContainer onPress={onSubmit}>
      {renderHeader ? renderHeader() : <CardTitle title={title} />}
      <View style={styles.inputs}>
        {fields.map(({ key, ...field }) => (
          <CardFormInput
            key={key}
            id={key}
            value={formData[key]}
            onChange={onChange}
            onFocusCard={onFocusCard}
            {...field}
          />
        ))}
      </View>
      <CardFooter primaryCta={primary_cta} onPressPrimaryCta={onSubmit} />
    </CardContainer>
  );
}

function FreeMoneyFormInputTemplate(props: FormInputTemplatePropTypes) {
  const { title, free_money_label } = props.templateFields;
  // Called as a function and not mounted as a component, so a new one on each render doesn't make
  // React rebuild the header.
  const renderHeader = () => (
    <View style={styles.freeMoneyHeader}>
      <View style={styles.chip}>
        <QHImage source={dollar} />
        <Text testID={TEST_IDS.freeMoneyLabel} style={styles.chipLabel}>
          {free_money_label}
        </Text>
      </View>
      <UnspacedCardTitle title={title} />
    </View>
  );
  // The title still goes along in the props, but the basic form draws its own title only when it
  // gets no header function.
  return <BasicFormInputTemplate {...props} renderHeader={renderHeader} />;
}

/**
 * The chip's end padding is larger than the rest, and aligning it to the start keeps it as wide as
 * its content instead of the full card.
 */
const styles = StyleSheet.create({
  inputs: { gap: constants.SPACING_XS, marginBottom: constants.SPACING_XXL },
  freeMoneyHeader: {
    gap: constants.SPACING_MEDIUM,
    paddingTop: constants.SPACING_LARGE,
    paddingBottom: constants.SPACING_XL,
  },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: constants.SPACING_XXS,
    marginHorizontal: constants.SPACING_LARGE,
    padding: constants.SPACING_XXS,
    paddingRight: constants.SPACING_SMALL,
    borderRadius: 16,
    backgroundColor: colors['green-lightest'],
  },
  chipLabel: { ...fontStyles.bodyXs, fontWeight: fontWeights.bold, color: colors['green-dark'] },
});
