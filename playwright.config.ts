import { defineConfig } from '@playwright/test';
import { application } from './tools/addresses';

export default defineConfig({
  testDir: 'e2e',
  timeout: 60_000,
  forbidOnly: Boolean(process.env.CI),
  // One sandbox serves all journeys: what one member changes must not meet another's test.
  workers: 1,
  // A busy machine may let a page answer too late once.
  retries: process.env.CI ? 2 : 0,
  reporter: 'list',
  use: {
    baseURL: application,
    viewport: { width: 390, height: 844 },
    locale: 'es-CO',
    timezoneId: 'America/Bogota',
    trace: 'retain-on-failure',
    launchOptions: {
      executablePath: process.env.CHROMIUM_PATH,
      args: ['--disable-background-networking', '--disable-component-update', '--disable-sync'],
    },
  },
  webServer: {
    command: 'node tools/start.js',
    // The page starts when the sandbox answers, so both are there.
    url: application,
    reuseExistingServer: !process.env.CI,
    timeout: 180_000,
    gracefulShutdown: { signal: 'SIGTERM', timeout: 5000 },
  },
});
