/*
 * Shows a title and a small icon as one pressable row, and a modal that carries the same title
 * above the explanation. Whether the modal is open is not state of this component: a press reaches
 * the modal through a ref and asks it to toggle itself. The parent passes nothing but the two
 * texts.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { QHImage } from '@/components/images/QHImage';
import { Modal, type ModalHandle } from '@/components/overlays/Modal';
import { AppText } from '@/components/text/AppText';
import { GLOBAL_ICONS } from '@/constants/icons';
import { DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;

/** A heading that explains itself when it is pressed. */
export function ExplainedHeading({ title, explanation }: { title: string; explanation: string }) {
  // Null until the modal has mounted, which is why the press handler calls it with `?.`; a press
  // before that does nothing.
  const modal = useRef<ModalHandle>(null);
  return (
    <>
      <Modal ref={modal} title={title}>
        <AppText style={styles.explanation}>{explanation}</AppText>
      </Modal>
      <Touchable onPress={() => modal.current?.toggleOpen()} style={styles.row}>
        <AppText style={styles.title}>{title}</AppText>
        <QHImage source={GLOBAL_ICONS.faq} style={styles.icon} />
      </Touchable>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_XS },
  title: { ...Fonts.style.titleSmall, flexShrink: 1, color: colors['neutral-darkest'] },
  icon: { width: Metrics.icons.smaller, height: Metrics.icons.smaller, tintColor: colors['neutral-darker'] },
  explanation: { ...Fonts.style.bodySmall, color: colors['neutral-darker'] },
});
