// What fingers do to things, and the small hand that shows it.

import { assets } from '../../engine/assets.ts';
import { middleOf, type Point } from '../../engine/geometry.ts';
import { Node } from '../../engine/node.ts';
import { Sprite } from '../../engine/sprite.ts';
import { tween } from '../../engine/tween.ts';

export type Way = 'up' | 'down' | 'left' | 'right' | 'sideways' | 'any';

/** How far a finger went in a direction. */
export const WAYS: Readonly<Record<Way, (moved: Point) => number>> = {
  up: ({ y }) => y,
  down: ({ y }) => -y,
  left: ({ x }) => -x,
  right: ({ x }) => x,
  sideways: ({ x }) => Math.abs(x),
  any: ({ x, y }) => Math.hypot(x, y),
};

export type Gesture = 'tap' | 'double' | 'hold' | 'carry' | Way;

/** Which way a thing gives. */
export const PULLS: Readonly<Record<Way, Point>> = {
  up: { x: 0, y: 1 },
  down: { x: 0, y: -1 },
  left: { x: -1, y: 0 },
  right: { x: 1, y: 0 },
  sideways: { x: -1, y: 0 },
  any: { x: 0, y: 1 },
};

export const middleOn = (node: Node) => node.toWorld(middleOf(node.box));

const HAND_PICTURE = 'resources/vulko_qiv/level/tip_hand.png';
const HAND_SIZE = 120;
/** From the tip of its finger to its middle. */
const REACH = { x: 26, y: -52 };
const SWIPE = 130;
const PRESS_SECONDS = 0.16;

/** A hand does it at a place on the screen, or carries from there to another one, so many times. It goes by itself. */
export function showHand(layer: Node, gesture: Gesture, at: Point, to?: Point, times = 1): Node {
  const start = layer.toLocal(at);
  const home = { x: start.x + REACH.x, y: start.y + REACH.y };
  const hand = layer.add(new Node('tipHand'), home);
  Object.assign(hand, { width: HAND_SIZE, height: HAND_SIZE, zIndex: 9999, opacity: 0 });
  const picture = hand.put(new Sprite());
  assets.texture(HAND_PICTURE).then(
    texture => void (picture.frame = { texture }),
    error => console.warn('the guiding hand is not to be seen:', error),
  );
  const move = tween(hand).to(0.2, { opacity: 255 });
  const press = (seconds = 0) => move.to(PRESS_SECONDS, { scaleX: 0.82, scaleY: 0.82 }).wait(seconds);
  const lift = () => move.to(PRESS_SECONDS, { scaleX: 1, scaleY: 1 });
  for (let i = 0; i < times; i++) {
    press(gesture === 'hold' ? 1.2 : 0);
    if (gesture === 'double') {
      lift();
      press();
    }
    if (gesture === 'carry' || gesture in PULLS) {
      const pull = gesture === 'carry' ? { x: 0, y: 0.5 } : PULLS[gesture as Way];
      const goal = to ? layer.toLocal(to) : { x: start.x + pull.x * SWIPE, y: start.y + pull.y * SWIPE };
      move.to(to ? 0.9 : 0.5, { x: goal.x + REACH.x, y: goal.y + REACH.y }, 'sineInOut');
    }
    lift().wait(0.25);
    if (i < times - 1) move.set(home);
  }
  move
    .to(0.2, { opacity: 0 })
    .call(() => hand.destroy())
    .start();
  return hand;
}
