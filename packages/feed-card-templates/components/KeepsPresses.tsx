import { Pressable, type ViewProps } from 'react-native';

const ignore = () => {};

/** A tap in here is no tap on the card around it. */
export const KeepsPresses = (props: ViewProps) => (
  <Pressable accessible={false} tabIndex={-1} onPress={ignore} {...props} />
);
