/*
 * Startup, the one drag and both endings of a level. startGame adds the box for move0 and awaits
 * the opening line before it sets waitTouch; dropping move0 onto kc_ge then runs #eat, which moves
 * on through map1To2. winAnim and loseAnim speak the closing lines.
 */
import type scene from './Level-25804.scene.ts';
import { SortingLevelBase } from './SortingLevelBase.ts';

/** Until the first thing lies there. */
const COMING_SECONDS = 0.4;

/** The brother takes what is dear, whatever it looks like, and his sister makes money from the rest. */
export default class Level25804 extends SortingLevelBase<typeof scene> {
  protected override readonly boxes = { move0: { for: 0, onto: 'kc_ge', does: () => this.#eat() } } as const;

  protected override readonly reactions = {
    3: { left: { act: 'lei' } },
    5: { right: { throws: true } },
    9: { right: { throws: true } },
  } as const;

  protected async startGame() {
    this.addBox(this.at('move0'));
    this.setTips([{ id: '0', tips: '拖动汉堡给哥哥' }]);
    await this.speak('101');
    this.state = 'waitTouch';
  }

  async #eat(): Promise<void> {
    this.playAnimation('kc_ge', 'chi');
    await this.speak('1');
    // Replaced before map1To2, so the tip about the first drag is gone when the next part comes
    // in.
    this.setTips(this.dealtRows);
    await this.map1To2('grown');
    await this.wait(COMING_SECONDS);
  }

  protected async winAnim() {
    // Handed to cut as a callback, so that the entry, the change of clothes and the new animation
    // happen together.
    const swap = () => {
      this.enter('leftSpine1', 'map3', [30, -560]);
      this.change('leftSpine1', { hides: ['clothes'], shows: ['nv4langzi'] });
      this.playAnimation('leftSpine1', 'fu');
    };
    await this.cut('map2', 'map3', swap, '十年后');
    await this.speak('102', '1022', '103');
    this.playAnimation('ma3', 'jing');
    await this.speak('104');
    this.suc();
  }

  protected loseAnim() {
    return this.speak('105');
  }
}
