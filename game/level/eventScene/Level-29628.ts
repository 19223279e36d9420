/*
 * Answers a wrong pair with a cross on each of its halves, a sound and a counted mistake. The same
 * two crosses serve for every mistake and are moved to the plates concerned.
 */
import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type scene from './Level-29628.scene.ts';
import { LineMatchLevelBase } from './LineMatchLevelBase.ts';

/** Twelve lines, and three tries that a revive gives back. */
export default class Level29628 extends LineMatchLevelBase<typeof scene> {
  protected override incorrectAction(half: Node, answer: Node) {
    super.incorrectAction(half, answer);
    this.#mark('err1', half);
    this.#mark('err2', answer);
    this.playRemoteSound(AUDIO_URL.ERROR);
    this.mistake('您的选择次数已用完');
  }

  /** Shakes three times and is gone. */
  #mark(name: 'err1' | 'err2', plate: Node): void {
    const mark = this.at(name);
    // A shake still running from the last mistake would keep pulling x back to the old plate.
    mark.stopTweens();
    const { x, y } = mark.parent!.toLocal(plate.worldMiddle);
    Object.assign(mark, { opacity: 255, x, y });
    const shake = tween(mark);
    // Each round takes 0.2 seconds, so the cross vanishes after 0.6.
    for (let i = 0; i < 3; i++) shake.to(0.1, { x: x + 5 }).to(0.1, { x });
    shake.to(0, { opacity: 0 }).start();
  }
}
