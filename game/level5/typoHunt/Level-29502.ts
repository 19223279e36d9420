import type scene from './Level-29502.scene.ts';
import { TypoHuntLevelBase } from './TypoHuntLevelBase.ts';

/** People bring what is written. */
export default class Level29502 extends TypoHuntLevelBase<typeof scene> {}
