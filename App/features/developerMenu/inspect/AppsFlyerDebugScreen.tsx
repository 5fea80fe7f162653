/*
 * Shows two sources in one tree: the onboarding slice, which follows the store, and the debug data
 * of the native AppsFlyer module, which is asked for once on mount.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { createNamedLogger } from '@/boot/logging';
import { QHAppsFlyer } from '@/boot/native';
import { useMount } from '@/components/hooks';
import type { RootState } from '@/store/state';
import { Metrics } from '@/theme';
import { DrillableObjectView } from '../public/DrillableObjectView';
import { InspectorScrollView } from './InspectorScrollView';

const logger = createNamedLogger('AppsFlyerDebugScreen');

/** What is known of how the member came to the app. */
export function AppsFlyerDebugScreen() {
  const onboarding = useSelector((state: RootState) => state.onboarding);
  // Stays an empty object until the module answers, and also if it fails, since a rejection is
  // only logged. The onboarding part shows either way.
  const [nativeMetadata, setNativeMetadata] = useState({});
  useMount(() =>
    QHAppsFlyer.getDebugData().then(setNativeMetadata, (error) => logger.warn('The phone did not answer', error)),
  );

  return (
    <InspectorScrollView>
      <DrillableObjectView
        keyName="AppsFlyer"
        value={{ onboarding, nativeMetadata }}
        autoExpandDepth={16}
        marginLeft={Metrics.SPACING_MEDIUM}
      />
    </InspectorScrollView>
  );
}
