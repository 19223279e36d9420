import type { Node } from '../../../engine/node.ts';
import { touchPlace } from '../../stagecraft/reach.ts';
import { seeAtWork } from '../../stagecraft/toolWork.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-29829.scene.ts';
import { SteppingLevelBase } from './SteppingLevelBase.ts';

const [CAT, BIKE] = [4, 10];
const laid = (id: number) => ({ id, onto: 'mainSk' }) as const;

/** Each gift comes to lie a little nearer to her home than she is. */
export default class Level29829 extends SteppingLevelBase<typeof scene> {
  protected readonly spots = [
    { x: -130, y: -400 },
    { x: 20, y: -380 },
    { x: 170, y: -340 },
    { x: 240, y: -260 },
    { x: 130, y: -210 },
    { x: -20, y: -190 },
    { x: -160, y: -140 },
    { x: -35, y: -65 },
    { x: 70, y: -30 },
    { x: 150, y: 0 },
  ];
  protected override readonly boxes = {
    lollipopBox: laid(1),
    teaBox: laid(2),
    comicBox: laid(3),
    catBox: laid(CAT),
    kiteBox: laid(5),
    chickenBox: laid(6),
    gameBox: laid(7),
    balloonBox: laid(8),
    bearBox: laid(9),
    bikeBox: laid(BIKE),
    bushBox: { swipe: 'up', brings: ['balloonBox'] },
    cartonBox: { swipe: 'up', brings: ['gameBox'] },
    driverBox: { onto: 'crateBox', makes: ['bearBox'], does: () => this.#unscrew() },
  } as const;

  protected override async initSk() {
    await this.uncover();
    await this.tell('start', 'start2');
    this.state = 'waitTouch';
  }

  async #unscrew(): Promise<void> {
    await seeAtWork(this.at('driverBox'), this.at('crateBox'), 'rub', { seconds: 1, scale: 1 });
    this.hide('crateBox');
  }

  /** The cat sits under a leaf. */
  protected override wayTo(step: TipId): WayTo | undefined {
    const isCovered = Number(step) === CAT && !this.completed.has(CAT) && !touchPlace(this.at('catBox'));
    return isCovered ? { thing: this.at('leafBox'), gesture: 'any', before: 1 } : super.wayTo(step);
  }

  /** A leaf stays where it was dropped, but not on somebody's face. */
  protected override back(thing: Node) {
    const isOnSomebody = (['mainSk', 'motherSk'] as const).some(who => this.at(who).holds(thing.worldMiddle));
    if (thing.name === 'leafBox' && !isOnSomebody) this.leaveThere(thing);
    else super.back(thing);
  }

  /** The gifts stay along the road; the bicycle takes her away from it. */
  protected override async stepsOnto(id: number) {
    if (id === BIKE) this.resultOf(id)!.active = false;
    else await super.stepsOnto(id);
  }

  protected override async loseAnim(_trap: number) {
    this.state = 'over';
    this.playAnimation('mainSk', 'rides');
    await this.glide('mainSk', { x: -600 }, 1.4);
  }

  protected override async winAnim() {
    await this.walks({ x: 150, y: 10 });
    this.hide('mainSk');
    await this.wait(1);
    await this.tell('win', 'win2', 'win3');
    this.suc();
  }
}
