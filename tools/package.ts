// The game as a package for a mini-game host: one file of code for each subpackage, in the syntax that old phones read.

import { join } from 'node:path';
import { build, type Rolldown } from 'vite';
import { runtimeOf } from '../game/MyPlatform/runtimes.ts';
import { has, type Target } from '../game/SdkConfig.ts';

const ROOT = join(import.meta.dirname, '..');
/** The limits of hosts, in bytes. */
export const LARGEST = { main: 4_000_000, all: 20_000_000 } as const;

/** Rooms of levels, whose code comes apart where the host loads it apart. */
const LEVELS = /\/game\/level(\d*)\//;

type Chunk = Rolldown.OutputChunk;

/** Code made from text: the renderer has replaced it by then, but hosts refuse to see it at all. */
const FROM_TEXT = /\bnew Function\(/g;

async function chunksOf(target: Target, entries: Readonly<Record<string, string>>): Promise<readonly Chunk[]> {
  process.env.VITE_TARGET = target;
  const results = await build({
    root: ROOT,
    logLevel: 'error',
    define: { 'process.env.NODE_ENV': '"production"' },
    plugins: [
      {
        name: 'without a page',
        enforce: 'pre',
        transform: (code, id) =>
          /\/pixi\.js\//.test(id) && FROM_TEXT.test(code) ? code.replace(FROM_TEXT, 'throwIfAsked(') : undefined,
      },
    ],
    build: {
      write: false,
      target: 'es2017',
      minify: true,
      license: false,
      lib: { entry: entries, formats: ['cjs'], fileName: (_, name) => `${name}.js` },
    },
  });
  return (results as Rolldown.RolldownOutput[]).flatMap(({ output }) => output).filter(file => file.type === 'chunk');
}

/** The chunk and all that it cannot do without. */
function closure(chunk: Chunk, byName: ReadonlyMap<string, Chunk>, found = new Set<Chunk>()): Set<Chunk> {
  if (found.has(chunk)) return found;
  found.add(chunk);
  for (const name of chunk.imports) closure(byName.get(name)!, byName, found);
  return found;
}

/** For each chunk the subpackage that brings it, '' for the main package. Whatever it needs is there before it. */
function placesOf(target: Target, chunks: readonly Chunk[]): ReadonlyMap<Chunk, string> {
  const byName = new Map(chunks.map(chunk => [chunk.fileName, chunk]));
  const screens = has('screensApart', target) ? 'mainScript' : '';
  const places = new Map<Chunk, string>();
  const put = (chunk: Chunk, place: string) => {
    for (const part of closure(chunk, byName)) if (!places.has(part)) places.set(part, place);
  };
  const entries = chunks.filter(({ isEntry }) => isEntry);
  const levelOf = ({ facadeModuleId, moduleIds }: Chunk) => LEVELS.exec(facadeModuleId ?? moduleIds.at(-1) ?? '')?.[1];
  put(entries.find(({ name }) => name === 'game')!, '');
  for (const chunk of chunks)
    if (!chunk.isEntry && levelOf(chunk) === undefined && chunk.isDynamicEntry) put(chunk, screens);
  const rooms = new Map<Chunk, Set<string>>();
  for (const chunk of chunks) {
    const room = levelOf(chunk);
    if (room === undefined) continue;
    for (const part of closure(chunk, byName)) rooms.set(part, (rooms.get(part) ?? new Set()).add(room));
  }
  for (const [chunk, users] of rooms) {
    if (places.has(chunk)) continue;
    const own = users.size > 1 ? 'commonScript' : `level${[...users][0]}Script`;
    places.set(chunk, has('levelsFirst', target) || has('levelsMeanwhile', target) ? own : screens);
  }
  for (const entry of entries) put(entry, entry.name);
  return places;
}

const brought = (chunks: readonly Chunk[]) =>
  chunks
    .map(({ fileName, code }) => `${JSON.stringify(fileName)}:function(require,module,exports,globalThis){${code}\n}`)
    .join(',\n');

/** The objects that a host offers to games. One has a second for films of the screen. */
const objectsOf = (host: string) => (host === 'ks' ? ['ks', 'kwaigame'] : [host]);

/** Each file is run when somebody first asks for it. */
const main = (host: string, paths: Packaged, chunks: readonly Chunk[]) => `(function(){
var G=typeof GameGlobal==='undefined'?globalThis:GameGlobal;
${objectsOf(host)
  .map(name => `if(typeof ${name}!=='undefined'&&!G.${name})G.${name}=${name};`)
  .join('\n')}
if(!G.performance)G.performance={now:Date.now};
if(!G.crypto)G.crypto={getRandomValues:function(a){for(var i=0;i<a.length;i++)a[i]=Math.random()*4294967296;return a}};
if(!G.navigator)G.navigator={userAgent:''};
var PACKAGED=${JSON.stringify(paths)},files={},made={};
function throwIfAsked(){throw new Error('no code is made from text here')}
function take(name){
name=name.replace('./','');
if(made[name])return made[name].exports;
if(!files[name])throw new Error(name+' has not come yet');
var module=made[name]={exports:{}};
try{files[name](take,module,module.exports,G)}catch(error){delete made[name];throw error}
return module.exports}
G.bringCode=function(more,first){for(var name in more)files[name]=more[name];if(first)take(first)};
G.bringCode({
${brought(chunks)}
},'game.js')})();
`;

/** Files that come with the game, all in one folder. */
interface Packaged {
  readonly folder: string;
  readonly paths: readonly string[];
}

/** The folder for the game's own files. */
export const filesFolder = (target: Target): string => (has('screensApart', target) ? 'mainScript/' : '');

/** The game's own files that fit into the package, the most needed ones first. */
export function choose(
  target: Target,
  code: ReadonlyMap<string, string>,
  font: number,
  sizes: ReadonlyMap<string, number>,
  firstLevels: readonly string[] = [],
): string[] {
  const bytes = (text = '') => Buffer.byteLength(text);
  const main = bytes(code.get('game.js')) + font;
  const all = [...code.values()].reduce((sum, text) => sum + bytes(text), font);
  const perName = 60; // the game has a list of them
  const room = { main: LARGEST.main - main, all: LARGEST.all - all };
  const chosen: string[] = [];
  const like = (kind: RegExp) => [...sizes.keys()].filter(path => kind.test(path));
  const wanted = [like(/^bundle\/json\//), like(/^bundle\/local\/prefab\//), firstLevels, like(/^bundle\/local\//)];
  for (const path of new Set(wanted.flat())) {
    const size = sizes.get(path)!;
    const inMain = filesFolder(target) ? perName : size + perName;
    if (inMain > room.main || size > room.all) continue;
    room.main -= inMain;
    room.all -= size;
    chosen.push(path);
  }
  return chosen;
}

/** The files of code by their paths, and the list of subpackages. More entries come as subpackages of their names. */
export async function packageOf(
  target: Target,
  paths: readonly string[] = [],
  more: Readonly<Record<string, string>> = {},
): Promise<ReadonlyMap<string, string>> {
  const host = runtimeOf(target);
  if (!host) throw new Error(`${target} is no mini-game host`);
  const chunks = await chunksOf(target, { game: join(ROOT, 'game/package.ts'), ...more });
  const places = placesOf(target, chunks);
  const at = (place: string) => chunks.filter(chunk => (places.get(chunk) ?? '') === place);
  const names = [...new Set(places.values())].filter(Boolean).sort();
  const files = new Map([['game.js', main(host, { folder: filesFolder(target), paths }, at(''))]]);
  for (const name of names) {
    const first = name in more ? `,${JSON.stringify(`${name}.js`)}` : '';
    files.set(`${name}/game.js`, `GameGlobal.bringCode({\n${brought(at(name))}\n}${first});\n`);
  }
  const subpackages = names.map(name => ({ name, root: `${name}/` }));
  files.set('game.json', JSON.stringify({ deviceOrientation: 'portrait', subpackages }, null, 2));
  return files;
}
