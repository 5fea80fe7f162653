/*
 * Holds the index to its folder: requests declared in a file must be exported from the index too,
 * and async creators may not share a name.
 */
import { readdirSync } from 'node:fs';
import { asyncCreatorsOf, isOptimisticAction } from '../core';
import * as actions from '.';

/**
 * Test files are left out, as importing one would run its `it` calls.
 */
const FILES = readdirSync(__dirname).filter((name) => !name.includes('.test.'));

it.each(FILES)('has the store look after each request of %s', async (file) => {
  const own: object = await import(`./${file}`);
  const requests = [...asyncCreatorsOf({ ...own }), ...Object.values(own).filter(isOptimisticAction)];
  expect(Object.values(actions)).toEqual(expect.arrayContaining(requests));
});

it('gives each request a name of its own', () => {
  const names = asyncCreatorsOf(actions).map((creator) => creator.actionName);
  expect(new Set(names).size).toBe(names.length);
});
