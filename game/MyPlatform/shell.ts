// The native app around the page, where there is one.

type ShellClass = 'AppActivity' | 'SdkBridge' | 'AppController';

interface ShellPage {
  /** Put here by the app. The signature tells an Android app what follows; an iOS app overlooks it. */
  nativeShell?: { callStatic(className: ShellClass, method: string, signature: string, ...texts: string[]): void };
}

/** Calls a method of the app. In a browser nothing happens. */
export function callShell(className: ShellClass, method: string, ...texts: string[]): void {
  const signature = `(${'Ljava/lang/String;'.repeat(texts.length)})V`;
  (globalThis as ShellPage).nativeShell?.callStatic(className, method, signature, ...texts);
}
