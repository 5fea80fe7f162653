/*
 * Holds what insight cards need for their layout: the two directions, the size of a horizontal
 * card and a raised white container.
 */
import type { ViewStyle } from 'react-native';
import type { ValueOf } from '@/constants/ValueOf';
import { ApplicationStyles, DesignTokens, Metrics } from '@/theme';

/** How a section lays out its cards. */
export const DisplayTypeEnum = { HORIZONTAL: 'horizontal', VERTICAL: 'vertical' } as const;
/**
 * Shares the constant's name, so one import serves as both value and type.
 */
export type DisplayTypeEnum = ValueOf<typeof DisplayTypeEnum>;

/** @public */
export const HORIZONTAL_INSIGHT_CARD_WIDTH = Metrics.carouselCardWidth;
export const HORIZONTAL_INSIGHT_CARD_HEIGHT = 148;

export const DEFAULT_CARD_CONTAINER_STYLE: ViewStyle = {
  ...ApplicationStyles.raisedViewLessOpacity,
  flexGrow: 1,
  borderRadius: Metrics.standardBorderRadius,
  backgroundColor: DesignTokens.colors.white,
};
