import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { keeper } from './cache.ts';

let folder: string;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'scenes-'));
});
afterEach(() => rmSync(folder, { recursive: true }));

const write = (name: string, text: string) => writeFileSync(join(folder, name), text);

test('a changed scene is read again, and so is one with a changed import; other files do not count', async () => {
  write('a.scene.ts', "import type { A } from './types.ts';\nimport {\n  b,\n} from './b.ts';\n");
  write('b.ts', "export * from './c.ts';\n");
  write('c.ts', `export const c = '${folder}';\n`);
  const make = vi.fn(async () => `${make.mock.calls.length}`);
  const before = Date.now() - 60_000;
  const ask = (codeSince = Date.now() + 60_000) => keeper(codeSince)([join(folder, 'a.scene.ts')], make);

  // Whoever runs the old code of a changed file must not keep what it makes of it.
  expect([await ask(before), await ask(before)]).toEqual(['1', '2']);

  expect([await ask(), await ask()]).toEqual(['3', '3']);
  write('types.ts', 'export type A = 1;\n');
  expect(await ask()).toBe('3');
  write('c.ts', `export const c = '${folder}, changed';\n`);
  expect([await ask(), await ask()]).toEqual(['4', '4']);
  write('a.scene.ts', "import './b.ts';\n");
  expect([await ask(), await ask()]).toEqual(['5', '5']);
});
