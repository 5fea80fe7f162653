/*
 * Shows one icon per way to sign in, at full strength when the member has it and pale when not.
 * Selectors read this from the member in the store, and the resulting flag decides both the
 * opacity and the accessibility label, so a way the member lacks gets no label.
 */
import { getHasAppleAuth, getHasGoogleAuth, getHasPasswordAuth } from 'auth-tools/selectors';
import { StyleSheet, View } from 'react-native';
import { QHImage } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { appleMark, googleMark } from '@/Images/globalIcons';
import { logo } from '@/Images/illustrations';
import { useMember } from '@/store/useMember';
import { Fonts, Metrics } from '@/theme';

/** For testers: with what the member can sign in. The rest is pale. */
export function BasicInfoAuthProviders() {
  // Hooks run inside this array literal. That keeps to the rules of hooks because the list is
  // fixed: the same calls in the same order on each render. An entry added under a condition would
  // break this.
  const providers = [
    { node: 'QH', name: 'Quillhaven', icon: logo, isOwn: useMember(getHasPasswordAuth) },
    { node: 'Apple', name: 'Apple', icon: appleMark, isOwn: useMember(getHasAppleAuth) },
    { node: 'Google', name: 'Google', icon: googleMark, isOwn: useMember(getHasGoogleAuth) },
  ];
  return (
    <View accessible style={styles.row}>
      <AppText automationNodeName="QATitle" style={Fonts.style.bodySmall}>
        Auth Providers:
      </AppText>
      {providers.map(({ node, name, icon, isOwn }) => (
        <QHImage
          key={name}
          automationNodeName={`${node}AuthProviderIcon`}
          source={icon}
          accessibilityLabel={isOwn ? name : undefined}
          style={[styles.icon, !isOwn && styles.pale]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_XS, margin: Metrics.SPACING_MEDIUM },
  icon: { width: Metrics.icons.smaller, height: Metrics.icons.smaller },
  pale: { opacity: Metrics.disabledOpacity },
});
