import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { ErrandLevelBase } from '../../level/gestureStep/ErrandLevelBase.ts';
import type { TipId } from '../../level3/ZcTipHelper.ts';
import type { Use } from '../../stagecraft/BoxLevel.ts';
import { actMeanwhile, changeScenery } from '../../stagecraft/cues.ts';
import { middleOn, TAP_REACH, type Way } from '../../stagecraft/gestures.ts';
import type { StepRow } from '../../stagecraft/StepLevel.ts';

/** How a tool moves where it is used: places around the middle, and how far it is turned there. */
const MOTIONS = {
  rub: [
    [-50, -10, 12],
    [50, 10, -12],
    [-50, -10, 12],
    [50, 10, -12],
  ],
  dab: [
    [0, 34, 0],
    [0, -12, -8],
    [0, 34, 0],
    [0, -12, -8],
  ],
  hit: [
    [30, 40, -40],
    [0, 0, 20],
    [30, 40, -40],
    [0, 0, 20],
  ],
  pour: [
    [20, 60, 70],
    [20, 60, 84],
    [20, 60, 70],
    [20, 60, 84],
  ],
  shake: [
    [-14, 0, -10],
    [14, 0, 10],
    [-14, 0, -10],
    [14, 0, 10],
  ],
  lay: [],
} as const;
export type ToolMotion = keyof typeof MOTIONS;

/** What the scene says of a step: a tool and its place, or a thing that is touched. */
interface JobRow extends StepRow {
  readonly tool?: string;
  readonly place?: string;
  readonly works?: ToolMotion;
  /** Two things that make a third when one is dropped on the other. */
  readonly makes?: string;
  readonly touch?: string;
  readonly swipe?: Way;
  readonly hold?: number;
  readonly double?: true;
  readonly times?: number;
  readonly stays?: true;
  readonly shows?: readonly string[];
  readonly unless?: readonly number[];
}

/** What changes in several places has them after the number: "after_4", "after_4b", "after_4c". */
const LETTERS = ['b', 'c', 'd'] as const;
const STROKE_SECONDS = 0.13;
/** On the shelf a tool is smaller than at work. */
const AT_WORK = 1.45;
/** What is let go so far above the shelf was meant for something. */
const ABOVE_SHELF = 100;

/**
 * A job that is done with tools from two shelves, and told by its scene alone: each step names its tool and its place. A tool
 * works where it is let go, and goes back to the shelf as long as it is wanted again. Whoever has an animation "while_each"
 * does it while a step is talked about. "from4to6" is there from step 4 until step 6.
 *
 * A step can be judged: done without some other one, it loses, and the line "no_3" says what is wrong without step 3. Where
 * the scene's rule counts tries, a thing that has to fly home costs one.
 */
export abstract class ToolJobLevelBase<S extends Scene = Scene> extends ErrandLevelBase<S> {
  protected override initNode(): void {
    const boxes: Record<string, { readonly uses: Use<NodeName<S>>[] }> = {};
    const add = (thing: string, use: Use<NodeName<S>>) => {
      boxes[thing] ??= { uses: [] };
      boxes[thing].uses.push(use);
    };
    for (const row of this.rows as readonly JobRow[]) {
      const { id, touch, makes } = row;
      if (makes) {
        add(row.tool!, this.#mixed(id as number, row.place!, makes));
        add(row.place!, this.#mixed(id as number, row.tool!, makes));
      } else if (row.tool) add(row.tool, this.#worked(row));
      else if (touch) add(touch, touched(row) as Use<NodeName<S>>);
    }
    Object.assign(this.boxes, { ...boxes, ...this.boxes });
    super.initNode();
  }

  #worked({ id, tool, place, works = 'lay' }: JobRow): Use<NodeName<S>> {
    return {
      id: Number(id),
      onto: place as NodeName<S>,
      stays: true,
      does: () => this.#work(Number(id), tool as NodeName<S>, place!, works),
    };
  }

  async #work(id: number, name: NodeName<S>, place: string, motion: ToolMotion): Promise<void> {
    const tool = this.at(name);
    if (motion !== 'lay') {
      const { x, y } = tool.parent!.toLocal(middleOn(this.named(place)));
      const work = tween(tool).to(STROKE_SECONDS, { x, y, scaleX: AT_WORK, scaleY: AT_WORK }, 'quadOut');
      for (const [right, up, angle] of MOTIONS[motion]) work.to(STROKE_SECONDS, { x: x + right, y: y + up, angle });
      this.playSound(`work_${motion}`);
      await work.start().done();
      Object.assign(tool, { scaleX: 1, scaleY: 1, angle: 0 });
    }
    const isWanted = (row: JobRow) =>
      row.tool === name && !row.trap && Number(row.id) !== id && !this.completed.has(Number(row.id));
    if ((this.rows as readonly JobRow[]).some(isWanted)) this.putBack(name);
    else tool.active = false;
  }

  #mixed(id: number, other: string, makes: string): Use<NodeName<S>> {
    const mix = () => {
      const place = this.named(other).position;
      this.setShown(other, false);
      this.moveHome(this.named(makes), place);
    };
    return { id, onto: other as NodeName<S>, does: mix };
  }

  protected override used(use: Use<NodeName<S>>): void {
    super.used(use);
    for (const name of (this.row(use.id ?? 0) as JobRow | undefined)?.shows ?? []) this.setShown(name, true);
    for (const letter of LETTERS) changeScenery(this.dict, `${use.id}${letter}`);
    for (const [name, node] of this.dict) {
      const [, from, to] = /^from(\d+)to(\d+)/.exec(name) ?? [];
      if (Number(from) === use.id) node.active = true;
      if (Number(to) === use.id) node.active = false;
    }
    const result = this.dict.get(`after_${use.id}`);
    if (!result?.live) return;
    const { scaleX, scaleY } = result;
    const small = { scaleX: scaleX * 0.7, scaleY: scaleY * 0.7 };
    tween(result).set(small).to(0.25, { scaleX, scaleY }, 'backOut').start();
  }

  // ---- lost --------------------------------------------------------------------------------------

  #missing(id: TipId): readonly number[] {
    return ((this.row(id) as JobRow | undefined)?.unless ?? []).filter(one => !this.completed.has(one));
  }

  protected override comesFirst(step: TipId): readonly TipId[] {
    return [...super.comesFirst(step), ...this.#missing(step)];
  }
  protected override missingFor(use: Use<NodeName<S>>): readonly TipId[] {
    return [...super.missingFor(use), ...this.#missing(use.id ?? 0)];
  }

  protected override async fix(id: number): Promise<void> {
    const missing = this.#missing(id);
    if (missing.length === 0) return super.fix(id);
    this.state = 'over';
    const line = this.lineForEarly(id, missing);
    await this.spoil(`您的操作已失误，正确操作为：${this.row(missing[0]!)!.tips}`, line ? [line] : []);
  }

  /** Whether it is a mistake to let a thing go there, where nobody wants it. Just above its shelf it is only put back. */
  protected isMistake(thing: Node): boolean {
    const shelf = thing.parent!;
    const others = shelf.children.filter(one => one !== thing && one.live);
    return !shelf.name.startsWith('shelf') || others.every(one => thing.y > one.y + ABOVE_SHELF);
  }

  protected override back(thing: Node): void {
    const { at } = this.mistakes.rule;
    const isWrong = Number(at) > 1 && this.awayFromHome(thing) > TAP_REACH && this.isMistake(thing);
    super.back(thing);
    if (isWrong) this.#miss(thing);
  }

  async #miss(thing: Node): Promise<void> {
    this.playRemoteSound(AUDIO_URL.ERROR);
    this.saveDeed();
    if (await this.mistake('您的错误次数已用完')) this.refuse(thing, middleOn(thing));
  }

  // ---- what comes too early ------------------------------------------------------------------------

  /** Where much is missing, the word and the sign are about what can be done now. */
  protected override tellEarly(step: TipId, at: Point, before = this.comesFirst(step), isTold = false): void {
    super.tellEarly(step, at, this.#chain(before), isTold);
  }

  protected override lineForEarly(step: TipId, before: readonly TipId[]): string | undefined {
    for (const id of before.length > 1 ? before : this.#chain(before)) {
      const line = super.lineForEarly(step, [id]);
      if (line) return line;
    }
    return super.lineForEarly(step, []);
  }

  /** What leads to the first of these steps, beginning with what can be done now. */
  #chain([first]: readonly TipId[]): readonly TipId[] {
    return first === undefined ? [] : [...this.#chain(this.comesFirst(first)), first];
  }

  protected override async sayStep(id: number): Promise<void> {
    const end = actMeanwhile(this.dict, `while_${id}`, 'while_each');
    await super.sayStep(id);
    end();
  }

  /** The next chapter has shelves of its own, where the scene names some. */
  protected override async turnPage(): Promise<void> {
    const next = this.dict.get(`shelf${this.curStep + 1}`);
    if (next) {
      this.setShown(`shelf${this.curStep}`, false);
      next.active = true;
    }
    await super.turnPage();
  }
}

const touched = ({ id, swipe, hold, double, times, stays }: JobRow): Use =>
  ({
    id: Number(id),
    ...(swipe && { swipe }),
    ...(hold && { hold }),
    ...(double && { doubleTap: `double_${id}` }),
    ...(times && { times }),
    ...(stays && { stays }),
  }) satisfies Use;
