// npm run build: writes the game into dist/, for any web server. For a mini-game host, dist/game/ is the folder that its
// tools take, and dist/server/ holds all files that do not fit into it.

import { cp, rm, stat } from 'node:fs/promises';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { build, loadEnv, type Rolldown } from 'vite';
import { runtimeOf } from '../game/MyPlatform/runtimes.ts';
import type { Target } from '../game/SdkConfig.ts';
import { settings } from '../servers/operations.ts';
import { fontLicence, gameFont } from '../workshop/font.ts';
import { everything } from '../workshop/index.ts';
import { onAllCores } from './cores.ts';
import { type Batch, write, writeFiles } from './files.ts';
import { choose, filesFolder, packageOf } from './package.ts';

const ROOT = join(import.meta.dirname, '..');
const DIST = join(ROOT, 'dist');
const FONT = 'font/GameFont.woff2';
/** Neighbours on the list often are of one level: whoever makes them together reads its scene only once. */
const BATCH = 12;
const LATIN = Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i)).join('');

const kilobytes = (bytes: number) => `${Math.round(bytes / 1000)} KB`;

/** The code that the page asks for at once: its own and what that imports. */
function firstCode(chunks: readonly Rolldown.OutputChunk[]): string {
  const needed = new Set(chunks.filter(chunk => chunk.isEntry));
  for (const { imports } of needed) for (const chunk of chunks) if (imports.includes(chunk.fileName)) needed.add(chunk);
  return [...needed].map(chunk => chunk.code).join('');
}

/** Makes all files of the game and answers the letters that are written in them. */
async function makeFiles(folder: string, paths: readonly string[]): Promise<string> {
  const jobs: Batch[] = [];
  for (let i = 0; i < paths.length; i += BATCH) jobs.push({ folder, paths: paths.slice(i, i + BATCH) });
  const letters = new Set<string>();
  const problems: string[] = [];
  await onAllCores<Batch, string>({
    file: join(import.meta.dirname, 'files.ts'),
    does: writeFiles.name,
    jobs,
    patienceSeconds: 300,
    tell(done) {
      if (done.problem !== undefined) problems.push(done.problem);
      else for (const letter of done.result) letters.add(letter);
    },
  });
  // Without these a site that has no servers behind it would take itself for one that a store is looking at.
  for (const [path, reply] of Object.entries(settings)) await write(folder, path, JSON.stringify({ data: reply({}) }));
  for (const problem of problems) console.error(problem);
  if (problems.length > 0) {
    console.error(`The build lacks files: ${problems.length} jobs failed.`);
    process.exit(1);
  }
  return [...letters].join('');
}

async function writeFont(folder: string, texts: readonly string[]): Promise<number> {
  const font = await gameFont([...new Set([LATIN, ...texts].join(''))].join(''));
  await write(folder, FONT, font);
  await write(folder, 'font/LICENSE.txt', await fontLicence());
  return font.length;
}

async function buildPage(paths: readonly string[]): Promise<void> {
  const { output } = (await build({ logLevel: 'warn' })) as Rolldown.RolldownOutput;
  const chunks = output.filter(file => file.type === 'chunk');
  const font = await writeFont(DIST, [await makeFiles(DIST, paths), ...chunks.map(chunk => chunk.code)]);
  const code = gzipSync(firstCode(chunks)).length;
  console.log(`dist/ holds the game: ${paths.length + output.length} files. Look at it with "npm start built".`);
  console.log(
    `First load: ${kilobytes(code)} of code and ${kilobytes(font)} of font, compressed, and then the first level.`,
  );
}

async function buildPackage(target: Target, paths: readonly string[]): Promise<void> {
  const [game, server] = [join(DIST, 'game'), join(DIST, 'server')];
  await rm(DIST, { recursive: true, force: true });
  const letters = await makeFiles(server, paths);
  const code = await packageOf(target);
  const font = await writeFont(game, [letters, ...code.values()]);
  const sizes = new Map<string, number>();
  for (const path of paths) sizes.set(path, (await stat(join(server, path))).size);
  const chosen = choose(target, code, font, sizes);
  for (const [path, text] of await packageOf(target, chosen)) await write(game, path, text);
  for (const path of chosen) await cp(join(server, path), join(game, filesFolder(target), path));
  const bytes = [...code.values()].join('').length + font + chosen.reduce((sum, path) => sum + sizes.get(path)!, 0);
  console.log(
    `dist/game/ is the package for ${target}, ${kilobytes(bytes)}. Look at it with "npm start ${target} built".`,
  );
  console.log('dist/server/ holds all other files: put them where VITE_FILES_SERVER says.');
}

const target = loadEnv('production', ROOT).VITE_TARGET as Target | undefined;
const paths = (await everything()).filter(path => path !== FONT);
if (target && runtimeOf(target)) await buildPackage(target, paths);
else await buildPage(paths);
