import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-28046.scene.ts';

const BUT_ONE = 11;
const READ_SECONDS = 2;

export default class Level28046 extends GroupPhotoLevelBase<typeof scene> {
  protected override fix(id: number) {
    super.fix(id);
    if (this.completed.size === BUT_ONE) this.#wonder();
  }

  /** There is one thing left that nobody wears or holds. */
  async #wonder(): Promise<void> {
    await this.wait(READ_SECONDS);
    if (this.state !== 'over') await this.tell('mixed');
  }

  protected override mended(fault: string) {
    if (fault !== 'moveNv1' && fault !== 'moveNv2') return;
    const [hers, others] = [this.at('nv1').position, this.at('nv2').position];
    this.move('nv1', others);
    this.move('nv2', hers);
  }

  /** Everybody wants the better half. */
  protected override async develop() {
    await this.wait(1.5);
    for (const who of ['nan1', 'nv1', 'nv2', 'nan2'] as const) this.playAnimation(who, 'pulls');
  }
}
