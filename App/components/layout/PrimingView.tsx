import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { QHImage, type QHImageProps } from '@/components/images/QHImage';
import { TitleAndSubtitle } from '@/components/text/TitleAndSubtitle';
import { ApplicationStyles, Metrics } from '@/theme';

interface Props {
  picture: QHImageProps['source'];
  title: string;
  subtitle: string;
  /** The member's answers. */
  children: ReactNode;
}

/** Says what a permission is good for, before the phone asks for it. */
export const PrimingView = ({ picture, title, subtitle, children }: Props) => (
  <ScrollView
    style={ApplicationStyles.screen.mainContainer}
    contentContainerStyle={styles.content}
    alwaysBounceVertical={false}
  >
    <View style={styles.picture}>
      <QHImage source={picture} />
    </View>
    <View style={styles.texts}>
      <TitleAndSubtitle isUsedInOnboarding title={title} subtitle={subtitle} />
    </View>
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: Metrics.SPACING_MEDIUM },
  // As high for each picture, so that the texts don't jump from one step to the next.
  picture: { flexGrow: 1, flexBasis: 240, alignItems: 'center', justifyContent: 'center' },
  texts: { flexGrow: 1, marginHorizontal: Metrics.SPACING_MEDIUM },
});
