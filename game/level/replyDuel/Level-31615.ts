import { tween } from '../../../engine/tween.ts';
import type scene from './Level-31615.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Every sound has an office explanation. */
export default class Level31615 extends ReplyDuelLevel<typeof scene> {
  /** The boss's last line depends on how she gave herself away. */
  protected lastWord: 'lfLose' | 'rgLose' = 'lfLose';

  protected override chooseWrong(index: number) {
    this.lastWord = index === 2 ? 'rgLose' : 'lfLose';
    return super.chooseWrong(index);
  }
  /** It only sparkles for a moment, also where the filters fall. */
  protected override follow(cue: string) {
    super.follow(cue);
    const sparkles = cue === '804' ? 'after_804' : cue === 'win' ? 'after_win' : undefined;
    if (sparkles) tween(this.at(sparkles)).wait(0.8).set({ active: false }).start();
  }
  protected override async loseAnim() {
    await this.tell(this.lastWord);
    this.follow('zhua');
    await this.wait(1);
  }
}
