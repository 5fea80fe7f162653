import { findArticle } from '../catalog/articles';
import { institutions } from '../catalog/institutions';
import { redeemOneTimeToken, startSession } from '../members/sessions';
import type { Reply, Routes } from '../router';

const toHtml = (text: string) => text.replace(/[&<>"]/g, (letter) => `&#${letter.charCodeAt(0)};`);

const page = (title: string, body: string): Reply => ({
  contentType: 'text/html; charset=utf-8',
  body: `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${toHtml(title)}</title><style>body{font:16px/1.5 sans-serif;margin:2rem;color:#222}button{display:block;width:100%;
margin:.5rem 0;padding:.8rem;border:1px solid #ccc;border-radius:8px;background:#fff;font:inherit;text-align:left}</style>
<h1>${toHtml(title)}</h1>${body}</html>`,
});

const sitePage = (path: string): Reply => {
  const slug = path.split('/').pop() ?? '';
  const article = findArticle(slug);
  if (article) return page(article.title, article.paragraphs.map((text) => `<p>${toHtml(text)}</p>`).join(''));
  return page('Quillhaven', `<p>This page of the site is not part of the sandbox: ${toHtml(path)}</p>`);
};

/** Stands in for the page on which a member links a bank: it reports by opening addresses that the app catches. */
const LINK_SCRIPT = `
const report = (name, fields) => {
  const address = 'plaidlink://' + name + '?' + new URLSearchParams(fields);
  if (window.parent === window) location.href = address;
  else window.parent.postMessage(address, '*');
};
report('event', { event_name: 'OPEN' });
for (const button of document.querySelectorAll('[data-id]')) {
  button.onclick = () => report('connected', {
    public_token: 'public-' + button.dataset.id,
    institution_id: button.dataset.id,
    institution_name: button.textContent,
    accounts: JSON.stringify([{ _id: 'account-1', meta: { name: 'Checking', number: '0001' }, type: 'depository', subtype: 'checking' }]),
  });
}
document.querySelector('#exit').onclick = () => report('exit', {});`;

const linkPage = (): Reply => {
  const banks = institutions.filter(({ aggregatorType }) => aggregatorType === 'plaid');
  const buttons = banks.map(({ externalId, name }) => `<button data-id="${externalId}">${toHtml(name)}</button>`);
  return page(
    'Select your bank',
    `${buttons.join('')}<button id="exit">Cancel</button><script>${LINK_SCRIPT}</script>`,
  );
};

export const siteRoutes: Routes = {
  /** Signs the member in to the site and goes on to the page that the app wanted to show. */
  'GET /site/home/token-signin': ({ query }) => {
    const member = redeemOneTimeToken(query.get('token') ?? '');
    if (!member) return page('Please sign in', '<p>This link has been used or is too old.</p>');
    const target = `/${query.get('redirect_uri') ?? ''}`.replace(/^\/+/, '/');
    return { status: 302, headers: { location: `/sandbox/site${target}` }, cookies: startSession(member) };
  },
  'GET /site/*': ({ path }) => sitePage(path),
  'GET /plaid/link/v2/stable/link.html': linkPage,
};
