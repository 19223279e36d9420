import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import type scene from './Level-30678.scene.ts';
import { SeatedPairJudgeLevelBase, type Who } from './SeatedPairJudgeLevelBase.ts';

const PULL_SECONDS = 0.5;
const [NEAR, FAR] = [118, 262];

/** A pick is a pull: he draws one of them to himself, and pushes the other one back. */
export default class Level30678 extends SeatedPairJudgeLevelBase<typeof scene> {
  protected override async pick(who: Who): Promise<void> {
    const verdict = super.pick(who);
    const side = this.places[who] === 'left' ? -1 : 1;
    const host = this.at('hostSk');
    const { scaleX } = host;
    host.scaleX = side * Math.abs(scaleX);
    host.get(Skeleton)!.play('pulls', true);
    tween(this.somebody(who)!)
      .to(PULL_SECONDS, { x: side * NEAR })
      .start();
    tween(this.somebody(who === 'fake' ? 'real' : 'fake')!)
      .to(PULL_SECONDS, { x: -side * FAR })
      .start();
    await this.wait(PULL_SECONDS * 2);
    host.scaleX = scaleX;
    host.get(Skeleton)!.play('animation', true);
    await verdict;
  }
}
