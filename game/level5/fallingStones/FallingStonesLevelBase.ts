import { distance, type Point } from '../../../engine/geometry.ts';
import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { Pool } from '../../../engine/pool.ts';
import { copy } from '../../../engine/prefab.ts';
import { random } from '../../../engine/random.ts';
import { fingers, type Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { onClickEvent, playSpineCallBack, touchEvent } from '../../common/LevelUtil.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import type { Fleeting } from '../../stagecraft/remember.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import type { LevelTable } from '../../stagecraft/ZovivLevelBase.ts';
import { type Coin, CoinBoard, type Direction } from './CoinBoard.ts';
import { StoneOutWatcher } from './StoneOutWatcher.ts';
import { type Solid, TorqueLevelBase } from './TorqueLevelBase.ts';

/** A finger that has gone so far has chosen its direction. */
const LOCK_REACH = 5;
/** It may set out crookedly, and keeps to its direction from here on. */
const SETTLED_REACH = 15;
const MIX_SECONDS = 0.4;
const HOME_SECONDS = 0.1;
const FADE_SECONDS = 0.5;
const FIRST_SPEED: Point = { x: 533.58, y: -133.39 };
/** Players who find no move for so long are shown one. */
const HINT_SECONDS = 7;
/** So many cleared coins pay for clearing two rows at once. It is free when no move is left. */
const POWER_NEEDED = 15;
/** One in so many coins has the other look of its colour. */
const ALSO_EVERY = 4;
/** Nobody speaks before the roof lies on the floor, or the coins hide him. */
const FALLEN_SECONDS = 1.5;

/** The coin that the finger is dragging. */
interface Grip {
  readonly coin: Coin;
  readonly from: Point;
  readonly siblingIndex: number;
  partner?: Coin | undefined;
  direction?: Direction;
  isSettled?: boolean;
  offset: Point;
}
export interface StonesTable extends LevelTable {
  /** How often each kind of coin comes, compared with the others. */
  readonly typeConfigs: Readonly<Record<string, number>>;
}

/**
 * Coins hold up a pile of stones. Three equal ones in a row go, and the stones come down through the holes. When all are
 * down the level is won. It says who is glad of it.
 */
export abstract class FallingStonesLevelBase<S extends Scene = Scene> extends TorqueLevelBase<S> {
  declare protected readonly table: StonesTable;
  protected override readonly loses: Losing = { seconds: 120 };
  stoneCount = 100;
  protected readonly columns: number = 11;
  /** The text before their number. */
  protected readonly counted: string = '总石头：';
  /** How far a coin follows the finger, and from where on it changes places. */
  protected readonly reach: number = 60;
  protected readonly swapReach: number = 30;
  /** Where the picked coin lies among the others. */
  protected readonly onTop: number = 99;
  /** From one stone to the next. */
  protected readonly releaseSeconds: number = 0.04;
  protected readonly sounds = { win: 'win', lose: 'lose' };
  protected board!: CoinBoard;
  /** Stones that have come down. */
  protected fallen = 0;
  protected power = 0;
  /** Colours of coins that have been spoken of. */
  protected readonly told = new Set<string>();
  #idleSeconds: Fleeting<number> = 0;
  #grip: Fleeting<Grip | undefined>;
  /** A tap on one of its neighbours makes both change places. */
  #tapped: Fleeting<Coin | undefined>;
  #curTouchId: Fleeting<number | undefined> = -1;
  protected cursor = { x: 0, y: 0, rowHeight: Number.MAX_SAFE_INTEGER };
  protected readonly cleanAnimPool = new Pool();

  /** One second after the stones: what moves besides them. */
  protected playMove(): void {}
  protected stopMove(): void {}
  /** The figures. */
  protected abstract override ending(): Promise<void>;
  protected abstract override loseAnim(): Promise<void>;
  protected get allTime(): number {
    return this.mistakes.rule.seconds!;
  }

  /** Nobody talks over the coins while they are played with. */
  override get overhead(): readonly Node[] {
    return this.state === 'over' ? super.overhead : [...super.overhead, this.named('touchNode')];
  }

  // ---- start -------------------------------------------------------------------------------------

  override onAssetLoadedAllFinishHandle(): void {
    this.setTips(this.table.rows ?? []);
    this.initTorque();
    this.initNode();
    this.board.colour(this.table.typeConfigs, this.initColorPool());
    this.initCells();
    this.playStart();
    this.updatePb();
  }

  protected override initTorque(): void {
    super.initTorque();
    for (const node of [...this.named('grid2').children, ...this.named('walls').children]) this.makeWall(node);
  }

  protected initNode(): void {
    this.board = new CoinBoard(this.named('grid').children, this.named('grid2').children, this.columns);
    for (let i = 0; i < this.stoneCount; i++) this.genStone();
    this.count();
    this.initTouchNode(this.named('touchNode'));
    onClickEvent(this.named('btnClean'), () => this.handleClean());
  }

  /** The colours that are settled beforehand, by the number of the coin. */
  protected initColorPool(): string[] {
    return [];
  }

  /** A coin looks as the template of its colour; one in four has the other look, if there is one, and is called "3also". */
  protected initCells(): void {
    const counts = new Map<string, number>();
    for (const { node, color } of this.board.coins) {
      const count = (counts.get(color) ?? 0) + 1;
      counts.set(color, count);
      const also = count % ALSO_EVERY === 0 && this.named('pre_also').child(color);
      const look = node.add(copy(also || this.named('pre_coins').child(color)!), { x: 0, y: 0 });
      if (also) look.name = `${color}also`;
    }
  }

  /** The stones come down onto the coins, the lowest first. */
  protected playStart(): void {
    this.updateProhibitClickMask(true);
    const stones = [...this.named('stoneContainer').children].sort((a, b) => a.y - b.y);
    this.after(1, () => {
      this._torque.start();
      this.updateProhibitClickMask(false);
      this.state = 'waitTouch';
      for (const [i, stone] of stones.entries())
        this.after(this.releaseSeconds * i, () => this.state !== 'over' && this.releaseStone(stone));
      this.after(1, () => this.state === 'waitTouch' && this.playMove());
      this.every(1, () => this.#hint());
    });
    this.tell('start', 'start2');
  }

  protected updateProhibitClickMask(isOn: boolean): void {
    this.named('prohibit_click_mask').active = isOn;
  }

  // ---- stones ------------------------------------------------------------------------------------

  protected genStone(): Solid {
    const kinds = this.named('pre_stones').children;
    const stone = copy(kinds[Math.floor(random() * kinds.length)]!);
    Object.assign(stone, { scale: 0.8 + random() * 0.2, active: false });
    const container = this.named('stoneContainer');
    container.add(stone, container.toLocal(this.getStonePos(stone)));
    this.watch(stone);
    return stone;
  }

  protected watch(stone: Solid): void {
    stone.put(new StoneOutWatcher(), { _torque: this._torque, onOutView: one => this.onStoneOutView(one) });
  }

  /** Row upon row in the place where the stones wait; whoever finds no room waits in its middle. */
  protected getStonePos({ width, height }: Node): Point {
    const frame = this.named('basePoint');
    const cursor = this.cursor;
    for (;;) {
      const place = { x: cursor.x + width / 2, y: cursor.y + height / 2 };
      cursor.rowHeight = Math.min(cursor.rowHeight, height);
      cursor.x += width;
      const point = frame.toWorld(place);
      if (isAt(point, this.named('stoneGenArea'))) return point;
      if (place.x <= frame.width) continue;
      if (place.y > frame.height) return frame.toWorld({ x: frame.width / 2, y: frame.height / 2 });
      Object.assign(cursor, { x: 0, y: cursor.y + cursor.rowHeight, rowHeight: Number.MAX_SAFE_INTEGER });
    }
  }

  protected releaseStone(stone: Solid): void {
    stone.active = true;
    this.makeBall(stone, this.radiusOf(stone), { velocity: FIRST_SPEED });
  }

  protected radiusOf({ width, height }: Node): number {
    return Math.floor(Math.max(width, height) / 2.5);
  }

  protected onStoneOutView(_stone: Solid): void {
    this.fallen++;
    this.count();
    if (this.isComplete && this.state !== 'over') this.finish();
  }

  protected count(): void {
    this.named('totalTxt').get(Label)!.text = `${this.counted}${this.stoneCount - this.fallen}`;
  }

  // ---- the finger --------------------------------------------------------------------------------

  protected initTouchNode(node: Node): void {
    touchEvent(node, {
      sFunc: touch => this.#pick(touch),
      mFunc: touch => touch.id === this.#curTouchId && this.#drag(touch.at),
      eFunc: touch => touch.id === this.#curTouchId && this.#drop(),
    });
  }

  #pick({ id, at }: Touch): void {
    if (fingers.isDown(this.#curTouchId) || this.state !== 'waitTouch') return;
    this.#curTouchId = id;
    const coin = this.board.coins.find(({ node, finished }) => node.active && !finished && isAt(at, node));
    if (!coin) return;
    coin.node.stopTweens();
    this.#grip = { coin, from: at, siblingIndex: coin.node.siblingIndex, offset: { x: 0, y: 0 } };
    coin.node.siblingIndex = this.onTop;
  }

  #drag({ x, y }: Point): void {
    const grip = this.#grip;
    if (!grip) return;
    const clamp = (value: number) => Math.min(this.reach, Math.max(-this.reach, value));
    const moved = { x: clamp(x - grip.from.x), y: clamp(y - grip.from.y) };
    const [wide, high] = [Math.abs(moved.x), Math.abs(moved.y)];
    if (!grip.direction && Math.max(wide, high) < LOCK_REACH) return;
    const isSideways = grip.isSettled ? grip.direction === 'left' || grip.direction === 'right' : wide > high;
    grip.isSettled ||= Math.max(wide, high) >= SETTLED_REACH;
    const direction = isSideways ? (moved.x < 0 ? 'left' : 'right') : moved.y > 0 ? 'up' : 'down';
    if (direction !== grip.direction) {
      if (grip.partner) grip.partner.node.position = grip.partner.place.home;
      grip.direction = direction;
      grip.partner = this.board.getNearCellByDir(grip.coin, direction);
      grip.partner?.node.stopTweens();
    }
    grip.offset = isSideways ? { x: moved.x, y: 0 } : { x: 0, y: moved.y };
    const { coin, partner, offset } = grip;
    if (!partner) {
      coin.node.position = coin.place.home;
      return;
    }
    coin.node.position = { x: coin.place.home.x + offset.x, y: coin.place.home.y + offset.y };
    partner.node.position = { x: partner.place.home.x - offset.x, y: partner.place.home.y - offset.y };
  }

  #drop(): void {
    this.#curTouchId = -1;
    const grip = this.#grip;
    this.#grip = undefined;
    if (!grip) return;
    const { coin, direction, offset, siblingIndex } = grip;
    const partner = direction ? grip.partner : this.#tappedBeside(coin);
    const pair = partner ? [coin, partner] : [coin];
    const isFar = !direction || Math.hypot(offset.x, offset.y) >= this.swapReach;
    const isSwap = isFar && !coin.finished && this.state === 'waitTouch';
    const cleared = partner && isSwap ? this.#swap(coin, partner) : [];
    const isTap = !direction && cleared.length === 0;
    this.#tapped = isTap ? coin : undefined;
    if (isTap) this.#pulse(coin, 1);
    else this.#idleSeconds = 0;
    this.playSound('move');
    for (const { node, place } of pair)
      if (distance(node.position, place.home) > 0) tween(node).to(HOME_SECONDS, place.home).start();
    coin.node.siblingIndex = siblingIndex;
    if (cleared.length > 0) this.after(HOME_SECONDS, () => this.cleanCells(cleared));
  }

  #tappedBeside(coin: Coin): Coin | undefined {
    const near = (['left', 'right', 'up', 'down'] as const).map(way => this.board.getNearCellByDir(coin, way));
    return near.find(one => one && one === this.#tapped);
  }

  /** The coins that the swap clears. Without any it does not happen. */
  #swap(coin: Coin, partner: Coin): Coin[] {
    this.board.swap(coin, partner);
    const cleared = new Set([coin, partner].flatMap(one => this.board.getCleanCells(one).flat()));
    if (cleared.size === 0) this.board.swap(coin, partner);
    for (const one of cleared) one.finished = true;
    return [...cleared];
  }

  #hint(): void {
    this.#idleSeconds = this.#grip || this.state !== 'waitTouch' ? 0 : this.#idleSeconds + 1;
    if (this.#idleSeconds % HINT_SECONDS !== HINT_SECONDS - 1) return;
    for (const coin of this.board.findMove() ?? []) this.#pulse(coin, 3);
  }
  #pulse({ node }: Coin, times: number): void {
    const look = node.children[0]!;
    tween(look).to(0.2, { scaleX: 1.25, scaleY: 1.25 }).to(0.2, { scaleX: 1, scaleY: 1 }).repeat(times).start();
  }

  // ---- clearing ----------------------------------------------------------------------------------

  /**
   * The coins go, and the boxes under them: whatever lay on them falls. With the first of colour 2 somebody says "coin2", and
   * "coin2also" with the first in its other look.
   */
  protected cleanCells(coins: readonly Coin[]): void {
    this.playSound('xiaochu');
    const looks = coins.map(({ node }) => node.children[0]!.name);
    const look = looks.find(name => name.endsWith('also') && !this.told.has(name)) ?? coins[0]!.color;
    if (!this.told.has(look)) this.tell(`coin${look}`);
    this.told.add(look);
    for (const coin of coins) {
      const { home, box } = coin.place;
      coin.finished = true;
      this.#sparkle(home);
      tween(coin.node)
        .to(FADE_SECONDS, { opacity: 0 })
        .call(() => {
          coin.node.active = false;
          box.active = false;
          this.removeBody(box);
        })
        .start();
    }
    this.power += coins.length;
    if (!this.board.findMove() && this.board.shuffle()) this.#goHome();
    this.updatePb();
  }

  /** Coins that have changed places without a finger. */
  #goHome(): void {
    for (const { node, place } of this.board.coins)
      if (node !== this.#grip?.coin.node) tween(node).to(MIX_SECONDS, place.home, 'quadOut').start();
  }

  #sparkle(at: Point): void {
    const effect = this.cleanAnimPool.get() ?? copy(this.named('pre_cleanAnim'));
    this.named('cleanLayer').add(effect, at);
    effect.active = true;
    playSpineCallBack(effect, 'animation', false, () => this.cleanAnimPool.put(effect));
  }

  override onLevelDestory(): void {
    super.onLevelDestory();
    this.cleanAnimPool.clear();
  }

  /** Two rows at once, when enough coins have paid for it. */
  protected handleClean(): void {
    if (!this.#isCleanReady) this.tell('early');
    else if (this.check_clean()) {
      this.func_clean();
      this.power = 0;
      this.updatePb();
    }
  }

  get #isCleanReady(): boolean {
    return this.power >= POWER_NEEDED || !this.board.findMove();
  }

  /** The host may give the same for a video. */
  func_clean(): void {
    const coins = this.board.getRowCleanCells();
    if (coins.length > 0) this.cleanCells(coins);
  }
  check_clean(): boolean {
    return this.state === 'waitTouch' && this.board.getRowCleanCells().length > 0;
  }

  protected updatePb(): void {
    const isReady = this.#isCleanReady;
    const share = isReady ? 1 : this.power / POWER_NEEDED;
    const bar = this.named('powerPb');
    bar.active = share > 0;
    bar.width = Math.max(bar.height, (bar.parent!.width - 10) * share);
    this.updateCleanTxt(isReady);
  }

  protected updateCleanTxt(isReady: boolean): void {
    this.named('btnClean').opacity = isReady ? 255 : 120;
    this.named('ready').active = isReady;
  }

  // ---- endings -----------------------------------------------------------------------------------

  /** For the last words: who stood in a corner comes forward, each to his place. */
  protected async comeForward(places: { readonly [who in NodeName<S>]?: number }): Promise<void> {
    for (const [name, x] of Object.entries(places) as [NodeName<S>, number][]) {
      tween(this.at(name)).to(0.6, { x, y: -520, scaleX: 0.8, scaleY: 0.8 }, 'backOut').start();
    }
    await this.wait(0.6);
  }

  /** The one who stood below looks out of the heap, and has the last word. */
  protected async bury(who: NodeName<S>): Promise<void> {
    const heap = 'jiesuan' as NodeName<S>;
    this.hide(who);
    this.show(heap);
    await this.playAnimation(heap, 'animation' as never, false);
    await this.wait(FALLEN_SECONDS);
    await this.speak('lose' as never);
  }

  #end(sound: string): void {
    for (const name of ['lblTime', 'panel', 'counters']) this.named(name).active = false;
    this.state = 'over';
    this.stopMove();
    this.updateProhibitClickMask(true);
    this.playSound(sound);
  }

  protected override get isComplete(): boolean {
    return this.fallen === this.stoneCount;
  }
  /** The stones are gone, and everybody is glad. */
  protected override async winAnim(): Promise<void> {
    this.#end(this.sounds.win);
    for (const stone of this.named('stoneContainer').children) {
      if (stone.active) tween(stone).to(1, { opacity: 0 }).start();
    }
    await this.wait(1);
    await super.winAnim();
  }

  protected override timeIsUp(): Promise<void> {
    return this.lose();
  }
  protected override async lose(): Promise<void> {
    this.#end(this.sounds.lose);
    this.collapse();
    await super.lose();
  }

  /** The roof comes down, coins and all. */
  protected collapse(): void {
    for (const { node, place } of this.board.coins) {
      this.removeBody(place.box);
      if (node.active) this.makeBall(node, node.width / 2.5);
    }
  }
}
