import type scene from './Level-26997.scene.ts';
import { ToolTrayLevelBase } from './ToolTrayLevelBase.ts';

/** How the heir takes it. */
const FACES = {
  1: 'amazed',
  2: 'sorry',
  3: 'amazed',
  5: 'sorry',
  8: 'amazed',
  10: 'sorry',
  12: 'sly',
  13: 'sly',
  15: 'amazed',
} as const;

const GRINDS_SECONDS = 1.5;

/** The blade is made new from its rust to its edge, and says more of itself with every tool. */
export default class Level26997 extends ToolTrayLevelBase<typeof scene> {
  protected override readonly watcher = { who: 'owner', faces: FACES } as const;
  protected readonly tools = {
    1: { onto: 'blade_box', rubs: true, shows: ['scraped', 'conghua'], hides: ['rusty'] },
    2: { onto: 'blade_box', after: [1], rubs: true, shows: ['suds'] },
    3: { onto: 'hilt_box', after: [9], rubs: true, shows: ['miantiao'], hides: ['oldHilt', 'oil'] },
    4: { onto: 'blade_box', shows: ['tub'] },
    5: { onto: 'blade_box', after: [4, 2], rubs: true, shows: ['vinegar'], hides: ['suds'] },
    6: { onto: 'blade_box', after: [5], rubs: true, shows: ['dull'], hides: ['scraped', 'conghua'] },
    7: { onto: 'blade_box', after: [6], rubs: true, shows: ['wet'], hides: ['vinegar', 'tub'] },
    8: { onto: 'blade_box', after: [7], rubs: true, shows: ['motto'], hides: ['wet', 'jianshui'] },
    9: { onto: 'hilt_box', rubs: true, shows: ['oil'] },
    10: { onto: 'blade_box', after: [8], rubs: true, shows: ['straight'], hides: ['dull'] },
    11: { onto: 'blade_box', after: [10], rubs: true, shows: ['wax'] },
    12: { onto: 'blade_box', after: [11], rubs: true, shows: ['shiny'], hides: ['wax', 'straight'] },
    13: { onto: 'hilt_box', after: [3], shows: ['newHilt'] },
    14: { onto: 'hilt_box', after: [13], shows: ['screws'] },
    15: { onto: 'blade_box', after: [12, 13], ruinsBefore: [14], rubs: true, shows: ['more'] },
  } as const;

  protected override takeStep(id: number) {
    super.takeStep(id);
    if (id === 7) this.show('jianshui');
    if (id !== 10) return;
    this.show('huoxing');
    this.after(GRINDS_SECONDS, () => this.hide('huoxing'));
  }

  protected override async closing(isWon: boolean) {
    if (!isWon) return super.closing(isWon);
    await this.speak('win');
    this.change('rival', { shows: ['bowl'] });
    this.playAnimation('rival', 'daiji3');
    await this.speak('win2');
  }
}
