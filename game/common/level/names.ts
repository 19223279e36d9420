// Names of nodes say which file a picture or figure needs, and what the level calls the node:
//   "16=scene_2"             picture 16 of the level's own folder; the level's code says "scene_2"
//   "c.dexo.msg,9,9,0,0=msg" picture "msg" of the shared folder "dexo", with edges that keep their size
//   "!f31048.long,idle=sk"   figure "long" of folder f31048, which begins with "idle"; wanted before the others

import type { Clip } from '../../../engine/audio.ts';
import type { SkeletonData } from '../../../engine/figure/data.ts';
import { Mask } from '../../../engine/mask.ts';
import type { Node } from '../../../engine/node.ts';
import type { Texture } from '../../../engine/picture.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { Sprite } from '../../../engine/sprite.ts';
import { MotionStreak } from '../../../engine/streak.ts';
import type { SpriteAtlas } from './sprite-sheet.ts';

/** A file that has come. */
export type LevelAsset = Texture | SpriteAtlas | SkeletonData | Clip;
export type AssetType = 'SPRITE_FRAME' | 'SPRITE_ATLAS' | 'SKELETON_DATA';

/** Additions of a name to its address. */
interface Extra {
  /** Edges that keep their size, left, right, top and bottom; or "one" for colours already multiplied by alpha. */
  readonly nsgrid?: readonly string[];
  /** The part of a sprite sheet. */
  readonly textureName?: string;
  readonly animationName?: string;
  readonly skinName?: string;
}

/** 1 is loaded first and waited for, 2 comes next. */
type Seq = 1 | 2 | undefined;

interface AssetInfo {
  /** Without server and extension. */
  readonly url: string;
  readonly extra: Extra;
  readonly seq: Seq;
}

export type AssetRequest = { readonly assetType: AssetType; readonly extra: Extra; readonly seq: Seq } & (
  | { readonly ct: 'SPRITE'; readonly target: Sprite }
  | { readonly ct: 'SP_SKELETON'; readonly target: Skeleton }
  | { readonly ct: 'MASK'; readonly target: Mask }
  | { readonly ct: 'MOTIONSTREAK'; readonly target: MotionStreak }
);

/** Reads a node's name. `own` is the level's folder. */
export function _analysisNodeAssetInfo(name: string, assetType: AssetType, own: string): AssetInfo {
  const [folderText, fileText] = readPlace(name.split('=')[0]!, own);
  const [file, ...rest] = fileText.split(',') as [string, ...string[]];
  if (assetType === 'SKELETON_DATA') {
    const named = rest.length === 1 || rest.length === 2;
    const [fileName, fileSeq] = readMark(named ? file : fileText);
    const [folder, folderSeq] = readMark(folderText);
    const [animationName, skinName] = named ? rest : [];
    return { url: `spine/${folder}/${fileName}`, extra: { animationName, skinName }, seq: folderSeq ?? fileSeq };
  }

  const [fileName, fileSeq] = readMark(file);
  const [folder, folderSeq] = readMark(folderText);
  const prefix = folder.startsWith('common') ? '' : `${folder}_`;
  const [sheet, frame] = fileName.split('#') as [string, string?];
  return {
    url: `texture/${folder}/${prefix}${sheet}`,
    extra: {
      nsgrid: rest.length > 0 ? rest : undefined,
      textureName: frame === undefined ? undefined : prefix + frame,
    },
    seq: folderSeq ?? fileSeq,
  };
}

function readPlace(spec: string, own: string): [folder: string, file: string] {
  const pieces = spec.split('.');
  const [first, second, third] = pieces as [string, string, string];
  if (pieces.length === 2) return [first === 'c' ? 'common' : first, second];
  if (pieces.length === 3) return [first === 'c' ? `common/${second}` : own, third];
  return [own, spec];
}

function readMark(text: string): [text: string, seq: Seq] {
  let seq: Seq;
  let rest = text;
  if (rest.startsWith('?')) [rest, seq] = [rest.slice(1), 2];
  if (rest.startsWith('!')) [rest, seq] = [rest.slice(1), 1];
  return [rest, seq];
}

/** A tree's nodes, each after its children. */
function* childrenFirst(node: Node): Generator<Node> {
  for (const child of node.children) yield* childrenFirst(child);
  yield node;
}

/** The empty pictures, figures, masks and streaks of a tree, by the file that they want. */
export function findRequests(tree: Node, own: string): Map<string, AssetRequest[]> {
  const requests = new Map<string, AssetRequest[]>();
  for (const node of childrenFirst(tree)) {
    const found = findEmpty(node);
    if (!found) continue;
    const { url, extra, seq } = _analysisNodeAssetInfo(node.name, found.assetType, own);
    const assetType = found.ct === 'SPRITE' && extra.textureName ? 'SPRITE_ATLAS' : found.assetType;
    const request = { ...found, assetType, extra, seq } as AssetRequest;
    requests.set(url, [...(requests.get(url) ?? []), request]);
  }
  return requests;
}

function findEmpty(node: Node) {
  const sprite = node.get(Sprite);
  if (sprite?.enabled && !sprite.frame) return { ct: 'SPRITE', target: sprite, assetType: 'SPRITE_FRAME' } as const;
  const figure = node.get(Skeleton);
  if (figure?.enabled && !figure.data) {
    return { ct: 'SP_SKELETON', target: figure, assetType: 'SKELETON_DATA' } as const;
  }
  const mask = node.get(Mask);
  if (mask?.enabled && mask.kind === 'picture' && !mask.frame) {
    return { ct: 'MASK', target: mask, assetType: 'SPRITE_FRAME' } as const;
  }
  const streak = node.get(MotionStreak);
  if (streak?.enabled && !streak.texture) {
    return { ct: 'MOTIONSTREAK', target: streak, assetType: 'SPRITE_FRAME' } as const;
  }
  return undefined;
}

/** Enters a tree's nodes by the names that the level uses, and leaves them only those. */
export function enterNames(tree: Node, dict: Map<string, Node>): void {
  for (const node of childrenFirst(tree)) {
    if (node.name.includes('copy')) continue;
    const key = node.name.split('=')[1] ?? node.name;
    if (!dict.has(key)) dict.set(key, node);
    node.name = key;
  }
}
