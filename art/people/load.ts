// What somebody holds and wears while he does something: arms and legs move accordingly.
import { isGesture, isJoint } from './gestures.ts';
import { type MotionName, WITH_LEFT } from './motions.ts';
import type { Act, Layer, Recipe } from './recipe.ts';

/** Whether a slot is seen while somebody does that. */
const isSeen = ({ shows = [], hides = [] }: Act, name: string, { hidden }: Layer) =>
  (!hidden || shows.includes(name)) && !hides.includes(name);

/** What an act finds on somebody that leaves his limbs less free. */
export interface Load {
  /** The hands that hold something. */
  readonly hands: readonly ('L' | 'R')[];
  /** Something that takes both arms. */
  readonly isCarrying: boolean;
  /** Something large on the chest: the arms go round it. */
  readonly isHugged: boolean;
  /** The hands that say something, and are lifted for it. */
  readonly lifted: readonly ('L' | 'R')[];
  /** Both hands do something together. */
  readonly isJoint: boolean;
  /** A gown to the ground, under which nobody takes long steps. */
  readonly hasGown: boolean;
}
const GOWNS = /^(palace|emperor|scholar|robe|evening|princess|wedding)$/;
/** Things that take both arms; what else is on a chest is worn there. */
const CARRIED =
  /gift|package|carton|baby|^cat$|teddy|pillow|vase|laptop|computer|video-game|newspaper|picture|photo|basket|tray|dish|chicken|pizza|pomelo|melon|router|money-bag|drum|stone|television|snackBag|keyboard|steamer/i;
export function loadOf(act: Act, slots: Recipe['slots']): Load {
  const things = Object.entries(slots).flatMap(([name, layer]) =>
    'icon' in layer && isSeen(act, name, layer) ? [layer] : [],
  );
  const sides = (list: typeof things) =>
    (['L', 'R'] as const).filter(side =>
      list.some(({ at = 'handRight' }) => at === (side === 'L' ? 'handLeft' : 'handRight')),
    );
  return {
    hands: sides(things),
    lifted: sides(things.filter(({ icon }) => isGesture(icon) && icon !== 'handshake')),
    hasGown: Object.entries(slots).some(([name, l]) => 'wear' in l && GOWNS.test(l.wear) && isSeen(act, name, l)),
    isHugged: things.some(({ at, size = 0 }) => at === 'chest' && size >= 70),
    isJoint: things.some(({ icon }) => isJoint(icon)),
    isCarrying: things.some(({ at, icon, size = 0 }) => at === 'chest' && size >= 90 && CARRIED.test(`${icon}`)),
  };
}

/**
 * Whoever hugs a thing means nobody else. What only the left hand holds is given, or drunk, with that one; but a bowl is held in
 * the left hand and eaten from with the right one.
 */
export function motionOf(act: Act, slots: Recipe['slots']): MotionName {
  const { motion = 'idle' } = act;
  if (motion === 'hug') return loadOf(act, slots).isHugged ? 'hugSelf' : motion;
  const left = motion === 'eat' ? undefined : WITH_LEFT[motion];
  return left && loadOf(act, slots).hands.join() === 'L' ? left : motion;
}

/** The telephone of whoever phones and has none among his slots. */
export const PHONE = 'own phone';
export const phone: Layer = { icon: 'mobile-phone', at: 'handRight', size: 74, dx: 8, hidden: true };
export const lacksPhone = (act: Act, slots: Recipe['slots']): boolean =>
  act.motion === 'phone' &&
  !loadOf(act, slots).hands.includes('R') &&
  !Object.values(slots).some(layer => 'icon' in layer && /phone/i.test(`${layer.icon}`));
