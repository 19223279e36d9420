import type scene from './Level-27684.scene.ts';
import { TurnsLevelBase } from './TurnsLevelBase.ts';

/** Ten dummies and ten people who come late. Seven dummies have to look like theirs first. */
export default class Level27684 extends TurnsLevelBase<typeof scene> {
  protected readonly places = [
    'red',
    'orange',
    'yellow',
    'green',
    'sky',
    'navy',
    'purple',
    'pink',
    'white',
    'brown',
  ] as const;
  protected override readonly tapsPlaces = false;
  /** Whose dummy is ready before she comes has nothing to complain of. */
  protected override get question() {
    const { id, test } = this.turn;
    const isReady = test !== undefined && this.completed.has(test) && this.table.lines?.[`done${id}`];
    return isReady ? (`done${id}` as 'ask1') : super.question;
  }
  /** Once her dummy is ready she stops complaining of it. */
  protected override async sayStep(id: number): Promise<void> {
    await super.sayStep(id);
    const isHers = id === this.turn.test && !this.completed.has(this.turn.id);
    if (isHers && this.question !== super.question) this.tell(this.question);
  }
  protected override enter() {
    return this.comesIn(this.comer, 'left', 0.8);
  }
  protected override readonly boxes = {
    hatBox: { id: 14, tap: 30 },
    flowerBox: { id: 15, onto: 'sky' },
    catBox: { id: 16, onto: 'navy' },
    robeBox: { id: 17, doubleTap: 'robe' },
    whiskBox: { id: 18, onto: 'pink' },
    poseBox: { id: 19, swipe: 'up' },
    birdBox: { id: 20, onto: 'brown' },
  } as const;
}
