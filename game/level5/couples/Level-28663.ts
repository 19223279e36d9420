/*
 * Seats couples on sofas in mixed company and lets the player move one person at a time until
 * partners sit together. groups is the truth about who sits where: the drop targets, the tips and
 * the guided moves are all worked out from it, and the nodes are only placed after it. A move that
 * unites a couple empties its sofa, and the last couple of a round brings the next round. After
 * the last round the sofas go, and the host and the sweeper can be brought together, which ends
 * the level.
 */
import type { Node } from '../../../engine/node.ts';
import { copy } from '../../../engine/prefab.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { fisherYatesShuffle, playSpineCallBack } from '../../common/LevelUtil.ts';
import type { NodeName } from '../../common/scene.ts';
import { StepLevel, type StepTable } from '../../stagecraft/StepLevel.ts';
import { toDrag } from '../../stagecraft/tipWords.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-28663.scene.ts';

type Name = NodeName<typeof scene>;
/**
 * undefined is a free place.
 */
type Seat = Name | undefined;

/** From the middle of a sofa. */
const SEATS = [-57, 57] as const;

/**
 * Two on each sofa, and one sofa is free. Whoever sits beside the right one goes home with her. Then only the two who have
 * worked there all evening are left.
 */
export default class Level28663 extends StepLevel<typeof scene> {
  declare protected readonly table: StepTable & {
    readonly layouts: readonly number[];
    readonly names: readonly (readonly [he: string, she: string])[];
  };
  /**
   * Counted from zero, while the lines "round2" and "round3" count from one.
   */
  protected round = 0;
  /** The people on each sofa, from left to right. */
  protected groups: [Seat, Seat][] = [];
  /**
   * Couples of this round who are still on the sofas.
   */
  protected left = 0;
  /**
   * All sofas are done with; only now can host and sweeper be matched.
   */
  protected isEmpty = false;

  /**
   * The first round is seated before the state lets anybody touch it.
   */
  override onAssetLoadedAllFinishHandle() {
    this.setTips(this.rows);
    this.initNodeEvent(this.named('imgNode'));
    this.#creatLayer();
    this.tell('start');
    this.state = 'waitTouch';
  }

  /** The step of the last couple. */
  get #last(): number {
    // One more than all couples: 1 + 6 + 6 + 5 is 18.
    return this.#layouts.reduce((sum, one) => sum + one, 1);
  }
  get #layouts(): readonly number[] {
    return this.table.layouts;
  }

  /** The next couples, none of them on the same sofa. */
  #creatLayer() {
    const count = (this.left = this.#layouts[this.round]!);
    // In the second round 6 couples have gone before, so this one has the numbers 7 to 12.
    const before = this.#layouts.slice(0, this.round).reduce((sum, one) => sum + one, 0);
    const pairs = Array.from({ length: count }, (_, i) => before + i + 1);
    const women = fisherYatesShuffle([...pairs]);
    // Everybody gets the woman of the next man in the shuffled row. From 3, 1, 2 come the sofas
    // he3 with she1, he1 with she2 and he2 with she3. It needs at least two couples, or he would
    // sit beside his own.
    const shift = women.map((_, i) => women[(i + 1) % count]!);
    const sofas = women.map((he, i): [Seat, Seat] => [`he${he}` as Name, `she${shift[i]}` as Name]);
    // With seven sofas, six couples leave one free and five leave two.
    const free = this.named('groups')
      .children.slice(count)
      .map((): [Seat, Seat] => [undefined, undefined]);
    this.groups = [...sofas, ...free];
    for (const [i, seats] of this.groups.entries()) {
      const sofa = this.named(`group${i + 1}`);
      sofa.active = true;
      for (const [side, name] of seats.entries()) if (name) this.#seat(this.at(name), sofa, side);
    }
    this.#tellTips();
  }
  #seat(star: Node, sofa: Node, side: number) {
    this.moveHome(star, { x: sofa.x + SEATS[side]!, y: sofa.y + 6 });
  }

  /**
   * Gives -1 for somebody who has gone home or hasn't come yet.
   */
  #sofaOf(name: Name): number {
    return this.groups.findIndex(seats => seats.includes(name));
  }
  /**
   * The beginning decides, since "she3" contains "he" as well.
   */
  #partnerOf(name: Name): Name {
    return (name.startsWith('he') ? name.replace('he', 'she') : name.replace('she', 'he')) as Name;
  }
  #hasRoom(sofa: number): boolean {
    return this.groups[sofa]!.includes(undefined);
  }

  protected override boxOf(node: Node): Handling<Name> {
    const name = node.name as Name;
    if (name === 'host' || name === 'sweeper') {
      const onto = name === 'host' ? 'sweeper' : 'host';
      // Either of the two can be carried to the other, but not before the sofas are empty.
      return { onto, stays: true, when: () => this.isEmpty, does: () => void this.finish() };
    }
    if (!/^s?he\d/.test(name)) return super.boxOf(node);
    const from = this.#sofaOf(name);
    // The sofa somebody already sits on isn't offered, even if there is room on it.
    const free = this.groups.flatMap((_, i) => (i !== from && this.#hasRoom(i) ? [i] : []));
    const does = (i: number) => () => this.#sitDown(name, i);
    return { uses: free.map(i => ({ onto: `group${i + 1}` as Name, stays: true, does: does(i) })) };
  }

  #sitDown(name: Name, to: number) {
    const seats = this.groups[to]!;
    const side = seats.indexOf(undefined);
    // Looked up before the name is written to its new seat. Otherwise it would be in two places,
    // and #sofaOf might find the new one.
    const before = this.groups[this.#sofaOf(name)]!;
    before[before.indexOf(name)] = undefined;
    seats[side] = name;
    this.#seat(this.at(name), this.named(`group${to + 1}`), side);
    if (seats.includes(this.#partnerOf(name))) this.#clear(name, to);
    else this.#judge(seats);
    this.#tellTips();
  }

  /** Some who don't belong together might: the line "he3_she1" says what is wrong with them. */
  #judge([one, other]: readonly [Seat, Seat]) {
    // Both orders are tried, as the key doesn't tell who sits on the left. Beside an empty place
    // the key ends in "undefined", finds no line, and nothing is said.
    const line = [`${one}_${other}`, `${other}_${one}`].find(pair => this.table.lines?.[pair]);
    if (line) this.remark(line);
  }

  /**
   * Called when both seats are taken by a couple, so neither of them is undefined here.
   */
  #clear(name: Name, sofa: number) {
    const id = Number(name.replace(/\D+/, ''));
    this.playRemoteSound(AUDIO_URL.SUC);
    const hearts = this.named('game').add(copy(this.at('pre_eff')));
    hearts.worldPosition = this.named(`group${sofa + 1}`).worldPosition;
    hearts.active = true;
    playSpineCallBack(hearts, 'animation', false, () => hearts.destroy());
    for (const one of this.groups[sofa]!) {
      const star = this.at(one!);
      this.clearEvent(star);
      tween(star).to(0.4, { scaleX: 0.2, scaleY: 0.2, opacity: 0 }, 'backIn').set({ active: false }).start();
    }
    // Both places are free again for the others of this round.
    this.groups[sofa] = [undefined, undefined];
    this.tipHelper!.delete(id);
    const told = this.tell(`${id}`);
    // #goOn runs up to its first await at once, so the state has changed before this move is over.
    if (--this.left === 0) this.#goOn(told);
  }

  async #goOn(told: Promise<unknown>) {
    this.round++;
    this.state = 'checkWin';
    // The next couples don't sit down until the line about the last one has been told.
    await told;
    if (this.round === this.#layouts.length) {
      this.isEmpty = true;
      this.hide('groups');
      this.state = 'waitTouch';
      return void this.tell('last');
    }
    this.#creatLayer();
    this.tell(`round${this.round + 1}`);
    this.state = 'waitTouch';
  }

  protected override async winAnim() {
    this.playRemoteSound(AUDIO_URL.SUC);
    this.tipHelper!.delete(this.#last);
    this.hide('host', 'sweeper');
    await Promise.all([this.playFadeInAnim('reporter'), this.playFadeInAnim('cleaner')]);
    await this.speak('win');
    this.playAnimation('reporter', 'stunned');
    await this.speak('win2', 'win3');
    this.suc();
  }

  // ---- tips --------------------------------------------------------------------------------------

  /** The one who can sit down beside his partner, and otherwise whoever makes room. */
  #moveFor(id: number): readonly [who: Name, sofa: number, isPair: boolean] | undefined {
    // Both are on sofas or neither is, so looking for him is enough.
    const both = [`he${id}`, `she${id}`] as Name[];
    if (this.#sofaOf(both[0]!) < 0) return undefined;
    for (const who of both) {
      const sofa = this.#sofaOf(this.#partnerOf(who));
      if (this.#hasRoom(sofa)) return [who, sofa, true];
    }
    // Nobody can join yet, so he takes the first free place, and she can follow him if there is
    // still room beside him.
    return [both[0]!, this.groups.findIndex((_, i) => this.#hasRoom(i)), false];
  }
  /**
   * Has to run after every change of groups. Couples who have gone or not yet come get the tip
   * about a free place, which is rewritten when they are seated.
   */
  #tellTips() {
    const names = this.table.names;
    for (const [i, [he, she]] of names.entries()) {
      const row = this.tipHelper!.getData(i + 1);
      const [who, , isPair] = this.#moveFor(i + 1) ?? [];
      const [name, partner] = who?.startsWith('she') ? [she, he] : [he, she];
      if (row) Object.assign(row, { tips: isPair ? toDrag(name, `${partner}旁边`) : toDrag(name, '空位') });
    }
  }
  /**
   * Reads the seats as they are now, so the way shown fits whatever the player has done before.
   */
  protected override wayTo(step: TipId): WayTo | undefined {
    if (Number(step) === this.#last)
      return this.isEmpty ? { thing: this.at('sweeper'), gesture: 'carry', onto: this.at('host') } : undefined;
    const move = this.#moveFor(Number(step));
    if (!move) return undefined;
    const [who, sofa, isPair] = move;
    // The 1 marks a move that only makes room and doesn't yet unite the two.
    return { thing: this.at(who), gesture: 'carry', onto: this.named(`group${sofa + 1}`), before: isPair ? 0 : 1 };
  }
}
