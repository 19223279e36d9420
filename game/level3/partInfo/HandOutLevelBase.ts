import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { Sprite } from '../../../engine/sprite.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import { beforehand } from '../../stagecraft/ways.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

const ITEM = /^item(\d+)Box$/;

/**
 * Things are handed out one by one: "item3Box" belongs on "area3", where "ren3" then takes the place of "cloth3". Line 3
 * announces it, or "ready_3" when its place has been made ready before; "3_2" is said when it is there. What "cloth3" has with
 * "raw" in its name must be gone before, and what has "new" must be there.
 */
export abstract class HandOutLevelBase<S extends Scene = Scene> extends PartInfoLevelBase<S> {
  protected override readonly loses: Losing = {};
  /** In which the things come. */
  order: readonly number[] = [];
  /** Deeds that make the place of a thing ready for it, the first one first. */
  protected readonly needs: { readonly [id: number]: readonly NodeName<S>[] } = {};

  /** The order of a new game. */
  protected sorted(ids: readonly number[]): readonly number[] {
    return ids;
  }

  protected override async initSk(): Promise<void> {
    await this.uncover();
    this.nextStep();
  }

  // ---- one by one ----------------------------------------------------------------------------------

  /** The next thing comes and is announced. */
  protected override async nextStep(): Promise<void> {
    super.nextStep();
    const id = this.order[this.curStep - 1]!;
    await this.comesIn(`item${id}Box` as NodeName<S>);
    this.speaker = this.named(`item${id}Box`);
    this.state = 'waitTouch';
    const isReady = this.needs[id] !== undefined && this.check(id) && this.table.lines?.[`ready_${id}`] !== undefined;
    this.tell(isReady ? `ready_${id}` : `${id}`);
  }

  protected override async partAnim(id: number): Promise<void> {
    this.setShown(`cloth${id}`, false);
    this.setShown(`ren${id}`, true);
    await this.#sayThere(id);
    this.checkWin();
  }

  /** The bubble "there" is over whatever has just come. */
  async #sayThere(id: number): Promise<void> {
    const line = `${id}_2`;
    const isThere = this.table.lines?.[line]?.by === 'there';
    const there = this.dict.get(`ren${id}`);
    const somebody = there?.all().find(node => node.get(Skeleton));
    const thing = there?.get(Sprite) ? there : undefined; // it may lie anywhere in its area
    if (isThere) await this.speakFor(somebody ?? thing ?? this.named(`area${id}`), 'there' as NodeName<S>, line);
    else await this.tell(line);
  }

  protected override checkWin(): void {
    super.checkWin();
    if (this.state !== 'waitTouch') return;
    this.state = 'checkWin';
    this.nextStep();
  }

  protected override boxOf(node: Node): Handling<NodeName<S>> {
    const id = ITEM.exec(node.name)?.[1];
    const given = { id: Number(id), onto: `area${id}` as NodeName<S>, beyond: 20 };
    return id ? { ...(this.boxes as Record<string, object>)[node.name], ...given } : super.boxOf(node);
  }

  // ---- who is ready --------------------------------------------------------------------------------

  #marks(id: number, kind: 'raw' | 'new'): readonly Node[] {
    return this.dict.get(`cloth${id}`)?.children.filter(({ name }) => name.includes(kind)) ?? [];
  }

  /** From now on the place takes its thing. */
  protected makeReady(id: number): void {
    for (const mark of this.#marks(id, 'raw')) mark.active = false;
    for (const mark of this.#marks(id, 'new')) mark.active = true;
  }

  protected override check(id: number): boolean {
    const isReady =
      !this.#marks(id, 'raw').some(mark => mark.active) && this.#marks(id, 'new').every(mark => mark.active);
    return isReady && super.check(id);
  }

  // ---- tips ----------------------------------------------------------------------------------------

  /** They come in the order of the things, and ring where these belong. */
  protected override initTips(): void {
    this.order = this.sorted(this.partIds);
    this.setRingedTips(this.order.map(id => [this.tipOf(id), this.row(id)?.tips ?? '']));
  }

  protected override tipOf(id: number): Node {
    return this.named(`area${id}`);
  }

  protected override stepOf(tip: TipId): TipId {
    return this.order[Number(tip)]!;
  }

  protected override wayTo(step: TipId) {
    const needs = this.needs[Number(step)] ?? [];
    const done = this.check(Number(step)) ? needs.length : needs.findIndex(name => this.wayWith(name));
    return needs[done] ? beforehand(this.wayWith(needs[done]), needs.length - done) : super.wayTo(step);
  }

  /** Without a line of its own, the thing is announced once more. */
  protected override lineForEarly(step: TipId, before: readonly TipId[]): string | undefined {
    return super.lineForEarly(step, before) ?? (this.table.lines?.[`${step}`] && `${step}`);
  }
}
