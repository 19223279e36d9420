import type scene from './Level-31512.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** Whatever she tries on looks different outside. Before a mirror she would stay. */
export default class Level31512 extends VisitorLevelBase<typeof scene> {}
