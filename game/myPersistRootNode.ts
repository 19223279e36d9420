import { assets } from '../engine/assets.ts';
import { audio, type Clip } from '../engine/audio.ts';
import { Component } from '../engine/component.ts';
import { Label } from '../engine/label.ts';
import type { Node } from '../engine/node.ts';
import { Pool } from '../engine/pool.ts';
import { copy } from '../engine/prefab.ts';
import { stage } from '../engine/stage.ts';
import { tween } from '../engine/tween.ts';
import { AUDIO_URL, domain } from './common/LevelConstant.ts';
import { developer } from './common/MyAdCtl.ts';
import { switches } from './common/switches.ts';
import { ManageCtl } from './ManageCtl.ts';

/** Longer notices get more lines. */
const WIDEST_LINE = 650;
const MARGIN = { x: 36, y: 21 };
const RISE = 100;
const RISE_SECONDS = 0.3;
const POOL_AT_START = 5;
const POOL_KEEPS = 3;
/** A short wait needs no sign: it would only flicker. */
const PATIENCE_SECONDS = 0.4;

/** Stands before all scenes and outlives them: notices, the sound of buttons, and the sign that something is on its way. */
export class myPersistRootNode extends Component {
  /** What a notice looks like: "bg_tip" with the label "lbTips". */
  tipsNode!: Node;
  videoIcon: Node | undefined;
  busyNode: Node | undefined;
  buttonSound: Clip | undefined;

  /** For developers: videos count as watched. */
  lookVidepDebugFlag = false;
  /** For developers: levels show their BaseIDs. */
  debug = false;

  readonly _tipsPool = new Pool();
  #works = 0;
  #busySeconds = 0;

  override onLoad(): void {
    stage.persist(this.node);
    for (let i = 0; i < POOL_AT_START; i++) this._tipsPool.put(copy(this.tipsNode));
    this.tipsNode.active = false;
    if (this.busyNode) this.busyNode.active = false;
    assets
      .sound(`${domain}${AUDIO_URL.CLICK}.mp3`)
      .then(clip => void (this.buttonSound = clip))
      .catch(error => console.warn('buttons stay silent:', error));
  }

  override start(): void {
    switches.game_videoIcon = this.videoIcon;
    developer.skipsVideos = () => this.lookVidepDebugFlag;
    ManageCtl.setMyPersistRootNode(this);
  }

  override onDisable(): void {
    this._tipsPool.clear();
  }

  override update(seconds: number): void {
    this.#busySeconds = this.#works > 0 ? this.#busySeconds + seconds : 0;
    if (this.busyNode) this.busyNode.active = this.#busySeconds > PATIENCE_SECONDS;
  }

  /** A short notice. Several may be seen at once, the newest on top. */
  showTipsUI(text: string, seconds = 1): void {
    const notice = this._tipsPool.get() ?? copy(this.tipsNode);
    notice.active = true;
    this.node.add(notice);
    write(notice, text);
    notice.stopTweens();
    notice.position = this.tipsNode.position;
    tween(notice)
      .by(RISE_SECONDS, { y: RISE })
      .wait(seconds)
      .call(() => {
        if (this._tipsPool.size >= POOL_KEEPS) notice.destroy();
        else this._tipsPool.put(notice);
      })
      .start();
  }

  playBtnSound(): void {
    if (ManageCtl.audioManager.isAudioOn && this.buttonSound) audio.play(this.buttonSound);
  }

  /** Shows until the end of `work` that something is on its way. It covers nothing: the player may do something else. */
  showBusy(work: Promise<unknown>): void {
    this.#works++;
    const done = () => void this.#works--;
    work.then(done, done);
  }
}

function write(notice: Node, text: string): void {
  const plate = notice.child('bg_tip')!;
  const words = plate.child('lbTips')!;
  const label = words.get(Label)!;
  label.overflow = 'grow';
  label.text = text;
  if (words.width >= WIDEST_LINE) {
    words.width = WIDEST_LINE;
    label.overflow = 'growDown';
  }
  plate.width = words.width + 2 * MARGIN.x;
  plate.height = words.height + 2 * MARGIN.y;
}
