import { join } from 'node:path';
import { expect, test } from 'vitest';
import { onAllCores } from './cores.ts';

test('a broken job costs only itself', async () => {
  const outcomes: Record<string, unknown> = {};
  await onAllCores({
    file: join(import.meta.dirname, 'cores.fixture.ts'),
    does: 'act',
    jobs: ['hang', 'wait', 'one', 'crash', 'throw', 'two', 'three'],
    tell: done => (outcomes[done.job] = done.problem ?? done.result),
    patienceSeconds: 5,
    cores: 3,
  });
  expect(outcomes).toEqual({
    one: 'ONE',
    two: 'TWO',
    three: 'THREE',
    hang: expect.stringContaining('no answer after 5 s of work'),
    wait: expect.stringContaining('nothing has happened for 5 s'),
    crash: expect.stringContaining('out of colour'),
    throw: expect.stringContaining('this one fails'),
  });
});
