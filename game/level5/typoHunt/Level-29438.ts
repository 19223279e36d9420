import type scene from './Level-29438.scene.ts';
import { TypoHuntLevelBase } from './TypoHuntLevelBase.ts';

/** A street full of signs, written in one night. The last fault is in the lamps. */
export default class Level29438 extends TypoHuntLevelBase<typeof scene> {}
