import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import type scene from './Level-28354.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

type Name = NodeName<typeof scene>;
type Thing = 'bread' | 'melon' | 'mop' | 'bear' | 'carpet' | 'ladder' | 'pizza';
const PROPS = 7;
const LEAN = 6;
/** One more, and all others follow. */
const SPARE_TINS = 2;
/** With the missing one; the highest fall first. */
const TINS = 18;
/** What holds the tower is piled up beside it, from the floor. */
const [BESIDE, FLOOR] = [156, -440];
const OVERLAP = 0.84;

/** The tower leans to the left or to the right, in turn. The missing tin is no cure; the guard is. */
export default class Level28354 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly talkLocks = false;
  /** −1 to the left. */
  leans: -1 | 1 = -1;
  fallen = 0;
  readonly piled = { '-1': FLOOR, '1': FLOOR };

  protected override readonly boxes = {
    bread: this.#holds(1, 'bread'),
    melon: this.#holds(2, 'melon'),
    mop: this.#holds(3, 'mop'),
    bear: this.#holds(4, 'bear'),
    carpet: this.#holds(5, 'carpet'),
    ladder: this.#holds(6, 'ladder'),
    pizza: this.#holds(7, 'pizza'),
    guard: { id: 8, onto: 'gap', when: () => this.completed.size === PROPS, does: () => this.#stand(0) },
    tin: { id: 10, onto: 'gap', does: () => this.#collapse() },
  } as const;

  protected override initNode(): void {
    super.initNode();
    this.#stand(this.leans);
  }

  /** On the side that it falls to a thing holds the tower; on the other one it slips off, and takes a tin with it. */
  #holds(id: number, thing: Thing) {
    const on = (side: -1 | 1) => {
      const onto = side < 0 ? 'left' : 'right';
      const isWrong = () => this.leans !== side;
      const wrong = { onto, stays: true, harms: true } as const;
      return [
        { id, onto, when: () => this.leans === side, does: () => this.#hold(id, side) },
        { ...wrong, when: () => isWrong() && this.fallen < SPARE_TINS, does: () => this.#slip(thing) },
        { ...wrong, id: 9, when: isWrong, does: () => this.#collapse() },
      ] as const;
    };
    return { uses: [...on(-1), ...on(1)] } as const;
  }

  #hold(id: number, side: -1 | 1): void {
    const thing = `held${id}` as Name;
    const { height } = this.at(thing);
    Object.assign(this.at(thing), { x: BESIDE * side, y: this.piled[side] + height / 2 });
    this.piled[side] += height * OVERLAP;
    this.show(thing);
    if (this.completed.size === PROPS - 1) this.show('before_8');
    this.leans = side < 0 ? 1 : -1;
    this.#stand(this.leans);
  }

  #slip(thing: Thing): void {
    this.back(this.at(thing));
    this.show(`fallen${++this.fallen}` as Name);
    this.hide(`tin${TINS - this.fallen}` as Name);
    this.playSound('tin');
    this.speak('slips');
  }

  #stand(side: number): void {
    tween(this.at('tower'))
      .to(0.5, { angle: -side * LEAN }, 'backOut')
      .start();
  }

  #collapse(): void {
    this.playSound('crash');
    this.hide('before_8');
    tween(this.at('tower'))
      .to(0.5, { angle: -this.leans * 80 }, 'quadIn')
      .start();
  }
}
