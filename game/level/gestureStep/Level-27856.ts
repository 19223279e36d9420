import { DoorLevelBase } from './DoorLevelBase.ts';
import type scene from './Level-27856.scene.ts';

const DOORWAY = { x: 262, y: -400 } as const;

/** She waits behind the door, and has one card in her hand. Whoever opens before all is done loses her. */
export default class Level27856 extends DoorLevelBase<typeof scene> {
  protected readonly places = this.spots({
    1: 'area1',
    2: 'area2',
    3: 'area3',
    4: 'area4',
    5: 'area5',
    6: 'area6',
    7: 'area7',
    8: 'area8',
    9: 'after_8',
    10: 'nan',
  });
  protected override readonly boxes = {
    cards: this.places,
    zhi10: this.places,
    longClick10: { hold: this.holdSeconds, hides: ['zhi'], brings: ['zhi10'] },
    click11: { uses: [{ id: 11 }, { id: 12 }] },
  } as const;

  /** She speaks of her card only while she holds it. */
  protected override isWished(step: number) {
    return step !== 10 || this.at('zhi').active;
  }

  /** She walks in, and the card in her hand comes with her. */
  protected override openDoor() {
    super.openDoor();
    this.hide('zhi');
    const { x, y } = this.at('nv');
    this.at('nv').position = DOORWAY;
    this.glide('nv', { x, y }, 1);
  }
}
