import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-27748.scene.ts';

/** A whole family sits behind the shutters of one window. */
export default class Level27748 extends FindTargetsLevelBase<typeof scene> {
  protected override readonly boxes = {
    shutters: { hold: 1, does: () => this.#open() },
  } as const;

  #open() {
    for (const name of ['home0', 'home1', 'home2', 'home3'] as const) this.reveal(name);
    this.tell('home');
  }
}
