import { useState } from 'react';
import type { SpecialFeatures } from '@/core/build-modes';
import { GlobalData } from '@/core/global-data';
import { maskSecrets } from '@/core/secrets';
import { Modal } from '@/kit/modal/modal';
import { ModalContent } from '@/kit/modal/modal-content';
import { ModalHeader } from '@/kit/modal/modal-header';
import { Text } from '@/kit/text/text';
import { device } from '@/platform/device';
import { ObserverConnection } from '@/shell/observer-connection';
import { MicrofrontEvents } from '@/web-apps/bridge';
import { useFeaturesStore } from './features-store';
import { keychainTools } from './keychain-tools';
import { otherTools } from './other-tools';
import { StoredValues } from './stored-values-tools';
import { log, Section, SwitchItem, type Tool, Tools } from './tool-parts';

type Flag = Exclude<keyof SpecialFeatures, 'mode' | 'microfrontToUse'>;

/** Changes the flag of the running process: every reader sees it at once, the next start does not. */
function FlagSwitch({ flag, text }: { flag: Flag; text: string }) {
  const [value, setValue] = useState(GlobalData.specialFeatures[flag]);
  const turn = (next: boolean) => {
    GlobalData.specialFeatures[flag] = next;
    setValue(next);
  };
  return <SwitchItem text={text} value={value} onValueChange={turn} />;
}

function ConnectionSwitch() {
  const [value, setValue] = useState(ObserverConnection.isConnected === true);
  const turn = () => {
    ObserverConnection.isConnected = !ObserverConnection.isConnected;
    setValue(ObserverConnection.isConnected);
  };
  return <SwitchItem text="Conexión a internet" value={value} onValueChange={turn} />;
}

interface DeveloperToolsProps {
  trackingSessionId: string;
}

export function DeveloperTools({ trackingSessionId }: DeveloperToolsProps) {
  const { open, closeSpecialFeatures } = useFeaturesStore();
  const [items, setItems] = useState('');

  const qaData = {
    trackingSessionId,
    OS: device.platform,
    deviceName: device.name,
    systemVersion: device.systemVersion,
    buildId: device.buildId,
    product: device.product ?? 'in ios not available',
    version: device.version,
  };
  const itemTools: Tool[] = [
    {
      text: 'View',
      icon: 'Eye',
      run: () => {
        const shown = maskSecrets(GlobalData.getStorage());
        log(shown);
        setItems(JSON.stringify(shown, null, 2));
      },
    },
    { text: 'Clear All', icon: 'Trash', outlined: true, run: () => GlobalData.clear() },
  ];

  return (
    <Modal open={open} fullScreen onRequestClose={closeSpecialFeatures}>
      <ModalHeader title="Dev mode" onPressClose={closeSpecialFeatures} />
      <ModalContent>
        <Section title="Data para Qa">
          {Object.entries(qaData).map(([name, value]) => (
            <Text key={name} bold>
              {name}: <Text>{value}</Text>
            </Text>
          ))}
        </Section>
        <Section title="Helpers">
          <FlagSwitch flag="unavailability" text="Simular servicios caidos" />
          <ConnectionSwitch />
          <FlagSwitch flag="activeInactivity" text="Inactividad" />
        </Section>
        <Section title="Api tracker">
          <FlagSwitch flag="environmentalProblems" text="Cuando los servicios estan caidos" />
          <FlagSwitch flag="foreverEnvironmentalProblems" text="Siempre desde el api tracker" />
          <FlagSwitch flag="saveResponse" text="Guardar responses en el api tracker" />
          <FlagSwitch flag="withLocalMocks" text="with mock response" />
          <FlagSwitch flag="saveErrors" text="Guardar los errores de la sesión" />
        </Section>
        <Section title="MicrofrontEvents">
          <Tools
            tools={[{ text: 'View logs', icon: 'Eye', run: () => log(MicrofrontEvents.logs) }]}
          />
        </Section>
        <Section title="AsyncStorage">
          <StoredValues />
        </Section>
        <Section title="SesionStorage">
          <Tools tools={itemTools} />
          {items !== '' && <Text>{items}</Text>}
        </Section>
        <Section title="keychain">
          <Tools tools={keychainTools} />
        </Section>
        <Section title="Others">
          <Tools tools={otherTools} />
        </Section>
      </ModalContent>
    </Modal>
  );
}
