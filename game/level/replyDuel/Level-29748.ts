import { Skeleton } from '../../../engine/skeleton.ts';
import type scene from './Level-29748.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** A whole village asks questions on her way home. */
export default class Level29748 extends ReplyDuelLevel<typeof scene> {
  /** The last villager is handed the milk, and no pillow. */
  protected override async chooseRight(index: number): Promise<void> {
    if (!this.isLastStep) return super.chooseRight(index);
    this.change('nv', { hides: ['after_804'] });
    this.playAnimation('nv', 'animation');
    const villager = this.visitor!.get(Skeleton)!;
    villager.setSlot('nai', 1);
    villager.play('thanks');
  }
}
