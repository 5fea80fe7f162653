import { setConsoleForwarder } from '@/boot/logging';
import { EVENT_LEVEL, EVENT_TYPE } from './constants';
import { eventLog } from './eventLog';

/** What the client logs of its own work would make it work again. */
const OWN_TAGS = /^\[(Tapir|NativeModules\/eventlog|tooling-)/;

/** Shows the app's log lines in the tool as well. */
export const consoleForwarding = {
  setEnabled(isEnabled: boolean) {
    if (!isEnabled) return setConsoleForwarder(undefined);
    setConsoleForwarder((level, tag, values) => {
      if (OWN_TAGS.test(tag)) return;
      const eventLevel = level === 'log' ? EVENT_LEVEL.INFO : level;
      eventLog.send({ type: EVENT_TYPE.CONSOLE, level: eventLevel, data: { tag, values } });
    });
  },
};
