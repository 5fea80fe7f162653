/*
 * Lists the accounts of the old portal, each marked as carried over or lost, and asks whether to
 * go on with the move. Confirming runs `onConfirm` through `useSave`, which also supplies the
 * loading state. The close button, the back key and the link at the bottom all open the same
 * prompt, and `onCancel` is called only from there.
 */
import { FlatList, StyleSheet } from 'react-native';
import { ScreenConfig } from 'shell/navigation';
import { trackInteraction } from '@/analytics/trackInteraction';
import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { useSave } from '@/components/forms';
import { LoadFailureMessage } from '@/components/LoadableScreen/LoadFailure';
import { SafeArea } from '@/components/layout/SafeArea';
import { TitleSubtitleView } from '@/components/text/TitleSubtitleView';
import { openAlert } from '@/fsm/base';
import { t } from '@/i18n';
import { Buttons } from '@/navigation/buttons';
import { useNavigate } from '@/navigation/useNavigate';
import { QH_SUPPORT_URLS } from '@/sdk/links';
import { Metrics } from '@/theme';
import type { LinkingPortal } from '../linkingRecords';
import { PortalHeader } from '../shared/PortalHeader';
import { TextEndingInLink } from '../shared/TextEndingInLink';
import { AccountMigrationRow } from './AccountMigrationRow';
import { countLostAccounts, isCarriedOver } from './accountsMapping';

interface Props {
  /** The portal that is replaced. Missing when a link has opened the screen; the flow always has one. */
  financialPortal?: LinkingPortal | null;
  /**
   * Returns a promise so that `useSave` can tell how long the move is under way.
   */
  onConfirm: () => Promise<unknown>;
  onCancel: () => void;
}

/** A move to Plaid would cost the member some accounts: these. */
export function MigrationConfirmationScreen({ financialPortal: portal, onConfirm, onCancel }: Props) {
  // Stands above the early return because hooks must run in the same order on every render.
  const [confirm, isLoading] = useSave({ send: onConfirm });
  if (!portal) return <LoadFailureMessage />;

  // Given to `ScreenConfig` below for both the close button and the back key, so that it replaces
  // the handlers the flow has set. Otherwise either of them could end the flow without a question.
  const askToCancel = () => openCancelPrompt(onCancel);
  return (
    <SafeArea vertical={Metrics.SPACING_MEDIUM}>
      <ScreenConfig
        topBar={{ rightButton: { ...Buttons.dismissModalFSM, onPress: askToCancel } }}
        overrideBackPress={askToCancel}
      />
      <FlatList
        data={portal.accounts}
        keyExtractor={({ id }) => id}
        contentContainerStyle={styles.list}
        ListHeaderComponent={<Explanation portal={portal} />}
        renderItem={({ item }) => <AccountMigrationRow account={item} isMigrated={isCarriedOver(portal, item.id)} />}
      />
      <Button
        automationNodeName="ConfirmButton"
        isLoading={isLoading}
        onPress={() => {
          trackInteraction({ entity_name: 'confirm_relinking', action: 'navigate' });
          confirm();
        }}
      >
        {t('migrateYodleeToPlaidConfirmationButton')}
      </Button>
      <Link
        disabled={isLoading}
        style={styles.cancel}
        onPress={() => {
          // Tapping the link cancels nothing yet, so the event records the wish to leave and not
          // the decision.
          askToCancel();
          trackInteraction({ entity_name: 'exit_relinking', action: 'navigate' });
        }}
      >
        {t('migrateYodleeToPlaidConfirmationCancelLink')}
      </Link>
    </SafeArea>
  );
}

function Explanation({ portal }: { portal: LinkingPortal }) {
  const { openPage } = useNavigate();
  // With a mapping of `{ a: 'n1', b: null }`, one account is lost and the word is `One`; with two
  // or more it is `Multiple`. The word becomes part of both translation keys below, so renaming
  // those keys means changing it here too.
  const lost = countLostAccounts(portal) > 1 ? 'Multiple' : 'One';
  return (
    <>
      <PortalHeader financialPortal={portal} />
      <TitleSubtitleView
        title={t('migrateYodleeToPlaidConfirmationTitle')}
        subtitle={
          <TextEndingInLink
            text={t(`migrateYodleeToPlaidConfirmation${lost}MissingTitlePart1`)}
            link={t(`migrateYodleeToPlaidConfirmation${lost}MissingTitlePart2`)}
            onPress={() => openPage(QH_SUPPORT_URLS.YODLEE_TO_PLAID_MIGRATION_MISMATCHED_ACCOUNTS)}
          />
        }
      />
    </>
  );
}

/**
 * Only the destructive button calls `onCancel`, wrapped so that it gets no arguments. The other
 * has no handler: it closes the alert and leaves the member on the screen.
 */
const openCancelPrompt = (onCancel: () => void) =>
  openAlert({
    type: 'confirmMigrationAlert',
    title: t('migrateYodleeToPlaidConfirmationAlertTitle'),
    message: t('migrateYodleeToPlaidConfirmationAlertBody'),
    buttons: [
      { text: t('migrateYodleeToPlaidConfirmationAlertCancel'), style: 'destructive', onPress: () => onCancel() },
      { text: t('migrateYodleeToPlaidConfirmationAlertResume'), style: 'cancel' },
    ],
  });

/**
 * The side padding is applied to the list's content, so the rows are inset while the scrolling
 * area keeps its full width.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: Metrics.SPACING_MEDIUM },
  cancel: { marginBottom: Metrics.SPACING_XS },
});
