import { readPath } from '@/boot/readPath';

const isAlreadyThere = (failure: unknown) =>
  readPath(failure, 'resp.statusCode') === 422 &&
  readPath(failure, 'data.error.data.internal_message') === 'record already exists';

/** For a record that the app doesn't know: the service may have it all the same, if an earlier answer got lost. */
export const createOrUpdate = async <Reply>(create: () => Promise<Reply>, update: () => Promise<Reply>) => {
  try {
    return await create();
  } catch (failure) {
    if (isAlreadyThere(failure)) return update();
    throw failure;
  }
};
