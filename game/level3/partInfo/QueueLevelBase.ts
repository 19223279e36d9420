import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { stage } from '../../../engine/stage.ts';
import { tween } from '../../../engine/tween.ts';
import type { Scene } from '../../common/scene.ts';
import { TableauLevelBase } from './TableauLevelBase.ts';

/** Where somebody stands, and how large he is there. */
const placeOf = ({ x, y, scaleX, scaleY, zIndex }: Node) => ({ x, y, scaleX, scaleY, zIndex });

/**
 * People who stand in a queue: "sk1" in front, then "sk2" … With each part the one in front goes, with his animation "leaves",
 * and the others move up, with "walks". Whoever comes to the front says so: the line "comes_1", then "comes_2" …
 */
export abstract class QueueLevelBase<S extends Scene = Scene> extends TableauLevelBase<S> {
  /** From the front backwards. */
  #places: readonly ReturnType<typeof placeOf>[] = [];
  protected readonly leavesTo: 'left' | 'right' = 'right';

  protected get people(): readonly Node[] {
    const named = Array.from({ length: 20 }, (_, i) => this.dict.get(`sk${i + 1}`));
    return named.filter(node => node !== undefined);
  }
  /** Whoever stands in front now. */
  protected get inFront(): Node {
    return this.people[this.step]!;
  }

  protected override async initSk(): Promise<void> {
    this.#places = this.people.map(placeOf);
    await super.initSk();
    this.tell('comes_1');
  }

  /** What he gets with part 3 is his slot "gets_3", and he is glad of it: "gets". */
  protected override act(id: number): Promise<void> | void {
    const figure = this.inFront.get(Skeleton)!;
    if (!figure.slots.includes(`gets_${id}`)) return;
    figure.setSlot(`gets_${id}`, 1);
    this.#act(this.inFront, 'gets');
  }

  /** After the last part nobody goes: the ending tells what becomes of them. */
  protected override checkWin(): void {
    if (this.partIds.every(id => this.completed.has(id))) super.checkWin();
    else this.nextStep();
  }

  protected override async nextStep(): Promise<void> {
    await this.#leave(this.inFront);
    super.nextStep();
    await this.#moveUp();
    this.state = 'waitTouch';
    this.tell(`comes_${this.step + 1}`);
  }

  async #leave(who: Node): Promise<void> {
    this.#act(who, 'leaves');
    const x = who.x + (this.leavesTo === 'right' ? stage.width : -stage.width);
    await tween(who).to(0.8, { x }, 'quadIn').start().done();
    who.active = false;
  }

  async #moveUp(): Promise<void> {
    const queue = this.people.slice(this.step);
    const moves = queue.map(async (who, i) => {
      const { zIndex, ...place } = this.#places[i]!;
      who.zIndex = zIndex;
      this.#act(who, 'walks');
      await tween(who).to(0.6, place, 'sineInOut').start().done();
      this.#act(who, 'animation');
    });
    await Promise.all(moves);
  }

  #act(who: Node, animation: string): void {
    const figure = who.get(Skeleton)!;
    if (figure.animations.includes(animation)) figure.play(animation, true);
  }
}

/** Each part waits for the one before it. */
export const oneByOne = (count: number): Record<number, { precondition: number[] }> =>
  Object.fromEntries(Array.from({ length: count }, (_, i) => [i + 1, { precondition: i === 0 ? [] : [i] }]));
