import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type scene from './Level-30009.scene.ts';
import { given, trap } from './PartInfoLevelBase.ts';
import { QueueLevelBase } from './QueueLevelBase.ts';

const RISE = 200;

/** Each of ten girls gets something with some air in it. Two things bring the first one up to the fox. */
export default class Level30009 extends QueueLevelBase<typeof scene> {
  protected override readonly boxes = {
    grassBox: given(1),
    puffer2Box: given(2),
    frogBox: given(3),
    bambooBox: given(4),
    balloonBox: given(5),
    plasticBagBox: given(6),
    colaBox: given(7),
    earthwormBox: given(8),
    lifeBuoy2Box: given(9),
    bodyNode: { id: 10, hold: 1 },
    woodBox: trap(11),
    lifeBuoy1Box: trap(12),
    shovelBox: {
      uses: [
        { onto: 'chopNode', stays: true, makes: ['bambooBox'], does: () => this.#strikes('chopNode') },
        { onto: 'digNode', stays: true, makes: ['earthwormBox'], does: () => this.#strikes('digNode') },
        { onto: 'lifeBuoy1Box', stays: true, makes: ['lifeBuoy2Box'], does: () => this.#strikes('lifeBuoy1Box') },
      ],
    },
    schoolBagBox: { doubleTap: 'bag', brings: ['schoolBag1', 'colaBox'] },
    pufferNode: { hold: 1, hides: ['puffer1Sk'], brings: ['puffer2Box'] },
  } as const;

  async #strikes(what: 'chopNode' | 'digNode' | 'lifeBuoy1Box') {
    await this.workWith('shovelBox', what, 'hit');
    this.hide(what);
    this.show('shovelBox');
    this.back(this.at('shovelBox'));
  }

  protected override async leaves(role: Node) {
    await tween(role).by(0.7, { x: -700 }).start().done();
  }

  protected override async loseAnim(trap: number) {
    this.state = 'over';
    await tween(this.first).by(0.5, { y: RISE }).start().done();
    await super.loseAnim(trap);
  }

  protected override async winAnim() {
    await this.speak('win');
    this.show('winNode');
    await this.speak('win2', 'win3');
    this.suc();
  }
}
