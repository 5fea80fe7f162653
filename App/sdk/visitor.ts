/*
 * Builds three clients on a `ServiceSDK` that the caller hands in: identity calls for visitors,
 * consumer-credit calls and A/B tests. The first two go through `createRestResource`, so their
 * requests come down to a path, a body or parameters and an optional server request. The A/B
 * client asks in one plain HTTP call for the tests whose variant nobody has forced, and publishes
 * the outcome on the server's response or on the page. `getVariantsFromABServer` comes first, as
 * `setActiveVariantsByPath` picks from its result.
 */
import { isRecord } from '@/boot/readPath';
import { createRestResource, qhApiRoute, type ServerRequest, type ServiceResponseError, type ServiceSDK } from './http';

/** What the identity service does for people without an account. */
export const VisitorIdentitySDK = (service: ServiceSDK, config: { visitorIdentityBaseUrl: string }) => {
  const { visitorIdentityBaseUrl } = config;
  // An empty address fails here, when the client is made, and not later in the first request.
  if (!visitorIdentityBaseUrl) throw new Error('VisitoIdentitySDK requires a valid visitorIdentityBaseUrl');
  const api = createRestResource(service, (path) => qhApiRoute(visitorIdentityBaseUrl, 'visitor-identity', 1, path));
  return {
    ServiceSDK: service,
    updateEmail: (new_email: string, from?: ServerRequest) => api.post('update_email', { new_email }, from),
    register: (email: string, registration_tracking_profile: object, from?: ServerRequest) =>
      api.post('register', { email, profiles: { registration_tracking_profile } }, from),
  };
};

export type VisitorIdentitySDK = ReturnType<typeof VisitorIdentitySDK>;

/** The consumer-credit service: recommendations, debt payoff and debt goals. */
export const DiyServicesSDK = (service: ServiceSDK, diyServicesBaseUrl?: string) => {
  // The version is chosen per call: `debt/goal` is posted to version 1 for the details and to
  // version 2 for the raw data. Each path gets a closing slash.
  const api = (version: number) =>
    createRestResource(service, (path) => `${qhApiRoute(diyServicesBaseUrl, 'consumer-credit', version, path)}/`);
  return {
    getProductRecommendations: (params: object, from?: ServerRequest) => api(1).get('recommendations', params, from),
    getDebtPayoff: (body: object, from?: ServerRequest) => api(1).post('debt/payoff', body, from),
    getDebtGoalDetails: (body: object, from?: ServerRequest) => api(1).post('debt/goal', body, from),
    getDebtGoalDetailsRawData: (body: object, from?: ServerRequest) => api(2).post('debt/goal', body, from),
  };
};

export interface AbVariant {
  variantName: string;
  isForcedVariant?: boolean;
  variantID?: unknown;
  testID?: unknown;
  ramp?: unknown;
  usesEEE?: unknown;
  customData?: unknown;
}

interface AbPage {
  qhVariantIds?: AbVariant[];
  QHA?: { metadata: { _setVariantIds(): void } };
}

interface AbServerResponse {
  locals: { quilllayout?: { dynamicOpts?: { variantIds?: AbVariant[] } } };
}

/** Which variant of each A/B test a visitor of the web site sees. */
export const AbSDK = (
  service: ServiceSDK,
  abUrl = '',
  abExperimentList: readonly string[] = [],
  abExperimentsAtPath: Record<string, readonly string[]> = {},
) => {
  /** `?test_<name>=<variant>` in the address chooses a variant by hand. */
  const forcedVariant = (test: string, from?: ServerRequest) =>
    from
      ? from.query?.[`test_${test}`] || from.get(`test_${test}`)
      : new URLSearchParams(globalThis.location?.search).get(`test_${test}`);

  // The order of `tests` matters: the caller matches the answers to it by position.
  const askServer = (tests: string[], uuid: string, from?: ServerRequest) =>
    new Promise<unknown>((resolve, reject) => {
      service.http({
        method: 'GET',
        url: `${abUrl}/GetVariants?TestName=${tests.join(',')}&UUID=${uuid}&TestType=ABTest`,
        body: null,
        serverRequest: from,
        callback: (err, resp, data) => {
          const fail = (cause: unknown) => reject({ err: cause, resp, data } satisfies ServiceResponseError);
          // A status other than 200 rejects even without an `err`; the reason is then found in
          // `resp`.
          if (err || resp?.statusCode !== 200) return fail(err);
          // The callback may run long after the promise was made, when a throw would no longer
          // reject it. Unreadable JSON is therefore caught and passed to `fail`.
          try {
            resolve(JSON.parse(new TextDecoder().decode(data as Uint8Array)));
          } catch (cause) {
            fail(cause);
          }
        },
      });
    });

  const setActiveVariants = (variants: AbVariant[], response?: AbServerResponse) => {
    if (response) {
      response.locals.quilllayout ??= {};
      // Copies the options that are already there, so that only `variantIds` is replaced.
      response.locals.quilllayout.dynamicOpts = { ...response.locals.quilllayout.dynamicOpts, variantIds: variants };
    } else if (globalThis.document) {
      const page = globalThis as AbPage;
      page.qhVariantIds = variants;
      page.QHA?.metadata._setVariantIds();
    }
  };

  return {
    getVariantsFromABServer: async (uuid: string, from?: ServerRequest) => {
      const variants: Record<string, AbVariant> = {};
      const toAsk: string[] = [];
      for (const test of abExperimentList) {
        const forced = forcedVariant(test, from);
        if (forced) variants[test] = { variantName: forced.toLowerCase(), isForcedVariant: true };
        else toAsk.push(test);
      }
      // With every test forced there is nothing to ask, and no request is made. A failed request
      // rejects the whole call, forced variants included.
      const answers = toAsk.length > 0 ? await askServer(toAsk, uuid, from) : [];
      if (!Array.isArray(answers)) return variants;
      // With tests a, b and c and b forced, `toAsk` is [a, c], so `answers[1]` belongs to c.
      toAsk.forEach((test, index) => {
        const answer: unknown = answers[index];
        if (!isRecord(answer)) return;
        variants[test] = {
          variantID: answer.VariantID,
          variantName: String(answer.Variant).toLowerCase(),
          testID: answer.TestID,
          ramp: answer.Ramp,
          usesEEE: answer.UsesEEE,
          customData: answer.CustomData,
        };
      });
      return variants;
    },
    setActiveVariants,
    // A path without listed tests publishes an empty list, which replaces the one before. Variants
    // with a truthy `usesEEE` are left out.
    setActiveVariantsByPath: (variantsByTest: Record<string, AbVariant>, path: string, response?: AbServerResponse) =>
      setActiveVariants(
        (abExperimentsAtPath[path] ?? []).map((test) => variantsByTest[test]).filter(({ usesEEE }) => !usesEEE),
        response,
      ),
  };
};
