// Runs before the scripts of every page that a phone's web view shows. Touches are felt around the
// page, but not what is typed in there, nor what a screen reader presses: that is a click alone.
import { ACTIVITY, watchActivity } from './page-activity';

watchActivity(['click', 'keydown', 'wheel'], () => window.ReactNativeWebView.postMessage(ACTIVITY));
