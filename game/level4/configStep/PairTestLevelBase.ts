import type { Node } from '../../../engine/node.ts';
import { getRandomInt } from '../../common/LevelUtil.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { StepLevel, type StepRow, type StepTable } from '../../stagecraft/StepLevel.ts';
import type { Handling, Use } from '../../stagecraft/uses.ts';
import { beforehand } from '../../stagecraft/ways.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';

/** So far whoever was picked walks to his side, and from there he comes back. */
const [OUT, BEHIND] = [300, -750];

const SIDES = ['left', 'right'] as const;
type Side = (typeof SIDES)[number];
interface PairRow {
  readonly id: number;
  /** The one who is looked for gives himself away only for a moment. */
  readonly briefly?: true;
}
export interface PairTable extends StepTable {
  readonly pairs: readonly PairRow[];
}

/**
 * Two who look alike, and one of them is who is looked for. Which one, nobody knows before a thing has been tried on both. Then
 * the player picks one, who goes and stands with the others. Each choice is answered at once, and the end judges them all.
 */
export class PairTestLevelBase<S extends Scene = Scene> extends StepLevel<S> {
  declare protected readonly table: PairTable;
  protected override readonly loses: Losing = { at: 'end' };
  override swipeReach = 10;
  /** The pair that stands there. */
  protected pair = 0;
  /** The one of the two who has given himself away. */
  protected who: Side | undefined;

  protected get pairs(): readonly PairRow[] {
    return this.table.pairs;
  }
  protected get current(): PairRow | undefined {
    return this.pairs.find(({ id }) => id === this.pair);
  }
  /** Any thing may be tried first. What it is for, is said then. */
  protected readonly isFree: boolean = false;
  #named(name: string): NodeName<S> {
    return name as NodeName<S>;
  }

  override onLevelReady(): void {
    this.state = 'init';
    this.initTips();
    this.initNodeEvent(this.named('game'));
    this.#showNext();
    this.actOut('start', 'start2').then(() => this.bring());
  }

  /** The next two. */
  protected bring(): void {
    this.#showNext();
    if (!this.isFree) this.tell(`asks_${this.pair}`);
    this.state = 'waitTouch';
  }
  #showNext(): void {
    this.#show(this.pairs.find(({ id }) => !this.completed.has(id))!.id);
  }
  #show(id: number): void {
    this.pair = id;
    for (const pair of this.pairs) this.setShown(`pair${pair.id}`, pair.id === id);
  }
  #setTried(who?: Side): void {
    this.who = who;
    for (const side of SIDES) this.setShown(`pick_${side}`, who !== undefined);
  }

  protected override boxOf(node: Node): Handling<NodeName<S>> {
    const side = SIDES.find(one => node.name === `pick_${one}`);
    return side ? { tap: 30, stays: true, does: () => this.pick(side) } : super.boxOf(node);
  }
  protected override allows({ id }: Use<NodeName<S>>): boolean {
    return id === undefined || ((this.isFree || id === this.pair) && !this.who && super.allows({ id }));
  }
  protected override used(): void {
    if (this.state !== 'over') this.state = 'waitTouch';
  }

  /** Both show what they make of it. */
  protected override async perform(row: StepRow, thing: NodeName<S>): Promise<void> {
    this.#show(Number(row.id));
    const { id, briefly } = this.current!;
    const who = SIDES[getRandomInt(0, 2)]!;
    const actOf = (side: Side) => (side === who ? 'is' : 'isnt');
    await super.perform(row, thing);
    if (this.isFree) await this.tell(`asks_${id}`);
    await Promise.all(
      SIDES.map(async side => {
        const figure = this.figure(this.#named(`${side}${id}`));
        const isBrief = briefly === true && side === who;
        figure.play(actOf(side), !isBrief);
        if (!isBrief) return;
        await new Promise<void>(resolve => void (figure.onComplete = resolve));
        figure.onComplete = undefined;
        figure.play('animation');
      }),
    );
    for (const side of SIDES) await this.speakIn(this.#named(`${side}_talk`), `${actOf(side)}_${id}`);
    this.#setTried(who);
  }

  protected async pick(side: Side): Promise<void> {
    const id = this.pair;
    const isRight = side === this.who;
    this.verdict(isRight, this.named(`${side}${id}`));
    this.#setTried();
    this.completed.add(id);
    const reply = isRight ? 'right' : 'wrong';
    let leaves: Promise<void> | undefined;
    const answer = async () => {
      if (this.table.lines?.[reply]) await this.speakIn(this.#named(`${side}_talk`), this.nextOf(reply));
      leaves = this.#join(side, isRight);
      if (isRight) await this.actOut(`found_${id}`);
    };
    await this.tellDeed(isRight, this.row(id)!.errorTips!, answer);
    this.tipHelper!.delete(id);
    await leaves;
    if (this.pairs.some(pair => !this.completed.has(pair.id))) return this.bring();
    this.setShown(`pair${id}`, false);
    await this.finish();
  }

  /** The one who was picked walks out, and comes in again where the others stand. */
  async #join(side: Side, isRight: boolean): Promise<void> {
    const [who, there] = [`${side}${this.pair}`, `picked${this.pair}`].map(this.#named) as [NodeName<S>, NodeName<S>];
    this.figure(there).play(isRight ? 'is' : 'isnt');
    const { x } = this.at(there);
    await this.glide(who, { x: this.at(who).x + (side === 'left' ? -OUT : OUT) }, 0.5);
    Object.assign(this.at(there), { x: BEHIND, active: true });
    await this.glide(there, { x }, 0.8);
  }

  // ---- tips --------------------------------------------------------------------------------------

  protected override wayTo(step: TipId): WayTo | undefined {
    if (this.pair !== Number(step) && (!this.isFree || this.who)) return undefined;
    if (this.who) return this.wayWith(this.#named(`pick_${this.who}`));
    return beforehand(super.wayTo(step)); // then one is picked
  }
}
