import type scene from './Level-31270.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Whoever is rich has to sound poor. */
export default class Level31270 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    mantou_box: { id: 4, onto: 'linju' },
  } as const;
}
