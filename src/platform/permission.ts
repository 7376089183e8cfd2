import type { PermissionResponse } from 'expo';
import type { Access } from './types';

/** An iPhone asks its owner once; Android stops when he has refused twice. */
export const toAccess = ({ granted, canAskAgain }: PermissionResponse): Access =>
  granted ? 'granted' : canAskAgain ? 'denied' : 'blocked';
