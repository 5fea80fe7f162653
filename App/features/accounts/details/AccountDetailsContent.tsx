/*
 * Lays out a heading with an optional edit link, and under it the given details in the order of
 * the list. The caller prepares the texts; each entry becomes a row with the title on the left and
 * the value, with any subtext below it, aligned right.
 */
import { StyleSheet, View } from 'react-native';
import { Link } from '@/components/buttons/Link';
import { AppText } from '@/components/text/AppText';
import { pascalCase } from '@/formatters/letterCase';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';

interface AccountDetail {
  /**
   * Has to be unique within the list, since it serves as the React key. It also ends the
   * automation names: 'Balance' gives DetailsRowTitleBalance and DetailsRowValueBalance.
   */
  key: string;
  title: string;
  valueText?: string | null;
  /**
   * Null, undefined or an empty text draws no second line.
   */
  valueSubtext?: string | null;
}

interface Props {
  detailsList: readonly AccountDetail[];
  /**
   * Counts as true when left out, so a caller without editing has to pass false.
   */
  shouldShowEdit?: boolean;
  /**
   * When it is missing, the link can still be shown, and pressing it does nothing.
   */
  onPressEdit?: () => void;
}

/** The facts about an account, a row each. */
export const AccountDetailsContent = ({ detailsList, shouldShowEdit = true, onPressEdit }: Props) => (
  <View style={styles.section}>
    <View style={styles.heading}>
      <AppText automationNodeName="Title" accessibilityRole="header" style={styles.title}>
        {t('accountDetails')}
      </AppText>
      {shouldShowEdit && (
        <Link onPress={() => onPressEdit?.()} style={Fonts.style.bodySmall}>
          {t('edit')}
        </Link>
      )}
    </View>
    {detailsList.map((detail) => (
      <DetailRow key={detail.key} detail={detail} />
    ))}
  </View>
);

/**
 * Shared by value and subtext. Cutting in the middle keeps both ends of a long text readable, and
 * the const assertion keeps 'middle' a literal type instead of a plain string.
 */
const ONE_LINE = { numberOfLines: 1, ellipsizeMode: 'middle' } as const;

function DetailRow({ detail: { key, title, valueText, valueSubtext } }: { detail: AccountDetail }) {
  const name = pascalCase(key);
  return (
    <View style={styles.row}>
      <AppText automationNodeName={`DetailsRowTitle${name}`} style={Fonts.style.body}>
        {title}
      </AppText>
      <View style={styles.values}>
        <AppText automationNodeName={`DetailsRowValue${name}`} {...ONE_LINE} style={styles.value}>
          {valueText}
        </AppText>
        {!!valueSubtext && (
          <AppText automationNodeName={`DetailsRowValueSubtext${name}`} {...ONE_LINE} style={styles.subtext}>
            {valueSubtext}
          </AppText>
        )}
      </View>
    </View>
  );
}

/**
 * The flex of the values column gives it the width that the title leaves over, which is what lets
 * long values shorten and the right alignment reach the edge.
 */
const styles = StyleSheet.create({
  section: { gap: Metrics.SPACING_XL, padding: Metrics.SPACING_MEDIUM },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { ...Fonts.style.titleXs, color: DesignTokens.colors['neutral-darker'] },
  row: { flexDirection: 'row', gap: Metrics.SPACING_XXXL },
  values: { flex: 1 },
  value: { ...Fonts.style.body, textAlign: 'right' },
  subtext: { ...Fonts.style.bodyXs, color: DesignTokens.colors['neutral-darker'], textAlign: 'right' },
});
