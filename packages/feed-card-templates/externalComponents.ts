/*
 * Describes the components that cards borrow from their host and creates the one shared object
 * that holds them. The slots are optional, so a card has to check its slot before drawing, as
 * TooltipHeader does with ToolTip.
 */
import type { ComponentType, ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { Picture } from '@/Images/picture';

/**
 * The props listed are the contract between both sides: a component put into a slot must work with
 * these.
 */
interface ExternalComponents {
  ToolTip?: ComponentType<{
    icon: Picture;
    title?: string;
    linkTextStyle?: StyleProp<TextStyle>;
    noHeaderBorder?: boolean;
    children: ReactNode;
  }>;
  SpendingByMonthsCompact?: ComponentType<{
    currentMonthSpendingByDate: Record<string, number>;
    previousMonthSpendingByDate: Record<string, number>;
    graphWidth: number;
    graphHeight: number;
    lastUpdatedDate?: string;
  }>;
  CreditScoreReportSummary?: ComponentType<{
    style?: StyleProp<ViewStyle>;
    creditScore: number;
    creditScoreDelta?: number;
    lastUpdated?: string;
    nextUpdate?: string;
  }>;
  ProfileCompletionTile?: ComponentType<{
    title?: string;
    description?: string;
    /**
     * The object is required even when there is no address to put in it.
     */
    imageSource: { uri?: string };
    onPress?: () => void;
  }>;
}

/** Slots that the host fills before the first card is drawn. A card draws without what is missing here. */
export const externalComponents: ExternalComponents = {};
