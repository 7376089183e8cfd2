/*
 * Runs the private home, where several addresses share one document. The path decides which of
 * three sections shows, and moves between them change the address without a reload. The contract
 * in use decides which people are offered, and it comes first from the boot data, then from what
 * the application has stored. Buttons either move within the page or ask the application to open
 * one of its own screens.
 */
import { ask, boot, hear, warn } from './bridge.js';
import { SUBJECTS } from './routes.js';
import { startTour } from './tour.js';

/**
 * The key is the last part of the address; its values are the button's text and the application's
 * screen.
 */
const AUTHORISATIONS = {
  consultar_autorizaciones: ['Consultar autorizaciones', 'ServiciosAutorizaciones'],
  solicitar_autorizaciones: ['Solicitar una autorización', 'solicitudAutorizacion'],
  cambiar_autorizaciones: ['Cambiar una autorización', 'ServiciosCambiarAutorizaciones'],
};
const RELATIONS = { T: 'Titular', CO: 'Cónyuge', HI: 'Hijo(a)', M: 'Madre', P: 'Padre' };
const byId = (id) => document.getElementById(id);

let contracts = [];
let chosen = boot;

/**
 * Members of one contract share its number, so the family number must match too. It is compared as
 * text, so 1 equals '1'.
 */
const same = (one, other) =>
  one.numContrato === other.numContrato && String(one.famUsr) === String(other.famUsr);

/**
 * The press must return a promise, because its failure is caught here. That is why callers wrap
 * the plain go in an async function.
 */
function button(text, press) {
  const made = document.createElement('button');
  made.type = 'button';
  made.className = 'quiet';
  made.textContent = text;
  made.addEventListener('click', () => {
    warn();
    press().catch(() => warn('No pudimos abrirlo. Inténtalo de nuevo.'));
  });
  return made;
}

const openScreen = (view, params = {}) => ask('navigate', { type: 'navigate', view, params });

function row(buttons) {
  const made = document.createElement('div');
  made.className = 'row';
  made.append(...buttons);
  return made;
}

/** The parameters of screens that can't open without any. */
const PARAMS = { SdkAnura: { uri: `${location.origin}/pages/anura` } };

for (const { title, routes } of SUBJECTS) {
  const section = document.createElement('section');
  const heading = document.createElement('h2');
  heading.textContent = title;
  section.append(
    heading,
    row(routes.map((route) => button(route, () => openScreen(route, PARAMS[route])))),
  );
  byId('subjects').append(section);
}
byId('subjects').prepend(
  row([
    button('Mis autorizaciones', async () => go('/autorizaciones')),
    button('Mi historia de salud', async () => go('/historialSalud')),
  ]),
);
byId('authorisations').append(
  row(
    Object.entries(AUTHORISATIONS).map(([path, [text]]) =>
      button(text, async () => go(`/autorizaciones/users/${path}`)),
    ),
  ),
);

/** "MORALES_PENA,ELENA_SOFIA" as people read it. */
function readable(name) {
  // The example splits into "MORALES PENA" and "ELENA SOFIA" and ends as "Elena Sofia Morales
  // Pena". Only a letter at the start or after a space is raised; a \b would also raise the letter
  // after an ñ.
  const [families, names] = name.replaceAll('_', ' ').split(',');
  return `${names} ${families}`
    .toLowerCase()
    .replace(/(?<!\S)\S/g, (letter) => letter.toUpperCase());
}

/** Who of the chosen contract the member may act for: a dependant only for himself. */
function people() {
  const family = chosen.informacionBeneficiarios ?? [];
  const isSelf = (one) => one.numidentificacionbeneficiario === String(boot.documentNumber);
  const active = family.filter((one) => one.estadoBeneficiarioContrato === 'ACTIVO');
  // An own active record of type '1' leaves just that person. With another type, or no active
  // record of his own, the member gets all the active people.
  return active.find(isSelf)?.codigoTipoUsuario === '1' ? active.filter(isSelf) : active;
}

function openAuthorisations(view, person, count) {
  return openScreen(view, {
    userSel: {
      userName: person.nombreBeneficiario,
      documentType: person.tipoidentificacionbeneficiario,
      documentNumber: person.numidentificacionbeneficiario,
      userRelation: RELATIONS[person.parentesco] ?? '',
      userNumber: person.numUsuario,
      userProfile: `${location.origin}/pages/portrait/${person.numidentificacionbeneficiario}`,
      lengthPatient: count,
    },
    totalAceptados: count,
  });
}

async function openHistory(person, count) {
  const page = await fetch('/pages/historia-salud');
  // "Change person" in the opened screen goes one step back here: this adds the step.
  history.pushState(null, '', '/historialSalud#documento');
  // The screen receives the document's text, not its address. With a single person, chanceUsers is
  // false, since there is nobody to change to.
  await openScreen('GenericWebView', {
    html: await page.text(),
    baseUrl: location.origin,
    nameFile: 'historia-salud-',
    title: 'Historia de salud',
    subtitle: readable(person.nombreBeneficiario),
    relationship: RELATIONS[person.parentesco] ?? '',
    userId: person.numidentificacionbeneficiario,
    chanceUsers: count > 1,
  });
}

function showPeople(open) {
  const family = people();
  const buttons = family.map((person) =>
    button(readable(person.nombreBeneficiario), () => open(person, family.length)),
  );
  byId('people').replaceChildren(row(buttons));
}

/** Shows what belongs to the address; anything unknown is the home. */
function show() {
  // Without its last slash, '/' becomes an empty path, which matches no case below and so shows
  // the home.
  const path = location.pathname.replace(/\/$/, '');
  // '/autorizaciones/users/consultar_autorizaciones' yields 'ServiciosAutorizaciones'. A path
  // without '/users/', or with an unknown task, yields no view.
  const [, view] = AUTHORISATIONS[path.split('/users/')[1]] ?? [];
  let part = 'home';
  if (view) {
    showPeople((person, count) => openAuthorisations(view, person, count));
    part = 'choice';
  } else if (path === '/historialSalud') {
    showPeople(openHistory);
    part = 'choice';
  } else if (path === '/autorizaciones') {
    part = 'services';
  }
  for (const id of ['home', 'choice', 'services']) {
    byId(id).hidden = id !== part;
  }
  warn();
  scrollTo(0, 0);
  const title = path === '/historialSalud' ? 'Historia de salud' : 'Autorizaciones';
  // Sets the application's own header to suit the section. Its back button sends the notice
  // goBack, which is heard below and leads home.
  ask('setContainerInfo', {
    containerInfo:
      part === 'home'
        ? { isButtom: false }
        : { isButtom: true, onReturnKey: 'goBack', subheader: { title } },
  });
}

function go(path) {
  // Pressing the same choice twice adds no second step to the history, but still draws the section
  // again.
  if (path !== location.pathname) {
    history.pushState(null, '', path);
  }
  show();
}

function showContracts() {
  byId('contract').replaceChildren(
    ...contracts.map((one) => {
      const name = `${one.namePlan} · ${one.numContrato}-${one.famUsr}`;
      // The value stays empty because the change handler goes by position: the options must keep
      // the order of contracts.
      return new Option(name, '', false, same(one, chosen));
    }),
  );
  byId('arrears').textContent = chosen.suspendedForNonPayment
    ? 'Tu contrato está suspendido por un pago pendiente. Al pagar, todo vuelve a funcionar.'
    : '';
}

byId('contract').addEventListener('change', async ({ target }) => {
  const contract = contracts[target.selectedIndex];
  warn();
  try {
    await ask('ObserverContracts.notifyWithIdContract', {
      idContract: contract.numContrato,
      fam: contract.famUsr,
    });
    // Reached only once the application has accepted the change.
    chosen = contract;
  } catch {
    warn('No pudimos cambiar el contrato. Inténtalo de nuevo.');
  }
  // Redraws after a failure too, which puts the list back on the contract still in use.
  showContracts();
});

byId('guide').addEventListener('click', () => ask('navGuideHook', { useFn: 'start' }));
byId('leave').addEventListener('click', () => ask('closeSession'));
// Takes a full address or a bare path, and keeps only the path: '/autorizaciones?x=1' opens
// '/autorizaciones'.
hear('navigate', (path) => go(new URL(path, location.origin).pathname));
hear('goBack', () => go('/'));
// Back and forward change the address without go. Stepping back from '#documento' shows the list
// of people again.
addEventListener('popstate', show);
// Must follow the loop that builds the subjects, or the tour would get no sections.
startTour([...document.querySelectorAll('#subjects section')], () => go('/'));

// First what came with the page, then what the application keeps: the page is never empty.
contracts = [boot];
showContracts();
show();
/**
 * Both questions go out together. Until both are answered, the page works with the boot data.
 */
const [person, stored] = await Promise.all([
  ask('getValueFromAsyncStorage', 'persona'),
  ask('getValueFromAsyncStorage', 'contratosLogin'),
]);
byId('hello').textContent = `Hola, ${person.personaNatural.datosBasicos.primerNombre}`;
contracts = stored;
// Swaps the boot data for the stored record of the same contract, and keeps the boot data if none
// matches.
chosen = stored.find((one) => same(one, boot)) ?? boot;
showContracts();
// The people on offer depend on the chosen contract, so the section is drawn again.
show();
