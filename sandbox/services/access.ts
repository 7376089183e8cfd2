/*
 * Tells what a member may open and which kinds of request he can make. Access is granted unless
 * settings.denyAccess names the option, and the kinds come from PLANS, whatever product or payment
 * the path asks for.
 */
import { PLANS } from '../records';
import { get, ok, PORTAL, post } from '../router';
import { settings } from '../switches';

const LISTS = `${PORTAL}data-portal-rest/dynamic-list/` as const;

export const access = [
  post(`${LISTS}validate-access`, ({ payload }) =>
    ok([{ authorizationApp: !settings.denyAccess.includes(payload.optionAccess) }]),
  ),
  get(`${LISTS}get-list-type-request/product/:product/typePay/:kind`, () =>
    ok(
      Object.entries(PLANS).map(([idTipoSolicitud, name]) => ({
        idTipoSolicitud,
        nombreTipoSolicitud: `PLAN ${name}`,
      })),
    ),
  ),
  // Contracts whose members are not asked which service they need.
  get(`${LISTS}contratos-autorizaciones`, () => ok([{ idPlan: '32', idProduct: '10' }])),
];
