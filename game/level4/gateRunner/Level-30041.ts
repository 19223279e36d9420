import type { Node } from '../../../engine/node.ts';
import { copy } from '../../../engine/prefab.ts';
import { tween } from '../../../engine/tween.ts';
import { convertPosition } from '../../common/LevelUtil.ts';
import { GateRunnerLevelBase } from './GateRunnerLevelBase.ts';
import type { Taken } from './run.ts';

const FLIGHT_SECONDS = 0.25;
const CARD_SECONDS = 0.5;
/** The right thing is told by the second face of a wall. */
const FACES = { 1: 2, 2: 1 } as const;

/** A man beside the road shows how he would like what she stands under. What she takes is shown to everybody. */
export default class Level30041 extends GateRunnerLevelBase {
  protected face = '';

  override onLevelUpdate(seconds: number): void {
    super.onLevelUpdate(seconds);
    if (!this.named('map2').active || !this.takesTouches) return;
    const under = this.named('wall').active ? this.taken() : 3;
    this.#look(under === 1 || under === 2 ? `${this.curStep}_${FACES[under]}` : 'animation');
  }
  #look(face: string): void {
    if (face === this.face) return;
    this.face = face;
    this.playAnimation('man', face);
  }

  /** Only a right thing makes more of her, and not before he has said so. */
  protected override updateRoleState(): void {
    if (this.state === 'init') super.updateRoleState();
  }
  protected override async updateWall(): Promise<void> {
    this.playAnimation('runner0', 'runs');
    await super.updateWall();
  }

  protected override async touchWall(taken: Taken): Promise<void> {
    this.state = 'checkWin';
    if (taken === 0) this.#look('beaten');
    if (taken === 1 || taken === 2) await this.#showCard(this.item(taken));
    this.stand(0);
    this.playAnimation('runner0', 'sulks');
    await super.touchWall(taken);
  }
  protected override async judge(taken: Taken, line: string): Promise<boolean> {
    const goesOn = await super.judge(taken, line);
    if (this.isRight(taken)) {
      super.updateRoleState();
      this.playAnimation('runner0', 'runs');
      await this.tell(`rise_${this._curLevel}`);
    }
    return goesOn;
  }

  async #showCard(item: Node): Promise<void> {
    const layer = this.named('showItemLayer');
    const place = convertPosition(layer, item);
    const card = layer.add(copy(item), place);
    await tween(card).to(FLIGHT_SECONDS, { x: 0 }).wait(CARD_SECONDS).start().done();
    card.destroy();
  }
}
