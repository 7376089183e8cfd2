import { Button, type ButtonProps } from '@/kit/button/button';
import { Icon } from '@/kit/icon/icon';

export const FilterButton = ({ onPress }: Pick<ButtonProps, 'onPress'>) => (
  <Button
    text="Filtrar"
    variant="outlined"
    startIcon={<Icon type="regular" name="Filter" width={16} height={16} />}
    onPress={onPress}
  />
);
