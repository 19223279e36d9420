// What stands before all scenes: the template of notices, the sign of waiting, and the sign of videos.

import { dot, rect } from '../art/draw.ts';
import { drawing, drawUi } from '../art/index.ts';
import { component, group, picture, type Thing, words } from '../workshop/scene.ts';

const white = drawing(() => dot(0, 0, 11, '#ffffff'));
const hopping = (x: number) => picture(white, { at: [x, 0] });

/** `path` is where it stands in its prefab. */
export const persistRoot = (path: string): Thing =>
  group(
    {
      tipsNode: group({
        bg_tip: picture(drawUi('toast'), { at: [0, 0] }, { lbTips: words('', { color: '#ffffff' }) }),
      }),
      busyNode: picture(
        drawUi('toast', 180, 84),
        { at: [0, 0], hidden: true },
        { left: hopping(-44), middle: hopping(0), right: hopping(44) },
      ),
      videoIcon: picture(drawUi('mark', 'play', 'video', 24), { at: [0, 0], hidden: true }),
    },
    {
      has: [
        component('myPersistRootNode', {
          tipsNode: { node: `${path}/tipsNode` },
          busyNode: { node: `${path}/busyNode` },
          videoIcon: { node: `${path}/videoIcon` },
        }),
      ],
    },
  );

/** One colour, larger than any window. */
export const ground = (colour: string): Thing => {
  const plain = drawing(
    () => rect(0, 0, 12, 12, colour),
    () => ({ x: 0, y: 0, width: 12, height: 12 }),
  );
  const insets = { left: 4, right: 4, top: 4, bottom: 4 }; // stretched edges would fade
  return picture({ ...plain, insets }, { at: [0, 0], size: [2400, 1800] });
};
