import type scene from './Level-29436.scene.ts';
import { TypoHuntLevelBase } from './TypoHuntLevelBase.ts';

/** What he really wants to say comes last. */
export default class Level29436 extends TypoHuntLevelBase<typeof scene> {}
