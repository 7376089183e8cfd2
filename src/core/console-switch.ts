import { specialFeatures } from './environment';

const LEVELS = ['log', 'info', 'debug', 'warn', 'error'] as const;

if (!specialFeatures.withLogs) {
  for (const level of LEVELS) console[level] = () => {};
}
