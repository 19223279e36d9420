import type scene from './Level-29278.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** A thing for each dog. Chocolate is bad for all of them. */
export default class Level29278 extends VisitorLevelBase<typeof scene> {
  protected override readonly boxes = {
    propBox_9: { id: 9, onto: 'area_role', lifted: () => void this.speak('chocolate') },
  } as const;
}
