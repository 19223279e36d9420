import type { Node } from '../../../engine/node.ts';
import type scene from './Level-29829.scene.ts';
import { SteppingLevelBase } from './SteppingLevelBase.ts';

const BIKE = 10;
const laid = (id: number) => ({ id, onto: 'mainSk' }) as const;

/** Each gift comes to lie a little nearer to her home than she is. */
export default class Level29829 extends SteppingLevelBase<typeof scene> {
  protected readonly spots = [
    { x: -130, y: -400 },
    { x: 20, y: -380 },
    { x: 170, y: -340 },
    { x: 270, y: -260 },
    { x: 130, y: -210 },
    { x: -20, y: -190 },
    { x: -160, y: -140 },
    { x: -60, y: -70 },
    { x: 70, y: -30 },
    { x: 150, y: 0 },
  ];
  protected override readonly boxes = {
    lollipopBox: laid(1),
    teaBox: laid(2),
    comicBox: laid(3),
    catBox: laid(4),
    kiteBox: laid(5),
    chickenBox: laid(6),
    gameBox: laid(7),
    balloonBox: laid(8),
    bearBox: laid(9),
    bikeBox: laid(BIKE),
    bushBox: { swipe: 'up', brings: ['balloonBox'] },
    cartonBox: { swipe: 'up', brings: ['gameBox'] },
    driverBox: { onto: 'crateBox', hides: ['crateBox'], brings: ['bearBox'] },
  } as const;

  protected override async initSk() {
    await this.uncover();
    await this.tell('start', 'start2');
    this.state = 'waitTouch';
  }

  /** A leaf stays where it was dropped. */
  protected override back(thing: Node) {
    if (thing.name === 'leafBox') this.leaveThere(thing);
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
