/*
 * Hands the handlers of the application to the modules that announce events, so that those modules
 * need not import them. One call of wire covers a missing cipher key, contract changes, ended and
 * closed sessions, deleted passwords and bridge events. It also passes on updated queries to the
 * web apps.
 */
import { onCipherKeyMissing } from '@/core/cipher';
import { exportQueries, onQueryUpdated } from '@/core/query-client';
import { AuthorizationsFilter } from '@/features/authorisations/change/authorizations-filter';
import { StructureParametersBiometrics } from '@/features/trusted-devices/biometrics/structure-parameters-biometrics';
import { EnterSecureCode } from '@/features/trusted-devices/enter-secure-code';
import { SelectMethodVerifyCode } from '@/features/trusted-devices/select-method-verify-code';
import { describeRoutes } from '@/services/diagnostics';
import { onPassDeleted } from '@/session/keychain';
import { ObserverContracts } from '@/session/observer-contracts';
import { initParameters } from '@/session/start-parameters';
import { onCloseSession } from '@/shell/close-session';
import { changeContractAndNavigate } from '@/shell/contract-change';
import { navigationRef } from '@/shell/navigation';
// Starts to watch the connection here: loaded at its first use, like other imports, it would know nothing.
import '@/shell/observer-connection';
import { registerNoticePieces } from '@/shell/notices/pieces';
import { MicrofrontEvents } from '@/web-apps/bridge';
import { registerBridgeEvents } from './bridge-events';
import { exitUserfromApp } from './logout';
import { renewKeptState } from './public-boot';
import { endRefusedSessions } from './session-end';

/** Who listens to what the lower rooms announce. */
export function wire(): void {
  onCipherKeyMissing(initParameters);
  ObserverContracts.onNativeChange(changeContractAndNavigate);
  // A function, so the route names are those open at the moment of asking and not those at start.
  describeRoutes(() => navigationRef.routes().map(({ name }) => name));
  endRefusedSessions();
  onCloseSession(exitUserfromApp);
  onPassDeleted(renewKeptState);
  // The pieces are named inside a function because imports load at first use; a plain object would
  // load these screens at once.
  registerNoticePieces(() => ({
    StructureParametersBiometrics,
    SelectMethodVerifyCode,
    EnterSecureCode,
    AuthorizationsFilter,
  }));
  registerBridgeEvents();
  // The queries are exported once for each update, and the registered web apps get the same
  // result. Keys are read anew, so a web app registered later is included.
  onQueryUpdated(() => {
    const queries = exportQueries();
    for (const key of MicrofrontEvents.micrositesRefs.keys()) {
      MicrofrontEvents.postMessageToWebApp(key, 'setQueryClient', queries);
    }
  });
}
