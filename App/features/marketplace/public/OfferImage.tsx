import { useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { AutomationProps } from '@/components/automation';
import { QHImage } from '@/components/images/QHImage';
import type { Picture } from '@/Images/picture';

interface Props extends AutomationProps {
  uri?: string | null;
  width: number;
  height: number;
  /** Stands there until the picture has arrived, and for good if it doesn't. */
  placeholder?: Picture;
  /** Only where no text beside it names the offer. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

/** The picture of a card or the mark of a bank, drawn whole. */
export function OfferImage({ uri, width, height, placeholder, style, ...labels }: Props) {
  const [loadedUri, setLoadedUri] = useState<string>();
  const source = useMemo(() => (uri ? { uri } : undefined), [uri]);
  const size = { width, height };
  const isLoaded = !!uri && loadedUri === uri;

  return (
    <View style={[size, style]}>
      {placeholder && !isLoaded && <QHImage source={placeholder} style={[StyleSheet.absoluteFill, size]} />}
      {source && width > 0 && (
        <QHImage
          {...labels}
          source={source}
          style={size}
          resizeMode="contain"
          onLoad={() => setLoadedUri(source.uri)}
        />
      )}
    </View>
  );
}
