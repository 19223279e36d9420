import type scene from './Level-24991.scene.ts';
import { MakeoverLevelBase } from './MakeoverLevelBase.ts';

/** He takes no money from her, but he eats what she gives him. */
export default class Level24991 extends MakeoverLevelBase<typeof scene> {
  protected override readonly reactions = { 7: { brings: ['bun'] }, 8: { takes: ['bun'] } } as const;
}
