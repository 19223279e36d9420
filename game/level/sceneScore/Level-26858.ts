import { GhostScareLevelBase } from './GhostScareLevelBase.ts';
import type scene from './Level-26858.scene.ts';

/** She is afraid of everything, and counts how often. */
export default class Level26858 extends GhostScareLevelBase<typeof scene, 'nvgui'> {
  protected readonly ghost = 'nvgui';
  protected readonly calm = 'animation';
  protected override readonly comesFrom = { x: 200, y: -160 };

  protected override readonly boxes = {
    door_close: {
      doubleTap: 'door',
      brings: ['closet', 'phone', 'lighter', 'pc_close', 'cloth'],
      does: () => this.remark('cold'),
    },
    cat: { swipe: 'up', brings: ['cat2', 'fu'] },
    wantedOrder: { id: 1, onto: 'nvgui', does: () => this.flee(1, 'animation2') },
    mirror: { id: 2, onto: 'nvgui', does: () => this.flee(2, 'animation3') },
    couplets: { id: 3, onto: 'nvgui', does: () => this.flee(3, 'animation4') },
    gourd: { id: 4, onto: 'nvgui', does: () => this.flee(4, 'animation5', false) },
    socks: {
      id: 5,
      onto: 'nvgui',
      lifted: () => this.change('nvzhu', { hides: ['wazi'] }),
      putBack: () => this.change('nvzhu', { shows: ['wazi'] }),
      does: () => this.flee(5, 'animation6'),
    },
    fu: { id: 6, onto: 'nvgui', does: () => this.flee(6, 'animation7') },
    pc_close: {
      uses: [
        { id: 12, onto: 'nvgui', stays: true },
        { swipe: 'up', brings: ['pc_open'] },
      ],
    },
    pc_open: { id: 7, onto: 'nvgui', does: () => this.flee(7, 'animation8') },
    lighter: {
      onto: 'huopenSp',
      brings: ['huopen_move'],
      does: () => {
        this.hide('huopenSp');
      },
    },
    huopenSp: { id: 11, onto: 'nvgui', brings: ['pen'] },
    huopen_move: { id: 8, onto: 'nvgui', does: () => this.flee(8, 'animation3') },
    cloth: {
      id: 9,
      onto: 'nvzhu',
      does: () => {
        this.change('nvzhu', { shows: ['robe', 'hat'], hides: ['hair'] });
        this.playAnimation('nvzhu', 'animation4');
        this.after(2, () => this.isDecided || this.playAnimation('nvzhu', 'animation2'));
        return this.flee(9, 'animation4');
      },
    },
    phone: { id: 10, onto: 'nvgui', does: () => this.flee(10, 'glad') },
  } as const;

  protected override opening() {
    return this.tell('14', ...this.wishNow());
  }

  protected override async winAnim() {
    Object.assign(this.at('nvgui'), { y: -480, opacity: 255 });
    this.playAnimation('nvgui', 'wins');
    this.playAnimation('nvzhu', 'animation');
    await this.speak('15', 'win');
    this.suc(2);
  }
}
