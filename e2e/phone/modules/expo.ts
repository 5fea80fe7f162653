/*
 * Builds the object through which the app's script reaches Expo's native side, with its base
 * classes and a few modules that give simple answers. Requests are the part with real work: a
 * NativeRequest is made with a NativeResponse, start sends through the given Network, and the
 * reply is stored in the response, whose getters read from it. Headers that a phone would refuse
 * are reported through complain.
 */
import { createHash, getRandomValues, randomUUID } from 'node:crypto';
import type { Network, Reply } from '../Network';

type Listener = (...values: unknown[]) => void;

class EventEmitter {
  // Not a private member: the app may hand over an object that was made without the constructor.
  listeners?: Record<string, Set<Listener>>;

  addListener(name: string, listener: Listener) {
    this.listeners ??= {};
    this.listeners[name] ??= new Set();
    // A set holds the same listener once, however often it is added, so a single removal is
    // enough.
    this.listeners[name].add(listener);
    return { remove: () => this.removeListener(name, listener) };
  }
  removeListener(name: string, listener: Listener) {
    this.listeners?.[name]?.delete(listener);
  }
  removeAllListeners(name: string) {
    delete this.listeners?.[name];
  }
  emit(name: string, ...values: unknown[]) {
    // Goes through a copy, so listeners may add or remove others meanwhile. One added during the
    // round waits for the next; one removed during it is still called.
    for (const listener of [...(this.listeners?.[name] ?? [])]) listener(...values);
  }
  listenerCount(name: string) {
    return this.listeners?.[name]?.size ?? 0;
  }
}

class SharedObject extends EventEmitter {
  release() {}
}
class SharedRef extends SharedObject {}
class NativeModule extends EventEmitter {}

/**
 * Until start has stored a reply, the getters that read from it answer undefined.
 */
class NativeResponse extends SharedObject {
  reply?: Reply;

  get _rawHeaders() {
    return this.reply?.headers;
  }
  get status() {
    return this.reply?.status;
  }
  get statusText() {
    return '';
  }
  get url() {
    return this.reply?.url;
  }
  get redirected() {
    return this.reply?.redirected;
  }
  async text() {
    return (await this.reply?.body)?.toString();
  }
  async arrayBuffer() {
    // The copy has a buffer of exactly the body's length. A Node Buffer may be a window on a
    // larger shared one.
    return new Uint8Array((await this.reply?.body) ?? []).buffer;
  }
  async startStreaming() {
    // The whole body comes at once, not in pieces.
    return new Uint8Array((await this.reply?.body) ?? []);
  }
  cancelStreaming() {}
}

type Complain = (text: string) => void;
type RequestInit = Parameters<Network['send']>[1];

/** What the network libraries of both phones take: all signs of ASCII that can be seen, blanks and tabs. */
const HEADER_TEXT = /^[\t -~]*$/;

/** A phone sends nothing at all when one header is wrong. */
const findWrongHeader = ({ headers = [] }: RequestInit) =>
  headers.find(([, value]: unknown[]) => typeof value !== 'string' || !HEADER_TEXT.test(value));

/**
 * Made anew for each createExpo, so that the class holds that phone's network and complain.
 */
const createRequestClass = (network: Network, complain: Complain) =>
  class NativeRequest extends SharedObject {
    cancel = () => {};

    constructor(private readonly response: NativeResponse) {
      super();
    }
    async start(url: string, init: RequestInit, body?: Uint8Array) {
      // "Zoë" or a value with a line break fails here, as does one that isn't a string. Names
      // aren't checked.
      const wrongHeader = findWrongHeader(init);
      if (wrongHeader) {
        const [name, value] = wrongHeader;
        const problem = `A phone refuses a request with the header "${name}: ${value}"`;
        // Reported besides being thrown, so it is known even if the app catches the error.
        complain(problem);
        throw new Error(problem);
      }
      // This promise can only fail. When cancel wins the race, start rejects and the response
      // stays without a reply, even if the network answers later.
      const cancelled = new Promise<never>((_, reject) => {
        this.cancel = () => {
          network.underWay.delete(init);
          reject(new Error('The request was cancelled'));
        };
      });
      this.response.reply = await Promise.race([network.send(url, init, body), cancelled]);
    }
  };

/** What the native part of Expo puts into the script's world. */
export const createExpo = (network: Network, complain: Complain) => {
  const modules = {
    ExpoFontLoader: { getLoadedFonts: () => [], isLoaded: () => false, loadAsync: async () => {} },
    ExpoAsset: { downloadAsync: async (url: string) => `file:///${url}` },
    ExpoCrypto: {
      getRandomValues,
      randomUUID,
      digestStringAsync: async (_algorithm: string, text: string) => createHash('sha256').update(text).digest('hex'),
    },
    ExpoCryptoAES: { EncryptionKey: class extends SharedObject {}, SealedData: class extends SharedObject {} },
    ExpoFetchModule: { NativeResponse, NativeRequest: createRequestClass(network, complain) },
    ExponentConstants: { manifest: {}, executionEnvironment: 'bare', statusBarHeight: 24 },
  };
  // The members are copied onto a new NativeModule, so every module also has addListener and the
  // rest of EventEmitter.
  return {
    EventEmitter,
    SharedObject,
    SharedRef,
    NativeModule,
    modules: Object.fromEntries(
      Object.entries(modules).map(([name, members]) => [name, Object.assign(new NativeModule(), members)]),
    ),
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    uuidv4: randomUUID,
  };
};
