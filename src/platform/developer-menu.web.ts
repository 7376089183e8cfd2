/** A browser has no such menu: its one entry opens with the keys that an emulator's menu has. */
export function addDeveloperMenuItem(_title: string, onChoose: () => void): void {
  window.addEventListener('keydown', ({ ctrlKey, metaKey, key }) => {
    if ((ctrlKey || metaKey) && key === 'm') onChoose();
  });
}
