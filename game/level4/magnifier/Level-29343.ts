import type scene from './Level-29343.scene.ts';
import { UnderGlassLevelBase } from './UnderGlassLevelBase.ts';

const SACK = '313';

/** The dog may smell the sack before its driver comes, and remembers it. */
export default class Level29343 extends UnderGlassLevelBase<typeof scene> {
  protected override async find(id: string): Promise<void> {
    if (id.endsWith('13') && id !== SACK && !this.known.includes(SACK)) {
      this.known.push(SACK);
      this.tipHelper!.delete(Number(SACK));
    }
    await super.find(id);
  }
}
