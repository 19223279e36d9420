import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import type scene from './Level-29364.scene.ts';
import { SceneScoreLevelBase } from './SceneScoreLevelBase.ts';

type Scene = typeof scene;
const AWAY = 900;
/** Where the stairs come from. */
const UPSTAIRS = { x: -330, y: 230 } as const;
const CARPET_UNITS = 80;
const BEAM_SECONDS = 2;
/** In this order they complain. */
const NEEDS = [5, 2, 8, 1, 6, 3, 7, 4, 9] as const;
/** Whoever gets one of these doesn't just beam: smelly socks, speakers, forms to fill in, money. */
const MOODS: Readonly<Record<number, string>> = { 3: 'animation4', 4: 'animation5', 6: 'animation4', 7: 'animation5' };

/** The first one gets something and leaves, and the others come down the stairs again, one fewer each time. */
export default class Level29364 extends SceneScoreLevelBase<Scene> {
  readonly #places: { readonly x: number; readonly y: number; readonly scaleX: number; readonly scaleY: number }[] = [];

  protected override readonly boxes = {
    action: { swipe: 'up', past: CARPET_UNITS, brings: ['charm'] },
    door_close: { doubleTap: 'gui', brings: ['cupboard2', 'fire', 'sound', 'mac', 'mirror'], sound: 'opens' },
    fire: { onto: 'momey', hides: ['momey'], brings: ['fire_momey'], sound: 'lights' },
    charm: { id: 1, onto: 'nvguiParent', does: () => this.#stick() },
    gourd: { id: 2, onto: 'nvguiParent', does: () => this.#serve(2) },
    silk: { id: 3, onto: 'nvguiParent', does: () => this.#serve(3) },
    sound: { id: 4, onto: 'nvguiParent', does: () => this.#serve(4) },
    mirror: { id: 5, onto: 'nvguiParent', does: () => this.#serve(5) },
    mac: { id: 6, onto: 'nvguiParent', does: () => this.#serve(6) },
    fire_momey: { id: 7, onto: 'nvguiParent', does: () => this.#serve(7) },
    banner: { id: 8, onto: 'nvguiParent', does: () => this.#award() },
    window: { id: 9, doubleTap: 'chuang', brings: ['window2'], sound: 'breaks', does: () => this.#serve(9) },
    momey: { id: 10, onto: 'nvguiParent', does: () => this.#anger() },
  } as const;

  /** The first one is drawn last. Whoever fades is gone. */
  get #queue(): Node[] {
    return this.at('nvguiParent')
      .children.filter(one => one.active && one.opacity === 255)
      .reverse();
  }

  /** When it gets light they are still upstairs. */
  protected override initLevelNode() {
    for (const one of this.#queue) {
      const { x, y, scaleX, scaleY } = one;
      this.#places.push({ x, y, scaleX, scaleY });
      one.opacity = 0;
    }
  }

  async #comeDown(ghosts: readonly Node[]) {
    this.playLevelSound('comes');
    const down = ghosts.map((one, i) =>
      tween(one)
        .to(0.2, { opacity: 0 })
        .set(UPSTAIRS)
        .wait(0.1 * i)
        .to(0.1, { opacity: 255 })
        .to(0.6, this.#places[i]!)
        .start()
        .done(),
    );
    await Promise.all(down);
  }

  /** On her forehead. */
  #stick(): Promise<void> {
    this.#queue[0]!.get(Skeleton)!.setSlot('fu', 1);
    return this.#serve(1);
  }
  /** Whoever gives an award beams. */
  #award(): Promise<void> {
    this.change('nvzhu', { shows: ['nv2'], hides: ['face'] });
    this.after(BEAM_SECONDS, () => this.change('nvzhu', { shows: ['face'], hides: ['nv2'] }));
    return this.#serve(8);
  }
  async #serve(id: number): Promise<void> {
    const [first, ...others] = this.#queue;
    first!.opacity = 254;
    first!.get(Skeleton)!.play(MOODS[id] ?? 'animation2', true);
    tween(first!)
      .wait(0.3)
      .to(0.9, { y: first!.y + AWAY, opacity: 0 }, 'quadIn')
      .set({ active: false })
      .start();
    await this.tellFor(`${id}`);
    if (others.length === 0) return;
    await this.#comeDown(others);
    this.tell(this.#need(id));
  }

  /** The complaint of the first one now: something that nobody has got yet would help. */
  #need(given?: number) {
    const left = NEEDS.filter(id => id !== given && !this.isDone(id));
    return `needs_${left[this.completed.size % left.length]}`;
  }
  protected override async opening() {
    this.state = 'init';
    await this.#comeDown(this.at('nvguiParent').children.toReversed());
    this.state = 'waitTouch';
    await this.tell('10001', this.#need());
  }

  /** Her line has been said while she left. */
  protected override async sayStep() {}

  #anger() {
    this.playAnimation('nvzhu', 'pa');
    this.#queue[0]!.get(Skeleton)!.play('animation3', true);
  }

  protected override async winAnim() {
    this.playAnimation('nvzhu', 'xiao');
    await this.tell('win');
    this.change('nvzhu', { hides: ['ren'], shows: ['gui'] });
    this.playAnimation('nvzhu', 'piao');
    this.playFadeOutAnim('nvzhu', 2.5);
    await this.tell('win2');
    this.suc();
  }
}
