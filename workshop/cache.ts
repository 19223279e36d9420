// Keeps what is dear to make, by what it is made from. The folder may be deleted at any time.

import { createHash } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const FOLDER = join(import.meta.dirname, '../.cache');

const hashOf = (...texts: readonly (string | Uint8Array)[]) => {
  const hash = createHash('sha256');
  for (const text of texts) hash.update(text);
  return hash.digest('hex').slice(0, 32);
};

/** The answer of `make` for this `source`, from the disk where it has been made before. */
export async function kept(source: string, make: () => Promise<Uint8Array> | Uint8Array): Promise<Uint8Array> {
  const name = hashOf(source);
  const place = join(FOLDER, name.slice(0, 2), name);
  try {
    return readFileSync(place);
  } catch {
    const made = await make();
    mkdirSync(join(FOLDER, name.slice(0, 2)), { recursive: true });
    const draft = `${place}.${process.pid}`;
    writeFileSync(draft, made); // others may look for it at this moment
    renameSync(draft, place);
    return made;
  }
}

/** Changes with the code in a folder. */
export function versionOf(folder: string): string {
  const files = readdirSync(folder).filter(file => file.endsWith('.ts') && !file.endsWith('.test.ts'));
  return hashOf(...files.sort().map(file => readFileSync(join(folder, file))));
}
