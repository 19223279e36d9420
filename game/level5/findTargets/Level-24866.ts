import type { NodeName } from '../../common/scene.ts';
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-24866.scene.ts';

/** Nobody looks into a basket before its owner has been found. */
export default class Level24866 extends FindTargetsLevelBase<typeof scene> {
  protected metAunt = false;

  protected override readonly boxes = {
    gaizishanghua: {
      uses: [
        { swipe: 'up', past: 20, when: () => this.metAunt, does: () => this.#open() },
        // The lid hides most of her: whoever taps it means her.
        { tap: 20, when: () => !this.metAunt, stays: true, does: () => this.find(this.named('auntArea')) },
      ],
    },
  } as const;

  #open() {
    this.setShown('openLid', true);
    this.reveal('son');
  }

  protected override found(name: NodeName<typeof scene>) {
    this.metAunt ||= name === 'aunt';
    return super.found(name);
  }
}
