declare module '*.ttf' {
  const asset: number;
  export default asset;
}

/** In a page a font file is its address. */
declare module '*.woff2' {
  const address: string;
  export default address;
}
