/**
 * Holds the help texts and the two helpers that lay them out as plain strings with line breaks.
 * steps numbers its arguments from 1, so steps('Abre', 'Elige') gives '1. Abre' and '2. Elige' on
 * separate lines. guide puts an unnumbered sentence and an empty line before such a list. The
 * answers are built once, when the module loads, and the help screen prints them as they are.
 * Numbers are therefore never typed by hand: adding, removing or moving a step renumbers the rest.
 */
const steps = (...texts: string[]) => texts.map((text, at) => `${at + 1}. ${text}`).join('\n');

/** Where the option is, then what to do there. */
const guide = (place: string, ...texts: string[]) => `${place}\n\n${steps(...texts)}`;

/** The menu's entry opens a page of its own, which has one of the same name. */
const TO_MY_DATA =
  'Presiona tu foto en la parte superior, entra a Mis datos y elige otra vez Mis datos.';

/**
 * Sections and questions appear in the order written here, and their names serve as keys on the
 * help screen, so a repeated title within a section would clash. Where TO_MY_DATA goes depends on
 * the helper. Under guide it stands above the list, so in the contact answer 'Busca el bloque
 * Información de contacto.' is step 1. Under steps it is itself step 1, so in the password answer
 * 'Busca el bloque Contraseña.' is step 2. Rules quoted in the answers, such as the 10 characters
 * of a password or the 30 days of a medical order, are plain text and need editing by hand when
 * the rule changes.
 */
export const HELP_TOPICS = [
  {
    section: 'Registro o login',
    questions: [
      {
        title: 'Cómo registrarme',
        answer: steps(
          'Abre la aplicación y elige la opción Registrarme.',
          'Selecciona tu tipo de documento.',
          'Escribe tu número de documento.',
          'Crea tu contraseña: mínimo 10 caracteres, con mayúsculas, minúsculas, números y uno de estos símbolos: ! * @ $ = ? . -',
          'Escribe de nuevo la contraseña para confirmarla.',
          'Lee y acepta los términos y condiciones.',
          'Elige si quieres recibir el código de confirmación en tu celular o en tu correo electrónico.',
          'Escribe el código que recibiste. Si no te llega, pide uno nuevo en la misma pantalla.',
        ),
      },
      {
        title: 'Cómo ingresar si ya estoy registrado en la nembra:',
        answer: steps(
          'Abre la aplicación y elige la opción Ingresar.',
          'Selecciona tu tipo de documento.',
          'Escribe tu número de documento.',
          'Escribe tu contraseña.',
          'Presiona Ingresar.',
        ),
      },
    ],
  },
  {
    section: 'Uso de la app',
    questions: [
      {
        title: 'Cómo solicitar una cita:',
        answer: guide(
          'Encuentras esta opción en el inicio y en el menú principal.',
          'Elige Citas médicas.',
          'Selecciona si la cita es de medicina o de odontología.',
          'Indica la especialidad, la ciudad o el profesional que buscas.',
          'Revisa los resultados y elige el que prefieras.',
          'Selecciona el día y la hora.',
          'Verifica tus datos de contacto y confirma la cita.',
        ),
      },
      {
        title: 'Cómo solicitar autorizaciones:',
        answer: guide(
          'Encuentras esta opción en el menú principal, en Autorizaciones.',
          'Elige Solicitar autorizaciones.',
          'Selecciona el usuario que necesita el servicio.',
          'Si quieres, indica el médico o la institución donde deseas ser atendido.',
          'Adjunta la orden médica. Debe estar vigente y no tener más de 30 días.',
          'Verifica los datos de contacto y envía la solicitud.',
        ),
      },
      {
        title: 'Cómo consultar el estado de una autorización:',
        answer: guide(
          'Encuentras esta opción en el menú principal.',
          'Elige Autorizaciones.',
          'Selecciona Consultar autorizaciones.',
          'Elige el usuario.',
          'Abre cada servicio para ver su detalle.',
        ),
      },
      {
        title: 'Cómo acceder al directorio médico:',
        answer: guide(
          'Encuentras esta opción en el inicio y en el menú principal.',
          'Elige Directorio médico.',
          'Selecciona la ciudad.',
          'Busca por el nombre del profesional o la institución, o por la especialidad.',
        ),
      },
    ],
  },
  {
    section: 'Administración de tu cuenta',
    questions: [
      {
        title: 'Cómo actualizar tu información básica:',
        answer: guide(
          TO_MY_DATA,
          'Busca el bloque Información básica.',
          'Presiona Editar.',
          'Cambia los datos y adjunta tu documento de identidad.',
          'Presiona Guardar.',
        ),
      },
      {
        title: 'Cómo actualizar tu información de contacto:',
        answer: guide(
          TO_MY_DATA,
          'Busca el bloque Información de contacto.',
          'Presiona Editar.',
          'Cambia los datos.',
          'Presiona Guardar.',
        ),
      },
      {
        title: 'Cómo asignar o cambiar la foto de perfil:',
        answer: steps(
          TO_MY_DATA,
          'Presiona el lápiz que está sobre tu foto de perfil.',
          'Toma una foto con la cámara, elige una de tu galería o elimina la que tienes.',
        ),
      },
      {
        title: 'Cómo cambiar tu contraseña:',
        answer: steps(
          TO_MY_DATA,
          'Busca el bloque Contraseña.',
          'Presiona Editar.',
          'Escribe tu contraseña actual.',
          'Escribe la contraseña nueva y confírmala.',
          'Presiona Guardar.',
        ),
      },
    ],
  },
];
