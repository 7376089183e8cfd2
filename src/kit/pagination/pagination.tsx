import type { GestureResponderEvent } from 'react-native';
import { namesTable } from '../theme/names-table';
import { Slider } from './slider';
import { Standard } from './standard';

const PaginationVariants = namesTable('standard', 'slider');
type PaginationVariants = keyof typeof PaginationVariants;

export type PaginationProps = {
  count: number;
  page?: number;
  variant?: PaginationVariants;
  siblingCount?: number;
  boundaryCount?: number;
  onPageChange?: (event: GestureResponderEvent, page: number) => void;
};

export function Pagination({
  variant = 'standard',
  siblingCount,
  boundaryCount,
  ...rest
}: PaginationProps) {
  return variant === 'standard' ? (
    <Standard siblingCount={siblingCount} boundaryCount={boundaryCount} {...rest} />
  ) : (
    <Slider {...rest} />
  );
}
