import type { Route } from './router';
import { access } from './services/access';
import { accounts } from './services/accounts';
import { authorisations } from './services/authorisations';
import { certificates } from './services/certificates';
import { directories } from './services/directories';
import { documents } from './services/documents';
import { fileServer } from './services/files';
import { lists } from './services/lists';
import { outside } from './services/outside';
import { paymentRecords } from './services/payment-records';
import { payments } from './services/payments';
import { persons } from './services/persons';
import { plans } from './services/plans';
import { prices } from './services/prices';
import { cardServices } from './services/saved-cards';
import { secureDevices } from './services/secure-devices';
import { signOn } from './services/sign-on';
import { vouchers } from './services/vouchers';

/** Everything that the back end answers, by area. */
export const routes: Route[] = [
  ...signOn,
  ...lists,
  ...documents,
  ...accounts,
  ...secureDevices,
  ...access,
  ...persons,
  ...authorisations,
  ...prices,
  ...payments,
  ...paymentRecords,
  ...cardServices,
  ...vouchers,
  ...plans,
  ...directories,
  ...certificates,
  ...fileServer,
  ...outside,
];
