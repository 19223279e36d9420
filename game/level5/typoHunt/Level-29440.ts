import type scene from './Level-29440.scene.ts';
import { TypoHuntLevelBase } from './TypoHuntLevelBase.ts';

/** Every letter can be right, and the sentence wrong. */
export default class Level29440 extends TypoHuntLevelBase<typeof scene> {}
