import { ask, boot, onSend, openPage, warn } from './bridge.js';

const UNKNOWN_PLACE = 'Ubicación, no definida';
const TEXTS = {
  402: 'El documento o la contraseña no coinciden. Revísalos e inténtalo de nuevo.',
  not_valid_contracts: 'No tienes un contrato con el que puedas ingresar. Llámanos y te ayudamos.',
};
const byId = (id) => document.getElementById(id);
const known = location.pathname.endsWith('/inactividad') ? boot.inactivityInfo : undefined;
const { inKeychain, inSecureDevice, type } = boot.biometricData ?? {};

async function signIn({ password, trust, biometrics, ...typed }) {
  const { documentType, documentNumber } = { ...known, ...typed };
  const who = { documentType, documentNumber: String(documentNumber).trim() };
  await ask('postLogin', { data: { ...who, password } });
  if (trust) {
    await trustDevice(who).catch(() =>
      warn('No pudimos guardar este teléfono. Sigue sin problema.'),
    );
  }
  if (biometrics) {
    await ask('openBottomSheetActiveBiometrics', { check: false, ...who, password });
  }
  await ask('loggin');
}

/** Asks for the code that confirms this phone; ends when the phone is registered or the member declines. */
async function trustDevice(who) {
  const { data } = await ask('queryContactMethods', { data: { ...who, password: '' } });
  const byPhone = Boolean(data[0].movil);
  await ask('querySendOtp', {
    data: {
      ...who,
      methodContactMail: !byPhone,
      methodContactMovil: byPhone,
      messageKey: 'registerDevice',
    },
  });
  const device = { ...who, ...(await describeDevice(who)) };
  byId('sent').textContent = `Enviamos un código a ${data[0].movil || data[0].mail}.`;
  byId('welcome').hidden = true;
  byId('trust').hidden = false;
  byId('verificationCode').focus();
  await new Promise((done) => {
    byId('later').addEventListener('click', done);
    onSend(byId('trust'), async ({ verificationCode }) => {
      const answer = await ask('postRegisterDevice', { data: { ...device, verificationCode } });
      const { responseCode } = answer.data.response;
      if (Number(responseCode) === 301) {
        warn('Ese no es el código. Revísalo e inténtalo de nuevo.');
      } else {
        done();
      }
    });
  });
}

async function describeDevice({ documentType, documentNumber }) {
  const place = await findPlace().catch(() => ({}));
  return {
    device: await ask('getDeviceName'),
    operativeSystem: `${await ask('Platform.OS')}-${await ask('getSystemVersion')}`,
    department: place.department ?? UNKNOWN_PLACE,
    country: place.country ?? UNKNOWN_PLACE,
    city: UNKNOWN_PLACE,
    plataform: 'APP',
    macDevice: await ask('getUuidApp', documentType + documentNumber),
  };
}

async function findPlace() {
  const { latitude, longitude } = (await ask('getLocation')).coords;
  return ask('queryLocationDetails', { data: { latitude, longitude } });
}

onSend(byId('login'), signIn, TEXTS);

if (location.pathname.endsWith('/inactividad')) {
  if (known) {
    byId('name').textContent = `, ${known.userName.trim()}`;
  } else {
    openPage('/login');
  }
}

byId('biometrics').hidden = !type || inKeychain;
document.querySelector('[name=trust]').parentElement.hidden = Boolean(known && inSecureDevice);

const person = boot.inactivityInfo;
if (person && inKeychain) {
  byId('finger').hidden = false;
  byId('finger').addEventListener('click', async () => {
    warn();
    try {
      const password = await ask('getPass', person.documentType + person.documentNumber);
      if (!password) {
        // The phone deletes a kept password as soon as a login refuses it.
        throw new Error('The phone keeps no password');
      }
      await signIn({ ...person, password });
    } catch {
      warn('No pudimos reconocerte. Escribe tu contraseña.');
    }
  });
}
