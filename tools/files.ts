// One core's share of the build: makes files of the game and writes them into a folder.

import { mkdir, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { make } from '../workshop/index.ts';

export interface Batch {
  readonly folder: string;
  readonly paths: readonly string[];
}

export async function write(folder: string, path: string, file: Uint8Array | string): Promise<void> {
  await mkdir(dirname(join(folder, path)), { recursive: true });
  await writeFile(join(folder, path), file);
}

/** Answers the letters of all texts among the files: the font needs them. */
export async function writeFiles({ folder, paths }: Batch): Promise<string> {
  const letters = new Set<string>();
  for (const path of paths) {
    const file = await make(path);
    if (file === undefined) throw new Error(`${path} is on the list of files, but there is none`);
    if (typeof file === 'string') for (const letter of file) letters.add(letter);
    await write(folder, path, file);
  }
  return [...letters].join('');
}
