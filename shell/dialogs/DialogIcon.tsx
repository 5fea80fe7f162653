import Ionicons from '@expo/vector-icons/Ionicons';

const GLYPHS = {
  fingerprint: 'finger-print',
  face: 'scan-outline',
  lock: 'lock-closed-outline',
  bell: 'notifications-outline',
  person: 'person-circle-outline',
} as const;

export type DialogIconName = keyof typeof GLYPHS;

export const DialogIcon = ({ name }: { name: DialogIconName }) => (
  <Ionicons name={GLYPHS[name]} size={44} color="#005fb9" aria-hidden />
);
