import type { Node } from '../../engine/node.ts';
import { tween } from '../../engine/tween.ts';

const REACH = 130;

/** A hand moves to and fro, until somebody hides it. */
export function waveHand(hand: Node, axis: 'x' | 'y' = 'x'): void {
  const home = hand[axis];
  hand.active = true;
  tween(hand)
    .to(0.7, { [axis]: home + REACH }, 'sineInOut')
    .to(0.7, { [axis]: home - REACH }, 'sineInOut')
    .forever()
    .start();
}
