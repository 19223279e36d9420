import type { Point } from '../../../engine/geometry.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import type { Use } from '../../stagecraft/uses.ts';
import { SteppingLevelBase } from './SteppingLevelBase.ts';

const CHOP_SECONDS = 1.2;
const AXE = 12;
const BREAD = 13;

/**
 * Somebody has to get over a river, up the screen, and whatever is laid into "mainNode" is the next piece of his bridge. The axe
 * fells things that become pieces, the bread brings up a fish; on the bridge both are traps. He runs to "farRef" in the end.
 */
export abstract class BridgeLevelBase<S extends Scene = Scene> extends SteppingLevelBase<S> {
  protected readonly spots: readonly Point[] = Array.from({ length: 12 }, (_, i) => ({
    x: i % 2 ? 16 : -16,
    y: -350 + i * 30,
  }));

  protected readonly laid = (id: number): Use<NodeName<S>> => ({ id, onto: 'mainNode' as NodeName<S> });
  /** Last among the uses of the axe or the bread. */
  protected readonly trap = (id: typeof AXE | typeof BREAD): Use<NodeName<S>> => ({
    ...this.laid(id),
    unchecked: true,
  });

  protected override async initSk(): Promise<void> {
    await this.uncover();
    await this.tell('start');
    await this.tell('start2');
    this.state = 'waitTouch';
  }

  /** What he says himself comes out where he is. */
  protected override async tell(...names: string[]): Promise<void> {
    const [first] = names;
    const isHis = first !== undefined && this.table.lines?.[first]?.by === 'talk1';
    if (isHis) await this.speakAt(this.at(this.walker), 'talk1' as NodeName<S>, first);
    else await super.tell(...names);
  }

  /** The axe strikes there, and what it leaves can be laid. */
  protected async fells(what: NodeName<S>): Promise<void> {
    this.hide('axeBox' as NodeName<S>);
    this.at('axeSk' as NodeName<S>).position = this.at(what).position;
    this.show('axeSk' as NodeName<S>);
    await this.wait(CHOP_SECONDS);
    this.hide('axeSk' as NodeName<S>);
    this.hide(what);
    this.putBack('axeBox' as NodeName<S>);
  }

  protected override async partAnim(id: number): Promise<void> {
    if (id !== AXE) return super.partAnim(id);
    this.hide('normalBridge' as NodeName<S>);
    await this.tell(`${id}`);
    await this.spring(id);
  }

  protected override async loseAnim(_trap: number): Promise<void> {
    this.state = 'over';
    if (this.curStep === 0) return; // he still stands on the bank
    const walker = this.at(this.walker);
    this.figure(this.walker).play('falls');
    await this.glide(this.walker, { y: walker.y - 50 }, 0.5);
  }

  protected override async winAnim(): Promise<void> {
    await this.tell('win');
    await this.walks(this.at('farRef' as NodeName<S>).position, 1);
    for (const line of ['win2', 'win3', 'win4']) await this.tell(line);
    this.suc();
  }
}
