import { IconButton } from '@/kit/icon-button/icon-button';

interface DetailsButtonProps {
  'aria-label': string;
  isOpen: boolean;
  onChange: (isOpen: boolean) => void;
}

/** Shows and hides what a card keeps for those who ask for it. */
export const DetailsButton = ({ isOpen, onChange, ...label }: DetailsButtonProps) => (
  <IconButton
    {...label}
    aria-expanded={isOpen}
    type="regular"
    name={isOpen ? 'ChevronUp' : 'ChevronDown'}
    size="ExtraSmall"
    onPress={() => onChange(!isOpen)}
  />
);
