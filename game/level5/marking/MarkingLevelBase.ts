import { distance, type Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { copy } from '../../../engine/prefab.ts';
import type { Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { touchEvent } from '../../common/LevelUtil.ts';
import type { Scene } from '../../common/scene.ts';
import type { TipId } from '../../level3/ZcTipHelper.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { StoryLevel, type WayTo } from '../../stagecraft/StoryLevel.ts';
import { PointClouds, type StrokePoint } from './PointClouds.ts';

export interface AnswerRow {
  readonly id: number;
  readonly mark: 'tick' | 'cross';
  readonly score: number;
  /** The question it belongs to, where they are counted: 一, 二 … */
  readonly part?: string;
}

const stroke = (id: number, ...places: readonly (readonly [x: number, y: number])[]): StrokePoint[] =>
  places.map(([x, y]) => ({ x, y, id }));
/** How people draw them. */
export const TEMPLATES: readonly (readonly [name: AnswerRow['mark'], points: readonly StrokePoint[]])[] = [
  ['tick', stroke(0, [0, 40], [30, 0], [100, 90])],
  ['tick', stroke(0, [0, 28], [25, 0], [100, 48])],
  ['tick', stroke(0, [0, 30], [28, 0], [70, 120])],
  ['cross', [...stroke(0, [0, 0], [100, 100]), ...stroke(1, [0, 100], [100, 0])]],
  ['cross', [...stroke(0, [0, 0], [100, 55]), ...stroke(1, [0, 55], [100, 0])]],
  ['cross', stroke(0, [0, 100], [100, 0], [100, 100], [0, 0])],
];

/** A second stroke that begins within this time belongs to the same mark. */
const MARK_SECONDS = 0.8;
const LEAST_STEP = 5;
const SHORTEST = 30;
const CLEAR_SCORE = 0.35;
const SCROLL_SECONDS = 0.4;

/**
 * Answers on a sheet, each marked by a tick or a cross that a finger draws anywhere. A wrong mark breaks a heart, or stands
 * where only the end judges; what cannot be read costs nothing. The line "3" is said to the third answer when it is marked.
 */
export class MarkingLevelBase<S extends Scene = Scene> extends StoryLevel<S> {
  protected override readonly loses: Losing = { at: 5 };
  curQuestionCount = 0;
  curScore = 0;
  readonly #pd = new PointClouds();
  #touch: number | undefined;
  #drawId = 0;
  /** The mark so far, stroke by stroke. */
  #points: StrokePoint[] = [];
  #strokes = 0;

  get #answers(): readonly AnswerRow[] {
    return this.table.levelCfg as AnswerRow[];
  }
  get #current(): AnswerRow {
    return this.#answers[this.curQuestionCount - 1]!;
  }

  override onAssetLoadedAllFinishHandle(): void {
    this.setTips(this.table.tipCfg as []);
    for (const [name, points] of TEMPLATES) this.#pd.addPointCloud(name, points);
    touchEvent(this.named('touchLayer'), {
      sFunc: touch => this.#begin(touch),
      mFunc: touch => touch.id === this.#touch && this.#draw(touch.at),
      eFunc: touch => touch.id === this.#touch && this.#lift(),
    });
    this.tell('start');
    this.nextStep();
  }

  protected nextStep(): void {
    this.curQuestionCount++;
    const item = this.named(`item_${this.#current.id}`);
    const box = this.named('curBox');
    box.active = true;
    tween(box).to(0.25, { y: item.y }).start();
    const { row, rows, seen } = this.table.sheet as { row: number; rows: number; seen: number };
    const above = Math.min(Math.max(0, rows - seen), Math.max(0, this.curQuestionCount - 2));
    tween(this.named('itemLayer'))
      .to(SCROLL_SECONDS, { y: above * row }, 'sineInOut')
      .start();
    this.state = 'waitTouch';
  }

  // ---- the pen -----------------------------------------------------------------------------------

  #begin({ id, at }: Touch): void {
    if (this.#touch !== undefined || !this.takesTouches) return;
    this.#touch = id;
    this.#drawId++;
    this.heed();
    this.#points.push({ ...at, id: this.#drawId });
  }

  #draw(at: Point): void {
    const last = this.#points.at(-1)!;
    const length = distance(last, at);
    if (length < LEAST_STEP) return;
    this.#points.push({ ...at, id: this.#drawId });
    const pen = this.named('drawPen');
    const ink = pen.add(copy(this.named('ink')));
    const [from, to] = [pen.toLocal(last), pen.toLocal(at)];
    const angle = (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;
    Object.assign(ink, { ...from, width: length + ink.height, angle, active: true });
  }

  #lift(): void {
    this.#touch = undefined;
    const count = ++this.#strokes;
    this.after(MARK_SECONDS, () => {
      if (this.#touch === undefined && count === this.#strokes && this.state === 'waitTouch') this.#judge();
    });
  }

  #judge(): void {
    const points = this.#points;
    this.#points = [];
    for (const ink of [...this.named('drawPen').children]) ink.destroy();
    const width = Math.max(...points.map(({ x }) => x)) - Math.min(...points.map(({ x }) => x));
    const height = Math.max(...points.map(({ y }) => y)) - Math.min(...points.map(({ y }) => y));
    if (Math.max(width, height) < SHORTEST) return void this.tell('unclear');
    const { Name, Score } = this.#pd.Recognize(points);
    const isLine = Math.min(width, height) < Math.max(width, height) * 0.12;
    if (Score < CLEAR_SCORE || isLine) this.tell('unclear');
    else if (Name === this.#current.mark) this.#mark(Name);
    else this.dealWrong(Name as AnswerRow['mark']);
  }

  // ---- judgements --------------------------------------------------------------------------------

  /** It stands on the paper. */
  async #mark(mark: AnswerRow['mark']): Promise<void> {
    const { id, score, mark: right } = this.#current;
    this.state = 'checkWin';
    this.tipHelper!.delete(id);
    if (mark === right) this.playRemoteSound(AUDIO_URL.SUC);
    const shown = this.named(`item_${id}`).child(mark === 'tick' ? 'imgRight' : 'imgWrong')!;
    shown.active = true;
    if (mark === 'tick') this.curScore += score;
    this.setText('score', `${this.curScore}分`);
    const told = mark === right ? this.tell(`${id}`) : this.wait(1);
    if (id < this.#answers.length) return this.nextStep();
    this.state = 'over';
    await told;
    this.setShown('curBox', false);
    await this.finish();
  }

  protected dealWrong(mark: AnswerRow['mark']): void {
    this.playErrorOnce(this.named(`item_${this.#current.id}`) as Node);
    const { part } = this.#current;
    this.mistake(part ? `【第${part}道大题有批改错误】` : '', [this.nextOf('wrong')]);
    if (this.mistakes.rule.at === 'end') this.#mark(mark);
  }

  protected override async winAnim(): Promise<void> {
    await this.tell('win', 'win2');
    this.suc();
  }
  protected override async loseAnim(): Promise<void> {
    await this.tell('lose', 'lose2');
  }

  /** The hand goes over the answer. */
  protected override wayTo(step: TipId): WayTo | undefined {
    if (Number(step) !== this.#current.id) return undefined;
    return { thing: this.named(`item_${this.#current.id}`), gesture: 'right', isInSight: true };
  }
}
