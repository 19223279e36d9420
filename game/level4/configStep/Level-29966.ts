import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-29966.scene.ts';

const READ_SECONDS = 2.1;

/** The phone can be taken away once its messages have been read. */
export default class Level29966 extends DoorCheckLevelBase<typeof scene> {
  protected override follow(cue: string): void {
    super.follow(cue);
    if (cue === 'shouji') this.#read();
  }

  async #read(): Promise<void> {
    this.hide('dianhua');
    await this.wait(READ_SECONDS);
    this.show('dianhua');
  }
}
