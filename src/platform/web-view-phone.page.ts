// Runs before the scripts of every page that a phone's web view shows, once in each.
import { ACTIVITY, BEGINNING, watchActivity } from './page-activity';

const say = (word: string) => window.ReactNativeWebView.postMessage(word);

say(BEGINNING);
// An iPhone brings a page back as it was left, without running this again.
window.addEventListener('pageshow', ({ persisted }) => persisted && say(BEGINNING));

// Touches are felt around the page, but not what is typed in there, nor what a screen reader presses:
// that is a click alone.
watchActivity(['click', 'keydown', 'wheel'], () => say(ACTIVITY));
