/*
 * Leads the player through twelve moments, each of which takes its line out of one shared row of
 * cards. The number in now ties together the open scene, its card, its spoken line and its tip; a
 * right pick moves it on, a wrong one is answered and leaves it alone. In the twelfth even the
 * right card is turned down until a long press on the lady has set hasPrayed.
 */
import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { onClickEvent } from '../../common/LevelUtil.ts';
import { TimedListLevelBase } from '../../stagecraft/TimedListLevelBase.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-27377.scene.ts';

const LAST = 12;

/** One moment after the other wants its line out of one list. For the last one she has to fold her hands first. */
export default class Level27377 extends TimedListLevelBase<typeof scene> {
  protected override readonly boxes = { lady: { hold: 0.8, does: () => this.#pray() } };
  protected now = 1;
  /**
   * Counts the misses without a reply of their own, to alternate wrong1 and wrong2.
   */
  protected misses = 0;
  protected hasPrayed = false;

  protected override initUI(): void {
    this.initNodeEvent(this.named('things'));
    for (const line of this.named('choices').child('content')!.children) onClickEvent(line, () => this.#choose(line));
  }

  override onAssetLoadedAllFinishHandle(): void {
    super.onAssetLoadedAllFinishHandle();
    this.tell('start');
  }

  #pray(): void {
    this.playRemoteSound(AUDIO_URL.SUC);
    // A second hold plays the sound again and changes nothing else.
    if (this.hasPrayed) return;
    this.hasPrayed = true;
    this.setShown('peeps', false);
    this.setShown('key', true);
    this.tell('sleeve');
    this.playAnimation(`who${LAST}`, 'praying');
  }

  async #choose(line: Node): Promise<void> {
    if (this.state !== 'waitTouch') return;
    const isPosing = this.now === LAST && !this.hasPrayed;
    const mark = line.child('chosen')!;
    mark.active = true;
    if (line.name !== `line${this.now}` || isPosing) {
      await this.#miss(line, isPosing);
      mark.active = false;
      return;
    }
    // Set before the first await, so a tap during the spoken line stops at the check above.
    this.state = 'checkWin';
    this.playRemoteSound(AUDIO_URL.SUC);
    // Must precede the isComplete check, which looks for an empty list.
    this.tipHelper?.delete(this.now);
    await this.tell(`${this.now}`);
    line.active = false;
    if (this.isComplete) return this.finish();
    this.setShown(`scene${this.now}`, false);
    this.setShown(`scene${++this.now}`, true);
    this.state = 'waitTouch';
  }

  #miss(line: Node, isPosing: boolean): Promise<void> {
    this.playRemoteSound(AUDIO_URL.ERROR);
    tween(line).by(0.06, { x: 10 }).by(0.06, { x: -10 }).repeat(3).start();
    // Picking line7 in the second moment gives not2_7.
    const reason = line.name.replace('line', `not${this.now}_`);
    if (isPosing && line.name === `line${LAST}`) return this.tell('pose');
    return this.tell(this.table.lines?.[reason] ? reason : `wrong${(this.misses++ % 2) + 1}`);
  }

  protected override get isComplete() {
    return this.tipHelper?.idList.length === 0;
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    if (Number(step) !== this.now) return undefined;
    const isPosing = this.now === LAST && !this.hasPrayed;
    return isPosing
      ? { thing: this.at('lady'), gesture: 'hold', done: 0 }
      : { thing: this.named(`line${step}`), gesture: 'tap' };
  }
}
