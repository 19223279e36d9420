/*
 * Plays the list of levels, its tabs and its popups from outside, as a player would: open()
 * prepares a saved state and starts the game, tap() touches nodes by name, and read(), shown() and
 * notices() tell what is on the screen. Before a test begins, the clock, the random seed, the
 * store, the server and the files are set anew, so a test may change them freely. The tables of
 * levels come from text(), which answers with thirteen short rows and leaves what it does not know
 * to the real files. Time moves through play() and clock.advance(), so results that need loading
 * or a countdown are read after one of these.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { assets } from '../../../engine/assets.ts';
import { clock } from '../../../engine/clock.ts';
import { Component } from '../../../engine/component.ts';
import { onError } from '../../../engine/errors.ts';
import { events } from '../../../engine/events.ts';
import { Label } from '../../../engine/label.ts';
import { Texture } from '../../../engine/picture.ts';
import { findComponentsWith, offerComponents } from '../../../engine/prefab.ts';
import { seed } from '../../../engine/random.ts';
import { stage } from '../../../engine/stage.ts';
import { MemoryStore, storage } from '../../../engine/storage.ts';
import { EditBox } from '../../../engine/widgets/index.ts';
import { live, notices, openPage, play, read, shown, tap } from '../../../player/house.ts';
import { quickFiles } from '../../../workshop/quick.ts';
import { MODES } from '../../../workshop/tables.ts';
import { gameData } from '../../data/gameData.ts';
import { TaskCtl } from '../../data/TaskCtl.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { findModule } from '../../modules.ts';
import type { Target } from '../../SdkConfig.ts';
import { network } from '../../services/http.ts';
import { startGame } from '../../start.ts';
import { checkShowHotView } from './levelView_hot.ts';

/** Stands for the level host, and for the screens that are not made yet. */
class SomeScreen extends Component {}
// The prefabs that text() makes up name their component "SomeScreen", so the class has to be
// offered under that name before one of them is built.
offerComponents({ SomeScreen });
/**
 * Prefabs that text() replaces with an empty screen. They still appear in shown(), which is enough
 * to tell where a tap has led.
 */
const ELSEWHERE = ['gameView', 'buildView', 'plotView', 'popup_dailychallengeView', 'popup_taskView'];

/**
 * Thirteen names fill two pages of six and leave one for a third, hence the "/3" in the tests. The
 * characters matter to the search test: 门 is in the first three names and 窗 in the next three.
 */
const NAMES = ['开门', '关门', '偷门', '敲窗', '砸窗', '修窗', '搬家', '扫地', '做饭', '洗碗', '晾衣', '睡觉', '起床'];
/**
 * BaseID is the negative of id, so an expectation such as [1, -8, 8] shows at once if the two
 * numbers have been mixed up.
 */
const levels = NAMES.map((Name, i) => ({ id: i + 1, BaseID: -(i + 1), Name, levelType: 2 }));
/**
 * The tables are objects with keys from "1" on, not arrays; openFirstLevels, for one, looks for
 * the first level under the key 1.
 */
const numbered = (rows: readonly object[]) => Object.fromEntries(rows.map((row, i) => [i + 1, row]));
const real = quickFiles();

/**
 * Goes from the special cases to the general one, and the order counts: type4 would also match the
 * pattern for ordinary lists, so it has to be answered before that.
 */
async function text(address: string): Promise<string> {
  // An address ending in "json/type4.json" gives the folder "json" and the name "type4". One that
  // does not match gives no folder and an empty name, and so falls through to the real files.
  const [, folder, name = ''] = /(json|prefab)\/(\w+)\.json$/.exec(address) ?? [];
  if (folder === 'prefab' && ELSEWHERE.includes(name)) {
    return JSON.stringify({ name, components: [{ type: 'SomeScreen' }] });
  }
  // Leaves out level 1 and numbers the rest again, so this list begins with BaseID -2 under id 1.
  // The test about a level that is free in one list rests on this difference.
  if (name === 'type4') return JSON.stringify(numbered(levels.slice(1).map((level, i) => ({ ...level, id: i + 1 }))));
  if (folder === 'json' && /^(all|level_config|type\d.*)$/.test(name)) return JSON.stringify(numbered(levels));
  if (name === 'type_config') {
    // The keys of MODES become levelType and order as numbers, since Object.entries gives them as
    // strings.
    const rows = Object.entries(MODES).map(([mode, row]) => ({ ...row, levelType: Number(mode), order: Number(mode) }));
    return JSON.stringify(numbered(rows));
  }
  return real.text(address);
}

/** The operations server's answer. */
let launch: Readonly<Record<string, unknown>> = {};

/**
 * Starts the game for a player who has passed the first levels: with passed = 7 the levels -1 to
 * -7 are passed and -8 is unlocked; with 0 only -1 is unlocked. What the server should answer has
 * to be in launch before this is called.
 */
async function open(target?: Target, passed = 0): Promise<void> {
  openPage(target);
  // Loading comes first, so that the changes below are made to the loaded state, and startGame()
  // last, so that the first screen already finds them.
  gameData.GetInstance().loadData();
  gameData.GetInstance().addOpenGameCount(); // some hosts begin their first start in a level
  for (let level = 1; level <= passed; level++) gameData.GetInstance().setPassLvByDevLv(-level);
  gameData.GetInstance().unlockLvByDevLv(-passed - 1);
  startGame();
  await play(4);
}

/**
 * Gives false while no level is on the screen, otherwise mode, BaseID and level number. One
 * comparison thus covers both whether a level runs and which one.
 */
const playing = () => {
  const { gameData } = ManageCtl;
  return shown().includes('gameView') && [gameData.getCurModeId(), gameData.getCurDevId(), gameData.getCurLevelId()];
};

beforeEach(() => {
  // Ten in the morning UTC; a step of 24 hours from here therefore crosses exactly one midnight,
  // which the tests of the daily news need.
  clock.reset(Date.UTC(2026, 0, 15, 10));
  seed(1);
  storage.store = new MemoryStore();
  // The answer below reads this variable when the request comes, not now. Emptying it here keeps
  // one test's settings out of the next.
  launch = {};
  findComponentsWith(findModule);
  // Any request succeeds. Only the one for config/info carries settings, and as launch is spread
  // last, a test can also override isAuditing.
  network.send = async address =>
    Response.json({ data: address.includes('config/info') ? { isAuditing: 1, ...launch } : {} });
  vi.spyOn(TaskCtl.prototype, 'doTask').mockResolvedValue(); // nobody is there yet to tell of it
  assets.files = {
    text,
    // Pictures of levels get an empty texture of 640 by 304, so the thirteen rows need no picture
    // files of their own; other textures are the real ones.
    texture: address =>
      /levelIcon/.test(address) ? Promise.resolve(new Texture(address, 640, 304)) : real.texture(address),
    sound: async () => ({ seconds: 1 }),
  };
  // An error reported to the engine is thrown again here instead of being passed over, so that it
  // does not go unnoticed.
  onError(error => {
    throw error;
  });
  // console.error is left out on purpose of this list and still prints.
  for (const channel of ['info', 'warn', 'log'] as const) vi.spyOn(console, channel).mockImplementation(() => {});
});
// Takes back the spies, also those a test has set itself. The clock, the store, network.send and
// assets.files are no spies; beforeEach replaces them.
afterEach(() => void vi.restoreAllMocks());

describe('the list of levels', () => {
  test('opens where the player left off, and plays what is open', async () => {
    // Seven levels passed make level 8 the next one, and at six to a page it is the second card of
    // page 2.
    await open(undefined, 7);
    expect([read('lbCurPage'), read('lbPassed'), read('lbModeName')]).toEqual(['2/3', '7/13', '主线']);
    await tap('level8');
    expect(playing()).toEqual([1, -8, 8]);
    ManageCtl.myMsgCtl.emit('showLevelView');
    await play(1);
    expect([shown(), read('lbCurPage')]).toEqual([['levelView', 'mainPageView'], '2/3']);
    await tap('btnNextPage');
    // There are thirteen levels, so the fourteenth card is the one for a level still being made:
    // it answers with a notice and starts nothing.
    await tap('level14', 0.3);
    expect([playing(), notices()]).toEqual([false, ['别催别催，这关还在拍']]);
    // The last page is followed by the first.
    await tap('btnNextPage');
    expect(read('lbCurPage')).toBe('1/3');
  });

  test('a list of levels to play again is put together mark by mark, and no level opens', async () => {
    await open('H5_NO_ADS', 3);
    await tap('toggleResetLv');
    // Level 5 is tapped here and once more below, which takes it out again. The other two keep the
    // order of the taps, so -2 comes before -1.
    for (const level of ['level2', 'level5', 'level1']) await tap('resetLvNode', 0.5, live(level));
    await tap('resetLvNode', 0.5, live('level5'));
    const { gameData } = ManageCtl;
    expect([shown(), gameData.getResetLvArr().map(({ devLv }) => devLv)]).toEqual([
      ['levelView', 'mainPageView'],
      [-2, -1],
    ]);
  });

  test('the levels to play again go on where they were, after one that a video has opened', async () => {
    await open('H5_NO_ADS', 3);
    const { gameData } = ManageCtl;
    // The queue is 1, 2, 3, and flag 1 switches replaying on. Playing level 1 makes -2 the next;
    // level 5 is not in the queue, so playing it leaves the next at -2 rather than going on to -6.
    for (const level of [1, 2, 3]) gameData.addResetLvArr(1, -level, level);
    gameData.setResetLvFlag(1);
    await tap('level1');
    const next = async () => (await gameData.getNextDevLv(1, 1)).devLv;
    expect([playing(), await next()]).toEqual([[1, -1, 1], -2]);
    ManageCtl.myMsgCtl.emit('showLevelView');
    await play(1);
    await tap('level5');
    await tap('unlockVidepNode');
    expect([playing(), await next()]).toEqual([[1, -5, 5], -2]);
  });

  test('a level that is free in one list is free in all', async () => {
    await open();
    // An opacity of 0 means no lock, 255 a closed level. Nothing has been passed, so level 2 is
    // open just because type4 begins with it.
    const locks = [1, 2, 3].map(level => live('lockNode', live(`level${level}`))!.opacity);
    expect(locks).toEqual([0, 0, 255]);
    await tap('level2');
    expect(playing()).toEqual([1, -2, 2]);
  });

  test('who has passed all levels before it goes on, wherever he passed them', async () => {
    await open();
    // open() has unlocked no more than -1, and nothing here unlocks -4. That the first three
    // levels are passed has to be enough for the list to open the fourth.
    for (const level of [1, 2, 3]) gameData.GetInstance().setPassLvByDevLv(-level); // in other lists
    ManageCtl.myMsgCtl.emit('showMainView');
    await play(1);
    await tap('btnAll');
    await tap('level4');
    expect(playing()).toEqual([1, -4, 4]);
  });

  test('a closed level opens for a key, then for a video', async () => {
    await open();
    const { gameData } = ManageCtl;
    // One key as a prop and one as a free unlock are shown as a sum: 2 before level 3, 1 before
    // level 4, and at level 5 the label is gone and the video is what remains.
    gameData.addPropById(2, 1);
    gameData.addFreeUnlockCount(1);
    for (const [level, keys] of [
      [3, '2'],
      [4, '1'],
      [5, undefined],
    ] as const) {
      await tap(`level${level}`);
      expect([playing(), read('lbUnlockCount'), read('lbAllUnloclNum')]).toEqual([false, keys, '(0/5)']);
      // Either way the level has to start at once, with the popup and the list gone and the level
      // unlocked for good.
      await tap(keys ? 'propUnlockNode' : 'unlockVidepNode');
      expect([playing(), shown(), gameData.checkDevLvIsUnlock(-level)]).toEqual([
        [1, -level, level],
        ['gameView'],
        true,
      ]);
      expect(gameData.getPropCountById(2)).toBe(0); // the first one spent
      ManageCtl.myMsgCtl.emit('showLevelView');
      await play(1);
    }
    expect(gameData.getFreeUnlockCount()).toBe(0);
  });

  // Three kinds of mode: in 1 the first level is free, in 5 it is closed but opens with all the
  // others, and in 6 it stays closed even then.
  test.each([
    [1, true, true],
    [5, false, true],
    [6, false, false],
  ])('in mode %i the first level is open: %s, and while all levels are: %s', async (modeId, atFirst, later) => {
    await open();
    const { gameData, myMsgCtl } = ManageCtl;
    // With no level counted as unlocked, an open first level can come only from the rules of the
    // mode or from the time when all are open.
    vi.spyOn(gameData, 'checkDevLvIsUnlock').mockReturnValue(false);
    const firstIsOpen = async () => {
      gameData.setCurModeId(modeId);
      myMsgCtl.emit('showLevelView');
      await play(1);
      return live('level1')!.find('levelNode/lockNode')!.opacity === 0;
    };
    expect(await firstIsOpen()).toBe(atFirst);
    gameData.addUnlockAllCount(5);
    // The old screen has to go, so that the next one is built with the five steps already counted.
    ManageCtl.uiManage.gotoDestroyUI('levelView');
    expect(await firstIsOpen()).toBe(later);
  });

  test('finds levels by their names', async () => {
    await open(undefined, 1);
    // The pause lets the results appear. Without a match there is no live searchContent, so the
    // answer is undefined rather than an empty list.
    const search = async (text: string) => {
      live('editBoxSearch')!.get(EditBox)!.type(text);
      await play(0.2);
      return live('searchContent')?.children.map(node => node.find('levelNode/lbLevelName')!.get(Label)!.text);
    };
    expect([await search('窗'), await search('门'), await search('窗户')]).toEqual([
      ['敲窗', '砸窗', '修窗'],
      ['开门', '关门', '偷门'],
      undefined,
    ]);
    expect([live('lbNothing') !== undefined, live('myPageView') !== undefined]).toEqual([true, true]);
    await search('偷');
    // A level found by search obeys the same lock as on its page: one level is passed, so 2 is
    // open and 3 asks to be unlocked.
    await tap('level3');
    expect(shown()).toContain('popup_unlockLvView');
    await tap('btnClose');
    await tap('btnClear');
    expect([live('searchContent'), live('myPageView') !== undefined]).toEqual([undefined, true]);
    await search('偷');
    // The back key ends the search just as the clear button does: the results and the text go, and
    // no notice appears.
    events.emit('back', { isTaken: false });
    expect([live('searchContent'), live('editBoxSearch')!.get(EditBox)!.text, notices()]).toEqual([undefined, '', []]);
  });

  test('offers a closed level now and then; after it the main line goes on', async () => {
    // Of these three, -99 is in no table and -1 is already open, which leaves -9 to be offered.
    launch = { MasterLevels: [-99, -1, -9], MasterLevelsFirstRate: 101 };
    await open();
    expect([shown(), read('lbLevelName')]).toEqual([['levelView', 'mainPageView', 'popup_hotView'], '开门']);
    await tap('btnUnlockLv');
    expect([playing(), shown(), ManageCtl.gameData.isHotGameFalg]).toEqual([[-1, -9, 9], ['gameView'], true]);
    await ManageCtl.gameData.getNextDevLv(-1, 9); // it was won
    ManageCtl.myMsgCtl.emit('showLevelView');
    await play(1);
    expect(shown()).not.toContain('popup_hotView'); // later lists have a chance of their own
    expect([read('lbModeName'), read('lbCurPage')]).toEqual(['主线', '1/3']);
  });

  test('offers nothing to a player who has left the list meanwhile', async () => {
    await open();
    ManageCtl.gameData.openLevelViewCount = 0;
    launch = { MasterLevels: [-9], MasterLevelsFirstRate: 101 };
    // The server's answer was already taken in by open(), so the new settings are handed over at
    // the place where they are read; keys not in launch give 0.
    vi.spyOn(ManageCtl.bmsCtl, 'getConditionValueByType').mockImplementation(key => launch[key] ?? 0);
    let isThere = true;
    // The function is handed over, not its value, so the answer can change between the call and
    // the moment the tables have arrived.
    checkShowHotView(() => isThere);
    isThere = false; // the tables are still on their way
    await play(1);
    expect(shown()).not.toContain('popup_hotView');
  });
});

describe('all levels for a while', () => {
  test('come step by step, count down for a day, and close again', async () => {
    await open();
    await tap('btnUnlockAllLv');
    // Four videos only raise the number. The fifth closes the popup and starts the day, which
    // reads 23:59:59 because a moment has passed by then.
    for (let step = 1; step <= 4; step++) {
      await tap('btnUnlockAll');
      expect(read('lbAllUnloclNum')).toBe(`${step}/5`);
    }
    await tap('btnUnlockAll');
    expect([shown(), read('lbUnlockAllTime')]).toEqual([['levelView', 'mainPageView'], '23:59:59']);
    await tap('btnUnlockAllLv'); // counts, and leads nowhere
    await tap('level6');
    expect(playing()).toEqual([1, -6, 6]);

    clock.advance(24 * 3600 * 1000);
    ManageCtl.myMsgCtl.emit('showLevelView');
    await play(1);
    expect([live('lbUnlockAllTime'), ManageCtl.gameData.getUnlockAllInfo()]).toEqual([
      undefined,
      { unlockCount: 0, unlockTime: -1 },
    ]);
    // Level 6 was played while everything was open, yet it asks to be unlocked again: the day
    // opens levels without unlocking them for good.
    await tap('level6');
    expect(shown()).toContain('popup_unlockLvView');
  });

  test.each([
    ['H5_NO_ADS_lirum', false],
    ['ANDROID_morul', true],
  ] as const)('promise a video on %s: %s', async (target, hasVideos) => {
    await open(target);
    await tap('btnUnlockAllLv');
    const popup = live('popup_unlockAllLvView')!;
    // Collects the text of the whole popup, so that a promise of a video is found wherever it is
    // written.
    const words = popup.all().flatMap(node => node.get(Label)?.text ?? []);
    expect([/视频/.test(words.join()), live('film', popup)!.opacity > 0]).toEqual([hasVideos, hasVideos]);
  });

  test('free play adds its time, and takes nothing with it when it is over', async () => {
    await open();
    const { gameData, myMsgCtl } = ManageCtl;
    // Two of five steps open nothing, so what the label shows next is the hour of free play alone.
    gameData.addUnlockAllCount(2);
    gameData.setFreeUnlockLvTime(clock.now());
    myMsgCtl.emit('unlockAllLvDone');
    expect(read('lbUnlockAllTime')).toBe('01:00:00');
    // The fifth step adds 24 hours to the free hour: 25:00:00. Both run side by side, so ten hours
    // and one second later the free hour is used up and 24:00:00 less 10:00:01 leaves 13:59:59.
    gameData.addUnlockAllCount(3);
    myMsgCtl.emit('unlockAllLvDone');
    expect(read('lbUnlockAllTime')).toBe('25:00:00');
    clock.advance(10 * 3600 * 1000);
    await play(1);
    expect(read('lbUnlockAllTime')).toBe('13:59:59');

    // Now the other way round: free play is over and four steps are saved. Clearing the free time
    // to -1 must not cost the player these steps.
    gameData.resetUnlockAllInfo();
    gameData.addUnlockAllCount(4);
    myMsgCtl.emit('unlockAllLvDone');
    expect([gameData.getUnlockAllInfo().unlockCount, gameData.getFreeUnlockLvTime()]).toEqual([4, -1]);
  });
});

describe('the tabs', () => {
  test.each([
    ['btnBuild', 'buildView'],
    ['btnDailychallenge', 'popup_dailychallengeView'],
    ['btnTask', 'popup_taskView'],
    ['btnPlot', 'plotView'],
  ])('%s leads to %s, and whoever closes it is among the levels again', async (tab, screen) => {
    await open(undefined, 5);
    const part = (name: string) => live(tab)!.find(`Background/${name}`)!;
    // The red dot tells of news until the tab is visited; selectBg marks the tab one is on and has
    // to go out again when its screen closes.
    expect([part('redNode').active, part('selectBg').opacity]).toEqual([true, 0]);
    await tap(tab);
    expect([shown().includes(screen), part('redNode').active, part('selectBg').opacity]).toEqual([true, false, 255]);
    ManageCtl.uiManage.gotoDestroyUI(screen);
    await play(1);
    expect([shown(), part('selectBg').opacity]).toEqual([['levelView', 'mainPageView'], 0]);
    await tap(tab);
    await tap('btnLevel');
    expect(shown()).toEqual(['levelView', 'mainPageView']);
  });

  test('the levels open where the main line goes on, whatever was played in other modes', async () => {
    await open(undefined, 1);
    // Level 13 would be on page 3. Coming back through the tab has to ignore it and show mode 1 at
    // level 2, thus page 1.
    ManageCtl.gameData.setCurModeId(3);
    ManageCtl.gameData.setCurLevelId(13);
    await tap('btnTask');
    await tap('btnLevel');
    expect([read('lbModeName'), read('lbCurPage')]).toEqual(['主线', '1/3']);
  });

  test('tell of news on a new day, also when the game has never been closed', async () => {
    await open();
    await tap('btnTask');
    await tap('btnLevel');
    ManageCtl.gameData.setSignInDone();
    ManageCtl.myMsgCtl.emit('signInDone');
    // The pair is the dot of the task tab and the dot of the sign-in button. Visiting and signing
    // in puts both out, and a new day has to light them again.
    const news = () => [live('btnTask')!.find('Background/redNode')!.active, live('signInRedNode') !== undefined];
    const before = news();
    clock.advance(24 * 3600_000);
    events.emit('shown');
    expect([before, news()]).toEqual([
      [false, false],
      [true, true],
    ]);

    await tap('btnTask');
    await tap('btnLevel');
    await tap('level1');
    clock.advance(24 * 3600_000);
    ManageCtl.myMsgCtl.emit('showLevelView');
    await play(1);
    expect(news()).toEqual([true, true]); // midnight was in a level
  });

  test('stories open after some levels', async () => {
    // Five of the seven levels asked for are passed, so the notice names the remaining two.
    launch = { plotunlock: 7 };
    await open(undefined, 5);
    await tap('btnPlot', 0.3);
    expect([notices(), shown()]).toEqual([['需要主线再通2关后解锁'], ['levelView', 'mainPageView']]);
  });
});

test('the list of modes leaves out the one that videos open, and leads back to levels', async () => {
  await open();
  await tap('btnMain');
  expect(shown()).toEqual(['mainView']);
  // Keeps the text of labels that can really be seen; for other nodes the condition is false and
  // the empty array drops them from the result.
  const names = [...live('scrollView')!.all()].flatMap(
    node => (node.name === 'lbModeName' && node.live && node.get(Label)!.text) || [],
  );
  expect([names.length, names[0], names.includes('大师挑战')]).toEqual([6, '主线', false]);
  ManageCtl.myMsgCtl.emit('clickModeItem', 3);
  await play(1);
  expect([shown(), read('lbModeName')]).toEqual([['levelView', 'mainPageView'], '逆袭变美']);
  await tap('btnMain');
  await tap('btnAll');
  expect([shown(), read('lbModeName')]).toEqual([['levelView', 'mainPageView'], '主线']);
});

test('a longer window shows more levels, and the same ones as before', async () => {
  await open(undefined, 7);
  const belowRibbon = () => live('ribbon')!.y - live('passedNode')!.y;
  const before = belowRibbon();
  // This window is taller for its width than the design of 750 by 1334. A fourth row of two cards
  // fits, so level 8 moves to page 1 and thirteen levels need two pages.
  stage.fit(390, 844);
  await play(0.5);
  expect(belowRibbon()).toBe(before); // and not behind the levels
  expect([read('lbCurPage'), live('level8') !== undefined]).toEqual(['1/2', true]);
});

test('three videos open the special mode', async () => {
  await open('ZJTD_morul', 1);
  const { gameData } = ManageCtl;
  // The video ends at once and counts as watched, so the test is about the counting alone.
  vi.spyOn(ManageCtl, 'playVideo').mockImplementation(watched => watched?.(true));
  for (const count of [1, 2]) {
    await tap('btnMode6');
    expect([gameData.getModeUnlockByModeId(6).count, read('lbModeName')]).toEqual([count, '主线']);
  }
  // The third video leads straight into the mode, where neither its own button nor the one for
  // unlocking all levels is offered.
  await tap('btnMode6');
  expect([read('lbModeName'), live('btnMode6'), live('btnUnlockAllLv')]).toEqual(['大师挑战', undefined, undefined]);
  await tap('btnBack');
  expect(read('lbModeName')).toBe('主线');
});
