import type scene from './Level-24999.scene.ts';
import { RenovationLevelBase } from './RenovationLevelBase.ts';

const [FAN, BICYCLE, BLACKOUT] = [6, 8, 9];
const UNCOVERS = { hides: ['laundry'], brings: ['area_8'] } as const;
/** As many things as the battery has lamps. */
const FULL = 5;

/** The battery is good for five things, and the bicycle for as many as you like. */
export default class Level24999 extends RenovationLevelBase<typeof scene> {
  protected override readonly reactions = {
    2: {
      does: () => {
        this.change('mainSk', { hides: ['quilt'] });
        this.playAnimation('mainSk', 'warm');
      },
    },
    [FAN]: { when: () => this.#isHot },
    7: { hides: ['laundry'], does: () => this.show('area_8') },
    [BICYCLE]: { hides: ['mainSk'], when: () => this.#isEmpty },
  } as const;
  /** Pulled off whichever way. */
  protected override readonly boxes = {
    laundry: {
      uses: [
        { tap: 40, ...UNCOVERS },
        { swipe: 'any', ...UNCOVERS },
      ],
    },
  } as const;

  /** Nobody gets on a bicycle as long as there is power. */
  get #isEmpty(): boolean {
    return !this.completed.has(BICYCLE) && this.completed.size >= FULL;
  }
  /** Everything else is warm, and so is she. */
  get #isHot(): boolean {
    return this.completed.has(BICYCLE) && [1, 2, 3, 4, 5, 7].every(id => this.completed.has(id));
  }
  /** With all lamps out, the next thing is one too many, whatever it is. */
  protected override trapFor(id: number) {
    return this.#isEmpty && id !== BICYCLE ? BLACKOUT : undefined;
  }
  /** She has a wish only when the battery is empty, or when she is too hot. */
  protected override wishNow(): readonly string[] {
    return this.#isEmpty || this.#isHot ? super.wishNow() : [];
  }
  override func_getTips(): string {
    if (this.#isEmpty) this.tipFirst(BICYCLE);
    return super.func_getTips();
  }

  protected override finishByIndex(id: number): void {
    super.finishByIndex(id);
    if (id === BLACKOUT) this.#goDark();
    else if (this.completed.has(BICYCLE))
      for (let i = 1; i <= FULL; i++) this.setShown(`lamp${i}`, id !== FAN || i === 1);
    else this.setShown(`lamp${FULL + 1 - this.completed.size}`, false);
  }

  #goDark(): void {
    this.setShown('new_5', false);
    this.setShown('pa_5', true);
    this.show('dark');
  }
}
