/*
 * Holds the two forms of each opacity together: 50 needs 0.5 and '80', as 127.5 rounds to 128.
 */
import { opacities } from './theme';

test.each(Object.entries(opacities))('%s % is the same opacity in both forms', (percent, step) => {
  expect(step.rgba).toBe(Number(percent) / 100);
  expect(step.hex).toMatch(/^[0-9A-F]{2}$/);
  expect(Number.parseInt(step.hex, 16)).toBe(Math.round(step.rgba * 255));
});
