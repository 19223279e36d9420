import type { Node } from '../../../engine/node.ts';
import type scene from './Level-29802.scene.ts';
import { QueueLevelBase } from './QueueLevelBase.ts';

const DRAW = 7;
const CALL = 9;
const given = (id: number) => ({ id, onto: 'area_nv' }) as const;
const trap = (id: number) => ({ ...given(id), unchecked: true }) as const;
/** Things that she carries about her, by the part that they are for. */
const CARRIED = { [DRAW]: 'pencil', [CALL]: 'phone' } as const;
type Carried = keyof typeof CARRIED;

/** Ten women don't want to be chosen. Three things make them just what he looks for, and nobody gets a second chance. */
export default class Level29802 extends QueueLevelBase<typeof scene> {
  /** Taken out, and in the hand of whoever is the first one. */
  protected readonly inHand = new Set<Carried>();

  protected override readonly boxes = {
    propBox_1: given(1),
    propBox_2: given(2),
    propBox_3: given(3),
    propBox_4: given(4),
    slideBox_5: { id: 5, swipe: 'down' },
    propBox_6: given(6),
    slideBox_7: { swipe: 'up', brings: ['propBox_7'], does: () => this.#takeOut(DRAW) },
    propBox_7: { ...given(DRAW), ...this.#held(DRAW) },
    propBox_8: { uses: [trap(12), { id: 8, onto: 'area_nan' }] },
    slideBox_9: { swipe: 'up', brings: ['propBox_9'], does: () => this.#takeOut(CALL) },
    propBox_9: { ...given(CALL), ...this.#held(CALL) },
    propBox_10: given(10),
    propBox_11: trap(11),
    propBox_13: trap(13),
    touchBox_liandao: { onto: 'area_youzi', brings: ['propBox_10'], hides: ['propBox_13'] },
  } as const;

  #takeOut(what: Carried): void {
    this.inHand.add(what);
    this.setOnFirst(CARRIED[what], 1);
    this.tell(CARRIED[what]);
  }
  #held(what: Carried) {
    return { lifted: () => this.setOnFirst(CARRIED[what], 0), putBack: () => this.setOnFirst(CARRIED[what], 1) };
  }

  protected override async sayStep(id: number): Promise<void> {
    if (id === DRAW || id === CALL) this.inHand.delete(id);
    if (id !== CALL) return super.sayStep(id);
    this.acts(this.first, `gets_${CALL}`);
    await this.itemSound(CALL);
    await this.comesIn('nv2', 'left');
    await this.itemSound(CALL, 2);
    this.playSound('fight');
    this.hide('nv2', 'badManSk');
    this.show('dajia');
    this.change('badManSk', { shows: ['plaster'] });
  }

  /** Things that she doesn't need go to the next one. */
  protected override leaves(role: Node, id: number): Promise<void> {
    for (const what of this.inHand) this.setOnFirst(CARRIED[what], 0);
    return super.leaves(role, id);
  }
  protected override calmDown(): void {
    super.calmDown();
    this.hide('dajia');
    this.show('badManSk');
    if (this.queue.length > 0) for (const what of this.inHand) this.setOnFirst(CARRIED[what], 1);
  }

  protected override async winAnim(): Promise<void> {
    await this.speak('win');
    await this.comesIn('pigSk');
    this.hide('propBox_11');
    this.at('nv2').x = this.at('besidePig').x;
    await this.comesIn('nv2');
    await this.speak('win2', 'win3');
    this.suc();
  }
}
