import { type ReactNode, useState } from 'react';
import { Link } from '@/components/buttons/Link';
import { t } from '@/i18n';
import { creditStyles } from '../shared/creditStyles';
import type { ItemSection } from '../shared/factorRecords';
import { CreditFactorPrioritySection } from './CreditFactorPrioritySection';

/** A collapsed list shows every priority item, filled up with others to this number. @public */
export const CREDIT_FACTOR_DEFAULT_NUM_ITEMS_TO_SHOW = 6;

interface Props<Section, Item> {
  sections?: readonly Section[] | null;
  getItems: (section: Section) => readonly Item[];
  renderItems: (items: readonly Item[], isPriority: boolean) => ReactNode;
}

/** The first priority section whole, and of the first other section as much as fits until the member asks for more. */
export function ExpandableItemList<Section extends ItemSection, Item>({
  sections,
  getItems,
  renderItems,
}: Props<Section, Item>) {
  const [isExpanded, setExpanded] = useState(false);
  const prioritySection = sections?.find(({ isPriority }) => isPriority);
  const otherSection = sections?.find(({ isPriority }) => !isPriority);
  const priorityItems = prioritySection ? getItems(prioritySection) : [];
  const otherItems = otherSection ? getItems(otherSection) : [];
  const room = Math.max(0, CREDIT_FACTOR_DEFAULT_NUM_ITEMS_TO_SHOW - priorityItems.length);

  return (
    <>
      {prioritySection && (
        <CreditFactorPrioritySection prioritySection={prioritySection}>
          {renderItems(priorityItems, true)}
        </CreditFactorPrioritySection>
      )}
      {renderItems(isExpanded ? otherItems : otherItems.slice(0, room), false)}
      {otherItems.length > room && (
        <Link automationNodeName="ExpandLink" style={creditStyles.rowLink} onPress={() => setExpanded(!isExpanded)}>
          {t(isExpanded ? 'seeFewer' : 'seeMore')}
        </Link>
      )}
    </>
  );
}
