import type scene from './Level-29908.scene.ts';
import { PartInfoLevelBase, trap } from './PartInfoLevelBase.ts';

const LUNCH = 1;
const EAR_PLUGS = 3;
const EYE_MASK = 8;
const BOTTLE = 9;
const COLA = 10;
const PHOTO = 11;

const SLEEPS: { readonly [part: number]: 'animation3' | 'animation4' | 'fed' } = {
  [LUNCH]: 'fed',
  [EAR_PLUGS]: 'animation3',
  [EYE_MASK]: 'animation4',
};

/** Things that make the girl look asleep are parts of the puzzle; the drinks wake her up. */
export default class Level29908 extends PartInfoLevelBase<typeof scene> {
  /** The photo of her parents lies on the bed. */
  pictureGet = false;

  protected override readonly boxes = {
    foodBox: { id: LUNCH, onto: 'mainNode' },
    curtainBox: { id: 2, swipe: 'sideways', hides: ['curtain1', 'lightSk'], brings: ['curtain2'] },
    tissueBox: { id: EAR_PLUGS, onto: 'mainNode' },
    notebookBox: { id: 4, doubleTap: 'notebook', brings: ['notebook2', 'noteSk'] },
    airConditionerBox: { id: 5, tap: 15, stays: true, brings: ['air1Sk'] },
    humidifierBox: { id: 6, doubleTap: 'humidifier', stays: true, brings: ['air2Sk'] },
    blinderBox: {
      id: EYE_MASK,
      onto: 'mainNode',
      lifted: () => this.playAnimation('nvSk', 'animation2'),
      putBack: () => this.playAnimation('nvSk', 'animation'),
    },
    bottleBox: trap(BOTTLE),
    colaBox: trap(COLA),
    pictureBox: { id: PHOTO, swipe: 'up', unchecked: true, does: () => this.change('mainSk', { shows: ['chuang2'] }) },
    phoneNode: { id: 7, hold: 1, brings: ['phone2'] },
    refridgeratorDoorBox: { tap: 15, brings: ['refridgeratorDoor', 'foodBox', 'colaBox'] },
  } as const;

  protected override async initSk() {
    this.showProgress();
    await this.uncover();
    await this.speak('1_17', '1_18');
    this.#ghosts('animation');
    this.state = 'waitTouch';
  }

  #ghosts(act: 'animation' | 'animation2') {
    this.playAnimation('nanSk', act);
    this.playAnimation('motherSk', act);
  }

  /** She lies still, and the ghosts lean in and are satisfied. */
  protected override async partAnim(id: number) {
    if (id === PHOTO) {
      this.pictureGet = true;
      await this.speak('photo');
      return this.checkWin();
    }
    if (id === BOTTLE || id === COLA) {
      this.playAnimation('mainSk', id === COLA ? 'cola' : 'coffee');
      return this.spring(id, async () => {
        await this.itemSound(id);
        await this.wait(0.3);
      });
    }
    this.showProgress();
    this.playAnimation('mainSk', SLEEPS[id] ?? 'animation2');
    await this.itemSound(id);
    await this.wait(0.7);
    this.#ghosts('animation2');
    await this.speak('1_19');
    this.#ghosts('animation');
    await this.wait(0.5);
    this.playAnimation('mainSk', 'animation');
    await this.itemSound(id, 2);
    if (id === EYE_MASK) this.playAnimation('nvSk', 'animation'); // the cat has it back
    this.checkWin();
  }

  protected override async winAnim() {
    this.state = 'over';
    this.hide('nanSk', 'motherSk');
    this.show('farewell');
    await this.speak('1_12');
    await this.playAnimation('mainSk', 'animation5', false);
    await this.speak('1_13', '1_14', '1_15');
    this.hide('imgNode'); // lies above the night
    this.show('winNode');
    await this.speak('1_16');
    this.suc();
  }

  protected override async loseAnim(_trap: number) {
    this.state = 'over';
    await this.wait(0.5);
    this.#ghosts('animation2');
    await this.speak('1_20');
    this.show('loseNode');
    await this.playAnimation('loseNode', 'animation', false);
  }
}
