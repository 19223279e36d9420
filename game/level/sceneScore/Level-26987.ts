/*
 * Has p2, p3 and p4 strike their poses together and gives them 0.8 seconds to be seen.
 */
import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-26987.scene.ts';

export default class Level26987 extends GroupPhotoLevelBase<typeof scene> {
  protected override async pose() {
    // p1 is left out, as she has no such act and already stands posed.
    for (const who of ['p2', 'p3', 'p4'] as const) this.playAnimation(who, 'poses');
    await this.wait(0.8);
  }
}
