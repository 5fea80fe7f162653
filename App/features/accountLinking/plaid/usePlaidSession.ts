/*
 * Follows one sign-in by watching the addresses that the web view wants to load. Reports from the
 * page are stopped and sent to a handler by their host, while other addresses load and only update
 * where the member is. State drives what is drawn; refs hold what the next address must see at
 * once. Events may come in any number, but only the first exit, error or connection is acted on,
 * and it leads to the caller's callbacks.
 */
import { useRef, useState } from 'react';
import { createNamedLogger } from '@/boot/logging';
import { reportLinkEvent } from '../shared/publishLinkEvent';
import { classifyConnectFailure, connectInstitution, describePortal } from './connectInstitution';
import {
  isAddressAt,
  PLAID_OAUTH_REDIRECT_URL_BASE,
  PLAID_URL_BASE,
  type PlaidFields,
  parsePlaidCallback,
} from './plaidAddresses';
import { EVENT_NAME, HOSTNAME } from './plaidEvents';
import { generatePlaidLinkUri, type PlaidLinkConfig } from './plaidLinkConfig';
import type { LinkExit, LinkFailure, PlaidVariantProps } from './plaidLinkProps';

const logger = createNamedLogger('PlaidLink');

/** With these Plaid says that it can't serve a bank which Yodlee may. */
const FALLBACK_ERROR_CODES = [
  'ITEM_NOT_SUPPORTED',
  'MFA_NOT_SUPPORTED',
  'INSTITUTION_NOT_AVAILABLE',
  'INSTITUTION_NO_LONGER_SUPPORTED',
  'institution-poor-health-error',
];

/** One visit to the page of Plaid. `shouldLoad` must be asked about every address that the web view is about to load. */
export const usePlaidSession = (config: PlaidLinkConfig, props: PlaidVariantProps) => {
  const { financialPortal, isMigrate, migrateFromFinancialPortalId, onSuccess, onCancel, onError } = props;
  const heldPortal = { financialPortalId: financialPortal?.id, sourceEntityId: financialPortal?.sourceEntityId };

  // Kept as state because a change must redraw the web view with a new uri.
  const [receivedRedirectUri, setReceivedRedirectUri] = useState<string>();
  const [isOutsidePlaid, setOutsidePlaid] = useState(false);
  const [isLinkOpen, setLinkOpen] = useState(false);
  const [isConnecting, setConnecting] = useState(false);
  // Addresses follow each other faster than the screen is drawn.
  const isOAuthInProgress = useRef(false);
  const hasEnded = useRef(false);
  // One object for the whole session: events change it in place, and the exit handler reads what
  // they have left there.
  const { current: exit } = useRef<LinkExit>({ shouldFallbackToYodlee: false });

  const handleEvent = (eventBody: PlaidFields) => {
    const { event_name: name, error_code: errorCode = '' } = eventBody;
    logger.debug('handlePlaidEventResponse', name, eventBody);
    reportLinkEvent({
      event: 'SOURCE_EVENT',
      source: 'PLAID',
      eventBody,
      ...(isMigrate
        ? { isMigrate, financialPortalId: migrateFromFinancialPortalId, sourceInstitutionId: eventBody.institution_id }
        : heldPortal),
    });

    // A fallback code counts only on an EXIT event, so an error that the member gets past doesn't
    // send them to Yodlee.
    const isUnsupported = name === EVENT_NAME.EXIT && FALLBACK_ERROR_CODES.includes(errorCode);
    const isNotFound = eventBody.exit_status === 'institution_not_found' && !!exit.fallbackInstitutionName;
    // Suppose a search for "Harbor" is followed by an EXIT event with the status
    // institution_not_found. The search stores the name and the EXIT sets the flag, so onCancel
    // receives true and "Harbor". A move to a view other than EXIT clears the flag again, since
    // the member has gone on.
    if (name === EVENT_NAME.OPEN) setLinkOpen(true);
    else if (name === 'SELECT_INSTITUTION') exit.fallbackInstitutionName = eventBody.institution_name;
    else if (name === 'SEARCH_INSTITUTION') exit.fallbackInstitutionName = eventBody.institution_search_query;
    else if (name === EVENT_NAME.TRANSITION_VIEW && eventBody.view_name !== 'EXIT') exit.shouldFallbackToYodlee = false;
    else if (isUnsupported || isNotFound) exit.shouldFallbackToYodlee = true;
    else if (name === 'OPEN_OAUTH') isOAuthInProgress.current = true;
  };

  const handleExit = (eventBody: PlaidFields) => {
    reportLinkEvent({ event: 'EXIT', source: 'PLAID', eventBody, ...heldPortal });
    // The copy keeps later events from changing what the caller was given.
    onCancel({ ...exit });
  };

  const handleError = (report: PlaidFields | LinkFailure) => {
    logger.debug('handlePlaidError', report);
    // The portal's fields come last, so they win over fields of the same name in the report.
    onError?.({ ...report, ...describePortal(financialPortal) });
  };

  const handleConnected = (fields: PlaidFields) => {
    // The fields hold a token.
    logger.debug('onPlaidConnected');
    // This is never set back, so the spinner stays until the flow leaves the screen.
    setConnecting(true);
    // Failure is handled in the second argument of then, so an exception thrown by onSuccess isn't
    // reported as a failed link. It reaches the catch, as does one from onError, and is only
    // logged.
    connectInstitution(fields, config, props)
      .then(onSuccess, (error) => handleError(classifyConnectFailure(error)))
      .catch((error) => logger.error('the flow did not go on after a link', error));
  };

  /** A double tap on the page's last button reports an end twice, and an error may be followed by an exit. */
  const once = (handleEnd: (fields: PlaidFields) => void) => (fields: PlaidFields) => {
    if (hasEnded.current) return;
    // Set before the handler runs, and shared by the three endings, so an exit after an error is
    // dropped too.
    hasEnded.current = true;
    handleEnd(fields);
  };

  const handlers = new Map<string, (fields: PlaidFields) => void>([
    [HOSTNAME.EVENT, handleEvent],
    [HOSTNAME.EXIT, once(handleExit)],
    [HOSTNAME.ERROR, once(handleError)],
    [HOSTNAME.CONNECTED, once(handleConnected)],
  ]);

  const followPage = (url: string) => {
    // Being back on Plaid's page ends a bank's sign-in, whether or not the bank returned through
    // the redirect address.
    if (isAddressAt(PLAID_URL_BASE, url)) {
      isOAuthInProgress.current = false;
      setOutsidePlaid(false);
    } else if (isOAuthInProgress.current && isAddressAt(PLAID_OAUTH_REDIRECT_URL_BASE, url)) {
      // The redirect address counts only after OPEN_OAUTH. Clearing the flag lets one return be
      // taken per sign-in, and the stored address changes the uri, which brings the web view back
      // to Plaid.
      isOAuthInProgress.current = false;
      setReceivedRedirectUri(url);
    } else {
      setOutsidePlaid(true);
    }
  };

  const shouldLoad = ({ url = '' }: { url?: string }) => {
    const callback = parsePlaidCallback(url);
    if (!callback) {
      followPage(url);
      return true;
    }
    setOutsidePlaid(false);
    // A report with a host that has no handler is ignored, but it still isn't loaded.
    handlers.get(callback.host)?.(callback.fields);
    // The address is only a message; refusing it leaves the page where it is.
    return false;
  };

  // With the address on which a bank's own sign-in ended, Plaid goes on where it left off.
  const uri = generatePlaidLinkUri({ ...config, receivedRedirectUri });
  return { uri, shouldLoad, isOutsidePlaid, isLinkOpen, isConnecting };
};
