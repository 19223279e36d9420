import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

/**
 * People come forward one by one: "sk1", then "sk2" … Whoever is in front says what he wants,
 * with the line "comes_1", "comes_2" … When a part is done he goes, with his animation
 * "leaves", and the others move up. What he was given in part 3 is his slot "gets_3".
 */
export abstract class ReceptionLevelBase<S extends Scene = Scene> extends PartInfoLevelBase<S> {
  protected get waiting(): readonly Node[] {
    const all = Array.from({ length: 20 }, (_, i) => this.dict.get(`sk${i + 1}`));
    return all.filter(node => node !== undefined).slice(this.curStep);
  }
  protected override get served(): Node | undefined {
    return this.waiting[0];
  }

  protected override async initSk(): Promise<void> {
    await super.initSk();
    this.tell('comes_1');
  }

  protected override act(id: number): Promise<void> | void {
    const [inFront] = this.waiting;
    inFront!.moveTo(this.scenery);
    const figure = inFront!.get(Skeleton)!;
    if (!figure.slots.includes(`gets_${id}`)) return;
    figure.setSlot(`gets_${id}`, 1);
    this.#play(inFront!, 'gets');
  }

  /** After the last part nobody goes: the ending tells what becomes of him. */
  protected override checkWin(): void {
    if (this.partIds.every(id => this.completed.has(id))) super.checkWin();
    else this.nextStep();
  }

  protected override async nextStep(): Promise<void> {
    const [inFront, ...others] = this.waiting;
    const places = this.waiting.map(({ x, y, scaleX, scaleY, zIndex }) => ({ x, y, scaleX, scaleY, zIndex }));
    await this.dismiss(inFront!.name as NodeName<S>);
    super.nextStep();
    await Promise.all(others.map((who, i) => this.#moveUp(who, places[i]!)));
    this.state = 'waitTouch';
    this.tell(`comes_${this.curStep + 1}`);
  }

  /** How whoever was in front leaves: before the things on the wall. */
  protected dismiss(who: NodeName<S>): Promise<void> {
    this.at(who).moveTo(this.scenery);
    return this.goesOut(who, 'right', 0.8);
  }

  async #moveUp(
    who: Node,
    { zIndex, ...place }: Pick<Node, 'x' | 'y' | 'scaleX' | 'scaleY' | 'zIndex'>,
  ): Promise<void> {
    who.zIndex = zIndex;
    this.#play(who, 'walks');
    await tween(who).to(0.6, place, 'sineInOut').start().done();
    this.#play(who, 'animation');
  }

  #play(who: Node, animation: string): void {
    const figure = who.get(Skeleton)!;
    if (figure.animations.includes(animation)) figure.play(animation, true);
  }
}
