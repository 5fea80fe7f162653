import { Text } from 'react-native';

export const AppFrame = () => <Text>Quillhaven</Text>;
