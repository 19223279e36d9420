// The host's login with a real name, without which nobody plays there. Its result goes to whoever shows the start.

import { MyConstans } from '../SdkConfig.ts';
import { runtime } from './runtimes.ts';

interface LoginPage {
  huaweiLoginSuc?: () => void;
  hauweiLoginDone?: () => void;
  huaweiLoginFail?: () => void;
}
const page = globalThis as LoginPage;

export class HuaWeiLoginCtl {
  static #instance: HuaWeiLoginCtl | undefined;
  static GetInstance(): HuaWeiLoginCtl {
    HuaWeiLoginCtl.#instance ??= new HuaWeiLoginCtl();
    return HuaWeiLoginCtl.#instance;
  }

  loginSuccessFlag = false;
  #isAsking = false;

  constructor() {
    page.huaweiLoginSuc = () => {
      console.info('## [window][huaweiLoginSuc]');
      this.loginSuccessFlag = true;
      page.hauweiLoginDone?.();
    };
  }

  login(): void {
    const qg = runtime('qg');
    if (!qg?.gameLoginWithReal) {
      page.huaweiLoginFail?.();
      return;
    }
    if (this.#isAsking) return;
    this.#isAsking = true;
    const appid = MyConstans.projectConst.HUAWEI?.appid ?? '';
    console.info(`## huawei login appid:${appid}`);
    const done = (tell: (() => void) | undefined) => {
      this.#isAsking = false;
      tell?.();
    };
    qg.gameLoginWithReal({
      forceLogin: 1,
      appid,
      success: () => {
        console.info('## huaweiLoginSuc');
        done(page.huaweiLoginSuc);
      },
      fail: (message, code) => {
        console.warn(`## gameLoginWithReal fail2 :${message}, code:${code}`);
        done(page.huaweiLoginFail);
      },
    });
  }
}
