import type { Node } from '../../../engine/node.ts';
import type scene from './Level-29604.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Nobody is let in. Of the last two she makes sure by telephone, and it rings outside. */
export default class Level29604 extends ReplyDuelLevel<typeof scene> {
  protected override readonly losesAtOnce = true;
  protected override readonly revives = true;
  protected override readonly boxes = {
    drawerBox: {
      swipe: 'down',
      stays: true,
      when: () => !this.at('phoneBox').active,
      does: () => this.show('phoneBox'),
    },
    phoneBox: { id: 6 },
  } as const;

  protected override visitorComes(visitor: Node) {
    this.playLevelSound('knock');
    return super.visitorComes(visitor);
  }

  protected override async deed() {
    this.playLevelSound('ring');
    await super.deed();
  }
}
