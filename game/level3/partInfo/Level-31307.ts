import type scene from './Level-31307.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

const [SPRAY, FACE] = [13, 14] as const;

/** A battery wakes up anything. Her rust spreads whenever she is touched, until the spray works. */
export default class Level31307 extends TrayLevelBase<typeof scene> {
  protected override readonly door = 19;
  protected override readonly kicksOut = 'dealerSk';
  protected override readonly goals = {
    3: { brings: ['drawerBox'] },
    9: { brings: ['clothBox'] },
    10: { does: () => this.#renew() },
    11: { does: () => this.#spread('rust3') },
    [SPRAY]: { brings: ['elixirBox'] },
  } as const;

  protected override readonly boxes = {
    drawerBox: { doubleTap: 'drawer', brings: ['drawer1', 'before_13', 'area_13'] },
    clothBox: { id: 12, onto: 'clothNode' },
    elixirBox: {
      id: FACE,
      onto: 'faceNode',
      does: () => this.change('mainSk', { hides: ['rust1', 'rust2', 'rust3'] }),
    },
  } as const;

  /** New clothes, and a head like new. */
  #renew() {
    this.change('mainSk', { hides: ['oldHead'] });
    this.#spread('rust2');
  }
  #spread(spot: 'rust2' | 'rust3') {
    if (!this.completed.has(SPRAY)) this.change('mainSk', { shows: [spot] });
  }
}
