import type scene from './Level-27450.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

/** The boy offers two things at a time, one on each side. */
export default class Level27450 extends MakeOverLevelBase<typeof scene> {
  protected override async choose(name: string) {
    this.state = 'checkWin';
    const isLeft = this.named(name).parent!.x < 0;
    const teacher = this.at('nv');
    const { scaleX } = teacher;
    teacher.scaleX = isLeft ? -scaleX : scaleX; // the hand on that side goes up
    this.playAnimation('nv', 'raises');
    await this.speak(isLeft ? 'picksLeft' : 'picksRight');
    teacher.scaleX = scaleX;
    await super.choose(name);
  }
}
