import type scene from './Level-30960.scene.ts';
import { TurnsLevelBase } from './TurnsLevelBase.ts';

const WRONG: { readonly [dish: number]: 'hot' | 'stinks' | 'sweet' | 'chilled' } = {
  1: 'hot',
  2: 'stinks',
  3: 'sweet',
  5: 'chilled',
};

/** Seven dishes for four people. What somebody has eaten decides what he needs next. */
export default class Level30960 extends TurnsLevelBase<typeof scene> {
  /** For a moment everybody sees what was wrong with it. */
  protected override miss(place: (typeof this.places)[number]): Promise<void> {
    const guest = place.slice(0, 5) as 'girl1';
    const slot = WRONG[this.turn.id];
    const told = super.miss(place);
    if (slot) {
      this.change(guest, { shows: [slot] });
      this.after(2, () => this.change(guest, { hides: [slot] }));
    }
    return told;
  }

  /** Whoever taps a guest only looks at him. */
  protected override readonly tapsPlaces = false;
  protected readonly places = ['girl1Box', 'girl2Box', 'girl3Box', 'girl4Box'] as const;
}
