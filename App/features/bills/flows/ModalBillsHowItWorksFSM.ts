import { modal } from '@/fsm/base';
import { BaseBillsHowItWorksFSM } from './BaseBillsHowItWorksFSM';

/** The bills explainer in a modal of its own. Start it with `$start()`. */
export class ModalBillsHowItWorksFSM extends modal(BaseBillsHowItWorksFSM) {}
