import { type ComponentType, useEffect, useState } from 'react';
import { ScreenPlaceholder, useScreen } from 'shell/navigation';
import { getFeatureOfScreen } from '@/navigation/screenConfigs';
import { useCloseButton } from '@/navigation/useCloseButton';
import { useMenuButton } from '@/navigation/useMenuButton';
import { loadedFeatures, loadFeature } from './loadFeature';

/**
 * The screen that a config names, from its feature's script. React's own `lazy` would leave the place empty for 300 ms,
 * however soon the script is there.
 */
export function FeatureScreen(props: object) {
  const { componentName } = useScreen();
  const [feature] = useState(() => getFeatureOfScreen(componentName));
  const [screens, setScreens] = useState(loadedFeatures[feature]);
  useEffect(() => {
    if (!screens) loadFeature(feature).then(setScreens);
  }, [feature, screens]);

  if (!screens) return <WaitingScreen />;
  // Which properties it gets is up to the configs that name it.
  const Screen = screens[componentName] as ComponentType<object> | undefined;
  if (!Screen) throw new Error(`The feature "${feature}" has no screen "${componentName}"`);
  return <Screen {...props} />;
}

/** Whoever doesn't want to wait can leave. */
function WaitingScreen() {
  useMenuButton();
  useCloseButton();
  return <ScreenPlaceholder />;
}
