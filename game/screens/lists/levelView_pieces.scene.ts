// Pieces that the list of levels and the popups about a level share.

import { drawUi, UI } from '../../../art/index.ts';
import { type Block, block, corners } from '../../../workshop/kit/interface.ts';
import { area, component, group, picture, words } from '../../../workshop/kit/scene.ts';

type Pair = readonly [number, number];

/** A place for a level's picture, with round corners in the colour of what is around it. It is pale until the picture comes. */
export const levelPicture = ([x, y]: Pair, [width, height]: Pair, radius: number, around: string) => ({
  waiting: picture(drawUi('toast', 90, 90), { at: [x, y], size: [width, height], opacity: 26 }),
  imgLvIcon: area([width, height], { at: [x, y], has: [component('Sprite')] }),
  corners: corners(around, radius, { at: [x, y], size: [width + 2, height + 2] }),
});

/** The level's kind of fun, in two characters. */
export const kindTag = (at: Pair) =>
  picture(
    drawUi('pill', 72, 38),
    { at },
    { lbShortName: words('', { letters: 22, color: UI.paper }, { at: [0, 0], size: [64, 32] }) },
  );

/** The level that a popup is about. */
export const levelOffer: Block = block(322, {
  level: group({
    ...levelPicture([0, 36], [524, 249], 32, UI.cream),
    kind: kindTag([-210, 126]),
    lbLevelName: words('', { letters: 40 }, { at: [0, -126], size: [520, 56] }),
  }),
});
