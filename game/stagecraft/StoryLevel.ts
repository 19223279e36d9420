import { HAIR } from '../../engine/component.ts';
import type { Point } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { stage } from '../../engine/stage.ts';
import { type Tween, tween } from '../../engine/tween.ts';
import { levelFailEvent } from '../common/levelRevive/levelReviveHelper.ts';
import type { ActsOf, Line, LineName, NodeName, PartName, Scene, SlotsOf } from '../common/scene.ts';
import { ZovivLevelBase } from '../common/ZovivLevelBase.ts';
import { type TipId, type TipRow, ZcTipHelper } from '../level3/ZcTipHelper.ts';
import { Attention } from './Attention.ts';
import { Countdown } from './Countdown.ts';
import { type Gesture, middleOn, showHand } from './gestures.ts';
import { ItemList } from './ItemList.ts';
import { keepInside, write } from './talk.ts';

/**
 * Only `waitTouch` takes gestures; `touchStart` holds while something is in the hand, `checkWin` while a step acts and
 * speaks, `init` while a scene is set up.
 */
export type PlayState = 'none' | 'init' | 'waitTouch' | 'touchStart' | 'checkWin' | 'over';

/** What is seen on a figure from now on, and what no longer. */
export interface Change<Slots extends string = string> {
  readonly shows?: readonly Slots[];
  readonly hides?: readonly Slots[];
}

/** A line can have been read after this share of its time: whoever touches something then need not wait for its end. */
const READ = 0.6;
const HURRY = 12;

/** What does a step, and how; while that is hidden, what may bring it to light. */
export interface WayTo {
  readonly thing: Node;
  readonly gesture: Gesture;
  readonly onto?: Node | undefined;
  readonly isInSight: boolean;
}

interface SpokenLine {
  /** Whoever is cut short falls silent. */
  end(early?: boolean): void;
  /** What is left of it when it can have been read. */
  rest?: Tween<Node>;
}

/** Things come and go in this time, bubbles and boxes faster. */
const FADE_SECONDS = 0.25;
export const TALK_FADE_SECONDS = 0.15;

/**
 * A level that tells a story: figures act and speak, things come and go, and in the end somebody has won or lost.
 * It knows the names of its scene `S`. What it waits for never comes when the level is closed meanwhile.
 */
export abstract class StoryLevel<S extends Scene = Scene> extends ZovivLevelBase {
  state: PlayState = 'none';
  tipHelper: ZcTipHelper | undefined;
  /** The level begins under the black cover, until `uncover`. */
  protected readonly startsDark: boolean = false;
  /** Bubbles that stay over their speakers, where these change places. */
  protected readonly follows: { readonly [bubble in NodeName<S>]?: NodeName<S> } = {};
  readonly #attention = new Attention(this);
  /** What is being said, each by its plate. */
  readonly #lines = new Map<Node, SpokenLine>();
  #speech: object | undefined;
  /** What the player had to find. */
  #hidden: ReadonlySet<Node> = new Set();

  override onLoad(): void {
    super.onLoad();
    this.node.put(this.#attention);
    this.#hidden = new Set([...this.dict.values()].filter(node => !node.active));
    if (this.startsDark) this.named('blackMask').active = true;
  }

  override onLevelUpdate(_seconds: number): void {
    for (const [bubble, speaker] of Object.entries(this.follows)) {
      const plate = this.named(bubble);
      plate.x = this.named(speaker as string).x;
      if (plate.active) keepInside(plate);
    }
  }

  /** Asked by whoever plays without knowing the level. */
  get takesTouches(): boolean {
    return this.state === 'waitTouch' && !this.isEnd;
  }

  /** Somebody acts or speaks: a touch waits until it is over. */
  override get isBusy(): boolean {
    return !this.takesTouches && !this.isEnd && ['init', 'waitTouch', 'checkWin'].includes(this.state);
  }

  override get isDecided(): boolean {
    return this.isEnd || this.state === 'over';
  }

  /** What a thing wants to be done to it now: touched otherwise, it gives itself away. */
  gestureOn(thing: Node): Gesture | undefined {
    return thing.get(ItemList) && 'up';
  }

  /** The level's own tables. */
  protected get table(): Readonly<Record<string, unknown>> & { readonly lines?: Readonly<Record<string, Line>> } {
    return (this.levelJSON?.json[String(this.levelID)] ?? {}) as Record<string, unknown>;
  }

  // ---- things ------------------------------------------------------------------------------------

  protected at(name: NodeName<S>): Node {
    return this.named(name);
  }

  /** Who or what still belongs to a group. */
  protected partsOf<N extends NodeName<S>>(group: N): PartName<S, N>[] {
    return this.at(group)
      .children.filter(part => part.valid)
      .map(part => part.name as PartName<S, N>);
  }

  protected show(...names: NodeName<S>[]): void {
    for (const name of names) this.at(name).active = true;
  }

  protected hide(...names: NodeName<S>[]): void {
    for (const name of names) this.at(name).active = false;
  }

  /** Shows or hides what not every scene has. */
  protected setShown(name: string, isShown: boolean): void {
    const node = this.dict.get(name);
    if (node) node.active = isShown;
  }

  /** Writes on a label that not every scene has. */
  protected setText(name: string, text: string): void {
    const label = this.dict.get(name)?.get(Label);
    if (label) label.text = text;
  }

  protected playFadeInAnim(name: NodeName<S>, seconds = FADE_SECONDS): Promise<void> {
    const node = this.at(name);
    node.opacity = 0;
    node.active = true;
    return tween(node).to(seconds, { opacity: 255 }).start().done();
  }

  /** Away after the fade, and ready to be shown again. */
  protected playFadeOutAnim(name: NodeName<S>, seconds = FADE_SECONDS): Promise<void> {
    const gone = { active: false, opacity: 255 };
    return tween(this.at(name)).to(seconds, { opacity: 0 }).set(gone).start().done();
  }

  protected glide(name: NodeName<S>, to: Partial<Point>, seconds = 0.3): Promise<void> {
    return tween(this.at(name)).to(seconds, to).start().done();
  }

  // ---- figures -----------------------------------------------------------------------------------

  protected figure(name: NodeName<S>): Skeleton {
    const skeleton = this.at(name).get(Skeleton);
    if (!skeleton) throw new Error(`"${name}" of level ${this.levelID} is no figure`);
    return skeleton;
  }

  /** Starts an animation. Wait for its end only when it plays once; one that loops goes on for ever. */
  protected playAnimation<N extends NodeName<S>>(name: N, animation: ActsOf<S, N>, loop = true): Promise<void> {
    const figure = this.figure(name);
    figure.onComplete = undefined;
    figure.play(animation as string, loop);
    return new Promise(resolve => {
      if (!loop) figure.onComplete = resolve;
    });
  }

  /** A figure comes, plays once or for so many seconds, and goes. */
  protected async dealShowPlayAnim(name: NodeName<S>, seconds?: number): Promise<void> {
    const figure = this.figure(name);
    figure.node.active = true;
    figure.play('animation', seconds !== undefined);
    await new Promise<void>(resolve => {
      if (seconds === undefined) figure.onComplete = resolve;
      else this.after(seconds, resolve);
    });
    figure.onComplete = undefined;
    figure.node.active = false;
  }

  /** Shows (1) or hides (0) what a figure can wear, hold or be. */
  protected updataSlot<N extends NodeName<S>>(name: N, slot: SlotsOf<S, N>, alpha: 0 | 1): void {
    this.figure(name).setSlot(slot as string, alpha);
  }

  protected change<N extends NodeName<S>>(name: N, { shows = [], hides = [] }: Change<SlotsOf<S, N>>): void {
    for (const slot of hides) this.updataSlot(name, slot, 0);
    for (const slot of shows) this.updataSlot(name, slot, 1);
  }

  // ---- talk --------------------------------------------------------------------------------------

  /** Says lines of the scene, one after the other, each by who says it there. Whoever speaks meanwhile has the word. */
  protected async speak(...names: LineName<S>[]): Promise<void> {
    const speech = (this.#speech = {});
    for (const name of names) {
      if (speech !== this.#speech) return;
      const { by, text, seconds } = this.table.lines![name]!;
      if (by) await this.speakIn(by as NodeName<S>, name);
      else await this.showMsg(text, name, seconds);
    }
  }

  /** Says a line of the scene in any of the bubbles. */
  protected speakIn(bubble: NodeName<S>, line: string): Promise<void> {
    const { text, seconds } = this.table.lines![line]!;
    return this.showTalk(bubble, text, line, seconds);
  }

  /** Says those of the lines that the scene has. */
  protected async tell(...names: string[]): Promise<void> {
    await this.speak(...names.filter((name): name is LineName<S> => this.table.lines?.[name] !== undefined));
  }

  /** Says a line and waits as long as it takes, even when the next one cuts it short. */
  protected tellFor(name: string, more = 2 * TALK_FADE_SECONDS): Promise<void> {
    this.tell(name);
    return this.wait((this.table.lines?.[name]?.seconds ?? 0) + more);
  }

  /** A line in a talk bubble. The other bubbles beside it go away. */
  protected showTalk(bubble: NodeName<S>, text: string, sound: string, hold = 1): Promise<void> {
    const node = this.at(bubble);
    for (const other of node.parent?.children ?? []) {
      other.active = false;
      this.#lines.get(other)?.end(true);
    }
    return this.#say(node, text, sound, hold);
  }

  /** A line in the message box; without a text or a sound there is only the pause. */
  protected showMsg(text: string, sound: string, hold = 1): Promise<void> {
    if (!text || !sound) return this.wait(hold);
    return this.#say(this.named('msg'), text, sound, hold);
  }

  /** Ends with the line, or when another one cuts it short. */
  #say(plate: Node, text: string, sound: string, hold: number): Promise<void> {
    this.#lines.get(plate)?.end(true);
    plate.active = true;
    plate.stopTweens();
    plate.opacity = 0;
    write(plate, text);
    keepInside(plate);
    const seconds = Number(hold);
    return new Promise(resolve => {
      const line: SpokenLine = {
        end: early => {
          this.#lines.delete(plate);
          if (early) this.stopLevelSound(sound);
          resolve();
        },
      };
      this.#lines.set(plate, line);
      tween(plate)
        .to(TALK_FADE_SECONDS, { opacity: 255 })
        .call(() => sound && this.playSound(sound))
        .wait(seconds * READ)
        .call(() => {
          line.rest = tween(plate)
            .wait(seconds * (1 - READ))
            .to(TALK_FADE_SECONDS, { opacity: 0 })
            .call(() => line.end(line.rest!.speed > 1))
            .start();
        })
        .start();
    });
  }

  /** Whoever has read a line and touches something is not kept by it. */
  override update(seconds: number): void {
    super.update(seconds);
    for (const [plate, line] of this.#lines) {
      if (!plate.active) line.end();
      else if (line.rest && this.#attention.isAsked) line.rest.speed = HURRY;
    }
  }

  playSound(name: string): void {
    this.playLevelSound(name);
  }

  // ---- time --------------------------------------------------------------------------------------

  protected wait(seconds: number): Promise<void> {
    return new Promise(resolve => this.after(Math.max(HAIR, seconds), resolve));
  }

  /** Fades to black, changes the scene under it, and fades in again. */
  protected async showTransition(change: () => void, hold = 0.5, fade = 0.5): Promise<void> {
    const mask = this.named('blackMask');
    if (!mask.active) Object.assign(mask, { active: true, opacity: 0 });
    await tween(mask)
      .to(fade, { opacity: 255 })
      .call(change)
      .wait(hold)
      .to(fade, { opacity: 0 })
      .set({ active: false })
      .start()
      .done();
  }

  /** Cuts to another map or another time, which the black cover may tell. */
  protected changeScene(change: () => void, hold = 0, caption = ''): Promise<void> {
    this.named('blackMask').child('caption')!.get(Label)!.text = caption;
    return this.showTransition(change, hold, 0.3);
  }

  /** Prepares the level's own countdown, where the scene has a label for it. It starts with `clock?.begin()`. */
  protected setClock(seconds: number, onEnd: () => void, caption = '时间:'): void {
    const label = this.dict.get('lblTime');
    if (!label) return;
    label.active = this.useCountDown;
    const waits = () => this.state === 'over' || this.isEnd || label.opacity === 0;
    label.put(new Countdown(), { seconds, caption, waits, onEnd });
  }

  protected get clock(): Countdown | undefined {
    return this.useCountDown ? this.dict.get('lblTime')?.get(Countdown) : undefined;
  }

  /** The black cover of the beginning goes away. */
  protected async uncover(seconds = 0.3): Promise<void> {
    await tween(this.named('blackMask')).to(seconds, { opacity: 0 }).set({ active: false }).start().done();
  }

  // ---- tips --------------------------------------------------------------------------------------

  /** The tips of what is to do, and of no mistake any more. */
  protected setTips(rows: readonly TipRow[]): void {
    this.tipHelper ??= this.node.put(new ZcTipHelper());
    this.tipHelper.initWordTip(rows);
    this.tipHelper.isFailTips = false;
  }

  /** From now on the tip tells of this mistake, unless it tells of an earlier one. */
  protected tellMistake(text: string): void {
    if (!this.tipHelper!.isFailTips) this.tipHelper!.setFailTips(text);
  }

  /** Tips that also ring what they speak of, on a layer of the scene. */
  protected setRingedTips(tips: readonly (readonly [thing: Node, text: string])[], layer?: Node): void {
    this.tipHelper ??= this.node.put(new ZcTipHelper());
    const key = this.tipHelper.tipKey;
    const things = tips.map(([thing, text]) => Object.assign(thing, { [key]: text }));
    this.tipHelper.initGreenCircle(things, layer);
  }

  /** How a step can be done at this moment; nothing when something else must come first, or when nobody knows. */
  protected wayTo(_step: TipId): WayTo | undefined {
    return undefined;
  }

  /** Asked by the tip button: the first step that can be done now, and a hand that does it. */
  func_getTips(): string {
    const helper = this.tipHelper;
    if (!helper || helper.isFailTips || helper.isRinging) return helper?.show(1) ?? '';
    const ways = helper.idList.map(id => ({ id, way: this.wayTo(id) }));
    const next = ways.find(({ way }) => way?.isInSight) ?? ways.find(({ way }) => way) ?? ways[0];
    if (!next) return '';
    const text = helper.get([next.id]);
    if (!next.way) return text;
    const { thing, gesture, onto, isInSight } = next.way;
    const at = middleOn(thing);
    const isSeen = thing.live && at.x > 0 && at.x < stage.width; // a list may hide it
    if (isSeen) showHand(this.node, gesture, at, onto && middleOn(onto), 2);
    if (!isInSight) return text;
    // "open this, give that": what is open by now is not told.
    const wasHidden = [thing, onto].some(node => node?.live && this.#hidden.has(node));
    return wasHidden
      ? text
          .split('，')
          .at(-1)!
          .replace(/^(再|随后|然后)/, '')
      : text;
  }

  // ---- endings -----------------------------------------------------------------------------------

  /** The wrong mark, what went wrong, and a moment later the offer to go on. `restore` runs when the player revives. */
  protected async offerRevive(
    failTip: string,
    restore: () => void,
    text = '点击复活按钮恢复到错误操作前',
  ): Promise<void> {
    this.playErrorOnce();
    if (failTip) this.tipHelper?.setFailTips(failTip);
    await this.wait(1);
    levelFailEvent(text, restore);
  }

  /** Won, after the closing scene. */
  async suc(delay = 1): Promise<void> {
    this.state = 'over';
    await this.wait(delay);
    this.playRight(undefined, 1);
  }

  /** Lost for good, or with `final` false only the wrong mark. */
  async fail(delay = 0, final = true): Promise<void> {
    this.state = 'over';
    await this.wait(delay);
    if (final) this.playError(undefined, 1);
    else this.playErrorOnce(undefined, 1);
  }
}
