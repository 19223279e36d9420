import type { NodeName } from '../../common/scene.ts';
import { GestureStoryLevelBase } from './GestureStoryLevelBase.ts';
import type scene from './Level-25753.scene.ts';

type Name = NodeName<typeof scene>;

/** Where the first one stands, and the way that each of the others moves up. */
const QUEUE = [-60, 80, 190, 280, 355] as const;
const BACK = [-75, 15, 110, 205, 300] as const;
const [LAST, IN] = [5, -560];
/** To get down to the camera takes a long swipe. */
const KNEES = 140;

/** The gate shows a photo, and whoever stands before it gets what he had on him then. */
export default class Level25753 extends GestureStoryLevelBase<typeof scene> {
  protected override readonly boxes = {
    DSlide1: {
      id: 1,
      past: KNEES,
      does: () => void this.playAnimation('p1', 'dun'),
      afterwards: () => this.#pass(1),
    },
    move2: { ...this.#wears(2, 2), does: () => this.change('p2', { shows: ['pi'] }) },
    move22: { ...this.#wears(2, 2), does: () => this.change('p2', { shows: ['yanjing'] }) },
    move3: { ...this.#wears(3, 3), does: () => this.change('p3', { shows: ['jiazi'] }) },
    move32: { ...this.#wears(3, 3), does: () => this.change('p3', { shows: ['hei'], hides: ['bai'] }) },
    move33: {
      ...this.#wears(3, 3),
      when: () => this.completed.has(2) && !this.at('move3').active,
      does: () => this.change('p3', { shows: ['zhuang'] }),
    },
    move4: { ...this.#wears(4, 2), does: () => this.change('p4', { shows: ['hui'] }) },
    move42: { ...this.#wears(4, 2), does: () => void this.playAnimation('p4', 'da') },
    move5: { ...this.#wears(5, 1), does: () => this.change('p5', { shows: ['tuoba'] }) },
  } as const;

  /** The gate knows at once whoever looks like his photo. */
  protected override complete(id: number): void {
    super.complete(id);
    this.show('dui'); // over the cross
  }

  /** One of so many things that somebody needs, when it is his turn. */
  #wears(who: 2 | 3 | 4 | 5, of: number) {
    const isFirst = () => this.completed.has(who - 1);
    return { onto: `p${who}`, id: who, of, when: isFirst, afterwards: () => this.#pass(who) } as const;
  }

  /** Nobody has let them in, and they all come out again as they are now. */
  protected override async winAnim(): Promise<void> {
    await this.tell('win');
    for (const [i, x] of BACK.entries()) {
      const who = `p${i + 1}` as Name;
      this.show(who);
      this.glide(who, { x }, 0.7);
    }
    await this.tell('win2');
    return this.suc(0);
  }

  /** In he goes, and the others move up. */
  async #pass(who: number): Promise<void> {
    if (!this.completed.has(who)) return;
    this.hide('cuo');
    await this.glide(`p${who}` as Name, { x: IN }, 0.8);
    this.hide(`p${who}` as Name, 'dui');
    if (who === LAST) return;
    for (let i = who + 1; i <= LAST; i++) this.glide(`p${i}` as Name, { x: QUEUE[i - who - 1]! }, 0.5);
    this.hide(`zp${who}` as Name);
    this.show(`zp${who + 1}` as Name, 'cuo');
    if (who === 2) this.show('move33');
    await this.wait(0.5);
    await this.tell(`ren${who + 1}`);
  }
}
