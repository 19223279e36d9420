// The one door through which the game reaches the device that it runs on.

import { attempt, tell } from '../../engine/errors.ts';
import { build, type HostRecord, MyConstans, PLATFORM, type Target, targetName } from '../SdkConfig.ts';
import {
  type AgainAnswer,
  type AgainOptions,
  type Answer,
  type EventProperties,
  Host,
  RECORDING_SHARE,
  REWARD,
  type RecordingShareCode,
  type RewardCode,
  SHARE,
  type ShareCode,
} from './Host.ts';
import { type Call, LINES, type Lines } from './lines.ts';
import { Platform_ANDROID } from './Platform_ANDROID.ts';
import { Platform_ANDROID_HW } from './Platform_ANDROID_HW.ts';
import { Platform_ANDROID_XIAOMI } from './Platform_ANDROID_XIAOMI.ts';
import { Platform_Bilibili } from './Platform_Bilibili.ts';
import { Platform_DEV } from './Platform_DEV.ts';
import { Platform_H5_NO_ADS } from './Platform_H5_NO_ADS.ts';
import { Platform_H5_ZUIYOU } from './Platform_H5_ZUIYOU.ts';
import { Platform_HUAWEI } from './Platform_HUAWEI.ts';
import { Platform_IOS_HW } from './Platform_IOS_HW.ts';
import { Platform_KS } from './Platform_KS.ts';
import { Platform_MangoTV } from './Platform_MangoTV.ts';
import { Platform_OPPO } from './Platform_OPPO.ts';
import { Platform_QQ } from './Platform_QQ.ts';
import { Platform_VIVO } from './Platform_VIVO.ts';
import { Platform_WX } from './Platform_WX.ts';
import { Platform_ZFB } from './Platform_ZFB.ts';
import { Platform_ZJTD } from './Platform_ZJTD.ts';

/** By the first words of a build target's name: all editions of a host share its adapter, unless they have their own. */
const ADAPTERS: Readonly<Record<string, new (config?: HostRecord) => Host>> = {
  ANDROID: Platform_ANDROID,
  ANDROID_HW: Platform_ANDROID_HW,
  ANDROID_XIAOMI: Platform_ANDROID_XIAOMI,
  H5_zuiyou: Platform_H5_ZUIYOU,
  IOS: Platform_IOS_HW,
  DEV: Platform_DEV,
  H5_NO_ADS: Platform_H5_NO_ADS,
  Bilibili: Platform_Bilibili,
  HUAWEI: Platform_HUAWEI,
  KS: Platform_KS,
  MangoTV: Platform_MangoTV,
  OPPO: Platform_OPPO,
  QQ: Platform_QQ,
  VIVO: Platform_VIVO,
  WX: Platform_WX,
  ZFB: Platform_ZFB,
  ZJTD: Platform_ZJTD,
};

/**
 * Tries the whole name first and then drops one word at a time from the end, so the longest match
 * wins. KS_belox is tried as KS_belox, which has no entry, and then as KS, which has one. A name
 * that begins with ANDROID_HW finds that adapter before it is ever cut down to ANDROID. The result
 * is undefined when even the first word alone has no entry.
 */
function adapterOf(target: Target): string | undefined {
  const words = target.split('_');
  const names = words.map((_, i) => words.slice(0, words.length - i).join('_'));
  // With hasOwn, a word such as constructor, which plain objects inherit, does not pass for an
  // adapter.
  return names.find(name => Object.hasOwn(ADAPTERS, name));
}

/** Some hosts answer twice, or break down after their answer. */
function once<Words extends readonly unknown[]>(answer: (...words: Words) => void): (...words: Words) => void {
  let isOpen = true;
  return (...words) => {
    if (isOpen) {
      // Closed before the answer is called, so a host that answers again from inside that very
      // call is not heard either. It also means that an answer which throws has been used up.
      isOpen = false;
      answer(...words);
    }
  };
}

class Facade {
  /**
   * Made as soon as the class is defined, long before init has chosen an adapter.
   */
  static readonly instance = new Facade();

  static get BMS_APP_NAME(): string {
    return build.BMS_APP_NAME;
  }
  static get BMS_VERSION(): string {
    return build.BMS_VERSION;
  }
  /**
   * No copy is kept here: the new version goes straight into build, where the getter reads it
   * back.
   */
  static set BMS_VERSION(version: string) {
    build.BMS_VERSION = version;
  }

  /**
   * A bare Host without a configuration stands in until init, so the methods below can be called
   * early without a check for undefined.
   */
  #host = new Host();
  #lines: Lines = {};

  /**
   * The number has to be one of PLATFORM's, since the target name found by it is taken apart at
   * once. A target without an adapter is no error: it gets a warning and a plain Host.
   */
  init(number: number): void {
    const target = PLATFORM[number]!;
    const name = adapterOf(target);
    if (!name) console.warn(`## ${target} has no host adapter: no videos, no sharing, no analytics`);
    const config = MyConstans.projectConst[target];
    // There are two ways down to a plain Host: no adapter goes by that name, or its constructor
    // broke down and attempt brought nothing back. The configuration is passed on in both cases.
    this.use(attempt(() => new (ADAPTERS[name ?? ''] ?? Host)(config)) ?? new Host(config));
    // Chosen by the adapter's name and not by the host in use, so the console lines stay the same
    // when the constructor has failed and a plain Host has taken over.
    this.#lines = LINES[name ?? ''] ?? {};
  }

  /** Nothing is thrown across: a host that breaks down has refused, and the log tells why. */
  #ask(call: (host: Host) => void, refuse?: () => void): void {
    // This catches what is thrown while the call runs. A host that fails later, in a callback or a
    // promise, has to give its own refusal.
    try {
      call(this.#host);
    } catch (error) {
      tell(error);
      // Callers pass a refusal that goes through the same once-wrapped answer as the host's. If
      // the host had answered before it broke down, the refusal falls flat and the first answer
      // stands.
      refuse?.();
    }
  }

  #say(call: Call): void {
    const line = this.#lines[call];
    // A line that ends with a space is waiting for a value and gets the rewardId after it; others
    // are printed as they are. A call without a line stays silent.
    if (line) console.info(line, ...(line.endsWith(' ') ? [this.#host.config.rewardId] : []));
  }

  /** Tests bring hosts of their own. */
  use(host: Host): void {
    // Replaces the host alone; the console lines remain those of the last init. Answers still owed
    // by the former host reach their callers, because they are not tied to the host in use.
    this.#host = host;
  }

  showRewardAds(answer: Answer<RewardCode>, scene = ''): void {
    this.#say('showRewardAds');
    // Host and refusal must share this one wrapper. If the host says watched and then throws, the
    // later failed is dropped; with a wrapper each, the caller would hear both.
    const hear = once(answer);
    this.#ask(
      host => host.showRewardAds(hear, scene),
      () => hear(REWARD.failed),
    );
  }
  showRewardAdsAgain(answer: AgainAnswer, options: AgainOptions = {}): void {
    const hear = once(answer);
    this.#ask(
      host => host.showRewardAdsAgain(hear, options),
      () => hear(REWARD.failed, 0),
    );
  }
  /**
   * There is no code to answer with, so a breakdown is logged and nothing more. The handler goes
   * to the host unwrapped, and it is for the host to call it.
   */
  showInsert(closed?: (() => void) | null): void {
    this.#say('showInsert');
    this.#ask(host => host.showInsert(closed));
  }
  destroyInsertAd(): void {
    this.#say('destroyInsertAd');
    this.#ask(host => host.destroyInsertAd());
  }
  showBanner(): void {
    this.#say('showBanner');
    this.#ask(host => host.showBanner());
  }
  hideBanner(): void {
    this.#say('hideBanner');
    this.#ask(host => host.hideBanner());
  }
  showBannerFeed(): void {
    this.#ask(host => host.showBannerFeed());
  }
  hideBannerFeed(): void {
    this.#ask(host => host.hideBannerFeed());
  }
  /**
   * The empty default lets a caller leave the answer out, while once and the refusal still have a
   * function to call.
   */
  share(answer: Answer<ShareCode> = () => {}): void {
    const hear = once(answer);
    this.#ask(
      host => host.share(hear),
      () => hear(SHARE.failed),
    );
  }
  invite(answer: Answer<ShareCode> = () => {}): void {
    const hear = once(answer);
    this.#ask(
      host => host.invite(hear),
      () => hear(SHARE.failed),
    );
  }
  startRecordCap(seconds?: number): void {
    this.#ask(host => host.startRecordCap(seconds));
  }
  stopRecordCap(): void {
    this.#ask(host => host.stopRecordCap());
  }
  shareRecordCap(answer: Answer<RecordingShareCode> = () => {}): void {
    const hear = once(answer);
    this.#ask(
      host => host.shareRecordCap(hear),
      () => hear(RECORDING_SHARE.failed),
    );
  }
  requestFeedSubscribe(): void {
    this.#ask(host => host.requestFeedSubscribe());
  }
  onCommentBtn(): void {
    this.#say('onCommentBtn');
    this.#ask(host => host.onCommentBtn());
  }
  reportScene(): void {
    this.#ask(host => host.reportScene());
  }
  sendEventShuShu(name: string, properties: EventProperties): void {
    this.#ask(host => host.sendEventShuShu(name, properties));
  }
}

/**
 * Has to agree with the replacement made in flags below, or the types would promise names that do
 * not exist. H5_NO_ADS becomes isH5_NOADS, with whatever follows kept; KS_belox becomes
 * isKS_belox.
 */
type FlagOf<Name extends Target> = Name extends `H5_NO_ADS${infer Edition}` ? `isH5_NOADS${Edition}` : `is${Name}`;
type Flags = { readonly [Name in Target as FlagOf<Name>]: boolean };

/** One for each build target, as in isKS_belox: true on that target only, not on its host's other editions. */
const flags = Object.fromEntries(
  Object.values(PLATFORM)
    .filter(name => typeof name === 'string')
    .map(name => [`is${name.replace('H5_NO_ADS', 'H5_NOADS')}`, { get: () => targetName() === name }]),
);

/**
 * The getters go onto the class itself, so flags are read as MyPlatform.isKS_belox and not on the
 * instance. Each reading asks targetName again and nothing is remembered. They have no setter, so
 * assigning to one throws in a module.
 */
export const MyPlatform = Object.defineProperties(Facade, flags) as typeof Facade & Flags;
