/*
 * Lets the player pick out boxes in a picture, by tap or hold, and counts them by the group number
 * in their names. The set of found boxes is the shared state: touch handling, counter, end check
 * and next hint all read it. A find that fills its group drops that group's tip, speaks its line
 * and later shows its marks. The find that reaches the total also ends the level.
 */
import { distance, type Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type { NodeName } from '../../common/scene.ts';
import { StepLevel, type StepTable } from '../../stagecraft/StepLevel.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-29533.scene.ts';

const HOLD_SECONDS = 0.8;
/** Whoever wipes over a thing as far as that has found it, too. */
const WIPE = 300;
/** As far as the edge of a thing is from its middle. */
const BESIDE = 85;
/** After the last one of a kind. */
const FINISH_SECONDS = 0.8;
/**
 * A name with Box3_ in it gives 3. Without such digits the result is NaN, which is falsy, so boxOf
 * leaves that node to the base class.
 */
const groupOf = (name: string) => Number(name.match(/Box(\d+)_/)?.[1]);

/** Things that nobody had a thousand years ago, several of each kind. */
export default class Level29533 extends StepLevel<typeof scene> {
  declare protected readonly table: StepTable & { readonly partInfo: readonly number[] };
  protected readonly found = new Set<Node>();

  get #partInfo(): readonly number[] {
    return this.table.partInfo;
  }
  get #totalNum(): number {
    return this.#partInfo.reduce((sum, count) => sum + count);
  }

  override onAssetLoadedAllFinishHandle() {
    this.setTips(this.rows);
    this.initNodeEvent(this.named('imgNode'));
    this.#updateProgressNum();
    this.tell('start');
    this.state = 'waitTouch';
  }

  protected override boxOf(box: Node): Handling<NodeName<typeof scene>> {
    if (!groupOf(box.name) || this.found.has(box)) return super.boxOf(box);
    const does = () => this.#find(box);
    return box.name.startsWith('long') ? { hold: HOLD_SECONDS, stays: true, does } : { tap: WIPE, stays: true, does };
  }

  #find(box: Node) {
    const group = groupOf(box.name);
    this.found.add(box);
    this.clearEvent(box);
    this.playRemoteSound(AUDIO_URL.SUC);
    box.child('wipe')!.active = true;
    this.#updateProgressNum();
    // The box just added counts too, so with 3 in the table the third find passes. Groups start at
    // 1 but the array at 0, hence group - 1.
    const count = [...this.found].filter(one => groupOf(one.name) === group).length;
    if (count < this.#partInfo[group - 1]!) return;
    this.tipHelper!.delete(group);
    this.after(FINISH_SECONDS, () => this.#finishGroup(group));
    const told = this.tell(`${group}`);
    // The marks begin after 0.8 seconds, so waiting 1.6 leaves them another 0.8, and the group's
    // line must have settled as well.
    if (this.isComplete) Promise.all([told, this.wait(2 * FINISH_SECONDS)]).then(() => this.finish());
  }

  #finishGroup(group: number) {
    this.playRemoteSound(AUDIO_URL.RIGHT);
    for (const mark of this.named('finishes').children)
      if (mark.name.startsWith(`finish${group}_`)) this.playFadeInAnim(mark.name as NodeName<typeof scene>);
  }

  /** Pointing at something that is really old costs a heart, but not beside what is wrong. */
  override refuse(thing: Node | undefined, at: Point) {
    if ([...this.found].some(one => isAt(at, one))) return;
    super.refuse(thing, at);
    if (!isAt(at, this.at('picture'))) return;
    const boxes = this.named('imgNode').children.flatMap(group => group.children);
    // Found boxes count here too: 84 units from a middle is spared, 85 goes on to the mistake.
    if (boxes.some(box => distance(at, box.worldPosition) < BESIDE)) return;
    this.saveDeed();
    this.mistake('');
  }

  protected override async loseAnim() {
    await this.speak('lose');
  }

  protected override get isComplete() {
    return this.found.size === this.#totalNum;
  }
  #updateProgressNum() {
    this.setText('lblProgress', `${this.found.size}/${this.#totalNum}`);
  }

  protected override async ending() {
    this.hide('lblProgress');
    await this.changeScene(() => this.show('endPage'));
    await super.ending();
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    const boxes = this.named(`item_${step}` as 'imgNode').children;
    const thing = boxes.find(box => !this.found.has(box));
    // With the first two found, the third is shown and done is 2; a full group gives undefined.
    return thing && { thing, gesture: thing.name.startsWith('long') ? 'hold' : 'tap', done: boxes.indexOf(thing) };
  }
}
