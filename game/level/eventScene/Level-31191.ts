import type scene from './Level-31191.scene.ts';
import { TurnsLevelBase } from './TurnsLevelBase.ts';

/** Units a second, and where the belt begins and ends. */
const SPEED = 90;
const END = 420;

/** Luggage goes round until its owner has it. Three of the owners wait behind doors. */
export default class Level31191 extends TurnsLevelBase<typeof scene> {
  protected readonly places = ['vampire', 'witch', 'snowman', 'mermaid', 'santa', 'ghost', 'dog', 'pilot'] as const;
  protected override readonly boxes = {
    darkDoor: { id: 9, tap: 30 },
    coldDoor: { id: 10, tap: 30 },
    crewDoor: { id: 11, tap: 30 },
  } as const;

  override onLevelUpdate(seconds: number) {
    super.onLevelUpdate(seconds);
    if (this.state !== 'waitTouch' || this.isTouched) return;
    const suitcase = this.at(this.comer);
    suitcase.x = suitcase.x > END ? -END : suitcase.x + SPEED * seconds;
  }
}
