import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import type { NodeName, Scene, SlotsOf } from '../../common/scene.ts';
import type { Change } from '../../stagecraft/StoryLevel.ts';
import { keepInside } from '../../stagecraft/talk.ts';
import type { Looks } from './dressUp.scene.ts';
import { FlyingPanelLevel } from './FlyingPanelLevel.ts';

/** Whoever has chosen need not wait so long. */
const HURRY = 2;
/** A panel that nobody has answered stops so long before it lands. */
const LAST_CALL = 1.5;

/**
 * Somebody is dressed by what the panels bring, as the scene tells. The question stays until a panel lands. Bystanders do
 * "at_right" or "at_wrong" then, and whatever the scene wants of them at a line. Mistakes show in the end: the lines are
 * "start", "over", then "won" or "lost", each with "_2" and "_3" where there is more to say.
 */
export abstract class DressUpLevel<
  S extends Scene = Scene,
  Role extends NodeName<S> = 'nv' & NodeName<S>,
> extends FlyingPanelLevel<S, Role> {
  protected readonly outcomes = {};
  protected override readonly reviveText = '点击复活按钮复活到错误操作前';
  override readonly _rolePosX: readonly [number, number, number] = [0, -145, 125];
  override readonly flightSeconds: number = 5;
  override readonly _wallFarScale: number = 0.62;
  override readonly _wallMoveScale: number = 1.25;

  protected override readonly endsEarly: boolean = false;

  protected override opening(): Promise<void> {
    return this.tell('start', 'start_2', 'start_3');
  }

  // ---- talk --------------------------------------------------------------------------------------

  /** The bubble stays over whoever speaks while somebody is dressed. */
  override onLevelUpdate(seconds: number): void {
    super.onLevelUpdate(seconds);
    const plate = this.named(this.table.speaks as string);
    if (!plate.active || !this.named('s1').active) return;
    plate.x = plate.parent!.toLocal(this.named(this.table.speaker as string).worldPosition).x;
    keepInside(plate, this.titleNode);
  }

  override isQuestion(line: string): boolean {
    return line.startsWith('hint_');
  }

  // ---- a panel -----------------------------------------------------------------------------------

  /**
   * It waits for whoever still reads, where standing still can't be right: from the start at first, after a revive and with a
   * third thing, otherwise when it has come near.
   */
  protected override approach(arrive: () => void): void {
    super.approach(arrive);
    const answer = this.nextTouch();
    if (this.row.opening || (this.isNew && this.mustMove)) this.holdWall(answer);
    else if (this.mustMove) this.#waitNearby(answer);
    this.isNew = false;
  }
  async #waitNearby(answer: Promise<void>): Promise<void> {
    const step = this._curStep;
    const isAnswered = await Promise.race([answer.then(() => true), this.wait(this.flightSeconds - LAST_CALL)]);
    const isOpen = !this._sureFire && this._roleSeat === 0;
    if (!isAnswered && isOpen && step === this._curStep) this.holdWall(answer);
  }
  /** Whoever has been shown how a panel opens can do it in peace. */
  protected override showOpening(way = this.wayToItem(0)): boolean {
    const isShown = super.showOpening(way);
    if (isShown) this.#waitNearby(this.nextTouch());
    return isShown;
  }
  /** Whoever has slid one half away has all the time for the other. */
  protected override async openWall(handle: Node): Promise<void> {
    const opening = super.openWall(handle);
    const answer = this.nextTouch();
    await opening;
    if (this.state === 'waitTouch') this.#waitNearby(answer);
  }
  protected readonly mustMove: boolean = true;
  protected isNew = true;

  protected override async takeSeat(seat: 1 | 2): Promise<void> {
    await super.takeSeat(seat);
    if (!this.row.opening) await this.hurryOnceSeen(HURRY);
  }
  protected override resume(): void {
    this.isNew = true;
    super.resume();
  }

  protected override wear(step: number, taken: 0 | 1 | 2 | undefined): void {
    this.setShown('msg', false);
    this.change(this.roleSpine, this.lookOf(`${step}_${taken}`));
  }

  /** What is seen of a thing once it is worn, by its step and its place: "3_1". */
  protected lookOf(thing: string): Change<SlotsOf<S, Role>> {
    return ((this.table.looks as Looks)[thing] ?? {}) as Change<SlotsOf<S, Role>>;
  }

  protected override async react(step: number, taken: 0 | 1 | 2 | undefined, isRight: boolean): Promise<void> {
    const act = isRight ? 'at_right' : 'at_wrong';
    const figures = [...this.dict.values()].flatMap(node => (node.live && node.get(Skeleton)) || []);
    const bystanders = figures.filter(figure => figure.animations.includes(act));
    for (const figure of bystanders) figure.play(act);
    await super.react(step, taken, isRight);
    for (const figure of bystanders) figure.play('animation');
  }

  // ---- the end -----------------------------------------------------------------------------------

  protected showResult(): void {
    for (const copy of this.table.copies as NodeName<S>[]) if (this.dict.has(copy)) this.copyLook(this.roleSpine, copy);
  }

  protected override async goToResult(): Promise<void> {
    await this.tell('over', 'over_2');
    await this.cut(...this.places, () => this.showResult());
  }

  protected override async winAnim(): Promise<void> {
    await this.goToResult();
    await this.tell('won', 'won_2', 'won_3', 'won_4');
    await this.celebrate();
    return this.win(0.5);
  }
  protected override async loseAnim(): Promise<void> {
    await this.goToResult();
    await this.tell('lost', 'lost_2', 'lost_3');
  }
}
