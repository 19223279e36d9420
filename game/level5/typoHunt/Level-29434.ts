import type scene from './Level-29434.scene.ts';
import { TypoHuntLevelBase } from './TypoHuntLevelBase.ts';

/** Everything that is wrong in the letter can be cooked. What he fights for is missing. */
export default class Level29434 extends TypoHuntLevelBase<typeof scene> {}
