/*
 * Shows ten selectable card rows in a column. CARDS holds only an id and a name per card; the map
 * below turns them into full row properties once, at load. Selection is fixed, since the press
 * handler does nothing and no state is kept.
 */
import { StyleSheet } from 'react-native';
import { TogglableRow } from '@/features/wallet/search/TogglableRow';
import { Metrics } from '@/theme';
import { doNothing } from '../doNothing';
import { Samples } from '../Samples';
import { getCardImageUrl } from './getCardImageUrl';

/**
 * The names carry HTML entities such as &#174; and are passed on undecoded, as text for the row to
 * deal with.
 */
const CARDS = [
  { legacyId: 3213, name: 'Chase Freedom Unlimited&#174;' },
  { legacyId: 3098, name: 'Chase Sapphire Preferred&#174; Card' },
  { legacyId: 3214, name: 'Ink Business Preferred&#8480; Credit Card' },
  { legacyId: 3200, name: 'Chase Slate&reg;' },
  { legacyId: 3094, name: 'Chase Sapphire Reserve&#174;' },
  { legacyId: 3049, name: 'Citi&#174; Double Cash Card' },
  { legacyId: 3063, name: 'Capital One&reg; Venture&reg; Rewards Credit Card' },
  { legacyId: 65533, name: 'Blue Cash Preferred&#174; Card' },
  { legacyId: 3065, name: 'Capital One&reg; Quicksilver&reg; Cash Rewards Credit Card' },
  { legacyId: 65562, name: 'Wells Fargo Propel&#8480; Card' },
];

/**
 * Name and picture address go in twice, inside card and as title and imageUrl, each pair from one
 * value so they can't drift apart. Even positions (0, 2, 4, 6, 8) are selected, and the first row
 * has no top border.
 */
const SAMPLES = CARDS.map(({ legacyId, name }, index) => {
  const imageSourceLarge = getCardImageUrl(legacyId);
  return {
    index,
    card: { name, details: { legacyId, imageSourceLarge } },
    title: name,
    imageUrl: imageSourceLarge,
    imageStyle: { width: 90, height: 56 },
    isSelected: index % 2 === 0,
    hasBorderTop: index > 0,
    onPress: doNothing,
  };
});

export const TogglableRowExample = () => <Samples of={TogglableRow} samples={SAMPLES} style={styles.column} />;
TogglableRowExample.displayName = 'TogglableRowExample';

const styles = StyleSheet.create({ column: { paddingTop: Metrics.SPACING_LARGE } });
