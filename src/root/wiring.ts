import { onCipherKeyMissing } from '@/core/cipher';
import { exportQueries, onQueryUpdated } from '@/core/query-client';
import { describeRoutes } from '@/services/diagnostics';
import { ObserverContracts } from '@/session/observer-contracts';
import { initParameters } from '@/session/start-parameters';
import { changeContractAndNavigate } from '@/shell/contract-change';
import { onCloseSession } from '@/shell/menus/menu-actions';
import { navigationRef } from '@/shell/navigation';
import { MicrofrontEvents } from '@/web-apps/bridge';
import { registerBridgeEvents } from './bridge-events';
import { exitUserfromApp } from './logout';
import { endRefusedSessions } from './session-end';

/** Who listens to what the lower rooms announce. */
export function wire(): void {
  onCipherKeyMissing(initParameters);
  ObserverContracts.onNativeChange(changeContractAndNavigate);
  describeRoutes(() => navigationRef.routes().map(({ name }) => name));
  endRefusedSessions();
  onCloseSession(exitUserfromApp);
  registerBridgeEvents();
  onQueryUpdated(() => {
    const queries = exportQueries();
    for (const key of MicrofrontEvents.micrositesRefs.keys()) {
      MicrofrontEvents.postMessageToWebApp(key, 'setQueryClient', queries);
    }
  });
}
