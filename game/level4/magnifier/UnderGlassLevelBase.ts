import { distance, type Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { fisherYatesShuffle, onClickEvent } from '../../common/LevelUtil.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { echo } from '../../stagecraft/bubbles.ts';
import { followLine } from '../../stagecraft/cues.ts';
import type { Gesture } from '../../stagecraft/gestures.ts';
import type { StepTable } from '../../stagecraft/StepLevel.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import type { Handling, Use } from '../../stagecraft/uses.ts';
import { jointButton, lean, verdictButton } from '../../stagecraft/verdictButtons.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import { GlassLevelBase } from './GlassLevelBase.ts';
import { dress, idOf, type SecretRow, TOUCHES, touchOf } from './secrets.ts';

/** Neither of two is what he says, and both have to be picked at once. */
const BOTH = 2;
const AWAY = { x: 560, opacity: 0 };
const HERE = { x: 0, opacity: 255 };
const STEP_SECONDS = 0.3;
const WALK_SECONDS = 0.5;
/** Between the last truth and the buttons. */
const LOOK_SECONDS = 0.8;
/** So long something is seen from close by. */
const CLOSE_SECONDS = 2;
const HOLD = 1;
const PAUSE_SECONDS = 0.5;
const COVER_SECONDS = 0.3;
/** Somebody comes in when the cover is gone, and before anybody speaks. */
const ENTRANCE_SECONDS = 1;
/** How far beside the middle of the lens a truth may lie, as a share of its width. */
const EDGE = 0.25;

/** How people are looked at, where that is not as usual. */
export interface GlassRules {
  /** Each of two people may sit on either side. */
  readonly deals?: true;
  /** The buttons only come when all has been found, or with the first find. */
  readonly waits?: 'all' | 'first';
  /** The glass goes home with each find. */
  readonly returns?: true;
  /** All is dark for a moment before the next ones come in, or are there already. */
  readonly covers?: 'come' | 'there';
  /** Only the end tells that something was overlooked. */
  readonly isQuiet?: true;
  /** Picking the right one does not need everything to be found. */
  readonly guesses?: true;
  /** The verdict tells by itself whether it was right. */
  readonly isFinal?: true;
}
export interface GlassTable extends StepTable, GlassRules {
  readonly secrets: Readonly<Record<string, SecretRow>>;
  /** The right button of each step, from 0, or 2 for both. */
  readonly right: readonly number[];
  /** Tools, and the secrets that bring them to light. */
  readonly toolsBehind: Readonly<Record<string, string>>;
  /** The words on the dark, and above the scene, when a step begins. */
  readonly places: readonly string[];
  readonly titles: readonly string[];
  readonly hasNoGlass?: true;
}

/**
 * People come one by one or in pairs. When all that they hide has been found, by the glass, a touch or a tool, the player
 * judges with one of two buttons. They are there from the beginning, and who uses them too early was wrong, unless the scene
 * `waits` with them. With each who comes follows the cue "next", with a verdict "right" or "wrong".
 *
 * A scene that `isFinal` is a checkpoint, each time in another place. Nobody says before the end who was wrong, and whoever has
 * looked at what is nobody's business was. There a verdict also brings the cue of what it means to whoever is judged: "caught",
 * "wronged", held though "innocent", or "spared"; with the last scene comes "end". The label "found" counts what has been found.
 */
export class UnderGlassLevelBase<S extends Scene = Scene> extends GlassLevelBase<S> {
  declare protected readonly table: GlassTable;
  protected override readonly frontLayer = 'roleMaskLayer';
  protected override readonly backLayer = 'roleLayer';
  override swipeReach = 10;
  /** Secrets that have been found, by their numbers. */
  protected known: string[] = [];
  /** Tools that are used up. */
  protected spent: string[] = [];
  /** Of two people each may stand on either side. */
  protected isSwapped = false;
  /** Where they come from, and where they go. */
  protected readonly away: { readonly x: number; readonly opacity: number } = AWAY;
  /** The next ones are on their way in. */
  protected isComing = false;

  get #secrets(): Readonly<Record<string, SecretRow>> {
    return this.table.secrets;
  }
  #of(step: number): string[] {
    return Object.keys(this.#secrets).filter(id => this.#secrets[id]!.step === step);
  }
  /** Secrets that have to be found now. */
  get #wanted(): string[] {
    return this.#of(this.curStep).filter(id => !this.#secrets[id]!.isPrivate && !this.#secrets[id]!.isSpare);
  }
  /** … and hasn't been yet. */
  protected get open(): string[] {
    return this.#wanted.filter(id => !this.known.includes(id) && !this.spent.includes(this.#secrets[id]!.by ?? ''));
  }
  /** The secret that makes a verdict too early. */
  protected get overlooked(): string | undefined {
    return this.table.guesses ? undefined : this.open[0];
  }
  protected get progress(): { readonly found: number; readonly all: number } {
    const all = this.#wanted.length;
    return { found: all - this.open.length, all };
  }
  /** The player has looked at something that is nobody's business. */
  protected get pried(): string | undefined {
    return this.known.find(id => this.#secrets[id]!.step === this.curStep && this.#secrets[id]!.isPrivate);
  }
  /** What has to be found before it: perhaps others of his, and what both have to do. */
  #before(id: string): string[] {
    const { after, person, step } = this.#secrets[id]!;
    const both = `${step}01`;
    return [...(person > 0 && this.#secrets[both] ? [both] : []), ...after].filter(one => !this.known.includes(one));
  }
  #isReady(id: string): boolean {
    return this.#before(id).length === 0;
  }

  /** Secrets that have been found can be tried again, and are answered again. */
  protected readonly repeats: boolean = false;
  #isToDo(id: string): boolean {
    return this.repeats || !this.known.includes(id);
  }

  override onLevelReady(): void {
    this.setTips(this.rows);
    this.initNodeEvent(this.named('touches'));
    this.initNodeEvent(this.named('things'));
    this.initGlassTouchEvent();
    onClickEvent(this.named('body'), () => this.beckon());
    for (const [id, secret] of Object.entries(this.#secrets))
      if (!secret.by) {
        const truth = this.named(this.backLayer).find(`step${secret.step}/person${secret.person}`)!;
        dress(truth, secret);
        if (secret.isDone) truth.get(Skeleton)!.play(secret.act, true);
      } else if (!TOUCHES.includes(secret.by)) this.named(`spot${id}`).active = true;
    this.#begin();
  }

  /** Says what it is about before anybody has come, perhaps in another place: the "opening". */
  async #begin(): Promise<void> {
    this.state = 'checkWin';
    this.setShown('things', !this.dict.has('opening'));
    await this.actOut('start', 'start2');
    this.updateStep(1);
  }

  // ---- who comes ---------------------------------------------------------------------------------

  protected override async updateStep(step: number, isTold = true): Promise<void> {
    if (this.table.covers || this.dict.get('opening')?.active) await this.changeScene(() => this.#stage(step));
    else this.#stage(step);
    await this.#comeForward(step);
    const come = [this.front(), this.behind()].map(layer => tween(layer).to(STEP_SECONDS, HERE).start().done());
    await Promise.all(come);
    this.isComing = false;
    this.state = 'waitTouch';
    if (isTold) await this.actOut(`${step}`, `hi_${step}`);
  }

  /** Whoever waits in the background walks up to the seats, and the next ones are seen there. */
  async #comeForward(step: number): Promise<void> {
    const pair = this.dict.get(`next${step}`);
    if (!pair) return;
    this.setShown(`next${step + 1}`, true);
    const seat = Math.abs(this.front('person1').x);
    const walks = pair.children.map(one => tween(one).to(WALK_SECONDS, { x: Math.sign(one.x) * seat }));
    walks.push(tween(pair).to(WALK_SECONDS, { x: 0, y: this.front('person1').y, scaleX: 1, scaleY: 1 }));
    await Promise.all(walks.map(walk => walk.start().done()));
    for (const layer of [this.front(), this.behind()]) Object.assign(layer, HERE);
    pair.active = false;
  }

  /** All is ready for the next ones, who are still outside. */
  #stage(step: number): void {
    followLine(this.dict, 'next');
    this.setShown('opening', false);
    this.setShown('things', true);
    this.setText('sceneTitle', this.table.titles[step - 1] ?? '');
    this.setShown(`place${step - 1}`, false);
    this.setShown(`place${step}`, true);
    this.changeWith(step);
    super.updateStep(step);
    this.setShown(`touch${step}`, true);
    if (this.table.deals) this.#deal();
    this.#uncover();
    this.named('glassBox').active = !this.table.hasNoGlass;
    this.clearMask(); // whoever still moved it when it was taken away has left a hole
    this.#showButtons(!this.table.waits);
    this.isComing = true;
    this.state = 'checkWin';
    this.#count();
    const place = this.table.covers === 'there' ? HERE : this.away;
    for (const layer of [this.front(), this.behind()]) Object.assign(layer, place);
  }

  /** Opens the things that can be found now. Tools may be tried on deeper ones, to hear that it's too early. */
  #uncover(): void {
    for (const area of this.areas) area.active = this.#isReady(idOf(area));
    for (const spot of this.#touched) {
      const { by = '' } = this.#secrets[idOf(spot)]!;
      const isTool = by !== 'off' && !TOUCHES.includes(by);
      spot.active = this.#isToDo(idOf(spot)) && (isTool || this.#isReady(idOf(spot)));
    }
  }

  #showButtons(areShown: boolean): void {
    const isNew = areShown && !this.named('choose1').active;
    for (const button of ['choose1', 'choose2']) this.setShown(button, areShown);
    if (isNew && this.#areBoth) lean(this.named('choose1'), this.named('choose2'));
  }
  get #areBoth(): boolean {
    return this.#right === BOTH && this.front().child('person2') !== undefined;
  }
  get #right(): number {
    return this.table.right[this.curStep - 1]!;
  }
  /** No button is right about this one: the last find ends the check. */
  protected get endsByItself(): boolean {
    return this.#right === BOTH && !this.#areBoth;
  }

  /** They sit down anew, with all that they hide, their buttons and what they say. */
  #deal(): void {
    const isSwapped = fisherYatesShuffle([true, false])[0]!;
    if (isSwapped) {
      const hiding = [...this.areas, ...this.#touched];
      for (const place of hiding) {
        const { person } = this.#secrets[idOf(place)]!;
        if (person > 0) place.x -= 2 * this.front(`person${person}`).x;
      }
      for (const layer of [this.front(), this.behind()])
        for (const person of [1, 2]) layer.child(`person${person}`)!.x *= -1;
    }
    if (isSwapped === this.isSwapped) return;
    this.isSwapped = isSwapped;
    for (const [bubble, name] of [
      ['one', 'choose1'],
      ['two', 'choose2'],
    ] as const) {
      this.named(bubble).x *= -1;
      const { x, y } = this.named(name);
      this.moveHome(this.named(name), { x: -x, y });
      this.named(name).active = false;
    }
  }
  /** A tip says on which side it is now. */
  #sided(text: string): string {
    const swap = (part: string) => part.replaceAll('右边', '左边');
    return this.isSwapped ? text.split('左边').map(swap).join('右边') : text;
  }

  // ---- what they hide ----------------------------------------------------------------------------

  /** Places of this step that want a finger, and not the glass. */
  get #touched(): readonly Node[] {
    return this.dict.get(`touch${this.curStep}`)?.children ?? [];
  }

  /** A tap finds what is seen in the lens, even if it is only at the edge. The glass goes home from what wants a finger. */
  protected override missed(at: Point): void {
    const spot = this.#touched.find(one => one.active && isAt(at, one));
    const gesture = spot && this.gestureOn(spot);
    if (gesture) {
      void this.playGlassBackAnim();
      this.showWay(spot, gesture);
    } else this.#lookNear(area => this.expose(area), at);
  }
  protected override rested(): void {
    this.#lookNear(() => this.showTap());
  }
  /** Looks at what is nearest to the finger, or to the middle of the lens. Only warns of a look at private things. */
  #lookNear(see: (area: Node) => void, finger?: Point): void {
    const lens = this.named('viewNode');
    const [middle, here] = [lens.worldPosition, finger ?? lens.worldPosition].map(at =>
      this.behind('findArea').toLocal(at),
    );
    const away = (from: Point, { x, y, width, height }: Node) =>
      Math.hypot(Math.max(0, Math.abs(from.x - x) - width / 2), Math.max(0, Math.abs(from.y - y) - height / 2));
    const open = this.areas.filter(area => !this.known.includes(idOf(area)) && away(middle!, area) < lens.width * EDGE);
    const [nearest] = open.toSorted(
      (one, other) =>
        Number(other.active) - Number(one.active) ||
        away(here!, one) - away(here!, other) ||
        distance(here!, one.position) - distance(here!, other.position),
    );
    if (nearest?.active && this.isPrivate(nearest)) this.tell(`shy_${idOf(nearest)}`);
    else if (nearest?.active) see(nearest);
    else if (nearest) {
      const comesFirst = this.#before(idOf(nearest));
      const isForTheFinger = this.#touched.some(spot => comesFirst.includes(idOf(spot)) && this.gestureOn(spot));
      this.tellEarly(idOf(nearest), lens.worldPosition);
      if (isForTheFinger) void this.playGlassBackAnim();
    } else if (this.open.length > 0) this.#sayNothing(lens.worldPosition);
  }

  /** Steps that uncover it. */
  protected override comesFirst(step: TipId): readonly TipId[] {
    return this.#secrets[`${step}`] ? this.#before(`${step}`).map(Number) : [];
  }

  /** People who are looked at where they hide nothing say so. */
  #sayNothing(at: Point): void {
    const who = [1, 2].find(person => {
      const node = this.front().child(`person${person}`);
      return node && isAt(at, node);
    });
    if (who) this.#answer(who - 1, 'nothing');
  }

  protected override isPrivate(area: Node): boolean {
    return this.#secrets[idOf(area)]!.isPrivate === true;
  }

  protected override finishStepFindArea(area: Node): void {
    this.find(idOf(area));
  }

  protected async find(id: string): Promise<void> {
    if (!this.#isToDo(id)) return;
    const secret = this.#secrets[id]!;
    const isNew = !this.known.includes(id);
    if (isNew) {
      this.known.push(id);
      this.tipHelper!.delete(Number(id));
      if (secret.by) this.playRemoteSound(AUDIO_URL.RIGHT);
    }
    const people = secret.person === 0 ? [1, 2] : [secret.person];
    const isStill = secret.keepsStill?.some(one => !this.known.includes(one));
    const act = isStill ? `${secret.act}_still` : secret.act;
    for (const one of people.flatMap(who => [this.front(`person${who}`), this.behind(`person${who}`)])) {
      dress(one, secret);
      const figure = one.get(Skeleton)!;
      if (figure.animations.includes(act)) figure.play(act, true);
    }
    if (this.table.returns && !secret.by) this.playGlassBackAnim();
    this.#uncover();
    const hidden = Object.entries(this.table.toolsBehind);
    for (const [tool, behind] of hidden) if (behind === id) this.setShown(`tool_${tool}`, true);
    if (this.dict.has(`look_${id}`)) await this.#lookCloser(`look_${id}` as NodeName<S>);
    const said = this.actOut(`found_${id}`);
    if (isNew && this.endsByItself && this.open.length === 0) {
      this.#close();
      await said; // the next line would cut it short
    }
    if (this.table.waits === 'first' && !secret.by && this.judged < secret.step) this.#showButtons(true);
    if (isNew) await this.hasFound();
  }

  async #lookCloser(picture: NodeName<S>): Promise<void> {
    this.state = 'checkWin';
    await this.playFadeInAnim(picture);
    await this.wait(CLOSE_SECONDS);
    await this.playFadeOutAnim(picture);
    this.state = 'waitTouch';
  }

  /** When all is known, only the verdict is left. */
  protected async hasFound(): Promise<void> {
    this.#count();
    if (this.table.isFinal) {
      if (this.pried) this.tipHelper!.setFailTips(this.failTip);
      return;
    }
    if (this.open.length > 0) return;
    const step = this.curStep;
    if (this.endsByItself) {
      this.verdict(true, this.front('person1'));
      await this.actOut(`bye_${step}`);
      return this.#leave(true);
    }
    await this.wait(LOOK_SECONDS);
    if (this.judged >= step) return; // it has been given meanwhile
    const hasMore = this.#of(step).some(id => this.#secrets[id]!.isSpare && !this.known.includes(id));
    if (!hasMore) await this.#putGlassAway(); // otherwise it would tell who has been found out
    if (this.judged < step && !this.dict.get('choose3')?.active) this.#showButtons(true);
  }
  #count(): void {
    const { found, all } = this.progress;
    this.setText('found', `${found}/${all}`);
  }
  async #putGlassAway(): Promise<void> {
    const [glass, step] = [this.named('glassBox'), this.curStep];
    if (glass.active) await this.playGlassBackAnim();
    if (step === this.curStep) glass.active = false; // the next ones may be here by now
  }

  protected override boxOf(node: Node): Handling<NodeName<S>> {
    const [, kind, name] = /^(spot|tool_|choose)(\w+)$/.exec(node.name) ?? [];
    if (kind === 'choose') {
      const pick = () => void this.judge(Number(name) - 1);
      if (name === '3' || !this.dict.has('choose2')) return jointButton(pick);
      const join = () => {
        this.#showButtons(false);
        this.setShown('choose3', true);
      };
      return verdictButton(node, `choose${3 - Number(name)}` as NodeName<S>, () => this.#areBoth, pick, join);
    }
    if (kind === 'spot') {
      const id = name!;
      const secret = this.#secrets[id]!;
      const wears = (isWorn: boolean) => {
        const { hides } = secret;
        for (const layer of [this.front(), this.behind()])
          dress(layer.child(`person${secret.person}`)!, isWorn ? { shows: hides } : { hides });
      };
      const use = { stays: true, when: () => this.#isReady(id), does: () => this.find(id) } as const;
      if (secret.onto)
        return { ...use, onto: secret.onto as NodeName<S>, lifted: () => wears(false), putBack: () => wears(true) };
      return { uses: [{ ...use, ...touchOf(secret.by!) }, ...(secret.orTap ? [{ ...use, tap: 30 }] : [])] };
    }
    if (!kind) return super.boxOf(node);
    const ids = Object.keys(this.#secrets).filter(id => this.#secrets[id]!.by === name);
    const isForOne = !this.repeats && new Set(ids.map(id => this.#secrets[id]!.step)).size === 1;
    return {
      uses: ids.map(id => ({
        onto: `spot${id}` as NodeName<S>,
        stays: true,
        when: () => this.#secrets[id]!.step === this.curStep && this.#isToDo(id) && this.#isReady(id),
        does: () => {
          this.putBack(node.name as NodeName<S>);
          if (isForOne) {
            this.spent.push(name!);
            this.setShown(node.name, false);
          }
          return this.find(id);
        },
      })),
    };
  }

  protected override used(_use: Use<NodeName<S>>): void {
    const isJudged = this.judged >= this.curStep; // while it was still told what had been found
    if (this.state !== 'over' && !this.isComing && !isJudged) this.state = 'waitTouch';
  }

  // ---- the verdict -------------------------------------------------------------------------------

  /** The first or the second one, or both. */
  protected async judge(button: number): Promise<void> {
    if (this.table.isFinal) return this.#judgeInSilence(button);
    const isMeant = button === this.#right;
    const isRight = isMeant && this.overlooked === undefined && !this.pried;
    const isHalf = this.#areBoth && !this.table.lines?.[`no_${this.curStep}`];
    const seemsRight = isRight || isHalf || (isMeant && this.table.isQuiet === true);
    this.saveDeed();
    this.#close();
    this.verdict(seemsRight, this.front().child(`person${(button % BOTH) + 1}`) ?? this.front('person1'));
    if (this.front().child('person2')) this.#poseBoth(button, seemsRight);
    else this.pose(isRight ? 'caught' : isMeant ? 'wronged' : 'spared');
    followLine(this.dict, seemsRight ? 'right' : 'wrong');
    if (seemsRight) {
      const { bye } = this;
      await this.#answer(button, 'known');
      if (button === BOTH && this.table.lines?.[bye]?.by === 'two') await this.#answerTogether(bye);
      else await this.actOut(bye);
      await this.tell(`last_${this.curStep}`);
    } else {
      const accused = this.#areBoth ? BOTH : button;
      await this.#answer(accused, !isMeant && this.table.lines?.spared ? 'spared' : 'denied');
      await this.tell(this.#reproof(isMeant));
    }
    await this.#leave(isRight, seemsRight);
  }

  /** The words to the right verdict. Those for whoever has found everything may speak of what nobody has seen yet. */
  protected get bye(): string {
    const early = `early_${this.curStep}`;
    return this.open.length > 0 && this.table.lines?.[early] ? early : `bye_${this.curStep}`;
  }

  /** Keeps it secret until the end whether that was right. */
  async #judgeInSilence(button: number): Promise<void> {
    const isMeant = button === this.#right;
    const isEarly = this.open.length > 0;
    const isRight = isMeant && !isEarly && !this.pried;
    this.saveDeed();
    this.state = 'checkWin';
    this.judged = this.curStep;
    for (const name of ['choose1', 'choose2', `touch${this.curStep}`]) this.setShown(name, false);
    this.playGlassBackAnim();
    this.named('glassBox').active = false;
    followLine(this.dict, isRight ? 'right' : 'wrong');
    const isHeld = button === HOLD;
    const held = isRight ? 'caught' : isEarly || this.pried ? 'wronged' : 'innocent';
    this.pose(isHeld ? held : 'spared');
    followLine(this.dict, isHeld ? held : 'spared');
    const line = !isMeant ? 'no' : isEarly && (isHeld || !this.dict.has('choose2')) ? 'early' : 'bye';
    const own = `${line}_${this.curStep}`;
    await this.tell(this.table.lines?.[own] ? own : line);
    await this.wait(PAUSE_SECONDS);
    await this.finishStep(isRight);
  }

  /** The next place of a checkpoint, or the end, comes under the cover. */
  protected override finishStep(right: boolean): Promise<void> {
    if (!this.table.isFinal) return super.finishStep(right);
    const caption = this.table.places[this.curStep] ?? '';
    return this.changeScene(() => super.finishStep(right), COVER_SECONDS, caption);
  }

  /** The reproof to a player who picked the right one: it was something else. */
  #reproof(isMeant: boolean): string {
    const has = (line: string) => this.table.lines?.[line] !== undefined;
    if (isMeant && this.pried) return 'pried';
    if (isMeant) return has(`early_${this.curStep}`) ? `early_${this.curStep}` : 'early';
    return has(`no_${this.curStep}`) ? `no_${this.curStep}` : this.nextOf('wrong');
  }

  /** Whoever is judged shows what he thinks of it. */
  protected pose(animation: 'caught' | 'wronged' | 'innocent' | 'spared', person = 1): void {
    const figure = this.front(`person${person}`).get(Skeleton)!;
    if (figure.animations.includes(animation)) figure.play(animation);
  }
  /** Of two the picked one is caught, rightly or not, and the other one goes free when that was right. */
  #poseBoth(button: number, isRight: boolean): void {
    for (const person of [1, 2])
      if (button === BOTH || person === button + 1) this.pose(isRight ? 'caught' : 'wronged', person);
      else if (isRight) this.pose('spared', person);
  }

  #close(): void {
    this.state = 'checkWin';
    this.judged = this.curStep;
    this.#putGlassAway();
    for (const name of ['choose1', 'choose2', 'choose3']) this.setShown(name, false);
  }
  async #leave(isRight: boolean, seemsRight = isRight): Promise<void> {
    await tween(this.front()).to(STEP_SECONDS, this.away).start().done();
    this.setShown(`touch${this.curStep}`, false);
    this.setShown(`${seemsRight ? 'mark' : 'miss'}${this.curStep}`, true);
    await this.finishStep(isRight);
  }

  /** The private or missed thing, rather than the button. */
  protected override get failTip(): string {
    const missing = this.pried ?? this.overlooked;
    return this.#sided(this.rows.find(({ id }) => `${id}` === missing)?.errorTips ?? super.failTip);
  }

  /** The answer of somebody who has been looked at or picked, where the scene has it. */
  async #answer(button: number, line: 'known' | 'denied' | 'spared' | 'nothing'): Promise<void> {
    if (button === BOTH) return this.#answerTogether(line);
    const isSecond = button > 0 && this.front().child('person2') !== undefined;
    if (this.table.lines?.[line]) await this.speakIn((isSecond ? 'two' : 'one') as NodeName<S>, line);
  }

  /** Both at once. */
  async #answerTogether(line: string): Promise<void> {
    const text = this.table.lines?.[line]?.text;
    const first = this.front('person1');
    if (text) await echo(this, this.named('one'), first, text, () => this.speakIn('two' as NodeName<S>, line));
  }

  protected async closing(won: boolean): Promise<void> {
    if (won) this.setText('sceneTitle', ''); // nobody is looked at any more
    if (this.table.isFinal) {
      this.follow('end');
      await this.wait(this.table.goes?.end ? ENTRANCE_SECONDS : 2 * COVER_SECONDS);
    } else for (const name of ['glassBox', 'things', 'touches']) this.named(name).active = false;
    await this.actOut(...(won ? ['win', 'win2', 'win3', 'win4'] : ['lose', 'lose2']));
  }

  // ---- tips --------------------------------------------------------------------------------------

  protected override wayTo(tip: TipId): WayTo | undefined {
    const id = String(tip);
    const secret = this.#secrets[id];
    const [next] = this.open;
    if (!secret) {
      if (Number(tip) !== this.curStep || next) return undefined;
      if (this.dict.get('choose3')?.active) return { thing: this.named('choose3'), gesture: 'tap' };
      if (this.endsByItself) return undefined;
      const thing = this.named(`choose${(this.#right % BOTH) + 1}`);
      return this.#areBoth
        ? { thing, gesture: 'carry', onto: this.named('choose2'), before: 1 }
        : { thing, gesture: 'tap' };
    }
    if (secret.step !== this.curStep || !this.#isReady(id)) return undefined;
    if (!secret.by) return this.wayToArea(this.areas.find(one => idOf(one) === id)!);
    return secret.onto || TOUCHES.includes(secret.by)
      ? this.wayWith(`spot${id}` as NodeName<S>)
      : { thing: this.named(`tool_${secret.by}`), gesture: 'carry', onto: this.named(`spot${id}`) };
  }

  override func_getTips(): string {
    const text = super.func_getTips();
    return this.tipHelper?.isFailTips ? text : this.#sided(text);
  }

  /** Only a tip tells the verdict: to whoever is lost all buttons give a sign. */
  protected override sign(thing: Node, gesture?: Gesture): void {
    const buttons = ['choose1', 'choose2'].flatMap(name => this.dict.get(name) ?? []);
    super.sign(thing, gesture, thing.name.startsWith('choose') ? buttons.filter(one => one !== thing) : []);
  }
}
