import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type scene from './Level-29794.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

const HEAVEN = 800;

/** Things that aren't a thousand years old get a red ring and fly out of the picture. */
export default class Level29794 extends PropBoxLevelBase<typeof scene> {
  /** Tips ring what they speak of. */
  protected override initTips(): void {
    this.setRingedTips(this.rows.map(({ id, tips = '' }) => [this.tipOf(Number(id)), tips]));
  }
  protected override tipOf(id: number): Node {
    return this.named(`old_${id}`);
  }
  protected override stepOf(tip: TipId): TipId {
    return this.rows[Number(tip)]!.id;
  }

  protected override async react(id: number): Promise<void> {
    const said = this.sayStep(id); // hides the thing
    this.#goUp(`old_${id}` as NodeName<typeof scene>);
    await said;
  }

  async #goUp(thing: NodeName<typeof scene>): Promise<void> {
    const ring = this.at('ring');
    ring.position = this.at(thing).position;
    ring.zIndex = 1000;
    this.show(thing, 'ring');
    await Promise.all([this.glide(thing, { y: HEAVEN }, 0.5), this.glide('ring', { y: HEAVEN }, 0.5)]);
    this.hide(thing, 'ring');
  }
}
