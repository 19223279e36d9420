import { HAIR } from '../../engine/component.ts';
import type { Point } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { tween } from '../../engine/tween.ts';
import { type TipRow, ZcTipHelper } from '../level3/ZcTipHelper.ts';
import { Countdown } from './Countdown.ts';
import { levelFailEvent } from './levelRevive/levelReviveHelper.ts';
import type { ActsOf, Line, LineName, NodeName, PartName, Scene, SlotsOf } from './scene.ts';
import { keepInside, write } from './talk.ts';
import { ZovivLevelBase } from './ZovivLevelBase.ts';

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

  override onLoad(): void {
    super.onLoad();
    if (this.startsDark) this.named('blackMask').active = true;
  }

  /** Asked by whoever plays without knowing the level. */
  get takesTouches(): boolean {
    return this.state === 'waitTouch' && !this.isEnd;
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

  /** Says lines of the scene, one after the other, each by who says it there. */
  protected async speak(...names: LineName<S>[]): Promise<void> {
    for (const name of names) {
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
    for (const name of names) if (this.table.lines?.[name]) await this.speak(name as LineName<S>);
  }

  /** A line in a talk bubble. The other bubbles beside it go away. */
  protected showTalk(bubble: NodeName<S>, text: string, sound: string, hold = 1): Promise<void> {
    const node = this.at(bubble);
    for (const other of node.parent?.children ?? []) other.active = false;
    return this.#say(node, text, sound, hold);
  }

  /** A line in the message box; without a text or a sound there is only the pause. */
  protected showMsg(text: string, sound: string, hold = 1): Promise<void> {
    if (!text || !sound) return this.wait(hold);
    return this.#say(this.named('msg'), text, sound, hold);
  }

  #say(plate: Node, text: string, sound: string, hold: number): Promise<void> {
    plate.active = true;
    plate.stopTweens();
    plate.opacity = 0;
    write(plate, text);
    keepInside(plate);
    return tween(plate)
      .to(TALK_FADE_SECONDS, { opacity: 255 })
      .call(() => sound && this.playSound(sound))
      .wait(Number(hold))
      .to(TALK_FADE_SECONDS, { opacity: 0 })
      .start()
      .done();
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

  /** Asked by the tip button. */
  func_getTips(): string {
    return this.tipHelper?.show(1) ?? '';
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
