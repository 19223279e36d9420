import { distance, type Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { copy } from '../../../engine/prefab.ts';
import { Sprite } from '../../../engine/sprite.ts';
import type { Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { EditBox } from '../../../engine/widgets/index.ts';
import { LEVEL_EVENT } from '../../common/LevelConstant.ts';
import { follow, onClickEvent, playSpineCallBack, touchEvent } from '../../common/LevelUtil.ts';
import { levelEvents } from '../../common/levelEvents.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import type { Fleeting } from '../../stagecraft/remember.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import { ZovivLevelBase } from '../../stagecraft/ZovivLevelBase.ts';
import { type BoardSettings, type Item, ShelfBoard, type ShelfBox } from './ShelfBoard.ts';

const MOST_COLUMNS = 4;
const FLIGHT_SECONDS = 0.15;
/** How much larger a thing is in the hand. */
const LIFTED = 0.2;
/** Somebody who looks better is larger for a moment. */
const [GROWS_SECONDS, SHRINKS_SECONDS] = [0.15, 0.2];

/** The thing that the finger carries, while the original waits unseen. */
interface Carried {
  readonly item: Item;
  /** The finger's number, until it lets go. */
  touch: number | undefined;
  readonly fake: Node;
  readonly home: Point;
}

/**
 * A shelf full of things. Three of a kind in one box are sold, and each kind changes something in the scene above. The
 * level says what, and how the story begins and ends.
 */
export abstract class TripleMatchLevelBase<S extends Scene = Scene> extends ZovivLevelBase<S> implements BoardSettings {
  override readonly showsHow = false;
  protected override readonly loses: Losing = { at: 1 };
  map = { x: 2, y: 2 };
  typeTotal = 2;
  blockTotal = 2;
  emptyBoxTotal = 2;
  pairedTotal = 2;
  blankBoxConfig = '';
  /** The first hole in the shelf is an empty box from the start. */
  protected readonly hasSpareBox: boolean = false;
  /** Two kinds that look alike: a box full of both is no three of a kind, and "mixed" says so. */
  protected readonly alike?: readonly [string, string];
  protected board!: ShelfBoard;
  /** A thing flies to its place. */
  isCheck = false;
  protected readonly nodes = new Map<Item, Node>();
  protected readonly boxes = new Map<ShelfBox, Node>();
  #carried: Fleeting<Carried | undefined>;
  /** Of those who have grown for a moment. */
  protected readonly sizes = new Map<Node, number>();

  /** The opening, up to the moment when the shelf is wanted. */
  protected abstract opening(): Promise<void>;
  /** Plays along when a kind is sold, besides its things in the scene. It comes once for each of the three. */
  protected sold(_kind: string): void {}
  protected abstract override ending(): Promise<void>;

  override get takesTouches(): boolean {
    return super.takesTouches && !this.isCheck;
  }

  // ---- start -------------------------------------------------------------------------------------

  override onAssetLoadedAllFinishHandle(): void {
    this.setTips(this.table.rows ?? []);
    this.startGame();
  }

  protected async startGame(): Promise<void> {
    await this.opening();
    await this.showTransition(() => {
      this.named('scene0').active = false;
      this.named('scene1').active = true;
      this.initAllMap();
    });
    this.#initTool('btnShuffle', () => this.func_shuffle());
    this.#initTool('btnEliminate', () => this.func_eliminate());
    const redo = this.dict.get('redo');
    if (redo) onClickEvent(redo, () => this.again());
    this.state = 'waitTouch';
    this.showGuideAnimAction();
  }

  // ---- the shelf ---------------------------------------------------------------------------------

  /** Sets up the shelf, from the numbers that the level has now. */
  initAllMap(): void {
    this.#letGo();
    for (const node of [...this.nodes.values(), ...this.boxes.values()]) node.destroy();
    this.nodes.clear();
    this.boxes.clear();
    const kinds = this.named('iconSf').children.map(icon => icon.name);
    this.board = new ShelfBoard(kinds, this);
    const kept = this.hasSpareBox ? 3 : this.emptyBoxTotal;
    const most = Math.floor((3 * this.map.x * this.map.y - kept - 9) / 3);
    this.board.pairTops(Math.min(this.pairedTotal, most));
    this.#makeBoxes();
    if (this.hasSpareBox) this.boxes.get(this.board.openSpareBox()!)!.active = true;
    for (const item of this.board.items) this.#makeNode(item);
    for (const box of this.board.boxes) {
      this.refreshRender(box);
      this.tryEliminate(box, true);
    }
  }

  #makeNode(item: Item): void {
    const node = copy(this.named('blockModel'));
    node.active = true;
    this.nodes.set(item, node);
    touchEvent(node, {
      sFunc: touch => this.touchStart(item, touch),
      mFunc: touch => touch.id === this.#carried?.touch && follow(this.#carried.fake, touch),
      eFunc: touch => touch.id === this.#carried?.touch && this.touchEnd(touch.at),
    });
  }

  /** Row by row from the top. A shelf that is too wide gets smaller. */
  #makeBoxes(): void {
    const model = this.named('box');
    const container = this.named('container');
    container.scale = Math.min(1, container.width / (this.map.x * model.width));
    const { boxes } = this.board;
    for (const [i, box] of boxes.entries()) {
      const node = copy(model);
      const [column, row] = [i % this.map.x, Math.floor(i / this.map.x)];
      Object.assign(node, { name: `box${i + 1}`, active: !box.isBlank, zIndex: -row });
      container.add(node, { x: (column - (this.map.x - 1) / 2) * model.width, y: -(row + 0.5) * model.height });
      const above = boxes[i - this.map.x];
      node.child('top')!.active = !box.isBlank && (!above || above.isBlank);
      this.boxes.set(box, node);
    }
  }

  /** The middle of a slot, from the middle of its box. */
  protected getBlockPosition(slot: number): Point {
    const { width, height } = this.named('box');
    return { x: ((slot - 1) * width * 0.92) / 3, y: -height * 0.06 };
  }

  protected checkBoxOrder(box: Node, point: Point): number {
    const share = box.toLocal(point).x / box.width + 0.5;
    return Math.min(2, Math.max(0, Math.floor(share * 3)));
  }

  /** Shows what stands in front, and dimly what is behind it. */
  protected refreshRender(box: ShelfBox): void {
    if (box.isBlank) return;
    const root = this.boxes.get(box)!.child('itemRoot')!;
    for (const stack of box.stacks) {
      for (const [i, item] of stack.entries()) {
        if (!item) continue;
        const node = this.nodes.get(item)!;
        const depth = stack.length - 1 - i;
        if (node.parent !== root) node.setParent(root);
        Object.assign(node, {
          ...this.getBlockPosition(item.order),
          name: item.kind,
          active: depth < 2,
          zIndex: -depth,
        });
        for (const look of node.children) {
          look.get(Sprite)!.frame = this.named('iconSf').child(item.kind)!.get(Sprite)!.frame;
          look.active = look.name === (depth === 0 ? 'picture' : 'mask');
        }
      }
    }
  }

  // ---- the finger --------------------------------------------------------------------------------

  protected touchStart(item: Item, { id }: Touch): void {
    if (item.finish || this.isCheck || this.state !== 'waitTouch') return;
    this.#letGo();
    const node = this.nodes.get(item)!;
    if (!this.board.tops.includes(item)) return;
    this.stopGuideAnimAction();
    const fake = copy(node);
    this.named('game').add(fake);
    fake.worldPosition = node.worldPosition;
    fake.scale = this.named('container').scale;
    node.opacity = 0;
    this.#carried = { item, touch: id, fake, home: fake.position };
    this.#grow(fake, LIFTED);
  }

  /** Dropped on a box with room, it stays there; otherwise it flies home, and the line "full" says why. */
  protected touchEnd(at: Point): void {
    const { item, fake, home } = this.#carried!;
    this.#carried!.touch = undefined;
    const target = this.board.boxes.find(box => !box.isBlank && isAt(at, this.boxes.get(box)!));
    const slot = target && this.board.placeIn(target, this.checkBoxOrder(this.boxes.get(target)!, at));
    if (!target || slot === undefined) {
      if (target && target !== this.board.boxOf(item)) this.tell('full');
      this.#fly(fake, home, () => this.#letGo());
      return;
    }
    this.answered();
    const source = this.board.boxOf(item)!;
    this.board.move(item, target, slot);
    this.refreshRender(source);
    this.refreshRender(target);
    this.isCheck = true;
    this.#fly(fake, this.named('game').toLocal(this.nodes.get(item)!.worldPosition), () => {
      this.isCheck = false;
      this.#letGo();
      this.playSound('put');
      this.tryEliminate(target);
      this.checkLose();
      this.#helpWhenStuck();
    });
  }

  #grow(fake: Node, by: number): void {
    tween(fake).by(FLIGHT_SECONDS, { scaleX: by, scaleY: by }).start();
  }

  #fly(fake: Node, to: Point, then: () => void): void {
    this.#grow(fake, -LIFTED);
    tween(fake)
      .to(distance(fake.position, to) > 0 ? FLIGHT_SECONDS : 0, to)
      .call(then)
      .start();
  }

  /** The thing itself is seen again. */
  #letGo(): void {
    if (!this.#carried) return;
    const node = this.nodes.get(this.#carried.item);
    if (node) node.opacity = 255;
    this.#carried.fake.destroy();
    this.#carried = undefined;
  }

  // ---- sales -------------------------------------------------------------------------------------

  protected tryEliminate(box: ShelfBox, silent = false): void {
    const sold = this.board.eliminate(box);
    if (sold.length > 0 && !silent) this.playSound('xiaochu');
    const kinds = new Set(box.stacks.map(stack => stack.at(-1)?.kind));
    if (!silent && kinds.size === 2 && this.alike?.every(kind => kinds.has(kind))) this.tell('mixed');
    for (const [i, item] of sold.entries()) {
      const node = this.nodes.get(item)!;
      tween(node)
        .to(0.1, { scaleX: 1.1, scaleY: 1.1 })
        .to(0.1, { scaleX: 0.9, scaleY: 0.9 })
        .call(() => {
          this.#remove(item);
          if (!silent) this.playEliminateEffect(box);
          this.refreshRender(box);
          this.updateScene(item.kind, i === sold.length - 1);
        })
        .start();
    }
  }

  #remove(item: Item): void {
    this.nodes.get(item)!.destroy();
    this.nodes.delete(item);
  }

  protected playEliminateEffect(box: ShelfBox): void {
    const effect = this.boxes.get(box)!.child('effect')!;
    effect.active = true;
    playSpineCallBack(effect, 'animation', false, () => void (effect.active = false));
  }

  /** The kind's new thing comes into the scene and its old one goes; then, with the last of the three, somebody has something to say about it. */
  protected async updateScene(kind: string, isLast = true): Promise<void> {
    const [fresh, old] = [`new_${kind}`, `old_${kind}`] as NodeName<S>[];
    if (this.dict.get(fresh!)?.active === false) this.playFadeInAnim(fresh!);
    if (this.dict.get(old!)?.active) this.playFadeOutAnim(old!);
    this.sold(kind);
    if (!isLast) return;
    await this.wait(GROWS_SECONDS + SHRINKS_SECONDS); // or the bubble would look for its place above a larger head
    await this.tell(kind);
    await this.wait(0.2);
    this.checkWin();
  }

  /** Somebody looks better than before. */
  protected shengjiAnim(name: NodeName<S>): void {
    const node = this.at(name);
    const size = this.sizes.get(node) ?? node.scale;
    this.sizes.set(node, size);
    const [grown, usual] = [size * 1.15, size];
    tween(node)
      .to(GROWS_SECONDS, { scaleX: grown, scaleY: grown }, 'quadOut')
      .to(SHRINKS_SECONDS, { scaleX: usual, scaleY: usual }, 'backOut')
      .start();
  }

  // ---- endings -----------------------------------------------------------------------------------

  /** The last three are sold. */
  protected override get isComplete(): boolean {
    return this.board?.items.length === 0;
  }
  protected checkWin(): void {
    if (this.isComplete) this.finish();
  }
  protected override async winAnim(): Promise<void> {
    await this.ending();
    await this.wait(1);
    this.playRight(undefined, 2);
  }

  /** Nothing can be put anywhere any more. */
  protected async checkLose(): Promise<void> {
    if (this.board.freePlaces > 0 || this.state !== 'waitTouch') return;
    this.named('lose_img').active = true;
    await this.mistake('');
  }

  // ---- help --------------------------------------------------------------------------------------

  /** For designers: a new shelf by the numbers that are written in the panel. */
  again(): void {
    const written = (name: string) => this.named('editor').child(name)!.get(EditBox)!.text;
    const [x, y] = written('map').split(',').map(Number) as [number, number];
    this.map = { x: Math.min(MOST_COLUMNS, x), y };
    this.blankBoxConfig = written('blankBoxConfig');
    for (const name of ['typeTotal', 'blockTotal', 'emptyBoxTotal', 'pairedTotal'] as const) {
      this[name] = Number(written(name));
    }
    this.initAllMap();
  }

  /** The first help of each sort is free; more of it costs a video. */
  #initTool(name: string, help: () => void): void {
    const button = this.dict.get(name);
    const free = button?.child('free');
    if (!button || !free) return;
    onClickEvent(button, () => {
      if (!this.takesTouches) return;
      const isFree = free.active;
      free.active = false;
      if (isFree) help();
      else levelEvents.emit(LEVEL_EVENT.REWARDVIDEO, help, name);
    });
  }

  /** Helps players whose shelf cannot be emptied. */
  #helpWhenStuck(): void {
    const button = this.dict.get('btnShuffle');
    if (!button || !this.board.isStuck) return;
    button.active = true;
    button.child('free')!.active = true;
  }

  func_shuffle(): void {
    this.#letGo();
    this.board.shuffle();
    for (const box of this.board.boxes) {
      this.refreshRender(box);
      this.tryEliminate(box, true);
    }
    this.#helpWhenStuck();
  }

  func_eliminate(): void {
    this.#letGo();
    this.playSound('xiaochu');
    const boxes = [...this.boxes];
    for (const item of this.board.removeTriple()) {
      const [box] = boxes.find(([, node]) => node === this.nodes.get(item)!.parent!.parent)!;
      this.playEliminateEffect(box);
      this.#remove(item);
    }
    for (const [box] of boxes) this.refreshRender(box);
    this.#helpWhenStuck();
    this.checkWin();
  }

  /** A hand shows that things can be carried. */
  protected showGuideAnimAction(): void {
    const hand = this.dict.get('guide');
    const item = this.board.tops[0];
    const free = this.board.open.find(box => this.board.placeIn(box, 0) !== undefined);
    if (!hand || !item || !free) return;
    const place = (node: Node) => hand.parent!.toLocal(node.worldPosition);
    const [from, to] = [place(this.nodes.get(item)!), place(this.boxes.get(free)!)];
    hand.active = true;
    tween(hand).set(from).to(1, to, 'sineInOut').wait(0.4).forever().start();
  }
  protected stopGuideAnimAction(): void {
    this.setShown('guide', false);
  }
}
