import type { ScreenComponent } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { FEATURE_SCRIPTS, type Feature } from './featureScripts';

const RETRY_DELAY = 3000;

const logger = createNamedLogger('navigation/screens');

type Screens = Record<string, ScreenComponent>;

/** The screens of the features whose script is there. */
export const loadedFeatures: Partial<Record<Feature, Screens>> = {};

/** A tab's first screen can't be opened anew: so this waits for the network, however long that takes. */
export const loadFeature = async (feature: Feature): Promise<Screens> => {
  try {
    const screens: Screens = await FEATURE_SCRIPTS[feature]();
    loadedFeatures[feature] = screens;
    return screens;
  } catch (error) {
    logger.warn('could not load a screen, trying again', error);
    await new Promise((resolve) => setTimeout(resolve, RETRY_DELAY));
    return loadFeature(feature);
  }
};
