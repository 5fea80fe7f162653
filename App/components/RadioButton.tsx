import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { radioSelected, radioUnselected } from '@/Images/globalIcons';
import { AppText, type AppTextProps } from './AppText';
import { configureAutomationTaxonomyNode, getLegacyAutomationLabelPropsFromOwnProps } from './automation';
import { QHImage } from './QHImage';
import { Touchable } from './Touchable';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from './theme';

const { colors } = DesignTokens;

/** Where the label begins and ends, for what stands above or below a list of these rows. */
export const RADIO_BUTTON_SIZE = Metrics.images.tiny;
export const RADIO_BUTTON_LEFT_MARGIN = Metrics.SPACING_MEDIUM;
export const TEXT_LEFT_PADDING = Metrics.SPACING_SMALL;
export const TEXT_RIGHT_PADDING = Metrics.SPACING_MEDIUM;

interface Props<Value> {
  label: string;
  isSelected: boolean;
  onPress: (value: Value) => void;
  value: Value;
  showTopBorder?: boolean;
  showBottomBorder?: boolean;
  /** A blue shine behind the selected row. */
  highlightSelected?: boolean;
  disabled?: boolean;
  textProps?: Omit<AppTextProps, 'style'>;
  accessibilityLabel?: string;
  testID?: string;
}

/** One answer of a list from which the member picks one. */
