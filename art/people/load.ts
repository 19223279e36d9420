// What somebody holds and wears while he does something: arms and legs move accordingly.
import { SIDES, type Side } from './body.ts';
import { isGesture, isJoint } from './gestures.ts';
import { type MotionName, WITH_LEFT } from './motions.ts';
import type { Act, Layer, Recipe } from './recipe.ts';

/** Whether a slot is seen while somebody does that. */
const isSeen = ({ shows = [], hides = [] }: Act, name: string, { hidden }: Layer) =>
  (!hidden || shows.includes(name)) && !hides.includes(name);

/** What an act finds on somebody that leaves his limbs less free. */
export interface Load {
  /** The hands that hold something. */
  readonly hands: readonly Side[];
  /** The hand for his own face: it holds nothing, nor will it, unless the other one does so now. */
  readonly free?: Side;
  /** The hands that hold, now or later, what would hide the chest and more. */
  readonly large: readonly Side[];
  /** Something that takes both arms. */
  readonly isCarrying: boolean;
  /** Something large on the chest: the arms go round it. */
  readonly isHugged: boolean;
  /** The hands that say something, and are lifted for it. */
  readonly lifted: readonly Side[];
  /** Both hands do something together. */
  readonly isJoint: boolean;
  /** A gown to the ground, under which nobody takes long steps. */
  readonly hasGown: boolean;
}
const GOWNS = /^(palace|emperor|scholar|robe|evening|princess|wedding)$/;
/** Things that take both arms; what else is on a chest is worn there. */
const CARRIED =
  /gift|package|carton|baby|^cat$|teddy|pillow|vase|laptop|computer|video-game|newspaper|picture|photo|basket|tray|dish|chicken|pizza|pomelo|melon|router|money-bag|drum|stone|television|snackBag|keyboard|steamer/i;
/** Larger things are held beside the body. */
const BEFORE_CHEST = 110;
export function loadOf(act: Act, slots: Recipe['slots']): Load {
  // What is hidden now may be in his hand when he does it.
  const all = Object.entries(slots).flatMap(([name, layer]) =>
    'icon' in layer && !act.hides?.includes(name) ? [{ ...layer, isSeen: isSeen(act, name, layer) }] : [],
  );
  const things = all.filter(thing => thing.isSeen);
  const sides = (list: typeof things) =>
    SIDES.filter(side => list.some(({ at = 'handRight' }) => at === (side === 'L' ? 'handLeft' : 'handRight')));
  const [hands, ever] = [sides(things), sides(all)];
  const isFree = (side: Side) => !ever.includes(side) || (hands.length > 0 && !hands.includes(side));
  return {
    hands,
    free: (['R', 'L'] as const).find(isFree),
    large: sides(all.filter(({ size = 0 }) => size > BEFORE_CHEST)),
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
