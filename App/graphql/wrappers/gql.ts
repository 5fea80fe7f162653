import { type DocumentNode, gql as parse } from '@apollo/client/core';
import { Kind } from 'graphql';

/**
 * Like the client's own `gql`, but parses when a document is first used. A session needs a few of the
 * hundreds that load with the app.
 */
export function gql(text: TemplateStringsArray, ...fragments: DocumentNode[]): DocumentNode {
  const read = () => {
    const { definitions, loc } = parse(text, ...fragments);
    // Plain values from now on: the client copies documents and edits the copies.
    Object.defineProperties(document, {
      definitions: { value: definitions, enumerable: true, writable: true },
      loc: { value: loc, writable: true },
    });
    return document;
  };
  const document: DocumentNode = {
    kind: Kind.DOCUMENT,
    get definitions() {
      return read().definitions;
    },
    get loc() {
      return read().loc;
    },
  };
  return document;
}
