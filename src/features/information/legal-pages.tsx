/*
 * Fills the shared LegalPage frame for three legal texts, each with its own title, event and way
 * back to inicioNormatividad. The addresses come from GlobalData.
 */
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { GlobalData } from '@/core/global-data';
import { goTo, navigationRef } from '@/shell/navigation';
import { LegalPage } from './legal-page';

/**
 * The address is read while rendering, so a value that GlobalData receives after this module has
 * loaded is still picked up.
 */
export function Terminos() {
  return (
    <LegalPage
      title="Términos y condiciones"
      address={GlobalData.StringConstants.URL_TERMINOS_CONDICIONES}
      event={FIREBASE_EVENTS.VIEW_TERMS_CONDITIONS}
      details={{ description: 'Usuario ingresó a términos y condiciones' }}
      onBack={() => goTo('inicioNormatividad')}
    />
  );
}

export function DerechosPrivacidad() {
  return (
    <LegalPage
      title="Aviso de privacidad"
      address={GlobalData.StringConstants.URL_DERECHOS_PRIVACIDAD}
      event={FIREBASE_EVENTS.VIEW_PRIVACY_NOTICE}
      details={{ description: 'Usuario ingresó a aviso de privacidad' }}
      onBack={() => goTo('inicioNormatividad')}
    />
  );
}

/**
 * Unlike the other two pages, this one also reports the address, so the event tells which document
 * was shown.
 */
export function ProteccionDatos() {
  const url = GlobalData.StringConstants.URL_PROTECCION_DATOS;
  return (
    <LegalPage
      title="Ley de protección de datos"
      address={url}
      event={FIREBASE_EVENTS.VIEW_DATA_PROTECTION}
      details={{ url, description: 'Usuario ingresó a ley de protección de datos' }}
      onBack={() => navigationRef.navigate('inicioNormatividad')}
    />
  );
}
