import AsyncStorage from '@react-native-async-storage/async-storage';

/** Texts by key that survive a restart, readable by anybody who holds the device: nothing secret goes here. */
export const storage = AsyncStorage;
