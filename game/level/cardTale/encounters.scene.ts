// Somebody meets one person after the other, each in another place. What a person does with the card "sock", his acts "at_sock"
// tell, and what he has of it the slot "after_sock".

import { type Actor, backdrop, figure, group, picture, type Thing } from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';

/** He gets it with the card that this slot is called after. */
export const inHand = (icon: string, size = 110) => ({ icon, at: 'handLeft', size, hidden: true }) as const;

/** The place of a step, with what stands there behind the person. */
export const encounter = (
  step: number,
  place: Parameters<typeof backdrop>,
  who: Actor,
  things: Items = {},
  at: readonly [x: number, y: number] = [170, -400],
  scale = 0.98,
): Thing =>
  group(
    {
      [`place${step}`]: picture(backdrop(...place)),
      ...things,
      [`person${step}`]: figure(who, { at, scale }),
    },
    { hidden: step > 1 },
  );
