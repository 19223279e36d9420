// Things whose names say how they are touched: "move4" is carried, "LSlide2" swiped to the left, "click1", "doubleClick5" and
// "longClick3" are tapped, tapped twice and held.

import { Node } from '../../engine/node.ts';
import { TAP_REACH, type Way } from './gestures.ts';
import type { Use } from './uses.ts';

/** The first letter of a "Slide" says which way it goes. */
const SLIDES: Readonly<Record<string, Way>> = {
  U: 'up',
  D: 'down',
  L: 'left',
  R: 'right',
  H: 'sideways',
  V: 'up',
  A: 'any',
};

export const isCarriedByName = (name: string): boolean => name.includes('move') && !name.includes('Slide');

/** The gesture that a thing's name tells. Things to hold are held for so many `seconds`. */
export function gestureByName(name: string, seconds: number): Use<never> {
  if (name.includes('Slide')) return { swipe: SLIDES[name[0]!]! };
  if (name.includes('doubleClick')) return { doubleTap: name };
  return name.includes('longClick') ? { hold: seconds } : { tap: TAP_REACH };
}

/** Marks a thing as one to carry or to touch. False where its name tells neither. */
export function markByName(thing: Node, isCarried = isCarriedByName(thing.name)): boolean {
  if (!isCarried && !/Slide|click|Click/.test(thing.name)) return false;
  thing.add(new Node(isCarried ? 'move' : 'click'));
  return true;
}
