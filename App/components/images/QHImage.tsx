import { type ComponentType, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { Image, type ImageLoadEvent, type ImageProps, type ImageSourcePropType } from 'react-native';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import type { PictureProps } from '@/Images/picture';
import { getIsOffline } from '@/store/selectors/appStatus';
import { type AutomationLabelProps, useAutomationLabel } from '../automation';
import { convertSvg, type ImageAddress } from './getImageConvertUrl';

const logger = createNamedLogger('QHImage');

interface FileProps extends Omit<ImageProps, 'source'>, AutomationLabelProps {
  source: ImageSourcePropType | ImageAddress;
  /** A picture from the web always reports that it failed; with this it also reports that it arrived. */
  reportEventOnSuccessfulLoad?: boolean;
}

export interface QHImageProps extends Omit<FileProps, 'source'> {
  /** A picture of the app, a file, or an address. */
  source: FileProps['source'] | ComponentType<PictureProps>;
}

/** Every picture of the app: those that we draw, and logos and cards from the web. */
export function QHImage({ source, ...props }: QHImageProps) {
  return typeof source === 'function' ? (
    <OwnPicture source={source} {...props} />
  ) : (
    <ImageFile source={source} {...props} />
  );
}

function OwnPicture({
  source: Picture,
  automationNodeName = 'Image',
  legacyId,
  ...props
}: Omit<FileProps, 'source'> & { source: ComponentType<PictureProps> }) {
  const label = useAutomationLabel(automationNodeName, legacyId);
  const { style, resizeMode, tintColor, accessibilityLabel, testID = label.testID, onLoad } = props;
  // It is there as soon as it is drawn.
  const reportLoad = useEffectEvent(() => onLoad?.({ nativeEvent: { source: {} } } as ImageLoadEvent));
  useEffect(() => {
    reportLoad();
  }, []);
  return (
    <Picture
      style={[resizeMode && { resizeMode }, style]}
      color={tintColor}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
    />
  );
}

function ImageFile({
  automationNodeName = 'Image',
  legacyId,
  source,
  reportEventOnSuccessfulLoad = false,
  onLoadStart,
  onLoad,
  onError,
  ...props
}: FileProps) {
  const label = useAutomationLabel(automationNodeName, legacyId);
  const { style } = props;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new style record must not load the picture again
  const drawnSource = useMemo(() => (isAddress(source) ? convertSvg(source, style) : source), [source]);
  const startTime = useRef<number>(undefined);
  const { attempt, retryOnceOnline } = useRetryOnceOnline();

  const report = (hasArrived: boolean) => {
    const uri = isAddress(source) ? source.uri : undefined;
    if (!uri?.startsWith('http')) return;
    if (startTime.current === undefined) {
      logger.error('startTime undefined! onLoadStart not called? durationMs will be omitted');
    }
    const { SUCCESS, FAILURE } = LEGACY_AMPLITUDE_EVENT_CONFIGS.IMAGE_LOAD;
    trackLegacyAmplitudeEvent(hasArrived ? SUCCESS : FAILURE, {
      uri,
      isOffline: getIsOffline(getStore().getState()),
      ...(startTime.current !== undefined && { durationMs: Date.now() - startTime.current }),
    });
  };

  return (
    <Image
      key={attempt}
      {...label}
      {...props}
      source={drawnSource}
      onLoadStart={() => {
        startTime.current = Date.now();
        onLoadStart?.();
      }}
      onLoad={(event) => {
        if (reportEventOnSuccessfulLoad) report(true);
        onLoad?.(event);
      }}
      onError={(event) => {
        report(false);
        retryOnceOnline();
        onError?.(event);
      }}
    />
  );
}

/** `attempt` is the picture's key: after a failure without a network it is drawn anew once there is one. */
const useRetryOnceOnline = () => {
  const [attempt, setAttempt] = useState(0);
  const [isWaiting, setWaiting] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const store = getStore();
    return store.subscribe(() => {
      if (getIsOffline(store.getState())) return;
      setWaiting(false);
      setAttempt((last) => last + 1);
    });
  }, [isWaiting]);
  return { attempt, retryOnceOnline: () => setWaiting(getIsOffline(getStore().getState())) };
};

const isAddress = (source: FileProps['source']): source is ImageAddress =>
  typeof source === 'object' && !Array.isArray(source);
