/*
 * Adapts the shared mini-game code to the host object `ks`. The constructor reads how the game was
 * launched, notes invitations and entries by the side bar, and starts analytics; the side bar is
 * looked for again whenever the host shows the game. Videos that may be continued get an
 * advertisement object of their own for each wish, kept in `#again`. Screen recording goes through
 * start, stop and share in that order, and the starting time decides whether the film is long
 * enough to be shared.
 */
import { clock } from '../../engine/clock.ts';
import { attempt } from '../../engine/errors.ts';
import { storage } from '../../engine/storage.ts';
import { switches } from '../common/switches.ts';
import type { HostRecord } from '../SdkConfig.ts';
import { CAMPAIGN, campaignTexts, reportVideo } from './adTrace.ts';
import {
  type AgainAnswer,
  type AgainOptions,
  type Answer,
  RECORDING,
  RECORDING_SHARE,
  type RecordingShareCode,
  type ShareCode,
} from './Host.ts';
import { MiniGame } from './MiniGame.ts';
import { ksRecorder, type Launch } from './runtimes.ts';
import { Video } from './video.ts';

const SHARE_ID = '111';
/** The host takes no shorter films. */
const SHORTEST_FILM_SECONDS = 5;

export class Platform_KS extends MiniGame {
  protected override readonly ways = { loadsItself: true, report: reportVideo, name: '[platform] [KSPlatform]' };
  protected override readonly sends = '## 快手 发送数数埋点';
  #filmedSince = 0;
  #again: Video | undefined;

  constructor(config?: HostRecord) {
    super(config, 'ks');
    const { api } = this;
    // Without a host object there is nothing to read or listen to, as in a plain browser.
    if (!api) return;
    const launch = attempt(() => api.getLaunchOptionsSync?.());
    this.noteInvitation(launch);
    this.#lookForSideBar(launch);
    // The way in may stand in what the host hands over or in the launch options read anew, so both
    // are looked at.
    attempt(() => api.onShow?.(back => this.#lookForSideBar(back, api.getLaunchOptionsSync?.())));
    this.startAnalytics('nurip_guid');
  }

  #lookForSideBar(...launches: readonly (Launch | undefined)[]): void {
    console.info('启动参数', ...launches);
    if (launches.some(launch => launch?.from === 'sidebar_new')) this.noteSideBar('belox_canGetWelfareLimited_ks');
  }

  // ---- analytics -------------------------------------------------------------------------------------

  override setUserSet(): void {
    const openid = switches.nopaTT_openidStr;
    // Without an openid nothing is marked, so a later call can still send the data; once marked,
    // it is not sent again.
    if (!openid || storage.getItem('dorap_setUser2')) return;
    this.keep('dorap_setUser2', 'ok');
    console.info('## user in');
    const names = ['ad_id', 'account_id', 'campaign_id', 'unit_id', 'creative_id'];
    // The names map to themselves here, and `campaignTexts` swaps the values for the texts of the
    // campaign, with '' for an unknown one.
    this.analytics?.userSet({ openid, ...campaignTexts(Object.fromEntries(names.map(name => [name, name]))) });
  }

  override setSuperProperties(): void {
    const { bms_version: version = '' } = this.config;
    this.analytics?.setSuperProperties({ version, ...campaignTexts({ ad_id: 'ad_id', ...CAMPAIGN }) });
  }

  // ---- videos that may go on -------------------------------------------------------------------------

  override showRewardAdsAgain(answer: AgainAnswer, options: AgainOptions = {}): void {
    if (this.refuses(answer)) return;
    const { multiton = false, multitonRewardMsg = ['更多奖励'], multitonRewardTimes } = options;
    // `||` turns a 0 as well as a missing number into 1.
    const wish = { multiton, multitonRewardMsg, multitonRewardTimes: multitonRewardTimes || 1, progressTip: false };
    // The earlier video is given up before its place in `#again` is taken, so one wish at a time
    // is open.
    this.#again?.giveUp();
    const ad = this.createVideo(this.config.rewardId!, wish)!;
    this.#again = new Video(ad, this.ways);
    this.#again.ask((code, count) => {
      // This object served one wish and is destroyed before the answer, because the caller may ask
      // for the next video at once. A `destroy` that throws must not swallow the answer.
      attempt(() => ad.destroy?.());
      answer(code, count);
    });
  }

  // ---- friends ---------------------------------------------------------------------------------------

  override share(answer?: Answer<ShareCode>): void {
    this.send({}, answer);
  }

  override invite(answer?: Answer<ShareCode>): void {
    // For the player `ann` this gives `share_id=111&open_id=ann`; with no openid the text ends in
    // `null`.
    const query = `share_id=${SHARE_ID}&open_id=${switches.nopaTT_openidStr ?? null}`;
    this.send({ templateId: SHARE_ID, query }, answer, '邀请');
  }

  // ---- recording of the screen -----------------------------------------------------------------------

  override startRecordCap(): void {
    this.#filmedSince = clock.now();
    this.record(this.recorder ?? ksRecorder());
  }

  override stopRecordCap(): void {
    // Read before the call to `super`, which may change `recording`. Stopping when nothing runs
    // must not discard an earlier film.
    const isRunning = this.recording === RECORDING.running;
    super.stopRecordCap();
    // After 4 seconds, 4000 < 5000 drops the film and sharing answers `tooShort`; exactly 5
    // seconds is enough.
    if (isRunning && clock.now() - this.#filmedSince < SHORTEST_FILM_SECONDS * 1000) this.recording = RECORDING.none;
  }

  override shareRecordCap(answer?: Answer<RecordingShareCode>): void {
    const { recorder, film } = this;
    // The order matters: a film that was too short must be told apart from one that the host has
    // yet to deliver, though `film` may be missing in both cases.
    if (!recorder) answer?.(RECORDING_SHARE.neverRecorded);
    else if (this.recording === RECORDING.none) answer?.(RECORDING_SHARE.tooShort);
    else if (!film) answer?.(RECORDING_SHARE.notFinished);
    else {
      recorder.publishVideo?.({
        video: film,
        callback: error => answer?.(error ? RECORDING_SHARE.failed : RECORDING_SHARE.shared),
      });
    }
  }
}
