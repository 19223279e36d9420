// Keeps what is dear to make, by what it is made from. The folder may be deleted at any time.

import { createHash, randomUUID } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, renameSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';

const FOLDER = join(import.meta.dirname, '../.cache');

const hashOf = (...texts: readonly (string | Uint8Array)[]) => {
  const hash = createHash('sha256');
  for (const text of texts) hash.update(text);
  return hash.digest('hex').slice(0, 32);
};

/** The answer of `make` for this `source`, from the disk where it has been made before and `isSure` let it be kept. */
export async function kept(
  source: string,
  make: () => Promise<Uint8Array> | Uint8Array,
  isSure = () => true,
): Promise<Uint8Array> {
  const name = hashOf(source);
  const place = join(FOLDER, name.slice(0, 2), name);
  try {
    return readFileSync(place);
  } catch {
    const made = await make();
    if (!isSure()) return made;
    mkdirSync(join(FOLDER, name.slice(0, 2)), { recursive: true });
    const draft = `${place}.${randomUUID()}`; // other threads may look for it, or make the same, at this moment
    writeFileSync(draft, made);
    renameSync(draft, place);
    return made;
  }
}

/** A static import of one of our own files, for more than its types. */
const IMPORT = /^(?:import|export(?= [*{]))(?! type) (?:[^;'"]+ from )?'(\.[^']+)'/gm;

/** The server of `npm start` loads all code anew after a change, and says here when. Elsewhere it is as old as the process. */
const CODE_SINCE = Number(process.env.CODE_SINCE ?? Date.now() - process.uptime() * 1000);

/** Keeps answers of `make` for as long as these files, and all that they import, stay as they are now. */
export function keeper(
  codeSince = CODE_SINCE,
): (files: readonly string[], make: () => Promise<string>) => Promise<string> {
  const sources = new Map<string, { readonly hash: string; readonly imports: readonly string[] }>();
  /** True for files that changed after the code was loaded: it may still run as it was. */
  const isNewer = (file: string) => (statSync(file, { throwIfNoEntry: false })?.ctimeMs ?? Infinity) >= codeSince;
  /** Files whose code has been loaded as it was read: later changes do not reach this keeper. */
  const loaded = new Set<string>();
  const read = (file: string) => {
    const text = readFileSync(file, 'utf8');
    const imports = Array.from(text.matchAll(IMPORT), ([, path]) => join(dirname(file), path!));
    const source = { hash: hashOf(relative(import.meta.dirname, file), text), imports };
    sources.set(file, source);
    return source;
  };
  return async (files, make) => {
    const all = new Set(files);
    const hashes: string[] = [];
    for (const file of all) {
      const { hash, imports } = sources.get(file) ?? read(file);
      hashes.push(hash);
      for (const other of imports) all.add(other);
    }
    const isSure = () => [...all].every(file => loaded.has(file) || (!isNewer(file) && loaded.add(file)));
    return Buffer.from(await kept(hashes.join(), async () => Buffer.from(await make()), isSure)).toString();
  };
}

/** Changes with the code in a folder. */
export function versionOf(folder: string): string {
  const files = readdirSync(folder).filter(file => file.endsWith('.ts') && !file.endsWith('.test.ts'));
  return hashOf(...files.sort().map(file => readFileSync(join(folder, file))));
}
