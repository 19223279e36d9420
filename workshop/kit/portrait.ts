// Heads in round frames: for cards, charts and lists of people.

import { dot, group } from '../../art/draw.ts';
import { ANIMALS, type AnimalBody, drawAnimal, drawCharacter, drawing, type Recipe } from '../../art/index.ts';
import { type Art, shadowless } from './art.ts';
import { type Actor, drawActor, figureBox } from './figure.ts';

const FRAME = 100;
const GROUND = 560;
/** From the top of the hair to the middle of the face, and how much of the figure the frame holds. */
const FACE = 92;
const SEEN = 246;
/** Of a wide head, such as a snake's, more has to be seen. */
const seenOf = (who: Actor) => {
  const kind = 'body' in who ? (who.body.kind ?? '') : '';
  const { head } = ((ANIMALS as Record<string, unknown>)[kind] ?? {}) as { readonly head?: string };
  return head === 'wide' ? SEEN * 1.15 : SEEN;
};
const round = '<clipPath id="round"><circle r="46"/></clipPath>';

/** Somebody's head, 100 × 100 around its middle. It is a sign and throws no shadow. */
export const portrait = (who: Actor, behind = '#ffe7a8'): Art =>
  shadowless(
    drawing(
      () => {
        const scale = FRAME / seenOf(who);
        const face = GROUND - figureBox(who).height + FACE;
        const head = group(`scale(${scale}) translate(0 ${-face})`, drawActor(who));
        return `${dot(0, 0, 50, '#ffffff')}${dot(0, 0, 46, behind)}${round}<g clip-path="url(#round)">${head}</g>`;
      },
      () => ({ x: -50, y: -50, width: FRAME, height: FRAME }),
    ),
  );

/** Somebody from head to foot: for cards with clothes. */
export const fullLength = (who: Actor): Art =>
  drawing(
    () => drawActor(who),
    () => {
      const { width, height } = figureBox(who);
      return { x: -width / 2, y: GROUND - height, width, height: height + 12 };
    },
  );

/** Somebody without some of his slots, whatever he is. */
const without = (who: Actor, hide: readonly string[]) => {
  const kind = 'body' in who ? (who.body.kind ?? '') : '';
  return kind in ANIMALS
    ? drawAnimal(who as Recipe<string, string, AnimalBody>, { hide })
    : drawCharacter(who as Recipe, { hide });
};
/** Only the head, as cut out of a photo. */
export const headOf = (who: Actor): Art => drawing(() => without(who, ['body', 'clothes', 'shoes']));
/** The rest of the photo: from the neck down. Its upper edge is where the head belongs. */
export const bustOf = (who: Actor): Art => drawing(() => without(who, ['head', 'hair', 'face']));
