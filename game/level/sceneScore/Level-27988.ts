import type scene from './Level-27988.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level27988 extends MakeOverLevelBase<typeof scene> {
  /** The tape sticks to the tweezers, which are another thing then. */
  protected override readonly boxes = {
    tuomao: { onto: 'niezi', stays: true, does: () => this.#stick() },
  } as const;

  #stick(): void {
    this.setText('niezi_name', '胶带镊子');
    this.at('tuomao').moveTo(this.named('niezi_sp'));
  }
}
