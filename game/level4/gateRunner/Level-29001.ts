import { tween } from '../../../engine/tween.ts';
import { GateRunnerLevelBase } from './GateRunnerLevelBase.ts';
import type scene from './Level-29001.scene.ts';
import type { Taken } from './run.ts';

const BALLOONS = ['qiqiu1', 'qiqiu2', 'qiqiu3', 'qiqiu4', 'qiqiu5', 'qiqiu6'] as const;
/** The things that can be seen with him. */
const HELP = {
  '3_1': { shows: ['beixin', 'duanku'], hides: ['clothes'] },
  '3_2': { shows: ['qiuku', 'duanku'] },
  '5_1': { shows: ['gezi'] },
  '7_1': { shows: ['tie'] },
  '8_1': { shows: ['fengshan'] },
  '9_0': { shows: ['shanzi'] },
} as const;
const VALUE_OF_A_BALLOON = 5;
const OFF_THE_GROUND = 100;
/** The land sinks so far with each wall. */
const RISES = 260;

/** The more balloons the boy holds, the higher he is; for the rest of the way he needs what nobody should mix. */
export default class Level29001 extends GateRunnerLevelBase<typeof scene> {
  protected override async opening() {
    await this.wait(0.5);
    await this.speak('start1', 'start2');
  }

  /** His line at a wall tells enough, and nothing that falls is a mistake. */
  protected override mark() {}
  protected override missItem() {}
  protected override noteSlip() {}

  /** With the second wall his feet leave the ground. */
  protected override async updateWall() {
    if (this.curStep === 3) {
      this.playAnimation('jiuyuan', 'animation3');
      this._addRoleY = OFF_THE_GROUND;
      this.at('lifted').y += OFF_THE_GROUND;
    }
    if (this.curStep >= 3) {
      const land = this.named('land');
      tween(land)
        .to(2, { y: land.y - RISES })
        .start();
    }
    await super.updateWall();
  }

  protected override updateRoleState() {
    for (const [i, slot] of BALLOONS.entries()) {
      this.updataSlot('jiuyuan', slot, this._curValue > i * VALUE_OF_A_BALLOON ? 1 : 0);
    }
    // The plaster sticks to a balloon.
    if (this._curValue <= 0) this.updataSlot('jiuyuan', 'tie', 0);
  }
  protected override wear(taken: Taken) {
    const help = HELP[`${this.curStep}_${taken}` as keyof typeof HELP];
    if (help) this.change('jiuyuan', help);
    this.updateRoleState();
  }

  protected override async winAnim() {
    await this.wait(1);
    const role = this.named('role');
    await tween(role)
      .to(0.5, { y: role.y + 800, scaleX: 0, scaleY: 0 })
      .start()
      .done();
    await this.changeScene(() => {
      this.copyLook('jiuyuan', 'arrived');
      this.hide('map2');
      this.show('map3');
    });
    await this.speak('win');
    this.suc(0.5);
  }

  protected override async loseAnim() {
    await this.changeScene(() => {
      this.hide('map2', 'kaichang', 'cloud');
      this.show('map1', 'home');
    });
    await this.speak('fail');
  }
}
