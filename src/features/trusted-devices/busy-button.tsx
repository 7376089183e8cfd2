import { ActivityIndicator } from 'react-native';
import { Button, type ButtonProps } from '@/kit/button/button';

const Spinner = ({ fill }: { fill?: string }) => <ActivityIndicator color={fill} />;

/** A button that shows a spinner while its press is worked on, and takes no other press until then. */
export function BusyButton({
  isBusy,
  text,
  onPress,
  ...button
}: ButtonProps & { isBusy: boolean }) {
  if (!isBusy) return <Button {...button} text={text} onPress={onPress} />;
  return (
    <Button
      {...button}
      text=""
      aria-label={String(text)}
      aria-busy
      aria-disabled
      startIcon={<Spinner />}
    />
  );
}
