import type scene from './Level-27204.scene.ts';
import { ToolTrayLevelBase } from './ToolTrayLevelBase.ts';

/** How the sculptor takes it. */
const FACES = {
  1: 'puzzled',
  2: 'sly',
  5: 'amazed',
  7: 'puzzled',
  8: 'amazed',
  9: 'amazed',
  11: 'amazed',
  13: 'amazed',
} as const;
/** The one in the ice can be seen a little better after each of these. */
const CLEARS = [1, 5, 7, 8, 9, 11, 13, 14];
const CLEARER = 25;

/** The less ice there is, the more there is in it. */
export default class Level27204 extends ToolTrayLevelBase<typeof scene> {
  protected override readonly endsThere = 'always';
  protected override readonly watcher = { who: 'nv', faces: FACES } as const;
  protected readonly tools = {
    1: { onto: 'ice_box', after: [3], rubs: true, shows: ['chips'] },
    2: { onto: 'ice_box', after: [3], ruinsBefore: [4], rubs: true, hides: ['ice3'] },
    3: { onto: 'ice_box', shows: ['handleNode'] },
    4: { onto: 'ice_box', after: [3], rubs: true, shows: ['swan'] },
    5: { onto: 'ice_box', after: [4], rubs: true },
    6: { onto: 'floor_box', after: [1], rubs: true, shows: ['dust'], hides: ['chips'] },
    7: { onto: 'ice_box', after: [2], rubs: true, hides: ['ice2', 'swan'] },
    8: { onto: 'ice_box', after: [7], rubs: true },
    9: { onto: 'ice_box', after: [8], rubs: true, shows: ['wet'] },
    11: { onto: 'ice_box', after: [7], rubs: true },
    12: { onto: 'floor_box', after: [6], rubs: true, hides: ['dust'] },
    13: { onto: 'ice_box', after: [14], rubs: true, hides: ['wet', 'ice1'] },
  } as const;

  protected override readonly boxes = {
    koudai: { swipe: 'up', brings: ['baowenbei'] },
    baowenbei: { id: 14, onto: 'ice_box', when: () => this.isDone(1, 5, 8, 9, 11) },
  } as const;

  protected override takeStep(id: number) {
    if (CLEARS.includes(id)) this.at('inside').opacity += CLEARER;
    super.takeStep(id);
  }

  protected override showEnd(isWon: boolean) {
    if (isWon) return;
    this.playSound('10002');
    this.playAnimation('jiesuan_fail', 'animation2', false);
  }

  protected override async closing(isWon: boolean) {
    if (!isWon) return super.closing(isWon);
    await this.speak('win', 'win2');
    this.playAnimation('winNode', 'begs');
    await this.speak('win3');
  }
}
