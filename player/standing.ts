// Finds people who stand in the air.

import { type Box, boxHolds, type Point } from '../engine/geometry.ts';
import { isInWindow } from '../engine/mask.ts';
import type { Node } from '../engine/node.ts';
import { Skeleton } from '../engine/skeleton.ts';
import { Sprite } from '../engine/sprite.ts';
import { NodeAnimation } from '../game/common/component/NodeAnimation.ts';
import { Ground } from '../game/stagecraft/Ground.ts';
import { isWorn } from '../game/stagecraft/Likeness.ts';
import { recipes } from '../workshop/quick.ts';
import { isInSight } from './layers.ts';
import { onScreen } from './sight.ts';

const ON_FEET = ['stand', 'tied', 'crouch', 'kneel'];
const FLYING = ['ghost', 'bird', 'fish', 'turtle'];
const IN_THE_AIR = ['climb', 'dangle', 'float', 'haunt', 'fall', 'flung', 'jump', 'hop'];
/** Nobody sees it when a person stands so little above the ground, or beside an edge. */
const [LITTLE, EDGE] = [33, 24];

/** Whether a figure stands on its feet in its animation of now. */
function isOnFeet(figure: Skeleton): boolean {
  const page = figure.pose()?.slots.find(slot => slot.shape?.region)?.shape?.region?.page;
  const made = page && recipes.get(page);
  if (made?.kind !== 'figure' || 'things' in made.recipe) return false;
  const { kind = '', pose } = made.recipe.body as { readonly kind?: string; readonly pose?: string };
  const act = made.recipe.animations[figure.current?.name ?? ''];
  return (
    ON_FEET.includes(act?.pose ?? pose ?? 'stand') && !FLYING.includes(kind) && !IN_THE_AIR.includes(act?.motion ?? '')
  );
}

const hasEdgeAt = ({ x, y, width, height }: Box, foot: Point) =>
  foot.x > x && foot.x < x + width && Math.abs(y + height - foot.y) < EDGE;

/** People who stand before a wall or in the sky, with nothing under their feet. */
export function afloat(level: Node, nodes: readonly Node[]): Node[] {
  const drawn = nodes.filter(
    node => node.live && !isWorn(node) && (node.get(Sprite)?.frame || node.get(Skeleton)?.data),
  );
  const things = drawn.filter(node => !node.get(Skeleton) && node.name !== 'groundShadow');
  return drawn.filter((node, i) => {
    const figure = node.get(Skeleton);
    const foot = node.worldPosition;
    if (!figure || node.opacity < 255 || node.get(NodeAnimation) || !onScreen(foot) || !isOnFeet(figure)) return false;
    const below = { x: foot.x, y: foot.y - 6 };
    const under = things.filter(thing => boxHolds(thing.worldBox(), below) && isInWindow(thing, below));
    const behind = under.findLast(thing => drawn.indexOf(thing) < i);
    const ground = behind?.get(Ground);
    if (!ground || under.some(thing => thing.isWithin(node)) || !isInWindow(node, foot)) return false;
    if ([LITTLE, LITTLE / 2, 0].some(low => ground.carries(behind!.toLocal({ x: foot.x, y: foot.y - low }))))
      return false;
    if (things.some(thing => hasEdgeAt(thing.worldBox(), foot))) return false;
    const hidden = drawn.slice(i + 1).some(other => !other.isWithin(node) && boxHolds(other.worldBox(), foot));
    return !hidden && isInSight(node, { x: foot.x, y: foot.y + 10 }, level);
  });
}
