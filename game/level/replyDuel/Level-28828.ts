import type { Skeleton } from '../../../engine/skeleton.ts';
import type scene from './Level-28828.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** He strikes with a bang only whom the player speaks for. */
export default class Level28828 extends ReplyDuelLevel<typeof scene> {
  protected override strike(...figures: readonly (Skeleton | undefined)[]): Promise<void> {
    return this.isRight ? this.act(this.acts.hit!, ...figures) : super.strike(...figures);
  }
}
