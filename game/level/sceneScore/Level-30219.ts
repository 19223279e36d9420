import type scene from './Level-30219.scene.ts';
import { SuitorsLevelBase } from './SuitorsLevelBase.ts';

const ROSE = { x: -150, y: -250 } as const;

export default class Level30219 extends SuitorsLevelBase<typeof scene> {
  /** What falls down when the bell is rung is for whom she has chosen. */
  protected override readonly boxes = {
    ling: { swipe: 'down', when: () => this.curStep > 1, does: () => this.#drop() },
    meigui: {
      uses: [
        { onto: 'nan1', id: 11, when: () => !this.backsRight },
        { onto: 'nan2', id: 11, when: () => this.backsRight },
      ],
    },
  } as const;

  #drop(): void {
    this.show('meigui');
    this.glide('meigui', ROSE);
  }
}
