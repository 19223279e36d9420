// Stands beside the jobs of a process, which may never let go of its own thread, and ends it when one of them hangs.

import { writeSync } from 'node:fs';
import { parentPort, workerData } from 'node:worker_threads';
import { outOfPatience, secondsOf } from './patience.mjs';

const STDERR = 2;
let job = 0;

/** Told `true` when a job begins, and `false` when it is done. */
parentPort?.on('message', async isBegun => {
  const own = ++job;
  if (!isBegun) return;
  const used = () => secondsOf(process.cpuUsage());
  const why = await outOfPatience(used, workerData, () => job !== own);
  if (!why) return;
  writeSync(STDERR, why);
  process.kill(process.pid, 'SIGKILL');
});
