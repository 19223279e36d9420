import type scene from './Level-28856.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

const [THROUGH, STUCK] = [11, 12] as const;
/** So far the sofa moves with each piece of butter. */
const SLIDES = 9;
/** The sofa, who holds on to it, and where butter goes on them. */
const WITH_IT = ['zu', 'shafa', 'area_2', 'area_3', 'area_5', 'area_6', 'area_8'] as const;

export default class Level28856 extends TrayLevelBase<typeof scene> {
  protected readonly partInfo = {
    ...Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map(id => [id, {}])),
    [THROUGH]: { precondition: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] },
  };
  protected override readonly boxes = {
    shafa: {
      uses: [
        { id: THROUGH, swipe: 'right', stays: true },
        { id: STUCK, swipe: 'right', stays: true, when: () => !this.check(THROUGH) },
      ],
    },
  } as const;

  protected override do(id: number): void {
    super.do(id);
    if (id < THROUGH) for (const name of WITH_IT) this.glide(name, { x: this.at(name).x + SLIDES });
  }

  /** Across the room, and out at the window. */
  protected override async act(id: number): Promise<void> {
    if (id !== THROUGH) return;
    await this.glide('shafa', { x: 130 }, 0.5);
    this.playSound('fly');
    await this.glide('shafa', { x: 520, y: 260 }, 0.5);
    this.hide('shafa');
  }
}
