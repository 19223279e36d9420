import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Use } from '../../stagecraft/BoxLevel.ts';
import type scene from './Level-27404.scene.ts';
import { UpgradeContestLevelBase } from './UpgradeContestLevelBase.ts';

const [BOTH, BEGIN, CHAIRS, STUDY_ONLY, GAMES_ONLY] = [99, 98, 100, 106, 105];
const TAP = 15;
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
    btnC3: { id: BEGIN, tap: TAP, brings: ['moneyLayer', 'hongbao_gao'] },
    yizi_left: { id: CHAIRS, onto: 'yizi_right', stays: true, does: () => this.#stack('yizi_left', 'yizi_right') },
    yizi_right: { id: CHAIRS, onto: 'yizi_left', stays: true, does: () => this.#stack('yizi_right', 'yizi_left') },
  } satisfies { [name in Name]?: Use<Name> | { uses: readonly Use<Name>[] } };

  /** Under the new floor lies what each has lost. */
  protected override readonly changes = {
    9: () => this.show('shouban_left', 'yizi_left'),
    10: () => this.show('shouban_right', 'yizi_right'),
  };

  protected override initLevelNode() {
    super.initLevelNode();
    this.hide('moneyLayer', 'hongbao_gao');
  }
  /** Before that there is nothing to do in the rooms. */
  override refuse(thing: Node | undefined, at: Point) {
    if (this.at('moneyLayer').active) super.refuse(thing, at);
    else this.tell('undecided');
  }

  #join(other: 'btnC1' | 'btnC2') {
    this.hide(other);
    this.show('btnC3');
  }

  #stack(upper: 'yizi_left' | 'yizi_right', lower: 'yizi_left' | 'yizi_right') {
    const { x, y } = this.at(lower);
    Object.assign(this.at(upper), { x, y: y + 105 });
    this.hide('hongbao_gao');
    this.show('pre_item');
  }

  protected override chooseOne(id: number) {
    this.playAnimation(id === STUDY_ONLY ? 'nv' : 'nan', 'ku');
    return super.chooseOne(id);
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
