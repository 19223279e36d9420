/*
 * Plays the player's progress against a server held in memory, on a clock that the tests move
 * themselves. Requests run through answer, which takes its reply from server and obeys delays and
 * isDead; pass lets time and pending promises go on, and saved looks at the server's copy
 * directly. A visit builds the controllers anew around a given store, so the same store is a
 * player coming back and an empty one is a new phone.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { clock } from '../../engine/clock.ts';
import { events } from '../../engine/events.ts';
import { MemoryStore, storage } from '../../engine/storage.ts';
import { turn } from '../../player/house.ts';
import { gameData as standIn } from '../../servers/gameData.ts';
import type { Replies } from '../../servers/index.ts';
import { switches } from '../common/switches.ts';
import { ManageCtl } from '../ManageCtl.ts';
import { buildFor } from '../SdkConfig.ts';
import { network } from '../services/http.ts';
import { MyMsgCtl } from '../services/MyMsgCtl.ts';
import { gameData } from './gameData.ts';
import { ServerData } from './ServerData.ts';
import { ServerTimeDate } from './ServerTimeDate.ts';
import { TaskCtl } from './TaskCtl.ts';

const HOUR = 3600_000;

let server: Replies;
/** Milliseconds until the next answers come; 'dead' for never. */
let delays: (number | 'dead')[] = [];
let isDead = false;
let asked: string[] = [];

/**
 * Each request uses up one entry of delays, and with none left the answer comes at once. The reply
 * is worked out after the wait, so a slow save also changes the server late.
 */
async function answer(address: string, { body }: RequestInit): Promise<Response> {
  const [path = '', search] = address.split('?');
  asked.push(path);
  const delay = delays.shift() ?? 0;
  if (isDead || delay === 'dead') throw new Error('nobody there');
  if (delay > 0) await clock.wait(delay);
  const values = Object.fromEntries(new URLSearchParams(search ?? String(body)));
  return Response.json({ data: server[path]!(values) });
}

/**
 * Goes in half seconds, so 3 seconds are six steps. The turns before each step let promise chains
 * reach their next timer; otherwise the clock could run past waits that had not begun.
 */
async function pass(seconds: number): Promise<void> {
  for (let i = 0; i < seconds * 2; i++) {
    for (let turns = 0; turns < 5; turns++) await turn();
    clock.advance(500);
  }
  for (let turns = 0; turns < 20; turns++) await turn();
}

/** A visit with this phone; what is in its storage stays. */
async function visit(phone: MemoryStore, seconds = 3): Promise<gameData> {
  // The store must be in place before loadData. The singletons are replaced as well, so that they
  // bring nothing along from an earlier visit.
  storage.store = phone;
  vi.spyOn(ServerData, 'GetInstance').mockReturnValue(new ServerData());
  vi.spyOn(ServerTimeDate, 'GetInstance').mockReturnValue(new ServerTimeDate());
  const progress = new gameData();
  Object.assign(ManageCtl, { gameData: progress, myMsgCtl: new MyMsgCtl() });
  progress.loadData();
  if (!isDead) ServerTimeDate.GetInstance().setServerTime(clock.now() / 1000);
  progress.checkResetDateDay();
  ServerData.GetInstance().awaitPlayer(progress);
  await pass(seconds);
  return progress;
}
const saved = () => {
  const keys = 'unlockLvArr,unlockAllInfo,passLvList,getFreeKey,buildInfoList,limitedTimePack';
  const texts = server['common/game-data/multi-get']!({ app_name: 'vazever', uuid: 'ann', d_keys: keys });
  return Object.fromEntries(Object.entries(texts).map(([key, text]) => [key, JSON.parse(text)]));
};

beforeEach(() => {
  // Noon on 15 May 2026, as months count from 0. Adding 25 hours leads to the 16th, which the test
  // with the older copy needs.
  clock.reset(new Date(2026, 4, 15, 12).getTime());
  buildFor('ZJTD_morul');
  switches.nopaTT_openidStr = 'ann';
  server = standIn();
  [delays, isDead, asked] = [[], false, []];
  network.send = answer;
  vi.spyOn(TaskCtl.prototype, 'doTask').mockResolvedValue();
  for (const channel of ['info', 'warn'] as const) vi.spyOn(console, channel).mockImplementation(() => {});
});
afterEach(() => {
  buildFor();
  switches.nopaTT_openidStr = undefined;
  vi.restoreAllMocks();
});

/** Ann has played for a while, with everything on the server. */
async function playAWhile(phone: MemoryStore): Promise<gameData> {
  // Level -4 is opened but not passed, so that state can tell the two apart. The second at the end
  // lets the saves arrive.
  const ann = await visit(phone);
  for (const level of [-1, -2, -3]) ann.setPassLvByDevLv(level);
  ann.unlockLvByDevLv(-4);
  ann.addUnlockAllCount(2);
  ann.addBuildDoneById(1);
  ann.setGetFreeKey();
  ann.setLimitedTimePackGet();
  await pass(1);
  return ann;
}
const state = (ann: gameData) => ({
  passed: [ann.getPassLvCount(), ann.getMainPassLvCount()],
  isOpen: ann.checkDevLvIsUnlock(-4),
  steps: ann.getUnlockAllInfo().unlockCount,
  built: ann.getBuildDoneCount(),
  gifts: [ann.isGetFreeKey(), ann.limitedTimePackIsGet()],
});

describe('the copy on the server', () => {
  test('brings everything to a new phone, and nothing twice to the old one', async () => {
    const old = new MemoryStore();
    const before = state(await playAWhile(old));
    expect(before).toEqual({ passed: [3, 3], isOpen: true, steps: 2, built: 1, gifts: [true, true] });
    // An empty phone has only the server's copy to go by. The old phone has both copies, and
    // adding them up would give six levels and four steps.
    expect(state(await visit(new MemoryStore()))).toEqual(before);
    expect(state(await visit(old))).toEqual(before);
  });

  test('is not overwritten by a new phone that could not read it yet', async () => {
    await playAWhile(new MemoryStore());
    isDead = true;
    const ann = await visit(new MemoryStore());
    ann.setPassLvByDevLv(-9);
    ann.addUnlockAllCount(1);
    // The phone has one level and one step of its own, which must wait: writing them now would
    // replace the three levels on the server.
    await pass(5);
    expect(Object.keys(saved().passLvList)).toEqual(['-1', '-2', '-3']);
    isDead = false;
    // Once the copy can be read, the levels are joined, 3 + 1 = 4, but of 2 steps and 1 step the
    // larger number stays.
    await pass(30);
    expect(state(ann)).toEqual({ passed: [4, 4], isOpen: true, steps: 2, built: 1, gifts: [true, true] });
    expect(Object.keys(saved().passLvList).length).toBe(4);
  });

  test('may be older than the phone: what was reached stays, and what was used up does not come back', async () => {
    const phone = new MemoryStore();
    const ann = await playAWhile(phone);
    isDead = true;
    ann.setPassLvByDevLv(-5);
    ann.addUnlockAllCount(1); // all levels are open
    clock.advance(25 * HOUR);
    ann.resetUnlockAllInfo();
    ann.checkResetDateDay();
    isDead = false;
    // Level -5 is only on the phone and makes four. The server's two steps and taken pack are from
    // before the reset, so they must not win, and the server has to take over the reset.
    const next = await visit(phone);
    expect(state(next)).toEqual({ passed: [4, 4], isOpen: true, steps: 0, built: 1, gifts: [true, false] });
    expect(saved()).toMatchObject({ unlockAllInfo: [0, -1], limitedTimePack: { day: 16, get: 0 } });
  });

  test('ends with the last word, however slow the one before it was', async () => {
    const ann = await visit(new MemoryStore());
    // The first save changes the server only after 4 seconds. A second one answered in the
    // meantime would be overwritten by it, and thing 2 would be gone.
    delays = [4000];
    ann.addBuildDoneById(1);
    ann.addBuildDoneById(2);
    await pass(6);
    expect(Object.keys(saved().buildInfoList)).toEqual(['1', '2']);
    delays = ['dead'];
    ann.setPassLvByDevLv(-1);
    await pass(1);
    ann.setGetFreeKey(); // the next change takes along what was lost
    await pass(1);
    expect(saved()).toMatchObject({ passLvList: { '-1': 1 }, getFreeKey: 1 });
  });

  test('is told once, also by a server that answers nothing', async () => {
    const ann = await visit(new MemoryStore());
    network.send = async address => {
      asked.push(address);
      return new Response('');
    };
    asked = [];
    ann.addBuildDoneById(1);
    await pass(1);
    ann.setGetFreeKey();
    await pass(1);
    expect(asked.length).toBe(2);
  });

  // The first text does not parse; the second does, but is a list where a record is wanted. Either
  // way the phone's three levels count, and the server gets them back.
  test.each([
    ['half a text', '{"-1":1,"-'],
    ['something else', '[7]'],
  ])('costs nothing when it is damaged: %s', async (_, d_data) => {
    const phone = new MemoryStore();
    await playAWhile(phone);
    server['common/game-data/save']!({ app_name: 'vazever', uuid: 'ann', d_key: 'passLvList', d_data });
    expect((await visit(phone)).getPassLvCount()).toBe(3);
    expect(Object.keys(saved().passLvList).length).toBe(3);
  });

  test('is only for players with an id, on the build that has them', async () => {
    switches.nopaTT_openidStr = undefined;
    (await visit(new MemoryStore())).setPassLvByDevLv(-1);
    expect(asked).toEqual([]);
    switches.nopaTT_openidStr = 'ann'; // the host has told now
    await pass(2);
    expect(saved().passLvList).toEqual({ '-1': 1 });
    buildFor('ZJTD');
    asked = [];
    (await visit(new MemoryStore())).setPassLvByDevLv(-1);
    expect(asked).toEqual([]);
  });
});

describe('the clock of the server', () => {
  const time = () => ServerTimeDate.GetInstance();
  let now = 0;
  beforeEach(() => {
    // Half a minute before midnight on the 15th. The reply reads this variable anew for each
    // request, so a test moves the server's time by changing it.
    now = new Date(2026, 4, 15, 23, 59, 30).getTime() / 1000;
    server = { 'common/common/time': () => ({ time: now }) };
  });
  afterEach(() => events.clear());

  test('goes on by itself, and turning the device’s clock brings no pack', async () => {
    const ann = await visit(new MemoryStore());
    await time().initTime(ann);
    expect([time().getDay(), time().getSecondsUntilTomorrowMidnight()]).toEqual([15, 30]);
    ann.setLimitedTimePackGet();
    events.emit('hidden');
    // The device claims the 16th while the server still says the 15th, and the server's day is the
    // one that counts.
    clock.device = () => new Date(2026, 4, 16, 12).getTime();
    events.emit('shown');
    await pass(1);
    expect([time().getDay(), ann.limitedTimePackIsGet()]).toEqual([15, true]);
    // For the server it is now 00:00:30 on the 16th, so the pack may be had again.
    now += 60;
    events.emit('shown');
    await pass(1);
    expect([time().getDay(), ann.limitedTimePackIsGet()]).toEqual([16, false]);
    clock.device = undefined;
  });

  test('counts the time away while it cannot be reached, and without it no day begins', async () => {
    const phone = new MemoryStore();
    const ann = await visit(phone);
    await time().initTime(ann);
    ann.setLimitedTimePackGet();
    isDead = true;
    events.emit('hidden');
    const left = clock.now();
    clock.device = () => left + 90_000;
    events.emit('shown');
    clock.device = undefined;
    // 23:59:30 and 90 seconds away make 00:01:00, so 60 seconds of the new day are gone.
    expect(time().getSecondsUntilTomorrowMidnight()).toBe(24 * 3600 - 60);

    clock.advance(24 * HOUR);
    // A whole day later, but this visit is told no time: it stays at -1, and the pack stays taken.
    const next = await visit(phone, 0);
    await time().initTime(next);
    expect([time().getCurServerTime(), next.limitedTimePackIsGet()]).toEqual([-1, true]);
  });
});
