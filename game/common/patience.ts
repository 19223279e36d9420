import { clock } from '../../engine/clock.ts';
import { ManageCtl } from '../ManageCtl.ts';
import { retry } from './retry.ts';

/** The player hears of a bad line at the second failure, and then only now and then. */
const FAILURES_BEFORE_TELLING = 2;
const TELL_EVERY_SECONDS = 20;

let lastTold = Number.NEGATIVE_INFINITY;

/**
 * Loads something that the player waits for, until it comes or is no longer `wanted`.
 * He sees that the game is busy and hears when the line is bad; meanwhile he may press whatever he likes.
 */
export function loadPatiently<T>(load: () => Promise<T>, wanted?: () => boolean): Promise<T> {
  let failures = 0;
  const loading = retry(async () => {
    try {
      return await load();
    } catch (error) {
      if (++failures >= FAILURES_BEFORE_TELLING) tellOfBadLine();
      throw error;
    }
  }, wanted);
  ManageCtl.persistRootNode?.showBusy(loading);
  return loading;
}

function tellOfBadLine(): void {
  const now = clock.now() / 1000;
  if (now - lastTold < TELL_EVERY_SECONDS) return;
  lastTold = now;
  ManageCtl.persistRootNode?.showTipsUI('网络不太好，正在重试', 2);
}
