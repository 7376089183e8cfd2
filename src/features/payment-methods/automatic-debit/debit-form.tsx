import { type ReactNode, useState } from 'react';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { RadioGroup } from '@/kit/radio/radio-group';
import { LayoutActions } from '@/shell/layout-actions';
import { navigationRef } from '@/shell/navigation';
import { Instalments } from '@/shell/payments/instalments';
import { PaySummary } from '@/shell/payments/pay-summary';
import { press } from '@/shell/screen/press';
import {
  type DomiciliacionContrato,
  desactivarDomiciliacion,
  inscribirDomiciliacion,
  reportDebitChange,
  selectedContract,
} from '../debit';
import type { SavedCard } from '../saved-cards';

interface DebitFormProps {
  cards: readonly SavedCard[];
  /** What the contract has now. */
  debit?: DomiciliacionContrato;
  /** Part of a change may have been made: the form must begin anew. */
  onFail: () => unknown;
  onEnd: () => void;
  children: ReactNode;
}

/** The one card that pays the contract, and in how many instalments. */
export function DebitForm({ cards, debit, onFail, onEnd, children }: DebitFormProps) {
  const paying = cards.find(({ idMetodoPago }) => idMetodoPago === debit?.idMetodoPago);
  const [chosen, choose] = useState(paying?.idMetodoPago);
  const [cuotas, setCuotas] = useState(debit?.cuotaCantidad ?? 1);
  const isChanged = chosen !== paying?.idMetodoPago || (paying && cuotas !== debit?.cuotaCantidad);

  async function change(work: () => Promise<void>, onPressClose: () => void) {
    try {
      await desactivarDomiciliacion(debit?.idDomicMetPago);
      await work();
    } catch (error) {
      await onFail();
      throw error;
    }
    await reportDebitChange();
    const { MSG_AVISO_TITLE, MSG_ACTUALIZA_EXITOSO_BODY, MSG_GUARDADA_EXITOSO_BODY } =
      GlobalData.StringConstants;
    await LayoutActions.notifyModal({
      titulo: MSG_AVISO_TITLE,
      cuerpo: paying ? MSG_ACTUALIZA_EXITOSO_BODY : MSG_GUARDADA_EXITOSO_BODY,
      textoBtn: 'Cerrar',
      onPressClose,
    });
  }

  const save = () =>
    change(
      async () => {
        if (chosen) await inscribirDomiciliacion(selectedContract(), chosen, cuotas, debit);
      },
      navigationRef.routes().length > 1 ? navigationRef.goBack : onEnd,
    );

  const end = () => change(async () => {}, onEnd);

  function chooseCard(card: SavedCard) {
    choose(card.idMetodoPago);
    setCuotas(1);
  }

  return (
    <>
      <RadioGroup value={chosen}>
        {cards.map((card) => (
          <PaySummary
            key={card.idMetodoPago}
            cardNumber={card.numMetodo}
            entitie={card.nombreFranquicia}
            isChecked={card.idMetodoPago}
            textCheckox="Tarjeta inscrita para pagos automáticos"
            onPressPreferred={() => chooseCard(card)}
          >
            {card === paying && (
              <Button
                text="Eliminar"
                aria-label="Eliminar el pago automático"
                variant="text"
                onPress={press(end)}
              />
            )}
            {card.idMetodoPago === chosen && (
              <Instalments label="Cantidad de cuotas:" initial={cuotas} onChange={setCuotas} />
            )}
          </PaySummary>
        ))}
      </RadioGroup>
      {children}
      <Button text="GUARDAR" disabled={!isChanged} onPress={press(save)} />
    </>
  );
}
