import { tween } from '../../../engine/tween.ts';
import type scene from './Level-25746.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

/** The whisker that each part becomes. */
const WHISKERS = { 1: 4, 2: 8, 3: 9, 4: 6, 5: 5, 6: 3, 7: 7, 8: 1, 9: 2 } as const;
type Part = keyof typeof WHISKERS;
const FEATHERS = 10;

/** Nine things become whiskers, in any order. With all of them the king dares to fly again. */
export default class Level25746 extends PartInfoLevelBase<typeof scene> {
  protected override readonly boxes = {
    shoesBox: { id: 1, onto: 'mainNode' },
    toiletPaperBox: { id: 2, onto: 'mainNode' },
    curtainBox: { id: 3, onto: 'mainNode' },
    manHairBox: { id: 4, onto: 'mainNode' },
    brushPenBox: { id: 5, onto: 'mainNode' },
    vagetableBox: { id: 6, onto: 'mainNode' },
    barBox: { id: 7, onto: 'mainNode' },
    noodleBox: { id: 8, onto: 'mainNode' },
    iceBox: { id: 9, onto: 'mainNode' },
    doorBox: { tap: 50, doubleTap: 'door', hides: ['door1'], brings: ['door2', 'manHair'] },
    scissorBox: [
      { onto: 'manHair', makes: ['manHairBox'], does: () => this.#cutHair() },
      { onto: 'neighbour', needs: ['manHair'], makes: ['manHairBox'], does: () => this.#cutHair() },
    ],
    hammerBox: { onto: 'gap', makes: ['hold', 'barBox'], does: () => this.breakWall() },
    numberRootBox: { swipe: 'down', makes: ['refrigeratorDoor1Box'], does: () => this.#thaw() },
    refrigeratorDoor1Box: {
      tap: 50,
      doubleTap: 'freezer',
      hides: ['numberRoot'],
      brings: ['iceBox', 'refrigeratorDoor1'],
    },
    refrigeratorDoor2Box: {
      tap: 50,
      doubleTap: 'fridge',
      brings: ['vagetableBox', 'refrigeratorDoor2'],
    },
    hairBox: {
      id: FEATHERS,
      onto: 'mainNode',
      lifted: () => this.change('chickenSk', { hides: ['jitoufa'] }),
      putBack: () => this.change('chickenSk', { shows: ['jitoufa'] }),
    },
    mainSkBox: {
      for: 14,
      onto: 'view',
      within: 300, // he is taken by his robe, far below his head
      stays: true,
      lifted: () => this.hide('mainSk'),
      putBack: () => this.show('mainSk'),
      does: () => void this.finish(),
    },
  } as const;

  protected override async initSk() {
    this.state = 'waitTouch'; // touches are taken from the start
    await this.uncover();
    await this.wait(0.5);
    if (!this.isDecided && this.completed.size === 0) await this.speak('11'); // things can be given to him already
  }

  // ---- ways to the things --------------------------------------------------------------------------

  async #cutHair() {
    this.show('scissiorSk');
    await this.glide('manHair', this.at('manHairBox').position, 0.5);
    this.hide('scissiorSk', 'manHair');
  }

  async #thaw() {
    this.hide('num1');
    this.show('num2');
    await this.playFadeOutAnim('ice', 0.5);
    this.speak('thaw');
  }

  // ---- whiskers ------------------------------------------------------------------------------------

  protected override async partAnim(id: Part | typeof FEATHERS) {
    if (id === FEATHERS) return this.#wearFeathers();
    this.state = 'waitTouch';
    this.change('mainSk', { shows: [`huzi${WHISKERS[id]}`] });
    this.playAnimation('mainSk', 'proud', false);
    this.figure('mainSk').queue('animation');
    await this.itemSound(id);
    this.checkWin();
  }

  /** He still has to fly. */
  protected override get isComplete() {
    return false;
  }
  protected override checkWin() {
    if (this.at('mainSkBox').active || !super.isComplete) return;
    this.show('mainSkBox');
    this.speak('ready');
  }

  /** Off he goes, out of the window. */
  protected override async winAnim() {
    const [box, view] = [this.at('mainSkBox'), this.at('view')];
    this.speak('13');
    await tween(box)
      .to(0.6, { ...box.parent!.toLocal(view.worldPosition), angle: 2160, scale: 0 })
      .start()
      .done();
    await this.wait(1);
    this.show('winNode');
    this.hide('imgNode');
    this.speak('12');
    await this.playAnimation('winSk', 'flies', false);
    this.suc();
  }

  async #wearFeathers() {
    this.change('mainSk', { hides: ['toufa1'], shows: ['toufa2'] });
    await this.mistake(this.row(FEATHERS)!.errorTips!, ['10']);
  }
}
