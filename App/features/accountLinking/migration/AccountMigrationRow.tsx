/*
 * Shows one account in the list of a move to Plaid, with a green check if it is carried over and a
 * red mark if not. The caller decides which, and the row only picks the matching set of text, icon
 * and colour.
 */
import { Cell } from '@/components/cells/Cell';
import { QHImage } from '@/components/images/QHImage';
import { check, errorMark } from '@/Images/globalIcons';
import { t } from '@/i18n';
import { DesignTokens, Metrics } from '@/theme';
import type { LinkingAccount } from '../linkingRecords';
import { getAccountDisplayName } from '../public/accountDisplay';

const SIZE = Metrics.icons.small;

/**
 * `as const` keeps `text` a literal type instead of a plain string, so it can be checked as a
 * translation key.
 */
const SUPPORTED = {
  text: 'financialAccountMigrationSupported',
  icon: check,
  iconName: 'SupportedIcon',
  tintColor: DesignTokens.colors.green,
} as const;

const UNSUPPORTED = {
  text: 'financialAccountMigrationNotSupported',
  icon: errorMark,
  iconName: 'UnsupportedIcon',
  tintColor: DesignTokens.colors.red,
} as const;

export function AccountMigrationRow({ account, isMigrated }: { account: LinkingAccount; isMigrated: boolean }) {
  // The icon's name is joined with the account id below, which tells the rows apart in automation.
  const { text, icon, iconName, tintColor } = isMigrated ? SUPPORTED : UNSUPPORTED;
  return (
    <Cell
      title={getAccountDisplayName(account)}
      subtitle={t(text)}
      leftComponent={
        <QHImage
          automationNodeName={`${iconName}-${account.id}`}
          source={icon}
          style={{ width: SIZE, height: SIZE, tintColor }}
        />
      }
    />
  );
}
