import { clock } from '../../engine/clock.ts';

const FIRST_PAUSE_SECONDS = 0.5;
const LONGEST_PAUSE_SECONDS = 15;

/**
 * Tries until it works, with an exponential back-off: a dead server is asked
 * less and less often. Gives up when the result is no longer `wanted`.
 */
export async function retry<T>(attempt: () => Promise<T>, wanted: () => boolean = () => true): Promise<T> {
  for (let pause = FIRST_PAUSE_SECONDS; ; pause = Math.min(LONGEST_PAUSE_SECONDS, pause * 2)) {
    try {
      return await attempt();
    } catch (error) {
      if (!wanted()) throw error;
      console.warn(`trying again in ${pause} s:`, error);
      await clock.wait(pause * 1000);
      if (!wanted()) throw error;
    }
  }
}
