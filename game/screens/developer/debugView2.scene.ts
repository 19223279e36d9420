// A line about the game, for those who know how to ask for it.

import { drawUi, UI } from '../../../art/index.ts';
import { component, group, picture, words } from '../../../workshop/kit/scene.ts';

export default group(
  {
    plate: picture(drawUi('toast', 680, 160), { at: [0, 0], opacity: 230 }),
    lbContent: words('', { letters: 28, color: UI.paper }, { at: [0, 0], size: [640, 120] }),
  },
  { size: [750, 1334], has: [component('debugNode2')] },
);
