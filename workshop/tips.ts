// Levels whose tip is a picture: `tip` in their scene becomes a prefab that the popup of tips shows.

import type { Items } from '../game/common/scene.ts';
import { fullLength } from './kit/portrait.ts';
import { area, component, type Thing, TIP_SIZE, window } from './kit/scene.ts';
import { sceneOf } from './levels.ts';

const TIP_OF_LEVEL = /^vulko_qiv_tip-(\d+)$/;
/** The popup shows a level's own tip in that scale. */
const SHOWN = 0.7;
/** So far the drawing of somebody reaches below his feet. */
const BELOW_FEET = 12;

/** Keeps all people still: a figure of its own for each would cost more than the whole picture. */
const still = (items: Items): Items =>
  Object.fromEntries(
    Object.entries(items as Readonly<Record<string, Thing>>).map(([name, thing]) => [name, held(thing)]),
  );

function held({ figure, ...thing }: Thing): Thing {
  const parts = still((thing.parts ?? {}) as Items);
  if (!figure) return { ...thing, parts };
  const { stands, at = stands, size: _, ...place } = thing.place;
  const art = fullLength(figure.recipe);
  const anchor = [0.5, BELOW_FEET / art.box().height] as const;
  return { art, parts, place: { ...place, anchor, ...(at && { at }) } };
}

/** The tip fills a window, and two fingers bring it closer. */
export async function tipOfLevel(name: string): Promise<Thing | undefined> {
  const id = TIP_OF_LEVEL.exec(name)?.[1];
  const tip = id && (await sceneOf(Number(id)))?.tip;
  if (!tip) return undefined;
  const size = [TIP_SIZE[0] / SHOWN, TIP_SIZE[1] / SHOWN] as const;
  const zoom = component('doubleFingerScaleCtl', { maxScale: 3, map: { node: 'picture' } });
  const all = area(TIP_SIZE, { scale: 1 / SHOWN }, still(tip));
  return window(size, { picture: area(size, {}, { all }) }, { has: [zoom] });
}
