// Hands that say something: the icon set has them in yellow, and here they belong to people.
import { dark, flip, group, type Hex, line, rect, type Svg } from '../draw.ts';
import { type Drawing, drawing } from '../things/drawing.ts';
import { icon } from '../things/icons.ts';
import { SKINS } from './body.ts';
import { type Colour, colour } from './garments.ts';

const SHADES: readonly (readonly [shade: number, was: RegExp])[] = [
  [0, /#(ffc83d|ffd7c2)/gi],
  [0.1, /#(f59f00|f4c6ad)/gi],
  [0.2, /#(d67d00|f1b99b|f3c07b)/gi],
];
const HANDS =
  /^(icon:)?(?!draw:|face|person|man|woman|hand(bag|-mirror)|.*(fan|cuffs|kerchief|handle)).*(hands?|handshake|thumbs|fist|fingers?)\b/;

/** Whether a thing that somebody holds is a hand, and so his own. */
export const isGesture = (what: string | Drawing): what is string => typeof what === 'string' && HANDS.test(what);

/** What two hands do together before the chest. */
export const isJoint = (what: string | Drawing) =>
  isGesture(what) && /heart|folded|clapping|open-hands|together/.test(what);

/** A hand from the icon set in the colour of somebody's skin. */
export const gesture = (name: string, x: number, y: number, size: number, skin: Hex): Svg =>
  SHADES.reduce((svg, [shade, was]) => svg.replace(was, dark(skin, shade)), icon(name, x, y, size));

const [HAND, WIDTH, LENGTH] = [60, 20, 110];
/** The hand of somebody who stands behind another one, with the arm that it belongs to. */
export const armWith = (name: string, { sleeve, skin = SKINS.light }: { sleeve?: Colour; skin?: Hex } = {}): Drawing =>
  drawing(
    () =>
      rect(-WIDTH / 2, HAND - 12, WIDTH, LENGTH, skin, 8) +
      (sleeve ? rect(-WIDTH / 2 - 4, HAND + 22, WIDTH + 8, LENGTH - 30, colour(sleeve), 6) : '') +
      gesture(name, -HAND / 2, 0, HAND, skin),
  );

/** Two people hand in hand: what is seen of their arms, in the colours of their sleeves. */
export const handInHand = (left?: Colour, right?: Colour, skin: Hex = SKINS.light): Drawing =>
  drawing(() => {
    const arm = (side: number, sleeve?: Colour) =>
      line(flip('70,-44 12,0', side), skin, 20) + (sleeve ? line(flip('72,-46 46,-26', side), colour(sleeve), 28) : '');
    return arm(-1, left) + arm(1, right) + gesture('handshake', -28, -26, 56, skin);
  });
/** A hand on something that has its own colour: a dark rim sets it off. */
export const rimmed = (name: string, x: number, y: number, size: number, skin: Hex): Svg => {
  const rim = gesture(name, x, y, size, skin).replace(/#[0-9a-f]{6}/gi, dark(skin, 0.34));
  const [cx, cy] = [x + size / 2, y + size / 2];
  return group(`translate(${cx} ${cy}) scale(1.1) translate(${-cx} ${-cy})`, rim) + gesture(name, x, y, size, skin);
};
