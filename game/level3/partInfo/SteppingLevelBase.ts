import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

/** From one stone to the next. */
const STEP_SECONDS = 0.8;

/**
 * Somebody needs a way to get away. Whatever is given to her becomes the next stepping stone, wherever it came from. She
 * has an animation "walks".
 */
export abstract class SteppingLevelBase<S extends Scene = Scene> extends PartInfoLevelBase<S> {
  protected readonly walker: NodeName<S> = 'mainSk' as NodeName<S>;
  /** Where the things come to lie, one after the other, in the group of their pictures. */
  protected abstract readonly spots: readonly Point[];

  /** The thing of a part or a trap lies there, and she steps onto it while she speaks. */
  protected override async partAnim(id: number): Promise<void> {
    const said = this.tell(`${id}`);
    await this.stepsOnto(id);
    await said;
    if (this.partIds.includes(id)) this.checkWin();
    else await this.spring(id);
  }

  /** The thing lies where the next step goes. */
  protected lay(id: number): Node {
    return Object.assign(this.resultOf(id)!, this.spots[this.curStep]);
  }

  protected async stepsOnto(id: number): Promise<void> {
    const stone = this.lay(id);
    this.nextStep();
    const walker = this.at(this.walker);
    await this.walks(walker.parent!.toLocal(stone.parent!.toWorld(stone.position)));
  }

  protected async walks(to: Point, seconds = STEP_SECONDS): Promise<void> {
    const figure = this.figure(this.walker);
    figure.play('walks', true);
    await tween(this.at(this.walker)).to(seconds, { x: to.x, y: to.y }).start().done();
    figure.play('animation', true);
  }
}
