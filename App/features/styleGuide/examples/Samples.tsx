import { type ComponentType, Fragment } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface Props<Sample extends object> {
  of: ComponentType<Sample>;
  /** The component's properties, a set for each time it is drawn. */
  samples: readonly Sample[];
  /** Between two of them. */
  Separator?: ComponentType;
  style?: StyleProp<ViewStyle>;
}

/** The same component in several ways, one under the other. */
export const Samples = <Sample extends object>({ of: Component, samples, Separator, style }: Props<Sample>) => (
  <View style={style}>
    {samples.map((sample, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: samples never change
      <Fragment key={index}>
        {Separator && index > 0 && <Separator />}
        <Component {...sample} />
      </Fragment>
    ))}
  </View>
);
