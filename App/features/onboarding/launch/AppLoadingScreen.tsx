import { StyleSheet, View } from 'react-native';
import { QHImage } from '@/components/images/QHImage';
import { logoVertical } from '@/Images/illustrations';
import { ApplicationStyles } from '@/theme';

/** Our logo, for a moment in which there is nothing else to show. */
export const AppLoadingScreen = () => (
  <View style={styles.screen}>
    <QHImage source={logoVertical} />
  </View>
);

const styles = StyleSheet.create({
  screen: { ...ApplicationStyles.screen.mainContainer, alignItems: 'center', justifyContent: 'center' },
});
