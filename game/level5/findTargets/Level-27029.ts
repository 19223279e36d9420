import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-27029.scene.ts';

/** Apples are piled up in the cart from the bottom, whichever is found first, and some places there have a letter. */
export default class Level27029 extends FindTargetsLevelBase<typeof scene> {
  readonly heap: Point[] = [];

  override onAssetLoadedAllFinishHandle(): void {
    this.heap.push(...this.targets.map(({ name }) => this.named(name).position));
    super.onAssetLoadedAllFinishHandle();
  }

  protected override find(area: Node): Promise<void> {
    const place = this.findCount;
    this.named(area.name.replace(/Area$/, '')).position = this.heap[place]!;
    const letter = this.dict.get(`letter${place}`);
    if (letter) letter.active = true;
    return super.find(area);
  }
}
