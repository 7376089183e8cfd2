import { useState } from 'react';
import { Icon } from '@/kit/icon/icon';
import { Input, type InputProps } from '@/kit/text-input/text-input';

/** A password that the member can look at while he types it. */
export function PasswordField(props: InputProps) {
  const [isHidden, setHidden] = useState(true);
  return (
    <Input
      {...props}
      variant="outlined"
      required
      inputMode="password"
      secureTextEntry={isHidden}
      startIcon={<Icon type="regular" name="Lock" width={16} height={16} />}
      endIcon={<Icon type="regular" name={isHidden ? 'EyeSlash' : 'Eye'} width={16} height={16} />}
      onPressDecorators={(_, part) => part === 'endIcon' && setHidden(!isHidden)}
    />
  );
}
