declare module '*.svg' {
  /** Number under which the bundler registers the file: a source for images. */
  const source: number;
  export default source;
}
