/*
 * Shows the components that hold a choice or a position, together with the modal and the scrolling
 * container. Pagination and the modal get small stateful wrappers, because they are driven from
 * outside: the wrapper keeps the value, passes it down and takes the change back through a
 * callback. The checkbox, radio and stepper samples get fixed values and no handler.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '../button/button';
import { Checkbox } from '../checkbox/checkbox';
import { CheckboxGroup } from '../checkbox/checkbox-group';
import { Modal } from '../modal/modal';
import { ModalActions } from '../modal/modal-actions';
import { ModalContent } from '../modal/modal-content';
import { ModalHeader } from '../modal/modal-header';
import { Pagination } from '../pagination/pagination';
import { Radio } from '../radio/radio';
import { RadioGroup } from '../radio/radio-group';
import { Container } from '../screen-frame/screen-frame';
import { Stepper } from '../stepper/stepper';
import { Text } from '../text/text';
import type { Section } from './section';

/**
 * 75 characters with its closing space, which keeps the sentences apart when the text is repeated:
 * 3 times gives 225 characters, 12 times 900 and 30 times 2250.
 */
const LONG_TEXT = 'Autorizo el tratamiento de mis datos personales para la atención en salud. ';

/**
 * Keeps the current page for one Pagination, starting at 1. The two samples have separate state,
 * so moving one leaves the other where it is.
 */
function Pages({ count, variant }: { count: number; variant?: 'slider' }) {
  const [page, setPage] = useState(1);
  return (
    <Pagination
      count={count}
      page={page}
      variant={variant}
      onPageChange={(_event, next) => setPage(next)}
    />
  );
}

function Modals() {
  // One value says both whether a modal is shown and which one, so two cannot be open together;
  // undefined means none.
  const [shown, setShown] = useState<'card' | 'halfscreen' | 'fullScreen'>();
  // Serves the header, the close request and both actions. It takes no argument, so Cancelar and
  // Aceptar have the same effect here.
  const close = () => setShown(undefined);
  // The modal is mounted only while shown has a value, hence the constant open. For 'card' both
  // layout flags are false and the text is short; the other two get 30 repeats, to show them with
  // long content.
  return (
    <>
      <Button text="modal" onPress={() => setShown('card')} />
      <Button text="media pantalla" onPress={() => setShown('halfscreen')} />
      <Button text="pantalla completa" onPress={() => setShown('fullScreen')} />
      {shown && (
        <Modal
          open
          fullScreen={shown === 'fullScreen'}
          halfscreen={shown === 'halfscreen'}
          onRequestClose={close}
        >
          <ModalHeader title="Tus datos" onPressClose={close} />
          <ModalContent>
            <Text>{LONG_TEXT.repeat(shown === 'card' ? 3 : 30)}</Text>
          </ModalContent>
          <ModalActions
            actions={[
              { text: 'Cancelar', action: 'cancel', variant: 'outlined' },
              { text: 'Aceptar', action: 'send' },
            ]}
            onPressAction={close}
          />
        </Modal>
      )}
    </>
  );
}

export const choiceSections: Section[] = [
  {
    title: 'Checkbox',
    Example: () => (
      <CheckboxGroup value={['es']}>
        <Checkbox value="es" label="Español" />
        <Checkbox value="en" label="Inglés" checkVariant="regular" />
        <Checkbox value="fr" label={LONG_TEXT} variant="contained" />
      </CheckboxGroup>
    ),
  },
  {
    title: 'Radio',
    Example: () => (
      <RadioGroup value="sms">
        <Radio value="sms" label="Mensaje de texto" />
        <Radio value="email" label="Correo electrónico" />
        <Radio value="call" label="Llamada" variant="contained" />
        <Radio value="letter" label="Carta" disabled />
      </RadioGroup>
    ),
  },
  {
    title: 'Pagination',
    Example: () => (
      <>
        <Pages count={10} />
        <View style={{ padding: 12, backgroundColor: '#B4B4B4' }}>
          <Pages count={5} variant="slider" />
        </View>
      </>
    ),
  },
  {
    title: 'Stepper',
    Example: () => {
      const steps = ['Resumen', 'Detalle', 'Pago', 'Confirmación'].map((label) => ({ label }));
      return (
        <>
          <Stepper steps={steps} activeStep={2} />
          <View style={{ paddingVertical: 12, backgroundColor: '#00527B' }}>
            <Stepper steps={steps} activeStep={3} variant="outlined" />
          </View>
        </>
      );
    },
  },
  { title: 'Modal', Example: Modals },
  {
    title: 'Container',
    // The gallery page scrolls and so sets no limit on height; the fixed 300 gives the container
    // one, so that the 900 characters have something to overflow.
    Example: () => (
      <View style={{ height: 300 }}>
        <Container
          isButtom
          header={<Text style={{ padding: 12, color: '#fff' }}>Encabezado</Text>}
          subHeader={<Text style={{ padding: 12, color: '#fff' }}>Se va al desplazar</Text>}
        >
          <Text style={{ paddingTop: 30 }}>{LONG_TEXT.repeat(12)}</Text>
        </Container>
      </View>
    ),
  },
];
