/*
 * Shows a title with its link as selectable text, and a button that passes the link unchanged to
 * followLink. The button's label includes the title, so that a screen reader can tell the rows
 * apart.
 */
import { StyleSheet, View } from 'react-native';
import { Link } from '@/components/buttons/Link';
import { Body } from '@/components/text/Body';
import { Metrics } from '@/theme';
import { followLink } from './followLink';

/** A link to follow here, or to copy. */
export const DeepLinkRow = ({ title, deepLink }: { title: string; deepLink: string }) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <Body bold>{title}</Body>
      <Body size="SM" selectable>
        {deepLink}
      </Body>
    </View>
    <Link accessibilityLabel={`Follow ${title}`} onPress={() => followLink(deepLink)}>
      Follow
    </Link>
  </View>
);

/**
 * The texts take the width that is left, so a long link wraps beside the button.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.SPACING_MEDIUM,
    paddingHorizontal: Metrics.SPACING_MEDIUM,
    paddingVertical: Metrics.SPACING_XS,
  },
  texts: { flex: 1 },
});
