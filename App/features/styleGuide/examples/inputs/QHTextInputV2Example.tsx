/*
 * Lines up QHTextInputV2 in its variants: empty, with an error, with helper text, with a title as
 * well, and disabled. The values are fixed and no change handler is passed, so nothing typed is
 * kept here.
 */
import { View } from 'react-native';
import { QHTextInputV2 } from '@/components/inputs/QHTextInputV2';
import { inputStyles } from './inputStyles';

const HELP = 'Some text to help the user';

export const QHTextInputV2Example = () => (
  <View style={inputStyles.column}>
    <QHTextInputV2 label="Placeholder" />
    <QHTextInputV2 label="Placeholder 2" />
    <QHTextInputV2 label="Label" value="Some incorrect value" error="This is an error" />
    <QHTextInputV2 label="Helper text on focus" value="Some value" helperText={HELP} />
    <QHTextInputV2 label="Title passed and helper text passed" value="Some value" helperText={HELP} title="Title" />
    <QHTextInputV2 label="A disabled field" disabled />
  </View>
);
QHTextInputV2Example.displayName = 'QHTextInput V2';
