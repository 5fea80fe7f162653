/*
 * Shows a heading that folds its children away when pressed. The open state lives here: the host
 * gives its first value and hears of each press through `onToggle`, but can't change it afterwards
 * through props. Subtitle and progress bar are part of the pressable heading, so they stay in view
 * when the children are folded.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { NoFeedbackTouchable } from '@/components/buttons/NoFeedbackTouchable';
import { Ionicons } from '@/components/images/Ionicons';
import { Collapsible } from '@/components/layout/Collapsible';
import { AppText } from '@/components/text/AppText';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { ChecklistProgress } from './ChecklistProgress';

const { colors } = DesignTokens;

interface Props {
  title: string;
  /**
   * A plain string gets the subtitle style; other nodes are drawn as they are and bring their own.
   */
  subtitle?: ReactNode;
  /**
   * Read on the first render only. A host that wants to apply a later value has to mount the
   * checklist anew, for instance with another `key`.
   */
  initialIsOpen?: boolean;
  /**
   * Gets the state that the press leads to, not the one it leaves: pressing an open checklist
   * calls it with `false`.
   */
  onToggle?: (isOpen: boolean) => void;
  /** In per cent. */
  progress?: number;
  /** Without it there is no bar either. */
  progressBarText?: string;
  children?: ReactNode;
}

/** Things to do, under a heading that says how many are done and folds them away. */
export const CollapsibleChecklist = configureAutomationTaxonomyNode()(function CollapsibleChecklist({
  title,
  subtitle,
  initialIsOpen = true,
  onToggle,
  progress = 0,
  progressBarText,
  children,
}: Props) {
  const [isOpen, setOpen] = useState(initialIsOpen);
  // Both calls use the `isOpen` of this render, so the host and the local state get the same
  // value.
  const toggle = () => {
    onToggle?.(!isOpen);
    setOpen(!isOpen);
  };

  return (
    <View style={styles.block}>
      <NoFeedbackTouchable automationNodeName="Touchable" aria-expanded={isOpen} onPress={toggle} style={styles.header}>
        <View style={styles.titleRow}>
          <AppText automationNodeName="Title" style={styles.title}>
            {title}
          </AppText>
          <View style={styles.chevron}>
            <Ionicons
              automationNodeName="DropdownChevron"
              name={isOpen ? 'chevron-up' : 'chevron-down'}
              size={Metrics.icons.medium}
              color={colors['neutral-darkest']}
            />
          </View>
        </View>
        {typeof subtitle === 'string' ? (
          <AppText automationNodeName="Subtitle" style={styles.subtitle}>
            {subtitle}
          </AppText>
        ) : (
          subtitle
        )}
        {progressBarText ? <ChecklistProgress progress={progress} text={progressBarText} /> : null}
      </NoFeedbackTouchable>
      <Collapsible collapsed={!isOpen}>{children}</Collapsible>
    </View>
  );
});

const styles = StyleSheet.create({
  block: {
    marginTop: Metrics.SPACING_XXXXXL,
    paddingVertical: Metrics.SPACING_XL,
    backgroundColor: colors['blue-lightest'],
  },
  header: { gap: Metrics.SPACING_SMALL, paddingHorizontal: Metrics.SPACING_MEDIUM },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_XS },
  // The font of the icons may come later than the title, which then shouldn't break anew.
  chevron: { width: Metrics.icons.medium },
  title: { ...Fonts.style.title, flex: 1, color: colors['neutral-darkest'] },
  subtitle: { ...Fonts.style.bodySmall, color: colors['neutral-darkest'] },
});
