import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Use } from '../../stagecraft/uses.ts';
import type scene from './Level-27404.scene.ts';
import { UpgradeContestLevelBase } from './UpgradeContestLevelBase.ts';

const [BOTH, BEGIN, CHAIRS, STUDY_ONLY, GAMES_ONLY] = [99, 98, 100, 106, 105] as const;
const TAP = 20;
const SEEN_SECONDS = 2.5;
/** The one who has lost his room lives there from now on. */
const EXILE = { [STUDY_ONLY]: 'naijia', [GAMES_ONLY]: 'louti' } as const;
const ROOMS = ['mask_left', 'mask_right', 'border', 'progress'];
type Name = NodeName<typeof scene>;

/** Two choices are made one, and so are two chairs. */
export default class Level27404 extends UpgradeContestLevelBase<typeof scene> {
  protected override readonly boxes = {
    btnC1: {
      uses: [
        { id: BOTH, onto: 'btnC2', does: () => this.#join('btnC2') },
        { tap: TAP, stays: true, does: () => this.chooseOne(STUDY_ONLY) },
      ],
    },
    btnC2: {
      uses: [
        { id: BOTH, onto: 'btnC1', does: () => this.#join('btnC1') },
        { tap: TAP, stays: true, does: () => this.chooseOne(GAMES_ONLY) },
      ],
    },
    btnC3: { id: BEGIN, tap: TAP, does: () => this.changeScene(() => this.#furnish(true)) },
    yizi_left: { id: CHAIRS, onto: 'yizi_right', stays: true, does: () => this.#climb() },
    yizi_right: { id: CHAIRS, onto: 'yizi_left', stays: true, does: () => this.#climb() },
  } satisfies { [name in Name]?: Use<Name> | { uses: readonly Use<Name>[] } };

  /** Under the new floor lies what each has lost. */
  protected override readonly changes = {
    9: () => this.show('shouban_left', 'yizi_left'),
    10: () => this.show('shouban_right', 'yizi_right'),
  };
  /** The last one lies too high for one chair: when it alone is left, both are there, mended floor or not. */
  protected override score() {
    super.score();
    if (this.isTrayEmpty && !this.isDone(CHAIRS)) this.show('yizi_left', 'yizi_right');
  }

  protected override initLevelNode() {
    super.initLevelNode();
    this.#furnish(false);
  }

  /** First the choice, then the rooms. */
  #furnish(isTime: boolean) {
    for (const name of [...ROOMS, 'moneyLayer', 'hongbao_gao']) this.setShown(name, isTime);
    this.setShown('kaishi', !isTime);
  }
  /** Before that there is nothing to do in the rooms. */
  override refuse(thing: Node | undefined, at: Point) {
    if (this.at('moneyLayer').active) super.refuse(thing, at);
    else this.tell('undecided');
  }

  #join(other: 'btnC1' | 'btnC2') {
    this.hide(other, 'msg');
    this.show('btnC3');
  }

  /** On both chairs, which grandmother holds. */
  #climb() {
    this.hide('yizi_left', 'yizi_right', 'nv', 'hongbao_gao');
    this.show('shang', 'pre_item');
    this.after(SEEN_SECONDS, () => {
      this.hide('shang');
      this.show('nv');
    });
  }

  protected override async chooseOne(id: typeof STUDY_ONLY | typeof GAMES_ONLY) {
    this.state = 'over';
    await this.changeScene(() => {
      this.hide('kaishi', 'btnC1', 'btnC2', 'msg');
      this.show(EXILE[id]);
    });
    await super.chooseOne(id);
  }

  /** Their mother opens both doors. */
  protected override async winAnim() {
    await this.changeScene(() => {
      this.hide('men1', 'men2');
      this.show('ma');
    });
    await super.winAnim();
  }
}
