// Jobs that go well, and jobs that go wrong in every way.

export function act(job: string): string | Promise<string> {
  if (job === 'throw') throw new Error('this one fails');
  if (job === 'hang') for (;;);
  if (job === 'wait') return new Promise(() => {});
  if (job === 'crash') {
    process.stderr.write('out of colour');
    process.exit(3);
  }
  return job.toUpperCase();
}
