/*
 * Checks how `groupByService` orders the entries within a group and the groups among themselves.
 */
import type { AuthorizationServiceItem } from './consultation-service';
import { groupByService } from './service-groups';

const request = (numeroAutorizacion: string, ...services: Partial<AuthorizationServiceItem>[]) => ({
  numeroAutorizacion,
  compania: '10',
  plan: 'PLENO',
  tipoAutorizacion: 'P',
  tipoPago: 'VALE',
  valorPago: '0',
  detalleSolicitud: services as AuthorizationServiceItem[],
});

test('a service stands under its settled authorisation that expires first, undated services lead', () => {
  const eco = (estado: string, fechaVigencia?: string) => ({
    descripcionServicio: 'ECOGRAFIA',
    estado,
    fechaVigencia,
  });
  // By date ECOGRAFIA runs 8, 5, 6 and then the undated 7; 8 has no state, so it counts as pending
  // and moves last. TERAPIA has no date and leads, then HEMOGRAMA (9 February) precedes ECOGRAFIA,
  // which counts with the 10 February of 5.
  const groups = groupByService([
    request('8', eco('', '01/01/2026'), { descripcionServicio: 'TERAPIA', fechaVigencia: '' }),
    request('7', eco('Autorizado')),
    request('6', eco('Autorizado', '02/03/2026')),
    request('5', eco('Desconocido', '10/02/2026')),
    request('4', { descripcionServicio: 'HEMOGRAMA', fechaVigencia: '09/02/2026' }),
  ]);
  expect(groups.map((group) => group.map(({ numeroAutorizacion }) => numeroAutorizacion))).toEqual([
    ['8'],
    ['4'],
    ['5', '6', '7', '8'],
  ]);
});
