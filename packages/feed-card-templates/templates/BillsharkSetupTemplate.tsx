/*
 * Draws a small form with a picker for the provider and a currency field for the amount, and keeps
 * both answers in local state. Each change renders the card again and builds a new submit handler
 * around the current answers. The card itself and the footer button both submit. Focus on either
 * input is passed to the host along with scroll values.
 */
import { useState } from 'react';
import { BILLSHARK_SETUP } from '../billshark';
import { CardContainer } from '../components/CardContainer';
import { CardFooter } from '../components/CardFooter';
import { CardTitle } from '../components/CardTitle';
import { VerticalSpacerView } from '../components/VerticalSpacerView';
import { CardPicker } from '../inputs/CardPicker';
import type { InputValue } from '../inputs/CardTextInput';
import { CardCurrencyInput } from '../inputs/formattedInputs';
import { reportOnPress } from '../reportOnPress';
import { constants } from '../styles';
import type { BillsharkSetupTemplatePropTypes } from '../templateProps';

const { ROW_HEIGHT, SPACING_LARGE, SPACING_XS, CARD_VIEW_POSITION_SCROLL_LARGE } = constants;
/**
 * The amount field sits below the picker, so its offset differs from the picker's 0 by a row, two
 * large spacings and the small gap between the inputs. With a row of 50, a large spacing of 16 and
 * a small one of 4, it would be -(50 + 32 + 4) = -86.
 */
const AMOUNT_SCROLL_OFFSET = -(ROW_HEIGHT + 2 * SPACING_LARGE + SPACING_XS);

/** Asks which bill Billshark should negotiate. What is entered goes to the host unchecked. */
export function BillsharkSetupTemplate({
  templateFields,
  handleCardAction,
  onFocusCard,
}: BillsharkSetupTemplatePropTypes) {
  const { title, billers, primary_cta, primary_action } = templateFields;
  // Holds the biller's name, not its id, because the options below use the name as their value.
  // The picker shows the same string as its text.
  const [provider, setProvider] = useState<string | null>(null);
  const [billAmount, setBillAmount] = useState<InputValue | null>(null);
  // Answers not yet given are sent as null. The list of billers goes along as it came, so the host
  // can look up the chosen name in it.
  const submitForm = reportOnPress(handleCardAction, primary_action, { billers, provider, billAmount });

  return (
    <CardContainer onPress={submitForm}>
      <CardTitle title={title} />
      <CardPicker
        placeholder={BILLSHARK_SETUP.PROVIDER_PLACEHOLDER_V2}
        options={(billers ?? []).map(({ id, name }) => ({ id, label: name, value: name }))}
        selectedOption={provider}
        text={provider}
        onValueChange={setProvider}
        onFocus={onFocusCard}
        viewPositionScrollValue={CARD_VIEW_POSITION_SCROLL_LARGE}
        viewOffsetScrollValue={0}
      />
      <VerticalSpacerView spacingSize="SPACING_XS" />
      <CardCurrencyInput
        placeholder={BILLSHARK_SETUP.BILL_AMOUNT_PLACEHOLDER_V2}
        onChangeInputText={setBillAmount}
        onFocusCard={onFocusCard}
        viewPositionScrollValue={CARD_VIEW_POSITION_SCROLL_LARGE}
        viewOffsetScrollValue={AMOUNT_SCROLL_OFFSET}
      />
      <VerticalSpacerView spacingSize="SPACING_XL" />
      <CardFooter primaryCta={primary_cta} onPressPrimaryCta={submitForm} />
    </CardContainer>
  );
}
