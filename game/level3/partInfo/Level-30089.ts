import type scene from './Level-30089.scene.ts';
import { given, PartInfoLevelBase, trap } from './PartInfoLevelBase.ts';

/** Ten things that no ghost can bear. Two of them are a pleasure to her when they are given to her herself. */
export default class Level30089 extends PartInfoLevelBase<typeof scene> {
  protected override readonly boxes = {
    charmBox: given(1),
    rearviewMirror1Box: given(2),
    woodenFishBox: { uses: [{ id: 3, onto: 'nvNode' }, trap(11)] },
    statueBox: given(4),
    cloudBox: given(5),
    moonBox: { uses: [{ id: 6, onto: 'lightNode' }, trap(12)] },
    swordBox: given(7),
    handBrakeBox: { id: 8, swipe: 'up', stays: true },
    cockroachBox: given(9),
    handleBox: { id: 10, stays: true },
    coverBox: { swipe: 'up', brings: ['cover', 'cockroachBox'] },
  } as const;

  protected override async initSk() {
    await this.uncover();
    await this.speak('start', 'start2');
    await this.playFadeInAnim('mainSk', 1);
    await this.speak('start3');
    this.state = 'waitTouch';
  }

  protected override async winAnim() {
    await this.speak('win');
    await this.playFadeOutAnim('mainSk', 1);
    await this.speak('win2', 'win3', 'win4');
    this.suc();
  }
}
