// A gallery over a room, for whoever waits for his turn.

import { rect } from '../../../art/draw.ts';
import { drawing } from '../../../art/index.ts';

/** Its floor is 110 above its middle. */
export const gallery = drawing(
  () =>
    [20, 700].map(x => rect(x, 90, 30, 330, '#b0784e')).join('') +
    [0, 150, 300, 450, 600, 738].map(x => rect(x, 0, 12, 90, '#c98f62')).join('') +
    rect(0, 0, 750, 12, '#c98f62', 6) +
    rect(0, 84, 750, 30, '#b0784e'),
  () => ({ x: 0, y: 0, width: 750, height: 420 }),
);
