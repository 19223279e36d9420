// The frame that every level has around its scene: the plate with its task, and the two marks.

import { drawUi } from '../../art/index.ts';
import type { Items } from '../../game/common/scene.ts';
import { atEdges } from './interface.ts';
import { area, component, type LevelScene, picture, words } from './scene.ts';

/** In the corner below the people: the last picture is the joke, and so is what is written under it. */
const MARK = { at: [285, -585], has: [component('Sprite')] } as const;
const SIZE = [150, 150] as const;

/** The task stands below the host's own buttons and between those at the sides, on phones of any length. */
export const frameOfLevel = ({ title }: LevelScene): Items => ({
  titlePlate: picture(drawUi('messageBox', 490, 84), { at: [0, 477], has: atEdges({ top: 148 }) }),
  title: words(title, { letters: 38 }, { at: [0, 481], size: [440, 60], has: atEdges({ top: 156 }) }),
  cw: area(SIZE, MARK),
  dg: area(SIZE, MARK),
});
