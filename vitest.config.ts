import { availableParallelism, loadavg } from 'node:os';
import { defineConfig } from 'vitest/config';
import { findBrowser } from './tools/browser.mjs';

const BROWSER = '**/*.browser.test.ts';
const NOWHERE = ['node_modules', 'dist'];

/** A test that hangs is given up after a minute; a machine that has other work gets as much more time as it needs. */
const PATIENCE_MS = 60_000 * Math.max(1, (3 * loadavg()[0]!) / availableParallelism());

export default defineConfig({
  test: {
    pool: 'threads',
    env: { BROWSER_PATH: findBrowser() ?? '' },
    expect: { poll: { timeout: PATIENCE_MS / 3 } },
    testTimeout: PATIENCE_MS,
    hookTimeout: PATIENCE_MS,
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
