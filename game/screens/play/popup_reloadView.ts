import type { Click } from '../../../engine/widgets/index.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { ttRuntime } from '../../MyPlatform/runtimes.ts';
import { levelPopup } from '../levelPopup.ts';

const MOST_RELOADS = 3;

/** A file of the level could not be had. */
export class popup_reloadView extends levelPopup {
  override onLoad(): void {
    super.onLoad();
    const { reloadLevelCount } = ManageCtl.gameData;
    console.log('##  reloadLevelCount: ', reloadLevelCount);
    const isHopeless = reloadLevelCount >= MOST_RELOADS;
    const canRestart = ttRuntime()?.restartMiniProgramSync !== undefined;
    const advice = isHopeless ? '建议重启游戏！' : '请检查网络链接！';
    this.write('lbText', `哎呀，网路好像有问题，${advice}`);
    this.named('btnReload').active = !isHopeless;
    this.named('btnReStart').active = isHopeless && canRestart;
    this.named('btnClose').active = isHopeless && !canRestart;
  }

  btnClick_reload(click: Click): void {
    if (!this.accepts(click)) return;
    ManageCtl.myMsgCtl.emit('gameRestart');
    ManageCtl.gameData.reloadLevelCount++;
    this.close();
  }

  btnClick_restart(click: Click): void {
    if (this.accepts(click)) ttRuntime()?.restartMiniProgramSync?.();
  }

  btnClick_close(click: Click): void {
    if (this.accepts(click)) this.close();
  }
}
