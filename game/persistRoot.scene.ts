// What stands before all scenes: the template of notices, the sign of waiting, and the sign of videos.

import { drawUi } from '../art/index.ts';
import { component, group, picture, type Thing, words } from '../workshop/scene.ts';

const dot = (x: number) => picture(drawUi('badge', 12), { at: [x, 0] });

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
        { left: dot(-44), middle: dot(0), right: dot(44) },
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
