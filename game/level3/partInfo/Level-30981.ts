import type scene from './Level-30981.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

/** The nest belongs in the fork of the tree, and somebody lives in the hole. */
export default class Level30981 extends TrayLevelBase<typeof scene> {
  protected readonly partInfo = 11;
  protected override readonly boxes = {
    chao: { onto: 'cha', stays: true, does: () => this.#hang() },
    dong: { doubleTap: 'dong', stays: true, when: () => !this.at('area_3').active, does: () => this.show('area_3') },
  } as const;

  #hang() {
    this.moveHome(this.at('chao'), this.at('cha').position);
    this.hide('cha');
    this.show('area_2');
  }

  protected override async winAnim(): Promise<void> {
    await this.comesIn('tuzi');
    await super.winAnim();
  }
}
