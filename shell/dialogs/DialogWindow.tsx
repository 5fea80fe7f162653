import { type ModalProps, StyleSheet, View } from 'react-native';

/** Lies over the app, whose own windows give way: an iPhone refuses a second one beside the first. */
export const DialogWindow = ({ children }: ModalProps) => (
  <View style={StyleSheet.absoluteFill} accessibilityViewIsModal>
    {children}
  </View>
);
