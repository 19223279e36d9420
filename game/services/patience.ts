import { notices } from './notices.ts';
import { retry } from './retry.ts';

/** One failure may be chance. */
const FAILURES_BEFORE_TELLING = 2;

/**
 * Loads something that the player waits for, until it comes or is no longer `wanted`.
 * He sees that the game is busy, or hears that the line is bad; meanwhile he may press whatever he likes.
 */
export async function loadPatiently<T>(load: () => Promise<T>, wanted?: () => boolean): Promise<T> {
  const done = notices.root?.showBusy();
  let failures = 0;
  const tryOnce = async () => {
    try {
      return await load();
    } catch (error) {
      if (++failures >= FAILURES_BEFORE_TELLING) {
        done?.();
        notices.root?.tellOfBadLine();
      }
      throw error;
    }
  };
  return retry(tryOnce, wanted).finally(done);
}
