import type { Node } from '../../../engine/node.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { onClickEvent } from '../../common/LevelUtil.ts';
import type scene from './Level-27467.scene.ts';
import { TypoHuntLevelBase } from './TypoHuntLevelBase.ts';

/** The last slip stands where nobody reads: in the words that say how many are left. */
export default class Level27467 extends TypoHuntLevelBase<typeof scene> {
  protected isMended = false;

  override onAssetLoadedAllFinishHandle() {
    super.onAssetLoadedAllFinishHandle();
    onClickEvent(this.named('wrongSign'), () => this.takesTouches && !this.isMended && this.#mendSign());
  }

  #mendSign() {
    this.isMended = true;
    this.playRemoteSound(AUDIO_URL.SUC);
    this.setText('misspellLabel', '还有　　个错别字');
    this.createRedCircle(this.named('wrongSign'));
    this.tell('sign');
    this.mendElsewhere();
  }

  protected override async correctionWord(word: Node) {
    await super.correctionWord(word);
    await this.wait(2);
    if (this._curMisspellNum === 1 && !this.isMended) this.tell('last');
  }
}
