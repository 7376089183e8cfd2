/*
 * Shows the telerehabilitation component inside a page built on the device. Once the access checks
 * pass, readPage trades the stored session ticket for one meant for this service and writes it
 * into the HTML as an attribute. PageView then shows that HTML under the configured base address.
 * Messages travel the other way: those sent from that address reach hear, which may open a link
 * outside and send the member home.
 */
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { addressConstant, GlobalData } from '@/core/global-data';
import { getJsonParseOrValue } from '@/core/objects';
import { readRecord, readText } from '@/core/read';
import { openAddress } from '@/platform/links';
import { requestServiceTicket, storedTicket } from '@/services/tickets';
import {
  isContractBeneficiariosSinBeneficios,
  verificarFechaFechaFinVigencia,
} from '@/session/access-by-day';
import { ObserverContracts } from '@/session/observer-contracts';
import { accessManager } from '@/session/server-access';
import { goToHome } from '@/shell/navigation';
import type { AccessCheck } from '@/shell/screen/access';
import { isPaid } from '@/shell/screen/contract-checks';
import { DataScreen } from '@/shell/screen/data-screen';
import { PageView } from '@/shell/screen/page-view';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { showServiceError } from '@/shell/service-error';
import { staysWith } from '@/web-apps/addresses';
import { componentPage } from '@/web-apps/component-page';

/**
 * A function rather than a constant, so each use reads the current StringConstants instead of
 * those present when the module loaded.
 */
const texts = () => GlobalData.StringConstants;

/**
 * Reads the selected contract at the moment of the check. Any answer other than 'ACTIVO' counts as
 * not in force.
 */
function isInForce(): boolean {
  const { fechaFinVigencia } = ObserverContracts.contractSelected;
  return verificarFechaFechaFinVigencia(fechaFinVigencia) === 'ACTIVO';
}

/**
 * The order decides what the member is told. Someone in arrears whose role also lacks benefits
 * gets 'sinPermisos', because that entry stands before isPaid.
 */
const access: AccessCheck[] = [
  [() => accessManager(texts().TELEREHABILITACION_OPTION_VALIDATE_ACCESS), 'notAccess', 'server'],
  [() => !isContractBeneficiariosSinBeneficios(), 'sinPermisos'],
  [isInForce, 'inActivo'],
  isPaid,
];

/** The component has a ticket of its own, which is not kept. */
async function readTicket(): Promise<string> {
  const session = await storedTicket();
  // Throwing makes the load fail, so no page is built around a missing ticket. The same holds for
  // an empty answer below.
  if (!session) throw new Error('There is no session');
  const { ticket } = await requestServiceTicket(
    addressConstant('URL_TOKEN_ST'),
    session,
    `service=${texts().TELEREHABILITACION_SERVICE}`,
  );
  if (!ticket) throw new Error('There is no ticket');
  return ticket;
}

async function readPage(): Promise<string> {
  // Comes before the event, so a view is counted once a ticket was obtained and not for a failed
  // attempt.
  const ticket = await readTicket();
  reportFirebaseEvent(FIREBASE_EVENTS.VIEW_WEBVIEW_TELERE, {
    description: 'Usuario ingreso al modulo de telerehabilitacion',
  });
  return componentPage({
    title: texts().TELEREHABILITACION_HEAD_TITLE,
    css: texts().TELEREHABILITACION_MICROFRONT_CSS,
    script: texts().TELEREHABILITACION_MICROFRONT_SCRIPT,
    element: 'telerehabilitation-microfront',
    attributes: {
      'st-token': ticket,
      playground: 'false',
      'iframe-height': texts().TELEREHABILITACION_IFRAME_HEIGHT,
    },
  });
}

const OUTSIDE = /^(https|tel|mailto):/i;

/** Opens the address where the therapist waits for the member, outside the application. */
function hear(message: string): void {
  // The message may be any text the page posts. Reading it through readRecord and readText lets a
  // malformed one end at the test below instead of throwing.
  const { id, url } = readRecord(getJsonParseOrValue(message));
  const address = readText(url);
  if (id !== 'Linking.openUrl' || !OUTSIDE.test(address)) return;
  // goToHome runs after the address has opened. When opening fails the member stays on this screen
  // and sees the service error.
  openAddress(address).then(goToHome, () => showServiceError());
}

export function WebViewTelerehabilitacion() {
  const page = useScreenData({ checks: access, load: readPage, leave: goToHome });
  const baseUrl = texts().TELEREHABILITACION_MICROFRONT_BASE_URL;
  // One predicate guards both directions: where the page may navigate, and whose messages are
  // heard.
  const isOwn = staysWith(baseUrl);
  return (
    <DataScreen
      from={page}
      subHeader={<ScreenTitle title={texts().TELEREHABILITACION_HEAD_TITLE} />}
      isButtom
      onPress={goToHome}
      withScroll={false}
    >
      {(html) => (
        <PageView
          label={texts().TELEREHABILITACION_HEAD_TITLE}
          source={{ html, baseUrl }}
          keepsTo={isOwn}
          usesSensors
          onMessage={(message, sender) => isOwn(sender) && hear(message)}
        />
      )}
    </DataScreen>
  );
}
