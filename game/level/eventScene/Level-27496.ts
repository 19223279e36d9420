import { distance } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import { ChangePlacesLevelBase } from './ChangePlacesLevelBase.ts';
import type scene from './Level-27496.scene.ts';

type Name = NodeName<typeof scene>;
const TOTAL_WRONG = 5;
/** Let go so near to somebody, a guest is meant for his very place. */
const LAP = 45;

/** Pairs want the bench of their own number. A change that helps nobody is counted, and nothing comes of it. */
export default class Level27496 extends ChangePlacesLevelBase<typeof scene> {
  override doubleTapSeconds = 0.3;
  protected override readonly boxes = {
    clothBox: { id: 8, doubleTap: 'cloth' },
    headBox: { id: 9, hold: 1 },
    nv7: { id: 7, onto: 'nan7' },
  } as const;
  wrongTimes = 0;

  /** Nobody sits down on a lap, and nobody beside it is meant. */
  protected override placeNear(guest: Node, from: number): number | undefined {
    const away = this.places.map(place => distance(guest.position, place));
    const nearest = away.indexOf(Math.min(...away));
    if (away[nearest]! > LAP || this.places[nearest]!.kind === this.places[from]!.kind)
      return super.placeNear(guest, from);
    this.speak('otherSide');
    return undefined;
  }

  protected override changed(guests: readonly Name[]): void {
    this.wrongTimes++;
    this.setText('lblWrong', `错误次数：${this.wrongTimes}/${TOTAL_WRONG}`);
    for (const guest of guests) this.figure(`${guest}Sk` as Name).play('aside:no', false, 1);
    this.speak('wrong');
  }
}
