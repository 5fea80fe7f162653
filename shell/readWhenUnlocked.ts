import { AppState } from 'react-native';

const PAUSE_MS = 500;

/**
 * A message may start the app before anybody has unlocked the phone, which then refuses to read. Tries again until it
 * works or somebody looks at the app.
 */
export const readWhenUnlocked = async <Value>(read: () => Promise<Value>): Promise<Value> => {
  const isInBackground = AppState.currentState === 'background';
  try {
    return await read();
  } catch (error) {
    if (!isInBackground) throw error;
  }
  await new Promise((wake) => setTimeout(wake, PAUSE_MS));
  return readWhenUnlocked(read);
};
