import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import { type Handling, usesOf } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-27375.scene.ts';

/** The guests on the three places beside the groom, from left to right. The numbers are those of their steps. */
const WANTED = ['bl', 'xn', 'bn'] as const;
/** The nearest guest is meant, and not the one beside him. */
const REACH = 110;
/** All lie on the same hand, which reaches into the picture however he stands. */
const HAND = ['bl_shou', 'bl_tou', 'ji'] as const;
const [LOWERED, CHICKEN] = [10, 14];
type Guest = (typeof WANTED)[number];

/** A guest who is pushed onto somebody else changes places with him. */
export default class Level27375 extends GroupPhotoLevelBase<typeof scene> {
  readonly places: Guest[] = ['bn', 'bl', 'xn'];
  /** A short stroke is enough, before the finger is lifted. */
  override readonly swipesAtOnce = true;
  override readonly swipeReach = 8;

  protected override readonly boxes = {
    bl_wei: this.#place('bl'),
    xn_wei: this.#place('xn'),
    bn_wei: this.#place('bn'),
  };

  /** Down, to the left or to the right: the best man's hand takes all strokes, one after the other. */
  protected override boxOf(node: Node): Handling<NodeName<typeof scene>> {
    if (!HAND.some(name => name === node.name)) return super.boxOf(node);
    const uses = HAND.flatMap(name => usesOf(super.boxOf(this.at(name))));
    const chicken = uses.at(-1)!; // it goes whichever way it is pushed, once nothing else is wrong with the hand
    return { uses: [...uses, ...(['down', 'left', 'up'] as const).map(swipe => ({ ...chicken, swipe }))] };
  }

  /** He can't offer what has been put away. */
  protected override tellFor(name: string, more?: number) {
    return super.tellFor(name === `${LOWERED}` && this.isDone(CHICKEN) ? 'empty' : name, more);
  }

  #place(who: Guest) {
    const others = WANTED.filter(other => other !== who);
    const to = (other: Guest) =>
      ({
        onto: other,
        within: REACH,
        stays: true,
        when: () => !this.#isRight(other),
        does: () => this.#swap(who, other),
      }) as const;
    return {
      uses: others.map(to),
      follows: ({ x }: Point) => ({ x, y: 0 }),
      lifted: () => this.hide(who),
      putBack: () => this.show(who),
    };
  }
  protected override wayTo(step: TipId): WayTo | undefined {
    const who = WANTED[Number(step) - 1];
    if (!who) return super.wayTo(step);
    return { thing: this.at(`${who}_wei`), gesture: 'carry', onto: this.at(this.places[WANTED.indexOf(who)]!) };
  }
  #isRight(who: Guest) {
    return this.completed.has(WANTED.indexOf(who) + 1);
  }

  async #swap(who: Guest, other: Guest) {
    const [from, to] = [this.places.indexOf(who), this.places.indexOf(other)];
    const [here, there] = [this.at(who).position, this.at(other).position];
    this.places[from] = other;
    this.places[to] = who;
    this.putBack(`${who}_wei`);
    this.show(who);
    await Promise.all([this.move(who, there), this.move(other, here)]);
    for (const [i, guest] of WANTED.entries()) {
      if (this.places[i] !== guest || this.#isRight(guest)) continue;
      this.hide(`${guest}_wei`);
      this.takeStep(i + 1);
      if (guest === 'bl') this.#turn(guest); // at the edge of the picture his hand would be cut off
    }
  }

  /** Somebody looks the other way, with all that is still wrong about him. */
  #turn(who: Guest) {
    const faults = this.named(`${who}_faults`);
    for (const node of [this.at(who), faults]) node.scaleX *= -1;
    faults.x = 2 * this.at(who).x - faults.x;
  }
}
