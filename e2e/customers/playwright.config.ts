import { defineConfig } from '@playwright/test';
import tested from '../../playwright.config.ts';
import { customersSettings } from './settings.ts';

// For the stand-in, and for what the tests themselves read of the settings.
Object.assign(process.env, customersSettings);

/** The main roads through the build that customers get, which takes no launch arguments and knows no stand-in. */
export default defineConfig({
  ...tested,
  testDir: '.',
  testIgnore: [],
  // The stand-in's chats and partners' pages lie on this machine.
  use: { ...tested.use, permissions: ['local-network-access'] },
  webServer: {
    command: 'node sandbox/main.ts --port 0 --static build/web',
    cwd: '../..',
    wait: { stdout: /Stand-in back end on (?<stand_in_url>http:\S+)/ },
  },
});
