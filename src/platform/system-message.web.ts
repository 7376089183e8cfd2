export const showSystemMessage = (title: string, message: string): void =>
  window.alert(`${title}\n${message}`);

export function askBySystem(title: string, message: string, onAccept: () => void): void {
  if (window.confirm(`${title}\n${message}`)) onAccept();
}
