import { modalPush } from '@/fsm/base';
import { BaseBillsHowItWorksFSM } from './BaseBillsHowItWorksFSM';

/** The bills explainer as the last step of adding bills. */
export class ModalPushBillsHowItWorksFSM extends modalPush(BaseBillsHowItWorksFSM) {}
