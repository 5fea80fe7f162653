/*
 * Warns the member that relinking a bank through Plaid can lose data, and lets them continue or
 * put it off. Both choices are tracked and then handed to the caller's callbacks; where a callback
 * is missing, the screen simply leaves. The link to the support page has no part in that choice.
 */
import { trackInteraction } from '@/analytics/trackInteraction';
import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { TitleSubtitleView } from '@/components/text/TitleSubtitleView';
import { t } from '@/i18n';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { useNavigate } from '@/navigation/useNavigate';
import { QH_SUPPORT_URLS } from '@/sdk/links';
import type { LinkingInstitution } from '../linkingRecords';
import { PortalHeader } from '../shared/PortalHeader';
import { PortalResultLayout } from '../shared/PortalResultLayout';
import { TextEndingInLink } from '../shared/TextEndingInLink';

interface Props {
  marketplaceInstitution?: LinkingInstitution | null;
  /**
   * Both callbacks are optional, so the screen also works when it is opened outside a flow.
   */
  onConfirm?: () => void;
  onCancel?: () => void;
}

export function MigrateLostDataWarningScreen({ marketplaceInstitution, onConfirm, onCancel }: Props) {
  const leave = useLeaveScreen();
  const { openPage } = useNavigate();
  // Builds a press handler. A default parameter also applies to an explicit undefined, so
  // `tracked('exit_relinking', undefined)` gives a handler that tracks and then calls `leave`.
  const tracked =
    (entityName: string, act: () => void = leave) =>
    () => {
      // Tracked first, since the action may take the screen away.
      trackInteraction({ entity_name: entityName, action: 'navigate' });
      act();
    };

  return (
    <PortalResultLayout
      actions={
        <>
          <Button automationNodeName="ConfirmButton" onPress={tracked('continue_relinking', onConfirm)}>
            {t('continue')}
          </Button>
          <Link onPress={tracked('exit_relinking', onCancel)}>{t('maybeLater')}</Link>
        </>
      }
    >
      <PortalHeader financialPortal={{ marketplaceInstitution }} />
      <TitleSubtitleView
        title={t('migrateYodleeToPlaidLostDataTitle')}
        subtitle={
          <TextEndingInLink
            text={t('migrateYodleeToPlaidLostDataSubtitle')}
            link={t('learnMore')}
            linkNodeName="LearnMoreLink"
            onPress={() => openPage(QH_SUPPORT_URLS.YODLEE_TO_PLAID_MIGRATION_LOST_DATA_DISCLAIMER)}
          />
        }
      />
    </PortalResultLayout>
  );
}
