/*
 * Shows a centred help link and hands the opening of the help page to its caller, who can do
 * something first or lead elsewhere.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Link } from '@/components/buttons/Link';
import { t } from '@/i18n';
import { useNavigate } from '@/navigation/useNavigate';
import { QH_SUPPORT_URLS } from '@/sdk/links';
import { Metrics } from '@/theme';

interface Props {
  disabled?: boolean;
  /** Gets the way to the help centre's pages on the credit score, which it takes the place of. */
  onPress?: (openHelp: () => void) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Without `onPress` the page opens at once. A caller that passes one has to call `openHelp`
 * itself, or no page opens.
 */
export function NeedHelpLink({ disabled, onPress = (openHelp) => openHelp(), style }: Props) {
  const { openPage } = useNavigate();
  const openHelp = () => openPage(QH_SUPPORT_URLS.CREDIT_SCORE);
  return (
    <View style={[styles.place, style]}>
      <Link automationNodeName="NeedHelpLink" disabled={disabled} onPress={() => onPress(openHelp)}>
        {t('needHelp')}
      </Link>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', marginTop: Metrics.SPACING_SMALL, marginBottom: Metrics.SPACING_XL },
});
