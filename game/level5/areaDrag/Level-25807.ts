import type scene from './Level-25807.scene.ts';
import { MakeoverLevelBase } from './MakeoverLevelBase.ts';

const [MACHINE, KEYS, DESK, CHAIR, TICKET, HOME] = [1, 2, 3, 4, 5, 9];

/** He plays all day. With all that he needs he wins, and then somebody has to fetch him home. */
export default class Level25807 extends MakeoverLevelBase<typeof scene> {
  protected override readonly reactions = {
    [MACHINE]: { shows: ['area_2'] },
    [KEYS]: { shows: ['area_3'] },
    [DESK]: { shows: ['area_4'] },
    [CHAIR]: { shows: ['area_5'] },
    [TICKET]: { hides: ['baba2'], shows: ['guanjun'] },
  } as const;
  protected override readonly boxes = {
    guanjun: { id: HOME, onto: 'jia' },
  } as const;

  /** What was wasted is missed when the last note is gone. */
  protected override check(): void {
    const isBroke = this.partsOf('gold').every(note => !this.at(note).active);
    if (isBroke && this.isLostInTheEnd && this.state !== 'over') this.decide();
    else super.check();
  }
}
