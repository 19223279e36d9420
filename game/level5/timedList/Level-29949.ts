import type { Node } from '../../../engine/node.ts';
import type scene from './Level-29949.scene.ts';
import { ListPictureLevelBase } from './ListPictureLevelBase.ts';

const HOME_SECONDS = 0.2;

/** Everybody cries in a wrong seat until he is in the list again. */
export default class Level29949 extends ListPictureLevelBase<typeof scene> {
  protected override cryAction(card: Node): Promise<void> | undefined {
    const shaken = super.cryAction(card);
    if (shaken) this.#cry(card.name.replace('item', 'cries'), shaken);
    return shaken;
  }
  async #cry(face: string, shaken: Promise<void>): Promise<void> {
    this.setShown(face, true);
    await shaken;
    await this.wait(HOME_SECONDS);
    this.setShown(face, false);
  }
}
