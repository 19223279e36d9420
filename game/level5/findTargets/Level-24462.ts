/*
 * Fades the trails in one after another and names each card's own trail as its target. Filling a
 * slot swaps the scenery of that trail and sends the head along it. When one slot is left, the
 * bricklayer's card comes out, after the line being told has ended.
 */
import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { changeScenery, followLine } from '../../stagecraft/cues.ts';
import { type CardRow, TimedListLevelBase } from '../../stagecraft/TimedListLevelBase.ts';
import type scene from './Level-24462.scene.ts';

const BRICKLAYER = 10;
/** Where a trail leaves the yard. */
const END = 260;
const [APPEARS, WALKS] = [0.15, 1.2];

/**
 * A person laid on his own trail walks it once more in his colour. Nobody thinks of the bricklayer before the others are found.
 */
export default class Level24462 extends TimedListLevelBase<typeof scene> {
  override isRandomList = true;
  protected override readonly cheerSeconds = 1;

  override onAssetLoadedAllFinishHandle() {
    super.onAssetLoadedAllFinishHandle();
    for (const [i, { id }] of this.rows.entries()) {
      const trail = this.named(`before_${id}`);
      trail.opacity = 0;
      // Row i waits i * 0.15, so the tenth trail begins at 1.35 and is full at 1.5.
      tween(trail)
        .wait(i * APPEARS)
        .to(APPEARS, { opacity: 255 })
        .start();
    }
    this.tell('start');
  }

  /** Anywhere along a trail. */
  protected override usesOf({ id }: CardRow) {
    return [{ id, onto: `way${id}` as never }];
  }

  protected override fill(slot: Node, row: CardRow) {
    super.fill(slot, row);
    changeScenery(this.dict, `${row.id}`);
    const { x } = slot;
    // x was read before the walk, which ends with the head back at that place; the bricklayer
    // doesn't walk.
    if (row.id !== BRICKLAYER) tween(slot).to(WALKS, { x: END }).to(APPEARS, { x }).start();
    const missing = this.slots.filter(one => !one.active);
    if (missing.length === 1) this.#suspectHim();
  }

  /**
   * What the latest playTipsAudio() returned, kept for #suspectHim(); awaiting undefined goes on
   * at once.
   */
  #told: Promise<void> | void = undefined;
  protected override playTipsAudio(id: number) {
    this.#told = super.playTipsAudio(id);
    return this.#told;
  }

  async #suspectHim() {
    await this.#told;
    await this.tell('last');
    this.show('item10');
  }

  protected override async ending() {
    await this.tellFor(`cfg${BRICKLAYER}`);
    followLine(this.dict, 'win');
    await this.tellFor('win');
  }
}
