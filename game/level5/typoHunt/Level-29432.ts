import type scene from './Level-29432.scene.ts';
import { TypoHuntLevelBase } from './TypoHuntLevelBase.ts';

/** All that is wrong in the poems can be eaten, except for the wind and the rain. */
export default class Level29432 extends TypoHuntLevelBase<typeof scene> {}
