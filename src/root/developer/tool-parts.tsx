import type { ReactNode } from 'react';
import { StyleSheet, Switch, View } from 'react-native';
import { maskSecrets } from '@/core/secrets';
import { Button } from '@/kit/button/button';
import { Icon } from '@/kit/icon/icon';
import type { RegularIcons } from '@/kit/icon/icon-names';
import { Text } from '@/kit/text/text';

/** What developers read holds no secret. */
export function log(value: unknown): void {
  // biome-ignore lint/suspicious/noConsole: this is what the tools are for
  console.log(maskSecrets(value));
}

export function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <Text variant="h3" bold align="center" role="heading">
        {title}
      </Text>
      {children}
    </View>
  );
}

/** A tool that fails tells the log. */
export async function attempt(run: () => unknown): Promise<void> {
  try {
    await run();
  } catch (error) {
    log(error instanceof Error ? error.message : error);
  }
}

export interface Tool {
  text: string;
  icon?: RegularIcons;
  outlined?: boolean;
  run: () => unknown;
}

export function Tools({ tools }: { tools: readonly Tool[] }) {
  return tools.map(({ text, icon, outlined, run }) => (
    <Button
      key={text}
      text={text}
      caseType="noChange"
      variant={outlined ? 'outlined' : 'contained'}
      startIcon={icon && <Icon type="regular" name={icon} />}
      onPress={() => attempt(run)}
    />
  ));
}

interface SwitchItemProps {
  text: string;
  value: boolean;
  onValueChange: (value: boolean) => void;
}

export function SwitchItem({ text, value, onValueChange }: SwitchItemProps) {
  return (
    <View style={styles.row}>
      <Text style={styles.text}>{text}</Text>
      <Switch aria-label={text} value={value} onValueChange={onValueChange} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12, paddingVertical: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  text: { flex: 1 },
});
