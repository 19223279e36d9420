/*
 * Offers rewarded videos through an SDK object that the surrounding app leaves on the page. The
 * constructor starts a login, the game-data server checks its signature, and a good reply sets
 * canCallAPI. Until then, or without the SDK, showRewardAds answers failed at once; afterwards the
 * SDK's reply ends the video that AppVideo is waiting on.
 */
import type { HostRecord } from '../SdkConfig.ts';
import { GAME_DATA_SERVER, post } from '../services/http.ts';
import { AppVideo } from './AppVideo.ts';
import { type Answer, Host, REWARD, type RewardCode } from './Host.ts';

interface Login {
  readonly uid: string;
  readonly ts: string;
  readonly sign: string;
}
type Reply<What> = (error: unknown, what?: What) => void;

interface Operations {
  init(appKey: string, reply: Reply<Login>): void;
  playRewardAd(reply: Reply<{ readonly status: number }>): void;
}
interface Sdk {
  /** Carries an operation out, or hands it over to be called. */
  call<Name extends keyof Operations>(name: Name, ...words: Parameters<Operations[Name]>): unknown;
}
const WATCHED = 1;

/** A page inside an app. There are videos only for players whom the game-data server knows to come from there. */
export class Platform_H5_ZUIYOU extends Host {
  /**
   * Looked up once, when the adapter is built, so the object has to be on the page by then.
   */
  readonly #sdk = (globalThis as { readonly __XCgs?: Sdk }).__XCgs;
  canCallAPI = false;
  readonly #video = new AppVideo();

  constructor(config?: HostRecord) {
    super(config);
    this.initSDK();
  }

  #call<Name extends keyof Operations>(name: Name, ...words: Parameters<Operations[Name]>): void {
    const operation = this.#sdk?.call(name, ...words);
    // A function that comes back is the operation still to be done and gets the same words;
    // anything else means that the SDK has acted already.
    if (typeof operation === 'function') operation(...words);
  }

  initSDK(): void {
    const { appKey = '', bms_name = '' } = this.config;
    console.info('## 初始化最右SDK------ ', bms_name);
    this.#call('init', appKey, (error, login) => {
      if (error || !login) console.warn('初始化失败', error);
      else {
        // checkSign turns its own failures into false, so no rejection has to be caught here.
        this.checkSign(bms_name, login).then(isRight => {
          if (isRight) console.info('签名校验成功');
          this.canCallAPI = isRight;
        });
      }
    });
  }

  async checkSign(app_name: string, { uid, ts, sign }: Login): Promise<boolean> {
    try {
      const reply = await post(`${GAME_DATA_SERVER}common/zui-you/check-sign`, { app_name, ts, uid, sign });
      // Nothing but a true in data.res will do: 1, 'true' or a missing field all count as no.
      return (reply as { data?: { res?: unknown } } | null)?.data?.res === true;
    } catch (error) {
      console.warn('签名校验', error);
      return false;
    }
  }

  override showRewardAds(answer: Answer<RewardCode>): void {
    if (!this.#sdk || !this.canCallAPI) {
      console.info('## API未初始化');
      answer(REWARD.failed);
      return;
    }
    const play = () =>
      this.#call('playRewardAd', (error, how) => {
        if (error) console.warn('播放失败', error);
        // Status 1 without an error is watched; anything else, an error included, is closedEarly.
        this.#video.answer(!error && how?.status === WATCHED ? REWARD.watched : REWARD.closedEarly);
      });
    this.#video.ask(answer, play);
  }
}
