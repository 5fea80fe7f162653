/*
 * Shows a remote picture with a spinner over it while it loads, or the default picture when there
 * is no address or the load fails. Where width or height is missing, a hook asks for the picture's
 * natural size and the ratio fills the gap. The image's load events drive two states: the spinner
 * and the address that failed.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { readText } from '@/boot/readPath';
import { QHImage, type QHImageProps } from '@/components/images/QHImage';
import { LoadingSpinner } from '@/components/states/LoadingSpinner';

interface Props extends Omit<QHImageProps, 'source' | 'width' | 'height'> {
  /** Points. What is missing follows from the picture. */
  width?: number;
  height?: number;
  imageUrl?: string | null;
  /** Shows when there is no address, or nothing arrives from there. */
  defaultImageSource: QHImageProps['source'];
}

/** A picture from the web with a spinner until it is there. */
export function LoadableImage({ width, height, imageUrl, defaultImageSource, ...imageProps }: Props) {
  const [isLoading, setLoading] = useState(!!imageUrl);
  // Holds the address rather than a flag, so a new imageUrl gets its own try while the failed one
  // isn't requested again.
  const [failedUrl, setFailedUrl] = useState<string>();
  const naturalSize = useNaturalSize(imageUrl ?? readText(defaultImageSource, 'uri'), !width || !height);
  const { width: naturalWidth, height: naturalHeight } = naturalSize ?? {};
  // A picture of 400 by 300 has the ratio 4/3, so a given height of 150 makes it 200 wide. Until
  // the size is known, a missing dimension stays undefined.
  const ratio = naturalWidth && naturalHeight ? naturalWidth / naturalHeight : undefined;
  const shownWidth = width ?? (height && ratio ? height * ratio : naturalWidth);
  const shownHeight = height ?? (width && ratio ? width / ratio : naturalHeight);
  const source = imageUrl && imageUrl !== failedUrl ? { uri: imageUrl } : defaultImageSource;

  return (
    <View style={{ height: shownHeight }}>
      <QHImage
        resizeMode="contain"
        {...imageProps}
        source={source}
        style={[{ width: shownWidth, height: shownHeight }, imageProps.style]}
        onLoadStart={() => setLoading(true)}
        onError={() => setFailedUrl(imageUrl ?? undefined)}
        onLoadEnd={() => setLoading(false)}
      />
      {isLoading && (
        <View style={StyleSheet.absoluteFill}>
          <LoadingSpinner />
        </View>
      )}
    </View>
  );
}

const useNaturalSize = (uri: string | undefined, isNeeded: boolean) => {
  const [size, setSize] = useState<{ width: number; height: number }>();
  useEffect(() => {
    if (!uri || !isNeeded) return;
    // Cleared on cleanup, so a late answer for a former address, or after unmounting, can't set
    // the size.
    let isCurrent = true;
    Image.getSize(
      uri,
      (width, height) => isCurrent && setSize({ width, height }),
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [uri, isNeeded]);
  return size;
};
