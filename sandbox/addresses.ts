/** Stands for this server in its data: only a request tells under which name the app reaches it. */
export const OWN_HOST = 'sandbox.invalid';

const ownAddress = (path: string) => `http://${OWN_HOST}/sandbox/${path}`;

/** A page of the site. */
export const siteLink = (path: string) => ownAddress(`site/${path}`);

export const slugOf = (name: string) =>
  name
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

export const pictureOf = (kind: 'cards' | 'wordmarks' | 'logos' | 'articles', name: string) =>
  ownAddress(`pictures/${kind}/${slugOf(name)}.svg`);

/** A small drawing for a feed card or an insight; `rest/feedPictures.ts` names them. */
export const feedPictureOf = (name: string) => ownAddress(`api/images/${name}.png`);
