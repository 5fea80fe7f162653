/*
 * Frames the month comparison in a titled tile.
 */
import { View } from 'react-native';
import { Tile } from '@/components/layout/Tile';
import { t } from '@/i18n';
import {
  SpendingByMonthsTileDetails,
  type SpendingByMonthsTileDetailsProps,
} from '../../public/SpendingByMonthsTileDetails';
import { tileStyles } from '../tileStyles';

/**
 * The details bring press handlers for the single labels; this one is for the tile as a whole and
 * is split off before the rest is passed on.
 */
interface Props extends SpendingByMonthsTileDetailsProps {
  onPress?: () => void;
}

export const SpendingByMonthsTile = ({ onPress, ...details }: Props) => (
  <Tile title={t('howThisMonthCompares')} onPress={onPress}>
    <View style={tileStyles.details}>
      <SpendingByMonthsTileDetails {...details} />
    </View>
  </Tile>
);
