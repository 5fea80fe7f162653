/*
 * Picks one feature from the store on the first render and presents it either as a description
 * with a picture or as a list of bullets. Both ways off the page, the main button and the top bar
 * button, meet in one function that tracks the choice and then moves the flow on. The main button
 * first hands the feature's deep link to the native router, if there is one.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'react-redux';
import { ScreenConfig, useTopBarButtonPressed } from 'shell/navigation';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { logError } from '@/boot/errors';
import { QHDeepLink } from '@/boot/native';
import { Button } from '@/components/buttons/Button';
import { Pill } from '@/components/buttons/Pill';
import { useMount } from '@/components/hooks';
import { AppText } from '@/components/text/AppText';
import { Title } from '@/components/text/Title';
import { FEATURE_DISCOVERY_PILL_TYPE, type FeatureDiscoveryConfig } from '@/constants/featureDiscovery';
import { getHighestPriorityFeatureDiscoveryFeature } from '@/store/selectors/featureDiscovery';
import type { RootState } from '@/store/state';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { FeatureBullet } from './FeatureBullet';
import { LoadableImage } from './LoadableImage';

const { colors } = DesignTokens;
const { VIEWED_PROMPT, ANSWERED_PROMPT } = LEGACY_AMPLITUDE_EVENT_CONFIGS.FEATURE_DISCOVERY;

/**
 * A type without an entry here, such as one the server introduces later, gets light green where
 * the pill is drawn.
 */
const PILL_COLORS = new Map<string, string>([
  [FEATURE_DISCOVERY_PILL_TYPE.OFFER, colors['neutral-lightest']],
  [FEATURE_DISCOVERY_PILL_TYPE.UPDATE, colors['blue-lightest']],
]);

const MAX_BULLETS = 3;

interface Props {
  /** Moves the flow on. */
  complete: (answer: { deepLinkRouted: boolean }) => void;
}

/** Shows a member who has just updated the app what is new for them. */
export function FeatureDiscoveryScreen({ complete }: Props) {
  // The store itself rather than useSelector: reading it once subscribes to nothing, so later
  // changes neither redraw the page nor swap the feature.
  const store = useStore<RootState>();
  // What the member reads must not change under their eyes. The server has written it: anything may be missing.
  const [feature = {}] = useState<Partial<FeatureDiscoveryConfig> | undefined>(() =>
    getHighestPriorityFeatureDiscoveryFeature(store.getState()),
  );
  // With no feature at all the page still draws: the name and bullets have defaults, and the other
  // parts are checked where they are used.
  const { featureName = '', featureTitle, featureImageUrl, featureFullImageUrl, featureBullets = [], pill } = feature;
  const { top: coveredHeight } = useSafeAreaInsets();
  // One bullet becomes the description, with a picture above it if there is one. With 0, 2 or more
  // bullets no picture is drawn: of 5 bullets the first 3 appear as rows, and of 0 only the title
  // remains.
  const isSingle = featureBullets.length === 1;
  const hasFullImage = !!featureFullImageUrl;

  // Sends the same featureName as the answer does, so the two events can be matched.
  useMount(() => trackLegacyAmplitudeEvent(VIEWED_PROMPT, { featureName }));

  // The two flags are independent. The top bar button gives false and false, the main button with
  // a target true and true, and the main button without a target true and false. Tracking comes
  // before complete, which moves the flow on.
  const answer = (accepted: boolean, deepLinkRouted: boolean) => {
    trackLegacyAmplitudeEvent(ANSWERED_PROMPT, { accepted, deepLinkRouted, featureName });
    complete({ deepLinkRouted });
  };
  useTopBarButtonPressed(() => answer(false, false));

  const open = () => {
    const target = feature.primaryAction?.mobile_target;
    if (target) {
      // The callback only logs a failed route. The answer below doesn't depend on it.
      QHDeepLink.route(target, (wasRouted) => {
        if (!wasRouted) logError(`FeatureDiscoveryScreen: failed to route '${target}'`);
      });
    } else {
      logError('FeatureDiscoveryScreen: no "primaryAction.mobile_target" specified!');
    }
    // Runs with or without a target, so a page whose configuration lacks one still lets the member
    // go on. The second argument says that a target was there to hand over.
    answer(true, !!target);
  };

  return (
    <View style={ApplicationStyles.screen.mainContainer}>
      <ScreenConfig drawUnderTopBar={hasFullImage} drawUnderSystemStatusBar={hasFullImage} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        alwaysBounceVertical={false}
        // The picture may lie under the top bar, texts may not.
        style={!isSingle && { marginTop: coveredHeight }}
      >
        {isSingle && featureFullImageUrl && (
          <View style={styles.picture}>
            <LoadableImage
              automationNodeName="FeatureImage"
              width={Metrics.screenWidth}
              height={Metrics.screenWidth * FULL_IMAGE_RATIO}
              defaultImageSource={{ uri: featureFullImageUrl }}
            />
          </View>
        )}
        {isSingle && !featureFullImageUrl && featureImageUrl && (
          <View style={[styles.picture, styles.smallPicture]}>
            <LoadableImage
              automationNodeName="FeatureImage"
              width={180}
              height={180}
              defaultImageSource={{ uri: featureImageUrl }}
            />
          </View>
        )}
        <View style={styles.texts}>
          {pill?.text ? (
            <View style={styles.pill}>
              <Pill hideBorder backgroundColor={PILL_COLORS.get(pill.type) ?? colors['green-lightest']}>
                <AppText automationNodeName="PillText" style={styles.pillText}>
                  {pill.text}
                </AppText>
              </Pill>
            </View>
          ) : null}
          <Title size="LG" color="neutral-darkest" numberOfLines={2} style={styles.title}>
            {featureTitle}
          </Title>
          {isSingle ? (
            <AppText automationNodeName="FeatureDescription" numberOfLines={3} style={styles.description}>
              {featureBullets[0].text}
            </AppText>
          ) : (
            featureBullets
              .slice(0, MAX_BULLETS)
              // biome-ignore lint/suspicious/noArrayIndexKey: they stay as they are, and two may say the same
              .map((bullet, index) => <FeatureBullet key={index} {...bullet} index={index} />)
          )}
        </View>
      </ScrollView>
      <Button onPress={open}>{feature.primaryAction?.text}</Button>
    </View>
  );
}

/**
 * A screen 375 points wide gets a picture 314 high. It may stand below the component because it is
 * read at render time, after the module has loaded.
 */
const FULL_IMAGE_RATIO = 314 / 375;

const styles = StyleSheet.create({
  picture: { alignItems: 'center', marginBottom: Metrics.SPACING_XXXL },
  smallPicture: { marginTop: Metrics.SPACING_LARGE },
  texts: { marginHorizontal: Metrics.SPACING_MEDIUM },
  pill: { alignItems: 'flex-start', marginBottom: Metrics.SPACING_SMALL },
  pillText: { ...Fonts.style.bodyXs, color: colors['green-dark'] },
  title: { marginBottom: Metrics.SPACING_MEDIUM },
  description: { ...Fonts.style.body, color: colors['neutral-darker'] },
});
