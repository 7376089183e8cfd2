const HIDDEN = 'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';

let region: HTMLElement | undefined;

export function announce(text: string): void {
  if (!region) {
    region = document.createElement('div');
    region.setAttribute('aria-live', 'polite');
    region.style.cssText = HIDDEN;
    document.body.append(region);
  }
  // The same words twice are news only after something else.
  region.textContent = '';
  setTimeout(() => {
    if (region) region.textContent = text;
  }, 100);
}
