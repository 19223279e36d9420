import type scene from './Level-27450.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

/** The boy offers two things at a time, one on each side. */
export default class Level27450 extends MakeOverLevelBase<typeof scene> {
  protected override async choose(name: string) {
    this.state = 'checkWin';
    await this.speak(this.named(name).parent!.x < 0 ? 'left' : 'right');
    await super.choose(name);
  }
}
