import { distance, type Point } from '../../../engine/geometry.ts';
import { Label } from '../../../engine/label.ts';
import { Node } from '../../../engine/node.ts';
import { copy } from '../../../engine/prefab.ts';
import { random } from '../../../engine/random.ts';
import { stage } from '../../../engine/stage.ts';
import { BlockInput, takersAt } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { ScrollView } from '../../../engine/widgets/index.ts';
import { doubleFingerScaleCtl } from '../../common/component/doubleFingerScale/doubleFingerScaleCtl.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { onClickEvent, playSpineCallBack, touchEvent } from '../../common/LevelUtil.ts';
import type { LineName, NodeName, Scene } from '../../common/scene.ts';
import { LEVEL_WIDTH } from '../../common/window.ts';
import { Foot } from '../../stagecraft/Foot.ts';
import { type Gesture, TAP_REACH, type Way } from '../../stagecraft/gestures.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { PictureWindow } from '../../stagecraft/PictureWindow.ts';
import { showPicture } from '../../stagecraft/pictures.ts';
import { StepLevel, type StepTable } from '../../stagecraft/StepLevel.ts';
import { isOn } from '../../stagecraft/shapes.ts';
import type { Handling, Use } from '../../stagecraft/uses.ts';
import type { Move } from '../../stagecraft/ways.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';

/** A thing that the finger moves in the picture: a tool, or what covers something else. It is gone after its use. */
export type Tool<Name extends string = string> = (
  | {
      /** Dropped on this; with `within`, as soon as it comes so near. */
      readonly to: Name;
      readonly within?: number;
    }
  | {
      /** Pulled so far away from where it lay. */
      readonly away: number;
    }
) & {
  /** This clue lies in the same place and looks the same: a tap finds it, and only then can the tool be lifted. */
  readonly clue?: Name;
  /** Whether it can be lifted yet. */
  readonly when?: () => boolean;
  /** The scene's own picture of the thing goes when it is lifted, and comes back with it. */
  readonly lifted?: () => void;
  readonly putBack?: () => void;
  readonly does?: () => void;
};

type Flick = readonly [way: Way | readonly Way[], does: () => void, units?: number];

/** A scene of the hunt, with all that it has of its own. Every entry may be missing. */
export interface Room<Name extends string = string> {
  /** Asked when a clue is tapped: whether it can be taken. It may also uncover the clue and say no. */
  readonly needs?: { readonly [clue in Name]?: () => boolean };
  /** Taps on things that are no clues. */
  readonly taps?: { readonly [thing in Name]?: () => void };
  /** Things to pull away: a curtain, a carpet. In an enlarged picture only a quick finger does; `units` is how quick, if not the usual. */
  readonly flicks?: { readonly [thing in Name]?: Flick };
  /** The same, however slowly: `units` away from where the finger began. */
  readonly pulls?: { readonly [thing in Name]?: Flick };
  readonly tools?: { readonly [tool in Name]?: Tool<Name> };
  /** The thing to touch when both answers are wrong. The tip rings it. */
  readonly wayOut?: Name;
  /** What is touched first, one after the other, for a clue that is hidden elsewhere: the tip rings the first of these that is there. */
  readonly behind?: { readonly [clue in Name]?: readonly Name[] };
  /** So many deeds of a clue's tip are done while it is still hidden. */
  readonly begun?: { readonly [clue in Name]?: () => number };
  /** When the scene's picture appears. Nothing answers until it is done. */
  readonly begins?: () => unknown;
  /** After each clue that has arrived in the list. */
  readonly listed?: () => void;
  /** When the last message has been read, in place of the question. `checkWin` leads on. */
  readonly ends?: () => void | Promise<void>;
  /** Between two questions. */
  readonly goesOn?: () => void | Promise<void>;
}

/** The rows of the level's tables. What is said stands in its lines, under the name given here. */
export interface SceneRow {
  readonly clueCount: number;
  readonly sceneTitle: string;
  readonly audioName: string;
}
export interface ClueRow {
  readonly id: number;
  readonly clueName: string;
  readonly anserTips: string;
  readonly audioName: string;
  /** The thing or person in the picture that it is a part of: a tap there finds it. */
  readonly of?: string;
}
/** The events after a wrong answer. */
export interface Reply {
  /** The line that is said then. */
  readonly audioName: string;
  /** The one who comes; nobody where a `notice` is to be read, which stays under the offer to go on. */
  readonly comes?: string;
  readonly notice?: true;
  /** It is read on a black page, and then it strikes. */
  readonly page?: true;
}
export interface ChoiceRow extends Reply {
  readonly chooseTips: string;
  /** The right answer and the wrong one; "e" for none. */
  readonly win: string;
  readonly fail: string;
  /** The text of the offer to go on; where it is empty, the question stays after a wrong answer. */
  readonly uitext: string;
  /** Both answers are wrong: something in the picture is to be done instead, and this is its tip. */
  readonly trap?: string;
  /** The events after the second answer of a trap. */
  readonly other?: Reply;
  /** The wrong answer changes nothing: somebody has a word to say to it, and the question stays. */
  readonly idle?: true;
  /** This answer is given only once: after a revive its button is dead. */
  readonly onlyOnce?: 'win' | 'fail';
}
type Rows<Row> = Readonly<Record<string, Row>>;
export interface HuntTable extends StepTable {
  readonly scene: Rows<SceneRow>;
  readonly choose: Rows<ChoiceRow>;
  /** The clues of each scene: "clue3". */
  readonly [clues: `clue${number}`]: Rows<ClueRow>;
  /** Whoever comes forward is gone from the picture: the things there that are he. */
  readonly twins: Rows<readonly string[]>;
}

/** How quick a flick is. A slower finger moves a picture that is enlarged. */
const FLICK = 10;
/** A finger that pulls so far at a thing wants it. */
const PULLED = 30;
/** A found clue is shown about so wide. */
const SHOWN_WIDTH = 240;
const LIT_SECONDS = 1.5;
const SLOT_GAP = 13;
/** Where a question leaves room for whoever it is about. */
const BELOW_QUESTION = -260;
/** The two answers stand so far beside the middle. */
const BESIDE = 165;
const ICON = 92;
const NO_ANSWER = 'e';
/** The answers come where somebody has just been tapped, or where the last ones were: an impatient tap must not press them unread. */
const UNREAD_SECONDS = 0.7;
/** What is too long for one line of the question's paper breaks at its last comma, not before its last letter. */
const inLines = (text: string) => text.replace(/^(?=.{15})(.{1,13}，)(?=.{1,14}$)/, '$1\n');

/** Scenes of a detective story. Each hides clues in its picture; when all are in the list, a question leads on. */
export class ClueHuntLevelBase<S extends Scene = Scene> extends StepLevel<S> {
  declare protected readonly table: HuntTable;
  /** By the number of the scene. Scenes that only hide clues need no entry. */
  protected readonly rooms: Readonly<Record<number, Room<NodeName<S>>>> = {};
  protected override readonly loses: Losing = { at: 1, back: 'step' };
  protected override get offer() {
    return this.question!.uitext;
  }
  override speed = 4000;
  currentSceneIndex = 1;
  /** Clues of the scene that have arrived in the list. */
  clueCount = 0;
  clueNodeList: Node[] = [];
  itemWidth = 134;
  protected readonly taken = new Set<Node>();
  /** Questions of the scene that have been answered right. */
  protected answers = 0;
  /** The events after the wrong answer of now. */
  protected reply: Reply | undefined;
  /** People of the picture who have come forward. */
  protected away: readonly string[] = [];
  /** Answers that are given only once, and things that have done what they are for. */
  protected readonly spent = new Set<ChoiceRow | Node>();

  // ---- tables --------------------------------------------------------------------------------------

  get TotalSceneIndex(): number {
    return Object.keys(this.table.scene).length;
  }
  protected get currentSceneData(): Rows<ClueRow> {
    return this.table[`clue${this.currentSceneIndex}`]!;
  }
  /** Scenes without one lead on by themselves. */
  protected get question(): ChoiceRow | undefined {
    return this.table.choose[`${this.currentSceneIndex}${this.answers > 0 ? `_${this.answers + 1}` : ''}`];
  }
  override get soFar(): string {
    return `${super.soFar} ${this.currentSceneIndex} ${this.answers}`;
  }
  get #scene(): SceneRow {
    return this.table.scene[this.currentSceneIndex]!;
  }
  get #room(): Room<NodeName<S>> {
    return this.rooms[this.currentSceneIndex] ?? {};
  }

  getDataByName(id: number): ClueRow | undefined {
    return this.currentSceneData[id];
  }

  /** Clues of the scene that were found, on their way to the list or in it. */
  protected get foundCount(): number {
    return this.scene('clue').children.filter(clue => this.taken.has(clue)).length;
  }

  protected isFound(clue: Node): boolean {
    return this.taken.has(clue);
  }

  /** The picture of the scene, or one of its layers: clue, clue_tips. */
  protected scene(layer = ''): Node {
    return this.named(`scene_${this.currentSceneIndex}${layer && `_${layer}`}`);
  }
  protected get map(): doubleFingerScaleCtl {
    return this.named('imgParentNode').get(doubleFingerScaleCtl)!;
  }

  // ---- a scene -------------------------------------------------------------------------------------

  override onAssetLoadedAllFinishHandle(): void {
    this.#enter();
  }

  async #enter(): Promise<void> {
    this.state = 'init';
    this.answers = 0;
    this.initList();
    await this.showSceneOpening();
    await this.InitScene(this.currentSceneIndex);
    this.isDisableTouch(false);
  }

  /** The list of the scene, still empty, and its tips. */
  protected initList(): void {
    const { content } = this.#list;
    content.removeAllChildren();
    this.clueCount = 0;
    this.clueNodeList = Array.from({ length: this.#scene.clueCount }, () => {
      const slot = content.add(copy(this.named('pre_listItem')));
      slot.active = true;
      return slot;
    });
    for (const name of ['shelf', 'nodeList', 'lb_clue_count']) this.named(name).active = this.clueNodeList.length > 0;
    this.showClueCount();
    this.setRingedTips(this.getClickNode(), this.#ringLayer);
    this.tipHelper!.pointsAt = this.#pointsAt;
    this.#list.node.width = Math.min(LEVEL_WIDTH, this.clueNodeList.length * (this.itemWidth + SLOT_GAP)); // a short row stands in the middle
  }

  /** Things that the tips point at, in their order: each clue, and then the right answer. */
  protected getClickNode(): [thing: Node, text: string][] {
    const things = this.scene('clue').children;
    const clues = Object.values(this.currentSceneData).map(({ anserTips }, i): [Node, string] => [
      things[i]!,
      anserTips,
    ]);
    return this.question ? [...clues, this.#answerTip(this.question)] : clues;
  }

  /** In the picture, so that they move with it; those of answers lie beside these, above the cover. */
  readonly #ringLayer = (thing: Node) => (thing.isWithin(this.scene()) ? this.scene() : undefined);

  /** For a hidden clue a ring lies round what has to be touched first, or where something covers it: never round a bare spot. */
  readonly #pointsAt = (thing: Node): Node | undefined => {
    if (thing.live) return thing;
    const { behind = {}, taps, flicks, pulls, tools = {} } = this.#room as Room;
    const isThere = (name: string) => this.named(name).live && !this.spent.has(this.named(name));
    const first = behind[thing.name]?.find(isThere);
    if (first) return this.named(first);
    const goals = Object.values(tools).flatMap(tool => (tool && 'to' in tool ? tool.to : []));
    const covers = [...Object.keys({ ...taps, ...flicks, ...pulls, ...tools }), ...goals];
    return covers.some(name => isThere(name) && isOn(this.named(name), thing)) ? thing : undefined;
  };

  #answerTip({ win, trap }: ChoiceRow): [Node, string] {
    return trap ? [this.named(this.#room.wayOut ?? 'choosetext'), trap] : [this.named('btnConfirm'), `选择“${win}”`];
  }

  /** The story goes on, on a black screen. */
  protected async showSceneOpening(): Promise<void> {
    const { audioName, sceneTitle } = this.#scene;
    await this.#turnPage(audioName, () => {
      this.titleNode!.get(Label)!.text = sceneTitle;
      for (const picture of this.named('scenes').children) picture.active = picture === this.scene();
    });
  }

  /** A line on a black screen. The picture changes behind it. */
  async #turnPage(line: string, change: () => void, atLeast = 0): Promise<void> {
    const { text, seconds } = this.table.lines![line]!;
    const [panel, words] = [this.named('opening'), this.named('opening_text')];
    Object.assign(panel, { active: true, opacity: 255 });
    words.opacity = 0;
    words.get(Label)!.text = text;
    this.hear(line);
    this.playSound(line);
    await tween(words).to(0.5, { opacity: 255 }).wait(Math.max(atLeast, seconds)).start().done();
    change();
    await tween(panel).to(0.5, { opacity: 0 }).set({ active: false }).start().done();
  }

  /** The picture comes nearer, as far as it reaches: this place of it goes below the question. */
  protected zoomOn({ x, y }: Point, scale: number, seconds = 1): Promise<void> {
    const picture = this.scene();
    this.scene('clue_tips').active = false;
    const within = (place: number, size: number) => {
      const most = ((scale - 1) * size) / 2;
      return Math.min(Math.max(place, -most), most);
    };
    const place = {
      x: within(-scale * x, picture.width),
      y: within(BELOW_QUESTION - scale * y, picture.height),
    };
    return tween(picture)
      .to(seconds, { scaleX: scale, scaleY: scale, ...place })
      .start()
      .done();
  }

  /** Everything in the picture begins to answer. */
  protected async InitScene(_scene: number): Promise<void> {
    this.map.map = this.scene();
    this.map.resetMap();
    for (const clue of this.scene('clue').children) onClickEvent(clue, () => this.#tapClue(clue));
    for (const slot of this.clueNodeList) {
      onClickEvent(slot, () => this.#tellAgain(slot));
      touchEvent(slot, { eFunc: ({ at }) => this.#pointToTool(slot, at) });
    }
    const { taps = {}, flicks = {}, pulls = {}, tools = {}, begins } = this.#room;
    const wholes = Object.values(this.currentSceneData).flatMap(({ of }) => of ?? []);
    const things = [taps, flicks, pulls, tools].flatMap(Object.keys);
    for (const name of new Set([...things, ...wholes])) this.#offer(this.named(name));
    await begins?.();
  }

  // ---- things to touch -----------------------------------------------------------------------------

  /** A thing becomes a box. While a finger moves it, the picture stays where it is. */
  #offer(thing: Node): void {
    const { pulls = {}, tools = {} } = this.#room as Room;
    const tool = tools[thing.name];
    thing.add(new Node(tool ? 'move' : 'click'));
    this.addBox(thing);
    const blocker = thing.get(BlockInput);
    if (blocker) thing.remove(blocker); // a finger that can't move it moves the picture
    let lay: Point | undefined;
    touchEvent(thing, {
      sFunc: () => {
        lay = thing.worldPosition;
        this.map.locked = tool ? this.#isFree(tool) : thing.name in pulls;
      },
      eFunc: ({ startAt, at }) => {
        const isStuck = tool && !this.map.locked && !tool.clue;
        this.map.locked = false;
        const isPulled = distance(startAt, at) > PULLED && distance(thing.worldPosition, lay!) < 1; // or the picture was moved
        if (isStuck && isPulled && this.state === 'waitTouch') this.#tellTooEarly(thing, at);
      },
    });
  }

  protected override boxOf(thing: Node): Handling<NodeName<S>> {
    const { taps = {}, flicks = {}, pulls = {}, tools = {} } = this.#room as Room<string>;
    const { name } = thing;
    const tap = taps[name];
    if (this.spent.has(thing)) return { uses: [] };
    if (tools[name]) return this.#lend(thing, tools[name] as Tool<NodeName<S>>);
    const pull = flicks[name] ?? pulls[name];
    if (!pull && !tap) return this.#wholeOfClue(thing) ?? super.boxOf(thing);
    const [ways = [], does = () => {}, past = FLICK] = pull ?? [];
    const uses = [ways].flat().flatMap((swipe): Use<NodeName<S>>[] => {
      const use = { swipe, past, stays: true, does: () => this.#once(thing, does) } as const;
      if (!(name in flicks)) return [use];
      const isWhole = () => this.scene().scale <= 1;
      return [
        { ...use, quick: true },
        { ...use, past: PULLED, when: isWhole },
      ];
    });
    return { uses: tap ? [...uses, { tap: TAP_REACH, stays: true, does: () => void tap() }] : uses };
  }
  /** A thing with a clue on it, or somebody whose face is one. */
  #wholeOfClue({ name }: Node): Handling<NodeName<S>> | undefined {
    const part = this.scene('clue').children.find(clue => this.getDataByName(clue.siblingIndex + 1)!.of === name);
    return part && { tap: TAP_REACH, when: () => part.live, stays: true, does: () => this.#tapClue(part) };
  }
  #once(thing: Node, does?: () => unknown): void {
    this.spent.add(thing);
    this.map.locked = false;
    does?.();
  }

  /** The uses of a tool, and of the clue that lies in its place and looks the same. */
  #lend(thing: Node, tool: Tool<NodeName<S>>): Handling<NodeName<S>> {
    const { lifted, putBack } = tool;
    const clue = tool.clue && this.named(tool.clue);
    const goal =
      'away' in tool
        ? ({ swipe: 'any', past: tool.away } as const)
        : { onto: tool.to, ...(tool.within !== undefined && { within: tool.within, atOnce: true as const }) };
    const does = () => {
      if (clue) clue.active = this.scene('clue_tips').children[clue.siblingIndex]!.active = false;
      this.#once(thing, tool.does);
    };
    const use = { ...goal, when: () => this.#isFree(tool), does };
    const look: Use<NodeName<S>> = { tap: TAP_REACH, stays: true, does: () => clue && this.#tapClue(clue) };
    const show = (isShown: boolean) => clue && Object.assign(clue, { opacity: isShown ? 255 : 0 });
    return {
      uses: clue ? [use, look] : [use],
      follows: by => (this.#isFree(tool) ? by : undefined),
      lifted: () => {
        show(false);
        lifted?.();
      },
      putBack: () => {
        show(true);
        putBack?.();
      },
    };
  }

  /** A thing that is a clue as well has to be looked at first. */
  #isFree({ clue, when }: Tool): boolean {
    return (!clue || this.taken.has(this.named(clue))) && when?.() !== false;
  }

  /** A tap that is no use is answered anyway. A pull would pass for one that moves the picture. */
  #tellTooEarly(tool: Node, at: Point): void {
    if (!this.remarkOn(tool, at)) this.speak('covered' as LineName<S>);
    this.moveHead('aside:no', at);
  }

  override gestureOn(thing: Node): Gesture | undefined {
    const tool = (this.#room as Room).tools?.[thing.name];
    return tool && !tool.clue && !this.#isFree(tool) ? undefined : super.gestureOn(thing);
  }

  /** Tips lead to clues; what uncovers them gives a sign. */
  protected override doable(): readonly Move[] {
    return [];
  }

  /**
   * While a question waits or a clue is looked at from close by, nothing is said of the picture behind it. A clue that was
   * dragged only wants a tap, or tells its line again.
   */
  override refuse(thing: Node | undefined, at: Point): void {
    if (this.named('closeUps').children.some(one => one.active)) return;
    const isPartAt = (one: Node) => one.opacity === 0 && !thing?.child('move') && one.holds(at);
    const clue = this.#cluesInReach.find(one => thing?.isWithin(one) || isPartAt(one));
    const marks = this.scene('clue_tips').children;
    const isFound = (one: Node) => this.taken.has(one) && (thing?.isWithin(one) || thing === marks[one.siblingIndex]);
    const found = this.scene('clue').children.find(isFound);
    if (this.named('btnLayer').active) this.moveHead('aside:no', at);
    else if (clue) this.guide({ thing: clue, gesture: 'tap' });
    else if (found) this.#tapClue(found);
    else super.refuse(thing, at);
  }

  /** Gives a sign to players who search in vain: from a clue in reach, or else from what uncovers the others. */
  override beckon(): void {
    const { taps = {}, flicks = {}, pulls = {}, tools = {} } = this.#room as Room;
    const others = [tools, flicks, pulls, taps].flatMap(things => Object.keys(things).map(name => this.named(name)));
    const next = this.#cluesInReach[0] ?? others.find(thing => isInReach(thing) && this.gestureOn(thing));
    if (next) this.sign(next, this.gestureOn(next));
  }

  get #cluesInReach(): Node[] {
    const { needs = {} } = this.#room as Room;
    const isFree = (clue: Node) => !this.taken.has(clue) && !(clue.name in needs);
    return this.scene('clue').children.filter(clue => isFree(clue) && isInReach(clue));
  }

  /** The tip names what can be found now before what is still covered, and leaves out what is done for it. */
  override func_getTips(): string {
    const ids = this.tipHelper?.idList ?? [];
    const placeOf = (clue: Node) => ids.indexOf(this.tipHelper!.getID(clue) ?? '');
    const seen = this.scene('clue').children.find(clue => this.dict.get(`${clue.name}Window`)?.live); // from close by
    const next = [seen, ...this.#cluesInReach].find(clue => clue && placeOf(clue) >= 0);
    if (next) ids.unshift(...ids.splice(placeOf(next), 1));
    return super.func_getTips();
  }
  override doneInTip(tip: TipId): number | undefined {
    const clue = this.scene('clue').children.find(one => this.tipHelper!.getID(one) === tip);
    if (!clue) return undefined; // it is for an answer
    const closeUp = this.dict.get(`${clue.name}Window`);
    if (closeUp?.live) return -1;
    if (this.#cluesInReach.includes(clue)) return closeUp ? -2 : -1;
    return (this.#room as Room).begun?.[clue.name]?.() ?? 0;
  }

  /** Shows one of these things after the other, for ever or until the answer is called: rain, a noisy screen. */
  protected flicker(seconds: number, ...frames: NodeName<S>[]): () => void {
    let shown = 0;
    const next = () => {
      this.hide(frames[shown]!);
      shown = (shown + 1) % frames.length;
      this.show(frames[shown]!);
    };
    this.every(seconds, next);
    return () => this.cancel(next);
  }

  /** Shows and hides a thing by turns, for so many seconds each, until the answer is called: a bad lamp, a police car's light. */
  protected blink(thing: NodeName<S>, ...seconds: readonly number[]): () => void {
    const node = this.at(thing);
    let turn = 0;
    const next = () => {
      node.active = turn % 2 === 0;
      this.after(seconds[turn++ % seconds.length]!, next);
    };
    next();
    return () => {
      this.cancel(next);
      node.active = false;
    };
  }

  // ---- clues ---------------------------------------------------------------------------------------

  /** For taps on whatever shows a clue without being it. */
  protected find(clue: NodeName<S>): void {
    if (this.at(clue).live) this.#tapClue(this.at(clue));
  }

  #tapClue(clue: Node): void {
    if (this.state !== 'waitTouch') return;
    if (this.taken.has(clue))
      return void this.speak(this.getDataByName(clue.siblingIndex + 1)!.audioName as LineName<S>);
    if (this.#room.needs?.[clue.name as NodeName<S>]?.() === false) return;
    this.answered();
    const closeUp = this.dict.get(`${clue.name}Window`)?.get(PictureWindow);
    if (!closeUp) return void this.takeClue(clue);
    this.#hush();
    closeUp.ShowPW(() => this.takeClue(clue));
  }

  /** Whoever has something to say of the last find is out of sight while a picture is looked at. */
  #hush(): void {
    this.speak(); // nothing more of what was to come
    for (const bubble of this.named('talk').children) bubble.active = false;
  }

  /** The clue is shown large, told, and put into the list. The thing itself stays, with a mark on it. */
  protected async takeClue(clue: Node): Promise<void> {
    if (this.taken.has(clue)) return;
    const place = clue.siblingIndex;
    const row = this.getDataByName(place + 1)!;
    const marker = this.scene('clue_tips').children[place]!;
    this.taken.add(clue);
    this.tipHelper!.delete(clue);
    this.playRemoteSound(AUDIO_URL.RIGHT);
    marker.active = true;
    this.#scrollList();
    await Promise.all([this.moveNodeToCenter(clue, row), this.tell(row.audioName, `${row.audioName}_said`)]);
    if (this.isEnd || this.state === 'over' || this.clueCount < this.clueNodeList.length) return;
    this.isDisableTouch(true);
    await this.tell(`${this.currentSceneIndex}_end`);
    if (this.#room.ends) await this.#room.ends();
    else if (this.question) this.ShowChooseBtn();
    else this.checkWin();
  }

  protected async moveNodeToCenter(clue: Node, row: ClueRow): Promise<void> {
    this.isDisableTouch(true);
    const [layer, light] = [this.named('clue_anim'), this.named('green_light')];
    const shown = layer.add(copy(clue));
    shown.worldPosition = clue.worldPosition;
    const grown = (clue.scale * clue.width) / SHOWN_WIDTH;
    const scale = (grown < 1 ? 2 - grown : grown) * clue.scale;
    shown.opacity = 255;
    const foot = shown.get(Foot);
    if (foot) shown.remove(foot); // in the air it has no shadow
    await tween(shown)
      .to(0.2, { ...layer.toLocal(this.named('centerNode').worldPosition), scaleX: scale, scaleY: scale })
      .start()
      .done();
    Object.assign(light, { active: true, angle: 0 });
    tween(light).to(LIT_SECONDS, { angle: 720 }).set({ active: false }).start();
    await tween(shown).wait(LIT_SECONDS).start().done();
    if (!this.isEnd) this.isDisableTouch(false);
    await this.moveNodeToList(shown, this.clueNodeList[this.clueCount]!);
    this.updateClueList(row, shown);
    shown.destroy();
  }

  protected moveNodeToList(clue: Node, slot: Node): Promise<void> {
    const scale = ICON / Math.max(clue.width, clue.height);
    const place = clue.parent!.toLocal(slot.worldPosition);
    return tween(clue)
      .to(0.25, { ...place, scaleX: scale, scaleY: scale }, 'quadIn')
      .start()
      .done();
  }

  /** The clue's icon is its own picture. */
  protected updateClueList({ clueName, audioName }: ClueRow, picture: Node): void {
    const slot = this.clueNodeList[this.clueCount]!;
    Object.assign(slot, { said: audioName });
    slot.child('bg')!.active = false;
    slot.child('bg2')!.active = true;
    slot.child('lbl')!.get(Label)!.text = clueName;
    const icon = slot.child('imgIcon')!;
    showPicture(icon, picture, ICON, ICON);
    icon.color = picture.color;
    this.clueCount++;
    this.showClueCount();
    this.#room.listed?.();
  }

  protected showClueCount(): void {
    this.named('lb_clue_count').get(Label)!.text = `已找到线索：${this.clueCount}/${this.clueNodeList.length}`;
  }

  get #list(): ScrollView {
    return this.named('nodeList').get(ScrollView)!;
  }

  /** The slot that is filled next comes into view. */
  #scrollList(): void {
    const [next, all] = [this.clueCount, this.clueNodeList.length];
    if (next <= 2) this.#list.scrollToStart(0.3);
    else if (all - next <= 2) this.#list.scrollToEnd(0.3);
    else this.#list.scrollTo({ x: (next + 0.5) * (this.itemWidth + SLOT_GAP) - this.#list.node.width / 2 });
  }

  #tellAgain(slot: Node): void {
    const { said } = slot as { said?: LineName<S> };
    if (said && this.state === 'waitTouch') this.speak(said);
  }

  /** A tool is carried from where it lies: its card shows the way there when it is pulled out of the list. */
  #pointToTool(slot: Node, at: Point): void {
    if (this.state !== 'waitTouch' || this.#list.node.holds(at)) return;
    const { said } = slot as { said?: LineName<S> };
    const isOnCard = (clue: string) => this.getDataByName(this.named(clue).siblingIndex + 1)?.audioName === said;
    const tools = Object.entries((this.#room as Room).tools ?? {});
    const [name] =
      tools.find(([name, tool]) => tool?.clue && isOnCard(tool.clue) && !this.spent.has(this.named(name))) ?? [];
    if (name) this.guide({ thing: this.named(name), gesture: 'carry' });
  }

  /** Nothing answers while a clue is on its way. */
  isDisableTouch(blocked: boolean): void {
    this.state = blocked ? 'checkWin' : 'waitTouch';
    this.named('noTouch').active = blocked;
  }

  // ---- the question --------------------------------------------------------------------------------

  ShowChooseBtn(): void {
    const { chooseTips, win, fail, trap } = this.question!;
    const [right, wrong] = [this.named('btnConfirm'), this.named('btnCancel')];
    this.named('btnLayer').active = true;
    this.named('choosebtnlayout').active = true;
    this.named('dim').active = !trap; // beside a trap the picture stays in reach
    this.named('choosetext').get(Label)!.text = inLines(chooseTips);
    for (const [button, answer] of [
      [right, win],
      [wrong, fail],
    ] as const) {
      button.active = answer !== NO_ANSWER;
      button.child('text')!.get(Label)!.text = answer;
    }
    const side = random() < 0.5 ? BESIDE : -BESIDE; // no side is always right
    right.x = wrong.active ? side : 0;
    wrong.x = right.active ? -side : 0;
    onClickEvent(right, () => this.#answer(true), true);
    onClickEvent(wrong, () => this.#answer(false), true);
    this.isDisableTouch(false);
    this.#letReadQuestion();
  }
  /** Where the last line still stands over the question, a tap there is meant for that. */
  async #letReadQuestion(): Promise<void> {
    this.named('unread').active = true;
    await this.wait(UNREAD_SECONDS);
    if (this.isSpeaking) await this.wait(UNREAD_SECONDS);
    this.named('unread').active = false;
  }

  #answer(right: boolean): void {
    if (this.state !== 'waitTouch') return;
    const question = this.question!;
    if (!right && question.idle) return void this.remark(question.audioName);
    const isLast = question.onlyOnce === (right ? 'win' : 'fail');
    if (isLast && this.spent.has(question)) return;
    if (isLast) this.spent.add(question);
    this.answered();
    this.playClickSound();
    this.state = 'checkWin';
    this.reply = (!right && question.other) || question;
    const leadsOn = right && !question.trap;
    if (leadsOn) this.#takeTipAway();
    this.chosen(leadsOn);
  }
  /** At once: the ring of the answer would stay over whatever is told now. */
  #takeTipAway(): void {
    this.tipHelper!.delete(this.#answerTip(this.question!)[0]);
  }

  /** Ends the trap: the deed that its question would not hear of has been done. */
  protected passTrap(): void {
    this.#takeTipAway();
    this.chosen(true);
  }

  protected async chosen(right: boolean): Promise<void> {
    if (!right) return this.question!.uitext ? this.#answeredWrong() : this.#askAgain();
    this.named('btnLayer').active = false;
    this.#takeTipAway();
    this.answers++;
    if (!this.question) {
      await this.tell(`${this.currentSceneIndex}_right`);
      return this.checkWin();
    }
    await this.#room.goesOn?.();
    this.setRingedTips([this.#answerTip(this.question)], this.#ringLayer);
    this.ShowChooseBtn();
  }

  /** The last clue is found, and the last question has its answer. */
  protected override get isComplete(): boolean {
    const isLast = this.currentSceneIndex === this.TotalSceneIndex;
    return isLast && !this.question && this.foundCount > 0 && this.foundCount >= this.clueNodeList.length;
  }
  /** The next scene, or the end of the story. */
  protected override async checkWin(): Promise<void> {
    if (this.isEnd || this.clueCount < this.clueNodeList.length) return;
    if (this.currentSceneIndex < this.TotalSceneIndex) {
      this.currentSceneIndex++;
      return this.#enter();
    }
    return this.finish();
  }
  protected override winAnim(): Promise<void> {
    this.scene('clue_tips').active = false;
    return super.winAnim();
  }

  async #askAgain(): Promise<void> {
    this.named('choosebtnlayout').active = false;
    this.#letCome(true);
    await this.sayWrong();
    this.#letCome(false);
    this.ShowChooseBtn();
  }

  /** A revive leads back to the question. */
  async #answeredWrong(): Promise<void> {
    this.map.resetMap();
    this.mistakes.begins(this.moment(), true);
    this.named('choosebtnlayout').active = false;
    this.playRemoteSound(AUDIO_URL.ERROR);
    await this.mistake('');
  }

  /** Shows that the answer was wrong. */
  protected override async loseAnim() {
    this.#letCome(true);
    await this.sayWrong();
    if (!this.reply!.notice) await this.kill();
  }
  #letCome(isThere: boolean): void {
    const { comes, notice } = this.reply!;
    if (comes) this.#letForward(comes, isThere);
    if (!notice) return;
    this.setShown('fullchoosemsg', isThere);
    for (const name of ['choosemsg', 'choosetext']) this.setShown(name, !isThere);
  }

  /** Somebody who comes forward is missing in the picture until he is back. */
  #letForward(who: string, isThere: boolean): void {
    this.setShown(who, isThere);
    if (isThere) {
      const isSeen = (name: string) => this.named(name).live;
      const twins = this.table.twins[who]!.filter(isSeen);
      this.away = [...twins, ...this.#partsOf(twins).filter(isSeen)];
    }
    for (const name of this.away) this.named(name).active = !isThere;
  }

  /** Clues on these people or in their hands, with the ticks. */
  #partsOf(people: readonly string[]): string[] {
    const isOn = (clue: Node) => people.includes(this.getDataByName(clue.siblingIndex + 1)!.of ?? '');
    const clues = this.scene('clue').children.filter(isOn);
    return clues.flatMap(({ name }) => [name, `${name}Tip`]);
  }

  /** Said in the place of the question. */
  protected sayWrong(seconds = 2): Promise<void> {
    const { audioName, notice, page } = this.reply!;
    if (page) return this.#turnPage(audioName, () => this.setShown('btnLayer', false), 3);
    const { text, seconds: read } = this.table.lines![audioName]!;
    this.named(notice ? 'fullchoosetext' : 'choosetext').get(Label)!.text = notice ? text : inLines(text);
    this.playSound(audioName);
    return this.wait(Math.max(seconds, read));
  }

  /** The story's last words, on a black screen. The picture changes behind them. */
  protected closeWith(name: LineName<S>, change = () => {}): Promise<void> {
    const { text, seconds } = this.table.lines![name]!;
    this.hear(name);
    this.playSound(name);
    return this.changeScene(change, seconds, text);
  }

  /** With one of the level's own sounds, or with one that all levels share. */
  protected async kill(scream = 'jianjiao'): Promise<void> {
    this.named('btnLayer').active = false;
    if (this.reply?.comes) this.#letForward(this.reply.comes, false);
    if (!this.effect(scream)) this.playRemoteSound(scream);
    const figure = this.named('kill');
    figure.active = true;
    await new Promise<void>(resolve => playSpineCallBack(figure, 'animation', false, resolve));
  }
}

const isInReach = (thing: Node) => takersAt(stage.root, thing.worldMiddle).next().value === thing;
