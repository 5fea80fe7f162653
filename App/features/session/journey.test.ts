/*
 * Signs in on a simulated phone, turns on the PIN lock, then launches again and times how long the
 * lock dialog and the tabs take to come; the figures are printed, not checked.
 */
import { takePhone } from './testPhone';

const phone = takePhone();

it('loads', async () => {
  phone.launch();
  await phone.signIn('sam@quillhaven.test');
  console.info(phone.seen, phone.requests);
  const { updatePinCode, setPinLockEnabled } = require('@/store/actions');
  phone.app.getStore().dispatch(updatePinCode('1234'));
  phone.app.getStore().dispatch(setPinLockEnabled(true));
  await phone.rest(500);
  console.time('relaunch');
  phone.launch();
  console.timeLog('relaunch');
  await phone.until(() => !!phone.app.currentDialog());
  console.timeLog('relaunch');
  phone.app.currentDialog()?.answer('Pin');
  await phone.untilInTabs();
  console.timeEnd('relaunch');
  console.info(phone.seen, phone.requests);
});
