import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { type Handling, type Use, usesOf } from '../../stagecraft/uses.ts';
import { PartInfoLevelBase, trap } from './PartInfoLevelBase.ts';

/** From one stone to the next. */
export const STEP_SECONDS = 0.8;
const CHOP_SECONDS = 1.2;
const CHOP_BRIDGE_SECONDS = 1.5;
const FALL_SECONDS = 1.5;

/** The pieces of a bridge up the screen. */
export const BRIDGE: readonly Point[] = Array.from({ length: 12 }, (_, i) => ({
  x: i % 2 ? 16 : -16,
  y: -350 + i * 30,
}));

/** Not for her: it brings a fish out of the river, on either side. */
export const bread = (id: number) => {
  const lures = { brings: ['fishSk', 'fishBox'] } as const;
  return { uses: [trap(id), { onto: 'water', ...lures }, { onto: 'farWater', ...lures }] } as const;
};

/**
 * Somebody needs a way to get away. Whatever is given to her becomes the next stepping stone, wherever it came from. She
 * has an animation "walks". On the way over a river, to "farRef", whoever makes a mistake falls.
 */
export abstract class SteppingLevelBase<S extends Scene = Scene> extends PartInfoLevelBase<S> {
  protected readonly walker: NodeName<S> = 'mainSk' as NodeName<S>;
  /** Where the things come to lie, one after the other, in the group of their pictures. */
  protected abstract readonly spots: readonly Point[];

  /** The way goes on from him, however far he has come: what is brought to him is laid, too. */
  protected override boxOf(thing: Node): Handling<NodeName<S>> {
    const box = super.boxOf(thing);
    const isForTheWay = (use: Use<NodeName<S>>) => (use.onto as string) === 'mainNode' && !use.unchecked;
    return {
      ...box,
      uses: usesOf(box).flatMap(use => (isForTheWay(use) ? [use, { ...use, onto: this.walker }] : use)),
    };
  }

  /** The thing of a part or a trap lies there, and she steps onto it while she speaks. */
  protected override async partAnim(id: number): Promise<void> {
    const step = async () => {
      const said = this.tell(`${id}`);
      await this.stepsOnto(id);
      await said;
    };
    if (!this.partIds.includes(id)) return this.spring(id, step);
    await step();
    this.checkWin();
  }

  /** The thing lies where the next step goes. */
  protected lay(id: number): Node {
    return Object.assign(this.resultOf(id)!, this.spots[this.curStep]);
  }

  protected async stepsOnto(id: number): Promise<void> {
    if (!this.resultOf(id)) return;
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

  /** For the axe, once the first part, a snake, is off it. */
  protected tree() {
    return {
      onto: 'treeNode',
      stays: true,
      when: () => this.completed.has(1) && this.named('tree').active,
      makes: ['treePlankBox'],
      does: () => this.fells('tree' as NodeName<S>),
    } as const;
  }

  /** For the axe, too, though he needs it. */
  protected bridge(id: number) {
    return { ...trap(id), does: () => this.fells('bridge' as NodeName<S>, CHOP_BRIDGE_SECONDS) } as const;
  }

  /** The axe strikes there, and what it leaves can be laid. */
  protected async fells(what: NodeName<S>, seconds = CHOP_SECONDS): Promise<void> {
    const [axe, strikes] = ['axeBox', 'axeSk'] as NodeName<S>[];
    this.hide(axe!);
    this.at(strikes!).position = this.at(what).position;
    this.show(strikes!);
    await this.wait(seconds);
    this.hide(strikes!, what);
    this.putBack(axe!);
  }

  protected override async loseAnim(trap?: number): Promise<void> {
    if (!this.dict.has('farRef')) return super.loseAnim(trap);
    if (this.curStep === 0) return; // he still stands on the bank
    const [drowning, inWater] = ['drowSk', 'inWater'] as NodeName<S>[];
    this.copyLook(this.walker, drowning!);
    const { x, y } = this.at(this.walker);
    this.at(inWater!).position = { x, y: y + 55 }; // the first stone lies half on the bank
    this.hide(this.walker);
    const sunk = this.resultOf(trap!);
    if (sunk) sunk.active = false;
    this.show(inWater!);
    await this.wait(FALL_SECONDS);
  }

  protected override async winAnim(): Promise<void> {
    const bank = this.dict.get('farRef');
    if (!bank) return super.winAnim();
    await this.tell('win');
    await this.walks(bank.position, 1);
    await this.tell('win2', 'win3', 'win4');
    this.suc();
  }
}
