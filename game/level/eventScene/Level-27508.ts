import type scene from './Level-27508.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

const CHANGED = 1;
const LOOKED = 2;
const GAVE_UP = 3;

/** The host changes, and then somebody looks closely at the photo. Whoever gives up loses. */
export default class Level27508 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly boxes = {
    curtain: { swipe: 'left', brings: ['clothes'] },
    clothes: { id: CHANGED, onto: 'hostArea' },
    photo: { id: LOOKED, hold: 1.3, when: () => this.completed.has(CHANGED), stays: true },
    giveUp: { tap: 30, stays: true, brings: ['sure'] },
    sure: { id: GAVE_UP, tap: 30 },
  } as const;
}
