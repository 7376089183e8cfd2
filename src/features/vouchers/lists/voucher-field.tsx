import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '@/kit/text/text';

interface VoucherFieldProps {
  label: string;
  /** A text, or what stands for it. */
  children?: ReactNode;
  isBig?: boolean;
}

export function VoucherField({ label, children, isBig = false }: VoucherFieldProps) {
  const isText = typeof children !== 'object';
  return (
    <View accessible>
      <Text>{label}</Text>
      {isText ? (
        <Text variant={isBig ? 'h2' : 'h4'} bold={isBig}>
          {children}
        </Text>
      ) : (
        children
      )}
    </View>
  );
}
