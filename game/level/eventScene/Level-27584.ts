import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type scene from './Level-27584.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

const COUNT = 30;
const HOLD_SECONDS = 0.8;
/** Beside every phone. */
const AWAY = 620;

/** Everything that is tapped flies off. Three things come to light only when somebody is held or tapped twice. */
export default class Level27584 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly talkLocks = false;
  protected override readonly boxes = {
    taijian_box: { hold: HOLD_SECONDS, brings: ['thing17'] },
    feizi_box: { doubleTap: 'sleeve', brings: ['thing23'] },
    jiangjun_box: { hold: HOLD_SECONDS, brings: ['thing24'] },
  } as const;
  /** The people who have the things that are hidden. */
  protected readonly holders: { readonly [id: number]: NodeName<typeof scene> } = {
    17: 'taijian_box',
    23: 'feizi_box',
    24: 'jiangjun_box',
  };

  protected override boxOf(thing: Node): Handling<NodeName<typeof scene>> {
    const id = /^thing(\d+)$/.exec(thing.name)?.[1];
    if (!id) return super.boxOf(thing);
    return { id: Number(id), tap: 30, stays: true, does: () => void this.#throwOff(thing) };
  }

  async #throwOff(thing: Node): Promise<void> {
    const side = thing.x < 0 ? -1 : 1;
    const { x, y } = thing;
    const ring = this.at('quan');
    Object.assign(ring, { active: true, x, y, scale: 0.5, opacity: 255 });
    tween(ring).to(0.4, { scale: 1.4, opacity: 0 }).start();
    await tween(thing)
      .by(0.15, { y: 60 })
      .by(0.45, { x: side * AWAY, y: 120, angle: -side * 360 })
      .start()
      .done();
    thing.active = false;
  }

  /** Each tip also rings its thing; the first place in their list is nobody's, so that they keep their numbers. */
  protected override initTips(): void {
    const things = Array.from({ length: COUNT }, (_, i) => i + 1).map(
      id => [this.named(this.holders[id] ?? `thing${id}`), this.row(id)!.tips ?? ''] as const,
    );
    this.setRingedTips([[this.named('wagon'), ''], ...things]);
  }
  protected override stepOf(tip: TipId): TipId {
    return tip;
  }
}
