// Levels beside the main line: the stories, and the challenge of the day.

import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { assets } from '../../../engine/assets.ts';
import { clock } from '../../../engine/clock.ts';
import { onError } from '../../../engine/errors.ts';
import { Label } from '../../../engine/label.ts';
import { findComponentsWith } from '../../../engine/prefab.ts';
import { seed } from '../../../engine/random.ts';
import { MemoryStore, storage } from '../../../engine/storage.ts';
import { ScrollView } from '../../../engine/widgets/index.ts';
import { live, notices, openPage, play, read, shown, tap } from '../../../player/house.ts';
import { quickFiles } from '../../../workshop/quick.ts';
import { tables } from '../../../workshop/tables.ts';
import { levelEvents } from '../../common/levelEvents.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { findModule } from '../../modules.ts';
import { MyConstans } from '../../SdkConfig.ts';
import { network } from '../../services/http.ts';
import { startGame } from '../../start.ts';

/** The operations server's answer. */
let launch: object = {};

/**
 * Opens a page and starts the game in it. The store is replaced only in beforeEach, so a second
 * visit within a test goes on from the progress that the first one saved.
 */
async function visit(): Promise<void> {
  openPage();
  startGame();
  await play(4);
}

/**
 * False while the game view is not shown, otherwise the mode with the level's id negated: id 120
 * in mode -3 reads [-3, -120].
 */
const playing = () => {
  const { gameData } = ManageCtl;
  return shown().includes('gameView') && [gameData.getCurModeId(), -gameData.getCurDevId()];
};
/**
 * Reports the win by its event instead of solving the level, then lets the game run on so that the
 * page after it can appear.
 */
async function win(): Promise<void> {
  levelEvents.emit('game_success2');
  await play(2);
}

// Everything before visit() has to be in place first, because the game starts on this clock,
// store, network and files. Noon on 15 January (month 0) leaves twelve hours until midnight and
// gives a month of 31 days.
beforeEach(async () => {
  clock.reset(new Date(2026, 0, 15, 12).getTime());
  seed(1);
  storage.store = new MemoryStore();
  launch = { plotunlock: 0 };
  findComponentsWith(findModule);
  network.send = async address =>
    Response.json({ data: address.includes('config/info') ? { isAuditing: 1, ...launch } : {} });
  assets.files = quickFiles();
  onError(error => {
    throw error;
  });
  // console.error is left alone, so failures reported there still show up in the test output.
  for (const channel of ['info', 'warn', 'log'] as const) vi.spyOn(console, channel).mockImplementation(() => {});
  await visit();
});
afterEach(() => void vi.restoreAllMocks());

describe('a story', () => {
  let sections: readonly { readonly BaseID: number; readonly Lead: string }[];
  beforeEach(async () => {
    sections = Object.values((await tables()).plot1!) as unknown as typeof sections;
    await tap('btnPlot');
  });
  // What playing() should return for a section of the first story. Places count from 1 and the
  // array from 0, hence the step back by one.
  const level = (place: number) => [-3, -sections[place - 1]!.BaseID];

  test('is played section by section, each led to by the tale, and goes on at the next visit', async () => {
    expect(read('lbPro')).toBe(`0/${sections.length}`);
    await tap('btnGo');
    await tap('section2', 0.3);
    expect([notices(), playing()]).toEqual([['请先通过上一关'], false]);
    await tap('section1');
    expect([playing(), read('lbLevel')]).toEqual([level(1), '']);
    await win();
    // The win page tells the lead of the section that comes next: after section 1 that is
    // sections[1].
    expect([read('lbEnd'), live('buildNode')]).toEqual([sections[1]!.Lead, undefined]);
    await tap('btnNext');
    expect(playing()).toEqual(level(2));
    await win();
    await tap('btnBack', 1.6, live('popup_gameWinView'));
    // Two sections are passed, so the marker of the current one stands on 2 + 1 = 3.
    expect([shown(), live('section3')!.child('nowNode')!.active]).toEqual([
      ['levelView', 'mainPageView', 'plotView', 'popup_plotLevelView'],
      true,
    ]);
    const { gameData } = ManageCtl;
    // Story wins count among all passed levels, but not in the main line, and they bring no gold.
    expect([gameData.getPassLvCount(), gameData.getMainPassLvCount(), gameData.getGold()]).toEqual([2, 0, 0]);

    // The page opens scrolled to section 3, which puts section 1 above the visible part; it has to
    // be scrolled back before it can be tapped.
    live('scrollView', live('popup_plotLevelView'))!.get(ScrollView)!.scrollToStart();
    await tap('section1'); // once more: what is open stays open
    await win();
    await tap('btnNext');
    expect(playing()).toEqual(level(2));
    await visit();
    await tap('btnPlot');
    expect(read('lbPro')).toBe(`2/${sections.length}`);
    expect(live('words', live('btnGo'))!.get(Label)!.text).toBe('继续');
  });

  test('ends with its last section, and closes page by page', async () => {
    // Leaves exactly one section to play. This must happen before the story's page opens, since
    // that page reads the progress once, when it is filled.
    ManageCtl.gameData.setPlotDataPassById(1, sections.length - 1);
    await tap('btnGo');
    expect(live('endingNode')).toBeUndefined();
    await tap(`section${sections.length}`);
    await win();
    const { Ending } = (await tables()).plot_config![1]!;
    // After the last section there is no next lead, so the win page shows the story's ending and
    // offers no next button.
    expect([read('lbEnd'), live('btnNext')]).toEqual([Ending, undefined]);
    await tap('btnLeave');
    expect(read('lbEnding')).toBe(Ending);
    await tap('btnClose', 1.6, live('popup_plotLevelView'));
    expect(shown()).toEqual(['levelView', 'mainPageView', 'plotView']);
    await tap('btnClose', 1.6, live('plotView'));
    expect([shown(), read('lbCurPage')]).toEqual([['levelView', 'mainPageView'], expect.stringMatching(/^1\//)]);
  });

  test('comes when the line is better', async () => {
    const { files } = assets;
    // Only the table of the first story fails; all other addresses go to the real files. The
    // spread makes a new object, so putting `files` back later restores the line.
    const text = (address: string) =>
      address.includes('plot1') ? Promise.reject(new Error('no line')) : files.text(address);
    assets.files = { ...files, text };
    await visit();
    await tap('btnPlot');
    // The page itself opens without its table, but no card is there yet. Once the line is back, a
    // later attempt fills the list without a new visit.
    expect([shown().includes('plotView'), live('btnGo')]).toEqual([true, undefined]);
    assets.files = files;
    await play(10);
    await tap('btnGo');
    expect(live('section1')).toBeDefined();
  });

  test('that is still being made can be urged on', async () => {
    // A y far beyond the cards brings the end of the list into view, where a chapter without
    // sections shows the button to urge it on.
    live('scrollView', live('plotView'))!.get(ScrollView)!.scrollTo({ y: 9999 });
    await play(0.5);
    await tap('btnVideo', 0.5);
    expect([notices(), shown()]).toEqual([['催更成功'], ['levelView', 'mainPageView', 'plotView']]);
  });
});

describe('the challenge of the day', () => {
  const keysAndTips = () =>
    [MyConstans.propId.unlock, MyConstans.propId.tip].map(id => ManageCtl.gameData.getPropCountById(id));
  /** As many wins in this month. */
  function won(days: number): void {
    const { gameData } = ManageCtl;
    // Each round marks the day's challenge as done and then resets the day's data, so the next
    // round counts as another day. The clock stays where it is, so even 31 wins all belong to
    // January.
    for (let i = 0; i < days; i++) {
      gameData.setDailyChallengeDone();
      gameData.resetDayData2(-1);
    }
    gameData.checkDayData();
  }
  const open = () => tap('btnDailychallenge', 1.2);

  test('is the level of this date, counts once a day, and is there again tomorrow', async () => {
    const level = (await tables()).dailychallenge![15]!.BaseID as number;
    await open();
    expect([read('mmlbCurDay'), read('lbPro')]).toEqual(['15', '0/31']);
    await tap('award7', 0.3);
    expect(notices()).toEqual(['这个月赢满7天，送解锁道具x1']);
    await tap('btnPlay');
    expect([playing(), read('lbLevel')]).toEqual([[-2, -level], '挑战关卡']);
    await win();
    // A challenge win does not mark the level as passed elsewhere, and no level follows it.
    expect([live('btnNext'), ManageCtl.gameData.checkDevLvIsPass(level)]).toEqual([undefined, false]);
    await tap('btnLeave');
    await tap('btnDone');
    // The challenge can be played again on the same day, but the second win leaves the count at
    // 1/31.
    expect(playing()).toEqual([-2, -level]);
    await win();
    await visit();
    await open();
    expect([read('lbPro'), live('btnPlay')]).toEqual(['1/31', undefined]);

    clock.advance(12 * 3600_000); // midnight
    await play(1);
    // The page follows the change of date while it is open: day 16 can be played, and the win of
    // day 15 still counts.
    expect([read('mmlbCurDay'), read('lbPro'), live('btnPlay') !== undefined]).toEqual(['16', '1/31', true]);
    await tap('btnClose');
    expect(shown()).toEqual(['levelView', 'mainPageView']);
  });

  // Columns are the wins, the [keys, tips] held afterwards and the one notice. Gifts that are due
  // together add up: 14 wins bring the key of day 7 and two more, so 3.
  test.each([
    [6, [0, 0], undefined],
    [7, [1, 0], '恭喜获得 解锁道具x1'],
    [14, [3, 0], '恭喜获得 解锁道具x3'],
    [21, [3, 2], '恭喜获得 解锁道具x3 免费提示x2'],
  ])('%i wins bring keys and tips %j, once', async (days, given, notice) => {
    won(days);
    await open();
    expect([keysAndTips(), notices()]).toEqual([given, notice ? [notice] : []]);
    expect(live('giftNode', live('btnDailychallenge'))).toBeUndefined(); // the tab promises nothing more
    await tap('btnClose');
    await open();
    expect(keysAndTips()).toEqual(given);
  });

  test('28 wins open all levels; they fill the bar, which is empty in the next month', async () => {
    won(28);
    await open();
    // The full bar is 396 wide, so 1 means full. It is full at 28 wins already, and 31 wins do not
    // stretch it further.
    const bar = () => live('imgPro')!.width / 396;
    expect([read('lbPro'), bar(), ManageCtl.gameData.getUnlockAllInfo().unlockTime > 0]).toEqual(['28/31', 1, true]);
    won(3);
    await tap('btnClose');
    await open();
    expect([read('lbPro'), bar()]).toEqual(['31/31', 1]);
    // Moves on by exactly the time left until 1 February, whose 28 days give the new total.
    clock.advance(new Date(2026, 1, 1).getTime() - clock.now());
    await play(1);
    expect([read('lbMonth'), read('lbPro')]).toEqual(['2', '0/28']);
  });

  test('a device that has lost its clock does not cost the month', async () => {
    won(9);
    const now = clock.now();
    // A whole visit takes place at the start of 1970. Neither this jump back nor the return to
    // January may be taken for a new month that empties the count of 9.
    clock.reset(0);
    await visit();
    clock.reset(now);
    await visit();
    expect(ManageCtl.gameData.getDailyChallengeInfo().doneCount).toBe(9);
  });
});

test('every level waits in the main line or in one story, and a challenge never gives a story away', async () => {
  const all = await tables();
  const idsOf = (name: string) => Object.values(all[name]!).map(({ BaseID }) => BaseID as number);
  const told = ['plot1', 'plot2', 'plot3', 'plot4'].flatMap(idsOf);
  const inOrder = (ids: readonly number[]) => [...ids].sort((a, b) => a - b);
  // Sorted lists are compared, not sets, so a level that is missing and one that is listed twice
  // both fail here.
  expect(inOrder([...idsOf('type1'), ...told])).toEqual(inOrder(idsOf('level_config')));
  const challenges = idsOf('dailychallenge');
  expect([new Set(challenges).size, challenges.filter(id => told.includes(id))]).toEqual([31, []]);
});
