/** Browsers' lists don't complain. */
export { Fragment as OwnScroll } from 'react';
