import type { Scene } from '../../common/scene.ts';
import { ReplyLevel } from '../../stagecraft/ReplyLevel.ts';

/**
 * A conversation of role1, who asks, with role2, who replies for the player; further roles look on. Their animations
 * have names: "daiji" is idle, "shuohua" talks, "leipi" is struck by lightning.
 */
export abstract class DialogueChoiceLevelBase<S extends Scene = Scene> extends ReplyLevel<S> {
  /** So many right replies win a level with bars. */
  protected readonly totalLoveNum: number = 3;

  protected override get barSteps(): number {
    return this.totalLoveNum;
  }

  protected override barsAreWon(): boolean {
    return this.drained('progress1') >= this.totalLoveNum;
  }
}
