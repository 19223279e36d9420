import { fisherYatesShuffle } from '../../common/LevelUtil.ts';
import type { NodeName } from '../../common/scene.ts';
import { PropBoxLevelBase } from '../../level/propBox/PropBoxLevelBase.ts';
import type { Use } from '../../stagecraft/uses.ts';
import type scene from './Level-26311.scene.ts';

type Thing = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12;
const [CHICKEN, SWORD, COIN, SPEAR] = [3, 8, 10, 12];
/** A sword let go further to the right is meant for the bed sheet, and a spear above this was only taken off the wall. */
const [BESIDE_HER, OVER_HER] = [225, 40];
/** The first thing for the wrong one is step 21, the last one step 32, and step 33 is the sword without a place for it. */
const [FIRST_SLIP, TEARS, JAIL] = [21, 32, 33];
/** The wine for the right one, the broom for the left one, and the last thing for either. */
const LAST = [FIRST_SLIP, 22, SPEAR, TEARS];
/** What is said as these come. Not all of it is good advice. */
const HINTS = new Map([
  [CHICKEN, 'chicken'],
  [4, 'book'],
  [5, 'lute'],
  [SWORD, 'hide'],
  [9, 'box'],
  [10, 'coin'],
  [11, 'tub'],
  [SPEAR, 'pole'],
] as const);

/** Twelve things, one after the other, and each goes to one of two. The end tells whether all was right. */
export default class Level26311 extends PropBoxLevelBase<typeof scene> {
  readonly numbers: Thing[] = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

  override onLevelLoad(): void {
    fisherYatesShuffle(this.numbers);
    this.numbers.push(11, 12);
    super.onLevelLoad();
    this.hide('chuang');
  }
  protected override async startGame(): Promise<void> {
    await this.tell('start');
    await this.changeScene(
      () => {
        this.hide('ya1', 'ya2');
        this.show('yuan', 'gan', 'nv1', 'nv2');
      },
      1,
      '二十年后...',
    );
    await this.updateRoleState();
    this.state = 'waitTouch';
  }

  /** The next thing. */
  protected override async updateRoleState(): Promise<void> {
    const id = this.numbers.shift()!;
    this.tipFirst(id);
    this.show(`dong${id}`);
    if (id === SWORD) this.show('chuang');
    this.setShown('nurse', id === CHICKEN);
    if (id === SPEAR) this.hide('gan'); // it hangs there itself now
    const hint = HINTS.get(id);
    if (hint && !this.completed.has(JAIL)) await this.tell(hint);
  }

  protected override async react(id: number): Promise<void> {
    if (id === SPEAR) this.change('nv2', { hides: ['after_6'] }); // she needs that hand
    if (id === SWORD) this.setShown('after_chuang', false); // the sheet falls back over it
    if (id === COIN) this.#putBy();
    await super.react(id);
    const slips = [...this.completed].filter(one => one >= FIRST_SLIP);
    if (id >= FIRST_SLIP && slips.length === 1 && !this.isFinish()) await this.tell('spoilt');
  }

  /** A coin is seen for a moment, and then saved. */
  async #putBy(): Promise<void> {
    this.show('tongqian');
    await this.wait(0.5);
    this.hide('tongqian');
  }

  /** Whoever is locked up gets nothing, the sheet is not her, and who only takes the spear off the wall gives it to nobody. */
  protected override allows(use: Use<NodeName<typeof scene>>): boolean {
    if (!super.allows(use)) return false;
    if (use.onto === 'nv1') return use.id !== TEARS || this.at('dong12').y < OVER_HER;
    const isForSheet = use.id === JAIL && this.at('dong8').x > BESIDE_HER;
    return use.onto !== 'nv2' || !(isForSheet || this.completed.has(JAIL));
  }

  protected override lineForEarly(...args: Parameters<PropBoxLevelBase['lineForEarly']>): string | undefined {
    return this.completed.has(JAIL) ? 'locked' : super.lineForEarly(...args);
  }

  protected override isFinish(): boolean {
    return LAST.some(id => this.completed.has(id));
  }

  protected override async winAnim(): Promise<void> {
    await this.tell('win');
    await Promise.all([this.glide('nv1', { x: -690 }, 0.6), this.glide('nv2', { x: 90 }, 0.6)]);
    this.hide('yuan', 'after_4', 'after_8');
    this.change('nv2', { hides: ['after_2'] });
    this.setShown('after_chuang', false);
    void this.glide('nv1', { x: -190 }, 1.2); // with the broom
    await this.tell('win2');
    this.suc();
  }
}
