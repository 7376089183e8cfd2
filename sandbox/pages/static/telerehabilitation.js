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
      call.textContent = 'Llamar a tu terapeuta';
      call.addEventListener('click', () => {
        const message = { id: 'Linking.openUrl', url: 'tel:6013456789' };
        window.ReactNativeWebView.postMessage(JSON.stringify(message));
      });
      this.append(title, text, call);
    }
  },
);
