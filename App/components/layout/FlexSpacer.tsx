import { View } from 'react-native';
import { ApplicationStyles } from '@/theme';

/** Takes all the room that its neighbours leave. */
export const FlexSpacer = () => <View style={ApplicationStyles.flex1} />;
