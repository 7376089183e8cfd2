/*
 * Runs the gate with pairs of remote flags and checks that it either opens one route or shows one
 * notice, never both.
 */
import { GlobalData } from '@/core/global-data';
import { goToAppointments } from './appointments-gate';
import { LayoutActions } from './layout-actions';

// Flags are strings and only the exact 'true' counts, so 'sí' leads to the old screen.
test.each([
  ['true', 'true', 'Citas'],
  ['true', 'false', 'CitasOld'],
  ['true', 'sí', 'CitasOld'],
  ['false', 'true', undefined],
])(
  'the flags "%s" and "%s" lead to %s',
  (MOSTRAR_OPCION_CITAS, MOSTRAR_OPCION_CITAS_NUEVO, route) => {
    const notify = jest
      .spyOn(LayoutActions, 'notifyModal')
      .mockReset()
      .mockImplementation(async () => {});
    GlobalData.addStringConstants({ MOSTRAR_OPCION_CITAS, MOSTRAR_OPCION_CITAS_NUEVO });
    const open = jest.fn();
    goToAppointments(open);
    expect(open.mock.calls).toEqual(route ? [[route]] : []);
    expect(notify).toHaveBeenCalledTimes(route ? 0 : 1);
  },
);
