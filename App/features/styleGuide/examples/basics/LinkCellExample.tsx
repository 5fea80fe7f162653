/*
 * Shows a link cell with its borders, small margin and bullet in several combinations. The last
 * cell repeats the one before it but has no onPress, so the two show what a missing handler
 * changes.
 */
import { View } from 'react-native';
import { LinkCell } from '@/components/cells/LinkCell';
import { doNothing } from '../doNothing';

const TITLE = 'Sample title';

export const LinkCellExample = () => (
  <View>
    <LinkCell title={TITLE} onPress={doNothing} />
    <LinkCell title={TITLE} onPress={doNothing} hasBorderTop hasBorderBottom />
    <LinkCell title={TITLE} onPress={doNothing} hasSmallMargin />
    <LinkCell title={TITLE} onPress={doNothing} shouldShowBullet />
    <LinkCell title={TITLE} onPress={doNothing} shouldShowBullet hasBorderTop hasBorderBottom />
    <LinkCell title={TITLE} onPress={doNothing} shouldShowBullet hasSmallMargin />
    <LinkCell title={TITLE} shouldShowBullet hasSmallMargin />
  </View>
);
LinkCellExample.displayName = 'Link Cell';
