import type scene from './Level-31806.scene.ts';
import { inOrder, PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** As the video has it, from the bowl into the pan and onto the plate. Who leaves something out has lost. */
export default class Level31806 extends PropBoxLevelBase<typeof scene> {
  protected override readonly isRecipe = true;
  protected override readonly needs = inOrder(17);
}
