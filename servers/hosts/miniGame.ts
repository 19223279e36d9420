// Stand-ins for the objects that mini-game hosts put on the page: the same calls, the same answers, on good days and bad.

import type {
  AdOptions,
  Closed,
  HostAd,
  HostError,
  Launch,
  Recorder,
  Runtime,
  RuntimeName,
  ShareCall,
} from '../../game/MyPlatform/runtimes.ts';
import { Ears, LATE_MS, type Mood, type Phone } from './phone.ts';

const LOAD_MS = 400;
const FAILED: HostError = { errCode: 1004, errMsg: 'no advertisement fits' };
const NOT_LOADED: HostError = { errCode: 1000, errMsg: 'load it first' };
const SHOWN_ALREADY: HostError = { errCode: 1001, errMsg: 'it is on the screen' };

const CANCELLED: HostError = { errCode: 1, errMsg: 'fail cancel' };
const SYSTEM = { platform: 'android', windowWidth: 390, windowHeight: 844, safeArea: { height: 800 } };
const SIDE_BAR: Launch = { scene: '021036', from: 'sidebar_new' };

/** Films of the screen; nobody can look at them. */
function film(phone: Phone): Recorder {
  const stopped = new Ears<[{ readonly videoPath: string; readonly videoID: string }]>();
  return {
    onStop: stopped.on,
    onError() {},
    start() {},
    stop: () => void phone.wait(LOAD_MS).then(() => stopped.tell({ videoPath: 'film', videoID: 'film' })),
    publishVideo: ({ callback }) => void phone.share('录屏').then(isSent => callback(isSent ? undefined : CANCELLED)),
  };
}

export interface MiniGameHost {
  /** Objects on the page, by their names there. */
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
    let loads = 0;
    let isDestroyed = false;
    const load = async () => {
      if (mood.video === 'silent') return new Promise(() => {});
      await phone.wait(LOAD_MS);
      if (mood.video === 'fails') {
        failed.tell(FAILED);
        throw FAILED;
      }
      isLoaded = true;
      if (loads++ === 0 || mood.video !== 'once') loaded.tell();
    };
    const roll = async () => {
      if (isDestroyed) return;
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
        if (mood.video === 'late') await phone.wait(LATE_MS);
        roll();
      },
      destroy: () => void (isDestroyed = true),
    };
  }

  /** Nothing to earn, and it may be closed at once. It loads as soon as it is made, but not in quick games. */
  function interstitial(): HostAd {
    const [loaded, closed, failed] = [new Ears<[]>(), new Ears<[]>(), new Ears<[HostError]>()];
    let isOnScreen = false;
    const load = async () => {
      if (mood.video === 'silent') return;
      await phone.wait(LOAD_MS);
      if (mood.video === 'fails') failed.tell(FAILED);
      else loaded.tell();
    };
    if (name !== 'qg') load();
    return {
      onLoad: loaded.on,
      offLoad: loaded.off,
      onClose: closed.on,
      offClose: closed.off,
      onError: failed.on,
      load,
      async show() {
        if (mood.video === 'silent') return new Promise(() => {});
        if (isOnScreen) throw SHOWN_ALREADY;
        isOnScreen = true;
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

  const recorder = film(phone);
  const favourite = new Ears<[{ readonly isFavorited?: boolean }]>();
  let isOnDesktop = false;
  const addShortcut: Runtime['addShortcut'] = async ({ success, fail }) => {
    isOnDesktop = await phone.ask('把小游戏放到桌面？');
    if (isOnDesktop) success?.({});
    else fail?.(CANCELLED);
  };
  const login: Runtime['login'] = ({ success }) => success?.({ code: 'me' });
  /** The game leaves for the side bar, and from there the player comes back. */
  const sideBar: Runtime = {
    checkScene: ({ success }) => success?.({ isExist: true }),
    async navigateToScene({ success, fail }) {
      hidden.tell();
      const comesBack = await phone.ask('侧边栏：打开「动动脑筋」？');
      if (comesBack) success?.({});
      else fail?.(CANCELLED);
      shown.tell(comesBack ? SIDE_BAR : {});
    },
  };

  const common: Runtime = {
    getSystemInfoSync: () => SYSTEM,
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
  const own: Partial<Record<RuntimeName, () => Runtime>> = {
    tt: () => ({
      getSystemInfoSync: () => ({ ...SYSTEM, appName: 'Douyin' }),
      ...sideBar,
      login,
      checkShortcut: ({ success }) => success?.({ status: { exist: isOnDesktop, needUpdate: false } }),
      addShortcut,
      showFavoriteGuide: ({ content, success }) =>
        void phone.ask(content).then(isFavorited => {
          success?.({ isFavorited });
          favourite.tell({ isFavorited });
        }),
      onFavoriteStateChange: favourite.on,
      checkFeedSubscribeStatus: ({ success }) => success?.({ status: false }),
      requestFeedSubscribe: ({ success, fail }) =>
        void phone.ask('订阅这个小游戏的动态？').then(yes => (yes ? success?.({}) : fail?.(CANCELLED))),
      getGameRecorderManager: () => recorder,
      reportScene: ({ success }) => success?.({}),
    }),
    ks: () => ({
      login,
      checkShortcut: ({ success }) => success?.({ installed: isOnDesktop }),
      addShortcut,
      checkCommonUse: ({ success }) => success?.({ isCommonUse: false }),
      addCommonUse: ({ success, fail }) =>
        void phone.ask('把小游戏设为常用？').then(yes => (yes ? success?.({}) : fail?.(CANCELLED))),
      checkSliderBarIsAvailable: ({ success }) => success?.({ available: true }),
    }),
    bl: () => ({
      ...sideBar,
      checkShortcut: ({ success }) => success?.({}),
      addShortcut,
      getSystemInfo: ({ success }) => success?.(SYSTEM),
      reportScene: ({ success }) => success?.({}),
    }),
    my: () => ({ createRewardedVideoAd: undefined, createRewardedAd: video }),
    qg: () => ({
      shareAppMessage: undefined,
      gameLoginWithReal: ({ success, fail }) =>
        void phone.ask('用这台手机的账号实名登录？').then(yes => (yes ? success() : fail('cancelled', 7001))),
    }),
    mgtv: () => ({ shareAppMessage: undefined }),
  };
  return {
    globals: {
      [name]: { ...common, ...own[name]?.() },
      ...(name === 'ks' && { kwaigame: { createMediaRecorder: () => recorder } }),
    },
    leave: () => hidden.tell(),
    comeBack: (by = {}) => shown.tell(by),
  };
}
