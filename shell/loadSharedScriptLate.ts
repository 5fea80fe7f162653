import 'expo';

type LoadScript = (address: string) => Promise<void>;

const LOADER = '__loadBundleAsync';

/**
 * What the features' scripts have in common is a script too, which Expo would load with the page. The build leaves only
 * its address there (`scripts/build-web.mjs`): it comes before the first script that is asked for.
 */
export const loadSharedScriptLate = () => {
  const shared = document.querySelector<HTMLMetaElement>('meta[name="shared-script"]')?.content;
  if (!shared) return;
  // It asks for each address once, and again after a failure.
  const load: LoadScript = Reflect.get(globalThis, LOADER);
  Reflect.set(globalThis, LOADER, async (address: string) => {
    // Never side by side: a second `import()` runs a feature's script as soon as that is there, and one that misses a
    // shared module once stays broken.
    await load(shared);
    await load(address);
  });
};
