/*
 * Feeds small hand-written replies of the content service and the search to the parsers and
 * compares the results. The cases cover defaults for missing fields, the choice among several
 * pictures or authors, and the number taken from a search id.
 */
import { parseArticle } from './parseArticle';
import { parseArticleSearchResult, parseFetchArticleSearchResultsResponse } from './parseArticleSearch';

/**
 * Just the required fields. The other tests spread it and add what they need.
 */
const post = { id: 12, slug: 'save-more', link: 'https://quillhaven.test/save-more', date: '2026-01-05T08:00:00' };

it('reads an article that holds nothing but the necessary', () => {
  expect(parseArticle(post, ['body'])).toMatchObject({
    type: 'unknown',
    title: '',
    bannerUrl: undefined,
    author: undefined,
    hideAuthor: false,
    showAuthorBox: true,
    disclosureType: 'credit_cards',
    showAdvertiserDisclosure: true,
    date: { publishedDate: post.date, lastModifiedDate: post.date, customLastModifiedDate: post.date, hideDate: false },
    content: { props: { children: ['body'] } },
  });
});

it('prefers the larger pictures, and the first author', () => {
  // Both sizes are there, so the expected medium shows that the order of preference counts.
  const sizes = { 'primary-s': { source_url: 'small' }, 'primary-m': { source_url: 'medium' } };
  // Offers only the 48 pixel picture, without a protocol, so the test goes through the fallback
  // from 96 and the added https.
  const author = (name: string) => ({ name, slug: name, link: name, avatar_urls: { 48: '//pictures.test/48' } });
  const article = parseArticle(
    {
      ...post,
      qh_data: { article_type: 'listicle', advertiser_disclosure: 'none' },
      qh_gms_page_taxonomy: [{ qhVarName: 'vertical', value: 'Investing' }],
      _embedded: { author: [author('Ada'), author('Bea')], 'wp:featuredmedia': [{ media_details: { sizes } }] },
    },
    [],
  );
  expect(article).toMatchObject({
    type: 'listicle',
    disclosureType: 'investing',
    showAdvertiserDisclosure: false,
    author: { name: 'Ada', imageUrl: 'https://pictures.test/48' },
  });
  expect(parseArticleSearchResult(article)).toMatchObject({ id: 12, authorName: 'Ada', bannerUrl: 'medium' });
});

it('reads what a search found', () => {
  const hit = {
    id: 'qh_post_1234',
    title_sanitized: 'Rates',
    link: 'https://quillhaven.test/rates',
    published_at: '2026',
  };
  // The hit has no authors and no pictures, and its id yields 1234 from the part after the last
  // underscore.
  const reply = { data: { qh_pages: [hit] }, meta: { query: 'rates' } };
  expect(parseFetchArticleSearchResultsResponse(reply)).toEqual({
    query: 'rates',
    articleSearchResults: [expect.objectContaining({ id: 1234, slug: '', title: 'Rates', authorName: undefined })],
  });
});
