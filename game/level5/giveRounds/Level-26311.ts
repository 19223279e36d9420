import { GiveRoundsLevelBase, type Side } from './GiveRoundsLevelBase.ts';
import type scene from './Level-26311.scene.ts';

/** Each wants what the other has had for twenty years. */
export default class Level26311 extends GiveRoundsLevelBase<typeof scene> {
  protected readonly receivers = ['nv1', 'nv2'] as const;
  protected readonly actionArrRight: readonly Side[] = [1, 2, 2, 1, 1, 2, 1, 2, 2, 1, 1, 2];
  protected override readonly turnSeconds = 2.6;
  protected override readonly answers = [
    [() => this.#has('nv1', 'liandao'), () => this.#no('nv2')],
    [() => this.#no('nv1'), () => this.#has('nv2', 'yanzhi')],
    [() => this.#no('nv1'), () => this.#has('nv2', 'shanzi')],
    [() => this.#has('nv1', 'hongshu'), () => this.#no('nv2')],
    [() => this.#has('nv1', 'caomao'), () => this.#no('nv2')],
    [() => this.#no('nv1'), () => this.#has('nv2', 'fengguan')],
    [() => this.#has('nv1', 'muji'), () => this.#no('nv2')],
    [() => this.#no('nv1'), () => this.#has('nv2', 'xianglian')],
    [() => this.#no('nv1'), () => this.#has('nv2', 'pipa')],
    [() => this.#has('nv1', 'chutou'), () => this.#no('nv2')],
    [() => this.#has('nv1', 'buyi'), () => this.#no('nv2')],
    [() => this.#no('nv1'), () => this.#has('nv2', 'chouyi')],
  ] as const;

  #has(who: 'nv1' | 'nv2', slot: string): void {
    this.figure(who).setSlot(slot, 1);
    if (slot === 'buyi' || slot === 'chouyi') this.figure(who).setSlot('clothes', 0);
    this.feels(who, 'animation2', 2);
  }
  #no(who: 'nv1' | 'nv2'): void {
    this.feels(who, 'yao', 2);
  }

  /** Who gets the first two things wrong has not understood the sisters at all. */
  protected override async setupPoss(): Promise<void> {
    const isAbsurd = this.actionArr.some((side, i) => i < 2 && side !== this.actionArrRight[i]);
    if (isAbsurd) this.finale();
    else await super.setupPoss();
  }
}
