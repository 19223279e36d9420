import { random } from '../../../engine/random.ts';
import type { PartName } from '../../common/scene.ts';
import { LEVEL_WIDTH } from '../../common/window.ts';
import type scene from './Level-29219.scene.ts';
import { given, PartInfoLevelBase } from './PartInfoLevelBase.ts';

type Boss = PartName<typeof scene, 'humanRoot'>;
const LIGHT = 2;
const MONEY = 9;

/** Each test gives one away, whoever it is. Money tells nothing: everybody passes. */
export default class Level29219 extends PartInfoLevelBase<typeof scene> {
  protected override readonly boxes = {
    sliceBox: given(1),
    switchBox: { id: LIGHT, doubleTap: 'switch', stays: true },
    barbellBox: given(3),
    penBox: given(4),
    hamburgerBox: given(5),
    bitterGourdBox: given(6),
    bookBox: given(7),
    hatBox: given(8),
    moneyBox: { ...given(MONEY), beyond: 105 }, // it lies beside them
    drawerBox: { brings: ['drawerOpen', 'moneyBox'], does: () => this.#findMoney() },
  } as const;

  /** Everybody looks at it. */
  #findMoney() {
    for (const one of this.partsOf('humanRoot')) this.playAnimation(one, 'wrong');
    this.after(2, () => this.state === 'waitTouch' && this.#calm());
    this.remark('money');
  }
  #calm() {
    this.hide('dark');
    for (const one of this.partsOf('humanRoot')) this.playAnimation(one, 'animation');
  }
  protected override calmDown() {
    super.calmDown();
    this.#calm();
  }
  protected override resume() {
    super.resume();
    this.#calm();
  }

  /** Fakes that have been found; they leave a moment later. */
  protected readonly found: Boss[] = [];
  protected get staying(): Boss[] {
    return this.partsOf('humanRoot').filter(one => !this.found.includes(one));
  }

  /** All of them are tried. Those who are still here afterwards calm down. */
  protected override async act(id: number) {
    const bosses = this.staying;
    const fake = id === MONEY ? undefined : bosses[Math.floor(random() * bosses.length)]!;
    if (fake) this.found.push(fake);
    this.setShown('dark', id === LIGHT);
    for (const one of bosses) this.playAnimation(one, `${one === fake ? 'wrong' : 'right'}${id}` as 'right1');
    await this.wait(1);
    if (fake) this.after(2.5, () => this.#leaves(fake));
  }

  /** Only once: a revive can bring back the moment before. */
  async #leaves(fake: Boss) {
    const { valid, x } = this.at(fake);
    if (!valid) return;
    await this.glide(fake, { x: x < 80 ? -LEVEL_WIDTH : LEVEL_WIDTH }, 0.5);
    this.at(fake).destroy();
  }

  protected override async winAnim() {
    const last = this.staying[0]!;
    await this.glide(last, { x: 80, y: -50 }, 0.6);
    await this.speak('win');
    await this.speakFor(this.at(last), 'talk2', 'win2');
    await this.speak('win3');
    await this.speakFor(this.at(last), 'talk2', 'win4');
    this.suc();
  }
}
