import type scene from './Level-29529.scene.ts';
import { TurnsLevelBase } from './TurnsLevelBase.ts';

/** Eight things for five people with soap in their eyes. One of them is behind a door. */
export default class Level29529 extends TurnsLevelBase<typeof scene> {
  protected readonly places = ['girlBox', 'dadBox', 'mumBox', 'dogBox', 'toiletBox'] as const;
  protected override readonly boxes = {
    doorBox: { id: 9, doubleTap: 'door', does: () => this.show('openDoor') },
  } as const;
}
