/*
 * Checks how the player's progress is loaded, changed and saved by gameData, and how the passing
 * of days and the tables act on it. A test calls visit() to get a fresh gameData that reads what
 * earlier ones left in the same storage, so two visits play a reload or a second tab. Time moves
 * with clock.advance, and checkDayData then has to be called for the record to notice it. The
 * answers of the operations server come from isAuditing and hasSpoken, which beforeEach puts back
 * together with clock, storage and tables.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { clock } from '../../engine/clock.ts';
import { MemoryStore, storage } from '../../engine/storage.ts';
import { switches } from '../common/switches.ts';
import { ManageCtl } from '../ManageCtl.ts';
import { buildFor } from '../SdkConfig.ts';
import { AudioManager } from '../services/AudioManager.ts';
import { BmsCtl } from '../services/BmsCtl.ts';
import { notices as board } from '../services/notices.ts';
import { gameData } from './gameData.ts';
import { myJsonCtl } from './myJsonCtl.ts';

/**
 * Makes a table keyed from 1: rows(-1, -2) gives row 1 with BaseID -1 and row 2 with BaseID -2.
 */
const rows = (...levels: number[]) => Object.fromEntries(levels.map((BaseID, i) => [i + 1, { id: i + 1, BaseID }]));
const notices: string[] = [];
/**
 * The mocked server reads these two at the moment it is asked, so a test can change its answer
 * halfway.
 */
let isAuditing = false;
let hasSpoken = false;

/** The record as the next visit finds it. */
function visit(): gameData {
  const progress = new gameData();
  Object.assign(ManageCtl, { gameData: progress });
  progress.loadData();
  // This counts the visit, so a second visit in one test finds an open count of 2.
  progress.addOpenGameCount();
  return progress;
}
/**
 * Writes raw text under a field's real key, past the setters, to play a damaged or old record.
 */
const store = (name: string, text: string) => storage.setItem(new gameData().getSaveKey(name), text);

beforeEach(() => {
  // 5 May 2026 at noon, local time. From noon, steps of 24 hours reach the next date even where
  // the clocks change by an hour.
  clock.reset(new Date(2026, 4, 5, 12).getTime());
  storage.store = new MemoryStore();
  buildFor();
  isAuditing = hasSpoken = false;
  notices.length = 0;
  // Tables put into jsonList are found there by myJsonCtl, so they are not loaded from files. The
  // empty task table counts as unreadable: it gives a warning and undefined.
  myJsonCtl.jsonList.clear();
  for (const [name, table] of Object.entries({
    type1_0: rows(-1, -2, -3),
    type2: rows(-4),
    type_config: rows(0, 0),
    task: {},
    build: rows(0, 0),
  })) {
    myJsonCtl.jsonList.set(name, table);
  }
  Object.assign(ManageCtl, {
    audioManager: AudioManager.instance,
  });
  board.root = { showTipsUI: text => notices.push(text), showBusy: () => () => {}, tellOfBadLine() {} };
  // An empty list for each condition means that no level is hidden and no table is replaced.
  // GetInstance hands out the same object every time, so a test can spy on its methods in turn.
  vi.spyOn(BmsCtl, 'GetInstance').mockReturnValue({
    getIsAuditing: () => isAuditing,
    getRequestConfigSuccess: () => hasSpoken,
    getConditionValueByType: () => [],
  } as unknown as BmsCtl);
  for (const channel of ['info', 'warn', 'error'] as const) vi.spyOn(console, channel).mockImplementation(() => {});
});
afterEach(() => void vi.restoreAllMocks());

test.each([
  [false, 100],
  [true, 0],
])(
  'coins that were won before the operations server spoke wait for its word: in a review (%s) they are %i',
  (inReview, gold) => {
    isAuditing = true;
    expect(visit().earnGold(100)).toBe(false);
    // The debt has to outlive the visit: the second one still owes the 100 coins, and pays nothing
    // while the server is silent.
    const next = visit();
    next.payOwedGold();
    expect(next.getGold()).toBe(0);
    [isAuditing, hasSpoken] = [inReview, true];
    // Paying twice shows that the debt is cleared by the first payment: 100 stays 100 and does not
    // become 200.
    for (const _ of [1, 2]) next.payOwedGold();
    expect(next.getGold()).toBe(gold);
  },
);

describe('what was saved', () => {
  test('is there at the next visit', () => {
    const first = visit();
    first.setPassLvByDevLv(-1);
    first.addGold(300);
    first.setFlagData('once', {});
    first.setMusicSwitch(false);
    first.setErrorToEnd(1);
    first.setLastType1Name('type1_2');
    const next = visit();
    next.applySwitches();
    expect([next.getOpenGameCount(), next.getGold(), next.getLastType1Name(), next.getFlagData('once')]).toEqual([
      2,
      300,
      'type1_2',
      {},
    ]);
    expect([next.checkDevLvIsPass(-1), next.getMainPassLvCount()]).toEqual([true, 1]);
    expect([ManageCtl.audioManager.isMusicOn, next.getErrorToEnd()]).toEqual([false, 1]);
  });

  // Each row has a field, its damaged text, a way to look at it and the value expected. What is
  // still usable is kept: of the list [-5,null,"x",{}] the level -5 remains unlocked, and a
  // loveInfo without offline gets -1 for it.
  test.each([
    ['half a text', 'passLvList', '{"-1":1,"-2', (data: gameData) => data.getPassLvCount(), 0],
    ['another kind of value', 'passLvList', '[]', (data: gameData) => data.getPassLvCount(), 0],
    ['no number', 'gold', 'NaN', (data: gameData) => data.getGold(), 0],
    ['somebody else’s text', 'gold', 'Lovely weather today.', (data: gameData) => data.getGold(), 0],
    ['an empty text', 'gold', '', (data: gameData) => data.getGold(), 0],
    ['a record without a member', 'loveInfo', '{"count":7}', (data: gameData) => data.getLoveInfo().offline, -1],
    ['nonsense in a list', 'unlockLvArr', '[-5,null,"x",{}]', (data: gameData) => data.checkDevLvIsUnlock(-5), true],
    ['null', 'dailyChallengeList', 'null', (data: gameData) => data.dailyChallengeIsDone(), false],
    ['an old true', 'musicSwitch', 'true', (data: gameData) => data.getMusicSwitch(), 1],
  ])('%s costs that field and nothing else', (_, name, text, look, value) => {
    // Five props are saved before the damage, as the neighbour field that must come through
    // unharmed.
    visit().addPropById(1, 5);
    store(name, text);
    const data = visit();
    expect([look(data), data.getPropCountById(1)]).toEqual([value, 5]);
    // Saving must still work after the repair, so a new pass has to reach the following visit.
    data.setPassLvByDevLv(-9);
    expect(visit().checkDevLvIsPass(-9)).toBe(true);
  });

  test('a full storage is told once; the game goes on and saves everything when there is room again', () => {
    const data = visit();
    // Writing throws from here on, as a browser does when its quota is used up.
    const full = vi.spyOn(storage.store, 'setItem').mockImplementation(() => {
      throw new DOMException('full', 'QuotaExceededError');
    });
    data.addGold(5);
    data.setPassLvByDevLv(-1);
    // Both changes hold in memory although neither could be written, and two failures make one
    // notice.
    expect([data.getGold(), data.checkDevLvIsPass(-1), notices.length]).toEqual([5, true, 1]);
    full.mockRestore();
    // The prop is the only change made after there is room, yet its saving must also bring the
    // gold and the passed level that failed before.
    data.addPropById(1, 1);
    const next = visit();
    expect([next.getGold(), next.checkDevLvIsPass(-1), next.getPropCountById(1)]).toEqual([5, true, 1]);
  });

  test('two tabs do not undo each other', () => {
    // Both tabs load before either writes, so each holds an outdated copy of what the other saves.
    const [one, other] = [visit(), visit()];
    one.setPassLvByDevLv(-1);
    one.addGold(100);
    other.setPassLvByDevLv(-2);
    // The change is applied to the stored amount, not to this tab's own 0: 100 - 30 = 70. The
    // passed levels are joined in the same way.
    other.addGold(-30);
    expect([visit().getPassLvCount(), visit().getGold()]).toEqual([2, 70]);
    // The second tab must see that the key was already taken, or one day would give two.
    expect([one.setGetFreeKey(), other.setGetFreeKey()]).toEqual([true, false]);
    one.checkDayData(); // the player comes back to the first one
    expect([one.getGold(), one.checkDevLvIsPass(-2)]).toEqual([70, true]);
  });

  test('an iOS app keeps the record, and nothing reaches it before it has told its own', () => {
    buildFor('IOS');
    const sent: string[] = [];
    const page = globalThis as { webkit?: object; iOSSendUserMsg?: (record: unknown) => void };
    page.webkit = { messageHandlers: { ocFuncName: { postMessage: (text: string) => sent.push(text) } } };
    // This coin must not be sent, since it would overwrite the app's record with a nearly empty
    // one.
    visit().addGold(1);
    expect(sent).toEqual([]);
    // The app's record replaces what the page had: gold is 50, not 51. The unusable _passLvList
    // does not stop the other fields from being taken.
    page.iOSSendUserMsg!('{"_gold":50,"_resetLvArr":[{"devLv":-7,"modeId":1,"levelId":7}],"_passLvList":"?"}');
    const { gameData: data } = ManageCtl;
    expect([data.getGold(), data.devLvInResetLvArrIndex(-7), data.iosLoadDataDone]).toEqual([50, 0, true]);
    data.addGold(1);
    expect(JSON.parse(sent.at(-1)!.replace('saveUserData-', ''))).toMatchObject({ _gold: 51, useLocTimeFlag: 0 });

    visit();
    page.iOSSendUserMsg!('half a rec');
    // An unreadable record still ends the waiting; otherwise nothing would be saved from then on.
    expect(ManageCtl.gameData.iosLoadDataDone).toBe(true);
    // Forces a save by adding a coin and returns the unread text that went along in the last
    // message.
    const kept = () => {
      ManageCtl.gameData.addGold(1);
      return JSON.parse(sent.at(-1)!.replace('saveUserData-', '')).unread;
    };
    expect(kept()).toBe('half a rec'); // a later edition may read it
    visit();
    // The app gives back what it was last sent, so the unread text must survive a full round trip
    // and not just one save.
    page.iOSSendUserMsg!(sent.at(-1)!.replace('saveUserData-', ''));
    expect(kept()).toBe('half a rec');
    // beforeEach does not touch this global, so it is removed here for the tests that follow.
    delete page.webkit;
  });
});

test('a new day, a new month', () => {
  const data = visit();
  const state = () => [data.getLoginDay(), data.getSignInInfo().index, data.getDailyChallengeInfo().doneCount];
  data.setSignInDone();
  data.setDailyChallengeDone();
  // The second win on the same day adds nothing; doneCount stays 1.
  data.setDailyChallengeDone();
  data.setDayData('btnTask');
  data.setGetFreeUnlockW();
  data.checkDayData();
  expect([state(), data.dailyChallengeIsDone(), data.isGetFreeUnlockW()]).toEqual([[1, 1, 1], true, true]);
  clock.advance(24 * 3600_000);
  data.checkDayData();
  // The new day clears the daily marks, while the month's doneCount stays.
  expect([state(), data.dailyChallengeIsDone(), data.isGetFreeUnlockW()]).toEqual([[2, 2, 1], false, false]);
  expect(data.getDayData('btnTask')).toBeUndefined();
  // From 6 May to 5 June. The login day goes to 3 because it counts days with a visit, the sign-in
  // index stays at 2 because day two was not signed, and the new month starts at 0.
  clock.advance(30 * 24 * 3600_000);
  data.checkDayData();
  expect(state()).toEqual([3, 2, 0]);
});

test("a visit with the clock in another month leaves the month's challenges as they were", () => {
  const data = visit();
  const info = () => {
    data.checkDayData();
    const { done, doneCount, getAward } = data.getDailyChallengeInfo();
    return [done, doneCount, getAward];
  };
  data.setDailyChallengeDone();
  data.addDailyChallengeAward(7);
  // 5 May plus 40 days is 14 June, a month without challenges. Going back must bring May's record
  // out again, award included.
  clock.advance(40 * 24 * 3600_000);
  expect(info()).toEqual([0, 0, []]);
  clock.advance(-40 * 24 * 3600_000);
  expect(info()).toEqual([1, 1, [7]]);
  // May again, but of 2027: a month is told apart by its year too.
  clock.advance(365 * 24 * 3600_000);
  expect(info()).toEqual([0, 0, []]);
});

test('the first visit leaves no empty month, and a December without a year is that of last year', () => {
  expect(visit().getDailyChallengeInfo().others).toEqual({});
  clock.reset(new Date(2027, 0, 5, 12).getTime());
  // The saved record has a lastMonth but no year. Seen from January 2027, month 12 can only be
  // 2026-12.
  store('dailyChallengeList', '{"done":1,"doneCount":9,"getAward":[7],"lastDay":24,"lastMonth":12}');
  const data = visit();
  data.checkDayData();
  expect(Object.keys(data.getDailyChallengeInfo().others)).toEqual(['2026-12']);
  // In December 2027 the old December must not be taken for the present one.
  clock.reset(new Date(2027, 11, 5, 12).getTime());
  data.checkDayData();
  expect(data.getDailyChallengeInfo()).toMatchObject({ doneCount: 0, getAward: [] });
});

test('a challenge that was begun before midnight counts, and that of the new day can still be won', () => {
  const data = visit();
  data.beginDailyChallenge();
  clock.advance(24 * 3600_000);
  data.checkDayData();
  // The win belongs to the day on which the challenge was begun, so today stays open. The repeat
  // has no new beginBegin behind it and adds nothing.
  data.setDailyChallengeDone();
  data.setDailyChallengeDone(); // played again
  expect([data.getDailyChallengeInfo().doneCount, data.dailyChallengeIsDone()]).toEqual([1, false]);
  data.beginDailyChallenge();
  data.setDailyChallengeDone();
  expect([data.getDailyChallengeInfo().doneCount, data.dailyChallengeIsDone()]).toEqual([2, true]);
});

test('a challenge of the last day of a month counts for that month, even if it is won after midnight', () => {
  const data = visit();
  const nextDay = () => {
    clock.advance(24 * 3600_000);
    data.checkDayData();
  };
  // Goes day by day until tomorrow is the first, here to 31 May, so that the win falls in June.
  while (new Date(clock.now() + 24 * 3600_000).getDate() !== 1) nextDay();
  data.beginDailyChallenge();
  nextDay();
  data.setDailyChallengeDone();
  const { doneCount, others } = data.getDailyChallengeInfo();
  // June has 0, and May, already put away among the others, still receives the win.
  expect([doneCount, Object.values(others).at(-1)]).toMatchObject([0, { doneCount: 1 }]);
});

test('whoever comes by the side bar keeps its gift, also when that is his first start of the day', () => {
  const gift = 'belox_canGetWelfareLimited_ks';
  const come = () => {
    storage.setItem(gift, '1');
    switches.sideBarAt = clock.now();
  };
  come(); // the host tells it before the progress is read
  const data = visit();
  expect(storage.getItem(gift)).toBe('1');
  // A day later without a new coming, the day change takes the gift back.
  clock.advance(24 * 3600_000);
  data.checkDayData();
  expect(storage.getItem(gift)).toBe('0');
});

test('steps to all levels: the one that completes them starts the period', () => {
  const data = visit();
  // Five steps complete it: 4 + 4 stops at 5 and reports true once. A further step reports false
  // and leaves count and start time alone.
  expect([data.addUnlockAllCount(4), data.addUnlockAllCount(4), data.addUnlockAllCount(1)]).toEqual([
    false,
    true,
    false,
  ]);
  expect(data.getUnlockAllInfo()).toEqual({ unlockCount: 5, unlockTime: clock.now() });
});

test('the home is built thing by thing', async () => {
  const data = visit();
  expect(data.getCurWaitBuildId()).toBe(1);
  await data.setBuildInfoById(1);
  data.addBuildDoneById(1);
  // Called again once thing 1 is done, this leaves thing 2 waiting with an entry of zeros.
  await data.setBuildInfoById(1);
  expect([data.getCurWaitBuildId(), data.getBuildDoneCount(), data.buildInfoList[2]]).toEqual([
    2,
    1,
    { wait: 0, done: 0 },
  ]);
  // The build table has two rows, so no entry 3 may appear.
  await data.setBuildInfoById(2); // the last one
  expect(Object.keys(data.buildInfoList)).toEqual(['1', '2']);
});

test('a level that the server hides leaves its list, however late that is told', async () => {
  const list = async () => Object.entries((await myJsonCtl.getJson('type1_0'))!).map(([key, row]) => [key, row.BaseID]);
  expect(await list()).toHaveLength(3);
  // Other keys must give an empty list, or the server's answer would replace type1_0 itself.
  const hides = (key: string) => (key === 'hideLv' ? [-2] : []);
  vi.spyOn(BmsCtl.GetInstance(), 'getConditionValueByType').mockImplementation(hides as never);
  // The cached table keeps its three rows; hiding is applied at each getJson, and the keys close
  // up, so -3 moves from 3 to 2.
  expect(await list()).toEqual([
    ['1', -1],
    ['2', -3],
  ]);
});

// Mode 1 holds -1, -2, -3 and mode 2 holds -4, so level 3 of mode 1 leads to -4, and after mode 2
// the main line starts over. A nextModeId of -1 means no change of mode. A devLv of -1 is the
// first level's BaseID, but also what comes back when nothing follows.
test.each([
  ['the next of the list', 1, 2, {}, { nextModeId: -1, devLv: -3 }],
  ['the next mode after the last', 1, 3, {}, { nextModeId: 2, devLv: -4 }],
  ['the main line after the last mode', 2, 1, {}, { nextModeId: 1, devLv: -1 }],
  ['the main line after the list of all', -1, 900, {}, { nextModeId: 1, devLv: -1 }],
  ['nothing after the challenge of the day', 1, 1, { isChallengeFlag: true }, { nextModeId: -1, devLv: -1 }],
  ['nothing after a story that is not there', -3, 1, { isPlotLvFlag: true }, { nextModeId: -1, devLv: -1 }],
  ['the first that is not passed after an offered one', 3, 8, { isHotGameFalg: true }, { devLv: -2, reInLv: 2 }],
  ['the first again for a store that has seen them all', 1, 3, { audit: true }, { nextModeId: -1, devLv: -1 }],
])('after a won level comes %s', async (_, modeId, levelId, run, next) => {
  const data = visit();
  // With -1 passed, the first level not yet passed is -2, at place 2; this decides the row of the
  // offered level.
  data.setPassLvByDevLv(-1);
  Object.assign(data, run);
  isAuditing = 'audit' in run;
  expect(await data.getNextDevLv(modeId, levelId)).toMatchObject(next);
});

test('after an offered level the main line begins anew for a player who has passed it all, and goes on', async () => {
  const data = visit();
  for (const level of [-1, -2, -3]) data.setPassLvByDevLv(level);
  data.isHotGameFalg = true;
  data.setCurModeId(-1);
  expect(await data.getNextDevLv(-1, 9)).toMatchObject({ devLv: -1, reInLv: 1 });
  // The first call must have moved the player to the main line and ended the offered run.
  // Otherwise this would start again at -1 and the player would be stuck there.
  expect(await data.getNextDevLv(data.getCurModeId(), 1)).toMatchObject({ devLv: -2 });
});
