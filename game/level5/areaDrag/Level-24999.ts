import type { NodeName } from '../../common/scene.ts';
import type scene from './Level-24999.scene.ts';
import { MakeoverLevelBase } from './MakeoverLevelBase.ts';

const [BICYCLE, BLACKOUT] = [8, 9];
/** As many things as the battery has lamps. */
const FULL = 5;

/** The battery is good for five things, and the bicycle for as many as you like. */
export default class Level24999 extends MakeoverLevelBase<typeof scene> {
  protected override readonly reactions = {
    2: {
      does: () => {
        this.change('mainSk', { hides: ['quilt'] });
        this.playAnimation('mainSk', 'warm');
      },
    },
    7: { hides: ['laundry'] },
    [BICYCLE]: { hides: ['mainSk', 'laundry'], when: () => this.#isEmpty },
  } as const;

  /** Nobody gets on a bicycle as long as there is power. */
  get #isEmpty(): boolean {
    return !this.completed.has(BICYCLE) && this.completed.size >= FULL;
  }
  /** With all lamps out, the next thing is one too many, whatever it is. */
  protected override trapFor(id: number) {
    return this.#isEmpty && id !== BICYCLE ? BLACKOUT : undefined;
  }
  /** Only then her legs are cold as well. */
  protected override wishNow(): readonly string[] {
    return this.#isEmpty ? super.wishNow() : [];
  }
  override func_getTips(): string {
    if (this.#isEmpty) this.tipFirst(BICYCLE);
    return super.func_getTips();
  }

  protected override finishByIndex(id: number): void {
    super.finishByIndex(id);
    if (id === BLACKOUT) this.#goDark();
    else if (this.completed.has(BICYCLE)) for (let i = 1; i <= FULL; i++) this.setShown(`lamp${i}`, true);
    else this.setShown(`lamp${FULL + 1 - this.completed.size}`, false);
  }

  #goDark(): void {
    this.setShown('new_5', false);
    this.setShown('pa_5', true);
    this.show('dark');
  }

  /** Once she rides, she speaks from the saddle. */
  protected override showTalk(
    bubble: NodeName<typeof scene>,
    ...words: [text: string, sound: string, hold?: number]
  ): Promise<void> {
    return super.showTalk(this.completed.has(BICYCLE) ? 'talk2' : bubble, ...words);
  }
}
