import { tween } from '../../../engine/tween.ts';
import { LaneRunnerLevelBase } from './LaneRunnerLevelBase.ts';
import type scene from './Level-29039.scene.ts';

/** All that he does to look well is in aid of a sentence that anybody could have shouted. */
export default class Level29039 extends LaneRunnerLevelBase<typeof scene, 'mainRole' | 'mainRole2'> {
  protected override readonly outcomes = {
    2: { 1: { shows: ['beixin'], hides: ['txu'] }, 2: { shows: ['xizhuang'], hides: ['txu'] } },
    3: { 2: { shows: ['qiqiu'] } },
    5: { 1: { shows: ['guangtou'], hides: ['hair'] }, 2: { shows: ['youtou'], hides: ['hair'] } },
    6: { 1: { shows: ['shanguang', 'shanguang2'], hides: ['shoes'] }, 2: { shows: ['poxie'], hides: ['shoes'] } },
  } as const;
  override readonly rightAddValList = [10, 10, 10, 10, 10, 10, 20];

  /** The car is off before he has said a word. */
  protected override async ready() {
    await this.speak('begin');
    const { x, y, scaleX, scaleY } = this.at('carNode2');
    await tween(this.at('carNode1')).to(1.8, { x, y, scaleX, scaleY }).start().done();
    this.hide('carNode1');
    this.playAnimation('mainRole', 'animation');
  }

  protected override wear(step: number, taken: 0 | 1 | 2 | undefined) {
    super.wear(step, taken);
    this.copyLook('mainRole', 'mainRole2');
    if (step === 3 && taken === 1) this.show('huo');
    if (step === 4 && taken === 1) this.show('pi');
    if (step !== 7 || taken !== 0) return;
    this.hide('mainRole');
    this.show('mainRole2');
  }

  protected override showResult() {
    const isStrong = this.at('mainRole2').active;
    this.copyLook('mainRole', 'jiesuan1');
    this.copyLook('mainRole', 'jiesuan2');
    this.at('jiesuan1').active = !isStrong;
    this.at('jiesuan2').active = isStrong;
    this.playAnimation('nv', this.isLostInTheEnd ? 'animation3' : 'animation2');
  }

  protected override celebrate() {
    return this.speak('win0');
  }
}
