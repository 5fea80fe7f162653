import { AppState } from 'react-native';

const PAUSE_MS = 500;

/**
 * A message may start the app before anybody has unlocked the phone, which then refuses to read. Tries again until it
 * works or somebody looks at the app, and then once more: what was not read is soon written over.
 */
export const readWhenUnlocked = async <Value>(read: () => Promise<Value>, isRepeated = false): Promise<Value> => {
  const isInBackground = AppState.currentState === 'background';
  try {
    return await read();
  } catch (error) {
    if (isRepeated && !isInBackground) throw error;
  }
  await new Promise((wake) => setTimeout(wake, PAUSE_MS));
  return readWhenUnlocked(read, !isInBackground);
};
