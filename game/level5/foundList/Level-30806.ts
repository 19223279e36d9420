import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { onClickEvent } from '../../common/LevelUtil.ts';
import { flyToList } from '../../stagecraft/foundCards.ts';
import { TimedListLevelBase } from '../../stagecraft/TimedListLevelBase.ts';
import type scene from './Level-30806.scene.ts';

type S = typeof scene;

const MARK_SECONDS = 0.2;

/**
 * A picture full of things, some of which are wanted. What is found is marked, and its card flies into the list below.
 * "spot3" holds the places where number 3 can be tapped, "rc3" its marks, "card3" is its card, and the line "3" is said.
 */
export default class Level30806 extends TimedListLevelBase<S> {
  override readonly showsHow = false;
  findCount = 0;

  protected override async winAnim() {
    await this.wait(2);
    await this.speak('win');
    this.show('boxes');
    this.playAnimation('husband', 'shops');
    this.playAnimation('wife', 'faints');
    await this.speak('win_2');
    this.playAnimation('husband', 'listens');
    this.playAnimation('wife', 'threatens');
    await this.speak('win_3', 'win_4');
    await this.wait(1);
    this.playRight();
  }

  override onAssetLoadedAllFinishHandle(): void {
    for (const { id } of this.rows) {
      for (const place of this.named(`spot${id}`).children) onClickEvent(place, () => this.#tap(id, place));
    }
    this.refreshCount();
    this.state = 'waitTouch';
    this.tell('start', 'start_2');
  }

  #tap(id: number, place: Node): void {
    this.playClickSound();
    if (this.takesTouches && !this.ongoing.has('flies')) this.find(id, place);
  }

  /** Found at one of its places, a thing is found at all of them. */
  protected async find(id: number, place: Node): Promise<void> {
    this.ongoing.add('flies');
    this.named(`spot${id}`).active = false;
    this.playRemoteSound(AUDIO_URL.SUC);
    const slot = this.named('content').children[this.findCount++]!;
    this.refreshCount();
    this.tell(`${id}`);
    const marks = this.named(`rc${id}`);
    tween(marks).to(MARK_SECONDS, { opacity: 255 }).start();
    await flyToList(this.named(`card${id}`), place.worldPosition, slot);
    this.ongoing.delete('flies');
    this.checkWin();
  }

  protected override refreshCount(): void {
    this.setText('lblCount', `${this.findCount}/${this.rows.length}`);
  }

  protected override get isComplete(): boolean {
    return this.findCount === this.rows.length;
  }
}
