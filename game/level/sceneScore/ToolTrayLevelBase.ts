import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { copy } from '../../../engine/prefab.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { LongShelf } from '../../stagecraft/LongShelf.ts';
import type { Use } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import { SceneScoreLevelBase } from './SceneScoreLevelBase.ts';

/** The effect of a tool on the work. */
interface ToolUse<Name extends string = string> {
  readonly onto: Name;
  /** It flies home until these have been used; "not_5" says why. */
  readonly after?: readonly number[];
  /**
   * Used before these it ruins everything; "no_5" says how. Whoever is near shakes his head as soon as it is lifted, and
   * "warn_item5" says why.
   */
  readonly ruinsBefore?: readonly number[];
  /** It is rubbed over the place. Otherwise it is a part, and stays there as what it `shows`. */
  readonly rubs?: true;
  readonly shows?: readonly Name[];
  readonly hides?: readonly Name[];
  readonly does?: () => void;
  /** It isn't in the tray before it has been made: with these tools, out of what is seen there. */
  readonly made?: { readonly by: readonly number[]; readonly from: Name };
}

/** A thing that has been made flies into the tray. */
const FLIGHT_SECONDS = 0.4;

const [WORK, LOST, WON] = [2, 3, 4];

/**
 * Something old is made new with the tools of a tray. Somebody tells why (scene 1), the work is done (scene 2), and it
 * ends badly (3) or well (4).
 */
export abstract class ToolTrayLevelBase<S extends Scene = Scene> extends SceneScoreLevelBase<S> {
  protected abstract readonly tools: { readonly [tool: number]: ToolUse<NodeName<S>> };

  /** What was let go in vain is seen to go home. */
  override speed = 4000;
  /** An end in the place of the work needs no black cover. */
  protected readonly endsThere: 'never' | 'won' | 'always' = 'never';
  /** Something falls down when it is lost. */
  protected readonly crashes: boolean = false;
  /** The one who watches, and the face that a step makes him pull, if not "pleased". He is "sorry" when all is ruined. */
  protected readonly watcher?: { readonly who: NodeName<S>; readonly faces: { readonly [step: number]: string } };

  protected override initLevelNode(): void {
    if (!this.named('scene').child('1')) this.sceneIndex = WORK;
    for (const [id, tool] of Object.entries(this.tools)) {
      const name = `item${id}` as NodeName<S>;
      const { onto, after, made } = tool;
      const use = { id: Number(id), onto, after, does: () => this.#use(name, tool) };
      Object.assign(this.boxes, { [name]: use });
      if (made) this.hide(name);
    }
    this.initNodeEvent(this.named('tray'));
    this.named('shelfCards').get(LongShelf)!.mix();
  }
  protected override async opening(): Promise<void> {
    this.state = 'init';
    await this.intro();
    if (this.sceneIndex !== WORK) await this.goTo(WORK);
    this.state = 'waitTouch';
    this.named('tray').active = true;
  }
  protected intro(): Promise<void> {
    return this.tell('start', 'start2');
  }

  /** What would be ruined without them. */
  protected override missingFor({ id = 0 }: Use): readonly number[] {
    return (this.tools[id]?.ruinsBefore ?? []).filter(tool => !this.isDone(tool));
  }
  /** Nobody wishes for a tool that has to wait for another one. */
  protected override comesFirst(step: TipId): readonly TipId[] {
    return [...super.comesFirst(step), ...this.missingFor({ id: Number(step) })];
  }

  /** Which one comes first is the riddle: no other tool gives a sign. */
  protected override tellEarly(step: TipId, at: Point): void {
    if (this.table.lines?.[`not_${step}`]) this.tell(`not_${step}`);
    else super.tellEarly(step, at);
  }

  protected override lift(thing: Node): void {
    super.lift(thing);
    this.playClickSound();
  }

  protected override used(use: Use<NodeName<S>>, thing: Node): void {
    const [missing] = this.missingFor(use);
    if (missing === undefined) super.used(use, thing);
    else this.#ruin(use.id!, missing);
  }

  protected override takeStep(id: number): void {
    const { who, faces } = this.watcher ?? {};
    if (who) this.playAnimation(who, (faces?.[id] ?? 'pleased') as never);
    super.takeStep(id);
    for (const [tool, { made }] of Object.entries(this.tools))
      if (made?.by.includes(id) && this.isDone(...made.by))
        this.#make(`item${tool}` as NodeName<S>, this.at(made.from));
  }

  async #make(name: NodeName<S>, from: Node): Promise<void> {
    const tool = this.at(name);
    const start = from.worldMiddle;
    tool.opacity = 0;
    this.show(`card_${name}` as NodeName<S>, name);
    await this.wait(0); // until the tray has a place for it
    this.named('shelfCards').get(LongShelf)!.show(tool, FLIGHT_SECONDS);
    const flying = this.#copyOf(tool);
    flying.worldPosition = start;
    await this.wait(FLIGHT_SECONDS);
    const home = flying.parent!.toLocal(tool.worldPosition);
    await tween(flying).to(FLIGHT_SECONDS, home, 'quadOut').start().done();
    flying.destroy();
    tool.opacity = 255;
  }
  /** Over everything, where the tool is now. */
  #copyOf(tool: Node): Node {
    const copied = this.named('effectLayer').add(copy(tool));
    return Object.assign(copied, { active: true, opacity: 255, worldPosition: tool.worldPosition });
  }

  #use(name: NodeName<S>, tool: ToolUse<NodeName<S>>): Promise<void> {
    this.#work(name, tool);
    return this.wait(0); // until the tray has closed up
  }
  async #work(name: NodeName<S>, { rubs, shows = [], hides = [], does }: ToolUse<NodeName<S>>): Promise<void> {
    this.effect(`use${name.replace('item', '')}`);
    if (rubs) await this.#rub(this.at(name));
    this.hide(...hides);
    this.show(...shows);
    does?.();
  }

  async #rub(thing: Node): Promise<void> {
    const tool = this.#copyOf(thing);
    tool.scale = 1.5;
    const [there, back] = [
      { x: 45, y: 14 },
      { x: -90, y: -28 },
    ];
    await tween(tool).by(0.1, there).by(0.2, back).by(0.1, there).repeat(2).start().done();
    tool.destroy();
  }

  async #ruin(id: number, missing: number): Promise<void> {
    this.state = 'over';
    if (this.watcher) this.playAnimation(this.watcher.who, 'sorry' as never);
    await this.mistake(this.row(missing)?.errorTips ?? '', [`no_${id}`]);
  }

  /** Moves things when the cover has gone from the last scene. */
  protected showEnd(_isWon: boolean): void {}

  /** The last words, in the last scene. */
  protected closing(isWon: boolean): Promise<void> {
    return isWon ? this.tell('win', 'win2') : this.tell('lose', 'lose2');
  }

  async #end(isWon: boolean): Promise<void> {
    for (const name of ['tray', 'progress']) this.setShown(name, false);
    const isThere = this.endsThere === 'always' || (isWon && this.endsThere === 'won');
    if (!isThere) await this.goTo(isWon ? WON : LOST);
    else {
      this.sceneIndex = isWon ? WON : LOST;
      this.updateScene();
    }
    this.showEnd(isWon);
    if (!isWon && this.crashes) this.after(0.5, () => this.playRemoteSound(AUDIO_URL.COLLISION));
    await this.wait(1);
    await this.closing(isWon);
  }
  protected override async winAnim(): Promise<void> {
    await this.#end(true);
    this.suc();
  }
  protected override async loseAnim(): Promise<void> {
    await this.#end(false);
  }
}
