import type scene from './Level-29369.scene.ts';
import { TypoHuntLevelBase } from './TypoHuntLevelBase.ts';

/** Two months on three pages. */
export default class Level29369 extends TypoHuntLevelBase<typeof scene> {}
