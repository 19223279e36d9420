import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

const STEP_FORWARD = 1.35;
const FORWARD_Z = 200;
/** People behind don't stand on the heads of the front row. */
const STEP_DOWN = 20;
/** So far apart stand those who come from the same gap. */
const SHOULDERS = 170;
/** Beside every phone. */
const AWAY = 560;

/**
 * People in rows who all claim to be the same. Things are tried on all of them at once: who gives himself away steps forward
 * in the animation "found", or "found3" for thing 3, has his say and goes in "leaves", or vanishes on the spot. The others do
 * "passes3" or "passes", if they can.
 */
export abstract class LineupLevelBase<S extends Scene = Scene> extends RegisterEventLevelBase<S> {
  /** All of them together; what is dropped here is tried on everybody. */
  protected abstract readonly lineup: NodeName<S>;
  /** Whom a thing finds out. */
  protected abstract readonly finds: { readonly [id: number]: readonly string[] };
  /** Things that make somebody vanish where he stands. */
  protected readonly vanishing: readonly number[] = [];

  protected override async sayStep(id: number): Promise<void> {
    const names = this.finds[id];
    if (!names) return super.sayStep(id);
    const people = this.at(this.lineup).children.filter(one => one.active && one.get(Skeleton));
    const found = people.filter(one => names.includes(one.name));
    const homes = found.map(({ scale, y, zIndex }) => ({ scale, y, zIndex }));
    const front = Math.min(...people.map(({ y }) => y)) - STEP_DOWN;
    for (const one of people) this.#act(one, found.includes(one) ? [`found${id}`, 'found'] : [`passes${id}`, 'passes']);
    const places = found.map(one => this.#placeOf(one, found));
    for (const [i, one] of found.entries())
      Object.assign(one, { zIndex: FORWARD_Z, x: places[i], y: front, ...this.forward(one.scaleX, found.length) });
    await this.tell(`${id}`, `${id}_2`, `${id}_3`);
    await Promise.all(found.map(one => (this.vanishing.includes(id) ? this.#vanish(one) : this.#leave(one))));
    for (const [i, one] of found.entries()) Object.assign(one, homes[i]);
    for (const one of people) if (!found.includes(one)) this.#act(one, ['animation']);
    await this.tell(...this.wishNow()); // it would be taken for his who is still there
  }

  /** One who is found out alone is seen best. */
  protected forward(scale: number, count: number): { readonly scale?: number } {
    return count === 1 ? { scale: scale * STEP_FORWARD } : {};
  }

  /** Who stood behind another one steps out beside him. */
  #placeOf(one: Node, found: readonly Node[]): number {
    const together = found.filter(other => Math.abs(other.x - one.x) < SHOULDERS / 2);
    return one.x + (together.indexOf(one) - (together.length - 1) / 2) * SHOULDERS;
  }

  #act(one: Node, wishes: readonly string[]): void {
    const figure = one.get(Skeleton)!;
    const act = wishes.find(wish => figure.animations.includes(wish));
    if (act) figure.play(act, true);
  }

  async #vanish(one: Node): Promise<void> {
    await tween(one).to(0.4, { scaleX: 0, scaleY: 0 }, 'backIn').start().done();
    one.active = false;
  }

  async #leave(one: Node): Promise<void> {
    this.#act(one, ['leaves']);
    await this.glide(one.name as NodeName<S>, { x: one.x < 0 ? -AWAY : AWAY }, 0.6);
    one.active = false;
  }
}
