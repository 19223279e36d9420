// Opens the game, goes to one of its screens or popups by name, and photographs it.

import { assets } from '../engine/assets.ts';
import { onError } from '../engine/errors.ts';
import { findComponentsWith } from '../engine/prefab.ts';
import { stage } from '../engine/stage.ts';
import { MemoryStore, storage } from '../engine/storage.ts';
import { levelEvents } from '../game/common/levelEvents.ts';
import { ManageCtl } from '../game/ManageCtl.ts';
import { screenFor } from '../game/screens/parts/screenFor.ts';
import { network } from '../game/services/http.ts';
import { msg } from '../game/services/messages.ts';
import { startGame } from '../game/start.ts';
import { ORDER } from '../workshop/order.ts';
import { screenFiles } from '../workshop/screens.ts';
import type { Photo } from './camera.ts';
import { findModule } from './modules.ts';
import { drawnFiles, NEAR, shoot } from './painter.ts';
import { pass } from './play.ts';
import { emptyWorld } from './world.ts';

const [START_SECONDS, LEVEL_SECONDS, PATIENCE_SECONDS] = [4, 6, 5];
/** A screen that slides in has come by then. */
const SCREEN_SECONDS = 1;
const SETTLING_SECONDS = 3;
export const SCREEN_SCALE = 0.75;
const [FIRST] = ORDER as readonly [number];
/** One record with all data that any screen may want. */
const RECORD = {
  ...{ modeId: 1, devLv: -FIRST, levelId: 1, curLevelId: 1, plotId: 1, id: 1, unlock: 1 },
  ...{ world: '点击复活按钮恢复到错误操作前', failTipsStr: '这里写着错在哪里', call() {}, playCb() {} },
  ...{ showPrivacyPanelFlag: true, showUserPanelFlag: false },
  ...{ flyGoldKindArr: [1], targetNodePosArr: [{ x: 375, y: 1200 }], countArr: [10] },
};
/** Popups that lie over a level. */
const OVER_LEVEL = /^popup_(game|reload)/;

const send = (message: string, record: object) =>
  (ManageCtl.myMsgCtl.emit as (message: string, record: object) => void).call(ManageCtl.myMsgCtl, message, record);

/**
 * Photographs a screen as it comes, and again when all has settled. Errors are thrown. The game's own log is silent meanwhile.
 */
export async function photographScreen(name: string): Promise<Photo[]> {
  const { log, info } = console;
  console.log = console.info = () => {};
  const photograph = async (caption: string) => ({ caption, picture: await shoot(SCREEN_SCALE), box: NEAR });
  try {
    await openScreen(name);
    const first = await photograph(name);
    await pass(SETTLING_SECONDS);
    return [first, await photograph('…')];
  } finally {
    Object.assign(console, { log, info });
  }
}

async function openScreen(name: string): Promise<void> {
  if (!(await screenFiles(name))) throw new Error(`there is no screen "${name}"`);
  const problems: string[] = [];
  onError(error => problems.push(error instanceof Error ? (error.stack ?? error.message) : String(error)));
  emptyWorld();
  storage.store = new MemoryStore();
  findComponentsWith(findModule);
  network.send = async () => Response.json({ data: { isAuditing: 1 } });
  assets.files = drawnFiles();
  startGame();
  await pass(START_SECONDS);
  const { uiManage, gameData } = ManageCtl;
  await gameData.loadPlots(); // the page of stories, from which one comes to each of them, has loaded them
  if (OVER_LEVEL.test(name) || name === 'gameView') {
    gameData.setCurModeId(1);
    gameData.setCurDevId(-FIRST);
    gameData.setCurLevelId(1);
    send('showGameView', {});
    await pass(LEVEL_SECONDS);
  }
  if (!uiManage.live(name)) {
    const message = Object.values(msg).find(message => screenFor(message) === name);
    if (name === 'popup_gameWinView')
      levelEvents.emit('game_success2'); // it tells what the win has brought
    else if (message) send(message, RECORD);
    else uiManage.showUI(name, stage.root.children[0]!, RECORD);
    for (let waited = 0; !uiManage.live(name) && waited < PATIENCE_SECONDS; waited += 0.1) await pass(0.1);
    await pass(SCREEN_SECONDS);
  }
  if (problems.length > 0) throw new Error(problems.join('\n'));
  if (!uiManage.live(name)) throw new Error(`"${name}" does not come when it is asked for`);
}
