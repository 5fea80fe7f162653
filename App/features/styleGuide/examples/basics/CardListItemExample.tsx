/*
 * Shows how a list row copes with short and long texts, with and without a picture. ROWS is
 * prepared once at load and handed to Samples, which draws a ListItem for each entry.
 */
import { ListItem } from '@/components/cells/ListItem';
import { lock } from '@/Images/globalIcons';
import { doNothing } from '../doNothing';
import { Samples } from '../Samples';

const SHORT = 'Short Description';
const LONG =
  'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore et dolore magna aliqua.';

const picture = { imageSource: lock, imageStyle: { width: 60, height: 60 } };

/**
 * The first eight rows run through each mix of short and long for title, subtitle and value (2 × 2
 * × 2), with value changing fastest. The last three leave out the picture. The closing map gives
 * each row a top border and a press handler.
 */
const ROWS = [
  { title: SHORT, subtitle: SHORT, value: SHORT, ...picture },
  { title: SHORT, subtitle: SHORT, value: LONG, ...picture },
  { title: SHORT, subtitle: LONG, value: SHORT, ...picture },
  { title: SHORT, subtitle: LONG, value: LONG, ...picture },
  { title: LONG, subtitle: SHORT, value: SHORT, ...picture },
  { title: LONG, subtitle: SHORT, value: LONG, ...picture },
  { title: LONG, subtitle: LONG, value: SHORT, ...picture },
  { title: LONG, subtitle: LONG, value: LONG, ...picture },
  { title: SHORT, subtitle: SHORT, value: LONG },
  { title: LONG, subtitle: LONG, value: LONG },
  { title: LONG, subtitle: LONG, value: SHORT },
].map((row) => ({ ...row, hasBorderTop: true, onPress: doNothing }));

export const CardListItemExample = () => <Samples of={ListItem} samples={ROWS} />;
CardListItemExample.displayName = 'Card List Item';
