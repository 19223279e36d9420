import type scene from './Level-30147.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** It can be caught so long, and comes again after a while. */
const [FLASH_SECONDS, DARK_SECONDS] = [2, 3] as const;

/** Each lie is seen through, and the weather helps. */
export default class Level30147 extends ReplyDuelLevel<typeof scene> {
  protected override async showPrologue() {
    await super.showPrologue();
    this.#thunder();
  }

  async #thunder() {
    while (!this.isDecided && !this.isDone(this.totalStep)) {
      this.playSound('lei');
      this.show('liang', 'leidian');
      await this.wait(FLASH_SECONDS);
      while (this.isTouched) await this.wait(0.2); // whoever holds it may keep it
      this.hide('liang', 'leidian');
      await this.wait(DARK_SECONDS);
    }
  }
}
