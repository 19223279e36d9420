// npm run build: writes the game into dist/, for any web server.

import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { build, type Rolldown } from 'vite';
import { settings } from '../servers/operations.ts';
import { fontLicence, gameFont } from '../workshop/font.ts';
import { everything } from '../workshop/index.ts';
import { onAllCores } from './cores.ts';
import { type Batch, write, writeFiles } from './files.ts';

const DIST = join(import.meta.dirname, '../dist');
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

const { output } = (await build({ logLevel: 'warn' })) as Rolldown.RolldownOutput;
const chunks = output.filter(file => file.type === 'chunk');

const paths = (await everything()).filter(path => path !== FONT);
const jobs: Batch[] = [];
for (let i = 0; i < paths.length; i += BATCH) jobs.push({ folder: DIST, paths: paths.slice(i, i + BATCH) });
const letters = new Set(LATIN + chunks.map(chunk => chunk.code).join(''));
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

const font = await gameFont([...letters].join(''));
await write(DIST, FONT, font);
await write(DIST, 'font/LICENSE.txt', await fontLicence());
// Without these a site that has no servers behind it would take itself for one that a store is looking at.
for (const [path, reply] of Object.entries(settings)) await write(DIST, path, JSON.stringify({ data: reply({}) }));

for (const problem of problems) console.error(problem);
if (problems.length > 0) {
  console.error(`The build lacks files: ${problems.length} jobs failed.`);
  process.exit(1);
}
const code = gzipSync(firstCode(chunks)).length;
console.log(`dist/ holds the game: ${paths.length + output.length} files. Look at it with "npm start built".`);
console.log(
  `First load: ${kilobytes(code)} of code and ${kilobytes(font.length)} of font, compressed, and then the first level.`,
);
