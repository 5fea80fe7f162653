/*
 * Edits a copy of one bill and, on saving, either stages it in the store or sends it as an update,
 * depending on `isNewBill`. The form starts from the given bill, else from the saved one found by
 * `billId`, else empty. The saved bill and the staged bills are kept as they were on the first
 * render, while the member's own bills are read live. Removing unstages a new bill at once, but
 * asks first for a saved one. Each way out calls a callback of the caller with this screen's
 * `containerId`.
 */
import { stageBill, unstageBill, updateBill } from 'auth-tools/actions/bills';
import { findBillById } from 'auth-tools/bills';
import { toDay } from 'auth-tools/days';
import { getMyBills, getStagedBills } from 'auth-tools/selectors';
import type { Bill } from 'auth-tools/types';
import { StyleSheet, View } from 'react-native';
import { ScreenConfig, useBackButtonPressed, useScreen } from 'shell/navigation';
import { DeleteLink } from '@/components/buttons/DeleteLink';
import { RaisedButtonFormSubmit, useForm, useSave } from '@/components/forms';
import { validateBillName } from '@/components/forms/validators';
import { useOnce } from '@/components/hooks';
import { ALERT_TYPE } from '@/constants/alerts';
import { openAlert } from '@/fsm/base';
import { t } from '@/i18n';
import { Buttons } from '@/navigation/buttons';
import { PageImpression } from '@/navigation/PageImpression';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useMember } from '@/store/useMember';
import { Metrics } from '@/theme';
import { BillIcon } from '../public/BillIcon';
import { trackBillsEnrollment } from '../trackBillsEnrollment';
import { BILL_DETAILS_FORM_FIELD_ORDER, BillDetailsFormFields } from './BillDetailsFormFields';
import {
  getBillFieldAnalytics,
  trackBillEdited,
  trackBillStaged,
  trackRemovalConfirmed,
  trackRemovePressed,
} from './billEditAnalytics';

/**
 * Receives the container of this screen, so that the caller knows which one to close. What it
 * returns is ignored.
 */
type Leave = (containerId: string) => unknown;

interface Props {
  /** Of a saved bill. */
  billId?: string;
  /** A suggested or staged bill; none for a blank one. */
  formData?: Bill | null;
  /** The bill is staged, not sent. */
  isNewBill?: boolean;
  /**
   * The default close button is hidden in either case, so with this set the top bar has neither of
   * the two.
   */
  hideCancelTopButton?: boolean;
  /**
   * Called for a saved bill only, once the member has confirmed. Without it, `onRemove` still runs
   * but no enrollment event follows.
   */
  deleteBill?: () => Promise<unknown>;
  onCancel: Leave;
  onSubmit: Leave;
  onRemove: Leave;
  onBackPress?: Leave;
}

/** The form of one bill, new or saved. Whoever opens it closes it. */
export function BillEditScreen({
  billId,
  formData: givenBill,
  isNewBill = false,
  hideCancelTopButton,
  deleteBill,
  onCancel,
  onSubmit,
  onRemove,
  onBackPress,
}: Props) {
  const dispatch = useAppDispatch();
  // `containerId` is for the callbacks that leave the screen, `screenId` for the category pickers
  // that return to it.
  const { containerId, screenId } = useScreen();
  const myBills = useMember(getMyBills);
  // As they were at first: once staged, a bill from scratch would clash with itself.
  const stagedBills = useOnce(useMember(getStagedBills));
  // Removed on another phone, it may leave the store while the member edits it.
  const savedBill = useOnce(billId ? findBillById(myBills, billId) : undefined);
  // Undefined when there is neither a given nor a saved bill. Spreading it into the initial form
  // data then gives an empty object.
  const original = givenBill ?? savedBill;
  // A blank bill has no id, and `remove` then has nothing to unstage.
  const id = billId ?? original?.id;
  const formName = isNewBill ? 'edit_staged_bill' : 'edit_existing_bill';

  const [{ Form, FormScrollView }, { formData, formActions, formMeta }] = useForm<Bill>();
  // Only an amount that is being typed can be null, and then the form is not valid.
  const bill = formData as Bill;

  const [save, isSaving] = useSave({
    send: async () => {
      // The bill repeats from the chosen day on.
      const dueDate = toDay(bill.next_due_date);
      // Both dates take the chosen day: a bill moved from the 3rd to the 15th gets the 15th as its
      // base and as its next due date. The form has no field for the base date, so it would
      // otherwise keep its old value.
      const edited = { ...bill, base_due_date: dueDate, next_due_date: dueDate };
      formActions.clearFocus();
      if (isNewBill) {
        // Only changes the store; the flow that opened the form reads the staged bills from there.
        // The early return matters, as the code for saved bills throws without a `billId`.
        dispatch(stageBill(edited));
        trackBillStaged(edited);
        return;
      }
      // Stops before an event or a request goes out. `savedBill` is missing when the id was not
      // among the member's bills on the first render.
      if (!billId || !savedBill) throw new Error('There is no bill to change');
      trackBillEdited(savedBill, edited);
      // `billId` comes last and overrides the id in the form data, so the update goes to the bill
      // that was opened. The await keeps `send` pending until the dispatch settles.
      await dispatch(updateBill({ bill: { ...edited, id: billId } }));
    },
    onSaved: () => onSubmit(containerId),
  });

  // Leaves the screen first and lets the deletion run on after it. `myBills` is the list of the
  // render in which the link was pressed, so it still counts the bill being removed: a length of 1
  // means that it was the last one and gives 'unenroll', a length of 3 gives
  // 'decrease_enrollment'.
  const removeSavedBill = () => {
    trackRemovalConfirmed(id);
    onRemove(containerId);
    deleteBill?.().then(
      () => trackBillsEnrollment(myBills?.length === 1 ? 'unenroll' : 'decrease_enrollment', [id]),
      // The deletion has its own toast.
      () => {},
    );
  };

  const remove = () => {
    trackRemovePressed(isNewBill);
    // Nothing else happens until the alert is confirmed; cancelling it leaves the form open with
    // its edits.
    if (!isNewBill) return askToRemove(removeSavedBill);
    if (id) dispatch(unstageBill(id));
    onRemove(containerId);
  };

  useBackButtonPressed(() => onBackPress?.(containerId));
  const cancelButton = { ...Buttons.cancelButton, onPress: () => onCancel(containerId) };

  // Submitting needs a category besides a valid form, because the category field has no validator
  // of its own. The remove link appears for a saved bill, but for a new one only if it is already
  // staged: a mere suggestion has nothing to take back.
  return (
    <PageImpression entityName={formName}>
      <ScreenConfig topBar={{ hideDefaultCloseButton: true, rightButton: hideCancelTopButton ? null : cancelButton }} />
      <Form
        formName={formName}
        initialFormData={{ ...original }}
        fieldOrder={BILL_DETAILS_FORM_FIELD_ORDER}
        fieldAnalytics={getBillFieldAnalytics(savedBill)}
        disableDefaultFieldAnalytics
      >
        <FormScrollView>
          <View style={styles.icon}>
            <BillIcon biller={original?.biller} isLargeSize />
          </View>
          <BillDetailsFormFields
            formData={bill}
            formActions={formActions}
            screenId={screenId}
            validateBillName={(name) => validateBillName(name, id, myBills, stagedBills)}
          />
          {(!isNewBill || original?.isStaged) && (
            <DeleteLink automationNodeName="RemoveBillLink" disabled={isSaving} onPress={remove}>
              {t('removeBill')}
            </DeleteLink>
          )}
        </FormScrollView>
        <RaisedButtonFormSubmit enabled={formMeta.isFormValid && !!bill.category} isLoading={isSaving} onPress={save}>
          {t(isNewBill ? 'add' : 'save')}
        </RaisedButtonFormSubmit>
      </Form>
    </PageImpression>
  );
}

/**
 * Declared below the component that uses it, which works because it is called on a press, long
 * after the module has loaded.
 */
const askToRemove = (onConfirm: () => void) =>
  openAlert({
    type: ALERT_TYPE.BILL_UPDATE_CONFIRMATION,
    title: t('removeBillAlertTitle'),
    message: t('removeBillAlertDescription'),
    buttons: [
      { text: t('cancel'), style: 'cancel' },
      { text: t('removeBillAlertConfirmCTA'), style: 'destructive', onPress: onConfirm },
    ],
  });

const styles = StyleSheet.create({
  icon: { alignItems: 'center', marginVertical: Metrics.SPACING_MEDIUM },
});
