// Spreads work over all cores. Each core takes one job after the other; one that breaks costs only itself.

import { type ChildProcess, fork } from 'node:child_process';
import { createRequire } from 'node:module';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';

/** The outcome of a job. */
export type Done<Job, Result> =
  | { readonly job: Job; readonly result: Result; readonly problem?: undefined }
  | { readonly job: Job; readonly problem: string };

export interface Work<Job, Result> {
  /** The file and the name of the function that does one job. */
  readonly file: string;
  readonly does: string;
  readonly jobs: Iterable<Job>;
  readonly tell: (done: Done<Job, Result>) => void;
  /** A job that takes more of the processor's time counts as broken, and so does one that stands still. */
  readonly patienceSeconds?: number;
  readonly cores?: number;
}

const TYPESCRIPT = ['--import', pathToFileURL(createRequire(import.meta.url).resolve('tsx')).href];
/** The end of what a broken process said. */
const LAST_WORDS = 2000;

export async function onAllCores<Job, Result>(work: Work<Job, Result>): Promise<void> {
  const { file, does, tell, patienceSeconds = 60 } = work;
  const jobs = [...work.jobs];
  const cores = Math.min(work.cores ?? (Number(process.env.CORES) || availableParallelism()), jobs.length);

  /** Works until nothing is left or the process is lost. */
  const shift = (first: Job) =>
    new Promise<void>(resolve => {
      let job: Job | undefined = first;
      let words = '';
      const worker: ChildProcess = fork(join(import.meta.dirname, 'worker.ts'), [file, does, `${patienceSeconds}`], {
        execArgv: TYPESCRIPT,
        stdio: ['ignore', 'ignore', 'pipe', 'ipc'],
      });
      const next = () => worker.send(job === undefined ? 'end' : { job });
      worker.stderr!.on('data', text => (words = (words + text).slice(-LAST_WORDS)));
      worker.on('message', (answer: { result: Result } | { problem: string }) => {
        tell({ job: job!, ...answer });
        job = jobs.shift();
        next();
      });
      worker.on('error', error => (words += error.message)); // the end follows
      worker.on('close', (code, signal) => {
        if (job !== undefined) tell({ job, problem: `the process ended (${signal ?? code})\n${words}`.trim() });
        resolve();
      });
      next();
    });

  await Promise.all(
    Array.from({ length: cores }, async () => {
      for (let job = jobs.shift(); job !== undefined; job = jobs.shift()) await shift(job);
    }),
  );
}
