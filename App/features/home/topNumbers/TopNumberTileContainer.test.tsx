/*
 * Draws a credit score tile 171 wide with text at double size, and checks that no text gets lost
 * or runs out of the tile.
 */
import { drawOnPhone } from '@/testing/drawOnPhone';
import { TopNumberTileContainer } from './TopNumberTileContainer';
import { TopNumberTileCreditScoreValue, TopNumberTileSubText, TopNumberTileTitle } from './tileParts';

it('grows with its texts', async () => {
  const { height, texts } = await drawOnPhone(
    <TopNumberTileContainer
      Title={<TopNumberTileTitle title="Credit score" isActivated />}
      onPress={jest.fn()}
      isActivated
      isErrorState={false}
      isWide={false}
    >
      <TopNumberTileCreditScoreValue score={742} isBlocked={false} creditStatus="excellent" />
      <TopNumberTileSubText text="6 points" />
    </TopNumberTileContainer>,
    { width: 171, textScale: 2 },
  );
  // The status is expected in lower case because its capital letter comes from a style and not
  // from the text itself.
  expect(texts.map(({ text }) => text)).toEqual(['Credit score', '742', 'excellent', '6 points']);
  for (const { right, bottom } of texts) {
    expect(right).toBeLessThanOrEqual(171);
    expect(bottom).toBeLessThanOrEqual(height);
  }
});
