// Rewards of players for coming, for going on and for bringing friends, and what they may choose.

import { afterEach, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import { assets } from '../../../engine/assets.ts';
import { audio } from '../../../engine/audio.ts';
import { clock } from '../../../engine/clock.ts';
import { onError } from '../../../engine/errors.ts';
import { events } from '../../../engine/events.ts';
import { Label } from '../../../engine/label.ts';
import { findComponentsWith, Prefab } from '../../../engine/prefab.ts';
import { seed } from '../../../engine/random.ts';
import { stage } from '../../../engine/stage.ts';
import { MemoryStore, storage } from '../../../engine/storage.ts';
import { EditBox } from '../../../engine/widgets/index.ts';
import { live, notices, openPage, play, read, shown, tap } from '../../../player/house.ts';
import { gameData as gameDataServer } from '../../../servers/gameData.ts';
import type { Replies } from '../../../servers/index.ts';
import { quickFiles } from '../../../workshop/quick.ts';
import { tasksFor } from '../../../workshop/tables/tasks.ts';
import { tables } from '../../../workshop/tables.ts';
import { switches } from '../../common/switches.ts';
import { gameData } from '../../data/gameData.ts';
import { TaskCtl } from '../../data/TaskCtl.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import type { Runtime } from '../../MyPlatform/runtimes.ts';
import { findModule } from '../../modules.ts';
import { MyConstans, type Target } from '../../SdkConfig.ts';
import { network } from '../../services/http.ts';
import { startGame } from '../../start.ts';

const [HOUR, DAY] = [3600_000, 24 * 3600_000];
const { propId, TaskKind } = MyConstans;
const host = globalThis as { tt?: Runtime };

/**
 * Replies by path. It is looked up at each request, so a test may replace it in the middle of a
 * visit.
 */
let server: Replies;
/**
 * Takes the place of the network: it drops the query, reads the body as form fields and calls the
 * reply for that path. A path that yields nothing gets an empty object, except config/info, which
 * then says isAuditing: 1.
 */
async function answer(address: string, { body }: RequestInit): Promise<Response> {
  const [path = ''] = address.split('?');
  const reply = server[path]?.(Object.fromEntries(new URLSearchParams(String(body ?? ''))));
  return Response.json({ data: reply ?? (path.includes('config/info') ? { isAuditing: 1 } : {}) });
}

/** Opens the game again; the storage keeps what it has. Some hosts begin their first visit in a level. */
async function visit(target?: Target): Promise<void> {
  openPage(target);
  gameData.GetInstance().loadData();
  // It adds to the count that loadData has just read, and must come before the start, which treats
  // a first visit differently at some hosts.
  gameData.GetInstance().addOpenGameCount();
  startGame();
  await play(4);
}
/**
 * Keys first, then tips; the expectations below rely on this order.
 */
const props = () => [propId.unlock, propId.tip].map(id => ManageCtl.gameData.getPropCountById(id));
/**
 * A period lasts a day from unlockTime, and -1 means that none runs. Gifts can make it longer by
 * moving its start into the future: with 29 hours left, unlockTime lies five hours ahead of now.
 */
const hoursOpen = () => {
  const { unlockTime } = ManageCtl.gameData.getUnlockAllInfo();
  return unlockTime === -1 ? 0 : Math.round((unlockTime + DAY - clock.now()) / HOUR);
};
/**
 * Reads the storage itself, past the objects of the game, and takes a missing entry for an empty
 * one.
 */
const stored = (name: string): Record<string, { award: number }> =>
  JSON.parse(storage.getItem(`progress_${name}`) ?? '{}');
/**
 * Writes behind the back of the running game, as another tab or some damage would.
 */
const change = (name: string, value: unknown) => storage.setItem(`progress_${name}`, JSON.stringify(value));

/** They come from all levels, which takes a while. */
beforeAll(() => tables());

beforeEach(() => {
  // A fixed noon: several tests count on twelve hours being left until midnight.
  clock.reset(new Date(2026, 0, 15, 12).getTime());
  seed(1);
  storage.store = new MemoryStore();
  server = gameDataServer();
  findComponentsWith(findModule);
  network.send = answer;
  assets.files = quickFiles();
  // Thrown on, so that an error which the engine reports makes the test fail instead of passing
  // unseen.
  onError(error => {
    throw error;
  });
  for (const channel of ['info', 'warn', 'log'] as const) vi.spyOn(console, channel).mockImplementation(() => {});
});
afterEach(() => {
  vi.restoreAllMocks();
  // Some tests put the app on the global object; left there, it would make the next test run
  // inside that app.
  delete host.tt;
});

describe('tasks', () => {
  // A function, because the same place shows another task after each reward, so what is there has
  // to be looked up at each use.
  const list = () => live('content', live('popup_taskView'));
  /** The home's comes first, then that of the levels. */
  const item = (place: number) => list()!.children[place - 1]!;
  const levels = () => live('lbPro', item(2))!.get(Label)!.text;

  test('pay one after the other, once, and the next visit goes on there', async () => {
    await visit();
    // Nine levels are enough for the first two targets, 3 and 8, so both can be paid without
    // playing on. The label stops at its target: it reads 3/3, not 9/3.
    for (let passed = 0; passed < 9; passed++) ManageCtl.gameData.addMainPassLvCount();
    await tap('btnTask');
    expect([list()!.children.length, levels()]).toEqual([2, '3/3']);
    await tap('btnGet', 0.5, item(2));
    expect(ManageCtl.gameData.getGold()).toBe(200);
    await play(1);
    expect(levels()).toBe('8/8');

    ManageCtl.gameData.catchUpAll();
    change('taskList', { '2_9': { done: 1, award: 1 } }); // the other tab was quicker
    await tap('btnGet', 2, item(2));
    // The record from the other tab has the task of 8 levels as paid and knows nothing of the
    // first one. So the tap brings no tip, and the list goes back to the first task, which counts
    // as unpaid again: 3/3.
    expect([props()[1], levels()]).toEqual([0, '3/3']);
    await visit();
    await tap('btnTask');
    expect([ManageCtl.gameData.getGold(), levels()]).toEqual([200, '3/3']);
  });

  test('pay one right after the other, as fast as the player taps', async () => {
    await visit();
    const { gameData } = ManageCtl;
    for (let passed = 0; passed < 3; passed++) gameData.addMainPassLvCount();
    for (const id of [1, 2, 3]) gameData.addBuildDoneById(id);
    await tap('btnTask');
    // Both rows are taken before the first tap, and only 0.1 seconds lie between the taps, so the
    // second comes while the first award may still be under way. Neither may get lost: one task of
    // the home and one of the levels must both be stored as paid.
    const awards = [item(1), item(2)];
    for (const award of awards) await tap('btnGet', 0.1, award);
    await play(1);
    expect(Object.values(stored('taskList')).filter(({ award }) => award === 1)).toHaveLength(2);
  });

  test('that are done put a gift on their tab, until it is taken', async () => {
    await visit();
    const gift = () => live('btnTask')!.find('Background/giftNode')!.active;
    const before = gift();
    for (let passed = 0; passed < 3; passed++) ManageCtl.gameData.addMainPassLvCount();
    // The sign is read again only after a change to the levels, and the tasks have not been opened
    // yet: the finished task alone must have switched it on.
    await tap('btnLevel');
    expect([before, gift()]).toEqual([false, true]);
    await tap('btnTask');
    await tap('btnGet');
    expect(gift()).toBe(false);

    await visit('ZJTD');
    await TaskCtl.GetInstance().doTask(TaskKind.inGame, ManageCtl.gameData); // he comes back by the side bar
    await play(0.5);
    expect(gift()).toBe(true);
  });

  test('lead to where they are worked on, and whoever closes the page is among the levels', async () => {
    await visit();
    await tap('btnTask');
    await tap('btnGo', 1.6, item(1));
    expect(shown()).toEqual(['buildView', 'mainPageView']);
    await tap('btnTask');
    await tap('btnGo', 1.6, item(2));
    expect(shown()).toEqual(['levelView', 'mainPageView']);
    await tap('btnTask');
    await tap('btnClose');
    expect(shown()).toEqual(['levelView', 'mainPageView']);
  });

  test('may all be done', async () => {
    await visit();
    const tasks = tasksFor(900);
    // The key of a record is the type of the task and its place in the table, counted from 1. A
    // task of type 2 at index 8 gives 2_9, the key that the test with the other tab writes.
    change(
      'taskList',
      Object.fromEntries(tasks.map(({ TaskType }, i) => [`${TaskType}_${i + 1}`, { done: 1, award: 1 }])),
    );
    await tap('btnTask');
    expect([list(), read('lbSays')]).toEqual([undefined, '任务都做完了，我也下班了']);
  });

  test('grow with the game at their end, and ask for nothing that is not there', () => {
    for (const levels of [0, 33, 120, 900]) {
      const tasks = tasksFor(levels);
      // Records are kept by place in the table, so a game with more levels may only add tasks at
      // the end. One put in between would hand the records of players to the wrong tasks.
      expect(tasksFor(levels + 300).slice(0, tasks.length)).toEqual(tasks);
      const targets = tasks.filter(({ TaskType }) => TaskType === TaskKind.mainLv).map(({ Target }) => Target);
      // Each target must be above the one before it and within the number of levels. The first is
      // compared with 0. With 0 levels no target can meet both conditions, so there must be no
      // such task at all.
      expect(targets.every((target, i) => target <= levels && target > (targets[i - 1] ?? 0))).toBe(true);
    }
  });
});

describe('a gift a day', () => {
  const sign = async () => {
    await tap('btnSignIn');
    await tap('btnGet');
    await tap('btnClose');
  };

  test('goes round in a week, whenever the player comes', async () => {
    const gifts = [];
    for (let day = 1; day <= 8; day++) {
      await visit();
      await sign();
      gifts.push([...props(), hoursOpen()]);
      // A second visit on the same day must find the gift taken: the button to get it is gone.
      await visit();
      await tap('btnSignIn');
      expect([live('btnGet'), read('lbCount')]).toEqual([undefined, 'x1']);
      // After day 2 the player stays away for three days and still gets the third gift next:
      // missed days neither skip a gift nor start the week again.
      clock.advance((day === 2 ? 3 : 1) * DAY);
    }
    // Running totals after each of the eight days. Keys come on days 1, 4, 6 (two of them) and 8,
    // which is day 1 of the next round; tips come on day 2 and, two of them, on day 5. Days 3 and
    // 7 open all levels instead, for 6 and 24 hours, and these have run out by the next visit.
    const keys = [1, 1, 1, 2, 2, 4, 4, 5];
    const tips = [0, 1, 1, 1, 3, 3, 3, 3];
    expect(gifts).toEqual(keys.map((count, i) => [count, tips[i], i === 2 ? 6 : i === 6 ? 24 : 0]));
    expect(ManageCtl.gameData.getSignInInfo()).toMatchObject({ index: 1, round: 2 });
  });

  // The pair holds the steps taken towards all levels and the start of the running period as seen
  // from now, with -1 for none. A period begun an hour ago has 23 hours left, and the gift is
  // added to them: 23 + 6 = 29 on day 3, 23 + 24 = 47 on day 7. After 30 hours nothing is left, so
  // the gift counts alone.
  test.each([
    [3, [0, -1], 6],
    [3, [3, -1], 6],
    [3, [5, -HOUR], 29],
    [7, [5, -HOUR], 47],
    [7, [5, -30 * HOUR], 24], // that period is over
  ])(
    'the gift of day %i, with %j towards all levels, opens them for %i hours',
    async (index, [steps, since], hours) => {
      await visit();
      change('signInInfo', { done: 0, index, round: 1 });
      // The -1 has to be stored as it is; added to the clock it would be a start one millisecond
      // ago, and thus a period that runs.
      change('unlockAllInfo', [steps, since === -1 ? -1 : clock.now() + since!]);
      await sign();
      expect(hoursOpen()).toBe(hours);
    },
  );

  test('takes no steps towards all levels', async () => {
    await visit();
    change('signInInfo', { done: 0, index: 3, round: 1 });
    change('unlockAllInfo', [1, -1]);
    await tap('btnSignIn');
    await tap('btnGet', 0.5);
    expect(notices()).toContain('恭喜获得全系列解锁6小时');
    expect(read('lbUnlockAllTime')).toBe('06:00:00');
    clock.advance(7 * HOUR);
    await play(1);
    // Seven hours outlast the six of the gift. The period is then cleared to -1, and the one step
    // from before must still be there.
    expect(ManageCtl.gameData.getUnlockAllInfo()).toEqual({ unlockCount: 1, unlockTime: -1 });
  });

  test('is there again at midnight, on the same day of the next month, and after damage', async () => {
    await visit();
    await tap('btnSignIn');
    await tap('btnGet');
    await tap('btnGetDone', 0.5);
    expect(notices()).toContain('已领取，请明天再来');
    // This passes midnight with the page still open, so the next gift has to turn up without a new
    // visit.
    clock.advance(12 * HOUR);
    await play(1);
    expect([live('btnGet') !== undefined, ManageCtl.gameData.getSignInInfo().index]).toEqual([true, 2]);
    await tap('btnGet');

    // The second gift was taken on 16 January, and this jumps to 16 February. Comparing the day of
    // the month alone would take the third gift for one that is already gone.
    clock.advance(new Date(2026, 1, 16).getTime() - clock.now());
    await visit();
    expect(ManageCtl.gameData.getSignInInfo()).toMatchObject({ done: 0, index: 3 });
    // An index that no gift has, and no round at all: the row must begin again at the first gift
    // rather than leave the player without one.
    change('signInInfo', { done: 0, index: 99.5 });
    await visit();
    await sign();
    expect(ManageCtl.gameData.getSignInInfo()).toMatchObject({ done: 1, index: 1 });
  });
});

describe('settings', () => {
  test('count at once, also for a level that plays, and are there at the next visit', async () => {
    await visit();
    ManageCtl.myMsgCtl.emit('showPopup_setView');
    await play(0.5);
    expect([live('musicClose') !== undefined, live('toggleReplay'), live('btnExchange'), live('lbFiling')]).toEqual([
      true,
      undefined,
      undefined,
      undefined,
    ]);
    const music = vi.spyOn(audio, 'stopMusic');
    await tap('btn_music', 0.3);
    await tap('btn_sound', 0.3);
    expect([music.mock.calls.length, switches.game_musicOpen, switches.game_audioOpen]).toEqual([1, 0, 0]);
    events.emit('back', { isTaken: false }); // no need to press the cross

    await visit();
    // The choice has to come back from the storage, since this is what the audio goes by after a
    // new start.
    const { audioManager } = ManageCtl;
    expect([audioManager.isMusicOn, audioManager.isAudioOn]).toEqual([false, false]);
    ManageCtl.gameData.setCurDevId(-28686);
    ManageCtl.myMsgCtl.emit('showGameView');
    await play(3);
    ManageCtl.myMsgCtl.emit('showPopup_setView');
    await play(0.5);
    // The spies come after the level has opened, so that the calls made by its opening do not
    // count.
    const [volume, menu] = [vi.spyOn(audio, 'setVolume'), vi.spyOn(audio, 'playMusic')];
    await tap('btn_music', 0.3);
    await tap('btn_sound', 0.3);
    // Both switches were off, so these taps turn them on. The music of the menu must not begin
    // over that of the level, and no volume may be set to zero.
    expect([menu.mock.calls, switches.game_audioOpen]).toEqual([[], 1]); // the level has its own music
    expect(volume.mock.calls.every(([, loudness]) => loudness > 0)).toBe(true);
  });

  test('of a page without advertisements say how levels end', async () => {
    await visit('H5_NO_ADS');
    ManageCtl.myMsgCtl.emit('showPopup_setView');
    await play(0.5);
    const state = () => {
      const { gameData } = ManageCtl;
      return [gameData.getAlwaysReplay(), gameData.getShowPath(), gameData.getErrorToEnd(), gameData.getOpenLoseView()];
    };
    expect([state(), switches.isBrowser]).toEqual([[0, 1, 0, 0], true]);
    // Each tap flips one value, so 0, 1, 0, 0 becomes 1, 0, 1, 1. isBrowser turns false along the
    // way.
    for (const name of ['toggleReplay', 'togglePath', 'toggleErrorToEnd', 'toggleOpenLoseView']) await tap(name, 0.2);
    expect([state(), switches.isBrowser]).toEqual([[1, 0, 1, 1], false]);
  });
});

test('a code is worth two free levels, once, and in one edition only', async () => {
  MyConstans.ExchangeList.morul.push('toString', 'Tea');
  const enter = async (code: string) => {
    live('editBoxExchange')!.get(EditBox)!.type(code);
    await tap('btnChange', 0.5);
    // The latest notice is the answer to this code. It is read before the wait, which keeps the
    // answers to two codes apart.
    const [notice] = notices().slice(-1);
    await play(1.5);
    return notice;
  };
  // The first try differs in case and by a space and is refused: a code has to match exactly. Both
  // rounds share one storage, so the count is still 2 in the second, where the other edition knows
  // none of the codes.
  for (const [target, says] of [
    ['ZJTD_morul', ['该兑换码不存在', '恭喜获得免费解锁关卡次数+2', '该兑换码已使用']],
    ['ZJTD', ['该兑换码不存在', '该兑换码不存在', '该兑换码不存在']],
  ] as const) {
    await visit(target);
    ManageCtl.myMsgCtl.emit('showPopup_exchangeView');
    await play(0.5);
    expect([await enter('tea '), await enter('Tea'), await enter('Tea')]).toEqual(says);
    expect(ManageCtl.gameData.getFreeUnlockCount()).toBe(2);
  }
  // The list belongs to the whole run, so it is emptied for the tests that follow.
  MyConstans.ExchangeList.morul.length = 0;
});

describe('friends', () => {
  // Tells the server directly that a friend has come, as his own device would; the game of the
  // player learns of it only when it asks.
  const invite = (friend: string) =>
    server['common/share/hit']!({ open_id: 'ann', share_id: '111', hit_open_id: friend });

  test('bring steps towards all levels, tier by tier', async () => {
    await visit('KS_belox');
    // The server counts friends by this id, so it must be the one that invite() sends.
    switches.nopaTT_openidStr = 'ann';
    for (const friend of ['bob', 'cat']) invite(friend);
    await tap('btnInvite');
    expect([read('lbIndex'), read('lbPro'), read('lbPro2')]).toEqual(['一阶奖励', '再邀请1个新人可获得奖励', '2/3']);
    await tap('btnRefresh', 0.5);
    expect(notices()).toEqual(['还没有新人到，再去喊一声']);
    // Cat was counted before, so these three add only two: 2 + 2 = 4 of 3. The reward uses up
    // three friends, and the one left over counts towards the next tier, which begins at 1/3.
    for (const friend of ['cat', 'dan', 'eve']) invite(friend);
    await play(1);
    await tap('btnRefresh');
    expect(read('lbPro2')).toBe('4/3');
    await tap('btnGet', 0.5);
    expect([notices(), read('lbIndex'), read('lbPro2')]).toEqual([['全部解锁进度+1'], '二阶奖励', '1/3']);
    expect(ManageCtl.gameData.getUnlockAllInfo().unlockCount).toBe(1);

    // Two tiers further and with 99 friends, the last reward can be taken at once. After it the
    // page closes and the button that led to it goes as well.
    ManageCtl.gameData.addInviteIndex(2);
    ManageCtl.gameData.setInviteCount(99);
    await tap('btnClose');
    await tap('btnInvite');
    await tap('btnGet');
    expect([shown(), live('btnInvite')]).toEqual([['levelView', 'mainPageView'], undefined]); // nothing more to earn
  });

  test('are counted for whoever has invited them, as soon as it is known who they are', async () => {
    const sent: string[] = [];
    // Notes the body of each hit and still passes the request on, so the game gets its usual
    // replies.
    network.send = (address, request) => {
      if (address.includes('share/hit')) sent.push(String(request.body));
      return answer(address, request);
    };
    openPage('ZJTD');
    // Written out instead of calling visit(), because who invited has to be set after the page
    // opens and before the game starts.
    Object.assign(switches, { m_open_id: 'ann', m_share_id: '7' });
    startGame();
    await play(2);
    // Without an id of his own the friend cannot be counted, so nothing may be sent yet. Once the
    // id is there the game sends the hit by itself, and exactly once.
    expect(sent).toEqual([]);
    switches.nopaTT_openidStr = 'bob';
    await play(2);
    expect(sent).toEqual(['app_name=vazever&expire_time=2592000&hit_open_id=bob&open_id=ann&share_id=7']);
  });
});

describe('in the app with the news', () => {
  // Like visit(), but the app is in place before the page opens, and the marks of the card are set
  // before the start, so the game finds both when it looks.
  const openFromCard = async (target: Target = 'ZJTD') => {
    host.tt = { getSystemInfoSync: () => ({ appName: 'Douyin' }) };
    openPage(target);
    Object.assign(switches, { feed_game_scene: 3, feed_game_extra: 'limitedTimePack' });
    gameData.GetInstance().loadData();
    gameData.GetInstance().addOpenGameCount();
    startGame();
    await play(4);
  };

  test('there is a pack a day, which opens by itself and is gone at midnight', async () => {
    await openFromCard();
    // The game began at noon, so a few seconds later 11:59 hours are left: a pack lasts until
    // midnight, not for 24 hours.
    expect([shown(), read('lbLockTime')]).toEqual([
      ['levelView', 'mainPageView', 'popup_limitedTimePackView'],
      expect.stringMatching(/^11:59:\d\d 后失效$/),
    ]);
    await tap('btnGet', 0.5);
    expect([notices(), live('btnPack')]).toEqual([['全部关卡解锁进度+2'], undefined]);
    await openFromCard();
    expect(shown()).toEqual(['levelView', 'mainPageView']);

    // From noon this leads to eleven at night on the next day. Two hours later it is one in the
    // morning: the pack on show has run out, its page must close, and the button offers the pack
    // of the new day.
    clock.advance(11 * HOUR + DAY);
    await openFromCard();
    clock.advance(2 * HOUR); // the app slept through midnight
    await play(1.5);
    expect([shown(), live('btnPack') !== undefined]).toEqual([['levelView', 'mainPageView'], true]);
    await tap('btnPack');
    await tap('btnGet');
    expect(live('btnPack')).toBeUndefined();
    clock.advance(DAY);
    events.emit('getFeed_game_sceneDone'); // he comes by the next card, and the game is still open
    expect(live('btnPack')).toBeDefined();
    await tap('btnPack');
    await tap('btnGet');
    const taken = new Date(clock.now());
    // setMonth changes the copy and returns milliseconds, so the difference to the untouched date
    // is exactly one month.
    clock.advance(new Date(taken).setMonth(taken.getMonth() + 1) - taken.getTime());
    await openFromCard();
    expect(live('btnPack')).toBeDefined(); // the same day of the next month
    await visit('ZJTD');
    expect(live('btnPack')).toBeUndefined(); // not from the card
  });

  test('where the server tells the day, the next pack comes with its word, and a clock put right takes none away', async () => {
    const now = () => clock.now() / 1000;
    let late = 0;
    // The server tells the time in seconds. With late at 120 its clock stands two minutes behind
    // that of the device.
    server = { ...server, 'common/common/time': () => ({ time: now() - late }) };
    await openFromCard('ZJTD_morul');
    // The clock is put right by two minutes while a pack is on show. That is no new day and no end
    // of the old one, so the page must stay.
    late = 120;
    events.emit('shown');
    await play(2);
    expect(shown()).toContain('popup_limitedTimePackView');
    await tap('btnGet');
    expect(live('btnPack')).toBeUndefined();
    clock.advance(DAY);
    // Coming back to the game makes it ask the server again, and the new pack appears once the
    // answer has told the new day.
    events.emit('shown');
    await play(1);
    expect(live('btnPack')).toBeDefined();
  });

  test('the side bar leads to a key, once', async () => {
    let isExist = false;
    host.tt = {
      getSystemInfoSync: () => ({ appName: 'Douyin' }),
      // Answers with isExist as it is at the moment of the call, so the test can change what the
      // host says later on.
      checkScene: ({ success }) => success!({ isExist }),
      navigateToScene: ({ success }) => success!({}),
    };
    await visit('ZJTD');
    await tap('btnWelfare');
    await tap('btnGo', 0.5);
    expect([notices(), live('btnGet')]).toEqual([['请从侧边栏进入游戏'], undefined]);
    isExist = true;
    await play(2);
    await tap('btnGo');
    await tap('btnGet');
    expect([props()[0], shown(), live('btnWelfare')]).toEqual([1, ['levelView', 'mainPageView'], undefined]);
  });
});

describe('consent', () => {
  // Opens the page directly, with a record that says which part of it to show and whom to call on
  // consent.
  const ask = async (record: object) => {
    ManageCtl.uiManage.showUI('popup_privacyPolicyView', switches.mainScene!.node, record);
    await play(0.5);
  };

  test('is given once, after everything was read', async () => {
    await visit('QQ');
    const acceptCallback = vi.fn();
    await ask({ showContentFlag: true, acceptCallback });
    await tap('linkPrivacy');
    expect(live('nodePrivacyPanel')).toBeDefined();
    await tap('btnClose', 1, live('nodePrivacyPanel'));
    await tap('btnCancel');
    // Neither reading the text nor refusing counts as consent, so nothing is stored yet. Only
    // btnOK writes the entry and calls back, once.
    expect([live('nodePrivacyPanel'), storage.getItem('privacypolicy')]).toEqual([undefined, null]);
    await tap('btnOK');
    expect([shown(), storage.getItem('privacypolicy'), acceptCallback.mock.calls.length]).toEqual([
      ['levelView', 'mainPageView'],
      '1',
      1,
    ]);
    // Opened for the text alone, the page must go as soon as the panel is closed, and not fall
    // back to the question.
    await ask({ showPrivacyPanelFlag: true });
    await tap('btnClose', 1, live('nodePrivacyPanel'));
    expect(shown()).toEqual(['levelView', 'mainPageView']);
  });

  test.each<[Target, boolean]>([
    ['QQ', true],
    ['HUAWEI', false],
  ])('is asked on %s for nothing that cannot be read there', async (target, hasAgreement) => {
    await visit(target);
    if (!live('lbAsk')) await ask({ showContentFlag: true }); // one of them begins with it
    // The words and the link must go together: where there is no user agreement, the question may
    // not mention one either.
    expect([read('lbAsk')!.includes('用户协议'), live('linkUser') !== undefined]).toEqual([hasAgreement, hasAgreement]);
  });

  test('needs a login at some hosts, which can be tried again but not refused', async () => {
    await visit();
    const login = vi.fn();
    ManageCtl.login = { loginSuccessFlag: false, login };
    ManageCtl.uiManage.showUI('popup_huaweiLoginView', switches.mainScene!.node);
    await play(0.5);
    await tap('btnCancel');
    // Three are the two pages of the game and the pop-up. Cancelling leaves it open and calls
    // nothing; btnOK closes it and calls login once.
    expect([shown().length, login.mock.calls.length]).toEqual([3, 0]);
    await tap('btnOK');
    expect([shown().length, login.mock.calls.length]).toEqual([2, 1]);
    // ManageCtl outlives the test, so the login put in here has to be taken out again.
    ManageCtl.login = undefined;
  });
});

test.each([
  ['KS', 'ksBtn', true],
  ['MangoTV', 'ksBtn', false],
  ['MangoTV', 'common_mangoBtnCtl', true],
  ['WX', 'common_mangoBtnCtl', false],
] as const)('on %s, %s makes room for the host’s own buttons: %s', async (target, type, isMoved) => {
  openPage(target);
  const prefab = {
    name: 'head',
    children: [{ name: 'button' }],
    components: [{ type, set: { btns: [{ node: 'button' }] } }],
  };
  const head = (await Prefab.load(prefab)).build();
  stage.root.add(head);
  // Longer than the 0.1 seconds that hostButtons waits before it moves anything. The button starts
  // at 0, 0, so its position afterwards is the shift itself.
  await play(0.3);
  expect(head.child('button')!.position).toEqual(isMoved ? { x: 100, y: -50 } : { x: 0, y: 0 });
});
