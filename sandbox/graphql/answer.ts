import type { Handler } from '../router';

export const answerGraphQL: Handler = () => ({ body: { data: {} } });
