/*
 * Shows the bill categories as a list and tracks the one that is pressed. The choice isn't applied
 * here: it is pushed on to the subcategory picker together with the caller's callback and this
 * form's own submit report. That second screen calls both when the member saves.
 */
import type { Bill } from 'auth-tools/types';
import { ScrollView } from 'react-native';
import { analytics } from '@/analytics';
import { Cell } from '@/components/cells/Cell';
import { useFormOutcome } from '@/components/forms/useFormOutcome';
import { ImpressionWrapper } from '@/components/impressions';
import { pascalCase } from '@/formatters';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { DesignTokens } from '@/theme';
import { BILL_CATEGORY_VISUALS } from './billCategories';
import type { BillCategoryVisual } from './findBillCategoryVisual';

/**
 * Shared by the impression, the tracked event and the outcome, so that analytics can tie them to
 * one form.
 */
const FORM_NAME = 'edit_bill_category';
/**
 * OTHER is taken out and put back at the end, so it stays last wherever it stands in the visuals.
 */
const { OTHER, ...NAMED_CATEGORIES } = BILL_CATEGORY_VISUALS;
const CATEGORIES = [...Object.values(NAMED_CATEGORIES), OTHER];

export interface CategoryPickerProps {
  /** Only named in analytics. */
  bill?: Bill;
  /** The screen that both pickers return to. */
  billDetailsScreenId: string;
  /**
   * Called by the subcategory picker on saving, with a category id. A null subcategory means
   * "None".
   */
  onChangeCategory: (category: string, subcategory: string | null) => void;
}

/** The first of two pickers. Nothing changes before the second is saved. */
export function SelectBillCategoryScreen({ bill, billDetailsScreenId, onChangeCategory }: CategoryPickerProps) {
  const { push } = useNavigate();
  // Made here but called by the next screen, since this form counts as submitted once the
  // subcategory is saved.
  const onPressSave = useFormOutcome(FORM_NAME);

  // Each press is tracked, so a member who comes back and picks another category causes a second
  // event. The bill's id and name are left out of the event if no bill was passed.
  const choose = (selectedCategory: string) => {
    analytics.track('bill_category_updated', {
      form_name: FORM_NAME,
      value_s: selectedCategory.toLowerCase(),
      ...(bill && { additional_attributes: { bill_id: bill.id, bill_name: bill.name } }),
    });
    push(
      withProps(ScreenConfigs.Spending.SelectBillSubcategory, {
        bill,
        billDetailsScreenId,
        onChangeCategory,
        selectedCategory,
        onPressSave,
      }),
    );
  };

  return (
    <ImpressionWrapper eventType="form_impression" payload={{ form_name: FORM_NAME }}>
      <ScrollView showsVerticalScrollIndicator={false}>
        {CATEGORIES.map((visual) => (
          <BillCategoryCell key={visual.id} categoryVisual={visual} onPress={choose} />
        ))}
      </ScrollView>
    </ImpressionWrapper>
  );
}

interface CellProps {
  categoryVisual: BillCategoryVisual;
  onPress: (category: string) => void;
}

/**
 * Hands back the id and not the displayed name, as bills are matched to their visuals by id.
 */
const BillCategoryCell = ({ categoryVisual: { id, name, icon }, onPress }: CellProps) => (
  <Cell
    automationNodeName={`BillCategoryCell.${pascalCase(name)}`}
    title={name}
    imageSource={icon}
    imageTintColor={DesignTokens.colors['blue-light']}
    useRightArrow
    onPress={() => onPress(id)}
  />
);
