import { findArticle } from '../catalog/articles';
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
  if (path.includes('/apply/')) {
    return page(
      'Your application',
      `<p>Here the partner would take an application for ${toHtml(slug.replaceAll('-', ' '))}.</p>`,
    );
  }
  return page('Quillhaven', `<p>This page of the site is not part of the sandbox: ${toHtml(path)}</p>`);
};

/** Its addresses end in a number and a title: "articles/1150-How-do-I-change-my-email". */
const helpPage = (path: string): Reply => {
  const title = /\d+-([^/&]+)/.exec(path)?.[1]?.replaceAll('-', ' ').trim();
  return page(title || 'Help centre', '<p>Here the help centre would answer.</p>');
};

export const siteRoutes: Routes = {
  /** Signs the member in to the site and goes on to the page that the app wanted to show. */
  'GET /site/home/token-signin': ({ query }) => {
    const member = redeemOneTimeToken(query.get('token') ?? '');
    if (!member) return page('Please sign in', '<p>This link has been used or is too old.</p>');
    const target = `/${query.get('redirect_uri') ?? ''}`.replace(/^\/+/, '/');
    return { status: 302, headers: { location: `/sandbox/site${target}` }, cookies: startSession(member) };
  },
  'GET /help/*': ({ path }) => helpPage(path),
  /** Where a bank's own sign-in ends: the app sees the address and goes on. */
  'GET /site': ({ path }) => sitePage(path),
  'GET /site/*': ({ path }) => sitePage(path),
};
