// How far the player has come: a bar that fills, with its caption and the points on it.

import { drawUi } from '../art/index.ts';
import type { Item } from '../game/common/scene.ts';
import { group, picture, type Thing, window, words } from './scene.ts';

const BAR = [400, 30] as const;
const white = { letters: 26, color: '#ffffff', rim: '#4a3558' };

/** Its fill is as wide as "progressMask", which the level stretches; "labProgress" has the points. */
export const scoreBar = (
  caption = '完成度：',
  at: readonly [x: number, y: number] = [0, 404],
): Thing<{ readonly progressMask: Item; readonly labProgress: Item }> =>
  group(
    {
      track: picture(drawUi('track', BAR[0] + 10, BAR[1] + 10)),
      progressMask: window(
        BAR,
        { fill: picture(drawUi('fill', 'video', ...BAR), { at: [BAR[0] / 2, 0] }) },
        { at: [-BAR[0] / 2, 0], anchor: [0, 0.5] },
      ),
      caption: words(caption, white, { at: [-130, 1], size: [110, 34] }),
      labProgress: words('', white, { at: [60, 1], size: [200, 34] }),
    },
    { at },
  );
