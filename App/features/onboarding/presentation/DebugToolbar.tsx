/*
 * Draws a row of emoji links that open developer screens, above a line that identifies the build.
 * PresentationScreen shows it in test mode only.
 */
import { StyleSheet, View } from 'react-native';
import { QHCore } from '@/boot/native';
import { Link } from '@/components/buttons/Link';
import { AppText } from '@/components/text/AppText';
import { APP_VERSION, environment } from '@/constants/environment';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';

const { DevMenu } = ScreenConfigs;

/**
 * The links appear in this order. A name is both the React key and the automation name of its
 * link, so it must be unique within the list. A new tool needs no more than an entry here.
 */
const TOOLS = [
  { icon: '👷', name: 'ShowDevMenu', screen: DevMenu.DeveloperMenu },
  { icon: '🚀', name: 'ShowAppsFlyerDebug', screen: DevMenu.AppsFlyerDebug },
  { icon: '🏁', name: 'ShowFeatureFlags', screen: DevMenu.FeaturesFlags },
  { icon: '🛠\uFE0F', name: 'ShowDevToolsConfig', screen: DevMenu.ToolingScreen },
  { icon: '✅', name: 'ShowLocalFeatureOverrides', screen: DevMenu.OverridesScreen },
];

/** Tools for whoever tests a staging build, before anybody has signed in. */
export function DebugToolbar() {
  const { present } = useNavigate();
  return (
    <View style={styles.toolbar}>
      <View style={styles.tools}>
        {TOOLS.map(({ icon, name, screen }) => (
          <Link key={name} automationNodeName={name} onPress={() => present(screen)}>
            {icon}
          </Link>
        ))}
      </View>
      <Version />
    </View>
  );
}

/**
 * Joins two sources in one line: version and release stage come from the script's constants, the
 * build number from the native module. Together they tell which script runs in which native build.
 */
const Version = () => (
  <AppText automationNodeName="VersionText" style={styles.version}>
    {`v${APP_VERSION}#${QHCore.BUILD_NUMBER} (ENV=${environment.RELEASE_STAGE}, DEBUG=false)`}
  </AppText>
);

const styles = StyleSheet.create({
  toolbar: {
    ...ApplicationStyles.raisedViewLessOpacity,
    gap: Metrics.SPACING_XXS,
    margin: Metrics.SPACING_XS,
    padding: Metrics.SPACING_XS,
    borderRadius: Metrics.standardBorderRadius,
    backgroundColor: DesignTokens.colors['yellow-lightest'],
  },
  tools: { flexDirection: 'row', justifyContent: 'center', gap: Metrics.SPACING_XL },
  version: { ...Fonts.style.legal, textAlign: 'center' },
});
