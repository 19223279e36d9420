import { tween } from '../../../engine/tween.ts';
import type scene from './Level-29641.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** He gets fatter at these steps. */
const STAGES = [0, 3, 7];
const EATERS = ['mainRole', 'mainRole2', 'mainRole3'] as const;

/** Behind the gate a hen, a jar and a bowl wait for whoever thinks of them. */
export default class Level29641 extends PropBoxLevelBase<typeof scene> {
  protected override readonly area = 'area_fan';
  _roleState = 0;

  protected override readonly boxes = {
    menDoubleBox: { doubleTap: 'men', hides: ['closeDoor'], brings: ['openDoor', 'propBox_9'] },
    guiziDoubleBox: { doubleTap: 'guizi', brings: ['chouti1', 'chouti2', 'propBox_7', 'propBox_8'] },
    yuBox: { onto: 'area_suancai', brings: ['propBox_10'], does: () => this.follow('cooked') },
    lanqiuBox: { onto: 'area_ji', makes: ['jidan'], does: () => this.#layEgg() },
    denglongBox: { onto: 'area_jidan', needs: ['jidan'], hides: ['jidan'], brings: ['propBox_11'] },
  } as const;

  async #layEgg() {
    this.follow('laid');
    this.playAnimation('jige', 'animation2');
    await this.wait(0.8);
    await this.playAnimation('jige', 'animation3', false);
    this.playAnimation('jige', 'animation2');
  }

  protected override async react(id: number) {
    const eater = EATERS[this._roleState]!;
    const bowl = this.at('fanRoot').child(`${this.curStep}`)!;
    tween(bowl).to(0.5, { opacity: 0 }).start();
    await this.playAnimation(eater, `jiadongxi${id as 1}`, false);
    this.playAnimation(eater, `jiao${id as 1}`);
    await this.tell(`${id}`);
  }

  protected override async updateRoleState() {
    await this.speak('step');
    this.hide(...EATERS);
    this._roleState = STAGES.findLastIndex(step => this.curStep >= step);
    const eater = EATERS[this._roleState]!;
    this.show(eater);
    this.playAnimation(eater, 'animation');
    await this.tell(...this.wishNow()); // after "more?", or that would cut it short
  }

  protected override async winAnim() {
    this.state = 'over';
    this.playAnimation('mainRole3', 'full');
    await this.speak('win');
    await Promise.all([this.playFadeInAnim('mother'), this.playFadeInAnim('cai')]);
    await this.speak('win2');
    this.suc();
  }
}
