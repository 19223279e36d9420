// Every host is held to the same behaviour, on a stand-in of itself; what only one of them does stands below.

import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { audio } from '../../engine/audio.ts';
import { clock } from '../../engine/clock.ts';
import { onError } from '../../engine/errors.ts';
import { events } from '../../engine/events.ts';
import { MemoryStore, storage } from '../../engine/storage.ts';
import { androidApp, iosApp, zuiyouApp } from '../../servers/hosts/apps.ts';
import { ANY } from '../../servers/hosts/ids.ts';
import { type MiniGameHost, miniGameHost } from '../../servers/hosts/miniGame.ts';
import { LATE_MS, type Mood, type Phone } from '../../servers/hosts/phone.ts';
import { resetSwitches, switches } from '../common/switches.ts';
import { buildFor, MyConstans, type Target } from '../SdkConfig.ts';
import { network } from '../services/http.ts';
import * as MyAdCtl from '../services/MyAdCtl.ts';
import { notices } from '../services/notices.ts';
import { MyPlatform } from './MyPlatform.ts';
import { type HostAd, type Launch, runtimeOf } from './runtimes.ts';
import { ThinkingAnalyticsAPI } from './ThinkingAnalyticsAPI.ts';

/**
 * One instance serves the whole run, so each test must initialise it anew through `init` and rely
 * on the resets below.
 */
const game = MyPlatform.instance;
const toast = vi.fn();
/**
 * A paused level is the sign that the player is being made to wait.
 */
const isStill = () => switches.level_gamePause;

/** The player of these tests: he does what the test says, when it says so. */
let does: (yes: boolean) => void;
/**
 * Each question to the player makes a new promise and puts its resolver into `does`. A test must
 * therefore call `does` after the host has asked; an earlier call would settle an older question
 * or meet no function at all.
 */
const decide = () => new Promise<boolean>(resolve => void (does = resolve));
const phone: Phone = {
  watch: decide,
  share: decide,
  ask: decide,
  // Showing a banner asks the player nothing; the inner function takes it away again.
  banner: () => () => {},
  // Waits shorter than `LATE_MS` end at once, which keeps ordinary tests quick. Longer ones follow
  // the game's clock, so `pass` decides when they are over.
  wait: async milliseconds => void (milliseconds >= LATE_MS && (await clock.wait(milliseconds))),
};

/** Lets time pass, and what the host has to say arrive. */
async function pass(seconds: number): Promise<void> {
  // Steps of 100 ms, with a turn of the event loop before each, let promises and timers take turns
  // as they would between frames. Tenths do not add up exactly: ten of them stay just below 1, so
  // `pass(1)` takes eleven steps, or 1100 ms. Leave some room when a test depends on a limit.
  for (let t = 0; t < seconds; t += 0.1) {
    await new Promise(resolve => setImmediate(resolve));
    clock.advance(100);
  }
}

/**
 * Stays undefined for targets that run inside an app and not on a mini-game host.
 */
let host: MiniGameHost | undefined;

async function open(target: Target, mood: Mood = {}, launch: Launch = {}): Promise<void> {
  // The build must be set first, because `getCustomPlatform` below is asked without a target.
  buildFor(target);
  const name = runtimeOf(target);
  host = name && miniGameHost(name, phone, mood, launch);
  // A shelf that keeps nothing, so the iOS app starts without purchases or notes from an earlier
  // test.
  const shelf = { getItem: () => null, setItem() {} };
  // A function, so an app is made only when there is no mini-game host to supply the globals.
  const app = () => {
    if (target.startsWith('ANDROID')) return androidApp(phone, mood, globalThis);
    return target.startsWith('IOS') ? iosApp(phone, mood, globalThis, shelf) : zuiyouApp(phone, mood);
  };
  // The globals must stand before `init`, since the platform classes look for their host while
  // they are constructed.
  for (const [name, value] of Object.entries(host?.globals ?? app())) vi.stubGlobal(name, value);
  game.init(MyConstans.getCustomPlatform());
  // One step lets replies to the calls made during the start arrive before the test goes on.
  await pass(0.1);
}

beforeEach(() => {
  // A fixed, large starting time makes the results repeatable and keeps differences between times
  // away from zero.
  clock.reset(1_000_000_000_000);
  resetSwitches();
  events.clear();
  audio.reset();
  // A fresh store, so marks such as the one for the side bar do not reach the next test.
  storage.store = new MemoryStore();
  // One reply serves every request: `res` for the check of the player and `openid` for the login.
  network.send = async () => Response.json({ data: { res: true, openid: 'me' } });
  // An error that the game would merely report makes itself heard here. Tests that expect errors
  // set a handler of their own.
  onError(error => {
    throw error;
  });
  toast.mockClear();
  // The notices need a root to appear on; this one passes tips to `toast` and ignores the rest.
  notices.root = { showTipsUI: toast, showBusy: () => () => {}, tellOfBadLine() {} };
  for (const channel of ['info', 'warn', 'error'] as const) vi.spyOn(console, channel).mockImplementation(() => {});
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
  // The object is shared with the game, so its entries are removed one by one and the object
  // itself stays. Without this, the ids set for one target would still be there for later tests.
  for (const name of Object.keys(MyConstans.projectConst)) delete (MyConstans.projectConst as object)[name as never];
});

const MINI_GAMES = ['WX', 'QQ', 'ZJTD', 'KS', 'ZFB', 'HUAWEI', 'OPPO', 'VIVO', 'Bilibili', 'MangoTV'] as const;
/**
 * These reach their advertisements through an app or a page around the game, so `open` gives them
 * no mini-game host.
 */
const APPS = ['ANDROID', 'ANDROID_HW', 'ANDROID_XIAOMI', 'IOS', 'IOS_HW', 'H5_zuiyou'] as const;

// The whole block runs once for each of the 10 mini-game hosts and 6 apps, so a rule added here
// must hold for all 16.
describe.each<Target>([...MINI_GAMES, ...APPS])('on %s', target => {
  const answer = vi.fn();
  beforeEach(() => {
    answer.mockClear();
    // Gives the target ids for its advertisements. This runs after the outer `beforeEach`, and the
    // outer `afterEach` takes them away again.
    Object.assign(MyConstans.projectConst, { [target]: ANY });
  });
  // Each row holds the title, whether the player watches to the end, the expected code and how the
  // host behaves. Code 0 pays and 1 means closed early.
  test.each<[string, boolean, number, Mood]>([
    ['watched to its end pays', true, 0, {}],
    ['closed early does not', false, 1, {}],
    ['told of twice pays once', true, 0, { video: 'twice' }],
    ['told of as loaded once only pays each time', true, 0, { video: 'once' }],
  ])('a video that is %s; then comes the next one', async (_, isWatched, code, mood) => {
    await open(target, mood);
    // The second round shows that the first one left nothing behind that blocks or answers the
    // next video.
    for (const times of [1, 2]) {
      const hush = vi.spyOn(audio, 'pause');
      MyAdCtl.playVideo(answer);
      // A whole minute passes with the video open, so it is also shown that a long video does not
      // count as a failure.
      await pass(60);
      // The level and the sound rest while the video runs, and the answers so far are those of
      // earlier rounds: none in the first, one in the second.
      expect([isStill(), hush.mock.calls.length > 0, answer.mock.calls.length]).toEqual([true, true, times - 1]);
      does(isWatched);
      await pass(1);
      // Exactly one answer has been added per round, even when the host reports the end twice.
      expect([isStill(), answer.mock.calls]).toEqual([false, Array(times).fill([code])]);
    }
  });

  test('a video that fails ends the wait', async () => {
    await open(target, { video: 'fails' });
    MyAdCtl.playVideo(answer);
    await pass(3);
    // Only the number of answers is compared, because the code for a failure is not the same on
    // all hosts.
    expect([isStill(), answer.mock.calls.length]).toEqual([false, 1]);
  });

  test('whoever waits too long plays on; if the video comes after all, it pays', async () => {
    await open(target, { video: 'late' });
    MyAdCtl.playVideo(answer);
    await pass(12);
    // After 12 seconds the player is told that the video is still on its way, the game still rests
    // and nobody has been answered.
    expect([isStill(), toast.mock.lastCall?.[0], answer.mock.calls]).toEqual([true, '广告还在路上，再等等', []]);
    // A touch is what lets the player go on; the wish itself stays open.
    events.emit('touched');
    await pass(2);
    expect([isStill(), answer.mock.calls]).toEqual([false, []]);
    // Together with the time before, this is long enough for the late video to appear and for
    // `does` to belong to it.
    await pass(8);
    does(true);
    await pass(1);
    // The reward arrives although the game had gone on in the meantime.
    expect([isStill(), answer.mock.calls]).toEqual([false, [[0]]]);
  });

  test('a late video comes once, however often it is asked for, and pays who asked last', async () => {
    await open(target, { video: 'late' });
    // Counts how often the player is actually shown a video, whatever number of times the game has
    // asked.
    const videos = vi.spyOn(phone, 'watch');
    MyAdCtl.playVideo(answer);
    await pass(12);
    events.emit('touched');
    await pass(2);
    const second = vi.fn();
    // Asked while the first video is still on its way; the host must not be made to show two.
    MyAdCtl.playVideo(second);
    await pass(8);
    does(true);
    await pass(30);
    // One video was shown, and the second caller was paid for it. What the first caller hears is
    // left open here.
    expect([isStill(), videos.mock.calls.length, second.mock.calls]).toEqual([false, 1, [[0]]]);
  });

  test('one that never comes does not stand in the way of the next', async () => {
    // The host holds this very object, so deleting `video` further down cures it in the middle of
    // the test.
    const mood: { video?: 'silent' } = { video: 'silent' };
    await open(target, mood);
    MyAdCtl.playVideo(answer);
    await pass(12);
    events.emit('touched');
    await pass(2);
    expect(isStill()).toBe(false);
    // Time for the game to give up the silent video before the next wish.
    await pass(20);
    delete mood.video;
    const next = vi.fn();
    MyAdCtl.playVideo(next);
    await pass(1);
    does(true);
    await pass(1);
    // The new video is answered normally, so the lost one no longer holds the place.
    expect([isStill(), next.mock.calls]).toEqual([false, [[0]]]);
  });

  // The first pattern matches every name, so each call throws. The second spares names that begin
  // with `create`, `get` or `on`: setting up works, and the calls that ask for something fail.
  test.each([
    ['from the start', /^/],
    ['when it is asked', /^(?!create|get|on)/],
  ])('a host that breaks down %s has refused, and the game goes on', async (_, breaks) => {
    const told = vi.fn();
    // Replaces the handler that throws, because errors are expected here and are to be counted.
    onError(told);
    // Any property read from it is a function, so one object can play every host. What a `create`
    // call returns is the same object, so advertisements made by it break down in the same way.
    const fragile: object = new Proxy(
      {},
      {
        get: (_, name) => () => {
          if (breaks.test(String(name))) throw new Error(`no ${String(name)}`);
          return String(name).startsWith('create') ? fragile : undefined;
        },
      },
    );
    buildFor(target);
    // The name under which the target looks for its host. The iOS targets use `webkit` instead,
    // which is stubbed in any case.
    const own = runtimeOf(target) ?? (target.startsWith('ANDROID') ? 'nativeShell' : '__XCgs');
    vi.stubGlobal(own, fragile);
    vi.stubGlobal('webkit', { messageHandlers: { ocFuncName: fragile } });
    game.init(MyConstans.getCustomPlatform());
    MyAdCtl.playVideo(answer);
    await pass(0.5);
    const friend = vi.fn();
    game.share(friend);
    await pass(0.5);
    // The video is answered exactly once. A share may stay without an answer but must not get two,
    // and the game must not be left waiting.
    expect([answer.mock.calls.length, friend.mock.calls.length <= 1, isStill()]).toEqual([1, true, false]);
    // From here on nothing is expected of the calls except that none of them throws or stops the
    // game.
    game.showInsert();
    game.showBanner();
    game.hideBanner();
    game.destroyInsertAd();
    game.startRecordCap();
    game.stopRecordCap();
    game.shareRecordCap(friend);
    game.invite(friend);
    game.requestFeedSubscribe();
    game.onCommentBtn();
    game.reportScene();
    game.sendEventShuShu('Level_Win', {});
    await pass(0.5);
    // Errors must have been reported when `create` itself breaks. With the second pattern a target
    // may get by without one, so the check lets that pass.
    expect([told.mock.calls.length > 0 || !breaks.test('create'), isStill()]).toEqual([true, false]);
  });

  // No globals are stubbed, so the platform finds no host. Nothing waits between the call and the
  // check, which means the answer has to come at once.
  test('in a plain browser nobody waits', () => {
    buildFor(target);
    game.init(MyConstans.getCustomPlatform());
    MyAdCtl.playVideo(answer);
    expect([isStill(), answer.mock.calls.length]).toEqual([false, 1]);
    game.showInsert();
    game.showBanner();
    game.hideBanner();
    game.sendEventShuShu('Level_Win', {});
  });
});

describe('friends', () => {
  const answer = vi.fn();
  beforeEach(() => void answer.mockClear());

  // Each row names the target, whether the player sends the share, and the code: 0 for sent, -1
  // for not sent.
  test.each<[Target, boolean, number]>([
    ['QQ', true, 0],
    ['QQ', false, -1],
    ['ZJTD', true, 0],
    ['ZJTD', false, -1],
    ['KS', true, 0],
    ['KS', false, -1],
  ])('on %s a share that is sent (%s) answers %i; beneath it the level waits', async (target, isSent, code) => {
    await open(target);
    for (const share of [game.share, game.invite]) {
      // QQ has no `invite` of its own, so only its `share` is checked.
      if (target === 'QQ' && share === game.invite) continue;
      answer.mockClear();
      // The method was taken from the object without its owner, so `this` has to be given.
      share.call(game, answer);
      await pass(30);
      // Half a minute over the list of friends neither answers nor frees the level.
      expect([switches.level_gamePause, answer.mock.calls]).toEqual([true, []]);
      does(isSent);
      await pass(0.1);
      expect([switches.level_gamePause, answer.mock.calls]).toEqual([false, [[code]]]);
    }
    expect(toast).not.toHaveBeenCalled(); // who has asked says what there is to say
  });

  // The limit lies at 1000 ms: 0.8 seconds is 800 ms and fails, while exactly 1 second is enough.
  test.each([
    [0.8, -1],
    [1, 0],
  ])('WX tells nothing: after %d seconds away the answer is %i', async (seconds, code) => {
    await open('WX');
    game.share(answer);
    // Fixed before the clock is changed, since a value worked out inside the new function would
    // read the clock that it replaces.
    const back = clock.now() + seconds * 1000;
    // The game's clock moves with its frames, and none are drawn while the player is away. This
    // supplies the time of the device for the moment of return.
    clock.device = () => back; // no frame has come since
    does(false);
    // One turn of the event loop lets the host report that the game is shown again, without moving
    // the clock.
    await new Promise(resolve => setImmediate(resolve));
    // Taken back before the check, so that a failing expectation does not leave the changed clock
    // to later tests.
    clock.device = undefined;
    expect(answer.mock.calls).toEqual([[code]]);
  });

  test('a list of friends that never opens does not hold the player', async () => {
    await open('WX', { share: 'silent' });
    game.share(answer);
    await pass(2);
    // The touch ends the wait, and the share is answered as failed instead of staying open.
    events.emit('touched');
    await pass(2);
    expect([switches.level_gamePause, answer.mock.calls]).toEqual([false, [[-1]]]);
  });
});

describe('ways in', () => {
  const kept = (key: string) => storage.getItem(key);

  // Each row has the target, the launch options that count as the side bar and the storage key
  // under which it is noted. `Bilibili` shares the key of `ZJTD`, while `KS` has one of its own.
  test.each<[Target, Launch, string]>([
    ['ZJTD', { scene: '021036' }, 'belox_canGetWelfareLimited'],
    ['ZJTD', { scene: '1', location: 'sidebar_card' }, 'belox_canGetWelfareLimited'],
    ['Bilibili', { scene: '021036' }, 'belox_canGetWelfareLimited'],
    ['KS', { from: 'sidebar_new' }, 'belox_canGetWelfareLimited_ks'],
  ])('%s notes who comes by the side bar, at the start and later', async (target, launch, key) => {
    await open(target, {}, launch);
    expect([kept(key), switches.game_doInGameTask]).toEqual(['1', 1]);
    // Emptied and opened again without the launch options, so that the note checked at the end can
    // come only from the later return.
    storage.clear();
    await open(target);
    expect(kept(key)).toBeNull();
    const heard = vi.fn();
    // The event bears the name of the storage key without `belox_`.
    events.on(key.replace('belox_', ''), heard);
    host!.comeBack(launch);
    expect([kept(key), heard.mock.calls.length]).toEqual(['1', 1]);
  });

  test('an invitation and a card among the news are read from the address', async () => {
    const query = { share_id: 's', open_id: 'o', feed_game_scene: '3', feed_game_extra: 'limitedTimePack' };
    await open('ZJTD', {}, { scene: '1', query });
    expect(switches).toMatchObject({ m_share_id: 's', m_open_id: 'o', feed_game_scene: 3 });
    // Set back, so that the 3 expected below must come from the return and not from the start.
    switches.feed_game_scene = 0;
    const heard = vi.fn();
    events.on('getFeed_game_sceneDone', heard);
    // A return without a card must raise no event; of the two returns only the second counts,
    // hence 1.
    host!.comeBack({ scene: '1' });
    host!.comeBack({ scene: '1', query }); // while the game is still open
    expect([switches.feed_game_scene, heard.mock.calls.length]).toEqual([3, 1]);
  });

  test('KS tells whose invitation has led here', async () => {
    await open('KS', {}, { query: { share_id: '111', open_id: 'ann' } });
    expect(switches).toMatchObject({ m_share_id: '111', m_open_id: 'ann' });
  });

  test('Bilibili notes the shortcut on the desktop', async () => {
    await open('Bilibili', {}, { scene: '10002' });
    expect(switches.bilibili_canGetAddHome).toBe(1);
  });
});

test.each<Target>(['ZJTD', 'KS'])('%s hears of wins though the storage is full', async target => {
  // The `shushuId` is added because `ANY` alone is not relied on to turn analytics on.
  Object.assign(MyConstans.projectConst, { [target]: { ...ANY, shushuId: 'makers' } });
  await open(target);
  // With an openid, `setUserSet` gets past its first check and tries to write its mark, which is
  // where the full storage is met.
  switches.nopaTT_openidStr = 'me';
  const track = vi.spyOn(ThinkingAnalyticsAPI.prototype, 'track');
  // Replaced after `open`, so the start still has a storage that works.
  vi.spyOn(storage.store, 'setItem').mockImplementation(() => {
    throw new Error('full');
  });
  game.sendEventShuShu('Level_Win', {});
  // The event has to go out although writing the mark failed.
  expect(track).toHaveBeenCalledWith('Level_Win', {});
});

describe('particulars', () => {
  const answer = vi.fn();
  beforeEach(() => {
    answer.mockClear();
    for (const target of ['KS', 'HUAWEI', 'ANDROID_HW', 'H5_zuiyou'] as const)
      Object.assign(MyConstans.projectConst, { [target]: ANY });
  });

  test('KS pays for every video of a row', async () => {
    await open('KS');
    MyAdCtl.playVideoAgain(answer, { multiton: true });
    await pass(1);
    does(true);
    await pass(1);
    MyAdCtl.playVideoAgain(answer);
    await pass(1);
    does(false);
    await pass(1);
    // The first video, watched with `multiton`, answers code 0 with a count of 2; the second,
    // closed early, answers 1 with a count of 0. The order also shows that the second wish did not
    // disturb the first.
    expect(answer.mock.calls).toEqual([
      [0, 2],
      [1, 0],
    ]);
  });

  // `KS` refuses 4 seconds and takes 5, whereas `ZJTD` measures no length itself and shares 4
  // seconds.
  test.each<[Target, number, number]>([
    ['KS', 4, -1],
    ['KS', 5, 0],
    ['ZJTD', 4, 0],
  ])('%s shares a film of %d seconds: %i', async (target, seconds, code) => {
    await open(target);
    game.shareRecordCap(answer);
    game.startRecordCap();
    game.shareRecordCap(answer);
    // Before any recording the answer is -2, and while the film is still running it is -3.
    expect(answer.mock.calls).toEqual([[-2], [-3]]);
    // Moves the clock alone, so the length is exact; `pass` might add a step.
    clock.advance(seconds * 1000);
    game.stopRecordCap();
    await pass(0.1);
    game.shareRecordCap(answer);
    // The player is asked only when the film is really offered. For a film that is too short there
    // is no open question to settle.
    if (code === 0) does(true);
    await pass(0.1);
    expect(answer.mock.lastCall).toEqual([code]);
  });

  // Pairs each of the four targets with both kinds of trouble, which makes eight cases.
  test.each(
    (['KS', 'HUAWEI', 'ZJTD', 'ZFB'] as const).flatMap(host => [[host, 'fails'] as const, [host, 'silent'] as const]),
  )('on %s an interstitial that %s does not stop the next one', async (target, video) => {
    Object.assign(MyConstans.projectConst, { [target]: ANY });
    await open(target, { video });
    const api = (globalThis as unknown as Record<string, { createInterstitialAd(options: object): object }>)[
      runtimeOf(target)!
    ]!;
    // Watched from here on, so interstitials made during the start are not counted.
    const made = vi.spyOn(api, 'createInterstitialAd');
    for (const _ of [1, 2]) {
      game.showInsert();
      await pass(1);
    }
    // Each wish led to a new interstitial: the one that failed or kept silent was not held on to.
    expect(made).toHaveBeenCalledTimes(2);
  });

  test.each(['WX', 'KS', 'HUAWEI', 'VIVO', 'ZJTD', 'ZFB'] as const)(
    'on %s an interstitial stays until the player closes it, and then comes the next one',
    async target => {
      Object.assign(MyConstans.projectConst, { [target]: ANY });
      await open(target);
      const asked = vi.spyOn(phone, 'watch');
      for (const times of [1, 2]) {
        game.showInsert();
        await pass(3);
        // Asked again while the first is still open. The count below shows that the player sees no
        // second one on top of it.
        game.showInsert();
        await pass(1);
        // One interstitial per round so far, and the game rests beneath it until the player
        // decides.
        expect([asked.mock.calls.length, isStill()]).toEqual([times, true]);
        does(true);
        await pass(1);
        expect(isStill()).toBe(false);
      }
    },
  );

  test('ZFB loads a video anew that has lain too long', async () => {
    Object.assign(MyConstans.projectConst, { ZFB: ANY });
    await open('ZFB');
    const { my } = globalThis as unknown as { my: { createRewardedAd(options: object): HostAd } };
    const make = my.createRewardedAd;
    my.createRewardedAd = options => {
      const ad = make(options);
      // The first `show` is refused and later ones go to the real method, so the reward can arrive
      // only if the game tries again by itself.
      return { ...ad, show: vi.fn(ad.show).mockRejectedValueOnce({ errMsg: 'too old' }) };
    };
    MyAdCtl.playVideo(answer);
    await pass(1);
    does(true);
    await pass(1);
    expect(answer.mock.calls).toEqual([[0]]);
  });

  test('HUAWEI hears no second wish until the game can be seen again', async () => {
    await open('HUAWEI');
    const second = vi.fn();
    game.showRewardAds(answer);
    await pass(1);
    does(true);
    // Shorter than the 300 ms in `returnMs`, so the end of the video has not yet been passed on.
    await pass(0.2);
    game.showRewardAds(second);
    // The second wish is turned away at once with -2, while the first is still waiting for its
    // answer.
    expect([answer.mock.calls, second.mock.calls]).toEqual([[], [[-2]]]);
    // Now 500 ms have passed in all, and the first caller is paid.
    await pass(0.3);
    expect(answer.mock.calls).toEqual([[0]]);
  });

  test('Zuiyou shows videos only to players whom the server knows', async () => {
    // Set before `open`, because the server is asked about the player during the start.
    network.send = async () => Response.json({ data: { res: false } });
    await open('H5_zuiyou');
    game.showRewardAds(answer);
    // Refused without any waiting: no time passes between the wish and the answer.
    expect(answer.mock.calls).toEqual([[-1]]);
  });

  test('Zuiyou may hand its operations over instead of carrying them out', async () => {
    // Both operations answer within the call itself, so the later steps need hardly any time to
    // pass.
    const operations = {
      init: (_key: string, reply: (error: unknown, login: object) => void) => reply(undefined, { uid: 'me' }),
      playRewardAd: (reply: (error: unknown, how: object) => void) => reply(undefined, { status: 1 }),
    };
    // `call` returns the operation instead of running it, so the game has to notice the function
    // and call it.
    vi.stubGlobal('__XCgs', { call: (name: keyof typeof operations) => operations[name] });
    network.send = async () => Response.json({ data: { res: true } });
    buildFor('H5_zuiyou');
    game.init(MyConstans.getCustomPlatform());
    await pass(0.1);
    game.showRewardAds(answer);
    expect(answer.mock.calls).toEqual([[0]]);
  });

  test('the Android apps are called by their names for things', async () => {
    const calls = (target: Target) => {
      const callStatic = vi.fn();
      vi.stubGlobal('nativeShell', { callStatic });
      buildFor(target);
      game.init(MyConstans.getCustomPlatform());
      game.showRewardAds(answer);
      game.showInsert();
      game.showBanner();
      game.hideBanner();
      // The class name is left out and the other words are joined: the method, its signature and
      // then its argument, if there is one.
      return callStatic.mock.calls.map(call => call.filter(word => word !== 'AppActivity').join(' '));
    };
    // The Java signature of a method that takes one text and returns nothing; `()V` below takes
    // nothing at all.
    const one = '(Ljava/lang/String;)V';
    // No ids are set for this target, so the argument is an empty text and each line ends with a
    // space.
    expect(calls('ANDROID_TAPTAP')).toEqual(
      ['showVideo', 'showInterstitial', 'showBanner', 'hideBanner'].map(name => `${name} ${one} `),
    );
    // This app has other method names, and the ids set in `beforeEach` show which advertisement
    // goes with which method.
    expect(calls('ANDROID_HW')).toEqual([
      `showVideo ${one} reward`,
      `showInsertBanner ${one} interstitial`,
      `addBanner ${one} banner`,
      'hideBanner ()V',
    ]);
  });

  test('a page in the iOS app goes on when the video has gone, and pays when the app tells how it ended', async () => {
    // The host stays silent, so the test can speak for the app and choose the order of its texts.
    await open('IOS_HW', { video: 'silent' });
    const { iOSSendMsg } = globalThis as unknown as { iOSSendMsg(text: string): string };
    // Two ways in which the game may learn that the video has gone: a text from the app or the
    // page being shown again.
    const back = { playAdsEnd: () => iOSSendMsg('playAdsEnd'), shown: () => events.emit('shown') };
    for (const comeBack of Object.values(back)) {
      answer.mockClear();
      MyAdCtl.playVideo(answer);
      iOSSendMsg('playAds');
      expect(isStill()).toBe(true);
      comeBack();
      // The game goes on, but nobody is paid yet, because how the video ended is still unknown.
      expect([isStill(), answer.mock.calls]).toEqual([false, []]);
      // Comes after the game has gone on, and still reaches the caller who asked for the video.
      iOSSendMsg('rewardPlayEnd');
      expect([isStill(), answer.mock.calls]).toEqual([false, [[0]]]);
    }
  });

  test('the iOS app hears a word after each of its own, and wakes the start when there is a network', async () => {
    await open('IOS_HW');
    const { iOSSendMsg } = globalThis as unknown as { iOSSendMsg(text: string): string };
    const heard = vi.fn();
    events.on('network', heard);
    // `network:0` and `hello` do nothing but are answered all the same. Only `network:1` raises
    // the event, hence the single call below.
    expect(['network:0', 'network:1', 'hello'].map(iOSSendMsg)).toEqual(['abcd', 'abcd', 'abcd']);
    expect(heard).toHaveBeenCalledOnce();
  });
});
