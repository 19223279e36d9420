import { showPicture } from '../../stagecraft/pictures.ts';
import type scene from './Level-27988.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level27988 extends MakeOverLevelBase<typeof scene> {
  /** Wherever the tape is let go, it sticks to the tweezers, which are another thing then. */
  protected override readonly boxes = {
    tuomao: { tap: Number.POSITIVE_INFINITY, does: () => this.#stick() },
  } as const;

  protected isTaped = false;

  /** The question brings the tape. Asked again after a revive, it finds it on the tweezers. */
  protected override cue(line: string): void {
    super.cue(line);
    if (this.isTaped) this.at('tuomao').active = false;
  }

  #stick(): void {
    this.isTaped = true;
    this.setText('niezi_name', '胶带镊子');
    const { width, height } = this.at('taped');
    showPicture(this.named('niezi_sp'), this.at('taped'), width, height);
  }
}
