import { tween } from '../../../engine/tween.ts';
import { LEVEL_WIDTH } from '../../common/window.ts';
import { seeAtWork, type ToolMotion } from '../../stagecraft/toolWork.ts';
import { EscapeLevelBase } from './EscapeLevelBase.ts';
import type scene from './Level-28389.scene.ts';

const KNOCKS = 3;
const BESIDE_HIM = 150;
const WIDTH_OF_FRIDGE = 160;
/** The rope comes down so far. */
const DROP = 140;
const ROPE = 21;
/** How far the rope swings. */
const [INTO_ROOM, TO_WINDOW] = [13, -2];
/** He is so small when he is outside. */
const OUTSIDE = 0.5;
/** So far he gets when something is missing. */
const CAUGHT = 90;
/** Things that he has put against a door, by its step. */
const BARRIERS = { 11: 'bar', 22: 'brick', 42: 'plank' } as const;

/** He makes four rooms safe, and flees into the next one while the visitor tries to come in. What he has forgotten lets him in. */
export default class Level28389 extends EscapeLevelBase<typeof scene> {
  protected override readonly boxes = {
    nan1: { tap: 30, stays: true, does: () => void this.tell('talk') },
    nan2: { tap: 30, stays: true, does: () => void this.tell('talk') },
    nan3: { tap: 30, stays: true, does: () => void this.tell('talk') },
    nan4: { tap: 30, stays: true, does: () => void this.tell('talk') },
    barBox: { id: 11, onto: 'door1Box', brings: ['bar'] },
    paperBox: { id: 12, onto: 'window1Box', brings: ['paper'] },
    lineBox: {
      id: 21,
      swipe: 'down',
      stays: true,
      does: () => this.glide('lineBox', { y: this.at('lineBox').y - DROP }, 0.3),
    },
    brickBox: { id: 22, onto: 'door2Box', brings: ['brick'] },
    switchBox: { id: 23, hold: 1, hides: ['spark'], brings: ['off', 'dark'] },
    refrigeratorBox: {
      id: 31,
      swipe: 'right',
      stays: true,
      does: () => this.glide('refrigeratorBox', { x: this.at('refrigeratorBox').x + WIDTH_OF_FRIDGE }, 0.3),
    },
    clothBox: {
      id: 32,
      onto: 'glassBox',
      brings: ['cloth'],
      lifted: () => void this.playAnimation('nan3', 'cold'),
      putBack: () => void this.playAnimation('nan3', 'animation'),
      does: () => void this.playAnimation('nan3', 'animation'),
    },
    broomBox: { onto: 'glassBox', does: () => this.#tries('broom', 'glassBox', 'rub') },
    drawerBox: {
      swipe: 'down',
      stays: true,
      when: () => !this.at('drawer').active,
      brings: ['drawer', 'clewBox'],
      does: () => void this.tell('drawer'),
    },
    clewBox: { id: 41, onto: 'window4Box', brings: ['curtain'] },
    plankBox: { id: 42, onto: 'door4Box', brings: ['plank'] },
    axeBox: { onto: 'door4Box', does: () => this.#tries('axe', 'door4Box', 'hit') },
  } as const;

  /** Works with a tool that is of no use. */
  async #tries(tool: 'broom' | 'axe', place: 'glassBox' | 'door4Box', motion: ToolMotion): Promise<void> {
    await seeAtWork(this.at(`${tool}Box`), this.at(place), motion, { seconds: 0.8, scale: 1 });
    this.tell(tool);
  }

  /** He knocks and pushes, and either gives up or comes in. */
  protected async pursue(isSafe: boolean) {
    const [door, host] = [`door${this.curStep}Box`, `nan${this.curStep}`] as ['door1Box', 'nan1'];
    this.playAnimation(host, 'hides');
    const { x } = this.at(door);
    for (let i = 0; i < KNOCKS; i++) {
      this.playLevelSound('knock');
      await this.glide(door, { x: x - 8 }, 0.1);
      await this.glide(door, { x }, 0.1);
      await this.wait(0.15);
    }
    if (isSafe) {
      await this.tellFor(`safe${this.curStep}`);
      if (this.curStep === 2) return this.#swingOut();
      this.playAnimation(host, 'flees');
      return this.glide(host, { x: this.at(host).x - LEVEL_WIDTH }, 1.5);
    }
    const gaps = this.missing.map(({ id }) => id);
    const gap = gaps[0] === ROPE ? ROPE : gaps.at(-1); // what hurts is noticed first
    const him = this.curStep === 2 && gap !== ROPE ? 'swinger' : host;
    if (him === 'swinger') await this.#takeRope();
    else {
      this.playAnimation(host, 'flees');
      await this.glide(host, { x: this.at(host).x - CAUGHT }, 0.8);
    }
    if (gap === 23) this.playAnimation('swinger', 'tingles');
    if (gap === 22) this.glide('swing', { angle: INTO_ROOM }, 0.8);
    this.hide(door, ...Object.values(BARRIERS));
    this.show(`open${this.curStep}` as 'open1', 'bigSk');
    await this.glide('bigSk', { x: BESIDE_HIM }, 0.8);
    this.playAnimation('bigSk', 'found');
    if (gap !== 23) this.playAnimation(him, 'caught', false);
    await this.tell(`gap${gap}`);
  }

  async #takeRope() {
    this.playAnimation('nan2', 'flees');
    await this.glide('nan2', { x: this.at('swing').x }, 0.5);
    this.hide('nan2', 'line', 'lineBox');
    this.show('swing');
  }

  /** Into the room and out of the window, and the rope comes back without him. */
  async #swingOut() {
    await this.#takeRope();
    const rope = this.at('swing');
    await tween(rope).to(0.5, { angle: INTO_ROOM }, 'quadOut').start().done();
    tween(this.at('hands')).to(0.6, { scale: OUTSIDE }, 'quadIn').start();
    await tween(rope).to(0.6, { angle: TO_WINDOW }, 'quadIn').start().done();
    this.hide('swinger');
    await tween(rope).to(0.4, { angle: 0 }).start().done();
  }

  /** He may sweep the window again. */
  protected override resume() {
    super.resume();
    for (const [id, barrier] of Object.entries(BARRIERS)) this.setShown(barrier, this.completed.has(Number(id)));
    if (this.curStep === 3) this.putBack('broomBox');
  }

  /** His way ends where he should have been all day. */
  protected override async winAnim() {
    this.state = 'over';
    await this.tell('10002', '10002_2', '10002_3');
    this.suc();
  }
}
