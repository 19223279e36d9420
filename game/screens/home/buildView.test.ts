import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { assets } from '../../../engine/assets.ts';
import { clock } from '../../../engine/clock.ts';
import { onError } from '../../../engine/errors.ts';
import { events } from '../../../engine/events.ts';
import { findComponentsWith } from '../../../engine/prefab.ts';
import { seed } from '../../../engine/random.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { stage } from '../../../engine/stage.ts';
import { MemoryStore, storage } from '../../../engine/storage.ts';
import { takersAt } from '../../../engine/touch.ts';
import { live, notices, openPage, play, read, shown, tap } from '../../../player/house.ts';
import { ORDER } from '../../../workshop/order.ts';
import { quickFiles } from '../../../workshop/quick.ts';
import { homeTables } from '../../../workshop/tables/home.ts';
import { levelEvents } from '../../common/levelEvents.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { findModule } from '../../modules.ts';
import { network } from '../../services/http.ts';
import { startGame } from '../../start.ts';

const numbered = (rows: readonly object[]) => Object.fromEntries(rows.map((row, i) => [i + 1, row]));
const { build, store } = homeTables(ORDER.length);
const levels = numbered(ORDER.map((id, i) => ({ id: i + 1, BaseID: -id, Name: `${id}`, levelType: 1 })));
const TABLES: Readonly<Record<string, object>> = { build, store, task: {}, type_config: numbered([{ levelType: 1 }]) };
const files = quickFiles();
/** Tables that cannot be had. */
let broken: string | undefined;
async function text(address: string): Promise<string> {
  const table = /json\/(\w+)\.json$/.exec(address)?.[1];
  if (table && table === broken) throw new Error('404');
  return table ? JSON.stringify(TABLES[table] ?? levels) : files.text(address);
}
const HOUR = 3600_000;

/** Opens the game as if for the next visit, and goes home. */
async function goHome(passed = 0): Promise<void> {
  openPage();
  startGame();
  await play(3);
  for (const level of ORDER.slice(0, passed)) ManageCtl.gameData.setPassLvByDevLv(-level);
  await tap('btnBuild');
  await play(1);
}

const item = (id: number) => live('upgradParentNode')!.child(`${id}`)!;
const canBeBuilt = () =>
  live('upgradParentNode')!.children.flatMap(item =>
    item.active && item.child('unlock')!.active ? [Number(item.name)] : [],
  );
const isNew = (id: number) => live('buildNode')!.find(`${id}/2`)!.active;
const tapItem = (id: number, seconds?: number) => tap(`${id}`, seconds, live('upgradParentNode'));
const love = () => ManageCtl.gameData.getLoveInfo().count;

beforeEach(() => {
  stage.reset(); // who leaves home notes it down
  clock.reset(Date.UTC(2026, 0, 15, 10));
  seed(1);
  storage.store = new MemoryStore();
  findComponentsWith(findModule);
  network.send = async address => Response.json({ data: address.includes('config/info') ? { isAuditing: 1 } : {} });
  assets.files = { ...files, text };
  broken = undefined;
  onError(error => {
    throw error;
  });
  for (const channel of ['info', 'warn', 'log'] as const) vi.spyOn(console, channel).mockImplementation(() => {});
});
afterEach(() => void vi.restoreAllMocks());

describe('things', () => {
  test('come within reach level by level, are built by a tap, and stay', async () => {
    const second = build[2]!.unlock;
    await goHome(second - 1);
    expect([canBeBuilt(), live('handNode') !== undefined]).toEqual([[1], true]);
    await tapItem(2);
    expect([shown(), read('lbUnlock')]).toEqual([['buildView', 'mainPageView', 'popup_buildTipView'], '通过1关']);
    await tap('btnClose');

    await tapItem(1, 0.5);
    await tapItem(2, 0.1); // nobody listens while somebody hammers
    expect([isNew(1), shown()]).toEqual([false, ['buildView', 'mainPageView']]);
    await play(1);
    expect([isNew(1), item(1).active, live('handNode')]).toEqual([true, false, undefined]);
    expect(read('lbMsg')?.replace('\n', '')).toBe(build[1]!.atext);
    await play(build[1]!.atime);
    expect(read('lbMsg')).toBeUndefined();

    await goHome(second);
    expect([isNew(1), canBeBuilt(), live('handNode')]).toEqual([true, [2], undefined]);
  });

  test('are built by a touch anywhere on the hammer that is seen, whatever lies beside it', async () => {
    const around = [0, 1, 2, 3, 4, 5, 6, 7].map(i => (i * Math.PI) / 4);
    for (const newest of [1, 3, 5, 6, 9, 10, 19]) {
      await goHome(build[newest]!.unlock);
      for (const id of canBeBuilt()) {
        const { x, y } = item(id).worldMiddle;
        const places = around.map(angle => ({ x: x + 30 * Math.cos(angle), y: y + 30 * Math.sin(angle) }));
        const taken = places.map(place => takersAt(stage.root, place).next().value!.name);
        expect([newest, new Set(taken)]).toEqual([newest, new Set([`${id}`])]);
      }
    }
  });

  test('are not taken back when the game asks for more levels than it did', async () => {
    await goHome();
    ManageCtl.gameData.addBuildDoneById(9);
    await goHome();
    expect([isNew(9), item(9).active]).toEqual([true, false]);
  });

  test('come a little later when their table could not be had', async () => {
    broken = 'build';
    await goHome(1);
    expect(canBeBuilt()).toEqual([]);
    broken = undefined;
    await tapItem(1);
    expect(canBeBuilt()).toEqual([1]);
  });

  test.each([
    [[], 'animation1', 'animation', true],
    [[3, 5], 'animation2', 'animation2', true],
    [[8], 'animation3', 'animation1', false],
    [[3, 8, 5], 'animation4', 'animation3', false],
  ])('with %j built the mother plays %s and the child %s; it rains in: %s', async (ids, mother, baby, rains) => {
    await goHome();
    for (const id of ids) ManageCtl.gameData.addBuildDoneById(id);
    await goHome();
    const acts = ['motherEffect', 'babyEffect'].map(name => live(name)!.get(Skeleton)!.current?.name);
    const umbrella = live('motherEffect')!.get(Skeleton)!.slotAlpha('yupeng');
    expect([acts, live('rain') !== undefined, umbrella]).toEqual([[mother, baby], rains, Number(rains)]);
  });
});

test('a won level leads home when something can be built there', async () => {
  openPage();
  startGame();
  await play(3);
  const { gameData, myMsgCtl } = ManageCtl;
  gameData.setCurDevId(-ORDER[0]!);
  myMsgCtl.emit('showGameView');
  await play(3);
  levelEvents.emit('game_success2');
  await play(3);
  expect([read('lbBuildPro'), read('lbBuildDoneName')]).toEqual([undefined, build[1]!.goalitem]);
  await tap('btnGotoBuild');
  await play(1);
  expect([shown(), canBeBuilt()]).toEqual([['buildView', 'mainPageView'], [1]]);
});

describe('love', () => {
  test('goes while the player is away, slowly while he is there, and a clock that is wrong takes none', async () => {
    await goHome();
    ManageCtl.gameData.addLoveCount(80);
    ManageCtl.myMsgCtl.emit('updateLoveCount');
    await play(61);
    expect([love(), read('lbLoveCount')]).toEqual([expect.closeTo(80 - 5 / 60), '80%']);
    await tap('btnPlay');
    expect(shown()).toEqual(['levelView', 'mainPageView']);
    clock.advance(2 * HOUR);
    await tap('btnBuild');
    expect(love()).toBeCloseTo(70, 0);

    events.emit('hidden'); // the page is closed at home
    clock.advance(2 * HOUR);
    await goHome();
    expect(love()).toBeCloseTo(60, 0);
    events.emit('hidden');
    clock.reset(clock.now() - 1000 * HOUR);
    await goHome();
    expect(love()).toBeCloseTo(60, 0);
  });

  test('is bought with gold, as long as there is some', async () => {
    await goHome();
    const { gameData } = ManageCtl;
    const { Price, Heart } = store[4]!;
    gameData.addGold(Price);
    for (const count of [1, 2]) {
      await tap('btnShop');
      await tap('btnGold', 0.6, live('itemLayout')!.child('4'));
      expect([gameData.getGold(), Math.ceil(love())]).toEqual([0, Heart]);
      expect([notices(), shown().includes('popup_loveShopView')]).toEqual(
        count === 1 ? [[], false] : [['金币不足，闯关可以获取金币'], true],
      );
      expect(read('lbLoveCount')).toBe(`${Heart}%`);
    }
    await play(1);
    vi.spyOn(ManageCtl, 'playVideo').mockImplementationOnce(() => {}); // closed too early
    await tap('btnVideo', 1.6, live('itemLayout')!.child('8'));
    expect(Math.ceil(love())).toBe(Heart);
    await tap('btnVideo', 1.6, live('itemLayout')!.child('8'));
    expect(Math.ceil(love())).toBe(Heart + store[8]!.Heart);
  });

  test('is bought at once by whoever has just touched something too dear', async () => {
    await goHome();
    ManageCtl.gameData.addGold(store[1]!.Price);
    await tap('btnShop');
    for (const food of ['6', '1']) await tap('btnGold', 0.2, live('itemLayout')!.child(food));
    expect([ManageCtl.gameData.getGold(), Math.ceil(love())]).toEqual([0, store[1]!.Heart]);
  });
});

test('however many levels there are, the last thing can be built, and none comes before an earlier one', () => {
  for (const levels of [1, 10, 48, 900]) {
    const unlocks = Object.values(homeTables(levels).build).map(({ unlock }) => unlock);
    expect(unlocks).toEqual(unlocks.toSorted((a, b) => a - b));
    expect([unlocks[0], unlocks.at(-1)! <= levels]).toEqual([1, true]);
  }
});
