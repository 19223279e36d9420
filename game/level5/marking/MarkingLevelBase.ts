import { distance, type Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { copy } from '../../../engine/prefab.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type { Scene } from '../../common/scene.ts';
import { type LevelTable, type WayTo, ZovivLevelBase } from '../../stagecraft/ZovivLevelBase.ts';

export type Mark = 'tick' | 'cross';
export interface AnswerRow {
  readonly id: number;
  readonly mark: Mark;
  readonly score: number;
  /** The question it belongs to, where they are counted: 1, 2 … */
  readonly part?: number;
}
export interface MarkTable extends LevelTable {
  readonly levelCfg: readonly AnswerRow[];
  /** How high an answer is, how many there are, and how many of them are seen at once. */
  readonly sheet: { readonly row: number; readonly rows: number; readonly seen: number };
}

const LEAST_STEP = 5;

/**
 * Answers on a sheet, each marked by a tick or a cross that a finger
 * draws. The line "3" is said to the third answer when it is marked.
 */
export class MarkingLevelBase<S extends Scene = Scene> extends ZovivLevelBase<S> {
  declare protected readonly table: MarkTable;
  curScore = 0;

  protected get answers(): readonly AnswerRow[] {
    return this.table.levelCfg;
  }

  override onAssetLoadedAllFinishHandle(): void {
    this.setTips(this.table.rows!);
    this.tell('start');
    this.state = 'waitTouch';
  }

  // ---- the pen -----------------------------------------------------------------------------------

  /** Ink from the last point to this one. False when the finger has hardly moved. */
  protected draw(last: Point, at: Point): boolean {
    const length = distance(last, at);
    if (length < LEAST_STEP) return false;
    const pen = this.named('drawPen');
    const ink = pen.add(copy(this.named('ink')));
    const [from, to] = [pen.toLocal(last), pen.toLocal(at)];
    const angle = (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;
    Object.assign(ink, { ...from, width: length + ink.height, angle, active: true });
    return true;
  }
  protected clearInk(): void {
    for (const ink of [...this.named('drawPen').children]) ink.destroy();
  }

  /** Tells that a mark can't be read: a hand draws a tick and a cross there. */
  protected showHow(place: Node): void {
    this.tell('unclear');
    this.guide({ thing: place, gesture: 'mark' });
  }
  /** How a tip shows an answer marked. */
  protected markOn(place: Node, answer: number): WayTo {
    return { thing: place, gesture: this.answers[answer - 1]!.mark };
  }

  /** It stands on the paper. */
  protected putMark({ id, score, mark: right }: AnswerRow, mark: Mark): void {
    this.tipHelper!.delete(id);
    if (mark === right) this.playRemoteSound(AUDIO_URL.SUC);
    const shown = this.named(`item_${id}`).child(mark === 'tick' ? 'imgRight' : 'imgWrong')!;
    shown.active = true;
    if (mark === 'tick') this.curScore += score;
    this.setText('score', `${this.curScore}分`);
  }

  // ---- endings -----------------------------------------------------------------------------------

  protected override async winAnim(): Promise<void> {
    await this.tell('win', 'win2');
    this.suc();
  }
  protected override async loseAnim(): Promise<void> {
    await this.tell('lose', 'lose2');
  }
}
