import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type scene from './Level-29587.scene.ts';
import { TurnsLevelBase } from './TurnsLevelBase.ts';

/** Eight things for a family that stands in the water. */
export default class Level29587 extends TurnsLevelBase<typeof scene> {
  protected readonly places = ['dadBox', 'babyBox', 'grannyBox', 'grandpaBox', 'mumBox', 'catBox'] as const;
  protected override readonly tapsPlaces = false;

  /** One wrong thing costs all three tries: it is enough to lose in the end, and father says so. */
  protected override arrive(strayedTo = ''): void | Promise<void> {
    if (strayedTo) this.setText('remainLbl', '0');
    return super.arrive(strayedTo);
  }
  protected override async missed(line: string, step: TipId): Promise<void> {
    const isFirst = this.mistakes.made === 0;
    await super.missed(line, step);
    if (isFirst) await this.tell('spent');
  }
}
