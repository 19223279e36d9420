import type { NodeName } from '../../common/scene.ts';
import type { Use } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type scene from './Level-27745.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

const BOARD = 2;
const TAPE = 3;
const LEGS = 6;
const BATH = 7;
const SLEEP = 9;
/** The bed comes down by so much. */
const LEG = 54;

/** Everything can be done in any order, and she decides when it is enough. The first thing forgotten lets him in. */
export default class Level27745 extends PartInfoLevelBase<typeof scene> {
  /** The board is in the cabinet, and cannot be had any more. */
  isSealedIn = false;

  protected override readonly boxes = {
    wireBox: { id: 1, swipe: 'down', hides: ['screen', 'wire1'], brings: ['wire2'] },
    boardBox: {
      id: BOARD,
      onto: 'window1',
      lifted: () => this.hide('board'),
      putBack: () => this.show('board'),
      brings: ['boardWindow'],
    },
    tapeBox: { id: TAPE, onto: 'carbinet1', behind: ['board'], does: () => this.#seal() },
    latchBox: { id: 4, swipe: 'left', hides: ['latch1', 'open'], brings: ['latch2', 'door1'] },
    needleworkBox: { id: 5, onto: 'sofa', brings: ['thorn'] },
    hammerBox: { id: LEGS, onto: 'underBed', does: () => this.#shorten() },
    nvBox: {
      id: BATH,
      onto: 'bathRoomDoor1',
      lifted: () => this.hide('mainSk'),
      putBack: () => this.show('mainSk'),
      does: () => this.#visitBath(),
    },
    bucketBox: { id: 8, onto: 'hole1', hides: ['hole1'], brings: ['hole2'] },
    foodBox: { onto: 'mainNode', makes: ['nvBox'], does: () => this.#eat() },
    powderBox: { onto: 'cupBox', hides: ['cupBox'], brings: ['bucketBox'] },
    cupBox: { onto: 'powderBox', hides: ['powderBox'], brings: ['bucketBox'] },
    carbinetBox: { swipe: 'right', brings: ['carbinet2', 'board', 'boardBox'] },
    doorBox: { doubleTap: 'door', hides: ['door1'], brings: ['door2', 'latchBox'] },
    drawerBox: { swipe: 'down', brings: ['drawerOpen', 'needleworkBox'] },
    checkWinBox: { id: SLEEP, unchecked: true },
  } as const;

  /** Taped too early, the cabinet keeps the board. */
  protected override missingFor({ id }: Use<NodeName<typeof scene>>): readonly TipId[] {
    if (id === SLEEP) return this.partIds.filter(one => !this.completed.has(one));
    return id === TAPE && !this.completed.has(BOARD) ? [BOARD] : [];
  }

  /** With the board shut in, only the night leads on, and a revive after it. */
  protected override get extraTip() {
    const isLeft = this.partIds.some(id => id !== BOARD && !this.completed.has(id));
    if (!this.isSealedIn || isLeft) return undefined;
    return { thing: this.at('checkWinBox'), gesture: 'tap', tip: '木板封在柜子里了，点击睡觉，复活后重来' } as const;
  }

  protected override async initSk() {
    this.hide('progressLbl'); // only the night tells whether it was enough
    await this.uncover();
    await this.speak('1_9');
    this.state = 'waitTouch';
  }

  // ---- what she does -------------------------------------------------------------------------------

  #seal() {
    this.isSealedIn = !this.completed.has(BOARD);
    this.hide('carbinet2', 'carbinetBox');
    this.show('tape');
  }

  async #shorten() {
    await this.dealShowPlayAnim('hammerSk');
    await this.glide('bed', { y: -LEG }, 0.2);
  }

  async #eat() {
    this.playAnimation('mainSk', 'animation2');
    await this.speak('ready');
    this.playAnimation('mainSk', 'animation');
  }

  async #visitBath() {
    this.swap('bathRoomDoor1', 'bathRoomDoor2');
    await this.wait(1);
    this.swap('bathRoomDoor2', 'bathRoomDoor1', 'chouqi');
    this.show('mainSk');
  }

  // ---- to bed --------------------------------------------------------------------------------------

  protected override async partAnim(id: number) {
    if (id === SLEEP) return this.#goToBed();
    this.state = 'waitTouch';
    await this.itemSound(id);
  }

  /** Only the night tells. */
  protected override get isComplete() {
    return false;
  }
  async #goToBed() {
    const missing = this.partIds.find(id => !this.completed.has(id));
    this.state = 'over';
    if (missing === undefined) return this.finish();
    await this.spring(SLEEP, async () => {
      const badMan = `bad${missing}` as NodeName<typeof scene>;
      this.show(badMan);
      this.playAnimation('mainSk', 'scared');
      await this.itemSound(missing, 2);
      await this.speakFor(this.at(badMan), 'talk2', '2_11');
    });
  }

  /** A revive after the loss by the board leaves the cabinet as it was. */
  protected override resume() {
    super.resume();
    if (!this.isSealedIn) return;
    this.isSealedIn = false;
    this.completed.delete(TAPE);
    this.hide('tape');
    this.show('carbinetBox');
    this.putBack('tapeBox');
    this.initTips();
  }

  protected override async winAnim() {
    this.hide('mainSk');
    this.show('inBed', 'quilt');
    await this.speak('1_10');
    this.hide('quilt'); // she wakes
    await this.speak('door', 'last');
    this.suc();
  }
}
