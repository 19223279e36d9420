import { assets } from '../../engine/assets.ts';
import { audio, type Clip } from '../../engine/audio.ts';
import { clock } from '../../engine/clock.ts';
import { Component } from '../../engine/component.ts';
import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import { Pool } from '../../engine/pool.ts';
import { copy } from '../../engine/prefab.ts';
import { stage } from '../../engine/stage.ts';
import { tween } from '../../engine/tween.ts';
import { AUDIO_URL, domain } from '../common/LevelConstant.ts';
import { switches } from '../common/switches.ts';
import { AudioManager } from '../services/AudioManager.ts';
import { developer } from '../services/MyAdCtl.ts';
import { notices } from '../services/notices.ts';

/** Longer notices get more lines. */
const WIDEST_LINE = 650;
const MARGIN = { x: 36, y: 21 };
const GAP = 14;
const RISE = 100;
const RISE_SECONDS = 0.3;
const POOL_AT_START = 5;
const POOL_KEEPS = 3;
/** A short wait needs no sign: it would only flicker. */
const PATIENCE_SECONDS = 0.4;
/** The player need not hear all the time that the line is bad. */
const BAD_LINE_SECONDS = 6;

/** Stands before all scenes and outlives them: notices, the sound of buttons, and the sign that something is on its way. */
export class myPersistRootNode extends Component {
  /** The look of a notice: "bg_tip" with the label "lbTips". */
  tipsNode!: Node;
  videoIcon: Node | undefined;
  busyNode: Node | undefined;
  buttonSound: Clip | undefined;

  /** For developers: videos count as watched. */
  lookVidepDebugFlag = false;
  /** For developers: levels show their BaseIDs. */
  debug = false;

  readonly _tipsPool = new Pool();
  /** How far the plates of the notices on the screen have made room. */
  readonly #lifts = new Map<Node, number>();
  readonly #works = new Set<object>();
  #isFetching = false;
  #busySeconds = 0;
  #toldOfBadLineAt = Number.NEGATIVE_INFINITY;

  override onLoad(): void {
    stage.persist(this.node);
    for (let i = 0; i < POOL_AT_START; i++) this._tipsPool.put(copy(this.tipsNode));
    this.tipsNode.active = false;
    if (this.busyNode) this.busyNode.active = false;
    this.#fetchSound();
  }

  async #fetchSound(): Promise<void> {
    if (this.#isFetching) return;
    this.#isFetching = true;
    try {
      this.buttonSound = await assets.sound(`${domain}${AUDIO_URL.CLICK}.mp3`);
    } catch (error) {
      console.warn('buttons are silent:', error);
    }
    this.#isFetching = false;
  }

  override start(): void {
    switches.game_videoIcon = this.videoIcon;
    developer.skipsVideos = () => this.lookVidepDebugFlag;
    notices.root = this;
  }

  override onDisable(): void {
    this._tipsPool.clear();
  }

  override update(seconds: number): void {
    this.#busySeconds = this.#works.size > 0 ? this.#busySeconds + seconds : 0;
    if (!this.busyNode) return;
    this.busyNode.active = this.#busySeconds > PATIENCE_SECONDS && switches.mainScene !== undefined; // the start has its bar
    if (!this.busyNode.active) return;
    for (const [i, dot] of this.busyNode.children.entries()) {
      dot.y = Math.max(0, Math.sin(this.#busySeconds * 6 - i * 0.8)) * 14; // they hop one after the other
    }
  }

  /** A short notice. Those that are still there make room for it. */
  showTipsUI(text: string, seconds = 1): void {
    const notice = this._tipsPool.get() ?? copy(this.tipsNode);
    notice.active = true;
    this.node.add(notice);
    const plate = write(notice, text);
    for (const [other, lift] of this.#lifts) {
      this.#lifts.set(other, lift + plate.height + GAP);
      other.stopTweens();
      tween(other)
        .to(RISE_SECONDS, { y: this.#lifts.get(other)! }, 'quadOut')
        .start();
    }
    this.#lifts.set(plate, 0);
    notice.stopTweens();
    notice.position = this.tipsNode.position;
    tween(notice)
      .by(RISE_SECONDS, { y: RISE })
      .wait(seconds)
      .call(() => {
        this.#lifts.delete(plate);
        if (this._tipsPool.size >= POOL_KEEPS) notice.destroy();
        else this._tipsPool.put(notice);
      })
      .start();
  }

  /** A sound that is not there is fetched anew: the line may be better now. */
  playBtnSound(): void {
    if (!this.buttonSound) this.#fetchSound();
    else if (AudioManager.instance.isAudioOn) audio.play(this.buttonSound);
  }

  /** Shows that something is on its way, until the function that it gives is called. It covers nothing. */
  showBusy(): () => void {
    const work = {};
    this.#works.add(work);
    return () => void this.#works.delete(work);
  }

  tellOfBadLine(): void {
    const now = clock.now() / 1000;
    if (now - this.#toldOfBadLineAt < BAD_LINE_SECONDS) return;
    this.#toldOfBadLineAt = now;
    this.showTipsUI('网络不太好，正在重试', 2);
  }
}

function write(notice: Node, text: string): Node {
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
  plate.stopTweens();
  plate.y = 0;
  return plate;
}
