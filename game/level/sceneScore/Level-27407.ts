import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type scene from './Level-27407.scene.ts';
import { ToolTrayLevelBase } from './ToolTrayLevelBase.ts';

const HOLE = 1;
/** The half that hangs in the room. */
const INSIDE = 5;
/** How grandma takes it. */
const FACES = {
  1: 'amazed',
  4: 'sorry',
  6: 'sly',
  9: 'sorry',
  11: 'sorry',
  12: 'sorry',
  13: 'sly',
  15: 'sorry',
  17: 'cool',
} as const;

/** Half of an air conditioner hangs in the room and half outside, and a pipe joins them. */
export default class Level27407 extends ToolTrayLevelBase<typeof scene> {
  protected override readonly watcher = { who: 'nv', faces: FACES } as const;
  protected readonly tools = {
    1: { onto: 'hole_box', after: [3], rubs: true, shows: ['hole'] },
    2: { onto: 'wall_box', shows: ['marks'] },
    3: { onto: 'wall_box', after: [2], shows: ['board'], hides: ['marks'] },
    4: { onto: 'wall_box', after: [3], shows: ['nails'] },
    5: { onto: 'wall_box', after: [3], ruinsBefore: [4], shows: ['kongtiao'], hides: ['nails'] },
    6: { onto: 'floor_box', shows: ['coil'] },
    7: { onto: 'floor_box', after: [6], rubs: true, hides: ['coil'] },
    8: { onto: 'hole_box', after: [1, 5, 6, 7], shows: ['pipe_in'] },
    9: { onto: 'outside_box', rubs: true, shows: ['drilled'] },
    10: { onto: 'outside_box', after: [9], shows: ['bracket'], hides: ['drilled'] },
    11: { onto: 'outside_box', after: [10], shows: ['bolts'] },
    12: { onto: 'outside_box', after: [11], shows: ['outdoor'], hides: ['bolts'] },
    13: { onto: 'outside_box', after: [14], rubs: true, shows: ['tight'] },
    15: { onto: 'outside_box', after: [13], rubs: true, hides: ['tight'] },
    16: { onto: 'hole_box', after: [8], shows: ['patch'], hides: ['hole'] },
    17: { onto: 'wall_box', after: [15, 16], shows: ['kongtiao_on'], hides: ['kongtiao'] },
  } as const;

  protected override readonly boxes = {
    sym_14_box: { id: 14, swipe: 'left', brings: ['guandao_wai_2'] },
  } as const;

  /** Nobody misses the hole before the half inside hangs: until then the loose plate is what worries her. */
  protected override isWished(step: number) {
    return step !== HOLE || this.isDone(INSIDE);
  }

  /** The pipe outside joins what is there by then. */
  protected override comesFirst(step: TipId): readonly TipId[] {
    return Number(step) === 14 ? [8, 12].filter(tool => !this.isDone(tool)) : super.comesFirst(step);
  }

  /** No sooner said than done, until she remembers what hangs outside. */
  protected override async closing(isWon: boolean) {
    if (!isWon) return super.closing(isWon);
    await this.speak('win');
    this.hide('cold', 'kongtiaoState');
    this.show('off');
    await this.speak('win2');
    this.hide('off');
    this.show('cold', 'kongtiaoState');
    await this.speak('win3');
  }

  protected override takeStep(id: number) {
    super.takeStep(id);
    if (this.isDone(8, 12) && !this.isDone(14)) this.show('sym_14_box');
  }
}
