import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type { Gesture } from '../../stagecraft/gestures.ts';
import type scene from './Level-25692.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

const DRY_PEPPER = 6;
const PILLOW = 4;
const SOFA = 7;

const spice = <const N extends number>(id: N) => ({ id, onto: 'riceNode' }) as const;

/** One bowl after the other comes to the table. Each is eaten with something else, and the empty ones pile up. */
export default class Level25692 extends PartInfoLevelBase<typeof scene> {
  protected override readonly boxes = {
    chiliJarBox: spice(1),
    garlicBox: spice(2),
    fingernailBox: this.#nails(),
    fingernail2Box: this.#nails(),
    pillowBox: spice(PILLOW),
    candleBox: spice(5),
    dryPepper1Box: this.#pepper(),
    dryPepper2Box: this.#pepper(),
    dryPepper3Box: this.#pepper(),
    sofaBox: { ...spice(SOFA), follows: (by: Point) => (this.completed.has(PILLOW) ? by : undefined) },
    spicyStripBox: spice(8),
    lameiBox: spice(9),
    curtainBox: spice(10),
    hairBox: {
      ...spice(11),
      lifted: () => this.change('girl', { hides: ['toufa'] }),
      putBack: () => this.change('girl', { shows: ['toufa'] }),
    },
    chilliSauceBox: spice(12),
    spicyChickenBox: spice(13),
    boiledFishBox: spice(14),
    carbinetBox: { brings: ['carbinet', 'spicyStripBox'] },
    refrigeratorBox: { swipe: 'left', brings: ['refrigerator', 'chilliSauceBox'] },
    curtainFullBox: { swipe: 'right', brings: ['curtainBox'] },
  } as const;

  /** The pillow holds the sofa where it is. */
  #isStuck(thing: Node): boolean {
    return thing.isWithin(this.at('sofaBox')) && !this.completed.has(PILLOW);
  }
  /** No hand shows how to carry what doesn't move. */
  override gestureOn(thing: Node): Gesture | undefined {
    return this.#isStuck(thing) ? undefined : super.gestureOn(thing);
  }
  override refuse(thing: Node | undefined, at: Point): void {
    if (thing && this.#isStuck(thing)) this.tellEarly(SOFA, at, [PILLOW]);
    else super.refuse(thing, at);
  }

  /** On either hand. */
  #nails() {
    return {
      ...spice(3),
      lifted: () => this.change('girl', { hides: ['lajiaomeijia'] }),
      putBack: () => this.change('girl', { shows: ['lajiaomeijia'] }),
      does: () => this.hide('fingernailBox', 'fingernail2Box'),
    } as const;
  }

  /** Three of them: for the rice, the chicken and the fish. */
  #pepper() {
    return {
      uses: [
        { onto: 'chickenNode', hides: ['chickenNode'], brings: ['spicyChickenBox'] },
        { onto: 'fishTank', hides: ['fishTank'], brings: ['boiledFishBox'] },
        spice(DRY_PEPPER),
      ],
    } as const;
  }

  protected override async initSk() {
    await this.uncover();
    await this.speak('16');
    this.nextStep();
  }

  protected override async nextStep() {
    super.nextStep();
    if (!this.at('rice').active) await this.comesIn('rice'); // the first one stands there from the beginning
    this.state = 'waitTouch';
  }

  protected override async partAnim(id: number) {
    await this.itemSound(id);
    this.playAnimation('girl', 'animation2');
    await this.wait(0.8);
    this.resultOf(id)!.active = false;
    this.hide('rice');
    await this.playAnimation('girl', 'animation4', false);
    this.at('bowlRoot').children[this.curStep - 1]!.active = true;
    this.playRemoteSound(AUDIO_URL.BOX);
    this.calmDown();
    this.checkWin();
  }
  protected override calmDown() {
    this.playAnimation('girl', 'animation');
  }

  protected override checkWin() {
    super.checkWin();
    if (this.state !== 'waitTouch') return;
    this.state = 'checkWin';
    this.nextStep();
  }

  /** The last bowl has nothing on it. */
  protected override async winAnim() {
    this.change('girl', { shows: ['fire'] });
    this.playAnimation('girl', 'enough');
    await this.speak('hot');
    await this.comesIn('rice');
    this.change('girl', { hides: ['fire'] });
    this.playAnimation('girl', 'content');
    await this.speak('end');
    this.suc();
  }
}
