import { events } from '../../../engine/events.ts';
import type { Click } from '../../../engine/widgets/index.ts';
import { switches } from '../../common/switches.ts';
import { ServerTimeDate } from '../../data/ServerTimeDate.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { ttAppName } from '../../MyPlatform/runtimes.ts';
import { has, MyConstans } from '../../SdkConfig.ts';
import { formatStr } from '../../services/Language.ts';
import { changeSecondToClock } from '../../services/MyTool.ts';
import { baseCompont } from '../baseCompont.ts';

const PACK_CARD = 3;
const OPENED = `${MyConstans.projectName}_showLimitedTimeNode`;

/** Until midnight, in words. */
export function packTimeLeft(): { readonly seconds: number; readonly text: string } {
  const seconds = ServerTimeDate.GetInstance().getSecondsUntilTomorrowMidnight();
  return { seconds, text: formatStr('%s 后失效', changeSecondToClock(seconds, true)) };
}

/** The pack of the day, for whoever comes from its card among the host's news. */
export class limitedTimePackBtn extends baseCompont {
  override onLoad(): void {
    super.onLoad();
    this.hear('getLimitedTimePackDone', this.#look);
    this.hear('loadServerDataDone', this.#look);
    this.hear('newDay', this.#look);
    events.on('getFeed_game_sceneDone', this.#look, this);
    this.#look();
  }

  #look(): void {
    if (!has('servedProgress')) ManageCtl.gameData.checkResetDateDay(); // there the server's clock does it
    const isFromCard = switches.feed_game_scene === PACK_CARD && switches.feed_game_extra === 'limitedTimePack';
    const isInApp = ['Douyin', 'douyin_lite'].includes(ttAppName() ?? '');
    const { gameData, myMsgCtl } = ManageCtl;
    this.node.active = isFromCard && isInApp && !gameData.limitedTimePackIsGet();
    this.cancel(this.#tick);
    if (!this.node.active) return;
    this.#tick();
    this.every(1, this.#tick);
    if (gameData.getNotSaveFlagData(OPENED)) return;
    gameData.setNotSaveFlagData(OPENED); // it opens by itself once
    myMsgCtl.emit('showPopup_limitedTimePackView');
  }

  readonly #tick = (): void => {
    this.write('lbLockTime', packTimeLeft().text);
  };

  btnClick_showLimitedTimePackView(click: Click): void {
    if (this.accepts(click, 0.3)) ManageCtl.myMsgCtl.emit('showPopup_limitedTimePackView');
  }
}
