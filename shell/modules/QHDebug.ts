import { sendNativeEvent } from '../nativeEvents';
import { nativeModule } from '../nativeModule';

interface QHDebugModule {
  /** `showDevMenu` is the name of the event that asks for the developer menu. */
  getConstants(): { showDevMenu: 'showDevMenu' };
  triggerMemoryHint(): void;
  triggerMemoryWarning(): void;
}

export const QHDebug = nativeModule<QHDebugModule>('QHDebug', {
  getConstants: () => ({ showDevMenu: 'showDevMenu' }),
  triggerMemoryHint: () => sendNativeEvent('trimMemoryWarning', { hintType: 'TRIM_MEMORY_RUNNING_LOW' }),
  triggerMemoryWarning: () => sendNativeEvent('memoryWarning'),
});
