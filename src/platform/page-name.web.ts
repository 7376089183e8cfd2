const application = document.title;

export function namePage(name: string): void {
  document.title = `${name} · ${application}`;
}
