import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

/** The least that can be shown on the app's frame: what every launch pays anyway. */
const EmptyApp = () => <Text>Ready</Text>;

registerRootComponent(EmptyApp);
