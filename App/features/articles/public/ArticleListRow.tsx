/*
 * Shows an article as a row with title, author, date and picture, and opens it as a web page when
 * pressed. The hero layout puts the picture above the texts, the other one puts it after them. A
 * press resolves the address, opens the page, tracks that and only then tells the caller. The row
 * is memoised, so it renders again only when a prop changes by identity; a handler created anew on
 * each render of the list undoes that.
 */
import dayjs from 'dayjs';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ArticleErrorReason, LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { createNamedLogger } from '@/boot/logging';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { HighlightTouchable } from '@/components/buttons/HighlightTouchable';
import { QHImage } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { ABBREV_FULL_DATE_FORMAT } from '@/constants/dates';
import { environment } from '@/constants/environment';
import { isForceProdContentArticlesEnabled } from '@/devtools/overrides';
import { transformHtmlEntities } from '@/formatters/transformHtmlEntities';
import { t } from '@/i18n';
import { resolveContentArticleUrl } from '@/navigation/resolveContentArticleUrl';
import { useNavigate } from '@/navigation/useNavigate';
import type { ArticleSearchResult } from '@/store/articles/parseArticleSearch';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { type ArticleRowLayout, articleRowStyles } from './articleRowStyles';

/** The banner of an article without a picture of its own. @public */
export const MOBILE_FALLBACK_IMAGE = `${environment.QH_WP_API_BASE_URL}/images/article-mosaic.png`;

const { colors } = DesignTokens;
const logger = createNamedLogger('ArticleListRow');

interface Props extends ArticleRowLayout {
  articleSearchResult: ArticleSearchResult;
  /**
   * Names the row for automation and is handed back to onPress unchanged.
   */
  index?: number;
  /** Called once the article is on its way. */
  onPress?: (articleSearchResult: ArticleSearchResult, index?: number) => void;
}

/**
 * Gives a falsy value for a date that is missing or can't be parsed, and the row then leaves the
 * line out.
 */
const formatPublishedDate = (publishedDate?: string | null) => {
  // The check comes first because dayjs(undefined) is the current time, so an undated article
  // would appear as published today.
  const date = publishedDate ? dayjs(publishedDate) : undefined;
  return date?.isValid() && date.format(ABBREV_FULL_DATE_FORMAT);
};

/** An article in a list. It opens as a page of the site. */
export const ArticleListRow = memo(
  configureAutomationTaxonomyNode({ indexPropName: 'index' })(function ArticleListRow({
    articleSearchResult,
    index,
    onPress,
    smallTopPadding,
    useHeroLayout,
  }: Props) {
    const { openPage } = useNavigate();
    const { id, slug, title, url, authorName, bannerUrl, publishedDate } = articleSearchResult;
    const date = formatPublishedDate(publishedDate);

    const open = () => {
      // The resolved address is used for the page, the log and the tracking alike, so all three
      // name the page that really opens.
      const articleUrl = resolveContentArticleUrl(url);
      logger.info('showing article with url', articleUrl);
      // The override is read at the moment of the press, so switching it takes effect without
      // rendering the list again.
      openPage(articleUrl, { disableEnvironmentRedirect: isForceProdContentArticlesEnabled() });
      // Sent on every press, as this row has no other way of opening an article than as a web
      // page.
      trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.CONTENT.ARTICLE_SCREEN.FELL_BACK_TO_WEBVIEW, {
        articleId: id,
        articleSlug: slug,
        articleUrl,
        reason: ArticleErrorReason.UnsupportedArticle,
      });
      onPress?.(articleSearchResult, index);
    };

    // Built once and placed in one of two spots below. With || an empty banner address gets the
    // fallback picture too, not just a missing one.
    const picture = (
      <QHImage
        source={{ uri: bannerUrl || MOBILE_FALLBACK_IMAGE }}
        resizeMode="cover"
        style={useHeroLayout ? articleRowStyles.hero : articleRowStyles.thumbnail}
      />
    );

    // Without an address the row has no press handler but still shows its texts. The author is
    // tested with a ternary and not with &&, because an empty name would then be rendered as a
    // bare string outside a text element, which React Native doesn't allow.
    return (
      <HighlightTouchable
        onPress={url ? open : undefined}
        style={[
          articleRowStyles.row,
          smallTopPadding && articleRowStyles.smallTopPadding,
          !useHeroLayout && articleRowStyles.beside,
        ]}
      >
        {useHeroLayout && picture}
        <View style={useHeroLayout ? styles.textsBelow : articleRowStyles.textsBeside}>
          <AppText automationNodeName="TitleText" numberOfLines={2} style={styles.title}>
            {transformHtmlEntities(title)}
          </AppText>
          {authorName ? (
            <AppText automationNodeName="AuthorText" style={styles.detail}>
              {t('byAuthor', { authorName })}
            </AppText>
          ) : null}
          {date ? (
            <AppText automationNodeName="DateText" style={styles.detail}>
              {date}
            </AppText>
          ) : null}
        </View>
        {!useHeroLayout && picture}
      </HighlightTouchable>
    );
  }),
);

const styles = StyleSheet.create({
  textsBelow: { marginTop: Metrics.SPACING_SMALL },
  title: { ...Fonts.style.titleSmall, marginBottom: Metrics.SPACING_XXS, color: colors['neutral-darkest'] },
  detail: { ...Fonts.style.bodyXs, color: colors['neutral-darker'] },
});
