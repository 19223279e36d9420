import type scene from './Level-30144.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** The god of dreams turns round before he leaves with a soul. */
export default class Level30144 extends ReplyDuelLevel<typeof scene> {
  protected override follow(cue: string): void {
    super.follow(cue);
    if (cue === 'lose2') this.at('zhou').scaleX *= -1;
  }
}
