// How visitors walk, where a scene has them come one by one, stand in a queue, or along a road.

import { distance, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { tween } from '../../engine/tween.ts';
import type { Visits } from './deeds.ts';

const ROAD_SECONDS = 1;

/** Turns a spot of the scene into a position for a visitor, whose parent may be a road or a crowd. */
export const placeOn = (game: Node, [x, y]: NonNullable<Visits['to']>, visitor: Node): Point =>
  visitor.parent!.toLocal(game.toWorld({ x, y }));

/** Moves a visitor. If he has the animation "zou", he walks. */
export async function walk(visitor: Node, to: Partial<Node>, idle: string): Promise<void> {
  const figure = visitor.get(Skeleton);
  const walks = figure?.animations.includes('zou');
  if (walks) figure!.play('zou');
  await tween(visitor)
    .to(walks ? 0.8 : 0.4, to, 'sineInOut')
    .start()
    .done();
  if (walks && figure!.current?.name === 'zou') figure!.play(idle);
}

/** Everybody in the queue takes the place of the one before him. */
export async function moveUp(waiting: readonly Node[], places: readonly Point[], idle: string): Promise<void> {
  const late = waiting.flatMap((one, i) =>
    places[i] && distance(one.position, places[i]) > 1 ? [[one, places[i]] as const] : [],
  );
  await Promise.all(late.map(([one, place]) => walk(one, place, idle)));
}

/** The road slides until the visitor is there, or until his place fills the screen. */
export async function slideTo(road: Node, visitor: Node, there?: Point): Promise<void> {
  const to = there
    ? { x: road.x + there.x - visitor.x, y: road.y + there.y - visitor.y }
    : { x: -road.child(`place${visitor.siblingIndex + 1}`)!.x };
  await tween(road).to(ROAD_SECONDS, to, 'sineInOut').start().done();
}
