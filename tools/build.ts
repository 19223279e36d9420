// npm run build: writes the game into dist/, for any web server. For a mini-game host, dist/game/ is the folder that its
// tools take, and dist/server/ holds all files that do not fit into it.

import { cp, readFile, rm, stat, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { build, loadEnv, type Rolldown } from 'vite';
import { FONT_URL, MANGO_LEVELS } from '../game/common/LevelConstant.ts';
import { runtimeOf } from '../game/MyPlatform/runtimes.ts';
import type { Target } from '../game/SdkConfig.ts';
import { folder } from '../servers/index.ts';
import { settings } from '../servers/operations.ts';
import { FONT, fontLicence, plainFont } from '../workshop/font.ts';
import { everything, firstLevels } from '../workshop/index.ts';
import { onAllCores } from './cores.ts';
import { type Batch, write, writeFiles } from './files.ts';
import { fontFiles, lettersOf } from './letters.ts';
import { choose, filesFolder, packageOf } from './package.ts';
import { progress } from './progress.ts';
import { failAt, TARGETS } from './targets.ts';

const ROOT = join(import.meta.dirname, '..');
const DIST = join(ROOT, 'dist');
const PAGE = join(DIST, 'index.html');
/** Neighbours on the list often are of one level: whoever makes them together reads its scene only once. */
const BATCH = 12;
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
  const goOn = progress(`Making ${paths.length} files`, jobs.length);
  await onAllCores<Batch, string>({
    file: join(import.meta.dirname, 'files.ts'),
    does: writeFiles.name,
    jobs,
    patienceSeconds: 300,
    tell(done) {
      goOn();
      if (done.problem !== undefined) problems.push(`${done.job.paths.join(' ')}\n${done.problem}`);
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

async function buildPage(paths: readonly string[]): Promise<void> {
  const { output } = (await build({ logLevel: 'warn' })) as Rolldown.RolldownOutput;
  // It comes last: without it nobody takes half a game for a whole one.
  const page = await readFile(PAGE);
  await rm(PAGE);
  const chunks = output.filter(file => file.type === 'chunk');
  const letters = await makeFiles(DIST, paths);
  const fonts = await fontFiles(folder(DIST), paths, chunks, letters);
  for (const [path, file] of fonts) await write(DIST, path, file);
  await writeFile(PAGE, page);
  const code = gzipSync(firstCode(chunks)).length;
  console.log(`dist/ holds the game: ${paths.length + output.length} files. Look at it with "npm start built".`);
  console.log(
    `First load: ${kilobytes(code)} of code and ${kilobytes(fonts.get(FONT.first)!.length)} of font, compressed, and then the first level.`,
  );
}

async function buildPackage(target: Target, paths: readonly string[], first: readonly string[]): Promise<void> {
  const [game, server] = [join(DIST, 'game'), join(DIST, 'server')];
  await rm(DIST, { recursive: true, force: true });
  const letters = await makeFiles(server, paths);
  const code = await packageOf(target);
  const font = await plainFont(lettersOf(letters, ...code.values()));
  await write(game, FONT_URL.TX, font);
  await write(game, 'font/LICENSE.txt', await fontLicence());
  const sizes = new Map<string, number>();
  for (const path of paths) sizes.set(path, (await stat(join(server, path))).size);
  const chosen = choose(target, code, font.length, sizes, first);
  for (const [path, text] of await packageOf(target, chosen)) await write(game, path, text);
  for (const path of chosen) await cp(join(server, path), join(game, filesFolder(target), path));
  const bytes =
    [...code.values()].join('').length + font.length + chosen.reduce((sum, path) => sum + sizes.get(path)!, 0);
  console.log(
    `dist/game/ is the package for ${target}, ${kilobytes(bytes)}. Look at it with "npm start ${target} built".`,
  );
  console.log('dist/server/ holds all other files: put them where VITE_FILES_SERVER says.');
}

const { VITE_TARGET, VITE_LEVEL_ASSETS } = loadEnv('production', ROOT);
const target = TARGETS.find(name => name === VITE_TARGET);
if (VITE_TARGET && !target) failAt(VITE_TARGET);
/** A store may look at the game before anybody has filled its other server. */
const needsLevels = VITE_LEVEL_ASSETS || (target && runtimeOf(target));
if (needsLevels) process.env.VITE_LOCAL_LEVELS = 'yes';
const atHost = (path: string) => (target === 'MangoTV' ? path.replace(/^bundle\/level\//, MANGO_LEVELS) : path);
const first = needsLevels ? (await firstLevels()).map(atHost) : [];
const paths = [...new Set([...(await everything()).map(atHost), ...first])];
/** Browsers read smaller pictures than the phones of some hosts. Those of the asset server are the same for all. */
const forPages = (path: string) => path.replace(/^(bundle\/.*)\.png$/, '$1.webp');
if (target && runtimeOf(target)) await buildPackage(target, paths, first);
else await buildPage(paths.map(forPages));
