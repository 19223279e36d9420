import { tween } from '../../../engine/tween.ts';
import { PropBoxLevelBase } from '../../level/propBox/PropBoxLevelBase.ts';
import type scene from './Level-25545.scene.ts';

const LOOKS = ['ren', 'ku', 'yi', 'xie'] as const;
const FATTENING = [6, 7, 8, 9, 10];
/** It makes her nose bleed as well. */
const HOT = 15;

/** Five of fifteen foods are good for her, and each of them makes her lighter on her feet. He eats whatever she leaves. */
export default class Level25545 extends PropBoxLevelBase<typeof scene> {
  protected override updateRoleState() {
    this.#becomes(this.curStep, this.curStep - 1);
  }
  #becomes(build: number, before: number) {
    const her = this.figure('mainRole');
    for (const look of LOOKS) {
      her.setSlot(`${look}${before}`, 0);
      her.setSlot(`${look}${build}`, 1);
    }
  }

  /** Rounder than she has ever been. */
  protected override react(id: number) {
    if (FATTENING.includes(id)) {
      this.#becomes(0, this.curStep);
      tween(this.at('mainRole')).by(0.3, { scaleX: 0.2 }, 'backOut').start();
    }
    if (id === HOT) this.change('mainRole', { shows: ['liubixue'] });
    return super.react(id);
  }
}
