import { EscapeLevelBase } from './EscapeLevelBase.ts';
import type scene from './Level-30487.scene.ts';

const ENTRANCE = 500;
const TURN = 220;
const BESIDE_HER = 130;

/** Things that she can pass for at home, by what makes her that. One of them is enough. */
const POSES = {
  lampshadeBox: ['lampshade', 'asLamp'],
  plantBox: ['plant', 'asPlant'],
  curtainBox: ['curtain', 'asCurtain'],
} as const;
const HIDDEN = 12;

/** She hides as a lamp, a plant or a curtain, as the neighbour outside, and as one of them. */
export default class Level30487 extends EscapeLevelBase<typeof scene> {
  protected override readonly boxes = {
    zombieRoot1: { tap: 30, stays: true, does: () => void this.tell('count') },
    doorBox: { tap: 30, stays: true, does: () => void this.tell('door') },
    nv1: { tap: 30, stays: true, does: () => void this.tell(this.#worry) },
    cat1Box: {
      uses: [
        { id: 11, doubleTap: 'cat', tap: 30, does: () => this.wakeCat() },
        { tap: 30, stays: true, does: () => void this.tell('cat') },
      ],
    },
    cat2Box: { tap: 30, stays: true, does: () => void this.tell('awake') },
    waterBox: { onto: 'nv1', returns: true, does: () => void this.tell(this.completed.has(11) ? 'full' : 'water') },
    lampshadeBox: this.#pose('lampshadeBox'),
    plantBox: this.#pose('plantBox'),
    curtainBox: this.#pose('curtainBox'),
    nv2: { tap: 30, stays: true, does: () => void this.tell(this.completed.has(22) ? 'outside' : 'girl2') },
    toolBox: {
      uses: [
        { doubleTap: 'toolBox', tap: 30, brings: ['screwdriverBox'], does: () => void this.tell('opened') },
        { tap: 30, stays: true, does: () => void this.tell('toolBox') },
      ],
    },
    windowBox: { tap: 30, stays: true, does: () => void this.tell('windowNode') },
    screwdriverBox: { id: 21, onto: 'windowBox', does: () => this.unscrew() },
    hammerBox: { onto: 'windowBox', brings: ['crack'], hides: ['windowBox'], does: () => void this.tell('smashed') },
    window2Box: { id: 22, onto: 'nv2', does: () => this.change('nv2', { shows: ['window'] }) },
    nv3: {
      uses: [
        { id: 32, swipe: 'up', stays: true, does: () => void this.playAnimation('nv3', 'jiangshi') },
        { tap: 30, stays: true, does: () => void this.tell(this.#disguise) },
      ],
    },
    faceBox: { id: 31, onto: 'nv3', does: () => this.change('nv3', { shows: ['mask'] }) },
  } as const;

  protected override get spoilt() {
    return this.at('crack').live ? '窗户砸碎了' : undefined;
  }

  #pose(thing: keyof typeof POSES) {
    const [slot, line] = POSES[thing];
    const hide = () => {
      this.change('nv1', { shows: [slot] });
      this.tell(line);
    };
    return { id: HIDDEN, onto: 'nv1', when: () => !this.completed.has(HIDDEN), does: hide } as const;
  }

  /** Her line at home when she is tapped. */
  get #worry() {
    if (!this.completed.has(11)) return 'hiccup';
    return this.completed.has(HIDDEN) ? 'hidden' : 'lamp';
  }

  /** Her line in the street. */
  get #disguise() {
    if (!this.completed.has(32)) return 'girl3';
    return this.completed.has(31) ? 'undead' : 'rosy';
  }

  protected wakeCat() {
    this.show('cat2Box');
    this.hide('zzz', 'hic');
    this.playAnimation('nv1', 'jingya', false).then(() => this.playAnimation('nv1', 'buDong'));
  }

  protected unscrew() {
    this.hide('windowBox');
    this.show('window2Box');
  }

  /** She has come out of her hiding place, and all that made it lies where it was. Cats stay awake, and hands up. */
  protected override resume() {
    super.resume();
    if (this.curStep === 1) {
      if (this.completed.has(11)) this.playAnimation('nv1', 'buDong');
      this.#takeBack(HIDDEN);
      for (const thing of ['lampshadeBox', 'plantBox', 'curtainBox'] as const) {
        this.putBack(thing);
        this.change('nv1', { hides: [POSES[thing][0]] });
      }
    } else if (this.curStep === 2) {
      this.#takeBack(21, 22);
      this.putBack('window2Box', 'screwdriverBox', 'hammerBox', 'toolBox', 'windowBox');
      this.hide('window2Box', 'screwdriverBox', 'crack');
      this.change('nv2', { hides: ['window'] });
    } else {
      this.#takeBack(31);
      this.putBack('faceBox');
      this.change('nv3', { hides: ['mask'] });
    }
  }
  #takeBack(...ids: number[]) {
    for (const id of ids) this.completed.delete(id);
    this.initTips();
  }

  /** He has a look at her, goes up and down the room, and either out or back to her. */
  protected async pursue(isSafe: boolean) {
    const zombie = this.at('zombieSk2');
    const size = Math.abs(zombie.scaleX);
    const walk = async (x: number) => {
      zombie.scaleX = x < zombie.x ? -size : size;
      this.playAnimation('zombieSk2', 'animation');
      await this.glide('zombieSk2', { x }, 1);
      this.playAnimation('zombieSk2', 'looks');
    };
    this.hide('zombieRoot1');
    await this.wait(0.5);
    zombie.x = ENTRANCE;
    this.show('zombieSk2');
    await walk(TURN);
    if (isSafe) await this.tellFor(`safe${this.curStep}`);
    else await this.wait(0.5);
    for (const x of [-TURN, TURN, -TURN]) await walk(x);
    await this.wait(0.5);
    if (isSafe) return walk(-ENTRANCE);
    await walk(BESIDE_HER);
    zombie.scaleX = -size;
    this.playAnimation('zombieSk2', 'found');
  }
}
