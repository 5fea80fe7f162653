/*
 * Names the native module's feedback constants, read once at load, and passes the module itself
 * on.
 */
import { QHHaptics } from 'shell/modules/QHHaptics';

const { types, styles } = QHHaptics.getConstants();

export const NotificationFeedbackType = { Success: types.success, Warning: types.warning, Error: types.error };
export const ImpactFeedbackStyle = { Light: styles.light, Medium: styles.medium, Heavy: styles.heavy };

export { QHHaptics };
