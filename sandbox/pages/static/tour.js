import { ask, hear } from './bridge.js';
import { SUBJECTS } from './routes.js';

// The application shows steps 1 to 3 and 13 of its tour; this page has those between.
const FIRST = 4;
const LAST = FIRST + SUBJECTS.length - 1;
const byId = (id) => document.getElementById(id);

/** Readies the tour over the given sections, one a step. */
export function startTour(sections, openHome) {
  const card = byId('tour');
  let step = 0;

  function show(next) {
    sections[step - FIRST]?.classList.remove('shown');
    step = next;
    const section = sections[step - FIRST];
    if (!section) {
      card.close();
      return;
    }
    const { title, text } = SUBJECTS[step - FIRST];
    byId('tourTitle').textContent = title;
    byId('tourText').textContent = text;
    section.classList.add('shown');
    section.scrollIntoView({ block: 'start' });
    if (!card.open) card.showModal();
  }

  function enter(first) {
    openHome();
    show(first);
  }

  for (const [useFn, change] of Object.entries({ previuos: -1, next: 1 })) {
    byId(useFn).addEventListener('click', () => {
      show(step + change);
      ask('navGuideHook', { useFn });
    });
  }
  function leave() {
    show(0);
    ask('navGuideHook', { useFn: 'close' });
  }

  byId('close').addEventListener('click', leave);
  card.addEventListener('cancel', leave);
  hear('startNavGuide', () => enter(FIRST));
  hear('resumeNavGuide', () => enter(LAST));
}
