import { tween } from '../../../engine/tween.ts';
import type scene from './Level-30924.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

const PEOPLE = 8;

/** Whoever stands in front when it is lost ends up in the furnace. */
export default class Level30924 extends VisitorLevelBase<typeof scene> {
  protected override async loseAnim(): Promise<void> {
    const first = PEOPLE + 1 - this.queue.length;
    for (let i = 1; i <= PEOPLE; i++) this.setShown(`caught_${i}`, i === first);
    await this.#throwIn();
    return super.loseAnim();
  }

  /** A pill comes out. */
  async #throwIn(): Promise<void> {
    const who = this.served!;
    const furnace = this.at('lu');
    await tween(who)
      .to(0.1, { y: who.y + 50 })
      .to(0.5, { ...who.parent!.toLocal(furnace.worldMiddle), scale: 0.1 })
      .set({ opacity: 0 })
      .start()
      .done();
    this.show('dan');
    const { x, y } = this.at('dan');
    await this.glide('dan', { x: x + 50, y: y + 150 }, 0.5);
  }
}
