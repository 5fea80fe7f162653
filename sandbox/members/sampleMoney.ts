import { institutionNamed } from '../catalog/institutions';
import { ACCOUNT_KINDS, createAccount, createPortal, type Money, type Portal, sortByDate } from './money';
import { createTransactions } from './spending';

/** Two banks that work, one from each aggregator, and eight months of spending. */
export const createSettledMoney = (): Money => {
  const bank = createPortal(institutionNamed('First Harbor Bank'));
  const union = createPortal(institutionNamed('Juniper Credit Union'));
  const { checking, savings, card, studentLoan, mortgage, brokerage, retirement } = ACCOUNT_KINDS;

  const everyday = createAccount(bank, { ...checking, name: 'Everyday Checking', balance: 341255, mask: '4821' });
  const cashBack = createAccount(bank, { ...card, name: 'Harbor Cash Back', balance: 84310, mask: '0917' });
  const travel = createAccount(union, { ...card, name: 'Juniper Travel Card', balance: 126540, mask: '3350' });
  return {
    portals: [bank, union],
    accounts: [
      everyday,
      createAccount(bank, { ...savings, name: 'Rainy Day Savings', balance: 1285000, mask: '7702' }),
      cashBack,
      travel,
      createAccount(union, { ...studentLoan, name: 'Student Loan', balance: 1462000, mask: '6614' }),
      createAccount(union, { ...mortgage, name: 'Home Mortgage', balance: 21430000, mask: '5120' }),
      createAccount(union, { ...brokerage, name: 'Index Portfolio', balance: 2418075, mask: '2093' }),
      createAccount(union, { ...retirement, name: 'Osprey 401(k)', balance: 4125060, mask: '8846' }),
    ],
    transactions: createTransactions(everyday, [cashBack, travel], 20240201),
  };
};

/** The settled member's accounts, and a card whose bank no longer takes the password. */
export const createMoneyWithBrokenLink = (): Money => {
  const money = createSettledMoney();
  const broken = createPortal(institutionNamed('Meridian West Bank'), {
    authState: 'ERROR',
    errorMessage: 'INVALID_CREDENTIALS',
    errorPriority: 'HIGH',
    primaryClientAction: 'FIX',
  });
  money.portals.push(broken);
  money.accounts.push(
    createAccount(broken, { ...ACCOUNT_KINDS.card, name: 'Meridian Classic', balance: 21999, mask: '5518' }),
  );
  return money;
};

/** What a new connection brings: an account for the pay, a card, and what was spent with both. */
export const addSampleAccounts = (money: Money, portal: Portal) => {
  const { name } = portal.marketplaceInstitution;
  const checking = createAccount(portal, { ...ACCOUNT_KINDS.checking, name: `${name} Checking`, balance: 152030 });
  const card = createAccount(portal, { ...ACCOUNT_KINDS.card, name: `${name} Card`, balance: 40215 });
  const hasPay = money.transactions.some(({ category }) => category === 'INCOME');
  money.accounts.push(checking, card);
  // A member is paid once, however many banks they link.
  if (!hasPay) money.transactions.push(...createTransactions(checking, [card], name));
  sortByDate(money);
};

/** A bank for each way of repair: a new sign-in at the second aggregator, and two moves to it. */
export const createMoneyToRelink = (): Money => {
  const money = createSettledMoney();
  const problem = {
    authState: 'ERROR',
    errorMessage: 'LOGIN_REQUIRED',
    errorPriority: 'HIGH',
    primaryClientAction: 'FIX',
  } as const;
  const northlight = createPortal(institutionNamed('Northlight Savings'), problem);
  const granite = createPortal(institutionNamed('Granite State Bank'), problem);
  Object.assign(money.portals[1], problem);
  money.portals.push(northlight, granite);
  money.accounts.push(
    createAccount(northlight, { ...ACCOUNT_KINDS.savings, name: 'Holiday Fund', balance: 184000, mask: '6120' }),
    createAccount(northlight, { ...ACCOUNT_KINDS.savings, name: 'Junior Saver', balance: 31500, mask: '6138' }),
    createAccount(granite, { ...ACCOUNT_KINDS.checking, name: 'Granite Checking', balance: 52075, mask: '2204' }),
  );
  return money;
};
