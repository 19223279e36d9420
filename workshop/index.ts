// Answers every file of the game by its address: from scenes to prefabs, pictures, figures, sounds and tables.

import { join } from 'node:path';
import { LEVEL_SOUNDS, makeSound, musicAt, SHELL_SOUNDS, type SoundRecipe } from '../art/sound/index.ts';
import type { FigureFile } from '../engine/figure/format.ts';
import { ASSET_LOCAL_BUNDLE, FONT_URL, MANGO_LEVELS } from '../game/common/LevelConstant.ts';
import type { LevelFigure, Texts } from '../game/common/level/store.ts';
import { MyConstans } from '../game/SdkConfig.ts';
import { kept, versionOf } from './cache.ts';
import { type Compiled, compileLevel, type FileRecipe } from './compile.ts';
import { levelIds } from './files.ts';
import { FONT, fontFaces, gameFont, plainFont } from './font.ts';
import { BUILT_IN, sharedArt } from './kit/art.ts';
import { figureFiles } from './kit/figure.ts';
import { frameOfLevel } from './kit/frame.ts';
import { sceneOf } from './levels.ts';
import { FIRST_LEVELS, ORDER } from './order.ts';
import { sheetOf } from './pack.ts';
import { picturePng, sheetPng, webp } from './png.ts';
import { addressesOf, screenFiles, screenNames } from './screens.ts';
import { isTold } from './stories.ts';
import { HOME_SOUNDS } from './tables/home.ts';
import { tables } from './tables.ts';
import { takeAt } from './takes.ts';
import { thumbnail } from './thumbnail.ts';

/** Where the asset server's files lie; the rest comes with the game. */
const ASSET_SERVER = 'wb_webview/zoviv_level_asset_depository/';
const PREFAB = 'bundle/level/prefab/level/vulko_qiv_level-';
const OWN_ART = /^bundle\/level\/prefab\/level\/f(\d+)/;
const SCREEN = /^bundle\/(?:local2?\/prefab|level\/prefab\/tips)\/([\w-]+?)(?:-s\d+)?$/;
/** In the lists of levels, and in a story. */
const LEVEL_PICTURE = /^bundle\/local\/(?:levelIcon|plot\/lv)\/-(\d+)$/;
const OF_LEVEL = /^(?:texture|spine|audio)\/f(\d+)\//;

const FIRST_SCREENS = [
  ...['splashScene', 'mainPageView', 'levelView', 'mainScene'],
  ...['gameView', 'buildView', 'popup_gameWinView', 'popup_gameLoseView', 'popup_reloadView'],
];

const SOUNDS_OF_SCREENS = new Map([...SHELL_SOUNDS, ...HOME_SOUNDS]);

const compiled = new Map<number, Promise<Compiled | undefined>>();

/** A level's prefab and the recipes of its files. */
export function levelFiles(id: number): Promise<Compiled | undefined> {
  if (!compiled.has(id))
    compiled.set(
      id,
      sceneOf(id).then(scene => scene && compileLevel(scene, frameOfLevel(scene))),
    );
  return compiled.get(id)!;
}

const plain = (address: string) =>
  address
    .replace(/^\//, '')
    .replace(ASSET_SERVER, '')
    .replace(MANGO_LEVELS, 'bundle/level/')
    .replace(/^bundle\/localLv\//, '');
const stemOf = (address: string) => address.replace(/\.[a-z0-9]+$/, '');

/** How the file at an address is made. */
export async function recipeAt(address: string): Promise<FileRecipe | undefined> {
  const stem = stemOf(plain(address));
  const id = (OF_LEVEL.exec(stem) ?? OWN_ART.exec(stem))?.[1];
  if (id) return (await levelFiles(Number(id)))?.files.get(stem.replace('bundle/level/', ''));
  const screen = SCREEN.exec(stem)?.[1];
  if (screen) return (await screenFiles(screen))?.files.get(stem.replace(/^bundle\/\w+\//, ''));
  const sound =
    takeAt(stem) ?? LEVEL_SOUNDS.get(stem) ?? musicAt(stem) ?? SOUNDS_OF_SCREENS.get(stem.replace('bundle/local', ''));
  if (sound) return { kind: 'sound', sound };
  const art = sharedArt(stem.replace('texture/common/', '')) ?? BUILT_IN[stem];
  return art && { kind: 'picture', art };
}

/** Files that are texts and need no drawing. */
export async function textAt(address: string): Promise<string | undefined> {
  const wanted = plain(address);
  if (wanted.startsWith(PREFAB)) {
    const level = await levelFiles(Number(stemOf(wanted).slice(PREFAB.length)));
    return level && JSON.stringify(level.prefab);
  }
  const screen = wanted.endsWith('.json') ? SCREEN.exec(stemOf(wanted)) : undefined;
  if (screen && stemOf(wanted).endsWith(screen[1]!)) {
    const made = await screenFiles(screen[1]!);
    return made && JSON.stringify(made.prefab);
  }
  const table = /^bundle\/json\/(\w+)\.json$/.exec(wanted)?.[1];
  if (table) {
    const rows = (await tables())[table];
    return rows && JSON.stringify(rows);
  }
  const recipe = wanted.endsWith('.plist') ? await recipeAt(wanted) : undefined;
  return recipe?.kind === 'sheet' ? propertyList(recipe.frames) : undefined;
}

/** The property list that tells the parts of a sheet. */
export function propertyList(frames: Extract<FileRecipe, { kind: 'sheet' }>['frames']): string {
  const rows = Object.entries(sheetOf(frames).areas).map(([name, { x, y, width, height }]) => {
    const [size, area] = [`{${width},${height}}`, `{{${x},${y}},{${width},${height}}}`];
    return `<key>${name}.png</key><dict><key>frame</key><string>${area}</string><key>offset</key><string>{0,0}</string>
<key>rotated</key><false/><key>sourceSize</key><string>${size}</string></dict>`;
  });
  return `<?xml version="1.0" encoding="UTF-8"?><plist version="1.0"><dict><key>frames</key><dict>${rows.join('')}</dict>
<key>metadata</key><dict><key>format</key><integer>2</integer></dict></dict></plist>`;
}

let soundKit: string | undefined;

function soundOf(what: SoundRecipe): Promise<Uint8Array> {
  soundKit ??= versionOf(join(import.meta.dirname, '../art/sound'));
  return kept(soundKit + JSON.stringify(what), () => makeSound(what));
}

/** A level's prefab with the texts of its sheets and figures. */
function wholePrefab({ prefab, files }: Compiled): string {
  const texts: Record<string, Texts[string]> = {};
  const moves = new Map<string, string>();
  /** Figures of a level often move alike: what one of them does already is written as that one's address. */
  const sharing = (figure: FigureFile, address: string): LevelFigure => {
    const animations = Object.entries(figure.animations ?? {}).map(([name, animation]) => {
      const text = name + JSON.stringify(animation);
      const first = moves.get(text);
      if (!first) moves.set(text, address);
      return [name, first ?? animation] as const;
    });
    return { ...figure, animations: Object.fromEntries(animations) };
  };
  for (const [stem, recipe] of files) {
    if (stem.startsWith('prefab/')) continue;
    if (recipe.kind === 'sheet') texts[`${stem}.plist`] = propertyList(recipe.frames);
    if (recipe.kind !== 'figure') continue;
    const { json, atlas } = figureFiles(recipe.recipe, stem.slice(stem.lastIndexOf('/') + 1), recipe.scale);
    Object.assign(texts, { [`${stem}.json`]: sharing(json, `${stem}.json`), [`${stem}.atlas`]: atlas });
  }
  const [level, ...others] = prefab.components!;
  return JSON.stringify({ ...prefab, components: [{ ...level, set: { ...level!.set, texts } }, ...others] });
}

/** The file at an address, or nothing when there is none. */
export async function make(address: string): Promise<Uint8Array | string | undefined> {
  const wanted = plain(address);
  if (wanted.endsWith('.webp')) {
    const picture = await make(`${stemOf(wanted)}.png`);
    return picture && webp(picture as Uint8Array, LEVEL_PICTURE.test(stemOf(wanted)));
  }
  if (wanted === FONT.first) return gameFont();
  if (wanted === FONT.faces) return fontFaces();
  if (wanted === FONT_URL.TX) return plainFont();
  const prefab = wanted.startsWith(PREFAB) && (await levelFiles(Number(stemOf(wanted).slice(PREFAB.length))));
  if (prefab) return wholePrefab(prefab);
  const text = await textAt(wanted);
  if (text !== undefined) return text;
  const level = LEVEL_PICTURE.exec(stemOf(wanted))?.[1];
  const scene = level && (await sceneOf(Number(level)));
  if (scene) return thumbnail(scene);
  const recipe = await recipeAt(wanted);
  const ending = wanted.slice(wanted.lastIndexOf('.') + 1);
  if (recipe?.kind === 'figure') {
    const name = stemOf(wanted).slice(wanted.lastIndexOf('/') + 1);
    const files = figureFiles(recipe.recipe, name, recipe.scale);
    if (ending === 'json') return JSON.stringify(files.json);
    if (ending === 'atlas') return files.atlas;
    if (ending === 'png') return files.png();
  }
  if (ending === 'png' && recipe?.kind === 'picture') return picturePng(recipe.art);
  if (ending === 'png' && recipe?.kind === 'sheet') return sheetPng(recipe.frames);
  if (ending === 'mp3' && recipe?.kind === 'sound') return soundOf(recipe.sound);
  return undefined;
}

/** Which endings a recipe's files have, and which of them a level's prefab holds. */
const ENDINGS: Readonly<Record<FileRecipe['kind'], readonly string[]>> = {
  picture: ['png'],
  sheet: ['png', 'plist'],
  figure: ['json', 'atlas', 'png'],
  sound: ['mp3'],
};
const IN_PREFAB = ['plist', 'json', 'atlas'];

/** A screen's files, or those of a level's tip; none when there is no such thing. */
async function addressesOfScreen(name: string): Promise<string[]> {
  const made = await screenFiles(name);
  if (!made) return [];
  const files = [...made.files].flatMap(([stem, { kind }]) => ENDINGS[kind].map(ending => `${stem}.${ending}`));
  return addressesOf(name).flatMap(address => [
    `${address}.json`,
    ...files.map(file => address.replace(/prefab\/.+/, file)),
  ]);
}

/** A level's files. `server` is where its art and its sounds lie. */
async function addressesOfLevel(id: number, server: string): Promise<string[]> {
  const { files, prefab } = (await levelFiles(id))!;
  const own = [...files].flatMap(([stem, { kind }]) => {
    const isOwn = stem.startsWith('prefab/');
    const endings = isOwn ? ENDINGS[kind] : ENDINGS[kind].filter(ending => !IN_PREFAB.includes(ending));
    return endings.map(ending => `${isOwn ? 'bundle/level/' : server}${stem}.${ending}`);
  });
  const shared = [...JSON.stringify(prefab).matchAll(/"c\.(\w+)\.([\w-]+)/g)].map(
    ([, folder, name]) => `${server}texture/common/${folder}/${name}.png`,
  );
  return [`${PREFAB}${id}.json`, ...own, ...shared];
}

/** The files that a store sees when it looks at the game without its asset server: the first levels, as they lie in a build. */
export async function firstLevels(): Promise<string[]> {
  const server = `bundle/${ASSET_LOCAL_BUNDLE}/`;
  const line = Object.values((await tables()).type1!).slice(0, MyConstans.num_offlineMaxCount);
  const levels = await Promise.all(line.map(({ BaseID }) => addressesOfLevel(-Number(BaseID), server)));
  return [...new Set([...levels.flat(), ...[...LEVEL_SOUNDS.keys()].map(address => `${server}${address}.mp3`)])];
}

/** The pictures and the music that a new player's page asks for up to his first level, and that level's files. */
export async function firstFiles(): Promise<string[]> {
  const screens = (await Promise.all(FIRST_SCREENS.map(addressesOfScreen))).flat();
  const icons = FIRST_LEVELS.map(id => `bundle/local/levelIcon/-${id}.png`);
  const pictures = [...screens, ...icons].filter(address => /^bundle\/local\/.+png$/.test(address));
  const level = await addressesOfLevel(ORDER[0]!, ASSET_SERVER);
  return ['bundle/local/audio/bgm.mp3', ...pictures.map(address => `${stemOf(address)}.webp`), ...level];
}

/** All files of the game, for the build. Those of the asset server have its path before them. */
export async function everything(): Promise<string[]> {
  const addresses = new Set(Object.keys(await tables()).map(name => `bundle/json/${name}.json`));
  for (const address of LEVEL_SOUNDS.keys()) addresses.add(`${ASSET_SERVER}${address}.mp3`);
  for (const path of SOUNDS_OF_SCREENS.keys()) addresses.add(`bundle/local${path}.mp3`);
  for (const name of await screenNames()) {
    for (const address of await addressesOfScreen(name)) addresses.add(address);
  }
  for (const id of levelIds()) {
    addresses.add(`bundle/local/levelIcon/-${id}.png`);
    if (isTold(id)) addresses.add(`bundle/local/plot/lv/-${id}.png`);
    for (const address of await addressesOfScreen(`vulko_qiv_tip-${id}`)) addresses.add(address);
    for (const address of await addressesOfLevel(id, ASSET_SERVER)) addresses.add(address);
  }
  for (const stem of Object.keys(BUILT_IN)) addresses.add(`${stem}.png`);
  return [...addresses];
}
