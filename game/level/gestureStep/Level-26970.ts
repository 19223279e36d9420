import { Sprite } from '../../../engine/sprite.ts';
import { tween } from '../../../engine/tween.ts';
import type scene from './Level-26970.scene.ts';
import { SortingLevelBase } from './SortingLevelBase.ts';

const THINGS = Array.from({ length: 16 }, (_, i) => i + 1);
const THROWN = [2, 4];
/** Things that she puts on. */
const WORN: { readonly [thing: number]: 'erji' | 'yanjing' } = { 5: 'erji', 9: 'yanjing' };
/** How large a thing is in her mother's hand. */
const HIGH = 110;
/** Where her mother stands when she looks in, and where she isn't seen. */
const [IN, OUT] = [-335, -570];

/** Things that look like work stay where they can be seen. */
export default class Level26970 extends SortingLevelBase<typeof scene> {
  protected override readonly reactions = Object.fromEntries(
    THINGS.map(thing => [
      thing,
      {
        left: {
          does: () => this.#look(),
          ...(THROWN.includes(thing) && { throws: true as const }),
          ...(WORN[thing] && { shows: [WORN[thing]] }),
        },
      },
    ]),
  );

  protected async startGame() {
    await this.speak('10001', '10002');
    await this.glide('kaichang2', { x: -20 }, 1);
    await this.speak('10003', '10004');
    this.playLevelSound('door');
    await this.glide('kaichang2', { x: 600 });
    this.map1To2('10005');
  }

  /** Nothing lies there that her mother doesn't see. */
  async #look() {
    await this.glide('leftSpine2', { x: IN });
    await this.wait(0.5);
    await this.glide('leftSpine2', { x: OUT });
  }

  /** She sits down for a moment, and somebody stands in her door. */
  protected async winAnim() {
    await this.cut('map2', 'map3', () => {
      this.enter('leftSpine1', 'map3', [-265, -520]);
      this.enter('rightSpine1', 'map3', [110, -520]);
      this.hide('waipo');
      this.playAnimation('map3Mama', 'zhan');
    });
    await this.speak('10009');
    this.playLevelSound('door');
    this.show('waipo');
    await this.speak('10010');
    this.playAnimation('map3Mama', 'animation4');
    await this.speak('10011');
    this.playAnimation('leftSpine1', 'xiao');
    this.playAnimation('rightSpine1', 'xiao');
    await this.speak('10012');
    this.show('jiesuan3');
    await this.speak('10013');
    this.suc();
  }

  /** Her mother holds up what went to the wrong one. */
  protected async loseAnim() {
    const found = this.rows.find(({ errorTips }) => errorTips === this.mistakes.tip)!;
    await this.cut('map2', 'map4', () => {
      const { frame } = this.named(`move${found.id}`).child('thing')!.get(Sprite)!;
      this.figure('map4Mama').hang('dongxi', frame!, HIGH);
      this.enter('leftSpine1', 'map4', [-235, -520]);
      this.enter('rightSpine1', 'map4', [215, -520]);
      for (const who of ['leftSpine1', 'rightSpine1'] as const) this.playAnimation(who, 'ku');
    });
    await this.speak('10006', '10007');
    this.show('jiesuan4');
    await this.speak('10008');
    await tween(this.at('jiesuan4')).to(1, { scale: 0 }).start().done();
  }
}
