import type scene from './Level-29904.scene.ts';
import { TurnsLevelBase } from './TurnsLevelBase.ts';

/** Eight people and eight ways out, four of which have to be opened. */
export default class Level29904 extends TurnsLevelBase<typeof scene> {
  protected readonly places = ['chimney', 'window', 'broom', 'pipe', 'balloon', 'hat', 'hole', 'bath'] as const;
  protected override readonly boxes = {
    fireBox: { id: 9, swipe: 'up' },
    closet: { id: 10, doubleTap: 'closet' },
    rugBox: { id: 11, swipe: 'up' },
    pumpBox: { id: 12, onto: 'balloon' },
  } as const;
  readonly #caught = new Set<number>();
  #atTheEnd = () => {};

  protected override arrive(strayedTo?: string) {
    if (strayedTo) this.#caught.add(this.turn.id);
    super.arrive(strayedTo);
  }

  protected override come() {
    super.come();
    this.mistakes.begins(() => this.#letOut(), true);
  }

  protected override checkWin() {
    this.#atTheEnd = this.moment();
    super.checkWin();
  }

  /** Who was caught tries again, and nobody else. */
  #letOut() {
    this.#atTheEnd();
    this.turns = this.turns.filter(({ id }) => this.#caught.has(id));
    this.curTurn = 0;
    for (const id of this.#caught) this.completed.delete(id);
    this.score(-10 * this.#caught.size);
    this.#caught.clear();
    this.initTips();
    this.come();
  }
}
