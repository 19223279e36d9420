import { usesOf } from '../../stagecraft/uses.ts';
import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-29359.scene.ts';

/** One of the nine may stay as it is. */
export default class Level29359 extends GroupPhotoLevelBase<typeof scene> {
  protected override get stepCount() {
    return 8;
  }

  /** The photo shows whom nobody had seen in the dark, and nothing that is still wrong. */
  protected override develop() {
    for (const [name, { id }] of Object.entries(this.table.faults))
      if (!this.isDone(id!)) usesOf(this.boxOf(this.named(name)))[0]!.does!();
    this.hide('fubiao', 'lang');
    this.show('zei');
  }
}
