import { readFileSync } from 'node:fs';
import type { CodegenConfig } from '@graphql-codegen/cli';
import { Kind } from 'graphql';

type Plugin = Awaited<ReturnType<NonNullable<CodegenConfig['pluginLoader']>>>;

const HEADER = { add: { content: '// Generated from App/graphql/**/*.graphql by `npm run codegen`: never edit.' } };

const read = (name: string) => readFileSync(`App/graphql/${name}.graphql`, 'utf8');

/** "firstLastName" → "FirstLastName", "GetFinancialPortalByIdFromPlaidFSM" → "GetFinancialPortalByIdFromPlaidFsm" */
const exportName = (operation: string) =>
  operation
    .replace(/^[a-z]/, (first) => first.toUpperCase())
    .replace(/([A-Z])([A-Z]+)(?![a-z])/g, (_, first: string, rest: string) => first + rest.toLowerCase());

/** Gives every operation its hooks and components; App/graphql/wrappers makes them. */
const wrappers: Plugin = {
  plugin: (_schema, documents) => ({
    prepend: ["import * as make from '../wrappers';"],
    content: documents
      .flatMap(({ document }) => document?.definitions ?? [])
      .flatMap((definition) => {
        if (definition.kind !== Kind.OPERATION_DEFINITION || !definition.name) return [];
        const name = exportName(definition.name.value);
        const alias = name[0].toLowerCase() + name.slice(1);
        return definition.operation === 'query'
          ? [
              `export const use${name}Query = make.queryHook(${name}Document);`,
              `export const use${name}LazyQuery = make.lazyQueryHook(${name}Document);`,
              `export const ${name}Component = make.queryComponent(${name}Document);`,
              `export const with${name} = make.queryInjector(${name}Document, '${alias}');`,
            ]
          : [
              `export const use${name}Mutation = make.mutationHook(${name}Document);`,
              `export const ${name}Component = make.mutationComponent(${name}Document);`,
              `export const with${name} = make.mutationInjector(${name}Document, '${alias}');`,
            ];
      })
      .join('\n'),
  }),
};

const config: CodegenConfig = {
  schema: read('schema') + read('localSchema'),
  documents: 'App/graphql/documents/*.graphql',
  pluginLoader: (name) => (name.endsWith('/wrappers') ? wrappers : import(name)),
  config: {
    // Enum values keep the schema's order. Files come in no order at all then, so they are put in one here.
    sort: false,
    enumsAsConst: true,
    strictScalars: true,
    scalars: {
      BigInt: 'number',
      Date: 'string',
      DateTime: 'string',
      DateTimeWithTimeOffset: 'string',
      JSON: 'unknown',
    },
  },
  generates: {
    'App/graphql/generated/schema.ts': { plugins: [HEADER, 'typescript'] },
    // For the client, whose developer tools then know the fields that no server declares.
    'App/graphql/generated/localSchema.ts': {
      plugins: [HEADER, { add: { content: `export const typeDefs = ${JSON.stringify(read('localSchema'))};` } }],
    },
    'App/graphql/generated/operations.ts': {
      plugins: [
        HEADER,
        { add: { content: "import type * as Types from './schema';\nexport * from './schema';" } },
        'typescript-operations',
        'typed-document-node',
        'wrappers',
      ],
      documentTransforms: [
        {
          transform: ({ documents }) =>
            documents.toSorted(({ location: a = '' }, { location: b = '' }) => (a < b ? -1 : 1)),
        },
      ],
      config: {
        namespacedImportName: 'Types',
        documentMode: 'graphQLTag',
        gqlImport: '../gql#gql',
        documentNodeImport: '@apollo/client#TypedDocumentNode',
        useTypeImports: true,
      },
    },
  },
};

export default config;
