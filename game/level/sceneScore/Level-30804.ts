import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-30804.scene.ts';

const WHEELS = 7;
const GODS = ['immortal', 'sorcerer', 'prince', 'hero', 'pig'] as const;

/** A lotus root, a mouse and a pig's nose hide what is missing. */
export default class Level30804 extends GroupPhotoLevelBase<typeof scene> {
  protected override readonly boxes = {
    nose: { hold: 1, hides: ['pig'], makes: ['wheels'], does: () => this.dealShowPlayAnim('wheelsSk') },
  } as const;

  /** The pig's nose no longer itches once he has turned into a wheel. */
  protected override isWished(step: number) {
    return step !== WHEELS || this.at('pig').active;
  }

  protected override async develop() {
    await this.wait(2);
    for (const who of GODS) this.playAnimation(who, 'caught');
  }
}
