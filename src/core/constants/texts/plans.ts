export const plansTexts = {
  TITLE_DUPLICADO_CARNE: 'Duplicado de carné',
  TITLE_SOLICITAR_CARNE: 'Solicitar carné',
  MSG_NUM_CARNES: 'Indica cuántos carnés necesitas para cada persona.',
  MSG_CAMBIO_EXITOSO_BODY: 'Tu información ha sido guarda correctamente',
  MSG_DATOS_ENVIO: 'Revisa tu correo electrónico y la dirección a la que enviaremos tus carnés.',
};
