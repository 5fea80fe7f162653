/** The bundler gives a font's address in a browser, and a number that stands for it on a phone. */
declare module '*.ttf' {
  const file: string | number;
  export default file;
}

declare module '*.woff2' {
  const address: string;
  export default address;
}
