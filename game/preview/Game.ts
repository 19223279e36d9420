/*
 * Loads one level after another into a container and offers its maker tools around it: tips,
 * answers, mistakes, revival and backgrounds. `#show` sets and stores the number and `again` loads
 * it, so stepping, jumping and the events of the level all end there. Loading takes time, so what
 * comes back late is checked before it touches the scene. The nodes are found by path, and a
 * missing one throws.
 */
import { assets } from '../../engine/assets.ts';
import { Component } from '../../engine/component.ts';
import { Label } from '../../engine/label.ts';
import { Node } from '../../engine/node.ts';
import { Sprite } from '../../engine/sprite.ts';
import { storage } from '../../engine/storage.ts';
import { tween } from '../../engine/tween.ts';
import { EditBox } from '../../engine/widgets/index.ts';
import { loadPrefab, loadTable } from '../common/bundle.ts';
import { _downloadSpriteFrame } from '../common/level/store.ts';
import { levelEvents } from '../common/levelEvents.ts';
import { switches } from '../common/switches.ts';
import type { LevelRow, Table } from '../data/jsonName.ts';
import type { TipGiver } from '../screens/play/gameView_tips.ts';
import { FAIL_TIP } from '../stagecraft/ZcTipHelper.ts';

const LAST_LEVEL = 'zoviv_level_last_id';
const [WHITE, CREAM] = ['#ffffff', '#f5ebcf'];
const PANEL_WIDTH = 300;
const PICTURE_SIZE = 0.6;
const TIP = 'prefab/tips/vulko_qiv_tip';
const RESTARTS = ['game_initLevel', 'onRestartBtn', 'game_restart'] as const;

/** Help that a level can give to its makers. */
interface Helpful extends TipGiver {
  func_getAnswer?(): string | undefined;
}

/** Any level by its number, with its tips and answers at hand and no game around it: for whoever makes it. */
export class Game extends Component {
  /** The BaseID, as it was typed or counted. Whoever opens the preview may name the first; otherwise it is the last one seen. */
  _levelID: number | string = '';
  _reviveFunc: (() => void) | undefined;
  #loads = 0;
  #isPanelOut = false;

  override onLoad(): void {
    // Makes the preview reachable by this name from the console.
    Object.assign(globalThis, { zoviv_level: this });
    switches.inEditor = true;
    for (const event of RESTARTS) levelEvents.on(event, this.again, this);
    levelEvents.on('game_success2', this.next, this);
    levelEvents.on('game_showbg', () => void (this.#part('Operation').opacity = 255), this);
    levelEvents.on('game_hidebg', () => void (this.#part('Operation').opacity = 0), this);
    levelEvents.on('levelFailEvent', this.#offerRevive, this);
    levelEvents.on('zc_tips_delete', this.closeToast, this);
    // A number set beforehand wins over the stored one. With neither, the container stays as it is
    // until a level is asked for.
    const first = this._levelID || storage.getItem(LAST_LEVEL);
    if (first) this.#show(first);
  }

  override onDestroy(): void {
    switches.inEditor = false;
  }

  #part(path: string): Node {
    const node = this.node.find(path);
    if (!node) throw new Error(`the preview has no "${path}"`);
    return node;
  }

  #write(path: string, text: string): void {
    this.#part(path).get(Label)!.text = text;
  }

  /**
   * The components of the level on show, or an empty list while there is none. They are only taken
   * to be helpful, which is why the callers ask with `?.`.
   */
  get #levels(): readonly Helpful[] {
    const level = this.#part('Container').children.find(node => node.valid);
    return (level?.components ?? []) as readonly Helpful[];
  }

  // ---- which level -------------------------------------------------------------------------------------

  #show(id: number | string): void {
    this._levelID = id;
    // Stored before anything is loaded, so a number without a level is remembered as well.
    storage.setItem(LAST_LEVEL, String(id));
    this.#part('Operation/Editbox Level').get(EditBox)!.text = id;
    this.again();
  }

  /** The same level from its beginning. */
  async again(): Promise<void> {
    // Each call takes a number and only the latest may go on. If a second call comes while the
    // first still loads, the first finds 2 instead of its 1 and gives up.
    const load = ++this.#loads;
    for (const panel of ['Toast', 'Popup/TipsPanel', 'Popup/RevivePanel', 'Popup/WrongPanel']) this.#close(panel);
    const prefab = await loadPrefab('level', `prefab/level/vulko_qiv_level${this._levelID}`).catch(error => {
      console.error(error);
      return undefined;
    });
    if (!this.node.valid || load !== this.#loads) return;
    const container = this.#part('Container');
    // Only now, after the wait, so the old level stays on show until the new one is ready.
    container.removeAllChildren();
    container.add(prefab?.build() ?? nothing());
  }

  next(): void {
    this.#step(1);
  }
  prev(): void {
    this.#step(-1);
  }

  /** To the nearest number that is a level: away from zero, or back. */
  async #step(away: 1 | -1): Promise<void> {
    // Without the table no distance is left, and the step is simply one.
    const levels = await loadTable<Table<LevelRow>>('all').catch(() => ({}));
    const size = Math.abs(Number(this._levelID) || 0); // now: an earlier press may have gone on meanwhile
    // At 5, with levels 3, 8 and 12, `next` gets -2, 3 and 7 and goes 3 further, to 8; `prev` gets
    // 2, -3 and -7 and goes to 3.
    const further = Object.values(levels)
      .map(({ BaseID }) => (Math.abs(BaseID) - size) * away)
      .filter(distance => distance > 0);
    // Keeps the side of zero: from -5 the same table leads to -8. Zero itself counts as negative.
    const sign = Number(this._levelID) > 0 ? 1 : -1;
    this.#show(sign * (size + away * Math.min(...(further.length > 0 ? further : [1]))));
  }

  jump(): void {
    this.#show(Number(this.#part('Operation/Editbox Level').get(EditBox)!.text));
  }

  // ---- help --------------------------------------------------------------------------------------------

  tips(): void {
    const texts = this.#levels.map(level => level.func_getTips?.());
    this.#tell(texts, `${this._levelID}-tip`);
  }
  answer(): void {
    this.#tell(this.#answers, `${this._levelID}`);
  }

  /** All that is still to do. */
  get #answers(): readonly (string | undefined)[] {
    // A level's own answer comes first; otherwise its helper is asked for all ids still on the
    // list.
    return this.#levels.map(level => level.func_getAnswer?.() ?? level.tipHelper?.get(level.tipHelper.idList));
  }

  /**
   * The toast holds one text, so the last of several remains. The picture follows on its own and
   * may come without any text.
   */
  async #tell(texts: readonly (string | undefined)[], name: string): Promise<void> {
    for (const text of texts.filter(Boolean)) {
      this.#part('Toast').active = true;
      this.#write('Toast/ScrollView/Layout/Text', text!);
    }
    const picture = await this.#picture(name);
    if (!picture || !this.node.valid) return;
    const content = this.#part('Popup/TipsPanel/Content');
    content.removeAllChildren();
    picture.scale = PICTURE_SIZE;
    content.add(picture);
    this.#part('Popup/TipsPanel').active = true;
  }

  /** The level's own tip, or its picture in a frame that all share. */
  async #picture(name: string): Promise<Node | undefined> {
    const own = await loadPrefab('level', TIP + name).catch(() => undefined);
    if (own) return own.build();
    // Asked for before the frame is built, so no frame appears around a picture that can't be had.
    if (!(await _downloadSpriteFrame(`tips/cf20000/${name}`).catch(() => undefined))) return undefined;
    const frame = (await loadPrefab('level', `${TIP}-picture`)).build();
    frame.children[0]!.name = name;
    return frame;
  }

  /** Shows the mistake in the level. */
  wrongHere(): void {
    // `tips` and `tips_record_id` run side by side: the id at the same index tells whether a tip
    // is a mistake. Components without a helper count as having none.
    const faults = this.#levels.flatMap(
      ({ tipHelper: { tips, tips_record_id: ids } = { tips: [], tips_record_id: [] } }) =>
        tips.filter((_, i) => String(ids[i]) === FAIL_TIP),
    );
    if (faults.length === 0) return;
    this.#write('Popup/WrongPanel/ScrollView/Layout/Text', faults.join('\n'));
    this.#part('Popup/WrongPanel').active = true;
  }

  logAnswer(): void {
    for (const text of this.#answers) if (text) console.log(text);
  }

  #offerRevive(text: string, revive?: () => void): void {
    this._reviveFunc = revive;
    this.#write('Popup/RevivePanel/Text', text || '是否复活');
    this.#part('Popup/RevivePanel').active = true;
  }

  revive(): void {
    this.#close('Popup/RevivePanel');
    // Forgotten before the call, so a second press does nothing, and an offer made during the call
    // is not wiped out.
    const revive = this._reviveFunc;
    this._reviveFunc = undefined;
    revive?.();
  }

  closeToast(): void {
    this.#close('Toast');
  }
  closeTips(): void {
    this.#close('Popup/TipsPanel');
  }
  closeWrong(): void {
    this.#close('Popup/WrongPanel');
  }
  #close(panel: string): void {
    this.#part(panel).active = false;
  }

  // ---- how it looks ------------------------------------------------------------------------------------

  slidePanel(): void {
    this.#isPanelOut = !this.#isPanelOut;
    const panel = this.#part('Tools');
    // A quick second press would otherwise leave two tweens pulling at the same x.
    panel.stopTweens();
    tween(panel)
      .to(0.15, { x: this.#isPanelOut ? -PANEL_WIDTH : 0 })
      .start();
  }

  /** One overlay after the other, then none. */
  switchSpe(): void {
    const overlays = this.#part('Specification').children;
    // With none shown this is -1, so the first comes next. After the last one the index matches
    // nothing and all are off.
    const shown = overlays.findIndex(({ active }) => active);
    for (const [i, overlay] of overlays.entries()) overlay.active = i === shown + 1;
  }

  switchUI(): void {
    const opacity = this.#part('Operation').opacity === 255 ? 0 : 255;
    for (const path of ['Operation', 'Specification', 'Tools/Edge/Button']) this.#part(path).opacity = opacity;
  }

  switchBackground(): void {
    const ground = this.#part('Sprite Background');
    const { text } = this.#part('Tools/Edge/Layout/Editor BackgroundColor').get(EditBox)!;
    // The # may be left out and case doesn't matter: F5EBCF becomes #f5ebcf. Anything that isn't
    // six hex digits switches between white and cream instead.
    const wanted = text.toLowerCase().replace(/^#?/, '#');
    if (/^#[\da-f]{6}$/.test(wanted)) ground.color = wanted;
    else ground.color = ground.color === WHITE ? CREAM! : WHITE!;
  }

  /** Any picture of the device behind the level. */
  uploadBackground(): void {
    const field = Object.assign(document.createElement('input'), { type: 'file', accept: 'image/*' });
    field.onchange = async () => {
      const [file] = field.files ?? [];
      // The choice may come back without a file, and then the background stays.
      if (!file) return;
      const address = URL.createObjectURL(file);
      const texture = await assets.texture(address);
      // Only after the texture has loaded, since the address is dead from here on; kept, it would
      // hold the file in memory.
      URL.revokeObjectURL(address);
      const ground = this.#part('Sprite Background');
      Object.assign(ground, { width: texture.width, height: texture.height, color: WHITE });
      ground.get(Sprite)!.frame = { texture };
    };
    field.click();
  }
}

/**
 * Stands in the container when the prefab could not be loaded, so the preview says so instead of
 * staying blank.
 */
function nothing(): Node {
  const node = new Node('none');
  node.color = '#000000';
  node.put(new Label(), { fontSize: 80, lineHeight: 90, text: '关卡资源不存在' });
  return node;
}
