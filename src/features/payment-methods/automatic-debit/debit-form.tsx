import { type ReactNode, useState } from 'react';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { Divider } from '@/kit/divider/divider';
import { RadioGroup } from '@/kit/radio/radio-group';
import type {
  DebitedContract,
  DebitTerms,
  DomiciliacionContrato,
} from '@/services/automatic-debit';
import type { MetodoPagoRecord } from '@/services/payment-methods';
import { LayoutActions } from '@/shell/layout-actions';
import { navigationRef } from '@/shell/navigation';
import { Instalments } from '@/shell/payments/instalments';
import { press } from '@/shell/screen/press';
import { desactivarDomiciliacion, reportDebitChange } from '../debit';
import { changeDebit, endDebit } from '../debit-changes';
import { PaySummary } from '../saved-cards/pay-summary';

interface DebitFormProps {
  contract: DebitedContract;
  cards: readonly MetodoPagoRecord[];
  /** The automatic debit that the contract has now. */
  debit?: DomiciliacionContrato;
  /** Part of a change may have been made: the form must begin anew. */
  onFail: () => unknown;
  onEnd: () => void;
  children: ReactNode;
}

/** The one card that pays the contract, and in how many instalments. */
export function DebitForm(props: DebitFormProps) {
  const { contract, cards, debit, onFail, onEnd, children } = props;
  const paying = cards.find(({ idMetodoPago }) => idMetodoPago === debit?.idMetodoPago);
  const [terms, setTerms] = useState<DebitTerms | undefined>(paying && debit);
  const isChanged =
    terms &&
    (terms.idMetodoPago !== paying?.idMetodoPago || terms.cuotaCantidad !== debit?.cuotaCantidad);

  async function change(work: () => Promise<unknown>, onPressClose: () => void) {
    try {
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

  async function begin() {
    // The service wants this call even when there is no debit to end. Its answer doesn't matter.
    if (!debit) await desactivarDomiciliacion();
    if (terms) await changeDebit(contract, terms);
  }

  const save = () =>
    change(begin, navigationRef.routes().length > 1 ? navigationRef.goBack : onEnd);

  const end = () => change(async () => debit && endDebit(contract, debit), onEnd);

  /** Another card begins with one instalment; pressing the same one again changes nothing. */
  function choose({ idMetodoPago }: MetodoPagoRecord) {
    if (idMetodoPago !== terms?.idMetodoPago) setTerms({ idMetodoPago, cuotaCantidad: 1 });
  }

  return (
    <>
      <RadioGroup value={terms?.idMetodoPago}>
        {cards.map((card) => (
          <PaySummary
            key={card.idMetodoPago}
            cardNumber={card.numMetodo}
            entitie={card.nombreFranquicia}
            isChecked={card.idMetodoPago}
            isGrouped
            pictureSize={70}
            textCheckox="Tarjeta inscrita para pagos automáticos"
            onPressPreferred={() => choose(card)}
          >
            {card === paying && (
              <>
                <Divider />
                <Button
                  text="Eliminar"
                  aria-label="Eliminar el pago automático"
                  variant="text"
                  onPress={press(end)}
                />
              </>
            )}
            {card.idMetodoPago === terms?.idMetodoPago && (
              <Instalments
                label="Cantidad de cuotas:"
                initial={terms.cuotaCantidad}
                onChange={(cuotaCantidad) => setTerms({ ...terms, cuotaCantidad })}
              />
            )}
          </PaySummary>
        ))}
      </RadioGroup>
      {children}
      <Button text="GUARDAR" disabled={!isChanged} onPress={press(save)} />
    </>
  );
}
