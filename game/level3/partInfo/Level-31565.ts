import { fisherYatesShuffle } from '../../common/LevelUtil.ts';
import { beforehand } from '../../stagecraft/ways.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type scene from './Level-31565.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

type Owner = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8;
const OWNERS: readonly Owner[] = [1, 2, 3, 4, 5, 6, 7, 8];
const MOONSTRUCK: Owner = 8;
/** The thing that each of them still lacks to look like himself. */
const LACKS = {
  1: 'curtainBox',
  2: 'bookBox',
  3: 'vineBox',
  4: 'ceilingLampBox',
  5: undefined,
  6: 'kettleBox',
  7: 'butterflyBox',
  8: 'moonBox',
} as const;

/** Things slide in from beside the screen, and wait on the counter. */
const OUTSIDE = 480;
const WAITING = -195.104;

/** Things are handed out one by one. Each goes to its owner, but only when he looks like himself. */
export default class Level31565 extends PartInfoLevelBase<typeof scene> {
  /** In which the things come. */
  readonly order = fisherYatesShuffle([...OWNERS]);

  protected override readonly boxes = {
    item1Box: this.#for(1),
    item2Box: this.#for(2),
    item3Box: this.#for(3),
    item4Box: this.#for(4),
    item5Box: this.#for(5),
    item6Box: this.#for(6),
    item7Box: this.#for(7),
    item8Box: this.#for(8),
    curtainBox: { onto: 'curtainNode', does: () => this.#dressUp(1) },
    bookBox: { onto: 'bookNode', does: () => this.#dressUp(2) },
    vineBox: { onto: 'vineNode', does: () => this.#buckleUp() },
    ceilingLampBox: { onto: 'ceilingLampNode', does: () => this.#dressUp(4) },
    kettleBox: { onto: 'kettleNode', does: () => this.#water() },
    butterflyBox: {
      onto: 'butterflyNode',
      lifted: () => this.hide('butterflySk'),
      putBack: () => this.show('butterflySk'),
      does: () => this.#dressUp(7),
    },
    moonBox: { doubleTap: 'moon', does: () => this.#fillMoon() },
  } as const;

  #for<const N extends Owner>(id: N) {
    return { id, onto: `area${id}`, beyond: 20 } as const;
  }

  protected override async initSk() {
    await this.uncover();
    this.nextStep();
  }

  /** The tips come in the order of the things, and ring whom they speak of. */
  protected override initTips() {
    this.setRingedTips(
      this.order.map(id => [this.tipOf(id), this.row(id)!.tips!]),
      this.at('circleRoot'),
    );
  }

  protected override tipOf(id: Owner) {
    return this.at(`circle${id}`);
  }

  protected override stepOf(tip: TipId) {
    return this.order[Number(tip)]!;
  }

  protected override wayTo(step: TipId) {
    const lacks = LACKS[Number(step) as Owner];
    return beforehand(lacks && this.wayWith(lacks)) ?? super.wayTo(step);
  }

  /** Owners who don't look like themselves yet are described once more. */
  protected override lineForEarly(step: TipId) {
    return `${step}`;
  }

  // ---- looks ---------------------------------------------------------------------------------------

  /** The clothes of somebody before ("raw") and after he has been dressed up ("new"). */
  #pieces(id: Owner, kind: 'raw' | 'new') {
    return this.at(`cloth${id}`).children.filter(({ name }) => name.includes(kind));
  }

  #dressUp(id: Owner) {
    for (const piece of this.#pieces(id, 'raw')) piece.active = false;
    for (const piece of this.#pieces(id, 'new')) piece.active = true;
    this.follow(`dressed_${id}`);
  }

  /** An owner who looks like himself gets his thing. */
  protected override check(id: Owner) {
    return (
      !this.#pieces(id, 'raw').some(({ active }) => active) && this.#pieces(id, 'new').every(({ active }) => active)
    );
  }

  async #buckleUp() {
    this.playAnimation('witchSk', 'animation2');
    await this.wait(1.5);
    this.playAnimation('witchSk', 'animation3');
    this.#dressUp(3);
    this.at('item3Box').width = 120;
  }

  async #water() {
    this.show('wateringSk');
    await this.wait(1.5);
    this.hide('wateringSk');
    this.#dressUp(6);
    await this.playAnimation('vineSk', 'animation', false);
    this.playAnimation('vineSk', 'animation2');
  }

  async #fillMoon() {
    this.hide('moon1');
    this.show('moon2');
    await this.wait(0.7);
    this.hide('mark1Sk');
    this.show('mark2Sk');
    this.#dressUp(MOONSTRUCK);
    this.at('item8Box').height = 600;
  }

  // ---- things --------------------------------------------------------------------------------------

  /** The next thing slides in and is announced. Nothing can be done before one knows whose it is. */
  protected override async nextStep() {
    this.state = 'checkWin';
    super.nextStep();
    const id = this.order[this.curStep - 1]!;
    this.at('itemRoot').x = OUTSIDE;
    this.show(`item${id}Box`);
    await this.glide('itemRoot', { x: WAITING }, 0.5);
    await this.itemSound(id);
    this.setShown('moonBox', id === MOONSTRUCK);
    this.state = 'waitTouch';
  }

  protected override async partAnim(id: Owner) {
    this.hide(`cloth${id}`);
    this.show(`ren${id}`);
    this.checkWin();
  }

  protected override checkWin() {
    super.checkWin();
    if (this.state === 'waitTouch') this.nextStep();
  }

  protected override async winAnim() {
    this.suc();
  }
}
