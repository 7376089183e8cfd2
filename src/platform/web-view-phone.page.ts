// Runs before the scripts of every page that a phone's web view shows. What a screen reader presses
// in there, and what is typed on a keyboard, isn't felt around the page.
import { ACTIVITY, watchActivity } from './page-activity';

watchActivity(() => window.ReactNativeWebView.postMessage(ACTIVITY));
