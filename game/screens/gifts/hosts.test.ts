// Things that players find in the game on some hosts only. Each host is a stand-in, and its player says yes or no.

import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { assets } from '../../../engine/assets.ts';
import { clock } from '../../../engine/clock.ts';
import { onError } from '../../../engine/errors.ts';
import { events } from '../../../engine/events.ts';
import { findComponentsWith } from '../../../engine/prefab.ts';
import { stage } from '../../../engine/stage.ts';
import { MemoryStore, storage } from '../../../engine/storage.ts';
import { fingers } from '../../../engine/touch.ts';
import { live, notices, openPage, play, read, shown, tap } from '../../../player/house.ts';
import { miniGameHost } from '../../../servers/hosts/miniGame.ts';
import type { Phone } from '../../../servers/hosts/phone.ts';
import { quickFiles } from '../../../workshop/quick.ts';
import { tables } from '../../../workshop/tables.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { type Runtime, runtimeOf } from '../../MyPlatform/runtimes.ts';
import { findModule } from '../../modules.ts';
import { build, type Target } from '../../SdkConfig.ts';
import { network } from '../../services/http.ts';
import { myXxtea } from '../../services/myXxtea.ts';
import { startGame } from '../../start.ts';

/**
 * What the player answers to whatever the host asks. It is read at each question, so a test may
 * change it during a visit.
 */
let saysYes = true;
let settings: object;
const decide = async () => saysYes;
/**
 * One answer serves for watching, sharing and asking. The wait ends at once, so the host adds no
 * time of its own.
 */
const phone: Phone = { watch: decide, share: decide, ask: decide, banner: () => () => {}, wait: async () => {} };

/**
 * Puts the host on the global object before the page opens. The changes lie over its own
 * functions, and undefined takes one away. The storage stays, so a second call is a later visit of
 * the same player.
 */
async function visit(target: Target, changes: Runtime = {}): Promise<void> {
  const name = runtimeOf(target)!;
  const { globals } = miniGameHost(name, phone);
  vi.stubGlobal(name, { ...globals[name], ...changes });
  openPage(target);
  startGame();
  await play(4);
}
const toModes = () => {
  ManageCtl.myMsgCtl.emit('showMainView');
  return play(1);
};
const freeLevels = () => ManageCtl.gameData.getFreeUnlockCount();

beforeAll(() => tables());
beforeEach(() => {
  saysYes = true;
  settings = { isAuditing: 1 };
  clock.reset(new Date(2026, 0, 15, 12).getTime());
  storage.store = new MemoryStore();
  findComponentsWith(findModule);
  // The settings are read at each request, so a test can replace them before it visits again.
  network.send = async address => Response.json({ data: address.includes('config/info') ? settings : {} });
  assets.files = quickFiles();
  onError(error => {
    throw error;
  });
  for (const channel of ['info', 'warn', 'log'] as const) vi.spyOn(console, channel).mockImplementation(() => {});
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

test('a shortcut on the desktop is worth an hour on KS, once, and the host is asked each time', async () => {
  const addShortcut = vi.fn();
  await visit('KS', { addShortcut });
  await toModes();
  await tap('btnAddHomeKS', 0.3);
  expect([notices(), live('addHomeAwardNaode')]).toEqual([['恭喜获得畅玩1小时'], undefined]);
  await play(3);
  await tap('btnAddHomeKS', 0.3);
  // The mock answers nothing by itself, so the test calls the fail that the second tap handed
  // over. The hour was given at the first tap, before any answer; this time only the notice for
  // the code -10005 appears.
  addShortcut.mock.lastCall![0].fail({ code: -10005 });
  expect([notices(), addShortcut.mock.calls.length]).toEqual([['暂不支持该功能'], 2]);
});

test('that hour is not lost on a day of all levels that has run out meanwhile', async () => {
  await visit('KS');
  await toModes();
  const { gameData } = ManageCtl;
  // Five steps open all levels for a day, and 48 hours later that day is over. The hour must then
  // be kept in a time of its own, while unlockTime is back at -1; added to the old period it would
  // be lost.
  gameData.addUnlockAllCount(5);
  clock.advance(48 * 3600_000);
  await tap('btnAddHomeKS', 0.3);
  expect([gameData.getUnlockAllInfo().unlockTime, gameData.getFreeUnlockLvTime() !== -1]).toEqual([-1, true]);
});

// The lists hold the free levels after each of two taps on the same day: android gives one at the
// first tap and no more at the second, ios gives none.
test.each([
  ['android', [1, 1]],
  ['ios', [0, 0]],
])('on Bilibili it is worth a level a day, on %s phones: %j', async (platform, levels) => {
  await visit('Bilibili', { getSystemInfo: ({ success }) => success?.({ platform }) });
  await toModes();
  const given: number[] = [];
  for (const _ of levels) {
    await tap('btnAddHomeBl', 3);
    given.push(freeLevels());
  }
  expect(given).toEqual(levels);
});

test('whoever often uses the game on KS gets a level, and the button goes; who says no may think again', async () => {
  saysYes = false;
  await visit('KS');
  await toModes();
  await tap('btnFavoriteKS', 0.5);
  // A refusal sets no flag and leaves the button where it is, so the next tap can still earn the
  // level.
  expect([notices(), freeLevels()]).toEqual([['设置失败'], 0]);
  saysYes = true;
  await tap('btnFavoriteKS');
  expect([freeLevels(), live('btnFavoriteKS')]).toEqual([1, undefined]);
});

test('buttons of one host are on no other, and on none that cannot do it', async () => {
  const there = () => ['btnAddHome', 'btnAddHomeKS', 'btnFavorite', 'btnFavoriteKS'].filter(name => live(name));
  await visit('ZJTD');
  await toModes();
  expect(there()).toEqual(['btnAddHome', 'btnFavorite']);
  await visit('ZJTD_lirum');
  await toModes();
  expect(there()).toEqual(['btnFavorite']);
  // Two ways of being unable: the function is missing, or the check fails. A failed check keeps
  // btnAddHome hidden, whereas btnAddHomeKS shows itself after one.
  await visit('ZJTD', { showFavoriteGuide: undefined, checkShortcut: ({ fail }) => fail?.({}) } as Runtime);
  await toModes();
  expect(there()).toEqual([]);
});

test('the side bar of one app leads to a key', async () => {
  await visit('ZJTD');
  await tap('btnWelfare');
  await tap('btnGo');
  await tap('btnGet', 0.5);
  expect([notices(), live('btnWelfare')]).toEqual([['恭喜获得免费一把免费钥匙'], undefined]);
});

test('the gift behind the side bar of KS is there again tomorrow, also when the game has never been closed', async () => {
  await visit('KS_rimek');
  ManageCtl.myMsgCtl.emit('showLevelView');
  await play(1);
  ManageCtl.gameData.setGetFreeUnlockInGameKs();
  // The mark on the button is refreshed by this event; changing the data alone would leave it as
  // it was.
  ManageCtl.myMsgCtl.emit('getInGameKsDone');
  await tap('btnInGame', 0.5);
  expect(notices()).toEqual(['今天的奖励已领取，请明天再尝试']);
  clock.advance(24 * 3600_000);
  // Coming back is enough for the game to notice the new day. The mark is active again, so the tap
  // opens the pop-up instead of giving the notice.
  events.emit('shown');
  await tap('btnInGame');
  expect(shown()).toContain('popup_inGameKSView');
});

test('on HUAWEI nobody plays before he has agreed and logged in', async () => {
  saysYes = false;
  await visit('HUAWEI');
  expect(live('levelView')).toBeUndefined();
  // This gives the consent. The login after it is answered with no, so a page of its own asks for
  // it again.
  await tap('btnOK');
  expect(shown()).toContain('popup_huaweiLoginView');
  saysYes = true;
  await tap('btnOK', 4);
  // The refused login and the second try belong to one visit, so the count is 1.
  expect([shown(), ManageCtl.gameData.getOpenGameCount()]).toEqual([['levelView', 'mainPageView'], 1]);
  await visit('HUAWEI'); // he is not asked again
  expect([shown(), ManageCtl.gameData.getOpenGameCount()]).toEqual([['levelView', 'mainPageView'], 2]);
});

test('a host that never answers the login on HUAWEI is asked again', async () => {
  await visit('HUAWEI', { gameLoginWithReal() {} });
  await tap('btnOK');
  expect(shown()).not.toContain('popup_huaweiLoginView');
  // This host never calls back. Somewhere within these 20 seconds the game stops waiting and shows
  // the page for the login.
  await play(20);
  expect(shown()).toContain('popup_huaweiLoginView');
});

test('developers get in by eight taps, where the server lets them, and stay until a level is found', async () => {
  const knock = async () => {
    await toModes();
    for (let i = 0; i < 8; i++) await tap('debugDoor', 0.1);
    await play(1);
  };
  await visit('WX');
  await knock();
  expect(shown()).not.toContain('debugView');
  // Eight taps do nothing until the server sends GM. The new settings reach the game with the next
  // visit.
  settings = { isAuditing: 1, GM: 1 };
  await visit('WX');
  await knock();
  await tap('toggleVideo');
  await tap('btnGo', 0.5);
  expect([shown().includes('debugView'), notices()]).toEqual([true, ['没有此开发关卡']]);
  expect(ManageCtl.persistRootNode.lookVidepDebugFlag).toBe(true);
});

test('a gesture shows for a moment whose game it is; one tap more does no harm', async () => {
  await visit('WX');
  await toModes();
  const door = live('infoDoor')!;
  // A touch that starts in the middle of the door and ends dx beside it: 0 is a tap, 150 a stroke
  // to the right and -150 one to the left.
  const stroke = async (dx: number) => {
    fingers.start(stage.root, 1, door.worldPosition);
    fingers.end(1, { x: door.worldPosition.x + dx, y: door.worldPosition.y });
    await play(0.1);
  };
  // Seven parts of the gesture must show nothing yet; the tap that follows is the eighth and
  // completes it.
  for (const dx of [150, 0, 0, -150, 150, 0, -150]) await stroke(dx);
  expect(shown()).not.toContain('debugView2');
  await stroke(0);
  await play(0.5);
  expect(read('lbContent')).toBe(`${build.BMS_APP_NAME} ${build.BMS_VERSION}`);
  await play(3);
  expect(shown()).not.toContain('debugView2');
});

test('a text of the build can be read with its key only', () => {
  const secret = 'e6ea0b93c090d39ee6ee48a0';
  expect(myXxtea.xxtea_decrypt(secret, 'abcdefghijklmnop')).toBe('动动脑筋');
  // This key differs in its last letter alone, and that must be enough to lose the text.
  expect(myXxtea.xxtea_decrypt(secret, 'abcdefghijklmnoq')).not.toBe('动动脑筋');
});
