import type { NodeName } from '../../common/scene.ts';
import type scene from './Level-25545.scene.ts';
import { MakeoverLevelBase } from './MakeoverLevelBase.ts';

const FOODS = 15;
/** Taller by so much with each good bite. */
const GROWS = 0.035;

/** Five of fifteen foods are good for her. He eats whatever she leaves. */
export default class Level25545 extends MakeoverLevelBase<typeof scene> {
  protected override readonly boxes = Object.fromEntries(
    Array.from({ length: FOODS }, (_, i) => [
      `food${i + 1}`,
      { id: i + 1, onto: 'nvTarget', does: () => this.#eat(i + 1) },
    ]),
  ) as { readonly [box in NodeName<typeof scene>]?: { readonly id: number; readonly onto: 'nvTarget' } };

  #eat(id: number): void {
    if (!this.tipsCatch.includes(id)) return;
    this.at('nv').scale += GROWS;
    this.setShown(`guang${this.completed.size + 1}`, true);
  }
}
