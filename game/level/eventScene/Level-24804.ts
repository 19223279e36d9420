import type scene from './Level-24804.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

/** Eight things are bought in any order, then the sun is bribed. */
export default class Level24804 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly boxes = {
    qian: this.spots({
      1: 'moto',
      2: 'gou',
      3: 'nainai',
      4: 'shulin',
      5: 'nvhai',
      7: 'lunzi',
      8: 'laoshu',
      6: 'lu',
      9: 'taiyang',
    }),
    yaodai: { id: 10, onto: 'yeye' },
    nainai: { id: 11, onto: 'moto', hides: ['nvhai'], brings: ['chengke', 'qishou'] },
  } as const;

  protected override async takeStep(id: number): Promise<void> {
    if (id === 4) this.hide('shulin');
    if (id === 9) this.show('yaodai');
    if (id === 10) this.glide('yeye', { y: -246 }, 0.5);
    await super.takeStep(id);
  }

  /** They arrive, and nobody needs them any more. */
  protected override async winAnim(): Promise<void> {
    await Promise.all([
      this.glide('moto', { x: 30 }, 0.8),
      this.glide('laoshu', { x: 175, y: -395 }, 0.8),
      this.glide('gou', { x: 285 }, 0.8),
    ]);
    await super.winAnim();
  }
}
