// A button under each of two people. A tap picks one of them; where both are meant, one button is dragged onto the other.

import type { Node } from '../../engine/node.ts';
import { tween } from '../../engine/tween.ts';
import type { Handling } from './uses.ts';

const choice = { stays: true, unchecked: true } as const;
const LEAN_SECONDS = 0.25;
const TOUCH_SECONDS = 0.5;
const REST_SECONDS = 1;
/** They leave a gap: a tap between them is meant for neither. */
const NEAR = 0.66;
/** Where two buttons can be joined, one that was pushed further than this is not tapped. */
const STILL = 10;

export const verdictButton = <Name extends string>(
  button: Node,
  other: Name,
  areBothMeant: () => boolean,
  pick: () => void,
  join: () => void,
): Handling<Name> => ({
  uses: [
    { onto: other, beyond: STILL, ...choice, when: areBothMeant, does: join },
    { tap: areBothMeant() ? STILL : 30, ...choice, does: pick },
  ],
  lifted: () => button.stopTweens(),
  follows: by => (areBothMeant() ? by : { x: 0, y: 0 }),
});
export const jointButton = <Name extends string>(pick: () => void): Handling<Name> => ({
  tap: 30,
  ...choice,
  does: pick,
});

/** The buttons run to each other, over and over: so players see that they can be joined. */
export function lean(...buttons: readonly Node[]): void {
  for (const button of buttons) {
    const { x } = button;
    const nearer = () => {
      if (!button.active) return;
      tween(button)
        .to(LEAN_SECONDS, { x: x * NEAR }, 'backOut')
        .wait(TOUCH_SECONDS)
        .to(LEAN_SECONDS, { x }, 'sineInOut')
        .wait(REST_SECONDS)
        .call(nearer)
        .start();
    };
    nearer();
  }
}
