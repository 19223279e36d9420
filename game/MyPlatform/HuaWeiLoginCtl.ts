// The host's login with a real name, without which nobody plays there. Its result goes to whoever shows the start.

import { clock } from '../../engine/clock.ts';
import { MyConstans } from '../SdkConfig.ts';
import { runtime } from './runtimes.ts';

/** A host that is silent for longer may be asked again. Should it answer the first time after all, that counts. */
const PATIENCE_SECONDS = 20;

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
      calm();
      this.#isAsking = false;
      tell?.();
    };
    const calm = clock.after(PATIENCE_SECONDS * 1000, () => {
      console.warn('## gameLoginWithReal: no answer');
      done(page.huaweiLoginFail);
    });
    const success = () => {
      console.info('## huaweiLoginSuc');
      done(page.huaweiLoginSuc);
    };
    const fail = (message: string, code?: number) => {
      console.warn(`## gameLoginWithReal fail2 :${message}, code:${code}`);
      done(page.huaweiLoginFail);
    };
    try {
      qg.gameLoginWithReal({ forceLogin: 1, appid, success, fail });
    } catch (error) {
      fail(String(error));
    }
  }
}
