import type { Node } from '../../../engine/node.ts';
import { copy } from '../../../engine/prefab.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { fisherYatesShuffle } from '../../common/LevelUtil.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { type ItemCard, ItemList, type ItemRow } from '../../stagecraft/ItemList.ts';
import type { StepTable } from '../../stagecraft/StepLevel.ts';
import { isAt, isNearby, isOnPerson } from '../../stagecraft/shapes.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import { SceneScoreLevelBase } from './SceneScoreLevelBase.ts';

/** The effect of a tool on the work. */
export interface ToolUse<Name extends string = string> {
  readonly onto: Name;
  /** It flies home until these have been used; "not_5" says why. */
  readonly after?: readonly number[];
  /**
   * Used before these it ruins everything; "no_5" says how. Whoever is near shakes his head as soon as it is touched, and
   * "warn_5" says why.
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
/** So far beside its place a tool is still meant for it. */
const REACH = 45;

interface ToolRow extends ItemRow {
  readonly sound?: string;
}
export interface ToolsTable extends StepTable {
  readonly tools: readonly ToolRow[];
}

const [WORK, LOST, WON] = [2, 3, 4];

/**
 * Something old is made new with the tools of a tray. Somebody tells why (scene 1), the work is done (scene 2), and it
 * ends badly (3) or well (4).
 */
export abstract class ToolTrayLevelBase<S extends Scene = Scene> extends SceneScoreLevelBase<S> {
  declare protected readonly table: ToolsTable;
  protected abstract readonly tools: { readonly [tool: number]: ToolUse<NodeName<S>> };

  /** An end in the place of the work needs no black cover. */
  protected readonly endsThere: 'never' | 'won' | 'always' = 'never';
  /** Something falls down when it is lost. */
  protected readonly crashes: boolean = false;
  /** The one who watches, and the face that a step makes him pull, if not "pleased". */
  protected readonly watcher?: { readonly who: NodeName<S>; readonly faces: { readonly [step: number]: string } };

  protected override initLevelNode(): void {
    if (!this.named('scene').child('1')) this.sceneIndex = WORK;
  }
  protected override async opening(): Promise<void> {
    this.state = 'init';
    await this.intro();
    if (this.sceneIndex !== WORK) await this.goTo(WORK);
    this.state = 'waitTouch';
    this.#openTray();
  }
  protected intro(): Promise<void> {
    return this.tell('start', 'start2');
  }

  #openTray(): void {
    const list = this.named('nodeList1').get(ItemList)!;
    this.named('tray').active = true;
    const ready = this.#rows.filter(({ id }) => !this.tools[id]?.made);
    for (const row of fisherYatesShuffle(ready)) list.add(row);
    list.ready = () => this.takesTouches && !this.isTouched;
    list.touched = ({ row }) => {
      this.playClickSound();
      const { onto, after = [], ruinsBefore = [] } = this.tools[row.id]!;
      if (!this.isDone(...after) || this.isDone(...ruinsBefore)) return;
      this.moveHead('aside:no', this.at(onto).worldMiddle);
      this.tell(`warn_${row.id}`);
    };
    list.dropped = card => this.#dropped(card);
  }

  get #rows(): readonly ToolRow[] {
    return this.table.tools;
  }

  protected override takeStep(id: number): void {
    const { who, faces } = this.watcher ?? {};
    if (who) this.playAnimation(who, (faces?.[id] ?? 'pleased') as never);
    super.takeStep(id);
    for (const row of this.#rows) {
      const made = this.tools[row.id]?.made;
      if (made?.by.includes(id) && this.isDone(...made.by)) this.#make(row, this.at(made.from));
    }
  }

  async #make(row: ToolRow, from: Node): Promise<void> {
    const list = this.named('nodeList1').get(ItemList)!;
    const { icon, node } = list.add(row);
    const start = from.worldMiddle;
    icon.opacity = 0;
    await this.wait(0); // until the list has a place for it
    list.show(node, FLIGHT_SECONDS);
    const flying = this.named('tray').child('moveLayer')!.add(copy(icon));
    flying.opacity = 255;
    flying.worldPosition = start;
    await this.wait(FLIGHT_SECONDS);
    const home = flying.parent!.toLocal(icon.worldPosition);
    await tween(flying).to(FLIGHT_SECONDS, home, 'quadOut').start().done();
    flying.destroy();
    icon.opacity = 255;
  }

  /** Nobody wishes for a tool that has to wait for another one. */
  protected override comesFirst(step: TipId): readonly TipId[] {
    const tool = this.tools[Number(step)];
    if (!tool) return super.comesFirst(step);
    return [...(tool.after ?? []), ...(tool.ruinsBefore ?? [])].filter(one => !this.isDone(one));
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    const card = this.named('nodeList1').get(ItemList)!.cardOf(Number(step));
    const onto = this.tools[Number(step)]?.onto;
    if (!card || !onto) return super.wayTo(step);
    const isPossible = this.comesFirst(step).length === 0;
    return isPossible ? { thing: card.icon, gesture: 'carry', onto: this.at(onto) } : undefined;
  }

  /** True when the tool is used up. */
  #dropped({ icon, row: { id } }: ItemCard): boolean {
    const use = this.tools[id]!;
    const place = this.at(use.onto);
    const at = icon.worldMiddle;
    const missing = use.ruinsBefore?.find(tool => !this.isDone(tool));
    const isPutBack = isAt(at, this.named('nodeList1'));
    // Only what ruins the work has to be pointed at: parts of the work may stick out of its place.
    const scene = this.named('game');
    const isForSomebody = [...scene.all()].some(one => one.live && one.get(Skeleton) && one.holds(at));
    const isBeside = !isForSomebody && isNearby(at, place, REACH);
    const isNear = missing === undefined && (isBeside || isOnPerson(at, place, scene));
    if (!place.live || isPutBack || !(isNear || isAt(at, place))) return false;
    if (!this.isDone(...(use.after ?? []))) {
      this.tell(`not_${id}`);
      return false;
    }
    if (this.#rows.find(row => row.id === id)?.sound) this.playSound(`use${id}`);
    this.#work(icon, use);
    if (missing === undefined) this.takeStep(id);
    else this.#ruin(id, missing);
    return true;
  }

  async #work(tool: Node, { rubs, shows = [], hides = [], does }: ToolUse<NodeName<S>>): Promise<void> {
    if (rubs) await this.#rub(tool);
    this.hide(...hides);
    this.show(...shows);
    does?.();
  }

  async #rub(tool: Node): Promise<void> {
    tool.moveTo(this.named('effectLayer'));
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
    await this.tell(`no_${id}`);
    await this.mistake(this.row(missing)?.errorTips ?? '');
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
