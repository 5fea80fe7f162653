/*
 * Renders one bank connection from a small view description: an optional problem text, an optional
 * button and a link. The description is looked up by the portal's error message, or is the
 * standard one when there is no error. Its button and link name an action, and this component maps
 * that name to a handler.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { AppText } from '@/components/text/AppText';
import { TitleSubtitleView } from '@/components/text/TitleSubtitleView';
import { ALERT_TYPE } from '@/constants/alerts';
import { t } from '@/i18n';
import { DesignTokens, Fonts } from '@/theme';
import type { LinkingPortal } from '../linkingRecords';
import { confirmUnlink } from '../shared/confirmUnlink';
import {
  FDPManageProviderAccountHeader,
  type ProviderAccountHeaderProps,
} from '../shared/FDPManageProviderAccountHeader';
import { PortalResultLayout } from '../shared/PortalResultLayout';
import { FDPManageAuthenticatedProviderAccount, getViewOfError } from './portalViews';

interface Props extends ProviderAccountHeaderProps {
  financialPortal: LinkingPortal;
  /** Comes when the member has confirmed it. */
  onDelete: () => void;
  onRelink: () => void;
  onDismiss: () => void;
}

/** A linked bank: how it is doing, and what the member can do about that. */
export function FDPManageProviderAccount({ onDelete, onRelink, onDismiss, ...header }: Props) {
  // The header props stay together in one object, because the header below gets them whole; only
  // the three handlers are taken out.
  const { financialPortal: portal, accountIsInError, accountIsLinking, accountIsDeleting } = header;
  // The flag decides, not the message: a portal with an error message but without accountIsInError
  // gets the standard view.
  const { problem, button, link } = accountIsInError
    ? getViewOfError(portal.errorMessage)
    : FDPManageAuthenticatedProviderAccount;
  // The keys must match the action names used in the view descriptions, or a control would have no
  // handler.
  const actions = {
    relink: onRelink,
    dismiss: onDismiss,
    // Goes through the confirmation first, so onDelete never runs straight from a press.
    unlink: () =>
      confirmUnlink({
        type: ALERT_TYPE.ACCOUNT_AGGREGATION_REMOVE_ACCOUNT,
        name: portal.marketplaceInstitution?.name,
        onConfirm: onDelete,
      }),
  };

  // While the account is being deleted both controls are disabled, whichever actions they carry.
  // The text that all is well needs all three to be absent: a problem, a linking and a deletion.
  return (
    <PortalResultLayout
      actions={
        <>
          {button && (
            <Button enabled={!accountIsDeleting} onPress={actions[button.action]}>
              {button.text}
            </Button>
          )}
          <Link disabled={accountIsDeleting} onPress={actions[link.action]}>
            {link.text}
          </Link>
        </>
      }
    >
      <FDPManageProviderAccountHeader {...header} />
      {problem && <TitleSubtitleView {...problem} />}
      {!problem && !accountIsLinking && !accountIsDeleting && (
        <AppText style={styles.allGood}>{t('FDPManageAuthenticatedProviderAccountDetails')}</AppText>
      )}
    </PortalResultLayout>
  );
}

const styles = StyleSheet.create({
  allGood: { ...Fonts.style.body, color: DesignTokens.colors['neutral-darkest'], textAlign: 'center' },
});
