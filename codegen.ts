/*
 * Configures GraphQL Code Generator, which turns the schema and the operation documents into
 * types, typed documents, hooks and components. Hooks and components come from two plugins defined
 * here; the loader looks among these before it imports a package. What they write are only calls
 * of wrappers with the documents exported by operations.ts, so the names built here have to match
 * the names that typed-document-node gives its exports.
 */
import { readFileSync } from 'node:fs';
import { basename } from 'node:path';
import type { CodegenConfig } from '@graphql-codegen/cli';
import { Kind } from 'graphql';

/**
 * Derived from what the loader has to return, so that the plugins below fit it without a type of
 * their own.
 */
type Plugin = Awaited<ReturnType<NonNullable<CodegenConfig['pluginLoader']>>>;

const HEADER = { add: { content: '// Generated from App/graphql/**/*.graphql by `npm run codegen`: never edit.' } };

/**
 * The path starts at the working directory, so the generator has to run in the folder that holds
 * App.
 */
const read = (name: string) => readFileSync(`App/graphql/${name}.graphql`, 'utf8');

/** "firstLastName" → "FirstLastName", "GetFinancialPortalByIdFromPlaidFSM" → "GetFinancialPortalByIdFromPlaidFsm" */
const exportName = (operation: string) =>
  operation
    .replace(/^[a-z]/, (first) => first.toUpperCase())
    .replace(/([A-Z])([A-Z]+)(?![a-z])/g, (_, first: string, rest: string) => first + rest.toLowerCase());

/** Writes lines for every operation. */
const eachOperation = (imports: string[], write: (name: string, kind: 'query' | 'mutation') => string[]): Plugin => ({
  plugin: (_schema, documents) => ({
    prepend: imports,
    content: documents
      .flatMap(({ document }) => document?.definitions ?? [])
      .flatMap((definition) => {
        // Fragments give no hook or component, and an operation without a name has nothing to
        // build an export name from.
        if (definition.kind !== Kind.OPERATION_DEFINITION || !definition.name) return [];
        return write(exportName(definition.name.value), definition.operation === 'query' ? 'query' : 'mutation');
      })
      .join('\n'),
  }),
});

const IMPORT_OPERATIONS = "import * as operations from './operations';";

/**
 * The keys are the plugin names used under "generates". A query "firstLastName" gives
 * useFirstLastNameQuery and useFirstLastNameLazyQuery in one file, FirstLastNameComponent and
 * withFirstLastName in the other, the last with 'firstLastName' as its second argument.
 */
const ownPlugins: Record<string, Plugin> = {
  hooks: eachOperation(["import * as make from '../wrappers/hooks';", IMPORT_OPERATIONS], (name, kind) =>
    kind === 'query'
      ? [
          `export const use${name}Query = make.queryHook(operations.${name}Document);`,
          `export const use${name}LazyQuery = make.lazyQueryHook(operations.${name}Document);`,
        ]
      : [`export const use${name}Mutation = make.mutationHook(operations.${name}Document);`],
  ),
  components: eachOperation(["import * as make from '../wrappers/components';", IMPORT_OPERATIONS], (name, kind) => [
    `export const ${name}Component = make.${kind}Component(operations.${name}Document);`,
    `export const with${name} = make.${kind}Injector(operations.${name}Document, '${name[0].toLowerCase()}${name.slice(1)}');`,
  ]),
};

const inOrder = {
  // Sorts a copy by path, so the same documents give the same output on each run. One without a
  // location counts as '' and goes to the front.
  transform: ({ documents }: { documents: { location?: string }[] }) =>
    documents.toSorted(({ location: a = '' }, { location: b = '' }) => (a < b ? -1 : 1)),
};

const config: CodegenConfig = {
  schema: read('schema') + read('localSchema'),
  documents: 'App/graphql/documents/*.graphql',
  pluginLoader: (name) => ownPlugins[basename(name)] ?? import(name),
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
    'App/graphql/generated/operations.ts': {
      plugins: [
        HEADER,
        { add: { content: "import type * as Types from './schema';\nexport type * from './schema';" } },
        'typescript-operations',
        'typed-document-node',
      ],
      documentTransforms: [inOrder],
      config: {
        namespacedImportName: 'Types',
        documentMode: 'graphQLTag',
        gqlImport: '../wrappers/gql#gql',
        documentNodeImport: '@apollo/client#TypedDocumentNode',
        useTypeImports: true,
      },
    },
    // On their own, because the start of the app loads the operations, and the first screen needs none of these.
    'App/graphql/generated/hooks.ts': { plugins: [HEADER, 'hooks'], documentTransforms: [inOrder] },
    'App/graphql/generated/components.ts': { plugins: [HEADER, 'components'], documentTransforms: [inOrder] },
  },
};

export default config;
