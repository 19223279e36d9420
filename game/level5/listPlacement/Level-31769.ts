import type scene from './Level-31769.scene.ts';
import { ListPlacementLevelBase } from './ListPlacementLevelBase.ts';

/** It ends with the child that has the treasures in his box, no matter who is served last. */
export default class Level31769 extends ListPlacementLevelBase<typeof scene> {
  protected override async ending() {
    this.turnTo(6);
    await this.wait(0.8);
    this.hide('box');
    this.named('leftBtn').active = false;
    this.show('treasures');
    this.show('guest');
    await this.glide('guest', { x: 50 }, 1);
    await this.speak('back', 'keep', 'gone');
  }
}
