import type scene from './Level-30733.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

const [SHELF, DOOR] = [10, 13];

/** Plasters for whatever he has broken. A monster has to go, a book to its shelf, and he himself to bed. */
export default class Level30733 extends TrayLevelBase<typeof scene> {
  protected override readonly door = DOOR;
  protected override readonly goals = {
    2: { brings: ['gourdBox'] },
    9: { brings: ['bookBox'] },
    [SHELF]: { brings: ['bookNode'] },
  } as const;

  protected override readonly boxes = {
    monsterBox: { id: 8, onto: 'windowNode', ...this.drawn('monsterSk'), does: () => this.#jumpsOut() },
    heroBox: {
      onto: 'bedNode',
      ...this.drawn('mainSk'),
      brings: ['sittingSk', 'mouthNode'],
    },
    bookBox: { id: 11, onto: 'bookNode', brings: ['new_11'] },
    gourdBox: { id: 12, onto: 'mouthNode', does: () => this.#drinks() },
  } as const;

  /** His mother looks about before she says anything. */
  protected override async comeIn() {
    await super.comeIn();
    await this.wait(1.2);
  }

  async #jumpsOut() {
    this.show('monsterSk2');
    await this.wait(0.8);
    await this.glide('monsterSk2', { y: -260 }, 0.5);
    this.hide('monsterSk2');
  }

  async #drinks() {
    this.playAnimation('sittingSk', 'drinks');
    await this.wait(1.2);
    this.playAnimation('sittingSk', 'animation');
  }
}
