import { clock } from '../../../engine/clock.ts';
import { type Box, boxHolds, type Point } from '../../../engine/geometry.ts';
import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { Sprite } from '../../../engine/sprite.ts';
import { DESIGN } from '../../../engine/stage.ts';
import { besideThumb, type Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { onClickEvent, touchEvent } from '../../common/LevelUtil.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { changeScenery } from '../../stagecraft/cues.ts';
import { flyToList } from '../../stagecraft/foundCards.ts';
import type { Gesture, Way } from '../../stagecraft/gestures.ts';
import { drawnAt, isGround } from '../../stagecraft/seenAt.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import { type ListTable, TimedListLevelBase } from '../../stagecraft/TimedListLevelBase.ts';
import type { Handling, Use } from '../../stagecraft/uses.ts';
import { beforehand, type WayTo } from '../../stagecraft/ways.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';

/** A row of the level's table: the name of a figure, and the tip that leads to it. */
export interface Target {
  readonly name: string;
  readonly tips: string;
}
/** Lies over a target. */
interface CoverRow {
  readonly of: string;
  readonly gesture: Gesture;
  /** Opens only when nothing else is left to find. */
  readonly isLast: boolean;
  readonly finds: boolean;
  /** There it is left lying. */
  readonly lies?: readonly [x: number, y: number];
  readonly times?: number;
  /** No hand shows the gesture while others are still to be found. */
  readonly quiet?: true;
}
export interface TargetTable extends ListTable {
  readonly targets: readonly Target[];
  /** Covers that are moved away from some of them, by name. */
  readonly covers: Readonly<Record<string, CoverRow>>;
  /** They have no colour until they are found. */
  readonly isGrey: boolean;
  /** Things that are found are ringed and fly out of the picture. Those that they turn out to be stay. */
  readonly fliesOut?: true;
  /** The lines "last" ask for it, when all others are found. */
  readonly asked?: string;
}

/** Two taps in a hurry find one target. */
const GUARD_SECONDS = 0.2;
const FADE_SECONDS = 0.4;
const HELD_SECONDS = 1;
/** So long the last one is the player's own find. */
const PATIENCE_SECONDS = 15;
/** A cover that is carried has to go so far. */
const CARRIED = 80;
const [FLIGHT_SECONDS, OUT] = [0.5, 800];
const HIT_SECONDS = 0.1;

const useOf = (gesture: Gesture, name: string): Use =>
  gesture === 'hold'
    ? { hold: HELD_SECONDS }
    : gesture === 'double'
      ? { doubleTap: name }
      : gesture === 'tap'
        ? { tap: 20 }
        : gesture === 'carry'
          ? { swipe: 'any', beyond: CARRIED }
          : { swipe: gesture as Way };
/** What is drawn aside may go either way. */
const OTHER_WAY: { readonly [G in Gesture]?: Gesture } = { left: 'right', right: 'left' };

/**
 * A picture full of things to find. Taps that miss cost nothing, unless the scene counts them. What is found shows itself and
 * says its line, "boy" for the target "boy". What lies under a cover comes last, as a rule; with "sonCover" gone,
 * "before_sonCover" goes and "after_sonCover" comes.
 *
 * The lines "start" and "win" open and close the story, and the picture "closing" fades in between; the line "last" leads to the
 * last target, where that is still covered. With each of them, things and
 * people called after it do as in other scenes: "after_win" comes, and "at_win" is done.
 */
export class FindTargetsLevelBase<S extends Scene = Scene> extends TimedListLevelBase<S> {
  declare protected readonly table: TargetTable;
  override readonly showsHow = false;
  override touchMoveOffset = 10;
  /** A find has a sound of its own, besides the click. */
  cheers = true;
  findCount = 0;
  /** Taps count from this moment on. */
  protected nextTap = 0;
  protected hasOpened = false;
  /** Where somebody was found alone. A second tap there is no mistake. */
  protected cleared: Box[] = [];

  protected get targets(): readonly Target[] {
    return this.table.targets;
  }
  get #covers(): Readonly<Record<string, CoverRow | undefined>> {
    return this.table.covers;
  }

  /** Those who have been found, and those who still pass for something else. */
  get bystanders(): readonly Node[] {
    const names = this.targets.flatMap(({ name }) => [name, `${name}Dull`]);
    return names.flatMap(name => this.dict.get(name) ?? []);
  }

  // ---- start -------------------------------------------------------------------------------------

  override onAssetLoadedAllFinishHandle(): void {
    this.updatePeopleCount();
    if (this.table.isGrey) for (const { name } of this.targets) this.#dull(name);
    const picture = this.named('touchArea');
    onClickEvent(picture, touch => this.#tap(touch));
    touchEvent(picture, { mFunc: touch => this.onTouchMove(touch), eFunc: touch => this.#pull(touch) });
    this.initNodeEvent(this.named('imgNode'));
    this.#widen();
    const markers = this.named('clue_tips').children;
    this.setRingedTips(this.targets.map(({ tips }, i) => [markers[i]!, tips]));
    this.state = 'waitTouch';
    this.tell('start', 'start_2');
  }

  /** The place behind it all reaches as far as a finger can push the picture. */
  #widen(): void {
    const [place] = this.named('root').children;
    if (place && place.width >= DESIGN.width) place.scaleX *= 1 + (2 * this.touchMoveOffset) / DESIGN.width;
  }

  #dull(name: string): void {
    const sprite = this.named(`${name}Dull`).get(Sprite)!;
    sprite.grey = sprite.node.color !== '#ffffff'; // what only looks like something else has its colours
  }

  protected override initNewTips(): void {}

  /** Whoever taps at once misses the second line of the story, but not what comes with it. */
  #open(): void {
    if (!this.hasOpened) this.follow('start_2');
  }
  protected override follow(cue: string): void {
    this.hasOpened ||= cue === 'start_2';
    super.follow(cue);
  }

  protected updatePeopleCount(): void {
    this.named('lblCount').get(Label)!.text = `${this.findCount}/${this.targets.length}`;
  }

  // ---- finds -------------------------------------------------------------------------------------

  #tap({ startAt, fingers }: Touch): void {
    if (fingers > 1 || clock.now() < this.nextTap || !this.takesTouches) return;
    this.playClickSound();
    const seen = drawnAt(this.named('game'), startAt);
    const isMiss = !seen || isGround(seen.node); // a neighbour that is seen there is meant himself
    const places = [startAt, ...(isMiss ? besideThumb(startAt) : [])];
    const top = places.map(place => this.#topAt(place)).find(Boolean);
    const lid = top ? undefined : this.#lidOver(startAt);
    if (top) this.find(top);
    else if (lid) this.#pointTo(lid);
    else if (this.mistakes.rule.at && !this.cleared.some(area => boxHolds(area, startAt))) this.#miss(startAt);
  }

  /** Pulling at what somebody hides behind finds him as a tap does. Pulling at anything else costs nothing. */
  #pull({ kind, lifted, startAt, fingers }: Touch): void {
    const isTaken = kind === 'touchCancel' && !lifted;
    if (isTaken || fingers > 1 || clock.now() < this.nextTap || !this.takesTouches) return;
    const top = this.#topAt(startAt);
    if (top) this.find(top);
  }

  #topAt(place: Point): Node | undefined {
    const there = this.named('clickArea').children.filter(area => area.active && area.valid && isAt(place, area));
    return there.findLast(({ name }) => name !== `${this.table.asked}Area`) ?? there[0]; // the last one is no lucky hit
  }

  /** The cover of somebody who looks out of it just there. */
  #lidOver(at: Point): Node | undefined {
    const isPeeping = ({ of }: CoverRow) => {
      const him = this.named(`${of}Dull`);
      return this.#isClosed(of) && him.active && isAt(at, him);
    };
    const [name] = Object.entries(this.#covers).find(([, row]) => row && isPeeping(row)) ?? [];
    return name === undefined ? undefined : this.named(name);
  }
  /** He has been seen, and only has to be uncovered. */
  #pointTo(lid: Node): void {
    const cover = this.#covers[lid.name]!;
    if (!this.#opens(cover)) return void this.refuse(lid, lid.worldMiddle);
    this.answered();
    this.showWay(lid, cover.gesture);
    this.remarkOn(lid, lid.worldMiddle);
  }

  #miss(at: Point): void {
    this.nextTap = clock.now() + GUARD_SECONDS * 1000;
    this.playRemoteSound(AUDIO_URL.ERROR);
    this.missed('您点错的次数太多了');
    if (!this.isDecided) this.refuse(undefined, at);
  }

  /** The target shows itself, and cannot be found again. */
  protected async find(area: Node): Promise<void> {
    const name = area.name.replace(/(Twin)?Area$/, '') as NodeName<S>;
    this.nextTap = clock.now() + GUARD_SECONDS * 1000;
    this.#open();
    this.setShown('msg', false); // what somebody out of sight says gives way to whoever is found
    this.findCount++;
    this.updatePeopleCount();
    this.tipHelper!.delete(this.targets.findIndex(target => target.name === name));
    if (this.cheers) this.playRemoteSound(AUDIO_URL.SUC);
    const place = area.worldPosition;
    if (!this.dict.has(`${name as string}TwinArea`)) this.cleared.push(area.worldBox());
    for (const one of [`${name}Area`, `${name}TwinArea`]) this.dict.get(one)?.destroy();
    changeScenery(this.dict, name as string);
    this.#uncover(this.at(name));
    const twin = this.dict.get(`${name as string}Twin`);
    if (twin) this.#uncover(twin);
    const card = this.dict.get(`card${name as string}`);
    if (card) flyToList(card, place, this.named('content').children[this.findCount - 1]!);
    const told = this.found(name);
    if (this.isComplete) {
      await Promise.all([told, this.wait(FADE_SECONDS)]);
      await this.finish();
    } else if (this.findCount === this.targets.length - 1) this.#leadToLast(told);
  }

  #uncover(figure: Node): void {
    const { scaleX, scaleY } = figure;
    const dull = this.named(`${figure.name}Dull`);
    if (this.table.fliesOut) this.#flyOut(dull);
    else if (this.table.isGrey || figure.get(Sprite))
      // whoever was in disguise no longer is
      tween(dull)
        .to(FADE_SECONDS / 2, { opacity: 0 })
        .start();
    tween(figure)
      .to(FADE_SECONDS / 2, { opacity: 255, scaleX: scaleX * 1.12, scaleY: scaleY * 1.12 })
      .to(FADE_SECONDS / 2, { scaleX, scaleY })
      .start();
  }

  /** Before everything else, with a ring around it. */
  #flyOut(thing: Node): void {
    thing.siblingIndex = thing.parent!.children.length - 1;
    thing.children[0]!.active = true;
    tween(thing).to(FLIGHT_SECONDS, { y: OUT }, 'quadIn').set({ active: false }).start();
  }

  /** Speaks for the one who has been found, or whose thing it was ("boySk" for "boy"), and ends when he has had his say. */
  protected found(name: NodeName<S>): Promise<void> | void {
    return this.#sayOver(this.dict.get(`${name as string}Sk`) ?? this.at(name), name as string);
  }

  async #sayOver(speaker: Node, line: string): Promise<void> {
    if (this.table.lines?.[line]) this.speaker = speaker;
    await this.tell(line, `${line}_2`, `${line}_3`);
  }

  /** Whoever is touched in vain says so himself. */
  override remark(line: string, about = this.speaker): void {
    this.speaker = about;
    super.remark(line);
  }

  protected override get isComplete(): boolean {
    return this.findCount === this.targets.length;
  }
  protected override async ending(): Promise<void> {
    this.#hideRings();
    if (this.dict.has('closing')) await this.playFadeInAnim('closing' as NodeName<S>, FADE_SECONDS);
    await this.tell('win', 'win_2', 'win_3');
  }

  /** The last picture belongs to the joke. */
  #hideRings(): void {
    for (const { name } of this.targets) {
      for (const one of [`${name}Ring`, `${name}TwinRing`]) {
        const ring = this.dict.get(one);
        if (ring) tween(ring).to(FADE_SECONDS, { opacity: 0 }).start();
      }
    }
  }

  // ---- covers ------------------------------------------------------------------------------------

  /** When only what is hidden best is left, somebody says that it is missing. Where it had to wait for that, it waits. */
  async #leadToLast(told: Promise<void> | void): Promise<void> {
    const asked = this.table.asked as NodeName<S> | undefined;
    const isMeant = (of: string) => this.#isClosed(of) && (!asked || asked === of);
    const [name, cover] = Object.entries(this.#covers).find(([, row]) => row && isMeant(row.of)) ?? [];
    const isCovered = `${asked as string}Cover` in this.#covers; // and nobody asks for it once it is uncovered
    if (asked && !isCovered && this.named(`${asked as string}Area`).valid) return this.#askFor(asked, told);
    if (!name || !cover) return;
    if (cover.isLast) this.state = 'checkWin';
    await told;
    if (!this.#isClosed(cover.of)) return;
    this.tell('last', 'last_2');
    this.state = 'waitTouch';
    await this.wait(PATIENCE_SECONDS);
    if (this.#isClosed(cover.of)) this.sign(this.named(name), cover.gesture);
  }

  /** It may have been hidden until now. */
  async #askFor(target: NodeName<S>, told: Promise<void> | void): Promise<void> {
    this.reveal(target);
    await told;
    if (!this.isDecided) this.tell('last', 'last_2');
  }

  #isClosed(target: string): boolean {
    const area = this.named(`${target}Area`);
    return area.valid && !area.active;
  }

  #opens({ of, isLast }: CoverRow): boolean {
    return this.#isClosed(of) && (!isLast || this.findCount === this.targets.length - 1);
  }

  override gestureOn(thing: Node): Gesture | undefined {
    const isSecret = this.#covers[thing.name]?.quiet && this.findCount < this.targets.length - 1;
    return isSecret ? undefined : super.gestureOn(thing);
  }

  protected override boxOf(node: Node): Handling<NodeName<S>> {
    const cover = this.#covers[node.name];
    return cover ? this.#openingOf(node, cover) : super.boxOf(node);
  }

  #openingOf(node: Node, cover: CoverRow): Handling<NodeName<S>> {
    const { of, gesture, finds, lies, times } = cover;
    const does = () => {
      changeScenery(this.dict, node.name);
      this.reveal(of as NodeName<S>);
      if (lies) this.#layDown(node, { x: lies[0], y: lies[1] });
      if (finds) this.find(this.named(`${of}Area`));
    };
    const hit = () => {
      const { scale } = node;
      this.playRemoteSound(AUDIO_URL.HIT);
      tween(node)
        .to(HIT_SECONDS, { scaleX: scale * 0.9, scaleY: scale * 0.9 })
        .to(HIT_SECONDS, { scaleX: scale, scaleY: scale })
        .start();
    };
    const useWith = (way: Gesture): Use<NodeName<S>> => ({
      ...(useOf(way, node.name) as Use<NodeName<S>>),
      when: () => this.#opens(cover),
      ...(lies && { stays: true }),
      ...(times && { times, each: hit }),
      does,
    });
    return { uses: [gesture, OTHER_WAY[gesture] ?? []].flat().map(useWith) };
  }

  #layDown(cover: Node, there: Point): void {
    const { position } = cover;
    this.moveHome(cover, there);
    cover.position = position;
    tween(cover)
      .to(FADE_SECONDS / 2, there)
      .start();
  }

  /** A thing that was hidden can be tapped like the others. */
  protected reveal(name: NodeName<S>): void {
    for (const part of ['Dull', 'Area']) this.named(`${name}${part}`).active = true;
  }

  /** A cover that had to wait, and can be opened now, says nothing of being early. */
  override remarkOn(thing: Node, at: Point): boolean {
    return !this.#covers[thing.name]?.isLast && super.remarkOn(thing, at);
  }

  // ---- tips --------------------------------------------------------------------------------------

  /** The tip for a target in sight comes first, then for one that can be uncovered. */
  get #nextTip(): TipId | undefined {
    const ids = this.tipHelper?.openSteps ?? [];
    const waits = (id: TipId) => this.#covers[`${this.#nameOf(id)}Cover`]?.isLast;
    return ids.find(id => !this.#isClosed(this.#nameOf(id))) ?? ids.find(id => !waits(id)) ?? ids[0];
  }
  #nameOf(tip: TipId): string {
    return this.targets[Number(tip)]!.name;
  }

  override func_getTips(): string {
    const next = this.#nextTip;
    if (next === undefined || this.tipHelper!.isFailTips) return super.func_getTips();
    this.tipFirst(Number(next));
    return super.func_getTips();
  }
  /** What covered a target has gone. */
  override doneInTip(tip: TipId): number | undefined {
    return this.#isClosed(this.#nameOf(tip)) ? undefined : -1;
  }

  /** A hand would give away what hides elsewhere: it only uncovers the target that the tip names. */
  protected override wayTo(_step: TipId): WayTo | undefined {
    const target = this.#nextTip === undefined ? '' : this.#nameOf(this.#nextTip);
    const isCovered = target && this.#isClosed(target);
    if (!isCovered) return undefined;
    const openers = [`${target}Cover`, ...Object.keys(this.boxes)] as NodeName<S>[]; // or what the level itself opens
    return beforehand(openers.map(name => this.wayWith(name)).find(way => way !== undefined));
  }
}
