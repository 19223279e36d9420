// Stand-ins for the apps around the page: what the game calls in them, and the functions of the page that they call back.

import { LATE_MS, type Mood, type Phone } from './phone.ts';

type Page = Record<string, ((...words: string[]) => void) & Record<string, (...words: string[]) => void>>;

/** Under a video the app lays the page to sleep. */
async function watch(phone: Phone, { video }: Mood, ended: (how: 'watched' | 'closed' | 'failed') => void) {
  if (video === 'silent') return;
  if (video === 'late') await phone.wait(LATE_MS);
  const how = video === 'fails' ? 'failed' : (await phone.watch()) ? 'watched' : 'closed';
  ended(how);
  if (video === 'twice') ended(how);
}

/** Answers by the names of functions that the game has put on the page. */
export function androidApp(phone: Phone, mood: Mood, page: object) {
  const functions = page as Page;
  let takeOff = () => {};
  const sdk = () => functions.unionSdkCallback!;
  const video = () => {
    watch(phone, mood, how => {
      if (how === 'watched') sdk().onRewardVideoComplete!();
      if (how === 'failed') sdk().onRewardVideoFail!();
      else sdk().onRewardVideoClose!();
    });
  };
  const interstitial = () => {
    sdk().onInterstitialShow!();
    phone.watch().then(() => sdk().onInterstitialClose!());
  };
  const banner = () => {
    takeOff();
    takeOff = phone.banner();
  };
  const methods: Readonly<Record<string, () => void>> = {
    showVideo: video,
    showRewardVideo: video,
    showInterstitial: interstitial,
    showInsertBanner: interstitial,
    showBanner: banner,
    addBanner: banner,
    hideBanner: () => takeOff(),
    removeBanner: () => takeOff(),
  };
  return {
    nativeShell: {
      callStatic: (place: string, method: string, _signature: string, ...texts: string[]) => {
        console.info(`## ${place}.${method}`, ...texts);
        methods[method]?.();
      },
    },
  };
}

const KEPT = 'stand-in:progress';

/** Hears texts and sends texts; it also keeps the player's progress, in a place of its own. */
export function iosApp(phone: Phone, mood: Mood, page: object, shelf: Pick<Storage, 'getItem' | 'setItem'>) {
  const functions = page as Page;
  const say = (text: string) => functions.iOSSendMsg!(text);
  const film = async () => {
    if (mood.video !== 'silent' && mood.video !== 'late') say('playAds');
    await watch(phone, mood, how => say(how === 'watched' ? 'rewardPlayEnd' : 'rewardPlayNotEnd'));
  };
  const hears: Readonly<Record<string, () => void>> = {
    showRewardVideo: film,
    async showInterstitialAd() {
      say('playAds');
      await phone.watch();
      say('playAdsEnd');
    },
    onCommentBtn: () => void phone.ask('给「动动脑筋」打个分？'),
    gainIOSBMSVersion: () => functions.sendBMSVersion!('1.0.0'),
  };
  return {
    webkit: {
      messageHandlers: {
        ocFuncName: {
          postMessage(text: string) {
            if (text.startsWith('saveUserData-')) shelf.setItem(KEPT, text.slice('saveUserData-'.length));
            else hears[text]?.();
          },
        },
      },
    },
    /** The page has come up. */
    begin() {
      functions.iOSSendUserMsg?.(shelf.getItem(KEPT) ?? '0');
      say('network:1');
    },
  };
}

/** Its page has an object that calls back. */
export const zuiyouApp = (phone: Phone, mood: Mood) => ({
  __XCgs: {
    call(name: string, ...more: unknown[]) {
      const reply = more.at(-1) as (error: unknown, what?: object) => void;
      if (name === 'init') reply(undefined, { uid: 'me', ts: '1', sign: 'right' });
      else
        watch(phone, mood, how =>
          how === 'failed' ? reply(how) : reply(undefined, { status: how === 'watched' ? 1 : 0 }),
        );
    },
  },
});
