/*
 * Once the shared ending has run, fades out the node named after each target and fades its Dull
 * twin back in, then speaks the line nobody. The tweens are started but not awaited, so the line
 * does not wait for the 0.2 seconds they take.
 */
import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-26753.scene.ts';

type Name = NodeName<typeof scene>;

const HIDING_SECONDS = 0.2;

/** Everybody has been found, until there are dishes to wash. */
export default class Level26753 extends FindTargetsLevelBase<typeof scene> {
  protected override async ending() {
    await super.ending();
    for (const { name } of this.targets) {
      tween(this.at(name as Name))
        .to(HIDING_SECONDS, { opacity: 0 })
        .start();
      tween(this.at(`${name}Dull` as Name))
        .to(HIDING_SECONDS, { opacity: 255 })
        .start();
    }
    await this.speak('nobody');
  }
}
