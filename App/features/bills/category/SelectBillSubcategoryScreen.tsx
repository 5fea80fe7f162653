/*
 * Lets the member pick a subcategory, or "None", and then save it along with the category from the
 * screen before. A choice lives in local state until Save, which reports both forms, passes the
 * pair to the caller's callback and returns to the bill. Leaving without saving therefore changes
 * nothing on the bill.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Navigation, useScreen } from 'shell/navigation';
import { analytics } from '@/analytics';
import { createNamedLogger } from '@/boot/logging';
import { Button } from '@/components/buttons/Button';
import { SelectableCell } from '@/components/cells/SelectableCell';
import { useFormOutcome } from '@/components/forms/useFormOutcome';
import { ImpressionWrapper } from '@/components/impressions';
import { t } from '@/i18n';
import { BILL_SUBCATEGORY_VISUALS } from './billCategories';
import type { CategoryPickerProps } from './SelectBillCategoryScreen';

const FORM_NAME = 'edit_bill_subcategory';
const logger = createNamedLogger('SelectBillSubcategoryScreen');

interface Props extends CategoryPickerProps {
  /**
   * The id that was pressed in the first picker, handed on unchanged when saving.
   */
  selectedCategory: string;
  /** Tells the category picker that its form was submitted too. */
  onPressSave: () => void;
}

export function SelectBillSubcategoryScreen({
  bill,
  billDetailsScreenId,
  onChangeCategory,
  selectedCategory,
  onPressSave,
}: Props) {
  const { containerId } = useScreen();
  const reportSubmission = useFormOutcome(FORM_NAME);
  // Null is a choice: "None".
  const [subcategory, setSubcategory] = useState<string | null>();

  // Null is tracked as 'none', so that choosing "None" still has a value in analytics.
  const choose = (value: string | null) => {
    analytics.track('bill_subcategory_updated', {
      form_name: FORM_NAME,
      was_prefilled: false,
      value_s: value?.toLowerCase() ?? 'none',
      ...(bill && { additional_attributes: { bill_name: bill.name, bill_id: bill.id } }),
    });
    setSubcategory(value);
  };

  // Both forms are reported and the change is handed over before the screens are popped. If the
  // return fails, that is logged and the change stands. The button is disabled while the
  // subcategory is undefined, so the fallback to null doesn't turn a missing choice into "None"
  // here.
  const save = () => {
    reportSubmission();
    onPressSave();
    onChangeCategory(selectedCategory, subcategory ?? null);
    Navigation.popTo(containerId, { screenId: billDetailsScreenId }).catch((error) =>
      logger.error('could not return to the bill', error),
    );
  };

  // Undefined equals no id, so at first no cell is selected, not even "None". The button compares
  // with undefined because null is a valid choice that must be possible to save.
  return (
    <ImpressionWrapper eventType="form_impression" entityName={FORM_NAME} payload={{ form_name: FORM_NAME }}>
      <ScrollView role="radiogroup" aria-label={t('subcategory')} showsVerticalScrollIndicator={false}>
        {Object.values(BILL_SUBCATEGORY_VISUALS).map(({ id, name }) => (
          <SelectableCell
            key={name}
            automationNodeName={`${name}Cell`}
            title={name}
            value={id}
            selected={id === subcategory}
            onSelect={choose}
          />
        ))}
      </ScrollView>
      <Button enabled={subcategory !== undefined} onPress={save}>
        {t('save')}
      </Button>
    </ImpressionWrapper>
  );
}
