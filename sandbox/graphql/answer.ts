import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import {
  buildSchema,
  type DocumentNode,
  execute,
  type GraphQLError,
  type GraphQLResolveInfo,
  parse,
  validate,
} from 'graphql';
import type { Handler, Json, Reply } from '../router';
import { failure } from './failure';
import { roots } from './roots';

const schema = buildSchema(readFileSync(join(process.cwd(), 'App/graphql/schema.graphql'), 'utf8'));

/** What was asked once, by its text: read, or what is wrong with it. An app asks the same again and again. */
const questions = new Map<string, DocumentNode | readonly GraphQLError[]>();

const read = (text: string) => {
  try {
    const document = parse(text);
    const errors = validate(schema, document);
    return errors.length ? errors : document;
  } catch (error) {
    return [error as GraphQLError];
  }
};

/** What may be asked before a session exists. */
const PUBLIC = new Set(['featureFlags', 'abExperiments', 'publishWrenMessages']);

const signedOut = () =>
  failure('no session', { status: 401, code: 'UNAUTHENTICATED', data: { user_is_logged_out: true } });

const failedInside = (status: number) => failure('told to fail', { status, code: 'INTERNAL_SERVER_ERROR' });

/** One function per root field answers queries and mutations, whatever the operation is called. */
export const answerGraphQL: Handler = async ({ body, member, failingField }) => {
  const rootValue = Object.fromEntries(
    Object.entries(roots).map(([field, answer]) => [
      field,
      (args: never, _context: unknown, { path }: GraphQLResolveInfo) => {
        if (path.key === failingField) throw failedInside(500);
        if (member) return answer(args, member);
        if (PUBLIC.has(field)) return answer(args, undefined as never);
        throw signedOut();
      },
    ]),
  );
  const text = String(body.query);
  const document = questions.get(text) ?? read(text);
  questions.set(text, document);
  if (!('kind' in document)) return { body: { errors: document } };
  const { data, errors } = await execute({
    schema,
    document,
    rootValue,
    variableValues: body.variables as Record<string, unknown>,
    operationName: body.operationName as string,
  });
  return { body: { data, errors } };
};

/** As if the service behind every root field had answered this status. What was refused stays so. */
export const failAnswer = (reply: Reply, status: number): Reply => {
  const { data } = reply.body as { data?: Json | null };
  if (!data) return reply;
  const fields = Object.keys(data);
  return {
    body: {
      data: Object.fromEntries(fields.map((field) => [field, null])),
      errors: fields.map((field) => ({ ...failedInside(status).toJSON(), path: [field] })),
    },
  };
};
