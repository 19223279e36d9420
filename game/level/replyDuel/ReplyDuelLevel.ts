import type { NodeName, Scene } from '../../common/scene.ts';
import { type Acts, ReplyLevel } from '../../stagecraft/ReplyLevel.ts';

/** Animations of a duel of words. Lightning strikes the loser of a step, and the one who has lost more of them faints. */
export const DUEL_ACTS: Acts = {
  idle: 'animation',
  talk: 'animation1',
  hit: 'animation2',
  loses: 'animation3',
  triumphs: 'animation4',
};

const CLOSE_UP_SECONDS = 1.5;

export class ReplyDuelLevel<S extends Scene = Scene> extends ReplyLevel<S> {
  protected override readonly acts: Acts = DUEL_ACTS;

  /** A "closeUp" of what was found is seen before anybody says a word about it. */
  protected override async deed(): Promise<void> {
    if (this.dict.has('closeUp')) {
      const closeUp = 'closeUp' as NodeName<S>;
      this.state = 'checkWin';
      await this.playFadeInAnim(closeUp);
      await this.wait(CLOSE_UP_SECONDS);
      await this.playFadeOutAnim(closeUp);
    }
    return super.deed();
  }
}
