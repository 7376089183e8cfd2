import { useEffect, useState } from 'react';
import { ObserverConnection } from '@/shell/observer-connection';
import { showServiceError } from '@/shell/service-error';
import { type Advance, settle } from './advance';

/** The settlement for as many months as the member asks for; only the latest answer counts. */
export function useSettlement({ contract, info, settlement: first }: Advance) {
  const [settlement, setSettlement] = useState(first);
  const [months, setMonths] = useState(first.cantidad);
  const [failures, setFailures] = useState(0);

  useEffect(() => {
    if (months === settlement.cantidad) return;
    let isWanted = true;
    const fail = () => {
      if (!isWanted) return;
      setMonths(settlement.cantidad);
      setFailures((count) => count + 1);
      if (ObserverConnection.check()) showServiceError(() => {});
    };
    if (!ObserverConnection.isConnected) fail();
    else settle(contract, info, months).then((found) => isWanted && setSettlement(found), fail);
    return () => {
      isWanted = false;
    };
  }, [months]);

  return {
    settlement,
    isSettled: months === settlement.cantidad,
    setMonths,
    /** The counter's `key`: it changes after a failure, and the counter returns to the settled months. */
    counterKey: failures,
  };
}
