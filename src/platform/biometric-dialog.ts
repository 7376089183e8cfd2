import type { BiometricPrompt } from './types';

export type FingerAnswer = 'accepted' | 'refused' | 'cancelled';

const CARD = `
  max-width: min(320px, 90vw); box-sizing: border-box; padding: 24px; border: 0;
  border-radius: 16px; font: 16px/1.4 sans-serif; text-align: center; color: #1f2430;`;

const BUTTON = `
  display: block; width: 100%; min-height: 44px; margin-top: 12px; border: 1px solid #5b6372;
  border-radius: 22px; background: #fff; font: inherit; color: inherit; cursor: pointer;`;

/** Stands for the phone's own prompt: whoever sits before the browser plays the sensor. */
export function askForFinger(prompt: BiometricPrompt = {}): Promise<FingerAnswer> {
  const { title = 'Touch the sensor', subtitle = '', cancel = 'Cancel' } = prompt;
  const dialog = document.createElement('dialog');
  dialog.style.cssText = CARD;
  dialog.setAttribute('aria-label', title);
  const text = document.createElement('p');
  text.textContent = subtitle;
  dialog.append(text);

  const buttons: [label: string, answer: FingerAnswer][] = [
    [`${title} ✓`, 'accepted'],
    [`${title} ✗`, 'refused'],
    [cancel, 'cancelled'],
  ];
  for (const [label, answer] of buttons) {
    const button = document.createElement('button');
    button.style.cssText = BUTTON;
    button.textContent = label;
    button.onclick = () => dialog.close(answer);
    dialog.append(button);
  }

  document.body.append(dialog);
  dialog.showModal();
  return new Promise((resolve) => {
    // The escape key closes it without an answer.
    dialog.onclose = () => {
      dialog.remove();
      resolve((dialog.returnValue as FingerAnswer) || 'cancelled');
    };
  });
}
