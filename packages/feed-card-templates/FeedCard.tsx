import { CARD_TEMPLATE_COMPONENT_VERSIONS } from './constants';
import type { UniversalPropTypes } from './records';
import { getTemplateComponent } from './templateRegistry';

export interface CardRecord {
  template_type?: string | null;
  template_fields?: Record<string, unknown> | null;
}

/** Draws a card that the server defines, or nothing when there is no component for its type and version. */
export function FeedCard({
  template,
  handleCardAction,
  onFocusCard,
  templateComponentVersion,
}: UniversalPropTypes & { template: CardRecord }) {
  const Template = getTemplateComponent(
    template.template_type,
    templateComponentVersion || CARD_TEMPLATE_COMPONENT_VERSIONS.DEFAULT,
  );
  if (!Template) return null;
  return (
    <Template
      templateFields={template.template_fields ?? {}}
      handleCardAction={handleCardAction}
      onFocusCard={onFocusCard}
    />
  );
}
