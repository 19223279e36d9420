import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import { fisherYatesShuffle } from '../../common/LevelUtil.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import type { TipId } from '../../level3/ZcTipHelper.ts';
import type { Box, Use } from '../../stagecraft/BoxLevel.ts';
import type { Gesture, Way } from '../../stagecraft/gestures.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { StepLevel } from '../../stagecraft/StepLevel.ts';
import type { WayTo } from '../../stagecraft/StoryLevel.ts';

type Who = 'fake' | 'real';
const SIDES = { left: -190, right: 190 } as const;
const OUTSIDE = 560;
const WALK_SECONDS = 0.35;

/**
 * Pair after pair comes in, and one of the two is an impostor. Each thing of the room is a test for one pair, in any order:
 * both answer it, and the player catches one. Whoever catches the wrong one hears it at once, and loses in the end.
 *
 * The scene tells all. What is called "while_3" is there as long as test 3 lasts, and "after_3" from then on.
 */
export abstract class LookAlikesLevelBase<S extends Scene = Scene> extends StepLevel<S> {
  protected override readonly loses: Losing = { at: 'end', back: 'first' };
  /** The test that waits for a verdict. */
  protected round = 0;
  protected places: Record<Who, keyof typeof SIDES> = { fake: 'left', real: 'right' };
  /** Who of the pair has been caught: in one round both are impostors. */
  protected caught: Who[] = [];

  override onLevelReady(): void {
    this.initTips();
    this.initNodeEvent(this.named('things'));
    if (this.dict.has('cupboard')) this.initNodeEvent(this.named('cupboard'));
    this.#open();
  }

  async #open(): Promise<void> {
    this.bring();
    await this.actOut('start');
    if (this.round === 0 && this.completed.size === 0) await this.actOut('start2');
  }

  // ---- the pair ----------------------------------------------------------------------------------

  get #look(): number {
    return (this.completed.size % (this.table.looks as number)) + 1;
  }
  #somebody(who: Who | 'unmasked'): Node | undefined {
    return this.dict.get(`${who}${this.#look}`);
  }
  #act(who: Who, act: string): void {
    this.#somebody(who)!.get(Skeleton)!.play(act, true);
  }
  #answer(who: Who, line: string): Promise<void> {
    return this.speakIn(this.places[who] as NodeName<S>, line);
  }

  /** The next two come in, one from each side. */
  protected async bring(): Promise<void> {
    this.state = 'checkWin';
    this.round = 0;
    this.caught = [];
    const [fake, real] = fisherYatesShuffle<keyof typeof SIDES>(['left', 'right']) as ['left', 'right'];
    this.places = { fake, real };
    const walks = (['fake', 'real'] as const).map(who => {
      const node = this.#somebody(who)!;
      const x = SIDES[this.places[who]];
      this.#act(who, 'animation');
      Object.assign(node, { active: true, x: Math.sign(x) * OUTSIDE });
      return tween(node).to(WALK_SECONDS, { x }).start().done();
    });
    await Promise.all(walks);
    this.state = 'waitTouch';
    this.mistakes.begins(this.moment(), true);
  }
  /** After a revive they come in anew, and nobody knows where the impostor stands. */
  protected override resume(): void {
    this.bring();
  }

  #clear(): void {
    for (const who of ['fake', 'real', 'unmasked'] as const) {
      const node = this.#somebody(who);
      if (node) node.active = false;
    }
    this.setShown(`while_${this.round}`, false);
  }

  // ---- the test ----------------------------------------------------------------------------------

  protected override boxOf(node: Node): Box<NodeName<S>> {
    const [, kind, number] = /^(test|choose)(\d+)$/.exec(node.name) ?? [];
    const id = Number(number);
    if (kind === 'choose')
      return { tap: 30, unchecked: true, stays: true, does: () => this.pick(id === 1 ? 'fake' : 'real') };
    if (kind)
      return { id, ...this.#gesture((this.table.by as Record<number, string>)[id]), does: () => this.tryOut(id) };
    if (node.name === 'opener') return { ...this.#gesture(this.table.opener as string), does: () => this.#uncover() };
    if (node.name === 'trap') return { onto: 'mainNode' as NodeName<S>, does: () => this.#fallFor() };
    return super.boxOf(node);
  }

  #gesture(by: string | undefined): Use<NodeName<S>> {
    if (!by) return { onto: 'mainNode' as NodeName<S> };
    if (by === 'tap') return { tap: 30 };
    if (by === 'double') return { doubleTap: 'test' };
    if (by === 'hold') return { hold: 0.6 };
    return { swipe: by as Way };
  }

  #uncover(): void {
    this.setShown('opened', true);
    for (const id of this.table.inside as readonly number[]) this.setShown(`test${id}`, true);
  }

  /** While a verdict is open, things only fly home. */
  protected override allows(use: Use<NodeName<S>>): boolean {
    return this.round === 0 && super.allows(use);
  }

  protected override used(_use: Use<NodeName<S>>): void {
    if (this.state !== 'over') this.state = 'waitTouch';
  }

  /** Both answer, the one on the left first. */
  protected async tryOut(id: number): Promise<void> {
    this.round = id;
    this.setShown(`while_${id}`, true);
    await this.actOut(`${id}`);
    const inTurn: readonly Who[] = this.places.fake === 'left' ? ['fake', 'real'] : ['real', 'fake'];
    for (const who of inTurn) {
      this.#act(who, `try${id}`);
      await this.#answer(who, `${id}_${who}`);
    }
    for (const who of inTurn) Object.assign(this.#button(who), { active: true, x: SIDES[this.places[who]] });
  }

  #button(who: Who): Node {
    return this.named(who === 'fake' ? 'choose1' : 'choose2');
  }

  // ---- the verdict -------------------------------------------------------------------------------

  protected async pick(who: Who): Promise<void> {
    const id = this.round;
    const areBoth = this.table.lines?.[`${id}_also`] !== undefined;
    const isRight = who === 'fake' || areBoth;
    this.verdict(isRight, this.#somebody(who));
    for (const one of areBoth ? [who] : (['fake', 'real'] as const)) this.#button(one).active = false;
    if (isRight) await this.#unmask(who, id);
    else {
      this.#act(who, 'wronged');
      if (this.table.lines?.denied) await this.#answer(who, 'denied');
      if (!(await this.mistake(this.row(id)!.errorTips!, [this.nextOf('wrong')]))) return;
    }
    this.caught.push(who);
    if (areBoth && this.caught.length < 2) return;
    this.#clear();
    this.named('marks').children[this.completed.size]!.active = isRight;
    this.completed.add(id);
    this.tipHelper!.delete(id);
    if (this.completed.size < this.stepCount) return this.bring();
    this.setShown('trap', false);
    await this.finish();
  }

  async #unmask(who: Who, id: number): Promise<void> {
    const unmasked = who === 'fake' ? this.#somebody('unmasked') : undefined;
    if (unmasked) {
      this.#somebody(who)!.active = false;
      Object.assign(unmasked, { active: true, x: SIDES[this.places[who]] });
    } else this.#act(who, 'caught');
    if (this.completed.size === 0 && this.table.lines?.known) await this.#answer(who, 'known');
    await this.#answer(who, `${id}_${who === 'fake' ? 'caught' : 'also'}`);
  }

  /** The way back is to the moment without the trap. */
  async #fallFor(): Promise<void> {
    this.saveDeed();
    await this.mistake(this.table.trapTip as string, ['trapped']);
  }

  protected override async winAnim(): Promise<void> {
    await this.actOut('win', 'win2', 'win3', 'win4');
    this.suc();
  }
  protected override loseAnim(): Promise<void> {
    return this.actOut('lose', 'lose2');
  }

  // ---- tips --------------------------------------------------------------------------------------

  /** Once something has been tried, only the verdict is left. */
  protected override wayTo(step: TipId): WayTo | undefined {
    if (this.round === 0) return super.wayTo(step);
    return Number(step) === this.round ? { thing: this.#button('fake'), gesture: 'tap', isInSight: true } : undefined;
  }

  override func_getTips(): string {
    const text = super.func_getTips();
    if (this.round === 0 || this.tipHelper?.isFailTips) return text;
    return `点击${this.places.fake === 'left' ? '左' : '右'}边的【${this.table.pick}】`;
  }

  /** Only a tip tells who it is: to whoever is lost both buttons give a sign. */
  protected override sign(thing: Node, gesture?: Gesture): void {
    const all = this.round === 0 ? [thing] : [this.#button('fake'), this.#button('real')];
    for (const one of all) super.sign(one, gesture);
  }
}
