/*
 * Draws one row of the list of modes and reports a tap on it. New data reaches setInfo, which
 * starts both pictures at once and adds the name when the table has answered. The tap goes out as
 * clickModeItem with the id that was shown last.
 */
import { Label } from '../../../engine/label.ts';
import { Sprite } from '../../../engine/sprite.ts';
import type { Click } from '../../../engine/widgets/index.ts';
import { myJsonCtl } from '../../data/myJsonCtl.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { loadImg } from '../../services/MyTool.ts';
import { GridListItem } from '../parts/GridListItem.ts';
import { myBtnClick } from '../parts/myBtnClick.ts';

const BACKGROUNDS = 6;

/** A mode in the list of modes. */
export class mainView_modeItemNode extends GridListItem<number> {
  _modeId = -1;

  get lbModeName(): Label {
    return this.node.child('lbModeName')!.get(Label)!;
  }
  get imgModeIcon(): Sprite {
    return this.node.child('imgModeIcon')!.get(Sprite)!;
  }
  get modeNameBg(): Sprite {
    return this.node.child('modeNameBg')!.get(Sprite)!;
  }

  override dataChanged(): void {
    if (this.data !== undefined) this.setInfo(this.data);
  }

  async setInfo(modeId: number): Promise<void> {
    this._modeId = modeId;
    const icon = `/modeIcon/mode${modeId}`;
    console.info('## logoImgPath: ', icon);
    loadImg(icon, this.imgModeIcon);
    // Modes 1 to 6 have a background each, and later ones repeat them: mode 8 gets moshi2.
    loadImg(`/modeNameBg/moshi${modeId <= BACKGROUNDS ? modeId : modeId % BACKGROUNDS}`, this.modeNameBg);
    const mode = await myJsonCtl.getJsonInfoByKey('type_config', modeId);
    // The row may have been given another mode meanwhile, and a late name must not replace the
    // newer one.
    if (modeId === this._modeId && this.node.valid) this.lbModeName.text = mode?.Name;
  }

  btnClick_go(click: Click): void {
    if (!myBtnClick.instance.baseBtnClick(this.node.name + click.target.name)) return;
    ManageCtl.myMsgCtl.emit('clickModeItem', this._modeId);
  }
}
