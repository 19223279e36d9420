import { distance } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { copy } from '../../../engine/prefab.ts';
import type { Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { onClickEvent } from '../../common/LevelUtil.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { BoxLevel } from '../../stagecraft/BoxLevel.ts';
import { isAt } from '../../stagecraft/shapes.ts';

const FADE_SECONDS = 0.3;
const ELEMENT_SECONDS = 0.5;
/** So long a finger rests on a gap until it is filled. */
const INK_SECONDS = 1;

/**
 * A page with wrong words: a tap puts a word right, a tap on a right one uses up one of few tries. Some places take
 * another gesture, which the level's boxes know.
 */
export class TypoHuntLevelBase<S extends Scene = Scene> extends BoxLevel<S> {
  /** Wrong taps that are left. */
  wrongNum = 3;
  _curMisspellNum = 0;
  readonly #corrected = new Set<Node>();

  override onAssetLoadedAllFinishHandle(): void {
    this.initMisspellText((this.table.levelCfg as readonly unknown[]).length);
    this.setWrongNum();
    this.setTips(this.table.rows as []);
    this.initNodeEvent(this.named('imgNode'));
    onClickEvent(this.named('page'), touch => this.takesTouches && this.#tap(touch));
    this.after(ELEMENT_SECONDS, () => this.setShown('element', true));
    this.tell('start');
    this.state = 'waitTouch';
  }

  // ---- the counts --------------------------------------------------------------------------------

  protected initMisspellText(count: number): void {
    this._curMisspellNum = count;
    this.setText('lblSubtitle', `${count}`);
  }

  protected updateCurMisspellNum(count = 1): void {
    this.initMisspellText(this._curMisspellNum - count);
  }

  protected setWrongNum(): void {
    this.setText('wrongNumLabel', `剩余错误次数:${this.wrongNum}`);
  }

  // ---- a finger on the page ----------------------------------------------------------------------

  #tap(touch: Touch): void {
    const at = touch.startAt;
    const away = (word: Node) => distance(at, word.worldPosition);
    const [word] = this.named('mapLayer')
      .children.filter(one => isAt(at, one))
      .sort((one, other) => away(one) - away(other));
    if (word) this.onItemClickBtn(word);
    else if (this.named('otherWords').children.some(text => isAt(at, text))) this.missed(touch);
  }

  protected onItemClickBtn(word: Node): void {
    if (this.#corrected.has(word)) return;
    this.playRemoteSound(AUDIO_URL.SUC);
    this.correctionWord(word);
    this.tipHelper!.delete(word.name.replace('click_', ''));
    this.tell(word.name);
    this.checkIsWin();
  }

  /** The wrong word fades, the right one comes, and the teacher's pen goes round it. */
  protected async correctionWord(word: Node): Promise<void> {
    this.#corrected.add(word);
    this.updateCurMisspellNum();
    const [wrong, right] = [word.child('0')!, word.child('1')!];
    Object.assign(right, { active: true, opacity: 0 });
    await tween(wrong).to(FADE_SECONDS, { opacity: 0 }).start().done();
    await tween(right).to(FADE_SECONDS, { opacity: 255 }).start().done();
    this.createRedCircle(word);
  }

  protected createRedCircle(word: Node): void {
    const circle = word.add(copy(this.named('redCircle')));
    Object.assign(circle, { x: 0, y: 0, scaleX: Math.max(1, word.width / 110), active: true });
  }

  /** The word was right. After the last try the page is torn down. */
  protected async missed(touch: Touch): Promise<void> {
    this.wrongNum--;
    this.setWrongNum();
    this.playErrorOnce(touch);
    this.tell(`wrong${this.wrongNum}`);
    if (this.wrongNum > 0) return;
    this.state = 'over';
    await this.wait(1);
    const page = this.named('pageScrollView');
    await tween(page).to(0.6, { scaleX: 0.1, scaleY: 0.1, angle: 200, y: -600 }).start().done();
    this.fail(0.5);
  }

  /** Written as long as the finger rests there; `instead` is not needed any more. */
  protected gap(shown: NodeName<S>, ...instead: NodeName<S>[]) {
    return {
      uses: [
        {
          hold: INK_SECONDS,
          does: async () => {
            this.hide(...instead);
            await this.playFadeInAnim(shown);
            this.#forgetGapTip();
            this.updateCurMisspellNum();
            this.tell(shown);
            this.state = 'waitTouch';
            this.checkIsWin();
          },
        },
        { stays: true, does: () => void this.tell('hold') },
      ],
    } as const;
  }

  /** The tips of the gaps come after those of the words. */
  #forgetGapTip(): void {
    const words = this.named('mapLayer').children.length;
    const id = this.tipHelper!.idList.find(one => Number(one) > words);
    if (id !== undefined) this.tipHelper!.delete(id);
  }

  protected async checkIsWin(): Promise<void> {
    if (this._curMisspellNum > 0 || this.state === 'over') return;
    this.state = 'over';
    await this.wait(2);
    await this.ending();
    this.suc();
  }

  /** What becomes of it now that everybody can read it. */
  protected async ending(): Promise<void> {
    await this.changeScene(() => this.setShown('endPage', true));
    await this.tell('end', 'end2');
  }
}
