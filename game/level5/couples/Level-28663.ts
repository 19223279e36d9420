import type { Node } from '../../../engine/node.ts';
import { copy } from '../../../engine/prefab.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { playSpineCallBack } from '../../common/LevelUtil.ts';
import type { NodeName } from '../../common/scene.ts';
import type { TipRow } from '../../level3/ZcTipHelper.ts';
import { type Box, BoxLevel } from '../../stagecraft/BoxLevel.ts';
import type scene from './Level-28663.scene.ts';

type Name = NodeName<typeof scene>;

/** Whoever is carried to the one who suits him goes home with her. */
export default class Level28663 extends BoxLevel<typeof scene> {
  override onAssetLoadedAllFinishHandle() {
    this.setTips(this.table.rows as TipRow[]);
    this.initNodeEvent(this.named('imgNode'));
    this.tell('start');
    this.state = 'waitTouch';
  }

  protected override boxOf(node: Node): Box<Name> {
    const [, side, pair] = node.name.match(/^(nv|nan)(\d)$/) ?? [];
    if (!side) return super.boxOf(node);
    const partner = `${side === 'nv' ? 'nan' : 'nv'}${pair}` as Name;
    return { id: Number(pair), onto: partner, does: () => this.#pair(Number(pair), this.at(partner)) };
  }

  #pair(id: number, partner: Node) {
    this.playRemoteSound(AUDIO_URL.SUC);
    const hearts = this.named('game').add(copy(this.at('heart')));
    hearts.worldPosition = partner.worldPosition;
    hearts.active = true;
    playSpineCallBack(hearts, 'animation', false, () => hearts.destroy());
    partner.active = false;
    this.tipHelper!.delete(id);
    const told = this.tell(`${id}`);
    if (this.tipHelper!.idList.length === 0) this.#close(told);
  }

  async #close(told: Promise<unknown>) {
    this.state = 'over';
    await told;
    await Promise.all([this.playFadeInAnim('matchmaker'), this.playFadeInAnim('cleaner')]);
    await this.speak('win');
    this.playAnimation('matchmaker', 'glad');
    await this.speak('win2');
    this.suc();
  }
}
