// How long one waits for work. The processor tells: on a busy machine work takes longer, and gets that time.

import { setTimeout as sleep } from 'node:timers/promises';

const LOOK_MS = 500;
/** Whoever takes less of the processor's time than this in so many seconds only waits. */
const [STIR, STILL_SECONDS] = [0.1, 60];

/** @param {NodeJS.CpuUsage} usage */
export const secondsOf = ({ user, system }) => (user + system) / 1e6;

/**
 * Answers why one should give up: the work has taken so many seconds of the processor's time, or does not stir any more.
 * Nothing, when it is done before.
 * @param {() => number | Promise<number>} used the seconds that it has taken so far
 * @param {number} seconds
 * @param {() => boolean} isDone
 * @returns {Promise<string | undefined>}
 */
export async function outOfPatience(used, seconds, isDone) {
  const still = Math.min(seconds, STILL_SECONDS);
  const begun = await used();
  let stirred = { used: begun, at: performance.now() };
  while (!isDone()) {
    const now = { used: await used(), at: performance.now() };
    if (now.used - begun > seconds) return `no answer after ${seconds} s of work`;
    if (Math.abs(now.used - stirred.used) > STIR) stirred = now;
    else if (now.at - stirred.at > still * 1000) return `nothing has happened for ${still} s`;
    await sleep(LOOK_MS, undefined, { ref: false });
  }
  return undefined;
}
