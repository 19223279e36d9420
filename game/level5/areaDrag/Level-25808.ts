import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import type scene from './Level-25808.scene.ts';
import { RenovationLevelBase } from './RenovationLevelBase.ts';

type Bride = Extract<NodeName<typeof scene>, `xinliang_${string}`>;
const [DRYER, MICROPHONE, LIGHT, PUMP, DURIAN, CAKE, COCKROACH] = [1, 2, 3, 4, 5, 6, 7];
/** The grooms who leave at each thing that their wife is used to. */
const LEAVES: Readonly<Record<number, readonly number[]>> = {
  [DRYER]: [1],
  [MICROPHONE]: [2, 3],
  [LIGHT]: [4],
  [PUMP]: [5, 6],
  [DURIAN]: [7, 8, 9],
  [CAKE]: [10, 11, 12, 13, 14],
  [COCKROACH]: [15, 16, 17],
};
const [AWAY, DARK_SECONDS] = [900, 1.2];

/** Eighteen veils, and one wife. Whatever he does in his everyday life drives the others away. */
export default class Level25808 extends RenovationLevelBase<typeof scene> {
  /** He eats the durian when he has the knife, too. */
  protected hasDurian = false;
  protected holdsKnife = false;
  /** The knife is for him and for the cake, once each. */
  protected readonly halved = new Set<'xinlangTarget' | 'dangao'>();

  protected override readonly boxes = {
    fengtongDrag: { id: DRYER, onto: 'xinlangTarget', when: () => !this.holdsKnife, ...this.#from('zcrfentong') },
    huatongDrag: { id: MICROPHONE, onto: 'xinlangTarget', when: () => !this.holdsKnife, ...this.#from('zcrmaikefen') },
    kaiguan: { id: LIGHT, tap: 30, when: () => this.completed.has(PUMP), does: () => this.#sleep() },
    daqitongDrag: { id: PUMP, onto: 'xinlangTarget', when: () => !this.holdsKnife },
    liulianDrag: { for: DURIAN, onto: 'xinlangTarget', brings: ['liulianqieguan'], does: () => this.#giveDurian() },
    daoziDrag: {
      uses: [
        { for: DURIAN, onto: 'xinlangTarget', stays: true, does: () => this.#useKnife('xinlangTarget') },
        {
          onto: 'dangao',
          stays: true,
          hides: ['dangao'],
          brings: ['dangaoDrag'],
          does: () => this.#useKnife('dangao'),
        },
      ],
    },
    dangaoDrag: { id: CAKE, onto: 'xinlangTarget' },
    zhuoziDrag: { swipe: 'right', hides: ['xu'], brings: ['zhanglangDrag'], does: () => this.#putDown() },
    zhanglangDrag: { id: COCKROACH, onto: 'xinlangTarget' },
  } as const;

  /** The host holds it until somebody takes it. */
  #from(slot: 'zcrfentong' | 'zcrmaikefen') {
    return {
      lifted: () => this.change('zhuchiren', { hides: [slot] }),
      putBack: () => this.change('zhuchiren', { shows: [slot] }),
    } as const;
  }

  /** With the first of his habits somebody thinks of a knife for all that is to be cut. */
  protected override finishByIndex(id: number): void {
    for (const bride of LEAVES[id] ?? []) this.#leave(`xinliang_${bride}` as Bride);
    if (this.halved.size < 2) this.show('daoziDrag');
    super.finishByIndex(id);
  }

  /** One of the two that belong together is there already. */
  override func_getTips(): string {
    const given = this.hasDurian ? '榴莲和' : this.holdsKnife ? '和刀' : '';
    return super.func_getTips().replace(given, '');
  }

  #giveDurian(): void {
    this.hasDurian = true;
    this.#eatDurian();
  }
  async #useKnife(on: 'xinlangTarget' | 'dangao'): Promise<void> {
    const isFirst = !this.halved.has(on);
    this.halved.add(on);
    if (isFirst && on === 'xinlangTarget') {
      this.holdsKnife = true;
      this.change('xinlang', { shows: ['dao'] });
      this.#eatDurian();
    }
    if (this.halved.size === 2) this.hide('daoziDrag');
    else this.back(this.at('daoziDrag'));
  }
  #eatDurian(): void {
    if (!this.hasDurian || !this.holdsKnife) return;
    this.holdsKnife = false;
    this.change('xinlang', { hides: ['dao'] });
    this.hide('liulianqieguan');
    this.finishByIndex(DURIAN);
  }

  /** The cake stood on the table. */
  #putDown(): void {
    for (const cake of ['dangao', 'dangaoDrag'] as const) Object.assign(this.at(cake), { x: 302, y: -385 });
    this.rememberHome(this.at('dangaoDrag'));
  }

  async #leave(bride: Bride): Promise<void> {
    this.playAnimation(bride, 'pao');
    await this.wait(0.5);
    const { x } = this.at(bride);
    await this.glide(bride, { x: x + (x < 0 ? -AWAY : AWAY) }, 0.9);
    this.hide(bride);
  }

  async #sleep(): Promise<void> {
    this.show('hei');
    await this.wait(DARK_SECONDS);
    this.hide('hei');
  }

  protected override async winAnim(): Promise<void> {
    const { y, scale } = this.at('xinlang');
    tween(this.at('wanted')).to(0.8, { x: 0, y: 190, scaleX: 1.7, scaleY: 1.7 }).start();
    await tween(this.at('laopo')).to(0.8, { x: 90, y, scale }).start().done();
    return super.winAnim();
  }
}
