import { clock } from '../../../engine/clock.ts';
import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { Sprite } from '../../../engine/sprite.ts';
import type { Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { onClickEvent, touchEvent } from '../../common/LevelUtil.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import { TimedListLevelBase } from '../../stagecraft/TimedListLevelBase.ts';

/** A row of the level's table: the name of a figure, and the tip that leads to it. */
export interface Target {
  readonly name: string;
  readonly tips: string;
}

/** Two taps in a hurry find one target. */
const GUARD_SECONDS = 0.2;
const FADE_SECONDS = 0.4;

/**
 * A picture full of things to find. What is found lights up. A miss costs nothing. One target is hidden: a box of the
 * level uncovers it by `reveal`.
 */
export abstract class FindTargetsLevelBase<S extends Scene = Scene> extends TimedListLevelBase<S> {
  override touchMoveOffset = 10;
  /** A tap where two targets overlap finds both. */
  protected readonly findsAll: boolean = false;
  findCount = 0;
  /** Taps count from this moment on. */
  #nextTap = 0;

  /** Something that happens by a find: a hidden target can be uncovered now. */
  protected found(_name: NodeName<S>): void {}

  protected get tipsConfig(): readonly Target[] {
    return this.table.targets as readonly Target[];
  }

  override onAssetLoadedAllFinishHandle(): void {
    this.updatePeopleCount();
    for (const { name } of this.tipsConfig) this.named(`${name}Dull`).get(Sprite)!.grey = true;
    const picture = this.named('touchArea');
    onClickEvent(picture, touch => this.#tap(touch));
    touchEvent(picture, { mFunc: touch => this.onTouchMove(touch) });
    this.initNodeEvent(this.named('imgNode'));
    const markers = this.named('clue_tips').children;
    this.setRingedTips(this.tipsConfig.map(({ tips }, i) => [markers[i]!, tips]));
    this.state = 'waitTouch';
    this.startTimer();
  }

  protected override initNewTips(): void {}

  protected updatePeopleCount(): void {
    this.named('lblCount').get(Label)!.text = `${this.findCount}/${this.tipsConfig.length}`;
  }

  #tap({ startAt, fingers }: Touch): void {
    if (fingers > 1 || clock.now() < this.#nextTap || !this.takesTouches) return;
    this.playClickSound();
    const areas = this.named('clickArea').children.filter(area => area.active && area.valid && isAt(startAt, area));
    for (const area of this.findsAll ? areas : areas.slice(-1)) this.find(area); // the last one lies on top
  }

  /** The target lights up, and cannot be found again. */
  protected find(area: Node): void {
    const name = area.name.replace('Area', '') as NodeName<S>;
    this.#nextTap = clock.now() + GUARD_SECONDS * 1000;
    this.findCount++;
    this.updatePeopleCount();
    this.tipHelper!.delete(this.tipsConfig.findIndex(target => target.name === name));
    this.playRemoteSound(AUDIO_URL.SUC);
    area.destroy();
    const figure = this.at(name);
    const { scaleX, scaleY } = figure;
    tween(figure)
      .to(FADE_SECONDS / 2, { opacity: 255, scaleX: scaleX * 1.12, scaleY: scaleY * 1.12 })
      .to(FADE_SECONDS / 2, { scaleX, scaleY })
      .call(() => this.checkWin())
      .start();
    this.found(name);
  }

  /** What was hidden can be tapped like the others. */
  protected reveal(name: NodeName<S>): void {
    for (const part of ['Dull', 'Area']) this.named(`${name}${part}`).active = true;
  }

  protected override checkWin(): void {
    if (this.findCount === this.tipsConfig.length && this.state !== 'over') this.suc();
  }
}
