import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-24866.scene.ts';

/** A snowman goes when the one in it comes. */
const UNMASK_SECONDS = 0.2;

/** Nobody looks into a basket before its owner has been found. */
export default class Level24866 extends FindTargetsLevelBase<typeof scene> {
  protected metAunt = false;

  protected override readonly boxes = {
    gaizishanghua: {
      uses: [
        { swipe: 'up', past: 20, when: () => this.metAunt, does: () => this.reveal('son') },
        // The lid hides most of her: whoever taps it means her.
        { tap: 20, when: () => !this.metAunt, stays: true, does: () => this.find(this.named('auntArea')) },
      ],
    },
  } as const;

  protected override found(name: NodeName<typeof scene>) {
    this.metAunt ||= name === 'aunt';
    tween(this.named(`${name as string}Dull`))
      .to(UNMASK_SECONDS, { opacity: 0 })
      .start();
    return super.found(name);
  }
}
