import type scene from './Level-29889.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** At home the wind helps: it comes in at the window, and a moment later the door flies open. */
export default class Level29889 extends ReplyDuelLevel<typeof scene> {
  protected override follow(cue: string): void {
    super.follow(cue);
    if (cue === 'chuang') this.#blow();
  }

  async #blow(): Promise<void> {
    this.playSound('feng');
    await this.wait(1);
    this.playSound('peng');
    this.follow('men');
  }
}
