import { GhostScareLevelBase } from './GhostScareLevelBase.ts';
import type scene from './Level-26842.scene.ts';

/** Ghosts are frightened by what frightens everybody: an alarm clock, a former friend, her mother. */
export default class Level26842 extends GhostScareLevelBase<typeof scene, 'nvgui'> {
  protected readonly ghost = 'nvgui';
  protected readonly calm = 'animation';
  protected override readonly comesFrom = { x: 260, y: 110 };

  protected override readonly boxes = {
    clock: {
      id: 1,
      tap: 200,
      brings: ['clock2'],
      does: () => {
        return this.flee(1, 'shocked');
      },
    },
    curtain: { swipe: 'left', brings: ['curtain2', 'gui_man'] },
    gui_man: { id: 2, onto: 'nvgui', does: () => this.flee(2, 'annoyed') },
    food: { id: 3, onto: 'nvgui', does: () => this.flee(3, 'annoyed') },
    pc_box: { tap: 200, stays: true, when: () => !this.isDone(4), makes: ['gui_woman'], does: () => this.wait(1) },
    gui_woman: { id: 4, onto: 'nvgui', does: () => this.flee(4, 'scared', false) },
    door: { swipe: 'left', brings: ['door2', 'photo', 'guardian'] },
    photo: { id: 5, onto: 'nvgui', does: () => this.flee(5, 'shocked') },
    cabinet_box: { tap: 200, brings: ['cabinet_open', 'paperMoney'] },
    paperMoney: {
      id: 6,
      onto: 'bowl',
      brings: ['fire_paper'],
      does: () => {
        return this.flee(6, 'glad');
      },
    },
    cloth: {
      id: 7,
      onto: 'nvzhu',
      does: () => {
        this.change('nvzhu', { shows: ['gown'], hides: ['clothes'] });
        this.playAnimation('nvzhu', 'brave');
        this.after(1, () => this.isDecided || this.playAnimation('nvzhu', 'animation'));
        return this.flee(7, 'shy');
      },
    },
    guardian: { id: 8, onto: 'nvgui', does: () => this.flee(8, 'scared') },
    mirror: {
      id: 9,
      onto: 'body',
      does: () => void this.playAnimation('nvzhu', 'animation3'),
    },
    knife: {
      id: 10,
      onto: 'body',
      brings: ['gua'],
      does: () => void this.playAnimation('nvzhu', 'animation4'),
    },
  } as const;

  protected override opening() {
    return this.tell('10003', ...this.wishNow());
  }

  protected override async winAnim() {
    this.playAnimation('nvzhu', 'brave');
    this.hide('peek');
    this.show('cockroach');
    await this.speak('10002');
    this.playAnimation('nvzhu', 'animation6');
    await this.speak('roach');
    Object.assign(this.at('nvgui'), { x: 250, y: -470, opacity: 255 });
    this.playAnimation('nvgui', 'scared');
    await this.speak('win');
    this.suc();
  }
}
