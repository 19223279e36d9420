import type { Node } from '../../../engine/node.ts';
import type { Touch } from '../../../engine/touch.ts';
import { GestureStoryLevelBase } from './GestureStoryLevelBase.ts';
import type scene from './Level-25541.scene.ts';

const BABIES = 14;
/** How high one of them is. */
const BABY = 80;
const PLACES = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13] as const;

/** The topmost baby goes anywhere that is free. The last one finds no place but the teacher. */
export default class Level25541 extends GestureStoryLevelBase<typeof scene> {
  protected override readonly boxes = {
    moveBaby: {
      /** Back on the pile, it is a part of it again. */
      putBack: () => this.state === 'waitTouch' && this.updateBabyTouchArea(),
      uses: [
        ...PLACES.map(place => ({ onto: `area${place}`, id: place, returns: true, sound: 'e1' }) as const),
        { onto: 'nan', id: BABIES, after: PLACES, sound: 'e1' },
        { onto: 'gu', says: 'loud', returns: true, sound: 'e2' },
        { onto: 'zhong', says: 'loud', returns: true, sound: 'e2' },
      ],
    },
  } as const;

  protected override async startGame(): Promise<void> {
    this.updateBabyTouchArea();
    await super.startGame();
  }

  /** Whoever has been laid down is missing from the pile at once. */
  protected override using(...deed: Parameters<GestureStoryLevelBase<typeof scene>['using']>): void {
    super.using(...deed);
    if (this.completed.size < BABIES) this.updateBabyTouchArea();
  }

  /** The pile sinks by one, and the next baby lies on top. */
  protected updateBabyTouchArea(): void {
    const { height, spacing } = this.table.pile as { height: number; spacing: number };
    const left = BABIES - this.completed.size;
    for (let i = 1; i <= BABIES; i++) this.setShown(`baby${i}`, i < left);
    this.#cover((left - 1) * (height + spacing));
  }

  /** Wherever the pile is touched, the topmost one comes along. */
  #cover(below: number): void {
    const [baby, list] = [this.at('moveBaby'), this.at('babyList')];
    baby.height = BABY + below;
    this.at('top').y = below / 2;
    baby.position = { x: list.x, y: list.y + below / 2 };
    this.rememberHome(baby);
  }

  protected override addTouchEvent(thing: Node): void {
    super.addTouchEvent(thing);
    thing.on('touchStart', (touch: Touch) => this.state === 'waitTouch' && this.#lift(thing, touch), this);
  }
  #lift(thing: Node, touch: Touch): void {
    if (thing.height === BABY) return;
    const { x, y } = thing;
    thing.position = { x, y: y + this.at('top').y };
    thing.height = BABY;
    this.at('top').y = 0;
    this.rememberHome(thing);
    thing.position = thing.parent!.toLocal(touch.at);
  }
}
