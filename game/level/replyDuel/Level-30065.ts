import type scene from './Level-30065.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** He has to be kept from helping. */
export default class Level30065 extends ReplyDuelLevel<typeof scene> {
  /** The door is open, and she is through before anybody can say hello. */
  protected override follow(cue: string): void {
    super.follow(cue);
    if (cue !== '804_1') return;
    this.hide('guan', 'tie', 'after_804', 'nv');
    this.show('kai', 'ye');
  }
}
