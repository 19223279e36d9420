import type scene from './Level-29367.scene.ts';
import { TypoHuntLevelBase } from './TypoHuntLevelBase.ts';

/** Mother holds him by the ear, and one in the text has slipped as well. */
export default class Level29367 extends TypoHuntLevelBase<typeof scene> {}
