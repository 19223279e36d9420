// Everything in a scene can be touched, and some of it is wrong or helps: it is tapped, swiped, held, or something is
// carried there. All that players touch is somewhere in "maskNode".

import { type Step, stepScene } from '../../../workshop/kit/index.ts';
import type { ChapterStep } from './chapters.scene.ts';
import type { TileRow } from './PickTilesLevelBase.ts';
import type { EventRules } from './RegisterEventLevelBase.ts';

export { carried, touched } from '../../../workshop/kit/boxes.ts';
export { onShelf } from '../../../workshop/kit/shelf.ts';

export const eventScene = stepScene<'maskNode', ChapterStep | (Step & TileRow), EventRules>('maskNode', {
  component: 'RegisterEventLevelBase',
  timeAt: 360,
  rules: ['wishesFirst', 'last'],
});
