/*
 * Triggers a light or a medium native impact through QHHaptics.
 */
import { ImpactFeedbackStyle, QHHaptics } from '@/boot/native';

export const handleLightHapticFeedback = () => QHHaptics.impactFeedback(ImpactFeedbackStyle.Light);
export const handleMediumHapticFeedback = () => QHHaptics.impactFeedback(ImpactFeedbackStyle.Medium);
