import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Gesture } from '../../stagecraft/gestures.ts';
import { type Handling, usesOf } from '../../stagecraft/uses.ts';
import type scene from './Level-29957.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

const FIRST = -225;
const APART = 56;

/** Each thing becomes the next piece of the way, whichever comes first. */
export default class Level29957 extends PropBoxLevelBase<typeof scene> {
  protected override readonly area = 'mainRole';

  /** The bin stays where it is until the paper has been taken out of it. */
  #isFull = ({ name }: Node) => name === 'propBox_7' && !this.completed.has(6);
  override gestureOn(thing: Node): Gesture | undefined {
    return this.#isFull(thing) ? undefined : super.gestureOn(thing);
  }

  /** What is laid on the lava is laid for him. */
  protected override boxOf(node: Node): Handling<NodeName<typeof scene>> {
    const box = super.boxOf(node);
    if (!node.name.startsWith('propBox_')) return box;
    const lifted = () => {
      if (node.name === 'propBox_10') this.remark('start3'); // it would burn as it is
    };
    return {
      lifted,
      follows: by => (this.#isFull(node) ? undefined : by),
      uses: usesOf(box).flatMap(use => (use.onto === 'mainRole' ? [use, { ...use, onto: 'yanjiang' }] : [use])),
    };
  }

  protected override async react(id: number) {
    const isRight = !this.row(id)?.trap;
    const x = FIRST + (isRight ? this.curStep - 1 : this.curStep) * APART;
    const piece = `piece_${id}` as 'piece_1';
    this.at(piece).x = x;
    const { zIndex, siblingIndex } = this.at('burns');
    Object.assign(this.at(piece), { zIndex, siblingIndex: siblingIndex - 1 }); // on top of the earlier ones
    this.show(piece);
    const said = isRight && this.sayStep(id);
    this.playAnimation('mainRole', 'crawls');
    await this.glide('mainRole', { x }, 0.8);
    this.playAnimation('mainRole', 'animation');
    if (isRight) return void (await said);
    this.at('burns').x = x;
    this.show('burns');
    await this.sayStep(id);
  }
}
