import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-30111.scene.ts';

const FLOOR = -430;
type Thing = 'bei' | 'huaping' | 'shouji' | 'naozhong' | 'penzai' | 'kouhong' | 'cunqian' | 'jiangbei';

/** A cat's paw does it all. */
export default class Level30111 extends DoorCheckLevelBase<typeof scene> {
  protected override readonly goals = Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8].map(id => [id, { takes: [] }]));
  protected override readonly boxes = {
    bei: this.#pushed(1, 'bei'),
    huaping: { ...this.#pushed(2, 'huaping'), times: 2 },
    shouji: this.#pushed(3, 'shouji'),
    naozhong: this.#pushed(4, 'naozhong'),
    penzai: this.#pushed(5, 'penzai'),
    kouhong: this.#pushed(6, 'kouhong'),
    cunqian: this.#pushed(7, 'cunqian'),
    jiangbei: this.#pushed(8, 'jiangbei'),
  };

  #pushed(id: number, thing: Thing) {
    const does = async () => {
      await this.glide(thing, { x: this.named(`area_${id}`).x, y: FLOOR }, 0.35);
      this.hide(thing);
    };
    return { id, swipe: 'down', stays: true, does } as const;
  }
}
