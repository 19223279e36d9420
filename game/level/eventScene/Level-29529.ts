import type { Node } from '../../../engine/node.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import type scene from './Level-29529.scene.ts';
import { TurnsLevelBase } from './TurnsLevelBase.ts';

/** Twelve things for five people with soap in their eyes. One of them is behind a door. */
export default class Level29529 extends TurnsLevelBase<typeof scene> {
  protected readonly places = ['girlBox', 'dadBox', 'mumBox', 'dogBox', 'toiletBox'] as const;
  protected override readonly tapsPlaces = false;
  override doubleTapSeconds = 0.25;
  protected override readonly boxes = {
    doorBox: { id: 20, doubleTap: 'door', brings: ['openDoor', 'toiletBox'] },
  } as const;

  /** Beside everybody it stays where it was let go. A door that is shut sends it back. */
  protected override back(box: Node) {
    const door = this.at('doorBox');
    if (door.live && isAt(box.worldMiddle, door)) {
      super.back(box);
      this.remark('shut');
    } else this.leaveThere(box);
  }
}
