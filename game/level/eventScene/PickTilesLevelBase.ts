import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { TAP_REACH } from '../../stagecraft/gestures.ts';
import type { StepRow } from '../../stagecraft/StepLevel.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

/** A tile, and the question that it answers. */
export interface TileRow extends StepRow {
  readonly round: number;
  /** The tiles that lie there with it. */
  readonly page: number;
}

const GO_SECONDS = 0.25;
/** From the end of a question on. */
const THINK_SECONDS = 0.8;
const SHAKE_SECONDS = 0.07;
const TILE = /^tile(\d+)$/;

/**
 * Question 2, the line "ask2", is heard once, and again with the button "shuo". When all tiles that it means are tapped, "done2"
 * is said. Any other tile costs a heart, and "miss2" says why. With the line "page2" other tiles come.
 */
export class PickTilesLevelBase<S extends Scene = Scene> extends RegisterEventLevelBase<S> {
  protected override readonly talkLocks: boolean = false;
  protected override get offer(): string {
    return '点击复活按钮复活并恢复全部次数';
  }

  /** The first tile that is still missed. Tiles stand in the order of the questions. */
  get #next(): TileRow | undefined {
    return (this.rows as readonly TileRow[]).find(({ id }) => !this.completed.has(Number(id)));
  }
  protected get round(): number {
    return this.#next?.round ?? 0;
  }
  #ask(): void {
    if (!this.isSpeaking) this.tell(`ask${this.round}`);
  }

  /** Nothing can be picked before a new question has been heard. */
  async #pose(): Promise<void> {
    await this.tell(`ask${this.round}`);
    await this.wait(THINK_SECONDS);
  }

  protected override async opening(): Promise<void> {
    await super.opening();
    await this.tell('page1');
    await this.#pose();
  }
  protected override resume(): void {
    super.resume();
    this.#ask();
  }

  #isMeant(tile: TipId): boolean {
    return (this.row(tile) as TileRow | undefined)?.round === this.round;
  }

  protected override boxOf(node: Node): Handling<NodeName<S>> {
    if (node.name === 'shuo') return { tap: TAP_REACH, stays: true, does: () => this.#ask() };
    const id = Number(TILE.exec(node.name)?.[1]);
    if (!id) return super.boxOf(node);
    if (this.#isMeant(id)) return { id, tap: TAP_REACH, stays: true, does: () => this.#take(node) };
    return { tap: TAP_REACH, stays: true, does: () => this.#refuse(node) };
  }

  /** No mark: it would hide the tiles beside it. */
  #take(tile: Node): void {
    this.playRemoteSound(AUDIO_URL.SUC);
    tween(tile)
      .to(GO_SECONDS, { scaleX: 0, scaleY: 0 }, 'backIn')
      .call(() => {
        tile.active = false;
      })
      .start();
  }

  #refuse(tile: Node): Promise<void> {
    this.saveDeed();
    this.verdict(false, tile);
    tween(tile)
      .to(SHAKE_SECONDS, { angle: 8 })
      .to(SHAKE_SECONDS, { angle: -8 })
      .to(SHAKE_SECONDS, { angle: 0 })
      .start();
    return this.missed(`miss${this.round}`, this.rows.find(({ id }) => this.#isMeant(id))!.id);
  }

  protected override async takeStep(id: number): Promise<void> {
    const { round, page } = this.row(id) as TileRow;
    await super.takeStep(id);
    if (this.state !== 'waitTouch' || this.round === round) return;
    this.state = 'checkWin';
    await this.tell(`done${round}`);
    const next = this.#next!.page;
    if (next !== page) {
      this.setShown(`page${page}`, false);
      this.setShown(`page${next}`, true);
      await this.tell(`page${next}`);
    }
    await this.#pose();
    this.state = 'waitTouch';
  }

  /** Only for the question that is asked. */
  protected override wayTo(step: TipId): WayTo | undefined {
    return this.#isMeant(step) ? super.wayTo(step) : undefined;
  }
}
