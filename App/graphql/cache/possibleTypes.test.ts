/*
 * Compares the `possibleTypes` table with the schema files, in one direction only: a missing entry
 * fails, a superfluous one goes unnoticed.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { buildSchema, isAbstractType } from 'graphql';
import { possibleTypes } from './possibleTypes';

const read = (file: string) => readFileSync(join(__dirname, '..', file), 'utf8');

it('knows every type that the schema has behind an interface or a union', () => {
  const schema = buildSchema(read('schema.graphql') + read('localSchema.graphql'));
  // Collects texts such as "Member of Node", so that a failure names the entry to add.
  const unknown = Object.values(schema.getTypeMap())
    .filter(isAbstractType)
    .flatMap((general) =>
      schema
        .getPossibleTypes(general)
        .filter(({ name }) => !possibleTypes[general.name]?.includes(name))
        .map(({ name }) => `${name} of ${general.name}`),
    );
  expect(unknown).toEqual([]);
});
