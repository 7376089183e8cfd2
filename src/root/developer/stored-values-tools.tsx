import { create } from 'zustand';
import { getJsonParseOrValue } from '@/core/objects';
import { maskSecrets } from '@/core/secrets';
import type { StoredName } from '@/core/stored-names';
import {
  clearAllAsyncStorage,
  getAllAsyncStorage,
  removeValueFromAsyncStorage,
  setValueFromAsyncStorage,
} from '@/core/stored-values';
import { Icon } from '@/kit/icon/icon';
import { Input } from '@/kit/text-input/text-input';
import { attempt, log, type Tool, Tools } from './tool-parts';

const LONGEST_SHOWN = 200;

interface Entry {
  key: StoredName;
  /** The stored text, without secrets. */
  shown: string;
  /** What was typed in its place. */
  text?: string;
}

async function readEntries(): Promise<Entry[]> {
  return (await getAllAsyncStorage()).map(([key, stored]) => {
    const value = maskSecrets(getJsonParseOrValue(stored), key);
    return {
      key: key as StoredName,
      shown: typeof value === 'string' ? value : JSON.stringify(value),
    };
  });
}

interface Panels {
  added: { key: string; value: string } | null;
  entries: Entry[] | null;
}

/** The two panels stay as they are while the modal is closed. */
const usePanels = create<Panels>(() => ({ added: null, entries: null }));

const setAdded = (added: Panels['added']) => usePanels.setState({ added });
const setEntries = (entries: Panels['entries']) => usePanels.setState({ entries });

export function StoredValues() {
  const { added, entries } = usePanels();
  const tools: Tool[] = [
    {
      text: 'View',
      icon: 'Eye',
      run: async () => log((await readEntries()).map(({ key, shown }) => [key, shown])),
    },
    { text: 'Clear All', icon: 'Trash', outlined: true, run: clearAllAsyncStorage },
    { text: 'Add', icon: 'Circleplus', run: () => setAdded(added ? null : { key: '', value: '' }) },
    {
      text: 'Modify',
      icon: 'Pen',
      outlined: true,
      run: async () => setEntries(entries ? null : await readEntries()),
    },
  ];

  return (
    <>
      <Tools tools={tools} />
      {added && (
        <>
          <Input
            label="Key"
            value={added.key}
            onChangeText={(key) => setAdded({ ...added, key })}
          />
          <Input
            label="Value"
            value={added.value}
            onChangeText={(value) => setAdded({ ...added, value })}
            onSubmitEditing={() =>
              attempt(() => setValueFromAsyncStorage(added.key as StoredName, added.value))
            }
          />
        </>
      )}
      {entries?.map(({ key, shown, text }) => (
        <Input
          key={key}
          label={key}
          placeholder={shown.slice(0, LONGEST_SHOWN)}
          value={text ?? ''}
          onChangeText={(typed) =>
            setEntries(
              entries.map((entry) => (entry.key === key ? { ...entry, text: typed } : entry)),
            )
          }
          onSubmitEditing={() => attempt(() => setValueFromAsyncStorage(key, text))}
          endIcon={<Icon type="regular" name="Trash" />}
          endIconLabel={`Eliminar ${key}`}
          onPressDecorators={(_, decoration) => {
            if (decoration !== 'endIcon') return;
            attempt(() => removeValueFromAsyncStorage(key));
            setEntries(null);
          }}
        />
      ))}
    </>
  );
}
