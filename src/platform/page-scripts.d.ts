/** The text of the page script beside it, written by `tools/build-pages.js`. */
declare module '*.page.generated' {
  export const pageScript: string;
}
