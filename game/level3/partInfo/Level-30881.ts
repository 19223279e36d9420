import type scene from './Level-30881.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

const [POSTER, PHONE] = [5, 10];

/** Ten noises are hushed. The last ones are hers: an elbow that hurts under a sleeve, and a telephone in her pocket. */
export default class Level30881 extends TrayLevelBase<typeof scene> {
  protected override readonly goals = {
    3: { brings: ['pocketBox', 'ringing'] },
    7: { brings: ['legBox', 'aching'] },
  } as const;

  protected override readonly boxes = {
    pocketBox: { swipe: 'up', brings: ['phone2', 'area_10'], does: () => void this.glide('phone2', { y: -220 }, 0.5) },
    legBox: { swipe: 'up', brings: ['elbow', 'area_9'], does: () => this.change('mainSk', { hides: ['sleeves'] }) },
  } as const;

  /** The small print on the wall, and who has called all the time, are seen from close by. */
  protected override async act(id: number) {
    const closeUp = ({ [POSTER]: 'bigPoster', [PHONE]: 'bigPhone1' } as const)[id];
    if (!closeUp) return;
    this.show(closeUp);
    await this.wait(2);
    this.hide(closeUp);
  }
}
