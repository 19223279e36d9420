import type scene from './Level-29374.scene.ts';
import { TypoHuntLevelBase } from './TypoHuntLevelBase.ts';

/** Who catches whom is a question of order. */
export default class Level29374 extends TypoHuntLevelBase<typeof scene> {}
