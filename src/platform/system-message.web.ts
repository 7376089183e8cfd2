export const showSystemMessage = (title: string, message: string): void =>
  window.alert(`${title}\n${message}`);
