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

interface Sdk {
  call(name: 'init', appKey: string, reply: Reply<Login>): void;
  call(name: 'playRewardAd', reply: Reply<{ readonly status: number }>): void;
}
const WATCHED = 1;

/** A page inside an app. There are videos only for players whom the game-data server knows to come from there. */
export class Platform_H5_ZUIYOU extends Host {
  readonly #sdk = (globalThis as { readonly __XCgs?: Sdk }).__XCgs;
  canCallAPI = false;
  readonly #video = new AppVideo();

  constructor(config?: HostRecord) {
    super(config);
    this.initSDK();
  }

  initSDK(): void {
    const { appKey = '', bms_name = '' } = this.config;
    console.info('## 初始化最右SDK------ ', bms_name);
    this.#sdk?.call('init', appKey, (error, login) => {
      if (error || !login) console.warn('初始化失败', error);
      else {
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
    const sdk = this.#sdk;
    const play = () =>
      sdk.call('playRewardAd', (error, how) => {
        if (error) console.warn('播放失败', error);
        this.#video.answer(!error && how?.status === WATCHED ? REWARD.watched : REWARD.closedEarly);
      });
    this.#video.ask(answer, play);
  }
}
