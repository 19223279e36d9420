// Where a finger can touch a thing.

import { boxHolds, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { stage } from '../../engine/stage.ts';
import { TOUCH_KINDS, takersAt } from '../../engine/touch.ts';
import { ScrollView } from '../../engine/widgets/index.ts';
import { doubleFingerScaleCtl } from '../common/component/doubleFingerScale/doubleFingerScaleCtl.ts';
import { levelBox } from '../common/window.ts';

export const onScreen = (place: Point) => boxHolds({ x: 0, y: 0, width: stage.width, height: stage.height }, place);
const inLevel = (place: Point) => boxHolds(levelBox(), place);

/** Places on a thing, the middle first, then ever further out. */
export function placesOn(node: Node): Point[] {
  const { x, y, width, height } = node.box;
  const shares = [0.5, 0.35, 0.65, 0.2, 0.8, 0.08, 0.92];
  const places = shares.flatMap(sx => shares.map(sy => ({ sx, sy })));
  places.sort((a, b) => Math.hypot(a.sx - 0.5, a.sy - 0.5) - Math.hypot(b.sx - 0.5, b.sy - 0.5));
  return places.map(({ sx, sy }) => node.toWorld({ x: x + width * sx, y: y + height * sy }));
}

const isDeaf = (node: Node) => !TOUCH_KINDS.some(kind => node.hears(kind));

/** Whether a finger at that place touches the node, a part of it, or what it is a part of. */
export function reaches(node: Node, place: Point): boolean {
  for (const taker of takersAt(stage.root, place)) {
    if (taker !== node && taker.isWithin(node) && isDeaf(taker)) return false; // a part that only keeps touches off
    if (taker.isWithin(node) || node.isWithin(taker)) return true;
    if (!taker.touchThrough) return false;
  }
  return false;
}

/** A place where a finger touches the node, as near to its middle as can be. None if others take every touch. */
export const touchPlace = (node: Node): Point | undefined =>
  placesOn(node).find(place => onScreen(place) && reaches(node, place));

/** Whether a node can be seen, or can be scrolled into sight. */
export function isInReach(node: Node): boolean {
  const view = node.closest<ScrollView | doubleFingerScaleCtl>(ScrollView, doubleFingerScaleCtl);
  return view !== undefined || placesOn(node).some(inLevel);
}

/** Whether other things take every touch on a node that can be seen. */
export const isCovered = (node: Node): boolean =>
  !node.closest(ScrollView) && placesOn(node).some(inLevel) && touchPlace(node) === undefined;
