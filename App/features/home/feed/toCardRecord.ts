import type { CardRecord } from 'feed-card-templates/FeedCard';
import { isRecord } from '@/boot/readPath';
import { recursiveSnakeCase } from '@/formatters';
import type { FeedCardFieldsFragment } from '@/graphql/generated/operations';

/** Older records name their template in snake case. */
export type ServerCard = FeedCardFieldsFragment & { card_template?: { render_id?: string } };

/** A card as the templates read it. What its free-form `data` holds wins over its other fields. */
export const toCardRecord = ({ cardTemplate, card_template, fields }: ServerCard): CardRecord => {
  const merged = { ...recursiveSnakeCase({ ...fields }), ...(isRecord(fields?.data) ? fields.data : {}) };
  return {
    template_type: cardTemplate?.renderId || card_template?.render_id,
    template_fields: { ...merged, primary_actions: merged.card_actions },
  };
};
