import { ChatReplyLevel } from './ChatReplyLevel.ts';
import type scene from './Level-30927.scene.ts';

/** Going to bed after having seen where her friend is loses her. */
export default class Level30927 extends ChatReplyLevel<typeof scene> {
  protected override readonly boxes = { shuijiao: { does: () => this.#goToBed() } } as const;

  /** On the map nobody writes. */
  protected override follow(cue: string) {
    super.follow(cue);
    if (cue === 'dingwei') for (const reply of this.buttons) reply.active = false;
  }

  /** Whoever opens too late, too, hears why. */
  protected override loseAnim() {
    return this.means === 'kaimen' ? this.tell('cold') : super.loseAnim();
  }

  async #goToBed() {
    this.means = '';
    this.chooseLayer.active = false;
    this.hide('after_dingwei'); // her last message is behind it
    await this.mistake(this.errorTips);
    await this.lose();
  }
}
