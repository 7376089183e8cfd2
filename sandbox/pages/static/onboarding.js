import { ask, openPage } from './bridge.js';

document.querySelector('#start').addEventListener('click', async () => {
  await ask('setValueFromAsyncStorage', ['yaInstalada', true]);
  await openPage('/login');
});
