import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type { LineName, NodeName, Scene, SlotsOf } from '../../common/scene.ts';
import type { Fleeting } from '../../stagecraft/remember.ts';
import { followSpeaker } from '../../stagecraft/talk.ts';
import { WallMakeoverLevelBase } from '../../stagecraft/WallMakeoverLevelBase.ts';
import type { Change } from '../../stagecraft/ZovivLevelBase.ts';
import type { Looks } from './dressUp.scene.ts';

/**
 * Panels with two things fly down to whoever stands below, and grow as they come; who has got in front of a thing
 * when they land is dressed in it, as the scene tells. The question stays until a panel lands. Bystanders do
 * "at_right" or "at_wrong" then, and whatever the scene wants of them at a line. Mistakes show in the end: the
 * lines are "start", "over", in the other place "meet", then "won" or "lost", each with "_2" and "_3" where there
 * is more to say. What a step left in "after_3_1" is seen as "end_3_1" there, and "other_3_1" if it did not.
 */
export class DressUpLevel<
  S extends Scene = Scene,
  Role extends NodeName<S> = 'nv' & NodeName<S>,
> extends WallMakeoverLevelBase<S, Role> {
  protected readonly places = ['s1', 's2'] as [NodeName<S>, NodeName<S>];
  protected readonly closing = { over: '10004', lost: '10002', won: '10003' } as Record<
    'over' | 'lost' | 'won',
    LineName<S>
  >;
  protected readonly outcomes = {};
  override readonly _rolePosX: readonly [number, number, number] = [0, -145, 125];
  readonly flightSeconds: number = 5;
  override readonly _wallFarScale: number = 0.62;
  override readonly _wallMoveScale: number = 1.25;
  protected override endsEarly: boolean = false;
  #isMoving: Fleeting = false;

  protected override initAllEvent(): void {
    const { who, seat, shuffles, endsEarly, still, puffs } = this.table;
    if (this.roleSpine === 'nv') this.roleSpine = who as Role;
    if (this.role === 'nv') this.role = (seat ?? who) as NodeName<S>;
    if (shuffles) this._randomItem = true;
    if (endsEarly) this.endsEarly = true;
    this.stillGets = still as 1 | 2 | undefined;
    this.puffs = (puffs as 'never' | undefined) ?? this.puffs;
    super.initAllEvent();
  }

  /** The page "start" is another place, where it begins. What is said once it is gone is "there". */
  protected override async opening(): Promise<void> {
    await this.tell('start', 'start_2', 'start_3', 'start_4');
    if (!this.dict.has('page_start')) return;
    await this.changeScene(() => this.setShown('page_start', false));
    await this.tell('there', 'there_2', 'there_3');
  }

  // ---- talk --------------------------------------------------------------------------------------

  /** The bubble stays over whoever speaks while somebody is dressed. */
  override onLevelUpdate(seconds: number): void {
    super.onLevelUpdate(seconds);
    const plate = this.named(this.table.speaks as string);
    if (!plate.active || !this.named('s1').active) return;
    const { x } = plate.parent!.toLocal(this.named(this.table.speaker as string).worldPosition);
    followSpeaker(plate, x, this.overhead);
  }

  override isQuestion(line: string): boolean {
    return line.startsWith('hint_');
  }

  // ---- a panel -----------------------------------------------------------------------------------

  protected override approach(arrive: () => void): void {
    super.approach(arrive, this.flightSeconds);
  }
  /** It flies on, whatever the player does. */
  protected override holdWall(): void {}

  protected override async takeSeat(seat: 1 | 2): Promise<void> {
    if (seat !== this._roleSeat && !this.#isMoving) {
      this.#isMoving = true;
      await this.toSeat(seat);
      this.#isMoving = false;
      if (this.state === 'waitTouch') this._roleSeat = seat;
    }
  }

  /** The third thing comes down in the middle, and nothing else can be chosen any more. */
  protected override async openWall(handle: Node): Promise<void> {
    await super.openWall(handle);
    if (!this._sureFire) return;
    this.state = 'checkWin';
    this.toSeat(0);
  }

  /** What was slid by itself is no longer there for who stands on its side. */
  protected override taken(): 0 | 1 | 2 | undefined {
    const taken = super.taken();
    return taken && this.isPushed(taken) ? undefined : taken;
  }

  protected override verdict(isRight: boolean, at = this.at(this.role)): void {
    if (this.table.soundsRight) {
      this.playRemoteSound(AUDIO_URL.RIGHT);
      this.moveHead(isRight ? 'aside:yes' : 'aside:no', at.worldMiddle);
    } else super.verdict(isRight, at);
  }

  protected override wear(step: number, taken: 0 | 1 | 2 | undefined): void {
    this.setShown(this.table.lines?.[`hint_${step}`]?.by ?? 'msg', false);
    this.change(this.roleSpine, this.fitted(this.lookOf(`${step}_${taken}`)));
  }

  /** The body that whoever is dressed has by now, where the panels bring another one. */
  _build = '';

  /** All that is worn follows the body beneath it. */
  private fitted({ shows = [], hides = [] }: Change): Change<SlotsOf<S, Role>> {
    const bodies = this.table.bodies as Readonly<Record<string, string>>;
    const before = this._build || Object.values(bodies)[0];
    this._build = shows.map(slot => bodies[slot]).find(Boolean) ?? before ?? '';
    const figure = this.figure(this.roleSpine);
    const cut = (slots: readonly string[], build = '') =>
      slots.map(slot => (figure.slots.includes(`${slot}_${build}`) ? `${slot}_${build}` : slot) as SlotsOf<S, Role>);
    const isWorn = (slot: string) => slot.endsWith(`_${before}`) && figure.shownAlpha(slot) > 0;
    const worn =
      before === this._build ? [] : figure.slots.filter(isWorn).map(slot => slot.slice(0, -`_${before}`.length));
    const kept = worn.filter(slot => !hides.includes(slot));
    return { shows: cut([...kept, ...shows], this._build), hides: cut([...hides, ...worn], before) };
  }

  /** What is seen of a thing once it is worn, by its step and its place: "3_1". */
  protected lookOf(thing: string): Change<SlotsOf<S, Role>> {
    return ((this.table.looks as Looks)[thing] ?? {}) as Change<SlotsOf<S, Role>>;
  }

  protected override async receive(step: number, taken: 0 | 1 | 2 | undefined, isRight: boolean): Promise<void> {
    const act = isRight ? 'at_right' : 'at_wrong';
    const figures = [...this.dict.values()].flatMap(node => (node.live && node.get(Skeleton)) || []);
    const bystanders = figures.filter(figure => figure.animations.includes(act));
    for (const figure of bystanders) figure.play(act);
    await super.receive(step, taken, isRight);
    for (const figure of bystanders) if (figure.current?.name === act) figure.play('animation');
    await this.tell(`next_${step}`, `next_${step}_2`, `next_${step}_3`);
  }

  // ---- the end -----------------------------------------------------------------------------------

  protected showResult(): void {
    for (const [name, node] of this.dict)
      if (/^(end|other)_/.test(name))
        node.active = (this.dict.get(name.replace(/^[a-z]+/, 'after'))?.active === true) === name.startsWith('end');
    for (const copy of this.table.copies as NodeName<S>[]) if (this.dict.has(copy)) this.copyLook(this.roleSpine, copy);
  }

  protected override async goToResult(): Promise<void> {
    await this.tell('over', 'over_2');
    const change = () => {
      this.showResult();
      this.setShown('page_lost', this.isLostInTheEnd); // where a spoilt play ends elsewhere
    };
    await this.cut(...this.places, change, this.table.caption as string | undefined);
    await this.tell('meet', 'meet_2');
  }

  protected override async winAnim(): Promise<void> {
    await this.goToResult();
    await this.tell('won', 'won_2', 'won_3', 'won_4');
    await this.celebrate();
    return this.win(0.5);
  }
  protected override async loseAnim(): Promise<void> {
    if (this.table.isLostHere) await this.tell('over', 'over_2');
    else await this.goToResult();
    await this.tell('lost', 'lost_2', 'lost_3');
  }
}
