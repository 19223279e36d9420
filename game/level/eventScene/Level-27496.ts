import type { NodeName } from '../../common/scene.ts';
import { ChangePlacesLevelBase } from './ChangePlacesLevelBase.ts';
import type scene from './Level-27496.scene.ts';

type Name = NodeName<typeof scene>;
const TOTAL_WRONG = 5;

/** Pairs want the bench of their own number. A change that helps nobody is counted, and nothing comes of it. */
export default class Level27496 extends ChangePlacesLevelBase<typeof scene> {
  override doubleTapSeconds = 0.3;
  protected override readonly boxes = {
    clothBox: { id: 8, doubleTap: 'cloth' },
    headBox: { id: 9, hold: 1 },
    nv7: { id: 7, onto: 'nan7' },
  } as const;
  wrongTimes = 0;

  protected override changed(guests: readonly Name[]): void {
    this.wrongTimes++;
    this.setText('lblWrong', `错误次数：${this.wrongTimes}/${TOTAL_WRONG}`);
    for (const guest of guests) this.figure(`${guest}Sk` as Name).play('aside:no', false, 1);
    this.speak('wrong');
  }
}
