import { tween } from '../../../engine/tween.ts';
import { PropBoxLevelBase } from '../../level/propBox/PropBoxLevelBase.ts';
import type scene from './Level-25684.scene.ts';

/** She sinks by half a floor with each thing, and after two of them we follow her. */
const HALF = 300;
/** From her to the middle of what hangs over her hands next. */
const ABOVE = -55;
const THINGS = 10;
const NOODLES = 11;
/** What is within reach from that floor on: whatever stayed behind further up would be missing in the end. */
const AT_FLOOR = { 1: ['zipai', 'jiafa'], 2: ['gousheng', 'lachangQu'], 3: ['miantiao'] } as const;

/** Ten things lengthen the rope. Noodles don't, and the last bit wants somebody below who holds a net. */
export default class Level25684 extends PropBoxLevelBase<typeof scene> {
  protected override readonly boxes = {
    lachangQu: { swipe: 'right', brings: ['lachanggou'], does: () => this.#stretch() },
    miantiao: {
      onto: 'louxia',
      brings: ['hongyi', 'lanyi'],
      does: () => {
        this.follow('miantiao');
        this.tell('reng');
      },
    },
    chuanglian: { swipe: 'right', brings: ['tanzi', 'weijin'], hides: ['chuanglian2'] },
    chuanglian2: { swipe: 'right', brings: ['tanzi', 'weijin'], hides: ['chuanglian'] },
    xiaofangTouch: {
      swipe: 'left',
      does: () => {
        this.opened.push('xiaofangTouch');
        this.glide('xiaofangQu', { x: 170 });
      },
    },
  } as const;

  /** The dog becomes twice as long. */
  #stretch(): void {
    this.follow('lachang');
    const dog = this.at('lachanggou');
    const { scaleX } = dog;
    dog.scaleX = scaleX / 2;
    tween(dog).to(0.3, { scaleX }, 'backOut').start();
  }

  protected override async react(id: number): Promise<void> {
    if (id <= NOODLES) this.#tie(id as 1);
    if (id === NOODLES) void this.#snap();
    await super.react(id);
  }

  /** Its upper end is where her hands were. */
  #tie(id: 1): void {
    const { y } = this.at('nvzu').position;
    Object.assign(this.at(`duan${id}`), { x: 0, y: y + ABOVE - this.at('dongxi').y, active: true });
    this.glide('nvzu', { y: y - HALF }, 0.4);
  }

  async #snap(): Promise<void> {
    await this.wait(0.5);
    await Promise.all([this.glide('upper', { angle: 30 }, 0.2), this.glide('lower', { angle: -30 }, 0.2)]);
    this.playAnimation('mainRole', 'at_12');
    this.glide('lower', { y: -1000 }, 1);
    this.glide('nvzu', { y: this.at('nvzu').y - 1000 }, 1);
  }

  protected override async updateRoleState(): Promise<void> {
    if (this.curStep % 2 === 1 || this.curStep > THINGS) return;
    const floor = this.curStep / 2;
    this.setShown(`ceng${floor}`, true);
    this.show(...(AT_FLOOR[floor as keyof typeof AT_FLOOR] ?? []));
    const up = (name: 'lou' | 'dongxi' | 'nvzu') => this.glide(name, { y: this.at(name).y + 2 * HALF }, 0.5);
    await Promise.all([up('lou'), up('dongxi'), up('nvzu')]);
    this.setShown(`ceng${floor - 1}`, false);
  }
}
