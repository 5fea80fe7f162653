import { QHDebug as native } from 'shell/modules/QHDebug';

export const QHDebug = native;
