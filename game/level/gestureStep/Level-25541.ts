import type { Node } from '../../../engine/node.ts';
import type { Touch } from '../../../engine/touch.ts';
import type { StepTable } from '../../stagecraft/StepLevel.ts';
import { GestureStoryLevelBase } from './GestureStoryLevelBase.ts';
import type scene from './Level-25541.scene.ts';

const BABIES = 14;
/** How high one of them is. */
const BABY = 80;
/** The places in the order in which the babies want them, from the topmost one down. */
const PLACES = [3, 1, 2, 7, 9, 4, 6, 8, 5, 10, 11, 12, 13] as const;

/** The topmost baby sleeps in one place only, and it is told what he likes. The last one finds none but the teacher. */
export default class Level25541 extends GestureStoryLevelBase<typeof scene> {
  declare protected readonly table: StepTable & {
    readonly pile: { readonly height: number; readonly spacing: number };
  };
  protected override readonly boxes = {
    moveBaby: {
      /** Back on the pile, it is a part of it again. */
      putBack: () => this.state === 'waitTouch' && this.updateBabyTouchArea(),
      uses: [
        ...PLACES.map(
          (place, i) =>
            ({ onto: `area${place}`, id: place, after: PLACES.slice(0, i), returns: true, sound: 'e1' }) as const,
        ),
        { onto: 'nan', says: 'busy', when: () => this.completed.size < PLACES.length, returns: true },
        { onto: 'nan', id: BABIES, after: PLACES, sound: 'e1' },
        { onto: 'gu', says: 'loud', returns: true, sound: 'e2' },
        { onto: 'zhong', says: 'loud', returns: true, sound: 'e2' },
      ],
    },
  } as const;

  /** What a baby wants can be read until he sleeps. */
  override isQuestion(line: string): boolean {
    return /^(wish|no)_/.test(line) && line !== `wish_${BABIES}`;
  }

  /** What the next one wants is told whenever nothing else is to be read. */
  override update(seconds: number): void {
    super.update(seconds);
    const place = PLACES[this.completed.size];
    if (this.state !== 'waitTouch' || !place || this.isSpeaking) return;
    const message = this.named('msg');
    if (!message.active || message.opacity === 0) this.tell(`wish_${place}`);
  }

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
    const { height, spacing } = this.table.pile;
    const left = BABIES - this.completed.size;
    for (let i = 1; i <= BABIES; i++) {
      this.setShown(`baby${i}`, i < left);
      this.setShown(`top${i}`, i === this.completed.size + 1);
    }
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
