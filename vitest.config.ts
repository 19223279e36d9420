import { defineConfig } from 'vitest/config';
import { findBrowser } from './tools/browser.mjs';

const BROWSER = '**/*.browser.test.ts';
const NOWHERE = ['node_modules', 'dist'];

export default defineConfig({
  test: {
    pool: 'threads',
    env: { BROWSER_PATH: findBrowser() ?? '' },
    expect: { poll: { timeout: 10_000 } },
    // A machine may have other work, too.
    testTimeout: 60_000,
    hookTimeout: 60_000,
    projects: [
      {
        extends: true,
        test: { name: 'quick', include: ['**/*.test.ts'], exclude: [BROWSER, ...NOWHERE], sequence: { groupOrder: 0 } },
      },
      {
        // Without a graphics card a browser draws with the processor: it gets all cores for itself.
        extends: true,
        test: {
          name: 'browser',
          include: [BROWSER],
          exclude: NOWHERE,
          sequence: { groupOrder: 1 },
        },
      },
    ],
  },
});
