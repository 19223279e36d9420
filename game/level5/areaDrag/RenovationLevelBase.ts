import type { Node } from '../../../engine/node.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { actMeanwhile } from '../../stagecraft/cues.ts';
import { type Handling, type Use, usesOf } from '../../stagecraft/uses.ts';
import { AreaPartLevelBase } from './AreaPartLevelBase.ts';

/**
 * Every spot with a tip is wanted. One with an `errorTips` instead is a trap. With the line of spot 3
 * whoever has an animation "at_3" does that, or "while_3" as long as it lasts. At the end "pa_win" gives
 * way to "new_win", and the lines "win" are the last words, or "lose" where the end finds a mistake.
 */
export class RenovationLevelBase<S extends Scene = Scene> extends AreaPartLevelBase<S> {
  #wrong(id: number): string | undefined {
    return this.rows.find(row => Number(row.id) === id)?.errorTips;
  }
  protected override isHarmful(use: Use<NodeName<S>>): boolean {
    return super.isHarmful(use) || (use.id !== undefined && this.#wrong(use.id) !== undefined);
  }
  protected get tipsCatch(): readonly number[] {
    return this.rows.flatMap(({ id, tips }) => (tips ? [Number(id)] : []));
  }

  /** The other things on the shelf are in the group "props". */
  override onAssetLoadedAllFinishHandle(): Promise<void> {
    const props = this.dict.get('props');
    if (props) this.initNodeEvent(props);
    return super.onAssetLoadedAllFinishHandle();
  }

  protected override startAnimation(): Promise<void> {
    return this.tell('start', 'start2');
  }

  protected override async showTalk(bubble: NodeName<S>, text: string, sound: string, hold?: number): Promise<void> {
    const calmDown = actMeanwhile(this.dict, `while_${sound}`);
    await super.showTalk(bubble, text, sound, hold);
    calmDown();
  }

  /** The trap that a spot is for the time being. */
  protected trapFor(_id: number): number | undefined {
    return undefined;
  }

  protected override boxOf(thing: Node): Handling<NodeName<S>> {
    const box = super.boxOf(thing);
    const uses = usesOf(box).map(use => (use.id === undefined ? use : { ...use, id: this.trapFor(use.id) ?? use.id }));
    return { ...box, uses };
  }

  protected override finishByIndex(id: number): void {
    const wrong = this.#wrong(id);
    if (wrong) this.#spring(id, wrong);
    else super.finishByIndex(id);
  }

  async #spring(trap: number, wrong: string): Promise<void> {
    if (!(await this.mistake(wrong, [], trap))) return;
    this.itemSound(trap);
    this.check();
  }

  protected override async loseAnim(trap?: number): Promise<void> {
    if (trap) await this.itemSound(trap);
    else await this.tell('lose');
  }

  protected override async winAnim(): Promise<void> {
    this.setShown('pa_win', false);
    this.setShown('new_win', true);
    await this.tell('win', 'win2', 'win3');
    this.suc();
  }
}
