// Heads in round frames: for cards, charts and lists of people.

import { dot, group } from '../../art/draw.ts';
import { drawing } from '../../art/index.ts';
import type { Art } from './art.ts';
import { type Actor, drawActor, figureBox } from './figure.ts';

const FRAME = 100;
const GROUND = 560;
/** From the top of the hair to the middle of the face, and how much of the figure the frame holds. */
const FACE = 92;
const SEEN = 246;
const round = '<clipPath id="round"><circle r="46"/></clipPath>';

/** Somebody's head, 100 × 100 around its middle. */
export const portrait = (who: Actor, behind = '#ffe7a8'): Art =>
  drawing(
    () => {
      const scale = FRAME / SEEN;
      const face = GROUND - figureBox(who).height + FACE;
      const head = group(`scale(${scale}) translate(0 ${-face})`, drawActor(who));
      return `${dot(0, 0, 50, '#ffffff')}${dot(0, 0, 46, behind)}${round}<g clip-path="url(#round)">${head}</g>`;
    },
    () => ({ x: -50, y: -50, width: FRAME, height: FRAME }),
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
