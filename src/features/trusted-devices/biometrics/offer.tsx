import { useAuthStore } from '@/session/auth-store';
import { useBottomSheetStore } from '@/shell/bottom-sheet-store';
import { setOfferPending } from './activation';
import { type BiometricOffer, VerifyIdentity } from './verify-identity';

const OFFER_DELAY_MS = 3000;

/** The offer holds a password, so it is only for the login that it came with, and ends with it. */
let waiting: { offer: BiometricOffer; login?: symbol; isDue: boolean } | undefined;

function look(): void {
  if (!waiting) return;
  const { freshLogin, userLoggin } = useAuthStore.getState();
  const { offer, login, isDue } = waiting;
  if (login !== freshLogin) {
    waiting = undefined;
    setOfferPending(false).catch(() => {});
  } else if (isDue && userLoggin) {
    waiting = undefined;
    useBottomSheetStore.getState().openBottomSheet(<VerifyIdentity {...offer} />, false);
  }
}

useAuthStore.subscribe(look);

/** For a page that has just logged the member in: his home opens first, then the offer. */
export async function offerBiometricLogin(offer: BiometricOffer): Promise<void> {
  waiting = { offer, login: useAuthStore.getState().freshLogin, isDue: false };
  await setOfferPending(true);
  setTimeout(() => {
    if (waiting) waiting.isDue = true;
    look();
  }, OFFER_DELAY_MS);
}
