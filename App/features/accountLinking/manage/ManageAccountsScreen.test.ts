/*
 * Drives the linked-accounts screens through the whole app against a sandbox, and checks what the
 * member sees while a bank or the credit bureau is unlinked, moved or repaired. The tests open the
 * list with `begin`, which also returns the sandbox's own record of the member, and then tap
 * through by visible text. Trouble with the server is set up with `addFault` ahead of the tap that
 * runs into it.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { readYodleeProfile } from 'auth-tools/actions';
import { institutionNamed } from 'sandbox/catalog/institutions';
import { addFault, clearFaults } from 'sandbox/faults';
import { findMember } from 'sandbox/members/directory';
import { finishMigration, startMigration } from 'sandbox/members/links';
import { Navigation } from 'shell/navigation';
import { getStore } from '@/boot/getStore';
import { getApolloClient } from '@/graphql/client';
import { GetFinancialPortalByIdFromPlaidFsmDocument } from '@/graphql/generated/operations';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import { takeApp } from '@/testing/takeApp';

jest.mock('shell/navigation/host/motion');

const app = takeApp();
const { ManageAccounts, ManagePortal } = ScreenConfigs.FinancialData;

/**
 * Throws when the sandbox has no such member, so a mistyped address fails here and not in a later
 * step.
 */
const begin = async (email: string) => {
  await app.open(ManageAccounts, email);
  const member = findMember(email);
  if (!member) throw new Error(`There is no ${email}`);
  return member;
};
/**
 * Two taps, because the first only opens the question that the second answers.
 */
const unlink = async () => {
  await app.press('Unlink account');
  await app.press('Yes, unlink');
};

it('removes a bank once, and shows it as linked again when that has failed', async () => {
  await begin('sam@quillhaven.test');
  await app.press(/First Harbor Bank/);
  // The 300 ms delay holds the request open, so that the progress text and the disabled button can
  // be seen before the 400 arrives.
  addFault({ match: 'DeleteFinancialPortal', times: 2, status: 400, delayMs: 300 });
  await unlink();
  await app.see('Hang on, removing this account...');
  expect(screen.getByRole('button', { name: 'Unlink account' })).toBeDisabled();
  await app.see('All good. Your account is linked.');
});

it('leaves a bank whose removal seemed to have failed, once it turns out to be gone', async () => {
  await begin('sam+gone@quillhaven.test');
  await app.press(/First Harbor Bank/);
  // The connection drops after the server has done its work: the app gets an error although the
  // bank is gone. With 99 uses, a repeated request meets the same fault.
  addFault({ match: 'DeleteFinancialPortal', disconnect: true, afterwards: true, times: 99 });
  await unlink();
  await app.see('Link another account');
  // The fault still has uses left, so it is lifted before the next test.
  clearFaults();
});

it('unlinks the portal that has replaced the one it was opened with', async () => {
  const member = await begin('sam+moved@quillhaven.test');
  // Taken before the move, since the query below needs the id that the screen was opened with.
  const [old] = member.money.portals;
  await app.press(/First Harbor Bank/);
  await act(async () => {
    startMigration(member.money, old, institutionNamed('Copperfield Bank'));
    await getApolloClient().query({
      query: GetFinancialPortalByIdFromPlaidFsmDocument,
      variables: { financialPortalId: old.id },
    });
  });
  // Finished only after the query, which had to read the old portal while it was still there to
  // name its successor.
  finishMigration(member, old, true);
  await act(async () => void (await getStore().dispatch(readYodleeProfile())));

  await unlink();
  await app.see('Link another account');
  // Copperfield Bank must be missing too: that shows the removal reached the successor and not
  // just the old id.
  expect(member.money.portals.map(({ marketplaceInstitution }) => marketplaceInstitution.name)).toEqual([
    'Juniper Credit Union',
  ]);
});

// Both ways of showing the screen are tried because a repair opens its own modal from a pushed
// screen, but continues inside the modal of a presented one.
it.each(['push', 'present'] as const)('starts a repair from a bank shown by %s, and returns to it', async (show) => {
  const { money } = await begin('relink@quillhaven.test');
  const portal = withProps(ManagePortal, { financialPortalId: money.portals[2].id });
  await act(async () => void (await Navigation[show](Navigation.getFrontContainerId() ?? '', portal)));
  await app.press(/^relink account$/i);
  await app.see('There was an issue with your login info');
  await app.press(/^relink account$/i);
  await screen.findByTestId('PlaidLinkScreen');
  await app.press('Back');
  await app.see("Let's relink this account");
});

it.each(['push', 'present'] as const)('leaves a bank shown by %s, once its repair has unlinked it', async (show) => {
  // Each run unlinks a bank, so each way of showing it has a member of its own.
  const { money } = await begin(`relink+${show}@quillhaven.test`);
  const portal = withProps(ManagePortal, { financialPortalId: money.portals[2].id });
  await act(async () => void (await Navigation[show](Navigation.getFrontContainerId() ?? '', portal)));
  await app.press(/^relink account$/i);
  await app.see('There was an issue with your login info');
  await unlink();
  await app.see('Link another account');
});

it('leaves the credit bureau when the connection is gone, and offers a new one', async () => {
  await begin('sam+bureau@quillhaven.test');
  await app.press(/TransUnion/);
  await unlink();
  await app.see('Get your free credit score');
  // Waits for the text to go, as the old screen may still be leaving when the new offer appears.
  await waitFor(() => expect(screen.queryByText(/credit score is linked/)).toBeNull());
});
