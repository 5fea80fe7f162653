import { siteLink } from '../addresses';

interface FeedCard {
  template: string;
  title: string;
  cta: string;
  /** A deep link, or a page of the site. */
  opens: { mobileTarget: string } | { target: string };
  /** Further fields of the template. */
  data?: Record<string, unknown>;
}

const CARDS: FeedCard[] = [
  {
    template: 'ANNOUNCEMENT_TEMPLATE',
    title: 'New',
    cta: 'Have a look',
    opens: { mobileTarget: 'quillhaven-app://open/net-worth' },
    data: { emoji: '🏡', body: 'Your home now counts in your net worth' },
  },
  {
    template: 'LIST_TEMPLATE',
    title: 'Three things to do this month',
    cta: 'Start with your bills',
    opens: { mobileTarget: 'quillhaven-app://open/bills' },
    data: {
      items: [
        { heading: '1', primary_text: 'Check your bills' },
        { heading: '2', primary_text: 'Pay your cards before the statement closes' },
        { heading: '3', primary_text: 'Put something aside' },
      ],
    },
  },
  {
    template: 'BASIC_TEMPLATE',
    title: 'A budget that survives the second month',
    cta: 'Read the article',
    opens: { target: siteLink('article/a-budget-that-survives-the-second-month') },
  },
];

export const feedCards = CARDS.map(({ template, title, cta, opens, data }, index) => {
  const link = { mobileTarget: null, target: null, ...opens };
  const type = link.mobileTarget ? 'NAVIGATION' : 'WEB_LINK';
  const id = `feed-card-${index + 1}`;
  return {
    id,
    slug: id,
    cardTemplate: { id: `template-${template}`, renderId: template },
    recommendation: {
      id: `recommendation-${id}`,
      actionTarget: link.target,
      actionText: cta,
      actionType: type,
      actionMobileTarget: link.mobileTarget,
    },
    fields: {
      title,
      primaryCta: cta,
      primaryAction: { type, ...link },
      cardActions: [],
      // The templates read this one; it overrides the field above.
      data: { ...data, primary_action: { type, target: link.target, mobile_target: link.mobileTarget } },
    },
    displayPlatforms: ['quillhaven_mobile'],
    indexInStatement: index,
  };
});
