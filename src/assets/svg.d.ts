declare module '*.svg' {
  /** Not a source for the toolkit's own `Image`, which draws no vector files. */
  const picture: import('expo-image').ImageSource;
  export default picture;
}
