import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-26324.scene.ts';

/** He buys all that leaks, and goes home with it. */
export default class Level26324 extends FindTargetsLevelBase<typeof scene> {
  protected override follow(cue: string): void {
    super.follow(cue);
    if (cue === 'win_2') this.setShown('peoples', false);
  }
}
