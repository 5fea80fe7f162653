/*
 * Holds the site's articles and finds them by id, by slug or by search. The short rows are
 * expanded once, when the module loads, into full records with author, links, picture and date.
 * Everything else here reads that one array, whose order of newest first gives ids and dates and
 * settles ties in a search.
 */
import dayjs from 'dayjs';
import { pictureOf, siteLink, slugOf } from '../addresses';

/**
 * Rows name an author by these keys, so a mistyped key does not compile.
 */
const AUTHORS = {
  mira: { name: 'Mira Solberg', tagline: 'Mira writes about everyday money.' },
  tom: { name: 'Tom Achterberg', tagline: 'Tom has compared cards and accounts for ten years.' },
  lena: { name: 'Lena Osei', tagline: 'Lena covers homes, loans and taxes.' },
};

/** [category, author, title, summary]. The newest comes first. */
const ARTICLES: readonly [string, keyof typeof AUTHORS, string, string][] = [
  [
    'credit-score',
    'mira',
    'Five habits of people with excellent credit',
    'None of them takes more than ten minutes a month.',
  ],
  ['credit-cards', 'tom', 'How to choose between cash back and miles', 'The answer depends on how often you fly.'],
  ['banking', 'tom', 'Is your savings account still worth it?', 'Rates moved this year. Many accounts did not.'],
  [
    'paying-off-debt',
    'mira',
    'Snowball or avalanche: two ways out of debt',
    'One saves interest, the other keeps you going.',
  ],
  [
    'credit-cards',
    'tom',
    'Three ways to get more out of your travel card',
    'Perks are worth money only when you use them.',
  ],
  [
    'homeownership',
    'lena',
    'What a new roof does to the value of your home',
    'Some repairs pay for themselves, others never do.',
  ],
  ['mortgages', 'lena', 'When refinancing a mortgage pays off', 'A rule of thumb, and when to break it.'],
  ['insurance', 'mira', 'How much car insurance do you need?', 'The legal minimum is rarely enough.'],
  ['investing', 'lena', 'Your first index fund, step by step', 'Start small, keep costs low, and leave it alone.'],
  ['money', 'mira', 'A budget that survives the second month', 'Plan for the dinner out instead of forbidding it.'],
  ['loans', 'lena', 'Five questions to ask before you borrow', 'The interest rate is only the first of them.'],
  ['taxes', 'lena', 'Deductions that people forget every year', 'Keep these receipts in one place.'],
  ['travel', 'tom', 'Flying with kids on a budget', 'Tuesday mornings, carry-ons and other small tricks.'],
  ['credit-score', 'mira', 'Why your score dropped after you paid off a loan', 'It looks unfair, and it passes.'],
  ['banking', 'tom', 'Checking accounts without fees', 'Where to look, and what the small print says.'],
  ['credit-cards', 'tom', 'What happens when you close a card', 'Old accounts help your score more than you think.'],
  [
    'homeownership',
    'lena',
    'The costs of a house that nobody mentions',
    'Set one percent of its value aside each year.',
  ],
  ['money', 'mira', 'Talking about money with your partner', 'Begin with what you both want, not with the bills.'],
  ['investing', 'lena', 'How much risk can you sleep with?', 'Ask when you need the money, not how brave you feel.'],
  ['loans', 'lena', 'Paying a car off early', 'Look for a fee first, then for a better use of the money.'],
  ['insurance', 'mira', 'Do renters need insurance?', 'Your landlord is covered. Your bicycle is not.'],
  [
    'paying-off-debt',
    'mira',
    'What to say when a collector calls',
    'Ask for everything in writing, and take your time.',
  ],
  ['mortgages', 'lena', 'Fixed or adjustable?', 'It depends on how long you mean to stay.'],
  ['taxes', 'lena', 'Why a large refund is no gift', 'It was yours all year.'],
  ['travel', 'tom', 'Paying abroad without fees', 'Always choose the currency of the country.'],
];

/**
 * Position decides id and date. The first row gets 1200 and yesterday at eight, the second 1199
 * and four days ago, the third 1198 and seven days ago. A row added on top therefore shifts the id
 * of every row below it. The title decides slug, link and picture: "Fixed or adjustable?" becomes
 * "fixed-or-adjustable", so a new wording also means a new address.
 */
export const articles = ARTICLES.map(([category, author, title, synopsis], index) => ({
  id: 1200 - index,
  slug: slugOf(title),
  category,
  title,
  synopsis,
  paragraphs: [
    synopsis,
    'Start with what you know: what comes in, what goes out, and what is left at the end of the month.',
    'Then change one thing at a time. Small steps are easier to keep, and you see which of them worked.',
  ],
  author: {
    ...AUTHORS[author],
    slug: slugOf(AUTHORS[author].name),
    link: siteLink(`author/${slugOf(AUTHORS[author].name)}`),
  },
  link: siteLink(`article/${slugOf(title)}`),
  picture: pictureOf('articles', title),
  date: dayjs()
    .subtract(index * 3 + 1, 'day')
    .hour(8)
    .minute(0)
    .second(0)
    .toISOString(),
}));

/**
 * Derived from the records above, so a field added there appears here by itself.
 */
export type Article = (typeof articles)[number];

/**
 * Takes the id as text, "1200" for the first article, or the exact slug. Anything else gives
 * undefined.
 */
export const findArticle = (id: string): Article | undefined =>
  articles.find((article) => String(article.id) === id || article.slug === id);

/** Articles with words that begin like any of those given, best matches first. */
export const searchArticles = (query: string): Article[] => {
  // Empty pieces must go, because every word starts with an empty string and each article would
  // match. A query without any words leaves an empty list and finds nothing.
  const words = query.toLowerCase().split(/\W+/).filter(Boolean);
  // Counts the words of the query that are found, not how often they occur. For "credit score" an
  // article in the category credit-score gets 2, while the one on cash back and miles gets 1
  // through its category credit-cards.
  const hits = ({ title, synopsis, category }: Article) => {
    // Splitting at every character that is not a letter, digit or underscore also breaks up the
    // hyphens, so a category counts as separate words.
    const text = `${title} ${synopsis} ${category}`.toLowerCase().split(/\W+/);
    return words.filter((word) => text.some((found) => found.startsWith(word))).length;
  };
  // The filter makes a new array, so sorting leaves the shared list in its order. The sort is
  // stable: articles with equally many hits stay newest first.
  return articles.filter((article) => hits(article) > 0).sort((a, b) => hits(b) - hits(a));
};
