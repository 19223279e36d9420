import type scene from './Level-29572.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** A thing that belongs to somebody else breaks a heart. */
export default class Level29572 extends PropBoxLevelBase<typeof scene> {
  protected override readonly isRecipe = true;
}
