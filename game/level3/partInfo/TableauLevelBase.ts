import type { Point } from '../../../engine/geometry.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { actMeanwhile } from '../../stagecraft/cues.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

/** A thing for whom all the others are, too. */
export const given = (id: number) => ({ id, onto: 'mainNode' }) as const;

type Walk<Name> = readonly [who: Name, to: Partial<Point>, seconds?: number];

/**
 * Parts that the scene tells by itself: only its boxes need code. The lines "start", "start2" … open it, "win", "win2" …
 * close it, and after the line of a trap comes "lose". With line 3 "before_3" goes and "after_3" comes, and whoever has an
 * animation "at_3" does that from then on, or "once_3" once. While part 3 happens, "while_3" is there and whoever has an
 * animation "while_3", or "while" for all parts, plays it, until its last line; with the second one, "3_2", comes the animation "next".
 */
export abstract class TableauLevelBase<S extends Scene = Scene> extends PartInfoLevelBase<S> {
  /** Who goes somewhere while a line is said. */
  protected readonly goes: { readonly [line: string]: readonly Walk<NodeName<S>>[] } = {};

  protected override async initSk(): Promise<void> {
    await this.uncover();
    await this.tell('start', 'start2', 'start3');
    this.state = 'waitTouch';
  }

  /** What takes time before the line of a part. */
  protected override act(_id: number): Promise<void> | void {}

  protected override async partAnim(id: number): Promise<void> {
    const isPart = this.partIds.includes(id);
    if (isPart && this.talksOn) return super.partAnim(id);
    if (!isPart) this.state = 'over';
    const calmDown = actMeanwhile(this.dict, `while_${id}`, 'while');
    await this.act(id);
    await this.tell(`${id}`);
    if (!isPart) return this.spring(id);
    await this.wait(this.pauseSeconds);
    const goOn = actMeanwhile(this.dict, 'next');
    await this.tell(`${id}_2`, `${id}_3`); // whoever speaks of it still sees it
    goOn();
    calmDown();
    this.checkWin();
  }

  protected override async winAnim(): Promise<void> {
    await this.tell('win', 'win2', 'win3', 'win4');
    this.suc();
  }

  protected override async loseAnim(_trap: number): Promise<void> {
    this.state = 'over';
    this.setShown('loseNode', true);
    await this.tell('lose', 'lose2');
  }

  /** The way back restores everybody. */
  protected override calmDown(): void {}

  #follow(line: string): void {
    for (const [who, to, seconds = 1] of this.goes[line] ?? []) this.glide(who, to, seconds);
  }
  protected override showTalk(bubble: NodeName<S>, text: string, sound: string, hold?: number): Promise<void> {
    this.#follow(sound);
    return super.showTalk(bubble, text, sound, hold);
  }
  protected override showMsg(text: string, sound: string, hold?: number): Promise<void> {
    this.#follow(sound);
    return super.showMsg(text, sound, hold);
  }
}
