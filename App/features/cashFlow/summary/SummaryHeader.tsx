/*
 * Lays out the figures at the top of a card as a row of sections of equal width. The container
 * becomes touchable as a whole when it gets a handler and is a plain view otherwise. The sections
 * keep no state and print the values they are given, so formatting is up to the caller.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { ChangeIcon } from '@/components/images/ChangeIcon';
import { AppText } from '@/components/text/AppText';
import { FittedLine } from '@/components/text/FittedLine';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;
const { borderRight } = ApplicationStyles.screen;

/** The row of figures at the top of a card. */
export const HeaderContainer = ({ children, onPress }: { children: ReactNode; onPress?: () => void }) =>
  onPress ? (
    <Touchable onPress={onPress} style={styles.row}>
      {children}
    </Touchable>
  ) : (
    <View style={styles.row}>{children}</View>
  );

interface SectionProps {
  value: string | number;
  valueColor?: string;
  /**
   * On by default for the main section and off for the details, so that the usual pair gets a
   * single divider between them.
   */
  hasRightBorder?: boolean;
}

interface MainProps extends SectionProps {
  label: string;
  labelColor?: string;
}

export const HeaderMainSection = ({
  value,
  label,
  valueColor = colors['neutral-darkest'],
  labelColor = colors['neutral-darkest'],
  hasRightBorder = true,
}: MainProps) => (
  <View style={[styles.section, hasRightBorder && borderRight]}>
    <FittedLine isCentered>
      <AppText automationNodeName="Value" style={[Fonts.style.titleXl, { color: valueColor }]}>
        {value}
      </AppText>
    </FittedLine>
    <AppText automationNodeName="Label" style={[styles.label, { color: labelColor }]}>
      {label}
    </AppText>
  </View>
);

/**
 * Takes the props of `ChangeIcon` as its own, so a caller states the change directly on the
 * section.
 */
interface DetailsProps extends SectionProps, ComponentProps<typeof ChangeIcon> {
  descriptor: string;
  descriptorColor?: string;
}

/**
 * What is not named here goes on to the icon. With a change direction the top padding shrinks, as
 * the icon then takes up space above the value; without one, the larger padding stands in for it.
 */
export const HeaderDetailsSection = ({
  value,
  descriptor,
  valueColor = colors['neutral-darkest'],
  descriptorColor = colors['neutral-darker'],
  hasRightBorder = false,
  ...change
}: DetailsProps) => (
  <View
    style={[
      styles.section,
      { paddingTop: change.changeDirection ? Metrics.SPACING_XXXS : Metrics.SPACING_SMALL },
      hasRightBorder && borderRight,
    ]}
  >
    <ChangeIcon {...change} />
    <AppText automationNodeName="Value" style={[Fonts.style.body, { color: valueColor }]}>
      {value}
    </AppText>
    <AppText automationNodeName="Descriptor" style={[Fonts.style.bodyXs, { color: descriptorColor }]}>
      {descriptor}
    </AppText>
  </View>
);

/**
 * `flex: 1` on the sections is what splits the row evenly, however long their texts are.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: Metrics.SPACING_MEDIUM },
  section: { flex: 1, alignItems: 'center', paddingHorizontal: Metrics.SPACING_XS },
  label: { ...Fonts.style.bodySmall, textAlign: 'center' },
});
