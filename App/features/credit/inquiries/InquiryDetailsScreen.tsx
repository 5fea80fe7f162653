/*
 * Shows one credit inquiry with its date, the type and name of the creditor, an explanation and a
 * link for disputes. The screen finds the inquiry in the store by its key, while FactScreen is
 * given the fact that the data belongs to. The details are a separate component that needs an
 * inquiry, so they are only drawn once the lookup succeeds. An inquiry that no longer counts keeps
 * its details but looks muted.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ListItemSeparator } from '@/components/cells/ListItemSeparator';
import { AppText } from '@/components/text/AppText';
import { t } from '@/i18n';
import { ExternalLinks } from '@/sdk/links';
import type { CreditFactorInquiry } from '@/store/facts/creditFacts';
import { FACT_KEYS } from '@/store/facts/factKeys';
import { makeGetInquiryByKey } from '@/store/selectors';
import type { RootState } from '@/store/state';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { CreditFactorDetailCell } from '../shared/CreditFactorDetailCell';
import { creditStyles } from '../shared/creditStyles';
import { FactScreen } from '../shared/FactScreen';
import { formatDay } from '../shared/formatDay';
import { SentenceWithLink } from '../shared/SentenceWithLink';

const { colors } = DesignTokens;

/**
 * Made once for the module, so every render uses the same selector instead of building a new one.
 */
const getInquiry = makeGetInquiryByKey();

/**
 * The key is the compositeKey that RecentInquiryCell passes on. Only the key travels through
 * navigation; the details themselves are read from the store, so a change there shows up here.
 */
export function InquiryDetailsScreen({ inquiryKey }: { inquiryKey: string }) {
  // Without a match this is falsy and FactScreen gets no content to draw.
  const inquiry = useSelector((state: RootState) => getInquiry(state, { inquiryKey }));
  return (
    <FactScreen facts={[FACT_KEYS.ALL_CREDIT_FACTORS]}>{inquiry && <InquiryDetails inquiry={inquiry} />}</FactScreen>
  );
}

/** @public */
export function InquiryDetails({ inquiry }: { inquiry: CreditFactorInquiry }) {
  // One flag drives all signs of a dropped inquiry: the greyer title, the disabled style of the
  // three rows and the extra label above the description. The subscriber's name is used twice, in
  // the title and in the last row.
  const { subscriber_name: subscriberName, is_no_longer_valid: hasDropped } = inquiry;
  return (
    <>
      <AppText
        automationNodeName="Title"
        accessibilityRole="header"
        style={[styles.title, hasDropped && styles.dropped]}
      >
        {t('creditScoreInquiryDetailsTitle', { subscriberName })}
      </AppText>
      <ListItemSeparator />
      <CreditFactorDetailCell title={t('date')} detail={formatDay(inquiry.inquired_at)} hasDisabledStyle={hasDropped} />
      <CreditFactorDetailCell title={t('creditorType')} detail={inquiry.industry} hasDisabledStyle={hasDropped} />
      <CreditFactorDetailCell title={t('creditorName')} detail={subscriberName} hasDisabledStyle={hasDropped} />
      <View style={[creditStyles.band, creditStyles.inset, styles.description]}>
        {hasDropped && (
          <AppText automationNodeName="DroppedInquiryLabel" style={[creditStyles.body, creditStyles.centered]}>
            {t('creditScoreInquiryDroppedDetails')}
          </AppText>
        )}
        <AppText automationNodeName="Description" style={creditStyles.small}>
          {t('creditFactorInquiriesDescription')}
        </AppText>
        <SentenceWithLink
          text={t('inquiryErrorDisputeDescription')}
          linkText={t('inquiryErrorDisputeLink')}
          url={ExternalLinks.TRANSUNION_DISPUTE_URL}
          textStyle={Fonts.style.bodySmall}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  title: { ...Fonts.style.titleLarge, padding: Metrics.SPACING_MEDIUM, color: colors['neutral-darkest'] },
  dropped: { color: colors['neutral-darker'] },
  description: { gap: Metrics.SPACING_MEDIUM },
});
