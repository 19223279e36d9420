import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type { LineName, NodeName, Scene, SlotsOf } from '../../common/scene.ts';
import { LEVEL_WIDTH } from '../../common/window.ts';
import { actMeanwhile } from '../../stagecraft/cues.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import type { Fleeting } from '../../stagecraft/remember.ts';
import { isStep, StepLevel } from '../../stagecraft/StepLevel.ts';
import type { Work } from '../../stagecraft/toolWork.ts';
import { type Handling, type Use, usesOf } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';

/** A thing for whom all the others are, too. */
export const given = (id: number) => ({ id, onto: 'mainNode' }) as const;
/** One that can be given at any time. It stands last among the uses of its thing. */
export const trap = (id: number) => ({ ...given(id), unchecked: true }) as const;

type Walk<Name> = readonly [who: Name, to: Partial<Point>, seconds?: number];

/** The number of things that belong to somebody else. */
const WRONG = 99;

/**
 * One scene whose boxes each do a part of the puzzle. All parts win; a trap
 * loses at once, and can be taken back unless the scene says otherwise.
 *
 * With part 3 "before_3" goes and "after_3" comes, in the scene and on people, and with its line whoever has an animation "at_3"
 * does that from then on, or "once_3" once, or "while_3" as long as the line lasts. So it
 * is with every other line. While a part happens, whoever has an animation "while" plays it; then come its second line, "3_2", and
 * the animation "next". After each part somebody may say "each", and "more" while others
 * are missing; where the scene has "more_2", "more_3" … as well, they come in turn.
 */
export class PartInfoLevelBase<S extends Scene = Scene> extends StepLevel<S> {
  protected override readonly loses: Losing = { at: 1, back: 'mistake' };
  protected override readonly startsDark = true;
  protected override readonly work: Work = { seconds: 1.5, scale: 1 };
  curStep = 0;

  /** People who can be given things. A thing that belongs to somebody else they give back, and it was a mistake. */
  protected readonly takers: readonly NodeName<S>[] = [];

  /** Touches go on while people talk: a new line cuts the one before it short. When the last one has ended, it is decided. */
  protected readonly talksOn: boolean = false;
  #acting: Fleeting<number> = 0;

  /** The opening. It ends with `state = 'waitTouch'`. */
  protected async initSk(): Promise<void> {
    await this.uncover();
    await this.tell('start', 'start2', 'start3');
    this.state = 'waitTouch';
  }
  /** Plays a deed that takes time before the line of a part: a tool at work, somebody who comes. */
  protected act(_id: number): Promise<void> | void {}

  /** Parts that prepare or end the task, and are not among what the title asks for. */
  protected readonly uncounted: readonly number[] = [];
  /** The number of the animation that "mainSk" plays for a part. */
  protected readonly animNameDict: Readonly<Record<number, number>> = {};
  /** Between the two lines of a part. */
  protected readonly pauseSeconds: number = 0.7;

  /** Shows the effect of a part or a trap on the one who gets it. After any part "mainSk" may do "right". */
  protected override react(id: number, loop = true): void {
    const number = this.animNameDict[id];
    const act = number === undefined ? 'right' : `animation${number}`;
    const figure = this.dict.get('mainSk')?.get(Skeleton);
    if (number !== undefined || (this.partIds.includes(id) && figure?.animations.includes(act)))
      figure!.play(act, loop);
  }
  /** Everybody is as before the last part, but for what is done from then on, or while somebody speaks of it. */
  protected calmDown(): void {
    const figure = this.dict.get('mainSk')?.get(Skeleton);
    const act = figure?.current?.name ?? '';
    const [, part] = /^at_(\d+)/.exec(act) ?? [];
    if (!act.startsWith('while') && !this.partIds.includes(Number(part))) figure?.play('animation');
  }

  /**
   * A part is done: a reaction and a line, then everybody is calm again and there is a second one. A trap ends with the first.
   */
  protected async partAnim(id: number): Promise<void> {
    const isPart = this.partIds.includes(id) && !this.isTrap(id);
    const isTrap = !isPart && this.row(id)?.errorTips !== undefined; // others are only fun
    if (this.talksOn && !isTrap) return this.#talkOn(id);
    let calmDown = () => {};
    const happen = async () => {
      this.react(id);
      calmDown = actMeanwhile(this.dict, `while_${id}`, 'while');
      await this.act(id);
      await this.tell(`${id}`);
    };
    if (!isPart) {
      await this.spring(id, happen);
      if (this.state !== 'over') calmDown();
      return;
    }
    await happen();
    await this.wait(this.pauseSeconds);
    await this.tellInTurn('each');
    this.calmDown();
    const goOn = actMeanwhile(this.dict, 'next');
    await this.tell(`${id}_2`, `${id}_3`, ...this.wishNow()); // whoever speaks of it still sees it
    goOn();
    calmDown();
    this.calmDown();
    this.checkWin();
  }

  async #talkOn(id: number): Promise<void> {
    this.state = 'waitTouch';
    this.showProgress();
    this.#acting++;
    await this.act(id);
    await this.itemSound(id);
    this.#acting--;
    this.checkWin();
  }

  /** The next of the lines "more", "more_2", "more_3" … */
  protected async tellInTurn(name: string): Promise<void> {
    await this.tell(this.nextOf(name));
  }

  /** Things that no revive gives back, by the trap that has used them up. */
  protected readonly usedUp: { readonly [trap: number]: readonly NodeName<S>[] } = {};
  #sprung: Fleeting<number> = 0;

  protected override resume(): void {
    this.#acting = 0;
    for (const calmDown of this.actingOut) calmDown();
    this.actingOut.clear();
    super.resume();
    this.hide(...(this.usedUp[this.#sprung] ?? []));
  }

  /** A trap counts, and then it is `told`. What it costs, the rule says. */
  protected async spring(trap: number, told = async () => {}): Promise<void> {
    this.#sprung = trap;
    this.#acting++;
    if (!(await this.mistake(this.tipOnTrap(trap), told, trap))) return;
    this.#acting--;
    this.calmDown();
    this.state = 'waitTouch';
    this.checkWin();
  }

  protected override isHarmful(use: Use<NodeName<S>>): boolean {
    const isDecoy = (id: number) => !this.partIds.includes(id) && this.row(id)?.errorTips !== undefined;
    return super.isHarmful(use) || (use.id !== undefined && isDecoy(use.id));
  }

  /** The mistake in words. If there is nothing to say, it only came too early, and the lowest part that is missing is told. */
  protected tipOnTrap(trap: number): string {
    const [missing] = this.partIds
      .filter(id => id !== trap && !this.completed.has(id))
      .sort((one, other) => one - other);
    return this.row(trap)?.errorTips ?? (missing === undefined ? '' : `缺少步骤：\n${this.row(missing)?.tips}`);
  }

  /** Plays the lose scene after a trap: "loseNode" comes, or strikes once if it can. */
  protected override async loseAnim(trap?: number): Promise<void> {
    await super.loseAnim(trap);
    this.setShown('loseNode', true);
    this.dict.get('loseNode')?.get(Skeleton)?.play('animation', false);
    this.effect('strikes');
    await this.wait(1);
  }

  // ---- start -------------------------------------------------------------------------------------

  override onAssetLoadedAllFinishHandle(): void {
    this.initTips();
    this.showProgress();
    this.initSk();
    this.init();
  }

  protected init(): void {
    this.initNodeEvent(this.named('imgNode'));
  }

  // ---- parts -------------------------------------------------------------------------------------

  /** All that has a tip and isn't a trap is a part. */
  protected get partIds(): readonly number[] {
    return this.rows.filter(row => row.tips && isStep(row)).map(({ id }) => Number(id));
  }

  /** Whether a part can be done now. */
  protected check(id: number): boolean {
    return !this.completed.has(id) && this.comesFirst(id).length === 0;
  }

  protected override allows({ id }: Use<NodeName<S>>): boolean {
    return id === undefined || this.check(id);
  }

  protected override boxOf(node: Node): Handling<NodeName<S>> {
    const box = super.boxOf(node);
    if (this.takers.length === 0 || !node.child('move')) return box;
    const wrong = this.takers.map(onto => ({ id: WRONG, onto, unchecked: true, stays: true }) as const);
    return { ...box, uses: [...usesOf(box), ...wrong] };
  }

  protected override used(use: Use<NodeName<S>>, thing: Node): void {
    if (use.id === WRONG) this.#giveBack(thing);
    else super.used(use, thing);
  }
  async #giveBack(thing: Node): Promise<void> {
    this.back(thing);
    if (!(await this.mistake(''))) return;
    this.verdict(false, thing);
    this.refuse(thing, thing.worldMiddle);
  }

  /** The scene draws the thing of this box: by itself, or on somebody who wears or holds it. It goes while it is carried. */
  protected drawn<N extends NodeName<S>>(
    name: N,
    ...slots: SlotsOf<S, N>[]
  ): Required<Pick<Handling<NodeName<S>>, 'lifted' | 'putBack'>> {
    const set = (isShown: boolean) => {
      if (slots.length === 0) this.at(name).active = isShown;
      for (const slot of slots) this.updataSlot(name, slot, isShown ? 1 : 0);
    };
    return { lifted: () => set(false), putBack: () => set(true) };
  }

  /** Without a line of its own, whatever comes too early is told so by "early". */
  protected override lineForEarly(step: TipId, before: readonly TipId[]): string | undefined {
    return super.lineForEarly(step, before) ?? (this.table.lines?.early && 'early');
  }

  /** The part, trap or step of that number happens. */
  protected override takeStep(id: number): void {
    this.complete(id);
    this.showProgress();
    this.state = 'checkWin';
    this.changeWith(id);
    this.#leave(id);
    this.partAnim(id);
  }

  /** Only parts are done for good. */
  protected override complete(id: number): void {
    if (this.partIds.includes(id)) super.complete(id);
    else this.tipHelper!.delete(this.tipOf(id));
  }

  /** Shows the things that a part leaves in the scene. */
  #leave(id: number): void {
    const result = this.resultOf(id);
    if (result) Object.assign(result, { active: true, zIndex: this.completed.size });
  }
  protected resultOf(id: number): Node | undefined {
    return this.dict.get('itemRoot')?.child(`${id}`);
  }

  /** Says a line for somebody, in a bubble of "anybody". */
  protected async speakFor(speaker: Node, bubble: NodeName<S>, line: string): Promise<void> {
    this.speaker = speaker.child('who') ?? speaker; // a box with somebody in it
    await this.speakIn(bubble, line);
  }

  protected override get isComplete(): boolean {
    return this.partIds.every(id => this.completed.has(id));
  }

  /** After each part: when all are done, the end tells. */
  protected override checkWin(): void {
    if (this.#acting > 0 || (this.talksOn && this.state === 'over')) return;
    super.checkWin();
    if (!this.isComplete) this.tellInTurn('more');
  }

  /** People who go somewhere while a line is said, at their own pace. */
  protected readonly goes: { readonly [line: string]: readonly Walk<NodeName<S>>[] } = {};

  /** Ends what people do while a line is said. After a revive nobody says it any more. */
  protected readonly actingOut = new Set<() => void>();

  protected override async showTalk(bubble: NodeName<S>, text: string, sound: string, hold?: number): Promise<void> {
    for (const [who, to, seconds = 1] of this.goes[sound] ?? []) this.glide(who, to, seconds);
    const calmDown = actMeanwhile(this.dict, `while_${sound}`);
    this.actingOut.add(calmDown);
    await super.showTalk(bubble, text, sound, hold);
    this.actingOut.delete(calmDown);
    calmDown();
  }

  /** Speaks a part's line, or its second one. */
  protected itemSound(id: number, line: 1 | 2 = 1): Promise<void> {
    return this.speak((line === 1 ? `${id}` : `${id}_2`) as LineName<S>);
  }

  protected override showProgress(): void {
    const counted = this.partIds.filter(id => !this.uncounted.includes(id));
    const isRight = (id: number) => this.completed.has(id) && !this.tipHelper?.wentWrong(this.tipOf(id));
    const [done, all] = [counted.filter(isRight).length, counted.length];
    this.setText('progressLbl', `（${done}/${all}）`);
    this.fillBar(done / all, `${10 * done} / ${10 * all}`);
  }

  protected nextStep(): void | Promise<void> {
    this.curStep++;
  }

  /** Something goes, and what it hid or what it becomes takes its place. */
  protected swap(gone: NodeName<S>, ...instead: NodeName<S>[]): void {
    this.hide(gone);
    this.show(...instead);
  }

  /** The hammer strikes where the wall is cracked. */
  protected async breakWall(): Promise<void> {
    await this.dealShowPlayAnim('hammerSk' as NodeName<S>);
    this.playRemoteSound(AUDIO_URL.HIT);
    this.hide('gap' as NodeName<S>);
  }

  /** Leaves the screen, with whatever animation is called "leaves". */
  protected async goesOut(name: NodeName<S>, side: 'left' | 'right' = 'right', seconds = 1): Promise<void> {
    const figure = this.at(name).get(Skeleton);
    if (figure?.animations.includes('leaves')) figure.play('leaves');
    await this.glide(name, { x: this.at(name).x + (side === 'right' ? LEVEL_WIDTH : -LEVEL_WIDTH) }, seconds);
    this.hide(name);
  }
}
