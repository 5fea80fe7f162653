import { institutions } from '../catalog/institutions';
import type { Reply, Routes } from '../router';

/** Stands in for the second aggregator's page, which reports by opening addresses that the app catches. */

/** Banks at which something else happens than a link. */
const SURPRISES: Record<string, string> = { ins_summitvale: 'oauth', ins_foxglove: 'error' };

/**
 * A bank without an entry in SURPRISES gets an undefined surprise, which JSON.stringify drops, so
 * the script takes it down the plain path to connect. The sort comes after the two extra banks
 * have been added, so they too stand at their place by name.
 */
const BANKS = [
  ...institutions
    .filter(({ aggregatorType }) => aggregatorType === 'plaid')
    .map(({ externalId: id, name }) => ({ id, name, surprise: SURPRISES[id] })),
  { id: 'ins_orchard', name: 'Orchard Street Bank', surprise: 'unsupported' },
  // The catalogue doesn't have it.
  { id: 'ins_newleaf', name: 'New Leaf Bank' },
].sort((one, other) => one.name.localeCompare(other.name));

const STYLE = `
body{font:16px/1.5 sans-serif;margin:0;padding:12px 24px 24px;color:#111}
header{display:flex;align-items:center;justify-content:space-between;color:#555;font-size:14px}
h1{font-size:24px;line-height:1.25;margin:16px 0}p{color:#555}
button,input{box-sizing:border-box;font:inherit;color:inherit;background:none;border:0}button{cursor:pointer}
#exit{min-height:44px;color:#005fb9;font-size:16px;padding:0}
input{width:100%;padding:12px;margin-bottom:8px;border:1px solid #888;border-radius:8px}
.bank{display:flex;align-items:center;gap:12px;width:100%;padding:10px 0;border-bottom:1px solid #e4e4e4;text-align:left}
.main{width:100%;margin-top:16px;padding:14px;border-radius:8px;background:#111;color:#fff;font-weight:600}
img{width:36px;height:36px}`;

/** In a frame the app's web view has to be told where the page would go. */
const GO = `const go = (address) => (window.parent === window ? (location.href = address) : window.parent.postMessage(address, '*'));
const query = new URLSearchParams(location.search);
const $ = (id) => document.getElementById(id);`;

/**
 * A backslash meant for the browser is doubled in this template string. On load the script lists
 * all banks, since the empty search is part of each name. With receivedRedirectUri it then takes
 * the bank's id from oauth_state_id in that address and connects without a click; otherwise the
 * institution parameter opens that bank's sign-in view. An id that fits no bank leaves the list on
 * show. Assigning onclick in choose replaces the handler, so Continue acts for the last chosen
 * bank alone.
 */
const LINK_SCRIPT = `${GO}
const banks = ${JSON.stringify(BANKS)};
const report = (name, fields = {}) => go('plaidlink://' + name + '?' + new URLSearchParams(fields));
const tell = (event_name, fields) => report('event', { event_name, ...fields });
const leave = (fields) => { tell('EXIT', fields); report('exit', fields); };
const named = (bank) => ({ institution_id: bank.id, institution_name: bank.name });

const connect = (bank) => report('connected', {
  ...named(bank),
  public_token: 'public-' + bank.id,
  accounts: JSON.stringify([{ _id: 'account-1', meta: { name: 'Checking', number: '0001' }, type: 'depository', subtype: 'checking' }]),
});

const signIn = (bank) => {
  if (bank.surprise === 'error') return report('error', { error_type: 'API_ERROR', error_code: 'INTERNAL_SERVER_ERROR' });
  if (bank.surprise === 'unsupported') return leave({ error_code: 'ITEM_NOT_SUPPORTED' });
  if (bank.surprise !== 'oauth') return connect(bank);
  tell('OPEN_OAUTH', named(bank));
  go(location.origin + '/sandbox/bank/sign-in?state=' + bank.id);
};

const choose = (bank) => {
  tell('SELECT_INSTITUTION', named(bank));
  tell('TRANSITION_VIEW', { view_name: 'CREDENTIAL' });
  $('title').textContent = 'Sign in to ' + bank.name;
  $('search-view').hidden = true;
  $('sign-in-view').hidden = false;
  $('sign-in').onclick = () => signIn(bank);
};

const list = (words) => {
  const found = banks.filter(({ name }) => name.toLowerCase().includes(words.trim().toLowerCase()));
  $('not-found').hidden = found.length > 0;
  $('banks').replaceChildren(...found.map((bank) => {
    const logo = Object.assign(new Image(), { alt: '', src: '/sandbox/pictures/logos/' + bank.name.toLowerCase().replace(/\\W+/g, '-') + '.png' });
    const button = Object.assign(document.createElement('button'), { className: 'bank', onclick: () => choose(bank) });
    button.append(logo, bank.name);
    return button;
  }));
};

$('search').oninput = ({ target }) => {
  tell('SEARCH_INSTITUTION', { institution_search_query: target.value });
  list(target.value);
};
$('give-up').onclick = () => leave({ exit_status: 'institution_not_found' });
$('exit').onclick = () => leave({});

tell('OPEN');
list('');
const redirect = query.get('receivedRedirectUri');
const bank = banks.find(({ id }) => id === (redirect ? new URL(redirect).searchParams.get('oauth_state_id') : query.get('institution')));
if (bank) (redirect ? connect : choose)(bank);`;

/**
 * The parts go into the page unescaped, so callers must pass finished HTML and a script without a
 * closing script tag. The script stands after the body because it looks up elements by id as soon
 * as it runs.
 */
const page = (title: string, body: string, script: string): Reply => ({
  contentType: 'text/html; charset=utf-8',
  body: `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${title}</title><style>${STYLE}</style>${body}<script>${script}</script></html>`,
});

/**
 * The ids in this markup are the ones that LINK_SCRIPT looks up, so both must change together. The
 * bank's id survives the trip through the sign-in page as state: ins_summitvale goes out as
 * state=ins_summitvale and comes back as oauth_state_id=ins_summitvale.
 */
export const linkPageRoutes: Routes = {
  'GET /plaid/link/v2/stable/link.html': () =>
    page(
      'Select your bank',
      `<header>Sandbox: no real banks<button id="exit">Cancel</button></header><main><h1 id="title">Select your bank</h1>
<div id="search-view"><input id="search" type="search" aria-label="Search" placeholder="Search"><div id="banks"></div>
<div id="not-found"><p>No bank of this name.</p><button id="give-up" class="main">I can't find my bank</button></div></div>
<div id="sign-in-view" hidden><p>Quillhaven will see your balances and transactions. The sandbox needs no password.</p>
<button id="sign-in" class="main">Continue</button></div></main>`,
      LINK_SCRIPT,
    ),

  /** A bank's own sign-in, which sends the member back to our site. */
  'GET /bank/sign-in': () =>
    page(
      'Online banking',
      `<main><h1>Online banking</h1><p>Quillhaven asks to see your accounts.</p><button id="allow" class="main">Allow</button></main>`,
      `${GO}
$('allow').onclick = () => go(location.origin + '/sandbox/site?' + new URLSearchParams({ oauth_state_id: query.get('state') }));`,
    ),
};
