import type { Node } from '../../../engine/node.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import type { TipId } from '../../level3/ZcTipHelper.ts';
import type { Box, Use } from '../../stagecraft/BoxLevel.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import type { WayTo } from '../../stagecraft/StoryLevel.ts';
import { ConfigStepLevelBase } from './ConfigStepLevelBase.ts';

type Side = 'left' | 'right';
export interface PairRow {
  readonly id: number;
  readonly who: Side;
}

/**
 * Two people at a time, and one of them is who is looked for. A thing is tried on both, each shows what he makes of it, and then
 * the player picks one. Each choice is answered at once, and the end judges them all.
 */
export abstract class PairTestLevelBase<S extends Scene = Scene> extends ConfigStepLevelBase<S> {
  protected override readonly loses: Losing = { at: 'end' };
  /** Pairs that are done. */
  done = 0;
  protected isTried = false;

  protected get pairs(): readonly PairRow[] {
    return this.table.pairs as readonly PairRow[];
  }
  protected get current(): PairRow | undefined {
    return this.pairs[this.done];
  }

  protected override initNode(): void {
    super.initNode();
    this.initNodeEvent(this.named('tools'));
  }

  protected override async showStartAndTalk(): Promise<void> {
    await this.actOut('start', 'start2');
    this.bring();
  }

  /** The next pair, with the thing to try on them. */
  protected bring(): void {
    const { id } = this.current!;
    for (const row of this.pairs) for (const part of ['pair', 'test']) this.setShown(`${part}${row.id}`, row.id === id);
    this.#setTried(false);
    this.tell(`${id}`);
    this.state = 'waitTouch';
  }

  #setTried(isTried: boolean): void {
    this.isTried = isTried;
    for (const side of ['left', 'right']) this.setShown(`pick_${side}`, isTried);
  }

  protected override boxOf(node: Node): Box<NodeName<S>> {
    if (node.name.startsWith('test'))
      return { onto: 'both' as NodeName<S>, stays: true, does: () => this.tryOn(node.name as NodeName<S>) };
    const side = /^pick_(left|right)$/.exec(node.name)?.[1] as Side | undefined;
    return side ? { tap: 30, stays: true, does: () => this.pick(side) } : super.boxOf(node);
  }

  protected override used(_use: Use<NodeName<S>>): void {
    if (this.state !== 'over') this.state = 'waitTouch';
  }

  protected async tryOn(thing: NodeName<S>): Promise<void> {
    const { id } = this.current!;
    this.putBack(thing);
    for (const side of ['left', 'right']) {
      const figure = this.figure(`${side}${id}` as NodeName<S>);
      if (figure.animations.includes('react')) figure.play('react', true);
      await this.tell(`${side}_${id}`);
    }
    this.#setTried(true);
  }

  protected async pick(side: Side): Promise<void> {
    const { id, who } = this.current!;
    this.saveDeed();
    const isRight = side === who;
    this.verdict(isRight, this.named(`${side}${id}`));
    this.#setTried(false);
    if (isRight) {
      this.finishStep(id);
      await this.actOut(`found_${id}`);
    } else if (!(await this.mistake(this.tipFor(id), [this.nextOf('wrong')]))) return;
    this.done++;
    if (this.current) return this.bring();
    for (const part of ['pair', 'test']) this.setShown(`${part}${id}`, false);
    await this.finish();
  }

  protected override async winAnim(): Promise<void> {
    await this.actOut('win', 'win2', 'win3', 'win4');
    this.suc();
  }
  protected override loseAnim(): Promise<void> {
    return this.actOut('lose', 'lose2');
  }

  // ---- tips --------------------------------------------------------------------------------------

  protected override wayTo(step: TipId): WayTo | undefined {
    const row = this.current;
    if (!row || row.id !== Number(step)) return undefined;
    return this.wayWith((this.isTried ? `pick_${row.who}` : `test${row.id}`) as NodeName<S>);
  }

  /** Once it has been tried, only the choice is left. */
  override func_getTips(): string {
    const text = super.func_getTips();
    return this.isTried && !this.tipHelper?.isFailTips ? text.split('，').at(-1)! : text;
  }
}
