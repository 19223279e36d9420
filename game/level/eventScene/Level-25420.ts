import type scene from './Level-25420.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

const LITTER = 5;

/** Ten chores. Two need foam first, and the seeds are swept when nobody drops new ones. */
export default class Level25420 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly talkLocks = false;
  thrown = 0;

  protected override readonly boxes = {
    door_close: { tap: 50, brings: ['door_open'] },
    laji: this.#litter(),
    laji2: this.#litter(),
    laji3: this.#litter(),
    laji4: this.#litter(),
    laji5: this.#litter(),
    qingjieji_s: {
      uses: [
        { onto: 'xiwaitai_box', returns: true, needs: ['youwu'], hides: ['youwu'], brings: ['paomo'] },
        { onto: 'floor_box', returns: true, needs: ['youwu_diban'], hides: ['youwu_diban'], brings: ['paomo_diban'] },
      ],
    },
    mabu: { id: 2, onto: 'xiwaitai_box', needs: ['paomo'], hides: ['paomo'], brings: ['shine'] },
    dituo: {
      id: 3,
      onto: 'floor_box',
      needs: ['paomo_diban'],
      hides: ['paomo_diban'],
      brings: ['shine_diban'],
    },
    pingzi_w: { id: 4, onto: 'zhiwujia_box' },
    loushui: { id: 5, hold: 1 },
    ad: { id: 6, swipe: 'left', past: 10 },
    fu: {
      onto: 'patch',
      when: () => this.completed.has(6),
      brings: ['fu_zheng'],
      does: () => void this.tell('upright'),
    },
    fu_zheng: { id: 7, doubleTap: 'fu', brings: ['fu_dao'] },
    beizi: { id: 8, onto: 'chuanglian' },
    nan_box: { id: 9, swipe: 'up', past: 10, hides: ['nan'], brings: ['xiwan'] },
    saoba: { id: 10, onto: 'guazi', when: () => this.completed.has(9), hides: ['guazi'] },
  } as const;

  /** All that lies about goes out of the open door; with the last of it that is done. */
  #litter() {
    const out = { onto: 'door_open', needs: ['door_open'] } as const;
    return {
      uses: [
        { ...out, id: 1, when: () => this.thrown === LITTER - 1 },
        { ...out, for: 1, does: () => void this.thrown++ },
      ],
    } as const;
  }
}
