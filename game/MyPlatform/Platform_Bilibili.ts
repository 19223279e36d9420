/*
 * Runs the usual mini-game adapter on the 'bl' runtime and watches how the player arrives. The
 * scene is looked at once at launch and again at each return to the game, and two of its values
 * unlock gifts through switches and events. In a plain browser the constructor stops early and
 * none of this is set up.
 */
import { clock } from '../../engine/clock.ts';
import { attempt } from '../../engine/errors.ts';
import { events } from '../../engine/events.ts';
import { switches } from '../common/switches.ts';
import type { HostRecord } from '../SdkConfig.ts';
import { AudioManager } from '../services/AudioManager.ts';
import type { Answer, RewardCode } from './Host.ts';
import { MiniGame } from './MiniGame.ts';
import type { Launch } from './runtimes.ts';

const SIDE_BAR = '021036';
const SHORTCUT = '10002';
const [START_SCENE, VIDEO_SCENE] = [7, 1007];
/** The host lets go of the device's sound so long after the game is back. */
const SOUND_RETURNS_MS = 200;

export class Platform_Bilibili extends MiniGame {
  protected override readonly ways = { silenceIsWatched: true };

  constructor(config?: HostRecord) {
    super(config, 'bl');
    const { api } = this;
    if (!api) return;
    this.startAnalytics('ruvi_guid');
    // Cleared before the launch scene is looked at, which may set it to 1 again.
    switches.bilibili_canGetAddHome = 0;
    const comeBack = (back?: Launch) => {
      clock.after(SOUND_RETURNS_MS, () => AudioManager.instance.comeBack());
      this.#lookForGifts(back);
    };
    attempt(() => api.onShow?.(comeBack));
    this.#lookForGifts(attempt(() => api.getLaunchOptionsSync?.()));
  }

  #lookForGifts({ scene }: Launch = {}): void {
    // The scene is compared as text, so 10002 matches as a number or a string. The side bar's code
    // starts with a zero, which a number could not keep. The event sent for it is
    // canGetWelfareLimited, without the prefix.
    if (String(scene) === SIDE_BAR) this.noteSideBar('belox_canGetWelfareLimited');
    if (String(scene) !== SHORTCUT) return;
    switches.bilibili_canGetAddHome = 1;
    events.emit('game_getAddHomeAward');
  }

  override setSuperProperties(): void {
    this.analytics?.setSuperProperties({ version: this.config.bms_version ?? '' });
  }

  override showRewardAds(answer: Answer<RewardCode>): void {
    // Reported just where a video can be asked for, not for requests that are about to be refused.
    if (this.api?.createRewardedVideoAd && this.config.rewardId) this.api.reportScene?.({ sceneId: VIDEO_SCENE });
    super.showRewardAds(answer);
  }
  override showInsert(): void {}

  override reportScene(): void {
    this.api?.reportScene?.({ sceneId: START_SCENE, success: answer => console.info('## 性能埋点: ', answer) });
  }
}
