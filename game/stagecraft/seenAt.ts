// Tells what is seen at a place on the screen, such as under a finger. What hears a finger there is for `takersAt` to tell, and
// whether it is within a place for `isAt`.

import type { Slot } from '../../engine/figure/slot.ts';
import type { Point } from '../../engine/geometry.ts';
import { Mask } from '../../engine/mask.ts';
import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { Sprite } from '../../engine/sprite.ts';
import { SHADOW } from './Ground.ts';

/** Larger pictures are the ground on which things stand. */
export const GROUND = 560;
export const isGround = (node: Node): boolean => node.width * Math.abs(node.worldMatrix[0]) >= GROUND;

/** A picture or a figure at a place. */
export interface Seen {
  readonly node: Node;
  /** The part of a figure that is drawn there. */
  readonly slot?: Slot;
  /** A pane that one looks through, or a figure of whom nothing is drawn there: meant only if nothing else is. */
  readonly isNear?: true;
}

/** Pictures that are less opaque are panes, or on their way. */
const CLEAR = 128;

/** All that is seen at a place, topmost first, behind the thing in the hand. */
export function seenAt(scene: Node, at: Point, inHand?: Node): readonly Seen[] {
  const drawn: Seen[] = [];
  const near: Seen[] = [];
  const look = (node: Node) => {
    const isSeen = node.live && node.opacity > 0 && node !== inHand && node.name !== SHADOW;
    if (!isSeen || node.get(Mask)?.cuts(at)) return;
    const { layers } = node;
    for (let i = layers.length - 1; i >= 0; i--) look(layers[i]!);
    const figure = node.get(Skeleton);
    const slot = figure?.slotAt(node.toLocal(at));
    if (slot) drawn.push({ node, slot });
    else if (!(figure || node.get(Sprite)?.frame) || !node.holds(at)) return;
    else if (figure || node.opacity < CLEAR) near.push({ node, isNear: true });
    else drawn.push({ node });
  };
  look(scene);
  return drawn.every(({ node }) => isGround(node)) ? [...near, ...drawn] : drawn;
}

/** The topmost picture or figure that is drawn at a place. */
export const drawnAt = (scene: Node, at: Point, inHand?: Node): Seen | undefined =>
  seenAt(scene, at, inHand).find(({ isNear }) => !isNear);

export const hasHead = ({ data }: Skeleton) => data?.bones.some(({ name }) => name === 'head') ?? false;
export const isPerson = ({ node }: Seen): boolean => {
  const figure = node.get(Skeleton);
  return figure !== undefined && hasHead(figure);
};

/** The person or animal at a place. A table may stand before him. */
export const personAt = (scene: Node, at: Point, inHand?: Node): Node | undefined =>
  seenAt(scene, at, inHand).find(isPerson)?.node;
