import type scene from './Level-24999.scene.ts';
import { MakeoverLevelBase } from './MakeoverLevelBase.ts';

const [BICYCLE, BLACKOUT] = [8, 9];
/** As many as the socket has lamps. */
const SOCKET = 5;

/** The socket bears five things, and the bicycle as many as you like. */
export default class Level24999 extends MakeoverLevelBase<typeof scene> {
  protected override readonly reactions = {
    2: { does: () => this.change('mainSk', { hides: ['quilt'] }) },
    [BICYCLE]: { hides: ['mainSk'] },
  } as const;

  /** With all lamps on, the next thing is one too many, whatever it is. */
  protected override trapFor(id: number) {
    const isFull = !this.completed.has(BICYCLE) && this.completed.size >= SOCKET;
    return isFull && id !== BICYCLE ? BLACKOUT : undefined;
  }

  protected override finishByIndex(id: number): void {
    super.finishByIndex(id);
    if (id === BLACKOUT) this.show('dark');
    else this.setShown(`lamp${this.completed.size}`, true);
  }
}
