/*
 * Shows the picture tip of the current level and holds the game paused meanwhile. The pause begins
 * in onEnable and ends in btnClick_ok, which the close button also goes through, so a new way out
 * has to resume the game too. The picture arrives later, after start has awaited it.
 */
import type { Node } from '../../../engine/node.ts';
import type { Prefab } from '../../../engine/prefab.ts';
import type { Click } from '../../../engine/widgets/index.ts';
import { loadPrefab } from '../../common/bundle.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { loadPatiently } from '../../services/patience.ts';
import { levelPopup } from '../levelPopup.ts';

const TEXT_TIPS = 1;
const PATH = 'prefab/tips/vulko_qiv_tip';

/** A level's picture tip. The game stands still while the player looks at it. */
export class popup_gameTipsView extends levelPopup {
  override onEnable(): void {
    super.onEnable();
    ManageCtl.gamePause();
  }

  override async start(): Promise<void> {
    const record = ManageCtl.gameData.getLevelInfoByDevLv(this._curDevId);
    // A level with a text tip has no picture to load.
    if (record?.TipsType === TEXT_TIPS) return;
    const content = this.named('contentNode');
    content.removeAllChildren();
    // If loading fails for good the popup just stays without a picture, and its buttons still
    // work.
    const found = await loadPatiently(
      () => this.#load(),
      () => this.node.valid,
    ).catch(() => undefined);
    // The player may have closed the popup during the wait, and then there is nothing left to
    // fill.
    if (!found || !this.node.valid) return;
    const picture = found.prefab.build();
    if (found.isOwn) this.#place(content, picture);
    else {
      const first = picture.children[0];
      if (first) first.name = String(this._curDevId); // names the picture that it asks for
      content.add(picture, { x: 0, y: 0 });
    }
  }

  #place(content: Node, picture: Node): void {
    picture.scale = 0.7;
    content.add(picture, { x: 0, y: 10 });
    this.tell('Level_Tips');
  }

  /** The level's own tip, or the one that shows any level's picture. */
  async #load(): Promise<{ prefab: Prefab; isOwn: boolean }> {
    try {
      return { prefab: await loadPrefab('level', PATH + this._curDevId), isOwn: true };
    } catch {
      // Any failure of the first load leads here: level 12 tries the path ending in 12, then the
      // one ending in -picture, and isOwn tells start which it got.
      return { prefab: await loadPrefab('level', `${PATH}-picture`), isOwn: false };
    }
  }

  btnClick_ok(click: Click): void {
    if (!this.accepts(click)) return;
    ManageCtl.gameResume();
    this.close();
  }
  btnClick_close(click: Click): void {
    this.btnClick_ok(click);
  }
}
