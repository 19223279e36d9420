import type scene from './Level-27451.scene.ts';
import { ListPlacementLevelBase } from './ListPlacementLevelBase.ts';

export default class Level27451 extends ListPlacementLevelBase<typeof scene> {
  protected override readonly looksSeconds = 0.5;

  /** Instead of a mark. */
  protected override praise(_page: number, role: number): void {
    this.setShown(`done_${role}`, true);
  }
  /** Only the player turns the pages, and whenever he likes. */
  protected override async turnOn(): Promise<void> {}
  protected override get isHeard(): boolean {
    return false;
  }
}
