// All that is wrong in a scene is put right, in any order, and a bar shows how much is done.

import { stepScene } from '../../../workshop/kit/index.ts';

export { carried, touched } from '../../../workshop/kit/boxes.ts';

export const sceneScoreScene = stepScene('imgNode', { component: 'SceneScoreLevelBase', TimerNum: 150, above: 'bar' });
