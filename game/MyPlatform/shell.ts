// The native app around the page, where there is one.

import { attempt } from '../../engine/errors.ts';
import { has, MyConstans } from '../SdkConfig.ts';

type ShellClass = 'AppActivity' | 'SdkBridge' | 'AppController';

interface ShellPage {
  /** Put here by the app. The signature tells an Android app what follows; an iOS app overlooks it. */
  nativeShell?: { callStatic(className: ShellClass, method: string, signature: string, ...texts: string[]): void };
  /** Where an iOS app listens. */
  webkit?: { messageHandlers?: { ocFuncName?: { postMessage(text: string): void } } };
}
const page = globalThis as ShellPage;

export const hasShell = (): boolean => page.nativeShell !== undefined;
export const hasApp = (): boolean => page.webkit?.messageHandlers?.ocFuncName !== undefined;
/** Tells an iOS app something. In a browser nothing happens. */
export const tellApp = (text: string): void => page.webkit?.messageHandlers?.ocFuncName?.postMessage(text);

/** Calls a method of the app. In a browser nothing happens. */
export function callShell(className: ShellClass, method: string, ...texts: string[]): void {
  const signature = `(${'Ljava/lang/String;'.repeat(texts.length)})V`;
  page.nativeShell?.callStatic(className, method, signature, ...texts);
}

// ---- counters: the makers' apps add up how often something happens -----------------------------------

/** The text of a counter that has nothing to say. */
const NOTHING = ' ';

export function sendMsg(name: string, payload: unknown = NOTHING): void {
  if (MyConstans.noAds) return;
  console.info(`## 端埋点：${name}   ${JSON.stringify(payload)}`);
  if (has('countsByAndroid')) attempt(() => subEvent(name, payload));
  else if (has('countsByIOS')) attempt(() => iOSCustomTrackerWithName(name, payload));
}

export function subEvent(name: string, payload: unknown = NOTHING): void {
  callShell('AppActivity', 'sendMsg', name, JSON.stringify(payload === NOTHING ? { value: NOTHING } : payload));
}

export function iOSCustomTrackerWithName(name: string, payload: unknown = NOTHING): void {
  callShell('AppController', 'customTrackerWithName:andDictString:', name, JSON.stringify(payload));
}
