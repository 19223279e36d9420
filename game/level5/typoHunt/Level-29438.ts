import type scene from './Level-29438.scene.ts';
import { TypoHuntLevelBase } from './TypoHuntLevelBase.ts';

/** A street full of signs, written in one afternoon. */
export default class Level29438 extends TypoHuntLevelBase<typeof scene> {}
