import type scene from './Level-29594.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** Nobody leaves: he climbs and climbs, and it is always the fourth floor. Her charm and a cold basin let him through. */
export default class Level29594 extends VisitorLevelBase<typeof scene> {}
