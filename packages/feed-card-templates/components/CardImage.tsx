import type { ImageProps } from 'react-native';
import { QHImage } from '@/components/images/QHImage';
import type { ImagePropType } from '../records';

/** A picture that the server names. Without an address there is none. */
export const CardImage = ({
  image,
  ...props
}: { image?: ImagePropType | null } & Pick<ImageProps, 'style' | 'resizeMode' | 'onLoadEnd'>) =>
  image?.url ? (
    <QHImage resizeMode="contain" {...props} source={{ uri: image.url }} accessibilityLabel={image.alt ?? undefined} />
  ) : null;
