/*
 * Lists the member's credit accounts as an accordion, open ones first and closed ones on request.
 * A press on a badge in an account's history travels up through explain, which stores the code and
 * opens the one dialog that serves all the accounts. The parent hears which view opened and when
 * the closed accounts are hidden again. If the member has no accounts of either kind, an empty
 * table takes the place of all this.
 */
import { getAccounts } from 'auth-tools/selectors';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { ListItemSeparator } from '@/components/cells/ListItemSeparator';
import { useWrappingRow } from '@/components/hooks';
import { Ionicons } from '@/components/images/Ionicons';
import { QHImage } from '@/components/images/QHImage';
import { Accordion } from '@/components/layout/Accordion';
import type { ModalHandle } from '@/components/overlays/Modal';
import { AppText } from '@/components/text/AppText';
import { genericBank } from '@/Images/institutions';
import { t } from '@/i18n';
import { useMember } from '@/store/useMember';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { creditStyles } from '../shared/creditStyles';
import { AccountHistory } from './AccountHistory';
import { ColumnTitles, EmptyTable } from './CreditReportTable';
import { PaymentCodeModal } from './PaymentCodeModal';

const { colors } = DesignTokens;

/**
 * Taken from the selector's open accounts, so the type follows the selector; closed accounts pass
 * through the same header and details and must fit it too.
 */
type Account = ReturnType<typeof getAccounts>['open'][number];

interface Props {
  /** Hears the view of an account that opens, and nothing for one that closes. */
  onAccountChange: (view?: View | null) => void;
  onHideClosed: () => void;
}

export function ReportAccounts({ onAccountChange, onHideClosed }: Props) {
  const { open, closed } = useMember(getAccounts);
  const [showClosedAccounts, setShowClosedAccounts] = useState(false);
  // Undefined until a badge is first pressed; the modal's default turns that into '', which has no
  // explanation.
  const [paymentStatus, setPaymentStatus] = useState<string>();
  const modal = useRef<ModalHandle>(null);
  // This return has to stay below the hooks, since React needs the same hooks to run at each
  // render, with accounts or without.
  if (open.length + closed.length === 0) return <EmptyTable text={t('emptyAccounts')} />;

  // Sets the code and toggles the dialog in one press, so that the dialog has the explanation of
  // the pressed badge when it is drawn.
  const explain = (code: string) => {
    setPaymentStatus(code);
    modal.current?.toggleOpen();
  };
  const toggleClosedAccounts = () => {
    setShowClosedAccounts(!showClosedAccounts);
    // Still the value of this render, from before the setter: true means that the list was showing
    // closed accounts and is now hiding them. Showing them tells the parent nothing.
    if (showClosedAccounts) onHideClosed();
  };
  // Closed accounts are added at the end, so the open ones keep their indexes when the list grows
  // or shrinks. With 3 open and 2 closed, the closed ones take indexes 3 and 4.
  const sections = (showClosedAccounts ? [...open, ...closed] : open).map((account) => ({
    header: <AccountHeader account={account} />,
    // A function, so the details and the history are built when the accordion calls for them and
    // not along with the list.
    content: () => (
      <>
        <DetailsTable rows={account.detailsTable} />
        <AccountHistory history={account.history} onBadgePress={explain} />
      </>
    ),
  }));

  return (
    <>
      <ColumnTitles titles={[t('name'), t('balance')]} />
      <PaymentCodeModal ref={modal} status={paymentStatus} />
      <Accordion sections={sections} onSectionChange={(_section, _index, view) => onAccountChange(view)} />
      <ListItemSeparator />
      {closed.length > 0 && (
        <Touchable style={styles.toggle} onPress={toggleClosedAccounts}>
          <AppText style={[Fonts.style.bodySmall, ApplicationStyles.link]}>
            {t(showClosedAccounts ? 'hideClosedAccounts' : 'showClosedAccounts')}
          </AppText>
          <Ionicons
            name={showClosedAccounts ? 'chevron-down' : 'chevron-up'}
            size={Metrics.icons.tiny}
            color={colors['neutral-light']}
          />
        </Touchable>
      )}
    </>
  );
}

/**
 * The wrapping styles come last in their arrays and so win over the row's own. Without a lastFour
 * the name stands alone, with no empty brackets: 'Loan (4412)' or 'Loan'.
 */
const AccountHeader = ({ account: { name, lastFour, annotation, balance } }: { account: Account }) => {
  const wrapping = useWrappingRow();
  return (
    <View style={[styles.header, wrapping.row]}>
      <QHImage source={genericBank} style={styles.logo} />
      <View style={[ApplicationStyles.flex1, wrapping.text]}>
        <AppText style={creditStyles.small}>
          {name}
          {lastFour ? ` (${lastFour})` : null}
        </AppText>
        <AppText style={creditStyles.fine}>{annotation}</AppText>
      </View>
      <AppText style={[creditStyles.small, styles.balance]}>{balance}</AppText>
    </View>
  );
};

/**
 * Flattens the rows into one list and lets the half-width cells wrap, two to a line: [[a, b], [c]]
 * puts a and b side by side and c below. Titles are the keys, so they have to differ within an
 * account.
 */
const DetailsTable = ({ rows }: { rows: Account['detailsTable'] }) => (
  <View style={styles.details}>
    {rows.flat().map(({ title, detail }) => (
      <View key={title} style={styles.detail}>
        <AppText style={creditStyles.fine}>{title}</AppText>
        <AppText style={creditStyles.body}>{detail}</AppText>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  header: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: Metrics.SPACING_SMALL,
    marginEnd: Metrics.SPACING_XXS,
  },
  logo: { width: Metrics.icons.small, height: Metrics.icons.small },
  balance: { marginStart: 'auto' },
  details: { flexDirection: 'row', flexWrap: 'wrap', rowGap: Metrics.SPACING_SMALL },
  detail: { width: '50%' },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.SPACING_XXS,
    padding: Metrics.SPACING_MEDIUM,
  },
});
