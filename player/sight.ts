// Tells whether a player can see and touch a thing, and if not, why: as a player would say it.

import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { stage } from '../engine/stage.ts';
import { takersAt } from '../engine/touch.ts';
import { onScreen, placesOn, reaches } from '../game/stagecraft/reach.ts';

export { onScreen, touchPlace } from '../game/stagecraft/reach.ts';

/** The name of the nodes that stand for the game's own buttons, which lie over every level. */
export const TOOL = "the game's own buttons";
/** Smaller things are missed by a thumb. */
const SMALLEST_TOUCH = 60;

/** The node that hears a touch at a place: the topmost taker, or one that it lets touches through to. */
function heardAt(place: Point): Node | undefined {
  for (const taker of takersAt(stage.root, place)) if (!taker.touchThrough) return taker;
  return undefined;
}

/** Whether a place cannot be seen, as a button of the game lies there. */
export const isUnderTool = (place: Point) => heardAt(place)?.name === TOOL;

/** Why a finger cannot touch the thing now; nothing when it can. */
export function hindrance(node: Node): string | undefined {
  if (!node.valid) return `"${node.name}" is gone`;
  if (!node.live) {
    let hidden: Node | undefined = node;
    while (hidden?.active) hidden = hidden.parent;
    return hidden === node || !hidden
      ? `"${node.name}" is not to be seen`
      : `"${node.name}" is not to be seen, as "${hidden.name}" is hidden`;
  }
  const places = placesOn(node).filter(onScreen);
  if (places.length === 0) return `"${node.name}" is off the screen`;
  if (places.some(place => reaches(node, place))) return undefined;
  const cover = heardAt(places[0]!);
  return cover ? `"${node.name}" is behind "${cover.name}"` : `"${node.name}" takes no touches`;
}

/** Things that take touches and that a thumb would miss. */
export function tooSmall(node: Node): string[] {
  const small: string[] = [];
  for (const each of node.all()) {
    if (!each.live || !['touchStart', 'touchEnd'].some(kind => each.hears(kind))) continue;
    const [a, b, , d] = each.worldCorners() as [Point, Point, Point, Point];
    const [width, height] = [Math.hypot(b.x - a.x, b.y - a.y), Math.hypot(d.x - a.x, d.y - a.y)];
    if (Math.min(width, height) < SMALLEST_TOUCH) {
      small.push(`"${each.name}" is only ${Math.round(width)} × ${Math.round(height)}: a thumb would miss it`);
    }
  }
  return small;
}
