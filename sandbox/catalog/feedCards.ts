/*
 * Keeps the cards of the feed in a short form and turns them into the records that are sent. A
 * card names its template, its texts and what it opens; whatever only that template needs goes
 * into data. toFeedRecord takes a card with its position and writes the same link into three
 * places of the record, each with field names of its own.
 */
import { feedPictureOf, pictureOf, siteLink } from '../addresses';

/**
 * A template and something to open are enough: the card of EMPTY_STATE_TEMPLATE has neither title
 * nor cta. toFeedRecord adds the rest of the record.
 */
export interface FeedCard {
  template: string;
  title?: string;
  /**
   * Ends up twice in the record, as actionText of the recommendation and as primaryCta of the
   * fields.
   */
  cta?: string;
  /** A deep link, or a page of the site. */
  opens: { mobileTarget: string } | { target: string };
  /** Further fields of the template. */
  data?: Record<string, unknown>;
}

export const screen = (route: string) => ({ mobileTarget: `quillhaven-app://open/${route}` });

/**
 * The link and the picture of the article card are both made from this slug, so they change
 * together.
 */
const ARTICLE = 'a-budget-that-survives-the-second-month';
/**
 * Wraps the address in an object, the shape of icon and image in the cards below; the
 * background_image of a tile is the bare address instead.
 */
const picture = (name: string) => ({ url: feedPictureOf(name) });

/**
 * The action is written with mobile_target, not mobileTarget, because toFeedRecord passes the
 * contents of data on without renaming them. That is why the address is taken out of what screen
 * returns. A tile has its own route, independent of what its card opens.
 */
const tile = (name: string, text: string, route: string) => ({
  background_image: feedPictureOf(name),
  primary_cta: text,
  primary_action: { type: 'NAVIGATION', mobile_target: screen(route).mobileTarget },
});

/** What every member gets. Some screens have no other way in than these links. */
export const COMMON_CARDS: FeedCard[] = [
  {
    template: 'ALERT_TEMPLATE',
    title: 'Catch up on all your alerts',
    opens: screen('notifications'),
  },
  {
    template: 'CAROUSEL_TEMPLATE',
    title: 'Play your cards right',
    cta: 'See your best cards',
    opens: screen('rewards/top-cards-by-category'),
    data: {
      items: [
        tile('wallet', 'Which card to use', 'rewards/top-cards-by-category'),
        tile('new-card', 'A card that earns more', 'rewards/recommended-card-category-selection'),
      ],
    },
  },
  {
    template: 'LIST_TEMPLATE',
    title: 'Three things to do this month',
    cta: 'Start with your bills',
    opens: screen('bills'),
    data: {
      items: [
        { icon: picture('check'), primary_text: 'Check your bills', primary_subtext: 'Prices creep up quietly' },
        {
          icon: picture('coins'),
          primary_text: 'Pay your cards early',
          primary_subtext: 'Before the statement closes',
        },
        { icon: picture('plant'), primary_text: 'Put something aside', primary_subtext: 'Even $25 makes a habit' },
      ],
    },
  },
  {
    template: 'BASIC_TEMPLATE',
    title: 'A budget that survives the second month',
    cta: 'Read the article',
    opens: { target: siteLink(`article/${ARTICLE}`) },
    data: { image: { url: pictureOf('articles', ARTICLE) } },
  },
];

/** The other templates, as far as they don't show a member's figures. */
export const FURTHER_CARDS: FeedCard[] = [
  {
    template: 'ANNOUNCEMENT_TEMPLATE',
    title: 'New',
    cta: 'Have a look',
    opens: screen('net-worth'),
    data: { emoji: '☀️', body: 'Your home now counts in your net worth' },
  },
  {
    template: 'CONTENT_TEMPLATE',
    title: 'More to read about your money',
    cta: 'Browse articles',
    opens: screen('content-search'),
    data: { additional_information: { title: 'From our editors' } },
  },
  {
    template: 'PRODUCT_SUGGESTION_TEMPLATE',
    title: 'A savings account that pays you back',
    cta: 'Compare accounts',
    opens: screen('market/main'),
    data: {
      legal_information: { title: 'Sponsored', details_text: 'We are paid when you open one of these accounts.' },
    },
  },
  {
    template: 'BILLSHARK_SETUP_TEMPLATE',
    title: 'Could one of your bills be lower?',
    cta: 'See your bills',
    opens: screen('bills'),
    data: { billers: ['Lantern Cable', 'Skylark Mobile', 'Fernway Internet'].map((name, id) => ({ id, name })) },
  },
  {
    template: 'BILLSHARK_STATUS_TEMPLATE',
    title: 'Billshark is working on your cable bill',
    opens: screen('bills'),
    data: { bill: { status: 'in_progress' } },
  },
  {
    template: 'CREDIT_SCORE_SIMULATION_TEMPLATE',
    title: 'What if you paid down a card?',
    cta: 'Try the simulator',
    opens: screen('creditsimulationsscreen'),
    data: {
      additional_information: {
        title: 'Simulation',
        details_text: 'An estimate: your real score may move differently.',
      },
      credit_score_simulation_result: {
        simulation_key: 'pay_down',
        amount: 12,
        description: 'Pay $500 off your most used card',
      },
    },
  },
  {
    template: 'FORM_INPUT_TEMPLATE',
    title: 'What does your savings account pay?',
    cta: 'Find a better rate',
    opens: screen('market/main'),
    data: {
      free_money_label: 'Earn more interest',
      form_input_fields: [
        { type: 'CURRENCY', key: 'balance', placeholder: 'Your balance' },
        { type: 'PERCENTAGE', key: 'rate', placeholder: 'Your interest rate' },
        {
          type: 'PICKER',
          key: 'deposits',
          placeholder: 'How often you deposit',
          picker_options: [
            { key: 'Monthly', value: 'm' },
            { key: 'Yearly', value: 'y' },
          ],
        },
      ],
    },
  },
  {
    template: 'GOAL_PROGRESS_TEMPLATE',
    opens: screen('cash-flow'),
    data: {
      goal_id: 'goal-1',
      goal_type: 'savings_goal',
      goal_subtype: 'VACATION',
      target_period_contrib: 300,
      current_period_progress: 180,
    },
  },
  {
    template: 'PROGRESS_LIST_TEMPLATE',
    title: 'Your budgets this month',
    cta: 'See cash flow',
    opens: screen('cash-flow'),
    data: {
      items: [
        {
          icon: picture('house'),
          primary_text: 'Home',
          secondary_text: 'Home 90%',
          progress: 0.9,
          progress_color: '#40AD87',
        },
        { icon: picture('plant'), primary_text: 'Groceries', secondary_text: 'Groceries 55%', progress: 0.55 },
      ],
    },
  },
  {
    template: 'PRODUCT_UNLOCK_TEMPLATE',
    cta: 'See the cards',
    opens: screen('market/main'),
    data: {
      icon: picture('check'),
      icon_label: 'Unlocked',
      body: 'Your score opens the door to better rewards',
      rewards: { prefix: '$', value: 1500, explanation: 'in three years, at typical spending' },
    },
  },
  {
    template: 'SUCCESS_STATE_TEMPLATE',
    cta: 'See your bills',
    opens: screen('bills'),
    data: { image: picture('check'), body: 'No bill was late this year.' },
  },
  {
    template: 'PROFILE_COMPLETION_TEMPLATE',
    title: 'Add your home',
    opens: screen('net-worth'),
    data: { body: 'It belongs in your net worth.', profile_type: 'NET_WORTH' },
  },
  {
    template: 'EMPTY_STATE_TEMPLATE',
    opens: screen('home'),
    data: { image: picture('plant'), body: "That's all for today." },
  },
];

/** The card as the server sends it. */
export const toFeedRecord = ({ template, title, cta, opens, data }: FeedCard, index: number) => {
  // The nulls come first, so opens overwrites the one it has and the other stays null instead of
  // missing. A card made with screen keeps target null; the article card keeps mobileTarget null.
  const link = { mobileTarget: null, target: null, ...opens };
  // A deep link decides the type. What screen returns is never empty, as its prefix is always
  // there, so a card made with it is NAVIGATION, and the article card is WEB_LINK.
  const type = link.mobileTarget ? 'NAVIGATION' : 'WEB_LINK';
  // Counts from 1, while indexInStatement counts from 0: index 2 gives feed-card-3. The id rests
  // on the position alone, so cards of both lists must be joined before they are numbered, or two
  // of them get the same id.
  const id = `feed-card-${index + 1}`;
  // An absent title or cta stays undefined in the record. Spreading an absent data adds nothing,
  // so data still gets its primary_action. That one is made from opens and comes last, so a
  // primary_action in a card's own data would be lost.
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
};
