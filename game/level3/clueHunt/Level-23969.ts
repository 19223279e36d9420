/*
 * Adds to the shared clue hunt what is special to the haunted flat. `rooms` ties taps, a flick and
 * a tool to small handlers, which mostly hide one node and show the next, so progress is read from
 * the nodes themselves; `dark` is the one counter kept beside them. The overrides fit the
 * landlord, the frightened tenant and the closing text into the question, the losing scene and the
 * ending of the base class.
 */
import type { Point } from '../../../engine/geometry.ts';
import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-23969.scene.ts';

const NOISE_SECONDS = 0.3;
/** So often the light goes out before somebody comes. */
const TIMES = 3;
const GREETS_AFTER = 2.667;

/** The haunted flat is an escape room, and the landlord keeps the takings. */
export default class Level23969 extends ClueHuntLevelBase<typeof scene> {
  /**
   * Counts the times the light was put out and isn't lowered when it comes back on. At 3 the light
   * can't be put on again, so the count stops there.
   */
  protected dark = 0;

  protected override readonly rooms = {
    2: {
      begun: { rope: () => Number(!this.at('carpet_close').active) },
      begins: () => this.#takeLeave(),
      taps: {
        dollmask: () => this.#lookBehindMask(),
        showdoll: () => this.#coverDoll(),
        hole_close: () => this.#openHole(),
      },
      flicks: { carpet_close: ['up', () => this.#rollCarpet()] },
    },
    3: {
      begun: { money: () => Number(this.isFound(this.at('crowbar1'))) },
      taps: { swichon: () => this.#putOut(), swichoff: () => this.#putOn() },
      tools: { crowbar: { to: 'boxlidclose', within: 50, clue: 'crowbar1', does: () => this.#forceBox() } },
    },
  } as const;

  /** The light has a tip of its own. */
  protected override getClickNode() {
    // A deletion count of 0 makes this a pure insertion: the switch becomes the third tip and the
    // others move down.
    const tips = super.getClickNode();
    if (this.currentSceneIndex === 3) tips.splice(2, 0, [this.at('swichon'), '点击右侧墙上开关，开关灯三次']);
    return tips;
  }

  async #takeLeave() {
    this.flicker(NOISE_SECONDS, 'tvnoice', 'tv2');
    await this.speak('3121_26');
    this.playAnimation('mantalk', 'run');
    await this.glide('mantalk', { x: 600 }, 0.6);
    // Waits for the glide, or he would vanish halfway across the room.
    this.hide('mantalk');
  }

  #lookBehindMask() {
    this.hide('dollmask');
    this.show('showdoll');
    this.speak('3121_13');
  }

  #coverDoll() {
    this.hide('showdoll');
    this.show('dollmask');
    // The doll counts when the mask goes back on, not when it comes off. Mask and doll can be
    // swapped again later, so the check keeps the clue from being taken twice.
    if (!this.isFound(this.at('doll'))) this.takeClue(this.at('doll'));
  }

  #rollCarpet() {
    this.hide('carpet_close');
    this.show('carpet_open', 'hole_close', 'stamp');
  }

  #openHole() {
    this.hide('hole_close');
    this.show('hole_open', 'rope');
  }

  #putOut() {
    this.playSound('click');
    this.hide('swichon');
    this.show('blacklight');
    // At 1 and 2 just the switch comes back, ready to be put on again. At 3 the code goes on to
    // the ghost.
    if (++this.dark < TIMES) return this.show('swichoff');
    this.playSound('boo');
    this.tipHelper!.delete(this.at('swichon'));
    this.show('swichoff', 'girlevil', 'ghost');
    this.after(GREETS_AFTER, () => this.playAnimation('girlevil', 'animation2'));
  }

  /** Once she is there, it stays dark. */
  #putOn() {
    if (this.dark === TIMES) return this.speak('stays');
    this.playSound('click');
    this.hide('swichoff', 'blacklight');
    this.show('swichon');
  }

  /** All of her counts, not only her head. */
  override refuse(thing: Node | undefined, at: Point): void {
    // While a tool is in hand, the base class decides what the touch meant.
    const isHer = this.isHandEmpty && !this.isFound(this.at('ghost')) && this.isMeantAt(at, this.at('ghost'));
    if (isHer) this.find('ghost');
    else super.refuse(thing, at);
  }

  async #forceBox() {
    this.playSound('planks');
    this.hide('boxlidclose');
    this.show('boxlidopen', 'money');
    this.playAnimation('boxlidopen', 'animation', false);
  }

  /** The landlord waits for the first answer, and comes after a wrong one to the others. */
  override ShowChooseBtn() {
    const isHere = this.currentSceneIndex === 1;
    this.setShown('manknight', isHere);
    this.setShown('agent1', !isHere);
    super.ShowChooseBtn();
  }
  protected override loseAnim() {
    // The reverse of the question: in room 1 he has already been standing there, so he goes, and
    // `kill()` brings `agent1` back.
    this.setShown('manknight', this.currentSceneIndex !== 1);
    return super.loseAnim();
  }
  protected override kill() {
    this.show('agent1');
    this.playAnimation('tenant1', 'afraid'); // he has signed
    return super.kill(AUDIO_URL.JUMPSCARE);
  }

  protected override async ending() {
    const { text, seconds } = this.table.lines!.epilogue!;
    const [panel, words] = [this.named('opening'), this.named('opening_text')];
    Object.assign(panel, { active: true, opacity: 0 });
    Object.assign(words, { opacity: 255 });
    words.get(Label)!.text = text;
    await tween(panel).to(0.5, { opacity: 255 }).start().done();
    this.playSound('epilogue');
    await this.wait(seconds);
  }
}
