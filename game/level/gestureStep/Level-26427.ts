/*
 * Ties the things the player drags or swipes to step ids and targets in one table, and adds what
 * the table can't hold for the two rags. During the wiping, the handler from #wipes hides foam and
 * rag together; after the base class has finished the step, #layDown shows the rag again and puts
 * it back.
 */
import { Skeleton } from '../../../engine/skeleton.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import { ErrandLevelBase } from './ErrandLevelBase.ts';
import type scene from './Level-26427.scene.ts';

type Name = NodeName<typeof scene>;

/** Behind all this there is a bathroom, and before its door her husband. */
export default class Level26427 extends ErrandLevelBase<typeof scene> {
  protected override readonly captions = { 2: '半天以后' };
  protected override readonly boxes = {
    wan: { id: 2, onto: 'chi' },
    saoba: { id: 3, onto: 'meinv' },
    pen1: { id: 15, onto: 'diban' },
    mabu1: this.#wipes(5, 'mabu1', 'meinv', 'after_15'),
    USlide4: { swipe: 'up', brings: ['move4'] },
    move4: { id: 4, onto: 'move10', does: () => void this.named('nv').get(Skeleton)!.setSlot('zhe', 1) },
    USlide6: { id: 6, swipe: 'up' },
    pen2: { id: 17, onto: 'chuang' },
    mabu2: this.#wipes(7, 'mabu2', 'move10', 'after_17'),
    move8: { id: 8, onto: 'chuang' },
    move10: { id: 10, onto: 'cesuo' },
  } as const;

  /** The rag flies home when she has wiped. */
  protected override async takeStep(id: number): Promise<void> {
    // Awaited first, because the rag must not reappear while the base step is still running.
    await super.takeStep(id);
    if (id === 5) this.#layDown('mabu1', 'meinv');
    // This rag is dropped on move10, but the slot to clear belongs to nv, so the target in boxes
    // can't supply the name.
    if (id === 7) this.#layDown('mabu2', 'nv');
  }

  #wipes(id: number, rag: Name, onto: Name, foam: Name): Handling<Name> {
    return { id, onto, stays: true, does: () => this.hide(foam, rag) };
  }

  #layDown(rag: Name, who: 'meinv' | 'nv'): void {
    this.named(who).get(Skeleton)!.setSlot('ma', 0);
    this.show(rag);
    this.putBack(rag);
  }
}
