/*
 * Turns a post of the content service into the article that the app works with. Nearly everything
 * in a post is optional, so parseArticle settles each default in one place, and small helpers
 * choose the banner, the author and the disclosure. Nothing is fetched and the post is not
 * changed.
 */
import { ArticleType, DISPLAY_FLAGS } from '@/constants/articles';

/** An article as the content service sends it, as far as the app reads it. */
interface Post {
  id: number;
  slug: string;
  link: string;
  date: string;
  /**
   * Missing for a post without a later edit date; the publishing date then stands in for it.
   */
  modified?: string;
  title?: { rendered_text?: string };
  qh_synopsis?: string;
  qh_data?: {
    article_type?: string;
    synopsis?: string;
    custom_last_modified_date?: string;
    hide_date?: boolean;
    show_last_modified_date?: boolean;
    use_custom_last_modified_date?: boolean;
    /**
     * The two author flags default in opposite ways: a missing hide_author hides nothing, and a
     * missing show_author_box shows the box.
     */
    hide_author?: boolean;
    show_author_box?: boolean;
    /**
     * Only the NONE flag hides the disclosure. A missing or unknown value shows it, and the
     * disclaimer below works the same way.
     */
    advertiser_disclosure?: string;
    editorial_disclaimer?: string;
  };
  qh_gms_page_taxonomy?: { qhVarName?: string; value?: string }[];
  _embedded?: {
    author?: EmbeddedAuthor[];
    'wp:featuredmedia'?: { media_details?: { sizes?: Record<string, { source_url: string } | undefined> } }[];
  };
}

interface EmbeddedAuthor {
  name: string;
  slug: string;
  link: string;
  qh_user_tagline?: string;
  /** By size in pixels. */
  avatar_urls?: Record<string, string | undefined>;
}

/**
 * Derived from the parser, so a field changed there changes this type and everything that reads
 * it, such as the search result parser.
 */
export type Article = ReturnType<typeof parseArticle>;

/** `structuredBody` is the article's text in parts, which the app keeps as it came. */
export const parseArticle = (post: Post, structuredBody: unknown) => {
  // The default replaces only a missing value, not null. In what follows, || also passes over
  // empty strings, so an empty custom date falls back to the publishing date, while ?? keeps an
  // empty title or synopsis.
  const { qh_data: data = {} } = post;
  return {
    id: post.id,
    slug: post.slug,
    url: post.link,
    date: {
      customLastModifiedDate: data.custom_last_modified_date || post.date,
      hideDate: data.hide_date || false,
      lastModifiedDate: post.modified || post.date,
      publishedDate: post.date,
      showLastModifiedDate: data.show_last_modified_date || false,
      useCustomLastModifiedDate: data.use_custom_last_modified_date || false,
    },
    type: Object.values(ArticleType).find((type) => type === data.article_type) ?? ArticleType.Unknown,
    title: post.title?.rendered_text ?? '',
    synopsis: data.synopsis ?? post.qh_synopsis,
    bannerUrl: getBannerUrl(post),
    author: post._embedded?.author?.map(getAuthor)[0],
    hideAuthor: !!data.hide_author,
    showAuthorBox: data.show_author_box === undefined || !!data.show_author_box,
    disclosureType: getDisclosureType(post),
    showAdvertiserDisclosure: data.advertiser_disclosure !== DISPLAY_FLAGS.NONE,
    showEditorialDisclaimer: data.editorial_disclaimer !== DISPLAY_FLAGS.NONE,
    content: { type: 'Container', version: '1.0.0', props: { children: structuredBody } },
  };
};

/** @public */
export const getBannerUrl = (post: Post) => {
  // Looks only at the first featured picture and takes the medium size before the small one.
  // Without either the banner is undefined.
  const sizes = post._embedded?.['wp:featuredmedia']?.[0]?.media_details?.sizes;
  return (sizes?.['primary-m'] ?? sizes?.['primary-s'])?.source_url;
};

const getAuthor = ({ name, slug, link, qh_user_tagline, avatar_urls }: EmbeddedAuthor) => ({
  name,
  slug,
  fullPageUrl: link,
  bio: qh_user_tagline,
  imageUrl: (avatar_urls?.['96'] ?? avatar_urls?.['48'])?.replace(/^\/\//, 'https://'),
});

/**
 * The first entry named vertical decides, and its value must match exactly, capital included.
 * Everything else, no taxonomy at all included, counts as credit cards.
 */
const getDisclosureType = ({ qh_gms_page_taxonomy = [] }: Post) =>
  qh_gms_page_taxonomy.find(({ qhVarName }) => qhVarName === 'vertical')?.value === 'Investing'
    ? 'investing'
    : 'credit_cards';
