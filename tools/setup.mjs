// Runs before every command: installs what a fresh clone lacks. With "browser" it also sees to one.

import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { findBrowser } from './browser.mjs';

const ROOT = join(import.meta.dirname, '..');

/**
 * What it says goes to the error output, apart from what the command itself prints.
 * @param {string} command
 * @param {string[]} args
 */
function run(command, ...args) {
  const { status } = spawnSync(command, args, {
    cwd: ROOT,
    stdio: ['ignore', 2, 2],
    shell: process.platform === 'win32',
  });
  return status === 0;
}

/** @param {string} problem @returns {never} */
function stop(problem) {
  console.error(problem);
  process.exit(1);
}

/** @param {string} file @returns {Record<string, { version?: string, optional?: boolean, devOptional?: boolean }>} */
const packagesIn = file => JSON.parse(readFileSync(join(ROOT, file), 'utf8')).packages;

/** Packages for other machines are optional and may be missing. */
function packagesAreThere() {
  if (!existsSync(join(ROOT, 'node_modules/.package-lock.json'))) return false;
  const there = packagesIn('node_modules/.package-lock.json');
  return Object.entries(packagesIn('package-lock.json')).every(
    ([place, { version, optional, devOptional }]) =>
      place === '' || (there[place] ? there[place].version === version : (optional ?? devOptional)),
  );
}

if (!packagesAreThere()) {
  console.error('Installing packages …');
  if (!run('npm', 'ci', '--no-audit', '--no-fund'))
    stop('The packages could not be installed: see above, then try again.');
}

if (process.argv.includes('browser') && !findBrowser()) {
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.error('Installing Chromium …');
    run('apt-get', 'update', '-qq');
    run('apt-get', 'install', '-y', '-qq', '--no-install-recommends', 'chromium');
  }
  if (!findBrowser())
    stop('No browser found: install Chromium or Chrome, or say where one is with BROWSER_PATH=/path/to/it');
}
