import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Use } from '../../stagecraft/uses.ts';
import type scene from './Level-27858.scene.ts';
import { TurnsLevelBase } from './TurnsLevelBase.ts';

type Name = NodeName<typeof scene>;
/** Where whoever is sent away goes. */
const OUT = 500;

/**
 * Ten brides under red veils, and two at a time are seen. Each pair may be tested before one is kept; she stays, and the next one
 * takes the free seat. Nobody hears before the end whether it was the right one.
 */
export default class Level27858 extends TurnsLevelBase<typeof scene> {
  protected readonly places = ['leftBox', 'rightBox'] as const;
  protected override readonly boxes = {
    curtain: { swipe: 'down', when: () => this.curStep === 6, brings: ['openCurtain', 'card7'] },
  } as const;
  /** The seat that the next one takes. */
  freed: 'left' | 'right' | undefined;

  /** Tests are only advice. */
  protected override get isClear(): boolean {
    return true;
  }
  /** Test 31 belongs to the third pair. */
  get #tests(): readonly number[] {
    return this.rows.map(({ id }) => Number(id)).filter(id => Math.floor(id / 10) === this.turn.id);
  }
  protected override allows(use: Use<Name>): boolean {
    return super.allows(use) && (use.id === undefined || use.id < 10 || this.#tests.includes(use.id));
  }
  protected override comesFirst(): readonly number[] {
    return this.#tests.filter(id => !this.completed.has(id)).slice(0, 1);
  }

  protected override async enter(): Promise<void> {
    this.show(this.comer, 'leftSeat', 'rightSeat');
    this.hide('card7');
    this.setShown('wool8', this.turn.id === 8);
    this.setShown('phone9', this.turn.id === 9);
    const seats = this.freed ? [this.freed] : (['left', 'right'] as const);
    await Promise.all(seats.map(seat => this.#sitDown(seat)));
    this.show('leftBox', 'rightBox');
  }
  /** The nearest of those who wait takes the seat. */
  #sitDown(seat: 'left' | 'right'): Promise<void> {
    const waiting = this.at('waiting').children.filter(({ active }) => active);
    const next = waiting.at(seat === 'right' ? -1 : 0)!;
    const bride = this.named(`${seat}${this.turn.id}`);
    const { x, y, scaleX, scaleY } = bride;
    next.active = false;
    Object.assign(bride, { position: next.position, scale: next.scaleX });
    return tween(bride).to(0.8, { x, y, scaleX, scaleY }, 'sineInOut').start().done();
  }

  protected override async arrive(strayedTo = ''): Promise<void> {
    this.strayedTo = strayedTo;
    this.freed = (strayedTo || this.turn.to) === 'leftBox' ? 'right' : 'left';
    this.hide('leftBox', 'rightBox');
    if (this.turn.id === 7) this.playSound(this.freed === 'right' ? '2_7' : '3_7');
    const leaving = `${this.freed}${this.turn.id}` as Name;
    await this.glide(leaving, { x: this.freed === 'right' ? OUT : -OUT });
    this.hide(this.curStep < this.turns.length - 1 ? this.comer : leaving);
  }
}
