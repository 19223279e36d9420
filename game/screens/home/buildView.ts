import { events } from '../../../engine/events.ts';
import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import type { Click } from '../../../engine/widgets/index.ts';
import type { RowOf, Table } from '../../data/jsonName.ts';
import { myJsonCtl } from '../../data/myJsonCtl.ts';
import { LOVE_LOST_IN_AN_HOUR } from '../../data/PlayerRecord.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { getTime } from '../../services/MyTool.ts';
import { sendEventShuShu } from '../../services/statsCtl.ts';
import { baseCompont } from '../baseCompont.ts';
import { scaleAnimation_onec } from '../parts/MyAnimationTool.ts';
import { myBtnClick } from '../parts/myBtnClick.ts';

/** Things that change more than their own picture. */
const [MOTHERS_DRESS, BABYS_DRESS, BED, ROOF] = [3, 5, 7, 8];
/** Their animations in old and in new clothes; first while it rains in, then under a roof. */
const MOTHER = ['animation1', 'animation2', 'animation3', 'animation4'];
const BABY = ['animation', 'animation2', 'animation1', 'animation3'];
const AGAINST_RAIN = ['shuiliu1', 'yupeng2', 'yupeng', 'zhuzi1', 'zhuzi2', 'zhuzi3'];

const HUNGRY = '肚子一直在唱歌，还跑调了';
/** The child's animation in old clothes and in the rain, as long as there is something to eat. */
const FED = 'fed';
const FULL_LOVE = 100;
const FULL_BAR = 496;
/** A shorter one would lose its round ends. */
const SHORTEST_BAR = 46;
const TICK_SECONDS = 60;
const BUILD_SECONDS = 1.2;
const FALL_SECONDS = 0.5;
/** From somebody's head to the middle of the bubble above it. */
const BUBBLE = { x: 110, y: 94 };

/** Where food flies to. */
export const loveIcon: { mIconLoveNode: Node | undefined } = { mIconLoveNode: undefined };

/** The family's home. Levels bring its things within reach, a tap builds them, and somebody always has a word to say. */
export class buildView extends baseCompont {
  /** How far the rain sinks until it looks as before. */
  fall = 0;
  _buildFlag = false;
  readonly _loveTimeCallback = () => this.loveTimeCallback();
  #things: Table<RowOf<'build'>> | undefined;

  override onLoad(): void {
    super.onLoad();
    this.hear('updateLoveCount', this.onUpdateLoveCount);
    this.hear('loadServerDataDone', this.initData);
    events.on('hidden', this.#goAway, this);
    for (const item of this.#items) {
      const found = this.named('buildNode').find(`${item.name}/1`);
      for (const node of found ? [item, found] : [item]) {
        node.on('touchStart', () => this.touchStart(item));
        node.on('touchEnd', () => this.touchEnd(item));
        node.on('touchCancel', () => this.#release(item));
      }
      this.#thing(Number(item.name)).on('touchEnd', () => this.#touchThing(item));
    }
    const rain = this.named('rain');
    tween(rain).by(FALL_SECONDS, { y: -this.fall }).set({ y: rain.y }).forever().start();
  }

  override onDestroy(): void {
    this.#goAway();
    super.onDestroy();
  }

  override start(): void {
    const { audioManager, gameData } = ManageCtl;
    const isHeard = gameData.showBgmFlag && audioManager.m_curMusicPath === 'a_homeBg';
    if (!isHeard) audioManager.PlayBGM('a_homeBg'); // a level was played before, or a mode with its own music listed
    gameData.showBgmFlag = true;
    loveIcon.mIconLoveNode = this.named('iconLoveNode');
    gameData.settleLove();
    this.onUpdateLoveCount();
    if (gameData.getLoveInfo().count === 0) this.#say('baby', HUNGRY, 2.5);
  }

  // ---- things ----------------------------------------------------------------------------------------

  get #items(): readonly Node[] {
    return this.named('upgradParentNode').children;
  }

  /** The thing that is seen when it is built. */
  #thing(id: number): Node {
    if (id === MOTHERS_DRESS) return this.named('motherEffect');
    if (id === BABYS_DRESS) return this.named('babyEffect');
    return this.named('buildNode').find(`${id}/2`)!;
  }

  /** Shows what is built, and what can be. */
  async initData(): Promise<void> {
    const { gameData } = ManageCtl;
    this.#showFamily();
    for (const item of this.#items) {
      const id = Number(item.name);
      item.active = !gameData.isBuildDoneById(id); // a home that asks for more levels today takes nothing back
      if (!item.active) this.setBuildNodeDone(id);
    }
    this.#things = await myJsonCtl.getJson('build');
    if (!this.node.valid || !this.#things) return;
    const passed = gameData.getPassLvCount();
    for (const item of this.#items) {
      item.child('unlock')!.active = (this.#things[item.name]?.unlock ?? Number.POSITIVE_INFINITY) <= passed;
    }
    const first = this.#items.find(item => item.name === '1')!;
    this.named('handNode').active = first.active && first.child('unlock')!.active;
  }

  setBuildNodeDone(id: number): void {
    const thing = this.named('buildNode').child(`${id}`);
    if (thing) [thing.child('1')!.active, thing.child('2')!.active] = [false, true];
    if (id === BED) [this.named('bed1').active, this.named('bed2').active] = [false, true];
    if (id !== ROOF) return;
    this.named('toyNode').active = true;
    this.named('rainNode').active = false;
    this.named('rainSky').active = false;
    this.named('rooms').color = '#ffffff';
    for (const slot of AGAINST_RAIN) this.named('motherEffect').get(Skeleton)!.setSlot(slot, 0);
  }

  #showFamily(): void {
    const { gameData } = ManageCtl;
    const roof = gameData.isBuildDoneById(ROOF) ? 2 : 0;
    const isFed = gameData.getLoveInfo().count > 0;
    const play = (name: string, acts: readonly string[], dress: number) => {
      const figure = this.named(name).get(Skeleton)!;
      const act = acts[roof + Number(gameData.isBuildDoneById(dress))]!;
      if (figure.current?.name !== act) figure.play(act);
    };
    play('motherEffect', MOTHER, MOTHERS_DRESS);
    play('babyEffect', isFed ? [FED, ...BABY.slice(1)] : BABY, BABYS_DRESS);
  }

  // ---- building --------------------------------------------------------------------------------------

  touchStart(item: Node): void {
    ManageCtl.persistRootNode.playBtnSound();
    if (this._buildFlag) return;
    this.#release(item);
    tween(item).to(0.15, { scaleX: 1.1, scaleY: 1.1 }).start();
  }

  #release(node: Node): void {
    node.stopTweens();
    node.scale = 1;
  }

  touchEnd(item: Node): void {
    if (this._buildFlag) return;
    this.#release(item);
    const id = Number(item.name);
    const thing = this.#things?.[id];
    if (!thing) {
      this.initData(); // the table may come this time
      return;
    }
    const { gameData, myMsgCtl } = ManageCtl;
    if (!item.child('unlock')!.active) {
      myMsgCtl.emit('showPopup_buildTipView', { id, unlock: thing.unlock });
      return;
    }
    sendEventShuShu('Build_Progress', { itemid: id, maxlv: gameData.getPassLvCount() });
    gameData.addBuildDoneById(id);
    this.showBuildAnimation(id, item);
  }

  showBuildAnimation(id: number, item: Node): void {
    this._buildFlag = true;
    item.active = false;
    this.named('handNode').active = false;
    ManageCtl.audioManager.PlayEffect('a_build_hammer');
    const effect = this.named('buildEffect');
    effect.active = true;
    effect.worldPosition = item.worldPosition;
    this.named('hammer').get(Skeleton)!.play('animation');
    this.named('pro').get(Skeleton)!.play('animation', false);
    this.after(BUILD_SECONDS, () => {
      effect.active = false;
      this.initData();
      this.showMsg(id);
      this._buildFlag = false;
      ManageCtl.myMsgCtl.emit('setMainPage', 'btnBuild'); // there may be less to do here now
    });
  }

  /** Things that are built already still like to be noticed. People in old clothes send the player to their new ones. */
  #touchThing(item: Node): void {
    if (item.active) this.touchEnd(item);
    else if (!this._buildFlag && myBtnClick.instance.baseBtnClick(`${this.node.name}${item.name}`)) {
      this.showMsg(Number(item.name));
    }
  }

  /** Somebody talks about the thing, which hops for joy. */
  showMsg(id: number): void {
    const row = this.#things?.[id];
    if (!row) return;
    ManageCtl.audioManager.PlayEffect(`a_build_${id}`);
    const thing = this.#thing(id).parent!;
    this.#release(thing); // it may still hop
    scaleAnimation_onec(thing, 0.15, 0.15, 0.15);
    const place = this.#items.find(item => item.name === `${id}`)!;
    this.#say(row.aperson, row.atext, row.atime, place.x > this.named(`talk_${row.aperson}`).x ? -1 : 1);
  }

  /** The bubble opens to the right, or with -1 to the left: away from what the talk is about. */
  #say(who: string, text: string, seconds: number, side: 1 | -1 = 1): void {
    const head = this.named(`talk_${who}`);
    const box = this.named('msgNode');
    box.position = { x: head.x + side * BUBBLE.x, y: head.y + BUBBLE.y };
    this.named('bubble').scaleX = side;
    this.write('lbMsg', text.replace('，', '，\n')); // where one takes breath
    box.active = true;
    box.stopTweens();
    tween(box).wait(seconds).set({ active: false }).start();
  }

  // ---- love ------------------------------------------------------------------------------------------

  /** From now on the family misses him. */
  #goAway(): void {
    const { gameData } = ManageCtl;
    if (gameData.getLoveInfo().offline === -1) gameData.setLoveInfoOfflineTime(getTime());
  }

  setImgLovePro(): void {
    const { count } = ManageCtl.gameData.getLoveInfo();
    const bar = this.named('imgProLove');
    bar.active = count > 0;
    bar.width = Math.max(SHORTEST_BAR, (FULL_BAR * Math.min(count, FULL_LOVE)) / FULL_LOVE);
    this.write('lbLoveCount', `${Math.min(FULL_LOVE, Math.ceil(count))}%`);
    this.#showFamily();
  }

  onUpdateLoveCount(): void {
    this.setImgLovePro();
    this.cancel(this._loveTimeCallback);
    this.every(TICK_SECONDS, this._loveTimeCallback);
  }

  loveTimeCallback(): void {
    ManageCtl.gameData.addLoveCount((-TICK_SECONDS / 3600) * LOVE_LOST_IN_AN_HOUR);
    this.setImgLovePro();
  }

  // ---- buttons ---------------------------------------------------------------------------------------

  btnClick_play(click: Click): void {
    if (!this.accepts(click)) return;
    ManageCtl.gameData.returnToMainLine();
    ManageCtl.myMsgCtl.emit('showLevelView'); // which takes this page's place
  }

  btnClick_set(click: Click): void {
    if (this.accepts(click)) ManageCtl.myMsgCtl.emit('showPopup_setView');
  }

  btnClick_shop(click: Click): void {
    if (this.accepts(click)) ManageCtl.myMsgCtl.emit('showPopup_loveShopView');
  }
}
