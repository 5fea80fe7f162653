/*
 * Registers the changes that a member makes in the settings: notifications, name, earnings, e-mail
 * address and password. All of them start at the same link and go on to a page of their own in
 * prepare, so that send is left with the press that saves.
 */
import { PASSWORD, press } from '../../steps/basics';
import { change } from '../change';
import { enter } from '../fields';

change('e-mails are turned off', {
  link: 'settings',
  prepare: (page) => press(page, 'Notifications'),
  // More than one switch may match this name, and the last is meant. It must still be on, so
  // pressing again can't turn the e-mails back on.
  send: (page) => page.getByRole('switch', { name: 'Marketing', exact: true, checked: true }).last().click(),
});

change('the member gets another name', {
  link: 'settings',
  prepare: async (page) => {
    await press(page, 'Basic info');
    await enter(page, { 'Last name': 'Okafor-Lee' });
  },
  send: 'Save',
});

change('the member enters what they earn', {
  link: 'settings',
  prepare: async (page) => {
    await press(page, 'Basic info');
    await enter(page, { 'Annual income': '90000', 'Monthly take-home pay': '5800' });
  },
  send: 'Save',
});

change('the member gets another e-mail address', {
  link: 'settings',
  prepare: async (page, { email }) => {
    await press(page, 'Basic info');
    await page.getByRole('button', { name: 'Edit' }).first().click();
    await enter(page, { 'New email address': `new.${email}`, 'Quillhaven password': PASSWORD });
  },
  send: async (page) => {
    // With the address saved, the letter to it may have failed.
    const resend = page.getByText('Resend email');
    // What to press is decided at each press, because a first try may have left either button on
    // the screen.
    await ((await resend.isVisible()) ? resend.click() : press(page, 'Save'));
  },
});

change('the member gets another password', {
  link: 'settings',
  prepare: async (page) => {
    await press(page, 'Password');
    // From here on PASSWORD is no longer this member's password. The change of address types it
    // too, so it has to come first if one member makes both.
    await enter(page, { 'Current password': PASSWORD, 'New password': 'Quillhaven2' });
  },
  send: 'Change',
});
