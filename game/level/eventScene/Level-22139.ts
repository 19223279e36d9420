import type { Point } from '../../../engine/geometry.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-22139.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

/** It hides so much of what has been done. */
const FAN_HIDES = 2;
const [SHAVER, LOWER_THE_FAN] = [6, 14];
const STONE_UNITS = 33;
const NOWHERE = { x: 0, y: 0 };

/** Twelve things to put right in any order. The bride's fan makes the picture worse until it is lowered again. */
export default class Level22139 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly talkLocks = false;
  protected facing: 'back' | 'front' = 'back';
  protected stands = 0;
  protected isShaverOn = false;

  protected override readonly boxes = {
    gm_finger_box: { id: 1, tap: 50, hides: ['gm_finger'] },
    gm_face: { id: 2, swipe: 'any', past: 10, does: () => this.#pose('front') },
    gm_body_box: { id: 3, swipe: 'any', past: 10, times: 2, each: (count: number) => this.#standUp(count) },
    bridegroom: {
      id: 4,
      onto: 'bride',
      within: 60,
      stays: true,
      follows: ({ x }: Point) => ({ x, y: 0 }),
      does: () => this.#changePlaces(),
    },
    br_hair_box_L: this.#combs('br_left_hair', 'br_right_hair', 'right'),
    br_hair_box_R: this.#combs('br_right_hair', 'br_left_hair', 'left'),
    shaver_top: {
      id: SHAVER,
      onto: 'br_mustache_place',
      when: () => this.isShaverOn,
      follows: (by: Point, moved: Point) => (this.isShaverOn ? by : this.#switchOn(moved)),
      does: () => this.change('groom_sk', { hides: ['br_mustache'] }),
    },
    br_cloth_box: {
      id: 7,
      tap: 50,
      times: 4,
      each: (count: number) => count < 4 && this.glide('br_move_cloth', { y: -40 - (count / 4) * 55 }, 0.03),
      hides: ['br_body', 'br_move_cloth'],
    },
    headwear_top: {
      id: 8,
      onto: 'b_headwear_place',
      lifted: () => this.change('bridesmaid_sk', { hides: ['headwear'] }),
      putBack: () => this.change('bridesmaid_sk', { shows: ['headwear'] }),
      does: () => this.change('bride_sk', { shows: ['b_headwear'] }),
    },
    makeup: { id: 9, onto: 'b_face', does: () => void this.playAnimation('bride_sk', 'madeUp') },
    b_hand_box: { swipe: 'up', past: 30, harms: true, does: () => this.#raiseFan(true) },
    b_hand2_box: { swipe: 'down', past: 30, does: () => this.#raiseFan(false) },
    stone_top: {
      id: 11,
      onto: 'b_stone_place',
      within: 60,
      follows: ({ x }: Point) => ({ x: Math.min(0, x), y: 0 }),
      does: () => this.#changeHeights(),
    },
    bm_hand_box: { id: 12, tap: 50, does: () => this.change('bridesmaid_sk', { hides: ['bm_hand'] }) },
    dress_box: { id: 13, swipe: 'any', past: 10, does: () => this.#undress() },
    camera: { tap: 50, stays: true, harms: true, does: () => void this.speak('early') },
  } as const;

  /** The shaver is switched on before it is carried. */
  protected override wayTo(step: TipId): WayTo | undefined {
    if (Number(step) === LOWER_THE_FAN) return this.wayWith('b_hand2_box');
    const isOff = Number(step) === SHAVER && !this.isShaverOn;
    return isOff ? { thing: this.at('shaver_top'), gesture: 'up', before: 1 } : super.wayTo(step);
  }

  #pose(facing: 'back' | 'front') {
    this.facing = facing;
    this.playAnimation('gm_body', `${facing}${this.stands as 0 | 1 | 2}`);
  }

  protected override get stepsDone() {
    return super.stepsDone - (this.at('b_hand2_box').active ? FAN_HIDES : 0);
  }

  /** First he squats. */
  #standUp(count: number) {
    this.stands = count;
    this.#pose(this.facing);
    if (count === 1) this.sayStep(3);
  }

  async #changePlaces() {
    this.clearEvent(this.at('bridegroom'));
    await Promise.all([this.glide('bride', { x: 90 }), this.glide('bridegroom', { x: -90 })]);
  }

  /** Hair from one side; the second side finishes it. */
  #combs<Side extends 'br_left_hair' | 'br_right_hair'>(side: Side, other: Side, swipe: 'left' | 'right') {
    const comb = { swipe, past: 30, does: () => this.change('groom_sk', { shows: [side] }) } as const;
    return {
      uses: [
        { ...comb, id: 5, when: () => this.figure('groom_sk').slotAlpha(other) > 0 },
        { ...comb, for: 5 },
      ],
    } as const;
  }

  /** It lies still until it has been slid on. */
  #switchOn({ y }: Point): Point {
    this.isShaverOn = y > 20;
    if (this.isShaverOn) {
      this.answered();
      this.hide('shaver');
      this.show('shaver_on');
      this.follow('shaver_on');
    }
    return NOWHERE;
  }

  #raiseFan(up: boolean) {
    this.updataSlot('bride_sk', 'b_hand', up ? 0 : 1);
    this.updataSlot('bride_sk', 'b_hand2', up ? 1 : 0);
    this.show(up ? 'b_hand2_box' : 'b_hand_box');
    this.showProgress();
    this.tipFirst(LOWER_THE_FAN, up);
    if (up) this.sayStep(10);
    else this.checkWin();
  }

  /** The stone of the bridesmaid now helps the bride. */
  async #changeHeights() {
    this.show('b_stone', 'bridesmaid_shadow');
    this.hide('bride_shadow');
    await Promise.all([
      this.glide('bride', { y: this.at('bride').y + STONE_UNITS }, 0.2),
      this.glide('bridesmaid', { y: this.at('bridesmaid').y - STONE_UNITS }, 0.2),
    ]);
  }

  #undress() {
    this.change('bridesmaid_sk', { hides: ['skirt'] });
    this.show('cotton');
    this.glide('cotton', { y: -310 }).then(() => this.playFadeOutAnim('cotton', 0.2));
  }
}
