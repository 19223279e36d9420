import type scene from './Level-27152.scene.ts';
import { ToolTrayLevelBase } from './ToolTrayLevelBase.ts';

/** How the owner takes it. */
const FACES = {
  1: 'amazed',
  2: 'sly',
  4: 'amazed',
  5: 'amazed',
  8: 'sly',
  9: 'sorry',
  11: 'sorry',
  15: 'sly',
} as const;
const WRECKS = ['che3', 'che3_clean', 'che3_new'] as const;

/** Each thing that is repaired was somebody's home. The fare on the back seat stays. */
export default class Level27152 extends ToolTrayLevelBase<typeof scene> {
  protected override readonly crashes = true;
  protected override readonly watcher = { who: 'owner', faces: FACES } as const;
  protected readonly tools = {
    1: { onto: 'bay', shows: ['engine', 'hen2'], hides: ['hen'] },
    2: { onto: 'bay', ruinsBefore: [1], shows: ['bonnet', 'bonnet3'] },
    3: { onto: 'bodywork', rubs: true, shows: ['suds'] },
    4: { onto: 'bodywork', after: [3], rubs: true, shows: ['car_clean', 'che3_clean'], hides: ['car_black', 'che3'] },
    5: { onto: 'bodywork', after: [4], rubs: true, shows: ['wet'], hides: ['suds'] },
    6: { onto: 'bodywork', after: [5], rubs: true, hides: ['wet'] },
    7: { onto: 'wheel_box', rubs: true, hides: ['doughnut', 'doughnut3'] },
    8: { onto: 'wheel_box', after: [7], shows: ['tyre'] },
    9: { onto: 'hole_box', shows: ['sheet'], hides: ['hole', 'mouse'] },
    10: { onto: 'hole_box', after: [9], rubs: true, shows: ['hot'], hides: ['sheet'] },
    11: { onto: 'hole_box', after: [10], rubs: true, shows: ['smooth'], hides: ['hot'] },
    12: { onto: 'hole_box', after: [11], rubs: true, shows: ['filled'], hides: ['smooth'] },
    13: {
      onto: 'bodywork',
      after: [12],
      ruinsBefore: [6],
      rubs: true,
      shows: ['car_new', 'che3_new'],
      hides: ['car_clean', 'filled', 'che3', 'che3_clean'],
    },
    14: { onto: 'bodywork', after: [13], rubs: true, shows: ['wax'] },
    15: { onto: 'bodywork', after: [14], rubs: true, shows: ['car_shiny'], hides: ['wax', 'car_new'] },
  } as const;

  protected override async intro() {
    await this.speak('start');
    this.hide('jizhuangxiang');
    this.show('jizhuangxiang2');
    this.playAnimation('nan', 'animation2');
    await this.speak('start2');
  }

  protected override showEnd(isWon: boolean) {
    if (isWon) this.glide('che4', { x: 0 }, 1);
    else this.playAnimation(WRECKS.find(name => this.at(name).active)!, 'shibai', false);
  }
}
