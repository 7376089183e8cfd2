// Stands in for the directory's component: shows what the application gave it.
const SECRET = ['sttoken', 'keymap'];

customElements.define(
  'directorio-medico-microfront',
  class extends HTMLElement {
    /**
     * Reads the attributes as the element enters the document; a later change to one draws
     * nothing.
     */
    connectedCallback() {
      const title = document.createElement('h1');
      title.textContent = 'Directorio médico';
      const list = document.createElement('ul');
      for (const { name, value } of this.attributes) {
        const line = document.createElement('li');
        // A token that arrived reads "recibido" and is never printed; an empty one reads "falta",
        // like any other attribute.
        const shown = value && SECRET.includes(name) ? 'recibido' : value;
        line.textContent = `${name}: ${shown || 'falta'}`;
        list.append(line);
      }
      this.append(title, list);
    }
  },
);
