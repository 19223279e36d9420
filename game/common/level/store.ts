// Files that levels have downloaded. They share them: a level played again, or the next one, finds it here.

import { assets } from '../../../engine/assets.ts';
import type { Clip } from '../../../engine/audio.ts';
import type { SkeletonData } from '../../../engine/figure/data.ts';
import type { AnimationFile, FigureFile } from '../../../engine/figure/format.ts';
import { readSkeleton } from '../../../engine/figure/read.ts';
import type { Texture } from '../../../engine/picture.ts';
import { parsePropertyList } from '../../../engine/property-list.ts';
import { ASSET_LOCAL_BUNDLE, domain, domain_local, localLevels } from '../LevelConstant.ts';
import { switches } from '../switches.ts';
import type { AssetType, LevelAsset } from './names.ts';
import { _parsePlist, type SpriteAtlas } from './sprite-sheet.ts';

// ---- who needs what ----------------------------------------------------------------------------

export function _addAssetsDef(urls: readonly string[]): void {
  for (const url of urls) count(url, 1);
}

export function giveBack(urls: readonly string[]): void {
  for (const url of urls) count(url, -1);
}

function count(url: string, by: 1 | -1): void {
  const defs = switches.ZovivLevelBaseCachesDefs;
  defs.set(url, (defs.get(url) ?? 0) + by);
}

export const _releaseCacheTextureAsset = (keep: readonly string[] = []) =>
  release(url => url.includes('texture/') && !keep.includes(url));
export const _releaseCacheSpineAsset = (keep: readonly string[] = []) =>
  release(url => url.includes('spine/') && !keep.includes(url));
export const _releaseCacheAudioAsset = () => release(url => !url.includes('texture/') && !url.includes('spine/'));

/** Lets go of what no level needs. What is still on the screen stays there. */
function release(fits: (url: string) => boolean): void {
  const { ZovivLevelBaseCaches: caches, ZovivLevelBaseCachesDefs: defs } = switches;
  for (const url of caches.keys()) {
    if (!fits(url) || (defs.get(url) ?? 0) > 0) continue;
    defs.delete(url);
    caches.delete(url);
  }
}

// ---- downloads ---------------------------------------------------------------------------------

/** While a store looks at the game, the first levels' files come out of the build. */
const fromRoot = <T>(load: (root: string) => Promise<T>): Promise<T> =>
  switches.game_offlineLevel && localLevels.areThere
    ? load(`bundle/${ASSET_LOCAL_BUNDLE}/`).catch(() => load(domain))
    : load(domain);

/** A figure's file as it comes with a level. An animation that another figure has as well is the address of that one. */
export type LevelFigure = Omit<FigureFile, 'animations'> & {
  readonly animations: Readonly<Record<string, AnimationFile | string>>;
};
/** Texts that came with a level, by address without server; those of figures are parsed. */
export type Texts = Readonly<Record<string, string | LevelFigure>>;

/** A figure that came with a level, whole. */
export function figureIn(texts: Texts, address: string): FigureFile | undefined {
  const figure = texts[address] as LevelFigure | undefined;
  if (!figure) return undefined;
  const animations = Object.entries(figure.animations).map(([name, animation]) => {
    const own = typeof animation === 'string' ? (texts[animation] as LevelFigure).animations[name] : animation;
    return [name, own as AnimationFile] as const;
  });
  return { ...figure, animations: Object.fromEntries(animations) };
}

/** A picture may be a .png or a .jpg. */
export const _downloadSpriteFrame = (address: string): Promise<Texture> =>
  fromRoot(root => assets.texture(`${root}${address}.png`).catch(() => assets.texture(`${root}${address}.jpg`)));

export async function _downloadSpine(address: string, texts: Texts = {}): Promise<SkeletonData> {
  const [atlas, json, first] = await Promise.all([
    (texts[`${address}.atlas`] as string) ?? fromRoot(root => assets.text(`${root}${address}.atlas`)),
    figureIn(texts, `${address}.json`) ?? fromRoot(root => assets.json<FigureFile>(`${root}${address}.json`)),
    _downloadSpriteFrame(address), // every figure has one
  ]);
  const file = address.slice(address.lastIndexOf('/') + 1);
  const pages = [first];
  // The pages are long.png, long2.png, long3.png …
  while (atlas.includes(`${file}${pages.length + 1}.png`)) {
    pages.push(await _downloadSpriteFrame(`${address}${pages.length + 1}`));
  }
  return readSkeleton(json, atlas, pages);
}

export async function _downloadSpriteAtlas(address: string, texts: Texts = {}): Promise<SpriteAtlas> {
  const file = `${address}.plist`;
  const [list, texture] = await Promise.all([
    texts[file] ? parsePropertyList(texts[file] as string) : fromRoot(root => assets.propertyList(root + file)),
    fromRoot(root => assets.texture(`${root}${address}.png`)),
  ]);
  return _parsePlist(list, texture);
}

/** A sound may be asked for by path or by full address, with or without ".mp3". */
export function _downloadAudio(path: string): Promise<Clip> {
  const bare = [domain, domain_local].reduce((rest, server) => (server ? rest.split(server).at(-1)! : rest), path);
  return fromRoot(root => assets.sound(`${root}${bare.split('.mp3')[0]}.mp3`));
}

export const download = (url: string, assetType: AssetType, texts?: Texts): Promise<LevelAsset> =>
  ({
    SPRITE_FRAME: () => _downloadSpriteFrame(url),
    SPRITE_ATLAS: () => _downloadSpriteAtlas(url, texts),
    SKELETON_DATA: () => _downloadSpine(url, texts),
  })[assetType]();

/** Sounds of earlier levels are let go at every sixth level. */
const LOADS_BEFORE_RELEASE = 5;
/** A level played again does not let sounds go, it only counts. */
export function releaseOldSounds(levelID: number): void {
  const isOther = levelID !== switches.ZovivLevelBaseReleaseAudioL;
  if (switches.ZovivLevelBaseReleaseAudioC >= LOADS_BEFORE_RELEASE && isOther) {
    _releaseCacheAudioAsset();
    switches.ZovivLevelBaseReleaseAudioC = 0;
  } else switches.ZovivLevelBaseReleaseAudioC++;
  switches.ZovivLevelBaseReleaseAudioL = levelID;
}
