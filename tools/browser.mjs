// The browser of this machine, for tests and photographs.

import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { secondsOf } from './patience.mjs';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome', 'microsoft-edge'];

/** Where macOS and Windows keep them, whose installers leave the PATH alone. */
const { PROGRAMFILES = '', 'PROGRAMFILES(X86)': OLD_PROGRAMS = '', LOCALAPPDATA = '' } = process.env;
const ELSEWHERE =
  process.platform === 'darwin'
    ? ['Google Chrome', 'Chromium', 'Microsoft Edge'].map(name => `/Applications/${name}.app/Contents/MacOS/${name}`)
    : [PROGRAMFILES, OLD_PROGRAMS, LOCALAPPDATA]
        .filter(Boolean)
        .flatMap(folder =>
          ['Google/Chrome/Application/chrome.exe', 'Microsoft/Edge/Application/msedge.exe'].map(file =>
            join(folder, file),
          ),
        );

/** @param {string} file */
function canRun(file) {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/** The setting BROWSER_PATH, or the first browser on the PATH. */
export function findBrowser() {
  if (process.env.BROWSER_PATH) return process.env.BROWSER_PATH;
  const folders = (process.env.PATH ?? '').split(delimiter).filter(Boolean);
  return [...NAMES.flatMap(name => folders.map(folder => join(folder, name))), ...ELSEWHERE].find(canRun);
}

/**
 * A page that waits for as long as it takes: `workOf` says when that is too long.
 * @param {import('playwright-core').Browser} browser
 * @param {import('playwright-core').BrowserContextOptions} options
 */
export async function openPage(browser, options = {}) {
  const page = await browser.newPage(options);
  page.setDefaultTimeout(0);
  return page;
}

/**
 * Tells the seconds of the processor's time that a browser has taken so far, together with this process.
 * @param {import('playwright-core').Browser} browser
 */
export async function workOf(browser) {
  const session = await browser.newBrowserCDPSession();
  return async () => {
    const { processInfo } = await session.send('SystemInfo.getProcessInfo');
    return processInfo.reduce((sum, { cpuTime }) => sum + cpuTime, secondsOf(process.cpuUsage()));
  };
}

/** A browser without a window, which draws with the processor where there is no graphics card. */
export async function openBrowser() {
  const { chromium } = await import('playwright-core');
  const executablePath = findBrowser();
  if (!executablePath) throw new Error('no browser found: see BROWSER_PATH in the README');
  return chromium.launch({
    executablePath,
    timeout: 0,
    args: ['--use-gl=angle', '--use-angle=swiftshader', '--enable-unsafe-swiftshader'],
  });
}
