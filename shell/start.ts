/** A phone starts by itself; the browser's part is in `start.web.ts`. */
export {};
