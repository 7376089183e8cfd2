// Stands in for the tele-rehabilitation component.
customElements.define(
  'telerehabilitation-microfront',
  class extends HTMLElement {
    connectedCallback() {
      const title = document.createElement('h1');
      title.textContent = 'Telerehabilitación';
      const text = document.createElement('p');
      text.textContent = this.getAttribute('st-token')
        ? 'Estos son tus ejercicios de hoy.'
        : 'No pudimos saber quién eres. Vuelve atrás e inténtalo de nuevo.';
      const call = document.createElement('button');
      call.textContent = 'Abrir videollamada';
      call.addEventListener('click', () => {
        const url = new URL('/pages/videollamada', document.baseURI).href;
        const message = { id: 'Linking.openUrl', url };
        window.ReactNativeWebView.postMessage(JSON.stringify(message));
      });
      this.append(title, text, call);
    }
  },
);
