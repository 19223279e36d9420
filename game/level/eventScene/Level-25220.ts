import type scene from './Level-25220.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

/** Nothing of it may be thrown away: whoever packed it has the key. */
const thrownAway = { id: 9, onto: 'inBin' } as const;

/** Seven things from the luggage are parts of the rocket, and the heaviest case is a passenger. */
export default class Level25220 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly boxes = {
    chilli: { uses: [{ id: 1, onto: 'tank' }, thrownAway] },
    wok: { uses: [{ id: 2, onto: 'top' }, thrownAway] },
    rice: { uses: [{ id: 3, onto: 'hole' }, thrownAway] },
    wool: { uses: [{ id: 4, onto: 'chair' }, thrownAway] },
    pin: { uses: [{ id: 5, onto: 'panel' }, thrownAway] },
    quilt: { uses: [{ id: 6, onto: 'tip' }, { id: 6, onto: 'top' }, thrownAway] },
    rooster: { uses: [{ id: 7, onto: 'porthole' }, { id: 7, onto: 'cabin' }, thrownAway] },
    trunk: { doubleTap: 'trunk', hides: ['gran'], brings: ['packed'], does: () => void this.tell('opened') },
    packed: { id: 8, onto: 'rocket' },
  } as const;

  /** Nobody asks what is in a case that is open. */
  protected override isWished(step: number): boolean {
    return step !== 8 || !this.at('packed').active;
  }

  protected override async winAnim(): Promise<void> {
    this.hide('pilot');
    this.show('flies');
    await this.tell('win', 'win2');
    await this.glide('rocket', { y: 900 }, 1.5);
    this.suc(0);
  }
}
