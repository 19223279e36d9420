/*
 * Turns strokes drawn in the box of an answer into a tick or a cross, and adds up points for each
 * part of the paper. Once the assets are loaded, each box gets its own touch handlers, which
 * collect the points of a stroke and have its shape judged. A clear shape goes on to #mark, which
 * shows it, counts it and speaks. A mistake doesn't stop the level: finish() comes when as many
 * answers are marked as there are.
 */
import { BlockInput, type Touch } from '../../../engine/touch.ts';
import { touchEvent } from '../../common/LevelUtil.ts';
import type { Fleeting } from '../../stagecraft/remember.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-28809.scene.ts';
import { type AnswerRow, type Mark, MarkingLevelBase } from './MarkingLevelBase.ts';
import { checkPointsShape } from './strokes.ts';

/** So long a first stroke waits for the one across it. */
const WAIT_SECONDS = 1;

/** The pupil has the red pen. Answers are marked in any order, what is marked stands, and the end tells. */
export default class Level28809 extends MarkingLevelBase<typeof scene> {
  /** The points for each question. */
  readonly scores: number[] = [];
  /**
   * Counts right and wrong marks alike, as it tells when the paper is done and not how well.
   */
  protected marked = 0;
  /**
   * The finger that is drawing, shared by all boxes so that a second finger can't start a stroke
   * elsewhere. It is compared with undefined, so a finger with the number 0 counts too.
   */
  #touch: Fleeting<number | undefined>;

  override onAssetLoadedAllFinishHandle() {
    super.onAssetLoadedAllFinishHandle();
    for (const answer of this.answers) this.#initGraphicsEvent(answer);
  }

  /** A finger draws in the box of an answer, and moves the paper anywhere else. */
  #initGraphicsEvent(answer: AnswerRow) {
    const area = this.named(`area${answer.id}`);
    // Keeps a touch in the box from reaching what lies beneath, or the paper would move along with
    // the pen.
    area.put(new BlockInput());
    let points: Touch['at'][] = [];
    // Kept for each box by itself, so a line in one answer is never crossed by a stroke in
    // another.
    let firstLine: Touch['at'][] | undefined;
    let strokes = 0;
    const forget = () => {
      firstLine = undefined;
      this.clearInk();
    };
    touchEvent(area, {
      sFunc: ({ id, at }) => {
        if (this.#touch !== undefined || !this.takesTouches) return;
        this.#touch = id;
        strokes++;
        this.answered();
        points = [at];
      },
      mFunc: ({ id, at }) => {
        // Points are added when draw() accepts the step, so the next step starts from the last
        // accepted point.
        if (id === this.#touch && this.draw(points.at(-1)!, at)) points.push(at);
      },
      eFunc: ({ id, lifted }) => {
        if (id !== this.#touch) return;
        this.#touch = undefined;
        // A touch that ended without being lifted is no stroke: it is dropped with its ink, and an
        // earlier line goes too.
        if (!lifted) return forget();
        this.playClickSound();
        const shape = isAt(points[0]!, area) ? checkPointsShape(points, firstLine) : 'none';
        // A single line may be the first half of a cross, so it stays, ink and all, for the next
        // stroke to be judged with it. After any other shape both are cleared, before #mark puts
        // its own sign there.
        if (shape === 'line') firstLine = points;
        else forget();
        if (shape === 'tick' || shape === 'cross') return void this.#mark(answer, shape);
        if (shape === 'none') return this.showHow(area);
        const now = strokes;
        this.after(WAIT_SECONDS, () => {
          // A newer stroke makes this timer void. If the line was stroke 1 and the second begins
          // after 0.6 seconds, strokes is 2 when the second is up, and the half-drawn cross is
          // left alone.
          if (now !== strokes) return;
          forget();
          this.showHow(area);
        });
      },
    });
  }

  async #mark(answer: AnswerRow, mark: Mark) {
    const { id, part = 1, score } = answer;
    this.saveDeed();
    // With its box gone an answer can't be marked twice, which would count it twice in marked and
    // end the level too early.
    this.hide(`area${id}`);
    this.putMark(answer, mark);
    // A tick brings points even where it is wrong. In the first part, ticks on answers 3 and 4
    // make 12, and a mistaken one on answer 1 makes it 18. Parts count from 1, and one without
    // ticks shows 0.
    if (mark === 'tick') this.scores[part] = (this.scores[part] ?? 0) + score;
    this.setText(`score${part}`, `${this.scores[part] ?? 0}`);
    this.marked++;
    const isRight = mark === answer.mark;
    const told = this.tellDeed(isRight, '', [isRight ? `${id}` : this.nextOf('wrong')]);
    // Set again at each mistake, with the part of that answer: part 2 picks 二. The string needs a
    // character for each part.
    if (!isRight) this.tipHelper!.setFailTips(`【第${'一二三四'[part - 1]}道大题有批改错误】`);
    if (this.marked < this.answers.length) return;
    this.state = 'over';
    // The remark on the last answer has to end before finish() goes on.
    await told;
    await this.finish();
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    return this.markOn(this.named(`area${step}`), Number(step));
  }
}
