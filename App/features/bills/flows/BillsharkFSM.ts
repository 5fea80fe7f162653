/*
 * Takes a bill through four screens: an estimate of the savings, an explanation, a form with the
 * member's details and a confirmation. The first screen sets the provider, amount and biller in
 * the machine's data, and the later ones read them from there. The member's details come from the
 * store instead. The screens get their requests as callbacks that dispatch for them.
 */
import { createBillsharkAccount, getBillers, getSavingsEstimate, resetSavingsEstimate } from 'auth-tools/actions/bills';
import type { Biller } from 'auth-tools/types';
import { parsePhoneNumberWithoutCountryCode } from '@/formatters';
import { modal, NativeNavigationFSM } from '@/fsm/base';
import { extendFSM, FSM_TYPES } from '@/fsm/core';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import * as selectors from '@/store/selectors';
import type { RootState } from '@/store/state';

const { ExpectedSavings, HowItWorks, BillInfo, Confirmation } = ScreenConfigs.Billshark;

/**
 * All optional, as the flow can start without a bill. A provider or amount that is known
 * beforehand reaches the first screen as its starting value.
 */
interface BillToNegotiate {
  /** The biller's name. */
  provider?: string;
  /** Dollars a month. */
  billAmount?: number;
  biller?: Biller;
}

/**
 * The annotation gives the machine's data its type; a bare `{}` would not tell it which fields may
 * be set later.
 */
const NO_BILL: BillToNegotiate = {};

/**
 * Prefills the form. A phone number that can't be parsed becomes an empty string, while the other
 * details are passed on as the selectors return them.
 */
const getMemberDetails = (state: RootState) => ({
  firstName: selectors.getFirstName(state),
  lastName: selectors.getLastName(state),
  email: selectors.getEmailAddress(state),
  phoneNumber: parsePhoneNumberWithoutCountryCode(selectors.getPhoneNumber(state)) ?? '',
  birthdate: selectors.getGlobalBirthDate(state),
  street: selectors.getGlobalAddressLine1(state),
  unit: selectors.getGlobalAddressLine2(state),
  city: selectors.getGlobalAddressCity(state),
  addressState: selectors.getGlobalAddressState(state),
  zip: selectors.getGlobalAddressZipCode(state),
});

/** Hands a bill to the partner that negotiates it. Start it with `$fastForward()`. */
export class BillsharkFSM extends extendFSM(modal(NativeNavigationFSM), {
  type: FSM_TYPES.BILLSHARK,
  data: NO_BILL,
  mapStateToData: (state) => ({ memberDetails: getMemberDetails(state) }),
  states: {
    BILL_EXPECTED_SAVINGS: { canExitDuringFastForward: false },
    HOW_IT_WORKS: {},
    BILL_INFO: {},
    BILL_CONFIRMATION: {},
  },
  transitions: [
    { name: 'startBillshark', from: 'INITIALIZED', to: 'BILL_EXPECTED_SAVINGS' },
    { name: 'seeHowItWorks', from: 'BILL_EXPECTED_SAVINGS', to: 'HOW_IT_WORKS', allowBack: true },
    { name: 'submitBillInfo', from: 'HOW_IT_WORKS', to: 'BILL_INFO', allowBack: true },
    { name: 'confirmBill', from: 'BILL_INFO', to: 'BILL_CONFIRMATION' },
    { name: 'complete', from: 'BILL_CONFIRMATION', to: 'COMPLETE' },
  ],
}) {
  onEnterBillExpectedSavings() {
    return this.navigateForward(
      withProps(ExpectedSavings, {
        provider: this.data.provider,
        billAmount: this.data.billAmount,
        fetchBillers: () => this.dispatch(getBillers()),
        getSavingsEstimate: (billerId, billAmount) => this.dispatch(getSavingsEstimate({ billerId, billAmount })),
        resetSavingsEstimate: () => this.dispatch(resetSavingsEstimate()),
        submit: (provider, billAmount, biller) => {
          // Has to come before the transition, because the next state reads `biller` from the data
          // as it opens its screen.
          this.setData({ provider, billAmount, biller });
          this.$seeHowItWorks();
        },
      }),
    );
  }

  onEnterHowItWorks() {
    return this.navigateForward(
      withProps(HowItWorks, { biller: this.data.biller, submit: () => this.$submitBillInfo() }),
    );
  }

  onEnterBillInfo() {
    const { memberDetails, biller, billAmount } = this.data;
    // The form starts with the member's details and the bill side by side. It gets the result of
    // the dispatch back, and the flow moves on only when the screen calls `onSubmit`.
    return this.navigateForward(
      withProps(BillInfo, {
        formData: { ...memberDetails, biller, billAmount },
        createBillsharkAccount: (account) => this.dispatch(createBillsharkAccount(account)),
        onSubmit: () => this.$confirmBill(),
      }),
    );
  }

  /**
   * The transition to this state doesn't allow going back, unlike the two before it, so the member
   * can't return from here to the form.
   */
  onEnterBillConfirmation() {
    return this.navigateForward(withProps(Confirmation, { biller: this.data.biller, submit: () => this.$complete() }));
  }
}
