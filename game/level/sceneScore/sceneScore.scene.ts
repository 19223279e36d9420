// All that is wrong in a scene is put right, in any order, and a bar shows how much is done.

import { rect } from '../../../art/draw.ts';
import { drawing } from '../../../art/index.ts';
import { picture, stepScene } from '../../../workshop/kit/index.ts';

export { carried, touched } from '../../../workshop/kit/boxes.ts';

export const sceneScoreScene = stepScene('imgNode', { component: 'SceneScoreLevelBase', TimerNum: 150, above: 'bar' });

/** As far apart as those of the banner. */
const pair = drawing(
  () => rect(0, 0, 14, 100, '#c9824c') + rect(352, 0, 14, 100, '#c9824c'),
  () => ({ x: 0, y: 0, width: 366, height: 100 }),
);
/** The posts on which a banner of that width stands outdoors, from there down to the ground. */
export const bannerPosts = ([x, y]: readonly [x: number, y: number], width: number, ground: number) =>
  picture(pair, { at: [x, (y + ground) / 2], size: [(width * 366) / 376, y - ground] });
