import { corrected } from '../../stagecraft/tipWords.ts';
import type scene from './Level-27207.scene.ts';
import { type End, type Side, UpgradeContestLevelBase } from './UpgradeContestLevelBase.ts';

const [TRAINED, MADE_UP] = [31, 32];
/** The duck stays there, and the chicken runs home. */
const AT_THE_MIRROR = { x: 145, y: -165 } as const;
const AT_HOME = { x: 185, y: -170 } as const;
const HER_YARD = { x: 295, y: 60 } as const;
const SIDES = ['left', 'right'] as const;
const BIRDS = { left: 'jiNode', right: 'yaNode' } as const;
const READY = { left: TRAINED, right: MADE_UP } as const;

/** Nobody should have his picture taken as he is: the chicken trains first, the duck sits down at the mirror. */
export default class Level27207 extends UpgradeContestLevelBase<typeof scene> {
  protected override readonly boxes = {
    jiNode: { id: TRAINED, onto: 'tiekaoshan', stays: true, does: () => this.#home('jiNode', 'jirou') },
    yaNode: { id: MADE_UP, onto: 'makeup', stays: true, does: () => this.#home('yaNode', 'kouhong') },
  } as const;
  protected override readonly changes = {
    21: () => this.hide('tu'),
    28: () => void this.glide('house_right', HER_YARD, 0.8),
    29: () => this.change('jiNode', { shows: ['yifu', 'lianzi'] }),
    30: () => this.change('yaNode', { shows: ['yifu', 'jing'] }),
  };
  protected override endOf(side: Side): End {
    const end = super.endOf(side);
    return end === 'won' && !this.isDone(READY[side]) ? 'plain' : end;
  }
  protected override mistakeOf(side: Side): string {
    const isPlain = this.endOf(side) === 'plain';
    return isPlain ? corrected(this.row(READY[side])!.tips) : super.mistakeOf(side);
  }

  #home(who: 'jiNode', slot: 'jirou'): void;
  #home(who: 'yaNode', slot: 'kouhong'): void;
  #home(who: 'jiNode' | 'yaNode', slot: 'jirou' | 'kouhong'): void {
    this.change(who, { shows: [slot] });
    this.playAnimation(who, 'animation2');
    if (who === 'jiNode') return void this.back(this.at(who));
    this.moveHome(this.at(who), AT_THE_MIRROR);
    this.back(this.at(who));
  }

  /** The food that they ate shows. */
  protected override allSpent() {
    return this.changeScene(() => {
      this.hide('toy', 'tu', 'food_left', 'dianzi', 'desk', 'food_right', 'swimPool');
      this.moveHome(this.at('yaNode'), AT_HOME);
      for (const side of SIDES) {
        const end = super.endOf(side);
        const [wide, high] = end === 'few' ? [0.55, 0.9] : end === 'won' ? [0.82, 0.82] : [1.35, 0.95];
        Object.assign(this.at(BIRDS[side]), { scaleX: wide, scaleY: high });
        this.playAnimation(BIRDS[side], 'animation');
      }
    }, 0.5);
  }
}
