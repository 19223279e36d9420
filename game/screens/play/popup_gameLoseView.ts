import type { Node } from '../../../engine/node.ts';
import type { Click } from '../../../engine/widgets/index.ts';
import { levelEvents } from '../../common/levelEvents.ts';
import { shield } from '../../common/shield.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { leaveLevel, levelPopup } from '../levelPopup.ts';

const COLUMN = 142;
/** The room of one line or two. */
const LOWEST_TEXT = 96;
const DOUBLE_TAP_SECONDS = 0.5;

interface Loss {
  readonly world: string;
  /** Puts the level back to where it went wrong. */
  readonly call?: () => void;
  readonly failTipsStr: string;
}

/** Lost: go on from the mistake, hear what it was, skip the level, or try it again. */
export class popup_gameLoseView extends levelPopup {
  _callback: (() => void) | undefined;
  _failTipsStr = '';
  #rows: readonly Node[] = [];

  override onLoad(): void {
    super.onLoad();
    this.#rows = ['btnRevive', 'btnWhatWrong'].map(name => this.named(name).parent!);
  }

  initData(loss: Loss): void {
    console.log('## gameLose param: ', loss.world, loss.failTipsStr);
    this._callback = loss.call;
    this._failTipsStr = loss.failTipsStr;
    this.named('btnRevive').active = loss.call !== undefined;
    this.named('btnWhatWrong').active = loss.failTipsStr !== '';
    this.named('btnBack').active = !ManageCtl.bmsCtl.getIsAuditing();
    this.#closeRanks();
    this.#say(loss.world || '你失败了');
  }

  /** The words have as much room as they need. */
  #say(text: string): void {
    this.write('lbText', text);
    const { parent, height } = this.named('lbText');
    this.closeUp(parent, Math.max(LOWEST_TEXT, height));
  }

  /** Two buttons stand side by side, of three one below, four fill two rows. */
  #closeRanks(): void {
    const buttons = ['btnRevive', 'btnReplay', 'btnWhatWrong', 'btnSkip'].map(name => this.named(name));
    const shown = buttons.filter(({ active }) => active);
    if (shown[0] === this.named('btnReplay')) shown.unshift(...shown.splice(1, 1)); // it stays on the right
    for (const [i, button] of shown.entries()) {
      button.setParent(this.#rows[Math.floor(i / 2)]);
      const isAlone = i === 2 && shown.length === 3;
      button.x = isAlone ? 0 : i % 2 === 0 ? -COLUMN : COLUMN;
    }
  }

  btnClick_revive(click: Click): void {
    this.sell(click, 'revive', () => {
      this.tell('Level_Revive');
      this._callback?.();
      this.close();
    });
  }

  btnClick_skip(click: Click): void {
    this.sell(click, 'skip', () => {
      levelEvents.emit('game_success2', 'skipped');
      this.close();
    });
  }

  btnClick_whatWrong(click: Click): void {
    this.sell(click, 'whywrong', () => {
      this.named('btnWhatWrong').active = false;
      this.#closeRanks();
      this.#say(this._failTipsStr);
      const cover = shield(this.node); // a second tap is not meant for the button that comes there
      this.after(DOUBLE_TAP_SECONDS, () => cover.destroy());
    });
  }

  btnClick_back(click: Click): void {
    if (!this.accepts(click)) return;
    leaveLevel();
    this.close();
  }

  btnClick_replay(click: Click): void {
    if (!this.accepts(click)) return;
    ManageCtl.myMsgCtl.emit('gameRestart');
    this.close();
  }
}
