import type scene from './Level-27165.scene.ts';
import { ToolTrayLevelBase } from './ToolTrayLevelBase.ts';

/** How the angler takes it. */
const FACES = { 3: 'sorry', 4: 'sly', 6: 'sly', 10: 'sorry', 11: 'amazed', 15: 'amazed' } as const;

/**
 * The bait and the rod are made in the tray's own kitchen. Whoever casts without feeding the fish first goes home empty-handed.
 */
export default class Level27165 extends ToolTrayLevelBase<typeof scene> {
  protected override readonly crashes = true;
  protected override readonly watcher = { who: 'owner', faces: FACES } as const;
  protected readonly tools = {
    1: { onto: 'ground', shows: ['sym_4'] },
    2: { onto: 'ground', after: [1], shows: ['feed'] },
    3: { onto: 'ground', after: [2], shows: ['soak'] },
    4: { onto: 'ground', after: [3], rubs: true, shows: ['dough'], hides: ['feed', 'soak'] },
    5: { onto: 'rest_box', shows: ['rest'] },
    6: { onto: 'owner', shows: ['sym_6'] },
    7: { onto: 'rod_box', after: [6], shows: ['line'] },
    8: { onto: 'rod_box', after: [7], shows: ['bob'] },
    9: { onto: 'rod_box', after: [7], shows: ['clip'] },
    10: { onto: 'rod_box', after: [7], shows: ['lead'] },
    11: { onto: 'rod_box', after: [7], shows: ['hook'] },
    13: { onto: 'rod_box', after: [11], shows: ['bait'], made: { by: [1, 2, 3, 4], from: 'sym_4' } },
    15: {
      onto: 'water',
      shows: ['cast'],
      after: [5],
      ruinsBefore: [16],
      made: { by: [6, 7, 8, 9, 10, 11, 13], from: 'sym_6' },
    },
  } as const;

  protected override readonly boxes = {
    sym_4_close_box: {
      swipe: 'sideways',
      brings: ['yuer_move'],
      does: () => {
        this.hide('sym_4_close', 'dough');
      },
    },
    yuer_move: { id: 16, onto: 'water' },
  } as const;

  protected override takeStep(id: number) {
    super.takeStep(id);
    if (id === 4) this.show('sym_4_close');
    if (this.isDone(6, 7, 8, 9, 10, 11, 13) && !this.isDone(16)) {
      this.hide('sym_6');
      this.show('hungry');
      this.setShown('sym_4_close_box', this.at('sym_4_close').active);
    }
    if (id === 16) this.hide('hungry');
  }

  /** Fish that smell the bait ask for what is left of it, until they have got it. */
  protected override wishNow(): readonly string[] {
    return this.state !== 'over' && this.at('hungry').active ? ['hungry'] : super.wishNow();
  }

  protected override async closing(isWon: boolean) {
    if (!isWon) return super.closing(isWon);
    await this.speak('win', 'win2');
    this.change('jiesuan4', { shows: ['fish'] });
    this.playAnimation('jiesuan4', 'tired');
    this.playAnimation('nan4', 'pleased');
    await this.speak('win3');
    this.change('jiesuan4', { hides: ['fish'] });
    this.show('endView');
  }
}
