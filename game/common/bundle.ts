// The game's own files lie in bundles: screens, their pictures and
// sounds in "local", the levels' scenes in "level", tables in "json".

import { assets } from '../../engine/assets.ts';
import type { Clip } from '../../engine/audio.ts';
import type { Texture } from '../../engine/picture.ts';
import { type NodeData, Prefab } from '../../engine/prefab.ts';
import { has } from '../SdkConfig.ts';
import { domain, MANGO_LEVELS } from './LevelConstant.ts';

export type BundleName = 'local' | 'local2' | 'level' | 'localLv' | 'json';

const rootOf = (bundle: BundleName) =>
  bundle === 'level' && has('levelsByServer') ? domain.replace(/wb_webview\/.*/, MANGO_LEVELS) : `bundle/${bundle}/`;

/** Paths may begin with a "/". */
const addressOf = (bundle: BundleName, path: string) => rootOf(bundle) + path.replace(/^\//, '');

export async function loadPrefab(bundle: BundleName, path: string): Promise<Prefab> {
  const data = await assets.json<NodeData>(`${addressOf(bundle, path)}.json`);
  if (typeof data?.name !== 'string') throw new Error(`${path} is no prefab`);
  return Prefab.load(data, addressOf(bundle, ''));
}

export const loadTable = <T>(name: string): Promise<T> => assets.json<T>(`${addressOf('json', name)}.json`);

export const loadClip = (bundle: BundleName, path: string): Promise<Clip> =>
  assets.sound(`${addressOf(bundle, path)}.mp3`);

/** Lists show the same pictures again and again while the player leafs through them. */
const PICTURES_KEPT = 60;
const pictures = new Map<string, Promise<Texture>>();

export function loadPicture(bundle: BundleName, path: string): Promise<Texture> {
  const address = `${addressOf(bundle, path)}.${assets.pictures}`;
  const picture = pictures.get(address) ?? assets.texture(address);
  pictures.delete(address); // the latest stands last
  pictures.set(address, picture);
  for (const [oldest] of pictures) {
    if (pictures.size <= PICTURES_KEPT) break;
    pictures.delete(oldest);
  }
  picture.catch(() => pictures.delete(address));
  return picture;
}
