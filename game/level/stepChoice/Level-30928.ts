import { LEVEL_WIDTH } from '../../common/window.ts';
import { EscapeLevelBase } from './EscapeLevelBase.ts';
import type scene from './Level-30928.scene.ts';

const [AT_DOOR, OUTSIDE, BENCH] = [-200, -520, 90];
const BESIDE_FRIDGE = 10;
const ROOTS = 31;
const BAR = 42;
/** What is said in place of the lines about the key, once the bar is there. */
const WITH_BAR: Readonly<Record<string, string>> = { 41: 'free', no_41: 'locked' };

/** Four rooms of a furnace, each with a door that burns, hides, rings or is locked. */
export default class Level30928 extends EscapeLevelBase<typeof scene> {
  protected override readonly boxes = {
    slippersBox: { id: 11, onto: 'nan1', does: () => this.change('nan1', { shows: ['slippers'] }) },
    clothBox: { id: 12, onto: 'door1Box', brings: ['towel'] },
    fanBox: { id: 21, tap: 30, stays: true, does: () => this.playFadeOutAnim('mist') },
    pillowBox: { id: 22, onto: 'sleepBox', when: () => this.completed.has(21), does: () => this.putToBed() },
    sockBox: { id: 23, onto: 'bellNode', when: () => this.completed.has(21), brings: ['sock'] },
    lineBox: { id: ROOTS, onto: 'nan3' },
    refrigeratorBox: {
      id: 32,
      swipe: 'right',
      stays: true,
      does: () => this.glide('refrigeratorBox', { x: BESIDE_FRIDGE }, 0.4),
    },
    drawerBox: {
      swipe: 'down',
      stays: true,
      when: () => !this.at('keyBox').active,
      brings: ['drawer', 'keyBox'],
      does: () => void this.tell('key'),
    },
    keyBox: { id: 41, onto: 'door4Box', hides: ['lock'] },
    barBox: { id: BAR, onto: 'door4Box', brings: ['bar'] },
    fan2Box: { id: 43, onto: 'fireNode' },
  } as const;

  /** With the bar nothing but the lock is missing. */
  protected override tell(...names: readonly string[]) {
    return super.tell(...names.map(name => (this.completed.has(BAR) && WITH_BAR[name]) || name));
  }

  protected override async takeStep(id: number) {
    if (id === ROOTS) await this.#electrify();
    super.takeStep(id);
  }

  /** For a moment one sees his bones, and then he has hair like the root of a ginseng. */
  async #electrify() {
    this.state = 'checkWin';
    this.hide('nan3');
    this.playLevelSound('shock');
    for (const flash of ['lineManSk1', 'lineManSk2', 'lineManSk1', 'lineManSk2', 'lineManSk1'] as const) {
      this.show(flash);
      await this.wait(0.25);
      this.hide(flash);
    }
    this.show('nan3');
    this.change('nan3', { hides: ['buns'] });
    this.change('nan3', { shows: ['roots'] });
  }

  protected putToBed() {
    this.hide('sleepBox');
    this.show('asleep');
  }
  /** He runs for the door, and is outside or back on his bench. */
  protected async pursue(isSafe: boolean, trap?: number) {
    if (isSafe && this.isLastScene) return; // the end takes its time over the last door
    const [boy, door] = [`nan${this.curStep}`, `door${this.curStep}Box`] as ['nan1', 'door1Box'];
    this.playAnimation(boy, 'runs');
    await this.glide(boy, { x: AT_DOOR }, 0.7);
    if (isSafe) {
      this.hide(door, 'towel', 'bellNode', 'sock');
      this.show(`open${this.curStep}` as 'open1');
      await this.glide(boy, { x: OUTSIDE }, 0.6);
      return;
    }
    const reason = `no_${this.missing[0]?.id}`;
    const isHot = trap !== undefined || !this.table.lines![reason]; // the fire is fanned, or it is the first room
    if (isHot) this.playLevelSound('sizzle');
    this.playAnimation(boy, isHot ? 'burnt' : 'stopped');
    await this.tellFor(isHot ? 'burnt' : reason);
    await this.glide(boy, { x: BENCH }, 0.5);
    await this.playFadeInAnim('bigSk');
    this.playAnimation('bigSk', 'found');
  }

  protected override async winAnim() {
    this.state = 'over';
    await this.wait(0.5);
    this.hide('door4Box', 'bar');
    this.show('open4');
    await this.wait(0.5);
    this.playAnimation('nan4', 'runs');
    await this.glide('nan4', { x: this.at('nan4').x - LEVEL_WIDTH }, 1.5);
    await this.wait(1);
    this.hide('nan4');
    await this.tell('10002');
    this.suc();
  }
}
