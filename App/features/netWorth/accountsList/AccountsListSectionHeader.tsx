/*
 * Draws the bar above a group of accounts and defines the props that it shares with the footer.
 * The group's contents decide what stands beside the title: a link for a group with neither
 * accounts nor suggestions, otherwise the total if there is one. The link reports its impression
 * through ListImpression, with the header as its location.
 */
import { StyleSheet, View } from 'react-native';
import { Link } from '@/components/buttons/Link';
import { AppText } from '@/components/text/AppText';
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import type { AccountGroup, ImpressionNames } from '../public/accountGroups';
import { formatValue } from '../public/formatValue';
import { ListImpression } from './ListImpression';

/**
 * Both edges take the same props, so one caller can hand them to header and footer alike.
 */
export interface SectionEdgeProps {
  group: AccountGroup;
  sectionIndex: number;
  /**
   * Without it the link is drawn with no impression around it.
   */
  impression?: ImpressionNames;
  onPressLink: () => void;
}

/** A group's name with its total, or with a link while it is empty. */
export function AccountsListSectionHeader({ group, sectionIndex, impression, onPressLink }: SectionEdgeProps) {
  const { groupTitle, accounts, linkingOpportunities, balanceSum, linkText = t('yodleeLinkAccount') } = group;
  // Suggestions count as contents: a group with two suggestions and no accounts shows no link
  // here. A total of 0 is still drawn, as the check below is against null and undefined.
  const isEmpty = accounts.length === 0 && !linkingOpportunities?.length;
  return (
    <View style={styles.header}>
      <AppText accessibilityRole="header" style={Fonts.style.titleSmall}>
        {groupTitle}
      </AppText>
      {isEmpty ? (
        <ListImpression
          groupTitle={groupTitle}
          sectionIndex={sectionIndex}
          analyticsConfig={impression}
          attributes={{ cta_location: 'section_header' }}
        >
          <Link accessibilityLabel={`${linkText}: ${groupTitle}`} onPress={onPressLink} style={Fonts.style.bodySmall}>
            {linkText}
          </Link>
        </ListImpression>
      ) : (
        balanceSum != null && (
          <AppText style={styles.total}>{formatValue(balanceSum, group.isNegativeBalanceSum)}</AppText>
        )
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  total: { ...Fonts.style.titleSmall, marginStart: 'auto' },
  header: {
    ...ApplicationStyles.screen.borderTop,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: Metrics.SPACING_SMALL,
    marginTop: Metrics.SPACING_XS,
    paddingHorizontal: Metrics.SPACING_MEDIUM,
    paddingVertical: Metrics.SPACING_SMALL,
    backgroundColor: DesignTokens.colors['neutral-lightest'],
  },
});
