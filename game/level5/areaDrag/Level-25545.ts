import { PropBoxLevelBase } from '../../level/propBox/PropBoxLevelBase.ts';
import type scene from './Level-25545.scene.ts';

const LOOKS = ['ren', 'ku', 'yi', 'xie'] as const;

/** Five of fifteen foods are good for her, and each of them makes her lighter on her feet. He eats whatever she leaves. */
export default class Level25545 extends PropBoxLevelBase<typeof scene> {
  protected override updateRoleState() {
    const her = this.figure('mainRole');
    for (const look of LOOKS) {
      her.setSlot(`${look}${this.curStep - 1}`, 0);
      her.setSlot(`${look}${this.curStep}`, 1);
    }
  }
}
