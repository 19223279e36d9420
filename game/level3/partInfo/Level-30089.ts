import { tween } from '../../../engine/tween.ts';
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
    handBrakeBox: { id: 8, swipe: 'up' },
    cockroachBox: given(9),
    handleBox: { id: 10, stays: true },
    coverBox: { swipe: 'up', brings: ['cover', 'cockroachBox'] },
  } as const;

  protected override async initSk() {
    await this.uncover();
    await this.speak('start', 'start2');
    this.#driveOff();
    await this.wait(1.3);
    await this.playFadeInAnim('mainSk', 1);
    await this.speak('start3');
    this.state = 'waitTouch';
  }

  /** Street lamps fall behind. */
  #driveOff() {
    this.follow('drives');
    tween(this.at('lamps'))
      .to(1.2, { scaleX: 0.1, scaleY: 0.1 }, 'quadOut')
      .to(0, { scaleX: 1.2, scaleY: 1.2 })
      .forever()
      .start();
  }

  protected override async winAnim() {
    this.at('lamps').stopTweens();
    await this.speak('win');
    await this.playFadeOutAnim('mainSk', 1);
    await this.speak('win2', 'win3', 'win4');
    this.suc();
  }
}
