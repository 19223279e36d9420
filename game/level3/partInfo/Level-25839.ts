import type scene from './Level-25839.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

const CHILLI = 13;
const BRUSH = 14;
const SCRUB = 15;

const cook = (id: number) => ({ id, onto: 'bowlNode' }) as const;

/** Twelve things go into the pot, and chilli over them. Who then asks for chopsticks gets a brush. */
export default class Level25839 extends PartInfoLevelBase<typeof scene> {
  protected override readonly uncounted = [CHILLI, BRUSH];

  protected override readonly boxes = {
    shoelacesBox: cook(1),
    hairBox: {
      ...cook(2),
      lifted: () => this.change('mainSk', { hides: ['toufa'] }),
      putBack: () => this.change('mainSk', { shows: ['toufa'] }),
    },
    faceBox: {
      ...cook(3),
      lifted: () => this.change('mainSk', { hides: ['mianmo'] }),
      putBack: () => this.change('mainSk', { shows: ['mianmo'] }),
    },
    coatBox: cook(4),
    plantBox: cook(5),
    pipeBox: cook(6),
    curtainBox: cook(7),
    mushroomBox: cook(8),
    needleMushroomBox: cook(9),
    stoneBox: cook(10),
    pillowBox: cook(11),
    popcornBox: cook(12),
    canBox: cook(CHILLI),
    brushBox: { id: BRUSH, onto: 'girlNode' },
    doorBox: { doubleTap: 'door', hides: ['door1'], brings: ['door2', 'coatBox'] },
    girlBox: { id: SCRUB, swipe: 'left', unchecked: true },
    scissorsBox: { onto: 'shoelaces', makes: ['shoelacesBox'], does: () => this.#cut() },
    hammerBox: { onto: 'gap', makes: ['hold', 'mushroomBox'], does: () => this.breakWall() },
  } as const;

  protected override initSk() {
    this.state = 'waitTouch'; // touches are taken from the start
    return this.uncover();
  }

  async #cut() {
    this.show('scissorSk');
    await this.wait(1);
    this.hide('scissorSk');
  }

  protected override async partAnim(id: number) {
    if (id === SCRUB) return this.#scrub();
    if (id === BRUSH) {
      this.change('mainSk', { hides: ['kuaizishou'], shows: ['shuazishou'] });
      this.playAnimation('mainSk', 'scrubs');
      this.show('girlBox');
      this.state = 'waitTouch';
      this.speak('brush');
      return;
    }
    if (id === CHILLI) {
      this.show('canSk');
      this.playFadeInAnim('chilli', 1);
      await this.wait(1);
      this.hide('canSk');
    }
    this.playAnimation('mainSk', 'animation2');
    await this.itemSound(id);
    this.calmDown();
    if (id === CHILLI) this.speak('chopsticks');
    this.state = 'waitTouch';
  }

  /** Clean hands end it. */
  protected override get isComplete() {
    return false;
  }
  async #scrub() {
    this.state = 'over';
    await this.speak('scrub');
    this.change('mainSk', { hides: ['shuazishou'] });
    this.playFadeOutAnim('chilli', 1);
    this.playFadeOutAnim('itemRoot', 1);
    await this.workWith('brushBox', 'bowlNode', 'rub');
    this.change('mainSk', { shows: ['shuazishou'] });
    this.finish();
  }

  protected override async winAnim() {
    this.show('friends');
    await this.speak('end', 'last');
    this.suc();
  }
}
