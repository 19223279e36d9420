// Runs before every command: installs what a fresh clone lacks. With "browser" it also sees to one, and "webkit" adds the one
// of iPhones where that is easy.

import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { findBrowser, hasWebKit } from './browser.mjs';

if (!import.meta.dirname)
  stop(`This is Node ${process.version}, and Node 20.19 or newer is needed: https://nodejs.org`);
const ROOT = join(import.meta.dirname, '..');
if (/[#?*]/.test(ROOT)) stop(`Vite cannot work in a folder with #, ? or * in its path: rename ${ROOT}`);

/**
 * What it says goes to the error output, apart from what the command itself prints. Windows finds npm only with a shell.
 * @param {string} command
 */
const run = command => spawnSync(command, { cwd: ROOT, stdio: ['ignore', 2, 2], shell: true }).status === 0;

/** @param {string} problem @returns {never} */
function stop(problem) {
  console.error(problem);
  process.exit(1);
}

/**
 * @typedef {{ version?: string, optional?: boolean, devOptional?: boolean, os?: string[], cpu?: string[] }} Package
 * @param {string} file @returns {Record<string, Package>}
 */
const packagesIn = file => JSON.parse(readFileSync(join(ROOT, file), 'utf8')).packages;

/**
 * Some are made for one kind of machine. A folder that came along from another kind has the wrong ones.
 * @param {Package} one
 */
const runsHere = ({ os = [process.platform], cpu = [process.arch] }) =>
  os.includes(process.platform) && cpu.includes(process.arch);

/** Packages for other machines are optional and may be missing. */
function packagesAreThere() {
  if (!existsSync(join(ROOT, 'node_modules/.package-lock.json'))) return false;
  const there = packagesIn('node_modules/.package-lock.json');
  if (!Object.values(there).every(runsHere)) return false;
  return Object.entries(packagesIn('package-lock.json')).every(
    ([place, { version, optional, devOptional }]) =>
      place === '' || (there[place] ? there[place].version === version : (optional ?? devOptional)),
  );
}

if (!packagesAreThere()) {
  console.error('Installing packages …');
  if (!run('npm ci --include=dev --include=optional --no-audit --no-fund'))
    stop('The packages could not be installed: see above, then try again.');
}

/**
 * Only where that is allowed, and as easy as this.
 * @param {...string} packages
 */
function installFromDebian(...packages) {
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) return;
  console.error(`Installing ${packages.join(' and ')} …`);
  run('apt-get update -qq');
  run(`apt-get install -y -qq --no-install-recommends ${packages.join(' ')}`);
}

if (process.argv.includes('browser') && !findBrowser()) {
  installFromDebian('chromium');
  if (!findBrowser())
    stop('No browser found: install Chromium or Chrome, or say where one is with BROWSER_PATH=/path/to/it');
}

if (process.argv.includes('webkit') && !hasWebKit()) installFromDebian('webkit2gtk-driver', 'xvfb');
