import { isRecord } from '@/boot/readPath';
import { path, type RestResource, recordOf, type ServerRequest } from '../http';
import type { UserDataPlatformSDK } from '../userDataPlatform';
import type { VisitorIdentitySDK } from '../visitor';

/** Only the id is read. */
interface Identity {
  id?: string;
}

type Json = Record<string, unknown>;

/** One profile, wherever it is kept. */
interface ProfileStore {
  create(data: object, from?: ServerRequest): Promise<Json>;
  read(from?: ServerRequest): Promise<Json>;
  update(data: object, from?: ServerRequest): Promise<Json>;
  delete(from?: ServerRequest): Promise<unknown>;
}

/** The calls that find their profile in the same way. */
const callsOn = (storeOf: (identity: Identity, name: string) => ProfileStore) => ({
  create: (identity: Identity, name: string, data: object, from?: ServerRequest) =>
    storeOf(identity, name).create(data, from),
  read: (identity: Identity, name: string, from?: ServerRequest) => storeOf(identity, name).read(from),
  update: (identity: Identity, name: string, data: object, from?: ServerRequest) =>
    storeOf(identity, name).update(data, from),
  delete: (identity: Identity, name: string, from?: ServerRequest) => storeOf(identity, name).delete(from),
});

type ProfileCalls = ReturnType<typeof callsOn>;

const memberOrVisitor = (member: ProfileCalls, visitor: ProfileCalls) => ({
  create: (isMember: boolean, ...call: Parameters<ProfileCalls['create']>) =>
    (isMember ? member : visitor).create(...call),
  read: (isMember: boolean, ...call: Parameters<ProfileCalls['read']>) => (isMember ? member : visitor).read(...call),
  update: (isMember: boolean, ...call: Parameters<ProfileCalls['update']>) =>
    (isMember ? member : visitor).update(...call),
  delete: (isMember: boolean, ...call: Parameters<ProfileCalls['delete']>) =>
    (isMember ? member : visitor).delete(...call),
});

/** The platform wraps a record as {item} and marks it with its type and version. */
export const removeUDPMetadata = (record: unknown) => {
  if (!isRecord(record)) return record;
  const { _t, _v, ...profile } = record;
  return profile;
};
const readProfile = recordOf<Json>();
const itemOf = ({ item }: { item?: Json }) => readProfile(removeUDPMetadata(item));

interface Services {
  v1: RestResource;
  v2: RestResource;
  /** Throws when the client was made without one. */
  platform(): UserDataPlatformSDK;
  visitorIdentity?: VisitorIdentitySDK;
  isShimOn(): boolean;
  isUDPProfile(name: string): boolean;
}

/** Reads and writes named profiles: some live on the identity service, others on the user data platform. */
export const profileCalls = ({ v1, v2, platform, visitorIdentity, isShimOn, isUDPProfile }: Services) => {
  const onIdentity = ({ id }: Identity, name: string): ProfileStore => {
    const profileUrl = path`identities/${id}/profiles/${name}`;
    return {
      create: (data, from) => v1.post(profileUrl, data, from, { read: readProfile }),
      read: (from) => v1.get(profileUrl, {}, from, { read: readProfile }),
      update: (data, from) => v1.put(profileUrl, data, from, { read: readProfile }),
      delete: (from) => v1.delete(profileUrl, {}, from),
    };
  };
  const onPlatform = (identityId: string | undefined, name: string, version = 1): ProfileStore => {
    const api = platform().member.profileApi(name, version);
    return {
      create: async (data, from) => itemOf(await api.post(identityId, data, from)),
      read: async (from) => itemOf(await api.get(identityId, {}, from)),
      update: async (data, from) => itemOf(await api.patch(identityId, data, from)),
      delete: async (from) => {
        await api.delete(identityId, from);
        return true;
      },
    };
  };
  const ofVisitor = (name: string, version = 1): ProfileStore => {
    const api = platform().visitor.profileApi(name, version);
    return { create: api.postMy, read: (from) => api.getMy({}, from), update: api.patchMy, delete: api.deleteMy };
  };

  const plain = callsOn(onIdentity);
  const my = callsOn((identity, name) => (isUDPProfile(name) ? onPlatform('me', name) : onIdentity(identity, name)));
  const any = callsOn((identity, name) =>
    isUDPProfile(name) ? onPlatform(identity.id, name) : onIdentity(identity, name),
  );
  const myV2 = callsOn((identity, name) =>
    isUDPProfile(name) ? onPlatform('me', name, 2) : onIdentity(identity, `${name}_v2`),
  );
  const either = memberOrVisitor(
    my,
    callsOn((_, name) => ofVisitor(name)),
  );
  const eitherV2 = memberOrVisitor(
    myV2,
    callsOn((_, name) => ofVisitor(name, 2)),
  );

  return {
    createProfile: plain.create,
    readProfile: plain.read,
    updateProfile: plain.update,
    deleteProfile: plain.delete,

    /** Of the signed-in member. */
    createMyProfile: my.create,
    readMyProfile: my.read,
    updateMyProfile: my.update,
    deleteMyProfile: my.delete,

    /** Of a member named by id. */
    createAnyProfile: any.create,
    readAnyProfile: any.read,
    updateAnyProfile: any.update,
    deleteAnyProfile: any.delete,

    createMemberOrVisitorProfile: either.create,
    readMemberOrVisitorProfile: either.read,
    updateMemberOrVisitorProfile: either.update,
    deleteMemberOrVisitorProfile: either.delete,
    createMemberOrVisitorProfileV2: eitherV2.create,
    readMemberOrVisitorProfileV2: eitherV2.read,
    updateMemberOrVisitorProfileV2: eitherV2.update,
    deleteMemberOrVisitorProfileV2: eitherV2.delete,

    updateVisitorEmail: (newEmail: string, from?: ServerRequest) => {
      if (!visitorIdentity) throw new Error('visitorIdentitySDK not instantiated');
      return visitorIdentity.updateEmail(newEmail, from);
    },

    readMemberProductShoppingActions: async ({ serverRequest, ...filters }: ShoppingActionFilters = {}) => {
      const query = shoppingActionFields(filters);
      if (!isShimOn()) return v2.get(SHOPPING_ACTIONS_PATH, query, serverRequest);
      const { items = [] } = await platform().member.productShoppingActionsV2.getAllMy(query, serverRequest);
      return items.map(removeUDPMetadata);
    },
    createMemberProductShoppingAction: async ({ serverRequest, ...action }: ShoppingAction) => {
      const body = shoppingActionFields(action);
      if (!isShimOn()) return v2.post(SHOPPING_ACTIONS_PATH, body, serverRequest);
      return itemOf(await platform().member.productShoppingActionsV2.postMy(body, serverRequest));
    },
  };
};

const SHOPPING_ACTIONS_PATH = 'identities/me/product_shopping_actions';

const SHOPPING_ACTION_FIELDS = {
  productID: 'product_id',
  eventName: 'event_name',
  vertical: 'vertical',
  action: 'action',
  occurredAt: 'occurred_at',
  url: 'url',
  eventID: 'event_id',
  pageFunction: 'page_function',
  occurredAtGTE: 'occurred_at__gte',
  occurredAtLTE: 'occurred_at__lte',
  productDisplayDriver: 'product_display_driver',
  productDisplayDriverNE: 'product_display_driver__ne',
} as const;

type ShoppingActionField = keyof typeof SHOPPING_ACTION_FIELDS;
type Fields<Name extends ShoppingActionField> = { [Key in Name]?: string } & { serverRequest?: ServerRequest };
type ShoppingAction = Fields<
  Exclude<ShoppingActionField, 'occurredAtGTE' | 'occurredAtLTE' | 'productDisplayDriverNE'>
>;
type ShoppingActionFilters = Fields<Exclude<ShoppingActionField, 'occurredAt'>>;

const shoppingActionFields = (values: { [Key in ShoppingActionField]?: string }) =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [SHOPPING_ACTION_FIELDS[name as ShoppingActionField], value]),
  );
