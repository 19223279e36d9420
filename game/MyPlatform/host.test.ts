/*
 * Plays the host's part in the tests, to pin down what callers hear about advertisements, counters
 * and events, and when the level stands still. A test mostly chooses a target or puts in a host of
 * its own, calls the game's side of the matter, and compares the exact list of calls that came
 * back. The platform instance, the switches, the clock and the error handler are shared, so the
 * switches, clock and handler are set anew before each test, while the host is chosen by the test
 * itself. Time moves only when a test moves the clock.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { clock } from '../../engine/clock.ts';
import { onError } from '../../engine/errors.ts';
import { resetSwitches, switches } from '../common/switches.ts';
import { buildFor, MyConstans, type Target } from '../SdkConfig.ts';
import { BmsCtl } from '../services/BmsCtl.ts';
import { network } from '../services/http.ts';
import * as MyAdCtl from '../services/MyAdCtl.ts';
import * as statsCtl from '../services/statsCtl.ts';
import { type AgainAnswer, type Answer, Host, REWARD, type RewardCode } from './Host.ts';
import { MyPlatform } from './MyPlatform.ts';
import { ThinkingAnalyticsAPI } from './ThinkingAnalyticsAPI.ts';

/**
 * One instance serves the tests, and a host put into it stays until the next one. A test that goes
 * through it therefore calls `start`, `use` or `openCinema` first.
 */
const host = MyPlatform.instance;

/**
 * The target has to be set first, since `getCustomPlatform` is given no argument to tell it which
 * one is meant.
 */
function start(target: Target): void {
  buildFor(target);
  host.init(MyConstans.getCustomPlatform());
}

beforeEach(() => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  // An error that is told would otherwise pass unnoticed. Tests that expect one put in their own
  // handler, which takes the place of this one.
  onError(error => {
    throw error;
  });
  resetSwitches();
  clock.reset(1_000_000_000_000);
});

describe('the host', () => {
  test('an edition has its own flag, and neither its family’s nor another’s', () => {
    start('ZJTD_morul');
    // The names overlap on purpose: `ZJTD_morul` begins like its family and ends like `KS_morul`,
    // yet only its own flag may be true.
    expect([MyPlatform.isZJTD_morul, MyPlatform.isZJTD, MyPlatform.isKS_morul]).toEqual([true, false, false]);
    start('H5_NO_ADS_morul_clean');
    expect([MyPlatform.isH5_NOADS_morul_clean, MyPlatform.isH5_NOADS_morul, MyPlatform.isH5_NOADS]).toEqual([
      true,
      false,
      false,
    ]);
  });

  test.each<[Target, RewardCode]>([
    ['DEV', REWARD.watched],
    ['H5_NO_ADS', REWARD.watched],
    ['H5_NO_ADS_lirum', REWARD.watched],
    ['H5_NO_ADS_fenik_clean', REWARD.watched],
  ])('%s rewards at once', (target, code) => {
    start(target);
    const answer = vi.fn();
    MyAdCtl.playVideo(answer);
    // Nothing has moved the clock or ended a video by now, so the answer must have come within the
    // call itself, and just once.
    expect(answer.mock.calls).toEqual([[code]]);
    expect(switches.level_gamePause).toBe(false);
  });

  test('where the device can do nothing, videos say so and everything else stays silent', () => {
    host.use(new Host());
    const [silent, video, again] = [vi.fn(), vi.fn(), vi.fn()];
    host.showRewardAds(video);
    host.showRewardAdsAgain(again);
    host.share(silent);
    host.invite(silent);
    host.startRecordCap();
    host.stopRecordCap();
    host.shareRecordCap(silent);
    host.showInsert(silent);
    host.requestFeedSubscribe();
    host.onCommentBtn();
    host.reportScene();
    // The second kind of video also carries a number, and it is 0 where there was no video.
    expect([video.mock.calls, again.mock.calls]).toEqual([[[REWARD.unsupported]], [[REWARD.unsupported, 0]]]);
    expect(silent).not.toHaveBeenCalled();
  });

  test('a bad line at the start leaves no player without his id; who is unknown to the host is asked once', async () => {
    vi.stubEnv('VITE_AD_TRACE_SERVER', 'https://trace/');
    vi.resetModules(); // the server's address is read once
    const { ttPostbackCtl } = await import('./adTrace.ts');
    const { network } = await import('../services/http.ts');
    const { switches } = await import('../common/switches.ts');
    const { clock } = await import('../../engine/clock.ts');
    // Pending promises get their turn before each step of 100 ms, so a timer set by a failed
    // request is in place when the clock moves on. Five seconds are 50 such steps.
    const pass = async (seconds: number) => {
      for (let i = 0; i < seconds * 10; i++) {
        await new Promise(resolve => setImmediate(resolve));
        clock.advance(100);
      }
    };
    const codes: unknown[] = [];
    // The first two requests fail and the third succeeds. This `network`, like the switches and
    // the clock beside it, is the copy imported after the reset; the ones from the top of the file
    // belong to other module instances.
    network.send = async (_, { body }) => {
      codes.push(new URLSearchParams(String(body)).get('code'));
      if (codes.length < 3) throw new Error('offline');
      return Response.json({ data: { openid: 'ann' } });
    };
    let asked = 0;
    // Each login hands out a new code, so the codes 1, 2, 3 show that every further try logs in
    // again and does not send the old code.
    vi.stubGlobal('tt', { login: ({ success }: { success(is: object): void }) => success({ code: ++asked }) });
    new ttPostbackCtl().init();
    await pass(5);
    expect([switches.nopaTT_openidStr, codes]).toEqual(['ann', ['1', '2', '3']]);

    const login = vi.fn(({ fail }: { fail(error: object): void }) => fail({ errMsg: 'nobody' }));
    vi.stubGlobal('tt', { login });
    new ttPostbackCtl().init();
    await pass(5);
    expect(login).toHaveBeenCalledOnce();
    vi.unstubAllGlobals();
    vi.unstubAllEnvs();
  });

  test('what no longer goes along with events is not sent', async () => {
    const sent: string[] = [];
    network.send = async (_, { body }) => {
      sent.push(String(body));
      return new Response('');
    };
    const autoTrack = { appShow: false, appHide: false };
    const analytics = new ThinkingAnalyticsAPI({ appId: 'game', serverUrl: 'here', autoTrack });
    analytics.setSuperProperties({ type1order: 0 });
    // The id stays a text: 19 digits are more than a JavaScript number holds exactly, and the last
    // ones would change.
    analytics.setSuperProperties({ ad_id: '1234567890123456789' });
    analytics.track('Level_Page', { lv: 1 });
    // `type1order` was set just like `ad_id`, but must be missing from what is sent.
    expect(JSON.parse(sent[0]!).data[0].properties).toEqual({ ad_id: '1234567890123456789', lv: 1 });
  });

  test('a fault in the analytics is told, and the game goes on', () => {
    const told = vi.fn();
    onError(told);
    host.use(
      new (class extends Host {
        override sendEventShuShu(): void {
          throw new Error('no network');
        }
      })(),
    );
    // If the fault got out of this call, the test would end here; it has to reach the handler
    // instead.
    statsCtl.sendEventShuShu('Level_Page', { mode: 1, devid: -29908, lv: 1 });
    expect(told).toHaveBeenCalledOnce();
  });
});

/** A host whose advertisements end when the test says so. */
class Cinema extends Host {
  /**
   * Empty until a video has been asked for; a test calls it to end that video, as often as it
   * likes.
   */
  end!: Answer<RewardCode>;
  endAgain!: AgainAnswer;
  readonly seen: string[] = [];
  override showRewardAds(answer: Answer<RewardCode>): void {
    this.end = answer;
  }
  override showRewardAdsAgain(answer: AgainAnswer): void {
    this.endAgain = answer;
  }
  override showInsert(): void {
    this.seen.push('interstitial');
  }
  override showBanner(): void {
    this.seen.push('banner');
  }
  override hideBanner(): void {
    this.seen.push('no banner');
  }
  override showBannerFeed(): void {
    this.seen.push('feed');
  }
  override hideBannerFeed(): void {
    this.seen.push('no feed');
  }
}

/**
 * The target still decides the rules, such as the pauses between interstitials, while the new
 * `Cinema` takes the place of the target's own host and starts with an empty `seen`.
 */
function openCinema(target: Target): Cinema {
  buildFor(target);
  const cinema = new Cinema();
  host.use(cinema);
  return cinema;
}

describe('advertisements', () => {
  test('the game stands still while a video runs; closed early, it is told once', () => {
    const cinema = openCinema('KS');
    const answer = vi.fn();
    MyAdCtl.playVideo(answer);
    expect([switches.level_gamePause, answer.mock.calls]).toEqual([true, []]);
    cinema.end(REWARD.closedEarly);
    cinema.end(REWARD.watched); // some hosts report the end twice
    expect([switches.level_gamePause, answer.mock.calls]).toEqual([false, [[REWARD.closedEarly]]]);
  });

  test('a video may be worth several rewards', () => {
    const cinema = openCinema('KS');
    const answer = vi.fn();
    MyAdCtl.playVideoAgain(answer, { multiton: true });
    cinema.endAgain(REWARD.watched, 3);
    expect(answer.mock.calls).toEqual([[REWARD.watched, 3]]);
  });

  test('a host that breaks down counts as a video that failed', () => {
    // The handler set before each test throws, which would break off the handling of the very
    // fault that is tested here.
    onError(() => {});
    openCinema('KS').showRewardAds = () => {
      throw new Error('wrong unit');
    };
    const answer = vi.fn();
    MyAdCtl.playVideo(answer);
    expect([switches.level_gamePause, answer.mock.calls]).toEqual([false, [[REWARD.failed]]]);
  });

  // With 60 the interstitial at 59 is too early and the one at exactly 60 comes. With
  // `AdFullVideo180` at 0 on ANDROID, 59 and 60 are both too early and 180 comes; on KS the same
  // value holds nothing back.
  test.each<[Target, string, unknown, shown: number[]]>([
    ['ANDROID_233', 'FullADTime', 60, [0, 60, 180]],
    ['ANDROID_233', 'FullADTime', undefined, [0, 59, 60, 180]],
    ['ANDROID', 'AdFullVideo180', 0, [0, 180]],
    ['ANDROID', 'AdFullVideo180', 1, [0, 59, 60, 180]],
    ['ANDROID', 'AdFullVideo180', undefined, [0, 59, 60, 180]],
    ['KS', 'AdFullVideo180', 0, [0, 59, 60, 180]],
  ])('on %s with %s %s interstitials come at seconds %j', (target, key, value, shown) => {
    const cinema = openCinema(target);
    BmsCtl.GetInstance().setBmsDefaultCount(key, value);
    const began = clock.now();
    const skipped: number[] = [];
    const seen = [0, 59, 60, 180].filter(second => {
      // Moves to a moment counted from the beginning, not from the last step: from 59 to 60 this
      // is 1000 ms.
      clock.advance(began + second * 1000 - clock.now());
      const before = cinema.seen.length;
      MyAdCtl.showInsertAd(null, () => skipped.push(second));
      return cinema.seen.length > before;
    });
    // Shown and skipped together must give each second once. One that was both would appear twice,
    // and one without any word to the caller would be missing.
    expect([seen, [...seen, ...skipped].sort((a, b) => a - b)]).toEqual([shown, [0, 59, 60, 180]]);
  });

  test('an interstitial comes although the clock was set back after the last one', () => {
    const cinema = openCinema('KS');
    MyAdCtl.showInsertAd();
    // One day back, so the time since the last interstitial comes out negative; compared plainly
    // with a pause, it would hold the next one back for a day.
    clock.reset(clock.now() - 86_400_000);
    MyAdCtl.showInsertAd();
    expect(cinema.seen).toEqual(['interstitial', 'interstitial']);
  });

  test.each<[Target, string[]]>([
    ['ZFB', ['banner', 'no banner', 'no banner']],
    ['ANDROID_XIAOMI', ['feed', 'no banner', 'no feed', 'no banner', 'no feed']],
  ])('the banner of %s stays until the last popup lets go of it', (target, seen) => {
    const cinema = openCinema(target);
    MyAdCtl.showBanner();
    MyAdCtl.showBanner();
    MyAdCtl.hideBanner();
    expect(cinema.seen).toEqual(seen.slice(0, 1));
    MyAdCtl.hideBanner();
    MyAdCtl.hideBanner();
    expect(cinema.seen).toEqual(seen);
  });

  test('counters reach the Android app with a text for nothing', () => {
    const callStatic = vi.fn();
    vi.stubGlobal('nativeShell', { callStatic });
    openCinema('ANDROID_XIAOMI');
    statsCtl.sendMsg('totalad_rewardend');
    openCinema('ANDROID');
    statsCtl.sendMsgWithLv('totalad_rewardend', 1, 7);
    vi.unstubAllGlobals();
    const signature = '(Ljava/lang/String;Ljava/lang/String;)V';
    // Only the call made for ANDROID arrives. Its numbers are padded, 1 to `01` and 7 to `007`,
    // and the missing value becomes a single blank.
    expect(callStatic.mock.calls).toEqual([
      ['AppActivity', 'sendMsg', signature, 'totalad_rewardend_01_007', '{"value":" "}'],
    ]);
  });
});
