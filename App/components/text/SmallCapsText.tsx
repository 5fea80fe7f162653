import { StyleSheet } from 'react-native';
import { isAndroid } from 'shell/platform';
import { AppText, type AppTextProps } from './AppText';

interface Props extends AppTextProps {
  children: string;
}

/** Small capitals on iOS, plain capitals on Android. */
export const SmallCapsText = ({ children, style, ...props }: Props) => (
  <AppText {...props} style={[!isAndroid && styles.smallCaps, style]}>
    {isAndroid ? children.toUpperCase() : children}
  </AppText>
);

const styles = StyleSheet.create({ smallCaps: { fontVariant: ['small-caps'], textTransform: 'lowercase' } });
