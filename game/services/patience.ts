import { assets } from '../../engine/assets.ts';
import { clock, Silence } from '../../engine/clock.ts';
import { notices } from './notices.ts';
import { retry } from './retry.ts';

const LOOK_MS = 50;
/**
 * Waits until nothing has been on its way for so long, or until `isAsked`. What nobody has asked for yet would hold up what a
 * player waits for: what he needs sooner waits for a shorter rest.
 */
export async function whenLineRests(seconds: number, isAsked = () => false): Promise<void> {
  for (let since = clock.elapsed; !isAsked() && clock.elapsed - since < seconds * 1000; ) {
    await clock.wait(LOOK_MS);
    if (assets.loading > 0) since = clock.elapsed;
  }
}

/** One failure may be chance. */
const FAILURES_BEFORE_TELLING = 2;

/** A browser goes on waiting for code that it has asked for once. Only a fresh page asks anew. */
const SILENCES_BEFORE_FRESH_PAGE = 3;
export const page = { openAnew(): void {} };

/**
 * Loads something that the player waits for, until it comes or is no longer `wanted`.
 * He sees that the game is busy until then, and hears when the line is bad; meanwhile he may press whatever he likes.
 */
export async function loadPatiently<T>(load: () => Promise<T>, wanted?: () => boolean): Promise<T> {
  const done = notices.root?.showBusy();
  let [failures, silences] = [0, 0];
  const tryOnce = async () => {
    try {
      return await load();
    } catch (error) {
      if (++failures >= FAILURES_BEFORE_TELLING) notices.root?.tellOfBadLine();
      if (error instanceof Silence && ++silences % SILENCES_BEFORE_FRESH_PAGE === 0 && wanted?.() !== false)
        page.openAnew();
      throw error;
    }
  };
  return retry(tryOnce, wanted).finally(done);
}
