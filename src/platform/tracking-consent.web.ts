import type { TrackingStatus } from './types';

export const getTrackingStatus = async (): Promise<TrackingStatus> => 'unavailable';

export const requestTracking = getTrackingStatus;
