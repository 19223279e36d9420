// The game as a package for mini-game hosts, which have no page: the counterpart of main.ts.

import '../engine/old-phones.ts';
import { findComponentsWith } from '../engine/prefab.ts';
import { type MiniGameDevice, requestText, runMiniGame } from '../engine/view/mini-game.ts';
import { FONT_URL } from './common/LevelConstant.ts';
import { runtime, runtimeOf } from './MyPlatform/runtimes.ts';
import { findModule } from './modules.ts';
import { serverAt, targetName } from './SdkConfig.ts';
import { subpackages } from './screens/start/MyLoadSubAssetsCtl.ts';
import { network } from './services/http.ts';
import { startGame } from './start.ts';

interface Device extends MiniGameDevice {
  loadSubpackage(what: { readonly name: string; success(): void; fail(error: unknown): void }): void;
}

/** The build says which files came with the game. */
declare const PACKAGED: { readonly folder: string; readonly paths: readonly string[] };
const packaged = new Set(PACKAGED.paths);
/** Where all other files lie, VITE_FILES_SERVER. */
const SERVER = serverAt(import.meta.env?.VITE_FILES_SERVER);

const device = runtime(runtimeOf(targetName())!) as Device;

/** Screens that must be there without a network are the same as all others. */
const find = (address: string): string | undefined => {
  const path = address.replace(/^bundle\/local2\//, 'bundle/local/');
  return packaged.has(path) ? PACKAGED.folder + path : undefined;
};

network.send = async (address, { method, body, headers }) => {
  const url = /^https?:/.test(address) ? address : SERVER + address;
  const text = await requestText(device, url, { ...(method && { method }), body, headers: headers as object });
  return { ok: true, status: 200, text: async () => text };
};
subpackages.load = name =>
  new Promise((resolve, fail) => device.loadSubpackage({ name, success: () => resolve(), fail }));
findComponentsWith(findModule);
runMiniGame(device, { find, server: SERVER }, FONT_URL.TX).then(startGame, console.error);
