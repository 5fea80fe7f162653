/*
 * Shows a link that opens a tooltip about advertisers, with a further link to the page of
 * partners. Two components share the work: the inner one draws the tooltip and reports the press,
 * and the outer one wraps it in an impression of its own. The press takes its impression id from
 * ImpressionContext, so with the wrapper it refers to the disclosure itself, and without it to
 * whatever impression surrounds it. The tooltip has a separate impression for being open.
 */
import { useContext } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useScreenIds } from 'shell/navigation';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { t } from '@/i18n';
import { openPage } from '@/navigation/openPage';
import { ExternalLinks } from '@/sdk/links';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { configureAutomationTaxonomyNode, getLegacyAutomationLabelProps } from '../automation';
import { Link } from '../buttons/Link';
import { AnalyticsContext, ImpressionContext } from '../contexts';
import { ImpressionWrapper } from '../impressions';
import { ToolTip } from '../overlays/ToolTip';
import { AppText } from './AppText';
import { TextWithInlineLink } from './TextWithInlineLink';

const { colors } = DesignTokens;

interface Props {
  /** The kind of the offers below. For "investing" the law wants a text more. */
  type?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * Describes the impression of the opened tooltip, not that of the link. It stands outside the
 * component, so each render passes the same object.
 */
const IMPRESSION = {
  entityName: 'advertiser_disclosure',
  eventType: 'tooltip_impression',
  payload: { additional_attributes: { tooltip_type: TOOLTIP_TYPES.ADVERTISER_DISCLOSURE } },
};

/** Says how the app earns its money. Stands above every list of offers. @public */
export function AdvertiserDisclosure({ type, style }: Props) {
  const analytics = useContext(AnalyticsContext);
  const impressionId = useContext(ImpressionContext)?.impressionId;
  // The page of partners is opened from this container.
  const { containerId } = useScreenIds();

  // Handed to the tooltip, which calls it on opening. Without an AnalyticsContext around it
  // nothing is sent, and the tooltip opens all the same.
  const trackOpened = () =>
    analytics?.track('element_interacted', {
      entity_name: 'advertiser_disclosure_click',
      action: 'select',
      interaction_type: 'press',
      impression_id: impressionId,
    });
  // Without a container id there is nowhere to open the page from, so the press does nothing.
  const showPartners = () => {
    if (containerId) openPage(containerId, ExternalLinks.OUR_PARTNERS);
  };

  return (
    <ToolTip
      {...getLegacyAutomationLabelProps('advertiserDisclosureToolTip')}
      type={TOOLTIP_TYPES.ADVERTISER_DISCLOSURE}
      title={t('advertiserDisclosureTitle')}
      linkText={t('advertiserDisclosureTitle')}
      linkTextStyle={styles.opener}
      style={style}
      impressionProps={IMPRESSION}
      trackTooltipOpened={trackOpened}
    >
      <AppText automationNodeName="HeaderText" style={[styles.header, styles.paragraph]}>
        {t('advertiserDisclosureHeader').trimEnd()}
      </AppText>
      {type === 'investing' && (
        <AppText automationNodeName="MainText" style={[styles.text, styles.paragraph]}>
          {t('advertiserDisclosure0')}
        </AppText>
      )}
      <AppText automationNodeName="MainText" style={[styles.text, styles.paragraph]}>
        {t('advertiserDisclosure1')}
      </AppText>
      <TextWithInlineLink
        textStyle={styles.text}
        stringAndLinkArray={[
          t('advertiserDisclosure2'),
          <Link key="partners" style={styles.link} onPress={showPartners}>
            {t('advertiserDisclosureLink')}
          </Link>,
        ]}
      />
    </ToolTip>
  );
}

/**
 * The payload goes only into the element_impression event. With a section_position of 2, that
 * event carries the 2, while the click and the tooltip events don't.
 */
interface PropsWithImpression extends Props {
  /** Says in which part of the screen it stands. */
  analyticsImpressionPayload?: Record<string, unknown>;
}

/**
 * For places where the disclosure has to count as seen by itself. Where a surrounding impression
 * should get the click, the plain component is the one to use.
 */
export const AdvertiserDisclosureWithImpression = configureAutomationTaxonomyNode()(
  function AdvertiserDisclosureWithImpression({ analyticsImpressionPayload, ...props }: PropsWithImpression) {
    return (
      <ImpressionWrapper
        eventType="element_impression"
        entityName="advertiser_disclosure"
        payload={analyticsImpressionPayload}
      >
        <AdvertiserDisclosure {...props} />
      </ImpressionWrapper>
    );
  },
);

/**
 * The paragraph style is kept apart from the text styles because the last text, the one with the
 * link, goes without the margin below.
 */
const styles = StyleSheet.create({
  opener: { fontWeight: Fonts.weight.medium },
  header: { ...Fonts.style.titleSmall, color: colors['neutral-darker'] },
  text: { ...Fonts.style.bodySmall, color: colors['neutral-darker'] },
  paragraph: { marginBottom: Metrics.SPACING_SMALL },
  link: { ...Fonts.style.bodySmall, color: colors.blue },
});
