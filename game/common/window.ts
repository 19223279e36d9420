// What players see through the window of their device. A level is as wide as a phone: on a wider screen it lies in the middle,
// between two wings. Places are on the screen.

import { type Box, boxHolds, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { DESIGN, stage } from '../../engine/stage.ts';

/** How much longer than 16:9 a screen must be to have notches and rounded corners. */
const LONGER = 0.1;
export const isLongScreen = (): boolean => stage.height / stage.width - 16 / 9 > LONGER;
/** Room that screens keep free for them there, in units. */
export const [NOTCH, CORNER] = [40, 20];

/** Whoever comes in from beside a level, or leaves it, goes so far on any screen. */
export const LEVEL_WIDTH = DESIGN.width;

/** Where the level lies. */
export const levelBox = (): Box => ({
  x: (stage.width - LEVEL_WIDTH) / 2,
  y: 0,
  width: LEVEL_WIDTH,
  height: stage.height,
});

const within = (least: number, value: number, most: number) => Math.max(least, Math.min(value, most));

/** The same place, or the nearest one so far from the level's edges. */
export function insideLevel({ x, y }: Point, beside = 0, below = beside): Point {
  const level = levelBox();
  return {
    x: within(level.x + beside, x, level.x + level.width - beside),
    y: within(below, y, level.height - below),
  };
}

/** A finger that has left the level, and is at its edge since then: nobody is there. */
export const isBeside = (finger: Point): boolean => finger.x !== insideLevel(finger, 1).x;

/** The game's own buttons lie over every level, in columns beside the task: so far from its middle, and so far down. */
const BUTTONS = { beside: 251, left: 266, right: 394 } as const;
/** The task ends so far below the top. */
const TASK = 217;

export function buttonColumns(): readonly [left: Box, right: Box] {
  const { x, width: all, height: top } = levelBox();
  const width = all / 2 - BUTTONS.beside;
  const notch = isLongScreen() ? NOTCH : 0;
  const [left, right] = [BUTTONS.left + notch, BUTTONS.right + notch];
  return [
    { x, y: top - left, width, height: left },
    { x: x + all - width, y: top - right, width, height: right },
  ];
}

/** Between the middle of a thing and the edge of the level, so that a thumb can take it. */
const THUMB = 35;

/** A thing that may lie anywhere comes back to where a finger can take it again: into the level, and out from under its buttons. */
export function bringIntoReach(thing: Node): void {
  const { x, y } = thing.worldMiddle;
  const to = insideLevel({ x, y }, THUMB);
  to.y = Math.min(to.y, stage.height - TASK - (isLongScreen() ? NOTCH : 0));
  const [left, right] = buttonColumns();
  for (const [column, aside] of [
    [left, left.x + left.width],
    [right, right.x],
  ] as const) {
    if (!boxHolds(column, to)) continue;
    if (to.y - column.y < Math.abs(to.x - aside)) to.y = column.y;
    else to.x = aside;
  }
  const { worldPosition } = thing;
  if (to.x !== x || to.y !== y) thing.worldPosition = { x: worldPosition.x + to.x - x, y: worldPosition.y + to.y - y };
}
