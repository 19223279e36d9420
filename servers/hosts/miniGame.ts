// Stand-ins for the objects that mini-game hosts put on the page: the same calls, the same answers, on good days and bad.

import type {
  AdOptions,
  Closed,
  HostAd,
  HostError,
  Launch,
  Runtime,
  RuntimeName,
  ShareCall,
} from '../../game/MyPlatform/runtimes.ts';
import { Ears, type Mood, type Phone } from './phone.ts';

const LOAD_MS = 400;
const FAILED: HostError = { errCode: 1004, errMsg: 'no advertisement fits' };
const NOT_LOADED: HostError = { errCode: 1000, errMsg: 'load it first' };

export interface MiniGameHost {
  /** What stands on the page, by its name there. */
  readonly globals: Readonly<Record<string, object>>;
  /** The player goes elsewhere, and comes back by one of the host's ways. */
  leave(): void;
  comeBack(launch?: Launch): void;
}

export function miniGameHost(name: RuntimeName, phone: Phone, mood: Mood = {}, launch: Launch = {}): MiniGameHost {
  const [shown, hidden] = [new Ears<[Launch?]>(), new Ears<[]>()];

  /** Loaded first, then shown, as often as one likes. */
  function video({ multiton }: AdOptions): HostAd {
    const [loaded, closed, failed] = [new Ears<[]>(), new Ears<[Closed?]>(), new Ears<[HostError]>()];
    const loadsItself = name === 'ks';
    let isLoaded = loadsItself;
    const load = async () => {
      if (mood.video === 'silent') return new Promise(() => {});
      await phone.wait(LOAD_MS);
      if (mood.video === 'fails') {
        failed.tell(FAILED);
        throw FAILED;
      }
      isLoaded = true;
      loaded.tell();
    };
    const roll = async () => {
      const isEnded = await phone.watch();
      isLoaded = loadsItself;
      const how = { isEnded, ...(multiton === true && { count: 2 }) };
      const says = name === 'mgtv' && isEnded ? undefined : how;
      closed.tell(says);
      if (mood.video === 'twice') closed.tell(says);
    };
    return {
      onLoad: loaded.on,
      offLoad: loaded.off,
      onClose: closed.on,
      offClose: closed.off,
      onError: failed.on,
      offError: failed.off,
      load,
      async show() {
        if (loadsItself) await load();
        else if (!isLoaded) throw NOT_LOADED;
        roll();
      },
      destroy() {},
    };
  }

  /** Nothing to earn, and it may be closed at once. */
  function interstitial(): HostAd {
    const [loaded, closed, failed] = [new Ears<[]>(), new Ears<[]>(), new Ears<[HostError]>()];
    return {
      onLoad: loaded.on,
      offLoad: loaded.off,
      onClose: closed.on,
      offClose: closed.off,
      onError: failed.on,
      async load() {
        await phone.wait(LOAD_MS);
        if (mood.video) failed.tell(FAILED);
        else loaded.tell();
      },
      async show() {
        phone.watch().then(() => closed.tell());
      },
      destroy() {},
    };
  }

  function banner(): HostAd {
    const loaded = new Ears<[]>();
    let takeOff = () => {};
    phone.wait(LOAD_MS).then(() => loaded.tell());
    return {
      style: {},
      onLoad: loaded.on,
      onError() {},
      onResize() {},
      async show() {
        takeOff();
        takeOff = phone.banner();
      },
      hide: () => takeOff(),
      destroy: () => takeOff(),
    };
  }

  /** The list of friends lies over the game, which is in the background meanwhile. */
  async function share({ title = '', success, fail }: ShareCall): Promise<void> {
    if (mood.share === 'silent') return;
    hidden.tell();
    const isSent = await phone.share(title);
    shown.tell(launch);
    if (name === 'wx') return; // it keeps to itself what the player did
    if (isSent) success?.({});
    else fail?.({ errMsg: 'shareAppMessage:fail cancel' });
  }

  const common: Runtime = {
    getSystemInfoSync: () => ({ appName: name, platform: 'android', windowWidth: 390, windowHeight: 844 }),
    getLaunchOptionsSync: () => launch,
    onShow: shown.on,
    onHide: hidden.on,
    createRewardedVideoAd: video,
    createInterstitialAd: interstitial,
    createBannerAd: banner,
    shareAppMessage: call => void share(call),
    showShareMenu() {},
    onShareAppMessage() {},
    onShareTimeline() {},
  };
  return {
    globals: { [name]: common },
    leave: () => hidden.tell(),
    comeBack: (by = {}) => shown.tell(by),
  };
}
