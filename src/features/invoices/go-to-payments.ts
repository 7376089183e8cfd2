import { inStackThis, navigationRef, resetStackAndNavigate } from '@/shell/navigation';

const HOME = 'InicioPago';

/** Back to the payments home as the member left it, if he came from there. */
export function goToPayments(): void {
  if (inStackThis(HOME)) navigationRef.navigate(HOME);
  else resetStackAndNavigate(HOME);
}
