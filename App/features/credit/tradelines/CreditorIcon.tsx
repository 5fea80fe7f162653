/*
 * Chooses the picture for a creditor and draws it in the small size for an account in a list. A
 * logo of the creditor's own wins whether the account is open or closed.
 */
import { StyleSheet } from 'react-native';
import { QHImage } from '@/components/images/QHImage';
import { genericBank, genericBankGrey } from '@/Images/institutions';
import { Metrics } from '@/theme';
import type { TradelineRecord } from '../shared/factorRecords';
import { getIsTradelineOpen } from './describeTradeline';

export const getCreditorLogo = (uri?: string | null, isOpen = true) => {
  // An empty address counts as none. Only then does the open state matter, and it defaults to
  // open.
  if (uri) return { uri };
  return isOpen ? genericBank : genericBankGrey;
};

export const CreditorIcon = ({ tradeline }: { tradeline: TradelineRecord }) => (
  <QHImage
    automationNodeName="LogoIcon"
    source={getCreditorLogo(tradeline.creditorLogo, getIsTradelineOpen(tradeline))}
    resizeMode="contain"
    style={styles.icon}
  />
);

const styles = StyleSheet.create({ icon: { width: Metrics.icons.small, height: Metrics.icons.small } });
