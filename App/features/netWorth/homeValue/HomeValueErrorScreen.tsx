/*
 * Tells the member why a lookup brought no home estimate and offers two ways on. The error type is
 * read from homeValueResultVar, getLayout turns it into one of three constant layouts, and that
 * layout supplies the text keys, the impression message and the names of the actions behind the
 * button and the link. A press first reports its event with the error type and then runs the named
 * action, which adds the home by hand, goes back or closes through the callbacks in the props.
 */
import { getIsHomeValueAmbiguousAddressError, getIsHomeValueFatalError } from 'net-worth/homeValueResults';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { useOnce, useScreenBecameLoadedAndVisible } from '@/components/hooks';
import { ImpressionWrapper } from '@/components/impressions';
import { AppText } from '@/components/text/AppText';
import { ACCOUNT_LINKING_ACCOUNT_SUBTYPES } from '@/constants/accountLinking';
import { t } from '@/i18n';
import { homeValueResultVar } from '../flows/homeValueResultVar';
import {
  getHomeErrorImpression,
  HomeValueResultErrorAnalyticsMessage as Message,
  NET_WORTH_EVENTS,
  SELF_REPORTED_PROPERTY,
  trackLinkAccounts,
} from '../tracking';
import { HomeValuePage, pageTexts } from './HomeValuePage';

const { VIEWED_PAGE, PRIMARY_CTA_PRESS, SECONDARY_CTA_PRESS } = NET_WORTH_EVENTS.HOME_VALUE.ERROR;

/**
 * The action strings must be keys of the actions object inside the component. Thanks to "as const"
 * they stay literal types, so a layout that names an action without a handler does not compile.
 */
const AMBIGUOUS = {
  title: 'netWorthHomeValueResultErrorAmbiguousAddressTitle',
  bodies: ['netWorthHomeValueResultErrorAmbiguousAddressBody1', 'netWorthHomeValueResultErrorAmbiguousAddressBody2'],
  primary: { text: 'goBack', action: 'onBack' },
  secondary: { text: 'addHomeManuallyInstead', action: 'addManually' },
  analyticsMessage: Message.CantFindValueGoBack,
} as const;
const FATAL = {
  title: 'netWorthHomeValueResultErrorFatalTitle',
  bodies: ['netWorthHomeValueResultErrorFatalBody'],
  primary: { text: 'addHomeManually', action: 'addManually' },
  secondary: { text: 'close', action: 'onClose' },
  analyticsMessage: Message.TechnicalIssueHelp,
} as const;
const RETRY = {
  title: 'netWorthHomeValueResultErrorRetryTitle',
  bodies: ['netWorthHomeValueResultErrorRetryBody1', 'netWorthHomeValueResultErrorRetryBody2'],
  primary: { text: 'goBackAndRetry', action: 'onBack' },
  secondary: { text: 'addHomeManuallyInstead', action: 'addManually' },
  analyticsMessage: Message.TechnicalIssueTryAgain,
} as const;

/**
 * RETRY is the fallback for whatever neither predicate claims, so a new kind of error asks the
 * member to try again until one of the predicates knows it.
 */
const getLayout = (errorType?: string) => {
  if (getIsHomeValueAmbiguousAddressError(errorType)) return AMBIGUOUS;
  return getIsHomeValueFatalError(errorType) ? FATAL : RETRY;
};

interface Props {
  /** To add the home by hand. */
  onContinue: () => void;
  onBack: () => void;
  onClose: () => void;
}

/** Why there is no estimate, and what the member can do. */
export function HomeValueErrorScreen({ onContinue, onBack, onClose }: Props) {
  // Calling the reactive variable reads it without subscribing, so a later write to it does not
  // re-render this screen.
  const { errorType } = useOnce(() => homeValueResultVar());
  const { title, bodies, primary, secondary, analyticsMessage } = getLayout(errorType);
  useScreenBecameLoadedAndVisible(() => trackLegacyAmplitudeEvent(VIEWED_PAGE, { errorType }));

  const addManually = () => {
    trackLinkAccounts('REDFIN_ERROR_HOME_VALUE', {
      ...SELF_REPORTED_PROPERTY,
      accountSubtype: ACCOUNT_LINKING_ACCOUNT_SUBTYPES.HOME_VALUE,
    });
    onContinue();
  };
  const actions = { addManually, onBack, onClose };
  // Builds the handler of one control. With AMBIGUOUS, the primary button sends PRIMARY_CTA_PRESS
  // and then calls onBack; the event goes first because the action may take the member off this
  // screen.
  const press = (event: typeof VIEWED_PAGE, action: keyof typeof actions) => () => {
    trackLegacyAmplitudeEvent(event, { errorType });
    actions[action]();
  };

  return (
    <ImpressionWrapper {...getHomeErrorImpression(analyticsMessage)}>
      <HomeValuePage
        actions={
          <>
            <Button automationNodeName="PrimaryActionButton" onPress={press(PRIMARY_CTA_PRESS, primary.action)}>
              {t(primary.text)}
            </Button>
            <Link onPress={press(SECONDARY_CTA_PRESS, secondary.action)}>{t(secondary.text)}</Link>
          </>
        }
      >
        <AppText automationNodeName="Title" accessibilityRole="header" style={pageTexts.title}>
          {t(title)}
        </AppText>
        {bodies.map((body, index) => (
          <AppText key={body} automationNodeName={`Body${index + 1}`} style={pageTexts.body}>
            {t(body)}
          </AppText>
        ))}
      </HomeValuePage>
    </ImpressionWrapper>
  );
}
