// One core's process: does the jobs that it is sent, one at a time.

import { pathToFileURL } from 'node:url';

const [file, does] = process.argv.slice(2) as [string, string];
const module = import(pathToFileURL(file).href);

process.on('message', async (message: 'end' | { job: unknown }) => {
  if (message === 'end') process.exit();
  let answer: object;
  try {
    answer = { result: await (await module)[does](message.job) };
  } catch (error) {
    answer = { problem: error instanceof Error ? (error.stack ?? error.message) : String(error) };
  }
  process.send!(answer);
});
