import { StyleSheet, Text } from 'react-native';
import { isAndroid } from 'shell/platform';
import { AppText, type AppTextProps } from './AppText';

interface Props extends AppTextProps {
  children: string;
}

/** How high a small capital is, as a part of a capital. Fonts have no digits and signs of that size. */
const SMALL = 0.75;
const DIGITS_AND_SIGNS = /([!-@[-`{-~\u2010-\u2027]+)/;

/** Small capitals on iOS, plain capitals on Android. */
export function SmallCapsText({ children, style, ...props }: Props) {
  if (isAndroid) {
    return (
      <AppText {...props} style={style}>
        {children.toUpperCase()}
      </AppText>
    );
  }
  const { fontSize = 14 } = StyleSheet.flatten(style) ?? {};
  return (
    <AppText {...props} style={[styles.smallCaps, style]}>
      {children.split(DIGITS_AND_SIGNS).map((part, index) =>
        index % 2 ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: a part is its place
          <Text key={index} style={{ fontSize: SMALL * fontSize }}>
            {part}
          </Text>
        ) : (
          part
        ),
      )}
    </AppText>
  );
}

const styles = StyleSheet.create({ smallCaps: { fontVariant: ['small-caps'], textTransform: 'lowercase' } });
