import { createNamedLogger } from '@/boot/logging';
import { ANTI_FRAUD_DECISIONS } from '@/constants/antiFraud';
import { NativeNavigationFSM } from '../base';
import { extendFSM } from '../core';
import { AntiFraudSmsFSM } from './AntiFraudSmsFSM';
import { getAntiFraudErrorType, getIsAntiFraudError } from './antiFraud';

type Context = Record<string, unknown>;

const logger = createNamedLogger('fsm/anti-fraud-verification');

/**
 * Makes a request that the identity service may refuse until the member has proved to own their phone. Start it with
 * `$attemptAntiFraudVerification()` and wait for its end: COMPLETE, DENY, or ERROR when the callback failed or nobody
 * knows what went wrong.
 */
export class AntiFraudVerificationFSM extends extendFSM(NativeNavigationFSM, {
  type: 'AntiFraudVerification',
  data: {
    /** May run several times; what it learns can stay in the context. */
    resumableRequest: undefined as ((context: Context) => Promise<unknown>) | undefined,
    /** Runs after the request has succeeded, and tells the member itself when it fails. */
    callback: undefined as ((result: unknown, context: Context) => unknown) | undefined,
    antiFraudSmsFSMClass: AntiFraudSmsFSM,
  },
  states: { ATTEMPT_VERIFICATION: {}, SMS_VERIFICATION: {}, DENY: {}, ERROR: { active: false } },
  transitions: [
    {
      name: 'attemptAntiFraudVerification',
      from: ['INITIALIZED', 'SMS_VERIFICATION'],
      to: 'ATTEMPT_VERIFICATION',
    },
    { name: 'startSmsVerification', from: ['ATTEMPT_VERIFICATION', 'SMS_VERIFICATION'], to: 'SMS_VERIFICATION' },
    { name: 'returnError', from: ['ATTEMPT_VERIFICATION', 'SMS_VERIFICATION'], to: 'ERROR' },
    { name: 'denyRequest', from: ['ATTEMPT_VERIFICATION', 'SMS_VERIFICATION'], to: 'DENY' },
    { name: 'complete', from: ['ATTEMPT_VERIFICATION', 'SMS_VERIFICATION'], to: 'COMPLETE' },
  ],
}) {
  private readonly attemptVerificationContext: Context = {};
  private smsFSM?: AntiFraudSmsFSM;

  override initialize() {
    const Sms: unknown = this.data.antiFraudSmsFSMClass;
    if (!(typeof Sms === 'function' && (Sms === AntiFraudSmsFSM || Sms.prototype instanceof AntiFraudSmsFSM))) {
      const name = typeof Sms === 'function' ? Sms.name : Sms;
      throw new Error(`Specified prop antiFraudSmsFSMClass: ${name} is not an instance of AntiFraudSmsFSM`);
    }
    super.initialize();
  }

  onEnterAttemptVerification() {
    return this.attemptVerification();
  }

  async onEnterSmsVerification() {
    if (!this.smsFSM) {
      const attemptVerification = () => this.attemptVerification();
      this.smsFSM = this.embed(this.data.antiFraudSmsFSMClass, { attemptVerification });
      await this.smsFSM.$fastForward();
    } else {
      // The refused attempt came from the step itself, which ends once it has told its screen.
      const { COMPLETE, VERIFY_CODE } = this.smsFSM.getStates();
      if ((await this.smsFSM.whileActive()) === COMPLETE) await this.smsFSM.$rewind(VERIFY_CODE);
    }
    await this.smsFSM.whileActive();
  }

  onEnterDeny(): unknown {
    return undefined;
  }

  /** Moves the flow on by itself; fails only for the phone step, whose screen has to know. */
  private async attemptVerification() {
    const isFirstAttempt = this.isInState(this.getStates().ATTEMPT_VERIFICATION);
    let result: unknown;
    try {
      result = await this.data.resumableRequest?.(this.attemptVerificationContext);
    } catch (failure) {
      this.followDecision(failure, isFirstAttempt);
      if (isFirstAttempt) return;
      throw failure;
    }
    try {
      await this.data.callback?.(result, this.attemptVerificationContext);
    } catch {
      this.$returnError();
      return;
    }
    this.$complete();
  }

  private followDecision(failure: unknown, isFirstAttempt: boolean) {
    const decision = getAntiFraudErrorType(failure);
    if (!getIsAntiFraudError(failure)) {
      logger.error('AntiFraudVerificationFSM caught a non-Anti-Fraud error:', failure);
    } else if (decision === ANTI_FRAUD_DECISIONS.REQUIRES_PHONE_VERIFICATION) {
      this.$startSmsVerification();
      return;
    } else if (decision === ANTI_FRAUD_DECISIONS.DENY) {
      this.$denyRequest();
      return;
    } else {
      logger.error(`AntiFraudVerificationFSM: encountered unknown anti-fraud error type ${decision}`);
    }
    // Nobody else would end the flow, and somebody waits for it.
    if (isFirstAttempt) this.$returnError();
  }
}
