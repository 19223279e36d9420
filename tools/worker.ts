// One core's process: does the jobs that it is sent, one at a time.

import { pathToFileURL } from 'node:url';
import { Worker } from 'node:worker_threads';

const [file, does, patienceSeconds] = process.argv.slice(2) as [string, string, string];
const module = import(pathToFileURL(file).href);
const watchman = new Worker(new URL('watchman.mjs', import.meta.url), {
  execArgv: [],
  workerData: Number(patienceSeconds),
});
watchman.unref();

process.on('message', async (message: 'end' | { job: unknown }) => {
  if (message === 'end') process.exit();
  watchman.postMessage(true);
  let answer: object;
  try {
    answer = { result: await (await module)[does](message.job) };
  } catch (error) {
    answer = { problem: error instanceof Error ? (error.stack ?? error.message) : String(error) };
  }
  watchman.postMessage(false);
  process.send!(answer);
});
