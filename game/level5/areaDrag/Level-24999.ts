import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import { type Box, usesOf } from '../../stagecraft/BoxLevel.ts';
import type scene from './Level-24999.scene.ts';
import { MakeoverLevelBase } from './MakeoverLevelBase.ts';

type Scene = typeof scene;
const [BICYCLE, BLACKOUT] = [8, 9];
/** As many as the socket has lamps. */
const SOCKET = 5;

/** The socket bears five things, and the bicycle as many as you like. */
export default class Level24999 extends MakeoverLevelBase<Scene> {
  protected override readonly reactions = {
    2: { does: () => this.change('mainSk', { hides: ['quilt'] }) },
    [BICYCLE]: { hides: ['mainSk'] },
  } as const;

  /** With all lamps on, the next thing is one too many, whatever it is. */
  protected override boxOf(thing: Node): Box<NodeName<Scene>> {
    const box = super.boxOf(thing);
    if (this.completed.has(BICYCLE) || this.completed.size < SOCKET) return box;
    const uses = usesOf(box).map(use =>
      use.id === BICYCLE ? use : { ...use, id: BLACKOUT, warning: `no_${BLACKOUT}` },
    );
    return { ...box, uses };
  }

  protected override finishByIndex(id: number): void {
    super.finishByIndex(id);
    if (id === BLACKOUT) this.show('dark');
    else this.setShown(`lamp${this.completed.size}`, true);
  }
}
