import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import { insideLevel } from '../../common/window.ts';
import { type Handling, usesOf } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-28046.scene.ts';

const BUT_ONE = 11;
const READ_SECONDS = 2;

const PLACES = { moveNan1: 'nan1', moveNan2: 'nan2', moveNv1: 'nv1', moveNv2: 'nv2' } as const;
const PEOPLE = Object.values(PLACES);
type Walker = keyof typeof PLACES;
const WALKERS = Object.keys(PLACES) as Walker[];
const isWalker = (name: string): name is Walker => name in PLACES;
/** As far to the side of his place as somebody may be put down. */
const REACH = 50;
/** Two people who stand closer than this are one in the other. */
const CROWDED = 90;
/** Hands that belong to somebody else. */
const HANDS = [5, 8];

/** When all else is right, everybody can be led along the floor, and stays where he is let go. */
export default class Level28046 extends GroupPhotoLevelBase<typeof scene> {
  /** People who are where they belong. */
  protected readonly standing: string[] = [];

  /** Tips ring what they speak of. */
  protected override initTips() {
    this.setRingedTips(
      this.rows.map(({ id, tips = '' }) => [this.tipOf(Number(id)), tips]),
      this.at('imgNode'),
    );
  }
  protected override tipOf(id: number): Node {
    const faults = Object.entries(this.table.faults);
    return this.named(faults.find(([, fault]) => fault.id === id)![0]);
  }
  protected override stepOf(tip: TipId): TipId {
    return this.rows[Number(tip)]!.id;
  }

  protected override takeStep(id: number) {
    super.takeStep(id);
    if (this.completed.size === BUT_ONE) this.#wonder();
  }

  /** There is one thing left that nobody wears or holds. */
  async #wonder(): Promise<void> {
    await this.wait(READ_SECONDS);
    if (this.completed.size === BUT_ONE && this.standing.length === 0) await this.tell('mixed');
  }

  /** Only with the last of the four the photo is right. */
  protected override boxOf(node: Node): Handling<NodeName<typeof scene>> {
    const box = super.boxOf(node);
    if (!isWalker(node.name)) return box;
    const isLast = this.#completes(node.name);
    const { id, ...use } = usesOf(box)[0]!;
    return {
      ...use,
      ...(isLast ? { id } : { for: id }),
      within: REACH,
      lifted: box.lifted,
      putBack: box.putBack,
      follows: by => ({ x: by.x, y: 0 }),
    } as Handling<NodeName<typeof scene>>;
  }

  protected override mended(fault: string) {
    if (fault === 'doubleClick10' || fault === 'ears')
      for (const groom of ['nan1', 'nan2'] as const) this.playAnimation(groom, 'animation');
    if (!isWalker(fault)) return;
    const { x: from } = this.at(PLACES[fault]);
    const other = this.#personAt(this.#placeOf(fault), fault);
    this.#stand(fault);
    if (other && this.#belongsAt(from, other)) this.#stand(other);
    else if (other) this.#walk(other, from);
  }

  #walk(walker: Walker, x: number): void {
    this.move(PLACES[walker], { x, y: this.at(PLACES[walker]).y }, 0);
  }
  #stand(walker: Walker): void {
    const who = PLACES[walker];
    this.standing.push(who);
    this.at(who).zIndex = -1; // whoever still has to go is seen in front of him
    this.#walk(walker, this.#placeOf(walker));
    this.hide(walker);
    if (who === 'nan1') this.at(who).scaleX *= -1;
  }

  #placeOf(walker: Walker): number {
    return this.at(`area${walker.slice(4) as 'Nv1'}`).x;
  }
  #belongsAt(x: number, walker: Walker): boolean {
    return Math.abs(x - this.#placeOf(walker)) <= REACH;
  }
  /** Whoever stands there besides the one who comes. */
  #personAt(x: number, besides: Walker): Walker | undefined {
    return WALKERS.find(one => one !== besides && Math.abs(this.at(PLACES[one]).x - x) < CROWDED);
  }
  /** With this one everybody is in place: he may change places with the only other one. */
  #completes(walker: Walker): boolean {
    const others = WALKERS.filter(one => one !== walker && !this.standing.includes(PLACES[one]));
    if (others.length !== 1) return others.length === 0;
    const isInTheWay = this.#personAt(this.#placeOf(walker), walker) === others[0];
    return isInTheWay && this.#belongsAt(this.at(PLACES[walker]).x, others[0]!);
  }

  protected override back(box: Node) {
    if (!isWalker(box.name) || this.completed.size < BUT_ONE) return super.back(box);
    const who = this.at(PLACES[box.name]);
    const there = who.parent!.toWorld({ x: who.x + box.x - this.homeOf(box).x, y: who.y });
    const { x } = who.parent!.toLocal(insideLevel(there, CROWDED / 2)); // nobody is led out of sight
    this.putBack(box.name);
    if (!this.#personAt(x, box.name)) this.#walk(box.name, x);
  }

  /** People who want to change places too early hear what comes first. */
  override refuse(thing: Node | undefined, at: { readonly x: number; readonly y: number }) {
    const isPerson = Object.entries(PLACES)
      .flat()
      .includes((thing?.name ?? '') as Walker);
    if (isPerson && this.completed.size < BUT_ONE) this.remark(this.#isHeld ? 'hands' : 'not_12');
    else super.refuse(thing, at);
  }

  /** All but the hands is tidy. */
  get #isHeld(): boolean {
    const missing = HANDS.filter(id => !this.completed.has(id)).length;
    return missing > 0 && this.completed.size + missing === BUT_ONE;
  }

  /** Everybody wants the better half. */
  protected override async develop() {
    this.hide('di');
    await this.wait(1.5);
    for (const who of PEOPLE) this.playAnimation(who, 'pulls');
  }
}
