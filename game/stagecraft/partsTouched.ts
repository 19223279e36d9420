// Finds the place that is meant where a finger is beside it, though on the same picture: scenes mark a jacket or a head with a box,
// and players touch the sleeve, or the hair.

import { type Box, type Point, union } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { isSeen, pictureAt } from './shapes.ts';
import { shareUnder, wholeHeadOf } from './sights.ts';

/** A place stands for a picture if it covers so much of it. */
const STANDS_FOR = 0.45;
/** Skin is no thing of its own. */
const SKIN = 'body';

/** What is drawn at a point: a picture, or a part of a figure, and where it is seen as a whole. */
interface Drawn {
  readonly node: Node;
  readonly part: string;
  readonly isOnHead: boolean;
  readonly box: Box | undefined;
}
function drawnAt(at: Point, scene: Node): Drawn | undefined {
  const node = pictureAt(at, scene);
  const figure = node?.get(Skeleton);
  if (!node || !figure) return node && { node, part: '', isOnHead: false, box: node.worldBox() };
  const slot = figure.slotAt(node.toLocal(at))!;
  const alike = figure.pose()!.slots.filter(one => one.name === slot.name && one.shape && figure.alphaOf(one) > 0);
  const boxes = alike.map(one => figure.worldBoxOf(one));
  return { node, part: slot.name, isOnHead: slot.bone.isHead, box: boxes.reduce(union) };
}

/** The only one of these places that stands for the picture under the finger, or for the head that it is on. */
export function placeOnPicture(at: Point, places: readonly Node[], scene: Node): Node | undefined {
  const touched = drawnAt(at, scene);
  if (!touched?.box || touched.part === SKIN) return undefined;
  const there = places.flatMap(place => {
    const drawn = isSeen(place) ? undefined : drawnAt(place.worldMiddle, scene);
    return drawn?.node === touched.node ? [{ place, drawn }] : [];
  });
  const standsFor = (box: Box | undefined) => (one: { readonly place: Node }) =>
    box !== undefined && shareUnder(box, one.place.worldBox()) > STANDS_FOR;
  const same = there.filter(({ drawn }) => drawn.part === touched.part);
  if (same.length > 0) return same.length === 1 ? same.find(standsFor(touched.box))?.place : undefined;
  const figure = touched.node.get(Skeleton);
  const onHead = touched.isOnHead ? there.filter(({ drawn }) => drawn.isOnHead) : [];
  return figure && onHead.length === 1 ? onHead.find(standsFor(wholeHeadOf(figure)))?.place : undefined;
}
