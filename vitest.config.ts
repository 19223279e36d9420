import { defineConfig } from 'vitest/config';
import { findBrowser } from './tools/browser.mjs';

export default defineConfig({
  test: {
    include: ['**/*.test.ts'],
    exclude: ['node_modules', 'dist'],
    pool: 'threads',
    env: { BROWSER_PATH: findBrowser() ?? '' },
  },
});
