// Helpers for tests that play the whole game without a screen: they open it, let time pass, and see and touch what a player does.
// For tests of one level there is `trial.ts`.

import { vi } from 'vitest';
import { assets } from '../engine/assets.ts';
import { Label } from '../engine/label.ts';
import type { Node } from '../engine/node.ts';
import { stage } from '../engine/stage.ts';
import { fingers } from '../engine/touch.ts';
import { resetSwitches } from '../game/common/switches.ts';
import { gameData } from '../game/data/gameData.ts';
import { myJsonCtl } from '../game/data/myJsonCtl.ts';
import { ManageCtl } from '../game/ManageCtl.ts';
import { buildFor, type Target } from '../game/SdkConfig.ts';
import { myBtnClick } from '../game/screens/parts/myBtnClick.ts';
import { UIManage } from '../game/screens/parts/UIManage.ts';
import { AudioManager } from '../game/services/AudioManager.ts';
import { BmsCtl } from '../game/services/BmsCtl.ts';
import { MyMsgCtl } from '../game/services/MyMsgCtl.ts';

/** Resets all but the player's storage, as if the page had just been opened. Call `startGame` next. */
export function openPage(target?: Target): void {
  stage.reset();
  resetSwitches();
  buildFor(target);
  AudioManager.instance.clear();
  UIManage.GetInstance().clear();
  MyMsgCtl.GetInstance()._msgMap.clear();
  myJsonCtl.jsonList.clear();
  myBtnClick.instance._btnClickList.clear();
  vi.spyOn(gameData, 'GetInstance').mockReturnValue(new gameData());
  vi.spyOn(BmsCtl, 'GetInstance').mockReturnValue(new BmsCtl());
}

/** Lets promises and files that are on their way go on. */
export const turn = () => new Promise(resolve => setImmediate(resolve));

/** Lets time pass; files that are on their way arrive meanwhile. */
export async function play(seconds: number): Promise<void> {
  for (let t = 0; t < Math.round(seconds * 20); t++) {
    do await turn();
    while (assets.loading > 0);
    stage.step(1 / 20);
  }
  await turn();
}

export const live = (name: string, within = stage.root): Node | undefined =>
  within.all().find(node => node.name === name && node.live);
export const read = (name: string) => live(name)?.get(Label)?.text;

/** The open screens and popups. */
export const shown = () =>
  [...ManageCtl.uiManage.m_uiList].flatMap(([name, { valid, active }]) => (valid && active ? [name] : [])).sort();

export const notices = () =>
  stage.root.all().flatMap(node => (node.name === 'lbTips' && node.live && node.get(Label)?.text) || []);

/** Taps the middle of a node that is seen, whatever lies before it, and lets some time pass. */
export async function tap(name: string, seconds = 1.6, within = stage.root): Promise<void> {
  const node = live(name, within);
  if (!node) throw new Error(`the player sees no "${name}"`);
  fingers.start(stage.root, 1, node.worldMiddle);
  fingers.end(1);
  await play(seconds);
}
