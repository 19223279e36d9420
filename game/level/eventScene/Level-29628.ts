import type { Node } from '../../../engine/node.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type scene from './Level-29628.scene.ts';
import { LineMatchLevelBase } from './LineMatchLevelBase.ts';

/** Twelve lines, and three tries that a revive gives back. */
export default class Level29628 extends LineMatchLevelBase<typeof scene> {
  protected override incorrectAction(half: Node, answer: Node) {
    super.incorrectAction(half, answer);
    this.playRemoteSound(AUDIO_URL.ERROR);
    this.mistake('您的选择次数已用完');
  }
}
