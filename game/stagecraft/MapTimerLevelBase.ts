import { Label } from '../../engine/label.ts';
import { tween } from '../../engine/tween.ts';
import type { MapWatcher } from '../common/component/doubleFingerScale/doubleFingerScaleCtl.ts';
import type { Scene } from '../common/scene.ts';
import { BoxLevel } from './BoxLevel.ts';

/** What stands above or below the picture: a collection list of one or two rows, or somebody's head. */
export const GameType = { NONE: 0, SINGLE: 1, DOUBLE: 2, HOST: 3 } as const;

const NOTICE_SECONDS = 1.5;

/** A level on a picture that can be moved and zoomed. Its own time, if it has any, begins when the player first touches the picture. */
export abstract class MapTimerLevelBase<S extends Scene = Scene> extends BoxLevel<S> implements MapWatcher {
  gameType: number = GameType.NONE;
  /** Seconds of the level's own countdown. */
  _allTime = 300;
  /** The finger is moving or zooming the picture, so what it does is no tap. */
  _scaleOrMoveMapFlag = false;

  /** Binds what the scene has of the level. Hunts do so again for each scene. */
  protected _initVars(): void {}
  /** The level's own values, `_allTime` for one. */
  protected _initOtherVars(): void {}

  override onLoad(): void {
    super.onLoad();
    this._initVars();
    this._initOtherVars();
    this.setClock(this._allTime, () => this.#timeOut(), '时间：');
  }

  // ---- time --------------------------------------------------------------------------------------

  beginTime(): void {
    this.clock?.begin();
  }

  #timeOut(): void {
    this.state = 'over';
    this.playError(undefined, 1);
    this.showTipNode('时间到了');
  }

  // ---- told by the picture -----------------------------------------------------------------------

  singleTouchCb(): void {}
  imgScaleCb(): void {
    this._scaleOrMoveMapFlag = true;
    this.beginTime();
  }
  touchMoveCb(): void {
    this._scaleOrMoveMapFlag = true;
  }
  touchEndCb(): void {
    this._scaleOrMoveMapFlag = false;
    this.beginTime();
  }

  /** A notice that pops up and goes. */
  showTipNode(text: string): void {
    const plate = this.dict.get('tipNode');
    if (!plate) return;
    plate.find('lbTip')!.get(Label)!.text = text;
    plate.stopTweens();
    Object.assign(plate, { active: true, scaleX: 0, scaleY: 0, opacity: 0 });
    tween(plate)
      .to(0.15, { scaleX: 1, scaleY: 1, opacity: 255 })
      .wait(NOTICE_SECONDS)
      .to(0.15, { scaleX: 0, scaleY: 0, opacity: 0 })
      .start();
  }
}
