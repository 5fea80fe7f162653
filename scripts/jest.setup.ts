// Expo puts a fetch in place that needs a phone; tests send their requests with Node's own.
globalThis.fetch = Reflect.get(globalThis, 'originalfetch') ?? fetch;

export {};
