/*
 * Checks a fault before it is put to use and gives a sentence about the first thing wrong, or
 * undefined if it can hit something. Keys and value types come first, then which keys need each
 * other, and last whether the wanted text occurs in an operation or a route. Operations are read
 * from the app's GraphQL documents at each check that needs them, so edits there count at once.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Kind, parse, type SelectionSetNode } from 'graphql';
import type { Fault } from './faults';
import { findMember } from './members/directory';
import { routes } from './rest';
import type { Json } from './router';

/**
 * The type demands an entry for each key of `Fault`, so a new key can't be forgotten here. "any"
 * skips the check of the value's type.
 */
const KEYS: Record<keyof Fault, string> = {
  match: 'string',
  changeOf: 'string',
  times: 'number',
  delayMs: 'number',
  disconnect: 'boolean',
  status: 'number',
  body: 'any',
  field: 'string',
  afterwards: 'boolean',
};

/** Those of the app, each with its root fields as they are named in the answer. */
const readOperations = () => {
  const folder = join(process.cwd(), 'App/graphql/documents');
  const documents = readdirSync(folder).flatMap((name) => parse(readFileSync(join(folder, name), 'utf8')).definitions);
  const fieldsOf = ({ selections }: SelectionSetNode): string[] =>
    selections.flatMap((selection) => {
      // The alias goes first because the answer carries the field under it.
      if (selection.kind === Kind.FIELD) return (selection.alias ?? selection.name).value;
      if (selection.kind === Kind.INLINE_FRAGMENT) return fieldsOf(selection.selectionSet);
      // A fragment may be defined in another document, so the search covers them all; an unknown
      // one adds no fields.
      return documents.flatMap((one) =>
        one.kind === Kind.FRAGMENT_DEFINITION && one.name.value === selection.name.value
          ? fieldsOf(one.selectionSet)
          : [],
      );
    });
  return documents.flatMap((one) =>
    one.kind === Kind.OPERATION_DEFINITION ? { name: one.name?.value ?? '', fields: fieldsOf(one.selectionSet) } : [],
  );
};

/** In a path, what stands for a parameter may have any name, if something beside it is known. */
const isPartOf = (route: string, match: string) => {
  // For the route "/users/:id/cards", "users/42/ca" fits from the second part on: "users" is
  // known, "42" falls on the parameter and "cards" contains "ca". "42" alone fits nowhere, as only
  // the parameter would take it.
  const [names, wanted] = [route.split('/'), match.split('/')];
  const isAt = (start: number) => {
    const pairs = wanted.map((text, index) => ({ text, name: names[start + index] ?? '' }));
    const isFree = ({ name }: { name: string }) => /^[:*]/.test(name);
    const isKnown = pairs.some((pair) => pair.text && !isFree(pair));
    return isKnown && pairs.every((pair) => isFree(pair) || pair.name.includes(pair.text));
  };
  return names.some((_, start) => isAt(start));
};

/** What keeps a fault from ever hitting a request. */
export const findMisspelling = (fault: Json): string | undefined => {
  for (const [key, value] of Object.entries(fault)) {
    // `hasOwn` keeps inherited names such as "toString" from counting as known keys.
    const type = Object.hasOwn(KEYS, key) && KEYS[key as keyof Fault];
    if (!type) return `A fault has no "${key}", but ${Object.keys(KEYS).join(', ')}`;
    if (type !== 'any' && typeof value !== type) return `"${key}" is a ${type}`;
  }
  const { match, changeOf, field } = fault as Fault;
  if (field !== undefined && match === undefined) return '"field" needs "match"';
  if (changeOf !== undefined) return findMember(changeOf) ? undefined : `Nobody has the address ${changeOf}`;
  if (match === undefined) return 'A fault needs "match" or "changeOf"';
  const operations = readOperations().filter(({ name }) => name.includes(match));
  if (field !== undefined) {
    const isKnown = operations.some(({ fields }) => fields.includes(field));
    return isKnown ? undefined : `No operation with "${match}" in its name has a root field "${field}"`;
  }
  const isKnown =
    match === '' ||
    operations.length > 0 ||
    Object.keys(routes).some((route) => isPartOf(route.replace(/^\w+ /, ''), match));
  return isKnown ? undefined : `No path and no operation has "${match}" in it`;
};
