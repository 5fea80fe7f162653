/*
 * Draws its children in a scroll view that keeps clear of the keyboard and follows the form's
 * focused field, and wraps them in an impression event when the form has a name.
 */
import { type ReactNode, type Ref, useContext } from 'react';
import { StyleSheet } from 'react-native';
import { ImpressionWrapper } from '../impressions';
import { KeyboardAwareScrollView, type KeyboardAwareScrollViewHandle } from '../scrolling/KeyboardAwareScrollView';
import { FormScrollChannel } from './channels';

interface Props {
  children?: ReactNode;
  ref?: Ref<KeyboardAwareScrollViewHandle>;
}

/** Scrolls the fields of a form and keeps the one with the focus in sight. */
export function FormScrollView({ children, ref }: Props) {
  // Read without `useChannel`, which would throw: with no form around it both values are
  // undefined, and the children still scroll, just without an impression.
  const { formName, focusedChild } = useContext(FormScrollChannel) ?? {};
  return (
    <KeyboardAwareScrollView
      ref={ref}
      focusedChild={focusedChild}
      style={styles.fill}
      contentContainerStyle={styles.grow}
      childStyles={styles.fill}
    >
      {formName ? (
        <ImpressionWrapper entityName={formName} eventType="form_impression" payload={{ form_name: formName }}>
          {children}
        </ImpressionWrapper>
      ) : (
        children
      )}
    </KeyboardAwareScrollView>
  );
}

/**
 * `grow` lets short content fill the view while long content can still exceed it.
 */
const styles = StyleSheet.create({ fill: { flex: 1 }, grow: { flexGrow: 1 } });
