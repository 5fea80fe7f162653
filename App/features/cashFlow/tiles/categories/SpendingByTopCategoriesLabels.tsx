/*
 * Lists the categories as stacked labels, each inside a frame that is either a pill or plain text.
 * The choice is made once for the whole list through isTappable. Pills report an impression and,
 * when pressed, open the transactions screen; plain labels do neither. Without spending, a single
 * frame with a fixed text replaces the list.
 */
import { type CategoryAmount, EverythingElseCategoryKey } from 'auth-tools/linkedAccounts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { Pill } from '@/components/buttons/Pill';
import { ImpressionWrapper } from '@/components/impressions';
import { AppText } from '@/components/text/AppText';
import { findCategoryVisuals } from '@/features/transactions/public/findCategoryVisuals';
import { pascalCase } from '@/formatters';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { StackedViews } from '../StackedViews';
import { isZeroSpending } from './isZeroSpending';
import { SpendingByTopCategoriesLabel } from './SpendingByTopCategoriesLabel';

/**
 * Categories must be unique within categoryData, because each one serves as the React key of its
 * row.
 */
interface Props {
  categoryData: readonly CategoryAmount[];
  isTappable?: boolean;
  sectionPosition?: number;
}

export function SpendingByTopCategoriesLabels({ categoryData, isTappable = true, sectionPosition }: Props) {
  // Both candidates are declared at module level, so their identity is stable between renders and
  // React keeps the rows mounted. Creating a frame here instead would remount them on each render.
  const Frame = isTappable ? CategoryPill : PlainLabel;
  return (
    <View style={styles.column}>
      <StackedViews>
        {isZeroSpending(categoryData) ? (
          <Frame sectionPosition={sectionPosition}>
            <AppText style={styles.zero}>{t('zeroSpending')}</AppText>
          </Frame>
        ) : (
          categoryData.map(({ category, value }, index) => (
            <Frame key={category} category={category} index={index} sectionPosition={sectionPosition}>
              <SpendingByTopCategoriesLabel category={category} value={value} />
            </Frame>
          ))
        )}
      </StackedViews>
    </View>
  );
}

/**
 * Category and index are optional because the frame for zero spending stands for no category and
 * has no place in a list.
 */
interface FrameProps extends Pick<Props, 'sectionPosition'> {
  category?: string;
  index?: number;
  children: ReactNode;
}

/**
 * Takes the same props as CategoryPill so that the two are interchangeable, but uses only the
 * children.
 */
const PlainLabel = ({ children }: FrameProps) => <View style={styles.plain}>{children}</View>;

/** Opens the transactions of its category, or all of them. */
function CategoryPill({ category, index, sectionPosition, children }: FrameProps) {
  const { push } = useNavigate();
  const open = () => {
    // A category without visuals is left out, so the event and the screen both receive an empty
    // object. Sharing one object keeps what is tracked in step with what is opened.
    const chosen = findCategoryVisuals(category) ? { category } : {};
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_DASH.CATEGORY_SPEND.VIEW_CATEGORY, chosen);
    push(withProps(ScreenConfigs.FinancialData.Transactions, chosen));
  };

  // The index counts from zero, so the first pill reports element_position 0. The
  // EverythingElseCategoryKey category is reported as undefined here, though its position is still
  // sent.
  return (
    <ImpressionWrapper
      eventType="top_spending_category_impression"
      entityName="cash_flow_top_category"
      shouldFlexContainer={false}
      payload={{
        section_name: 'top_categories',
        section_position: sectionPosition,
        element_position: index,
        additional_attributes: {
          date_selection: '1m',
          spending_category: category === EverythingElseCategoryKey ? undefined : category,
        },
      }}
    >
      <Pill automationNodeName={category && `${pascalCase(category)}CategoryLabel`} onPress={open}>
        {children}
      </Pill>
    </ImpressionWrapper>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1 },
  plain: { maxWidth: '100%', paddingVertical: Metrics.SPACING_XXS },
  zero: { ...Fonts.style.bodySmall, color: DesignTokens.colors['neutral-darkest'] },
});
