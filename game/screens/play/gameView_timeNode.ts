import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { levelEvents } from '../../common/levelEvents.ts';
import { shield } from '../../common/shield.ts';
import { switches } from '../../common/switches.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { changeSecondToClock } from '../../services/MyTool.ts';
import { baseCompont } from '../baseCompont.ts';

type TimeState = 'init' | 'play' | 'win' | 'lose';

const URGENT_SECONDS = 3;
const URGENT_COLOR = '#ff8b9c';
const CALM_COLOR = '#ffd36b';

/** The time that a level gives. It stands still while anything covers the level. */
export class gameView_timeNode extends baseCompont {
  _state: TimeState = 'init';
  _initTime = 180;
  _allTime = 180;
  /** Asked when the time is up: a move that is just being played out may still win. */
  isDeciding = (): boolean => false;
  /** The level isn't seen yet, its time begins with the first deed, or it is decided. */
  isWaiting = (): boolean => false;
  /** Takes no touch any more from the last second on. */
  level = (): Node | undefined => undefined;
  #shield: Node | undefined;
  /** This countdown holds a pause of the game. */
  _gamePauseFlag = false;

  override onLoad(): void {
    super.onLoad();
    levelEvents.on('game_success2', this.onGameSuccess, this);
    this.hear('addGameTime', seconds => this.addGameTime(seconds));
  }

  override start(): void {
    this.every(1, () => this.timeCallback());
  }

  override onDestroy(): void {
    if (this._gamePauseFlag) ManageCtl.gameResume();
    this._gamePauseFlag = false;
    super.onDestroy();
  }

  beginTime(seconds: number): void {
    this._initTime = seconds;
    this.node.active = true;
    this.restartTime();
    this.setState('play');
  }

  restartTime(): void {
    this._allTime = this._initTime;
    this.#shield?.destroy();
    this.#shield = undefined;
    this.#write();
  }

  /** A level without a countdown has all the time in the world. */
  addGameTime(seconds: number): void {
    if (!this.node.active) return;
    this._allTime += seconds;
    this.#shield?.destroy();
    this.#shield = undefined;
    this.#write();
    this.setState('play');
  }

  /** A revive is worth something: there are at least so many seconds to play. */
  leaveTime(seconds: number): void {
    this.addGameTime(Math.max(0, seconds - this._allTime));
  }

  hideTime(): void {
    this.node.active = false;
  }

  setState(state: TimeState): void {
    this._state = state;
  }

  onGameSuccess(): void {
    this.setState('win');
  }

  timeCallback(): void {
    if (this._state !== 'play' || !this.node.active) return;
    const covered = isUnderScreen();
    if (covered) console.log('## 暂停');
    if (covered !== this._gamePauseFlag) {
      this._gamePauseFlag = covered;
      if (covered) ManageCtl.gamePause();
      else ManageCtl.gameResume();
    }
    if (covered || switches.level_gamePause || this.isWaiting()) return;
    this._allTime--;
    this.setTime();
  }

  setTime(): void {
    if (this._state !== 'play') return;
    this._allTime = Math.max(0, this._allTime);
    this.#write();
    if (this._allTime <= URGENT_SECONDS) {
      const words = this.named('lbTime');
      words.stopTweens();
      words.scale = 1;
      tween(words).to(0.3, { scaleX: 1.2, scaleY: 1.2 }).to(0.3, { scaleX: 1, scaleY: 1 }).start();
    }
    this.#end();
  }

  /** The last move is played out, and ends the level or its time. */
  override update(): void {
    if (this._allTime <= 0 && !switches.level_gamePause && !isUnderScreen()) this.#end();
  }

  #end(): void {
    if (this._state !== 'play' || this._allTime > 0) return;
    const level = this.level();
    if (level) this.#shield ??= shield(level);
    if (this.isDeciding()) return;
    this.setState('lose');
    console.log('## 时间到了');
    ManageCtl.myMsgCtl.emit('showPopup_gameTimeOutView');
  }

  #write(): void {
    const words = this.named('lbTime');
    words.get(Label)!.text = `倒计时:${changeSecondToClock(this._allTime)}`;
    words.color = this._allTime <= URGENT_SECONDS ? URGENT_COLOR : CALM_COLOR;
  }
}

/** A popup or another screen stands over the level. */
export const isUnderScreen = (): boolean =>
  [...ManageCtl.uiManage.m_uiList].some(([name, { valid, active }]) => name !== 'gameView' && valid && active);
