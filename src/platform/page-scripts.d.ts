/** The text of the page script beside it, written by `node tools/build-pages.js`. */
declare module '*.page.generated' {
  export const pageScript: string;
}
