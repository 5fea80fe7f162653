import font from '@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/Ionicons.ttf';
import createIconSet from '@expo/vector-icons/createIconSet';

/** Their places in the font. Its whole table would be a twentieth of the start's script. */
const GLYPHS = { fingerprint: 0xf307, face: 0xf55a, lock: 0xf3c8, bell: 0xf47f, person: 0xf4aa };

export type DialogIconName = keyof typeof GLYPHS;

const Icon = createIconSet(GLYPHS, 'ionicons', font);

export const DialogIcon = ({ name }: { name: DialogIconName }) => (
  <Icon name={name} size={44} color="#005fb9" aria-hidden />
);
