import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type scene from './Level-29364.scene.ts';
import { SceneScoreLevelBase } from './SceneScoreLevelBase.ts';

type Scene = typeof scene;
const AWAY = 900;

/** Whoever stands first gets something and leaves, and the others come a step nearer. */
export default class Level29364 extends SceneScoreLevelBase<Scene> {
  readonly #places: { readonly x: number; readonly y: number; readonly scaleX: number; readonly scaleY: number }[] = [];

  protected override readonly boxes = {
    action: { swipe: 'up', brings: ['charm'] },
    door_close: { doubleTap: 'gui', brings: ['fire', 'sound', 'mac', 'mirror'] },
    fire: { onto: 'momey', does: () => this.#burn() },
    charm: { id: 1, onto: 'nvguiParent', does: () => this.#serve() },
    gourd: { id: 2, onto: 'nvguiParent', does: () => this.#serve() },
    silk: { id: 3, onto: 'nvguiParent', does: () => this.#serve() },
    sound: { id: 4, onto: 'nvguiParent', does: () => this.#serve() },
    mirror: { id: 5, onto: 'nvguiParent', does: () => this.#serve() },
    mac: { id: 6, onto: 'nvguiParent', does: () => this.#serve() },
    fire_momey: { id: 7, onto: 'nvguiParent', does: () => this.#serve() },
    banner: { id: 8, onto: 'nvguiParent', does: () => this.#serve() },
    window: { id: 9, doubleTap: 'chuang', does: () => this.#serve() },
    momey: { id: 10, onto: 'nvguiParent', does: () => this.#anger() },
  } as const;

  /** The first one is drawn last. Whoever fades is gone. */
  get #queue(): Node[] {
    return this.at('nvguiParent')
      .children.filter(one => one.active && one.opacity === 255)
      .reverse();
  }

  protected override initLevelNode() {
    for (const { x, y, scaleX, scaleY } of this.#queue) this.#places.push({ x, y, scaleX, scaleY });
  }

  #burn() {
    this.hide('momey');
    this.show('fire_momey');
  }

  #serve() {
    const [first, ...others] = this.#queue;
    if (!first) return;
    first.opacity = 254;
    tween(first)
      .wait(0.3)
      .to(0.9, { y: first.y + AWAY, opacity: 0 }, 'quadIn')
      .set({ active: false })
      .start();
    for (const [i, one] of others.entries()) tween(one).wait(0.5).to(0.4, this.#places[i]!).start();
  }

  #anger() {
    this.playAnimation('nvzhu', 'pa');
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
