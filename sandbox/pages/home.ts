import { html, raw } from 'hono/html';

/** The private home; its script shows the part that belongs to the address. */
export const home = html`
  <section id="home">
    <h1 id="hello">Hola</h1>
    <p role="status" id="arrears"></p>
    <div class="card">
      <label for="contract">Tu contrato</label>
      <select id="contract"></select>
    </div>
    <div id="subjects"></div>
    <h2>Tu sesión</h2>
    <div class="row">
      <button type="button" class="quiet" id="guide">Conocer la aplicación</button>
      <button type="button" id="leave">Cerrar sesión</button>
    </div>
  </section>
  <section id="choice" hidden>
    <h1>¿Para quién es?</h1>
    <div id="people"></div>
  </section>
  <section id="services" hidden>
    <h1>Autorizaciones</h1>
    <div id="authorisations"></div>
  </section>
  <dialog id="tour" aria-labelledby="tourTitle">
    <h2 id="tourTitle"></h2>
    <p id="tourText"></p>
    <div class="row">
      <button type="button" class="quiet" id="previuos">Anterior</button>
      <button type="button" class="quiet" id="close">Cerrar</button>
      <button type="button" id="next">Siguiente</button>
    </div>
  </dialog>`;

/** A document that the private home opens in the application's own viewer: it stands alone. */
export const healthHistory = (pdf: string) => html`<!doctype html>
<html lang="es">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <title>Historia de salud</title>
    <style>
      body { margin: 1.25rem; font: 100%/1.5 system-ui, sans-serif; color: #1f2933; }
      button { min-height: 2.875rem; padding: 0 1.25rem; font: inherit; }
    </style>
  </head>
  <body>
    <h1>Historia de salud</h1>
    <p>Consulta general del último año: control sin novedades.</p>
    <button type="button">Descargar</button>
    <script>
      document.querySelector('button').addEventListener('click', () => {
        window.ReactNativeWebView.postMessage(JSON.stringify({ base64: '${raw(pdf)}' }));
      });
    </script>
  </body>
</html>`;
