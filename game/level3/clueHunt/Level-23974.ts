/*
 * Drives the lift through the scenes: it counts the floors, slides the doors and reveals clues as
 * rides finish or covers are swiped away. The `rooms` table ties these steps to scene starts, taps
 * and swipes, and the base class calls them from there. The floor lives in the scene's own label,
 * so consecutive rides within a scene continue from one another. Stories are chains of awaited
 * steps, and their order decides what the player can already see or touch. The overrides at the
 * end add doors, props and a farewell to the usual answer, defeat and ending.
 */
import { Label } from '../../../engine/label.ts';
import { tween } from '../../../engine/tween.ts';
import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-23974.scene.ts';

/**
 * The scenes that have a display, arrows and doors. The first one plays in the hall and has none
 * of them, so `#ride` and `#doors` must not be called there.
 */
type Ride = 2 | 3 | 4;

const FLOOR_SECONDS = 1;
/**
 * Distance of a closed leaf from the middle, the same 90 as in the scene's `leaf`.
 */
const DOOR = 90;
/**
 * Distance of an open leaf's centre, 85 beyond the edge of an opening that reaches 180 to either
 * side.
 */
const OPEN = 265;
/** So many seconds it is dark and light in turn. */
const FLICKER = [0.25, 0.4, 0.25, 0.4, 0.3, 4];

/** Up and down in a lift, floor by floor, with a ghost who cannot press the button. The last clue ends the story. */
export default class Level23974 extends ClueHuntLevelBase<typeof scene> {
  /** Ends the flickering. */
  #calm: (() => void) | undefined;

  protected override readonly rooms = {
    1: { flicks: { daizi1: ['up', () => this.#unpack(), 1] } },
    2: {
      begins: () => this.#toFifth(),
      needs: { pingmu: () => this.#switchOn() },
      flicks: {
        daiziDrag2: ['down', () => this.#uncover('daiziDrag2', 'cards'), 1],
        shoutaoDrag: ['down', () => this.#uncover('shoutaoDrag', 'shoutao2'), 1],
      },
    },
    3: {
      begun: { bag: () => Number(this.isFound(this.at('comb'))) },
      begins: () => this.#toEleventh(),
      needs: { lamp: () => this.#calmLamp(), comb: () => this.#loosenHair() },
      flicks: { toufaDrag: ['left', () => this.#partHair(), 1] },
    },
    4: { begins: () => this.#toFirst() },
  } as const;

  // ---- the lift ------------------------------------------------------------------------------------

  async #ride(to: number) {
    const ride = this.currentSceneIndex as Ride;
    const label = this.at(`floor${ride}`).get(Label)!;
    let floor = Number(label.text);
    const arrow = floor < to ? (`up${ride}` as const) : (`down${ride}` as const);
    this.show(arrow);
    // From 5 to 10 this takes five rounds, so five seconds; from 11 to 1 it takes ten. `Math.sign`
    // makes the same loop work in both directions, and it ends exactly on `to` as long as both are
    // whole numbers.
    while (floor !== to) {
      await this.wait(FLOOR_SECONDS);
      floor += Math.sign(to - floor);
      label.text = String(floor);
    }
    this.hide(arrow);
    this.playSound('ding');
  }

  async #doors(open: boolean) {
    const ride = this.currentSceneIndex as Ride;
    this.playSound('doors');
    const x = open ? OPEN : DOOR;
    await Promise.all([this.glide(`left${ride}`, { x: -x }, 0.6), this.glide(`right${ride}`, { x }, 0.6)]);
  }

  // ---- the scenes ----------------------------------------------------------------------------------

  #unpack() {
    this.hide('daizi1');
    this.show('daizi2', 'piciure1');
  }

  async #toFifth() {
    this.hide('5c');
    await this.#ride(2);
    await this.#doors(true);
    await this.speak('second');
    await this.#doors(false);
    // The doors are shut here, so nobody sees the sign change or the salesman take his place.
    this.hide('2c');
    this.show('5c', 'nanren');
    await this.#ride(5);
    await this.#doors(true);
    await this.speak('enter');
    this.playAnimation('nanren', 'animation');
    this.show('shoe', 'card', 'form', 'pen', 'talk2', 'daiziDrag2', 'shoutaoDrag');
  }

  /** The first tap wakes the screen, the next one looks at it. */
  #switchOn() {
    const screen = this.at('pingmu');
    // The opacity itself remembers whether the screen is on. The first tap finds 0, lights it and
    // returns false, so the clue isn't found yet; the second returns true.
    if (screen.opacity > 0) return true;
    screen.opacity = 255;
    this.answered();
    return false;
  }

  #uncover(cover: 'daiziDrag2' | 'shoutaoDrag', clue: 'cards' | 'shoutao2') {
    this.hide(cover);
    this.show(clue);
  }

  async #toEleventh() {
    this.speak('smell');
    await this.#ride(10);
    this.hide('10c');
    this.playSound('shake');
    await this.#tremble();
    await this.#ride(11);
    this.playSound('boo');
    await tween(this.at('nvgui')).to(1, { opacity: 255 }).start().done();
    this.show('lamp', 'first', 'slippers', 'comb', 'flies', 'marks', 'soup', 'toufa');
    // Started in the same go as the lamp is shown, so the function that stops it exists before the
    // lamp can be tapped.
    this.#calm = this.blink('anguang', ...FLICKER);
  }

  async #tremble() {
    const cabin = this.scene();
    const { x, y } = cabin;
    const shake = tween(cabin);
    for (const [right, up] of [
      [5, 3],
      [-5, 2],
      [4, -4],
      [-3, -3],
      [0, 0],
    ] as const) {
      // Offsets count from the position saved at the start and don't add up. The last pair, 0 and
      // 0, brings the cabin back exactly, after five steps of half a second.
      shake.to(0.5, { x: x + right, y: y + up });
    }
    await shake.start().done();
  }

  #calmLamp() {
    this.#calm?.();
    return true;
  }

  #loosenHair() {
    this.show('toufaDrag');
    return true;
  }

  #partHair() {
    this.hide('toufaDrag', 'toufa');
    this.show('bag');
  }

  async #toFirst() {
    this.change('nvguispine', { shows: ['rubbish'] });
    // Not awaited, so she talks while the floors go by.
    this.speak('ride1', 'ride2', 'ride3');
    await this.#ride(1);
    this.hide('first4');
    await this.#doors(true);
    this.playAnimation('nvguispine', 'animation5');
    this.show('rule');
  }

  protected override async chosen(right: boolean) {
    // Refusing the salesman closes the doors on him first; what belongs to him in front of them
    // has to go before they move.
    if (right && this.currentSceneIndex === 2) {
      this.hide('btnLayer', 'shoe', 'talk2', 'shoutao2');
      this.scene('clue_tips').active = false;
      await this.#doors(false);
    }
    return super.chosen(right);
  }

  /** Whoever comes forward brings along what is his. */
  protected override loseAnim() {
    if (this.currentSceneIndex === 2) {
      this.hide('nanren', 'talk2', 'shoutao2');
      this.scene('clue_tips').active = false;
    }
    if (this.currentSceneIndex === 3) {
      this.hide('nvgui', 'bag', 'comb');
      this.scene('clue_tips').active = false;
      this.change('rider', { shows: ['rubbish'] });
    }
    return super.loseAnim();
  }

  protected override async ending() {
    // Aims at x -160, where `nvguispine` stands.
    await this.zoomOn({ x: -160, y: -70 }, 3);
    this.playAnimation('nvguispine', 'animation6');
    await this.speak('win1');
    this.playAnimation('nvguispine', 'animation5');
    await this.speak('win2');
  }
}
