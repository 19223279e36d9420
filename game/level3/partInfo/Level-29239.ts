import type scene from './Level-29239.scene.ts';
import { given, PartInfoLevelBase } from './PartInfoLevelBase.ts';

/** Ten things make him look away, and each is worth a sip. Under a cloak he would hug the cup and sleep. */
export default class Level29239 extends PartInfoLevelBase<typeof scene> {
  protected override readonly boxes = {
    lineBox: { id: 1, swipe: 'down', stays: true },
    airConditionerNode: { id: 2, hold: 1, stays: true },
    plateBox: { ...given(3), ...this.drawn('human4Sk', 'paizi') },
    switchBox: { id: 4, stays: true },
    human2Node: { id: 5, hold: 1, stays: true },
    clockBox: { id: 6, doubleTap: 'clock', stays: true },
    foodBox: given(7),
    doorBox: { id: 8, doubleTap: 'door', stays: true },
    bookBox: given(9),
    phonographNode: { id: 10, hold: 1, stays: true },
    clothBox: given(11),
  } as const;

  /** The tea tastes of more with every sip, whatever makes him look away. */
  protected override async tell(...lines: string[]) {
    const isSip = /^\d+_2$/.test(lines[0] ?? '');
    await super.tell(...(isSip ? [`${this.completed.size}_2`] : lines));
  }
}
