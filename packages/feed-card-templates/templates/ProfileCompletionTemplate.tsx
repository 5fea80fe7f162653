/*
 * Draws a feed card with a tile looked up in `externalComponents` on each render, and draws
 * nothing while no tile stands there. Null fields go on as undefined, and a press runs the card's
 * `primary_action`.
 */
import { externalComponents } from '../externalComponents';
import { reportOnPress } from '../reportOnPress';
import type { ProfileCompletionTemplatePropTypes } from '../templateProps';

export function ProfileCompletionTemplate({ templateFields, handleCardAction }: ProfileCompletionTemplatePropTypes) {
  const { title, body, image, primary_action } = templateFields;
  const { ProfileCompletionTile } = externalComponents;
  if (!ProfileCompletionTile) return null;
  return (
    <ProfileCompletionTile
      title={title ?? undefined}
      description={body ?? undefined}
      imageSource={{ uri: image?.url ?? undefined }}
      onPress={reportOnPress(handleCardAction, primary_action)}
    />
  );
}
