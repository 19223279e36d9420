// Ghosts who stand in a row, one behind the other.

import { component, group, picture, standee } from '../../../workshop/kit/index.ts';
import type { Item } from '../../common/scene.ts';

type Ghost = Parameters<typeof standee>[0];

/** Those behind the first one, who stands at that place. They get smaller; the last part is next. */
export const rowBehind = (
  ghost: Ghost,
  count: number,
  [x, y]: readonly [number, number],
  scale: number,
  apart = 27,
): Item =>
  group(
    Object.fromEntries(
      Array.from({ length: count }, (_, i) => {
        const back = count - i;
        return [
          `hou${back}`,
          picture(standee(ghost, scale * 0.95 ** back), {
            stands: [x + back * apart, y + back * 16],
            has: [component('NodeAnimation', { motion: 'float', size: 6, seconds: 1.6 + (i % 3) * 0.3 })],
          }),
        ];
      }),
    ),
  );
