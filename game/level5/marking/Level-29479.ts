/*
 * Takes the player through the answers of a sheet one at a time and judges what the finger draws
 * for the current one. Touches gather points stroke by stroke; when no further stroke has followed
 * within MARK_SECONDS of a lift, the points go to the point clouds, whose verdict leads either to
 * a mark and the next answer or to a mistake. curStep picks the answer, and a verdict is reached
 * only while state is 'waitTouch'.
 */
import type { Node } from '../../../engine/node.ts';
import { fingers, type Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { touchEvent } from '../../common/LevelUtil.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import type { Fleeting } from '../../stagecraft/remember.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-29479.scene.ts';
import { type AnswerRow, type Mark, MarkingLevelBase } from './MarkingLevelBase.ts';
import { PointClouds, type StrokePoint } from './PointClouds.ts';
import { TEMPLATES } from './templates.ts';

/** A second stroke that begins within this time belongs to the same mark. */
const MARK_SECONDS = 0.8;
const CLEAR_SCORE = 0.7;
const SCROLL_SECONDS = 0.4;
const BONUS = 20;

/**
 * Some of the maddest answers are right. They are marked one after the other, wherever the finger draws; a wrong mark breaks a
 * heart, and so does one that nobody can read.
 */
export default class Level29479 extends MarkingLevelBase<typeof scene> {
  protected override readonly loses: Losing = { at: 5 };
  /**
   * Number of the current answer, from 1. It is 0 until loading ends, and #current has no answer
   * to give then.
   */
  curStep = 0;
  protected readonly pd = new PointClouds();
  #touch: Fleeting<number | undefined>;
  protected drawId = 0;
  /** The mark so far, stroke by stroke. */
  protected points: StrokePoint[] = [];
  /**
   * Counts finished strokes and is never set back, so a waiting timer can tell that another stroke
   * came after its own.
   */
  protected strokes = 0;

  get #current(): AnswerRow {
    return this.answers[this.curStep - 1]!;
  }

  override onAssetLoadedAllFinishHandle() {
    super.onAssetLoadedAllFinishHandle();
    for (const [name, points] of TEMPLATES) this.pd.addPointCloud(name, points);
    touchEvent(this.at('touchLayer'), {
      sFunc: touch => this.#begin(touch),
      mFunc: touch => {
        // A move too short for draw leaves the last point in place, so slow moves add up: 3 and
        // then 3 more straight on make 6, enough for ink and a new point.
        if (touch.id === this.#touch && this.draw(this.points.at(-1)!, touch.at))
          this.points.push({ ...touch.at, id: this.drawId });
      },
      eFunc: touch => touch.id === this.#touch && this.#lift(touch.lifted),
    });
    this.nextStep();
  }

  protected nextStep() {
    this.curStep++;
    const item = this.named(`item_${this.#current.id}`);
    const box = this.named('curBox');
    box.active = true;
    tween(box).to(0.25, { y: item.y }).start();
    const { row, rows, seen } = this.table.sheet;
    // Keeps the current answer second from the top until the end of the sheet is in view. With 12
    // rows and 5 seen, step 2 gives 0, step 3 gives 1, and step 9 and later give 7.
    const above = Math.min(Math.max(0, rows - seen), Math.max(0, this.curStep - 2));
    tween(this.named('itemLayer'))
      .to(SCROLL_SECONDS, { y: above * row }, 'sineInOut')
      .start();
    this.state = 'waitTouch';
  }

  #begin({ id, at }: Touch) {
    if (fingers.isDown(this.#touch) || !this.takesTouches) return;
    this.#touch = id;
    this.drawId++;
    this.answered();
    this.points.push({ ...at, id: this.drawId });
  }

  #lift(isMeant: boolean) {
    this.#touch = undefined;
    const stroke = this.points.filter(({ id }) => id === this.drawId);
    if (isMeant && stroke.length > 1) this.strokes++;
    else this.#dropTap();
    const count = this.strokes;
    // Taps start this wait too. If a tap holds the finger down when the earlier stroke's timer
    // runs out, that timer does nothing, and the tap's own timer judges the stroke.
    this.after(MARK_SECONDS, () => {
      const isDrawn = this.points.length > 0 && count === this.strokes;
      if (isDrawn && this.#touch === undefined && this.state === 'waitTouch') this.#judge();
    });
  }

  /** A tap is no mark: a hand shows how one is drawn. */
  #dropTap() {
    this.points = this.points.filter(({ id }) => id !== this.drawId);
    if (this.points.length === 0) this.showHow(this.named(`item_${this.#current.id}`));
  }

  #judge() {
    this.saveDeed();
    const points = this.points;
    this.points = [];
    this.clearInk();
    const span = (values: readonly number[]) => Math.max(...values) - Math.min(...values);
    const [width, height] = [span(points.map(({ x }) => x)), span(points.map(({ y }) => y))];
    // The clouds name the nearest sign whatever was drawn, so a nearly level or upright stroke is
    // sorted out here: 200 wide and 20 high is a line, since 20 is less than 24.
    const isLine = Math.min(width, height) < Math.max(width, height) * 0.12;
    const { Name, Score } = this.pd.Recognize(points);
    if (Score < CLEAR_SCORE || isLine) this.dealWrong('unclear');
    else if (Name === this.#current.mark) this.#mark(Name);
    else this.dealWrong(this.nextOf('wrong'));
  }

  async #mark(mark: Mark) {
    const { id } = this.#current;
    this.state = 'checkWin';
    this.putMark(this.#current, mark);
    const told = this.tell(`${id}`);
    // Ids must run from 1 without gaps for this to find the last answer. The spoken line isn't
    // awaited here, so the next mark can be drawn meanwhile.
    if (id < this.answers.length) return this.nextStep();
    this.state = 'over';
    await told;
    this.setShown('curBox', false);
    await this.finish();
  }

  protected dealWrong(says: string) {
    this.playErrorOnce(this.named(`item_${this.#current.id}`) as Node);
    this.playRemoteSound(AUDIO_URL.ERROR);
    this.mistake('', [says]);
  }

  /** Whose book it is changes the marks. */
  protected override async winAnim(): Promise<void> {
    await this.tell('win', 'win2');
    this.curScore += BONUS;
    this.setText('score', `${this.curScore}分`);
    await this.tell('win3');
    this.suc();
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    // Answers are marked in order, so only the current one has a way to show.
    return Number(step) === this.#current.id ? this.markOn(this.named(`item_${step}`), this.#current.id) : undefined;
  }
}
