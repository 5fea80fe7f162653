/*
 * Shows why a link failed, under the bank's name if a portal is known, with one button to confirm.
 * The exported screens differ only in their texts; `LinkError` does the rest.
 */
import type { ComponentProps } from 'react';
import { Button } from '@/components/buttons/Button';
import { t } from '@/i18n';
import { PageImpression } from '@/navigation/PageImpression';
import { NoAccountsErrorSubtitle } from '../shared/NoAccountsErrorSubtitle';
import { PortalResult } from './PortalResult';

interface Props {
  financialPortalId?: string;
  onConfirm: () => void;
}

/**
 * Typed from `PortalResult`, so a subtitle may be an element as well as text.
 */
type Message = Pick<ComponentProps<typeof PortalResult>, 'title' | 'subtitle'> & { button?: string };

function LinkError({
  financialPortalId,
  onConfirm,
  button = t('FDPLinkFlowErrorConfirmation'),
  ...message
}: Props & Message) {
  // The callback ignores the institution it is offered, so the page impression is there from the
  // first render and never names the bank.
  return (
    <PortalResult
      {...message}
      portalId={financialPortalId}
      withImpression={(content) => <PageImpression>{content}</PageImpression>}
    >
      <Button automationNodeName="ConfirmButton" onPress={onConfirm}>
        {button}
      </Button>
    </PortalResult>
  );
}

export const TryAgainLaterErrorScreen = (props: Props) => (
  <LinkError {...props} title={t('tryAgainLaterErrorTitle')} subtitle={t('tryAgainLaterErrorSubtitle')} />
);

export const InstitutionNotSupportedErrorScreen = (props: Props) => (
  <LinkError
    {...props}
    title={t('institutionNotSupportedErrorTitle')}
    subtitle={t('institutionNotSupportedErrorSubtitle')}
  />
);

export const MFANotSupportedErrorScreen = (props: Props) => (
  <LinkError {...props} title={t('MFANotSupportedErrorTitle')} subtitle={t('MFANotSupportedErrorSubtitle')} />
);

/**
 * Outside onboarding `button` is passed as undefined, which makes `LinkError` use its default
 * label; null would not. `isOnboarding` is taken out here so that it isn't handed on with the
 * other props.
 */
export const NoAccountsErrorScreen = ({ isOnboarding, ...props }: Props & { isOnboarding?: boolean }) => (
  <LinkError
    {...props}
    title={t('NoAccountsErrorTitle')}
    subtitle={<NoAccountsErrorSubtitle />}
    button={isOnboarding ? t('FDPLinkFlowLinkDifferentAccount') : undefined}
  />
);
