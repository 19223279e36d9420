import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import type scene from './Level-30640.scene.ts';
import { dress } from './secrets.ts';
import { UnderGlassLevelBase } from './UnderGlassLevelBase.ts';

/** The second one of the last pair. */
const CAKE = '721';
/** Hands from between the feet: his who offers it, towards the other one, and the right one of whoever takes it. */
const [OFFERED, TAKEN] = [
  { x: 140, y: 300 },
  { x: 92, y: 205 },
] as const;
const OFFER_SECONDS = 0.5;
const PASS_SECONDS = 0.6;

/** Twins on a diet. The last cake goes from one to the other before everybody's eyes. */
export default class Level30640 extends UnderGlassLevelBase<typeof scene> {
  protected override async find(id: string): Promise<void> {
    if (id === CAKE && !this.known.includes(id)) await this.#passCake();
    await super.find(id);
  }

  async #passCake(): Promise<void> {
    this.state = 'checkWin';
    const [from, to] = [this.front('person1'), this.front('person2')];
    const giver = from.get(Skeleton)!;
    const before = giver.current?.name ?? 'animation';
    const at = (who: Node, hand: Point) => this.at('cake').parent!.toLocal(who.toWorld(hand));
    dress(this.behind('person2'), { hides: ['it'] }); // there is only one cake
    giver.play('gives');
    this.at('cake').position = at(from, { ...OFFERED, x: OFFERED.x * Math.sign(to.x - from.x) });
    this.show('cake');
    await this.wait(OFFER_SECONDS);
    await this.glide('cake', at(to, TAKEN), PASS_SECONDS);
    this.hide('cake');
    giver.play(before);
    this.state = 'waitTouch';
  }
}
