import type scene from './Level-29887.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** Whatever the boss looks at, he doesn't see the cockroach. Money makes him suspicious. */
export default class Level29887 extends PropBoxLevelBase<typeof scene> {}
