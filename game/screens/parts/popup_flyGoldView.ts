import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { Pool } from '../../../engine/pool.ts';
import { copy } from '../../../engine/prefab.ts';
import { random } from '../../../engine/random.ts';
import { tween } from '../../../engine/tween.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { MyConstans } from '../../SdkConfig.ts';
import { myRandom } from '../../services/MyTool.ts';
import { baseCompont } from '../baseCompont.ts';

const MOST_COINS = 20;

interface Flights {
  readonly flyGoldKindArr?: readonly number[];
  readonly targetNodePosArr?: readonly Point[];
  readonly countArr?: readonly number[];
}

/** Coins that fly into the gold counter. */
export class popup_flyGoldView extends baseCompont {
  /** Templates by kind; the first one is the coin. */
  iconNode: readonly Node[] = [];
  readonly goldPool = new Pool();
  _needCount = 0;
  _doneCount = 0;

  override onLoad(): void {
    super.onLoad();
    for (const icon of this.iconNode) icon.active = false;
  }

  override onDestroy(): void {
    this.goldPool.clear();
    super.onDestroy();
  }

  initData({
    flyGoldKindArr: kinds = [],
    targetNodePosArr: targets = [],
    countArr: counts = [MOST_COINS],
  }: Flights): void {
    const question = ManageCtl.uiManage.live('popup_ratingView');
    if (question) this.node.siblingIndex = question.siblingIndex; // coins fly behind it, or nobody could read it
    const flights = kinds.length === targets.length && kinds.length === counts.length ? kinds : [];
    const golden = flights.flatMap((kind, i) => (kind === MyConstans.flyGoldKind.gold ? [i] : []));
    const bend = flights.length > 1 ? 10 : 400;
    for (const i of golden) {
      const coins = Math.min(counts[i]!, MOST_COINS);
      this._needCount += coins;
      let launched = 0;
      this.every(0.01, () => this.#launch(++launched, targets[i]!, bend), coins);
    }
    if (this._needCount === 0) this.close();
  }

  #launch(number: number, target: Point, bend: number): void {
    const coin = this.goldPool.get() ?? copy(this.iconNode[0]!);
    const start = { x: myRandom(-150, 150), y: myRandom(0, 300) };
    Object.assign(coin, { ...start, active: true, opacity: 0, angle: 0 });
    this.node.add(coin);
    const end = this.node.toLocal(target);
    const half = { x: (end.x - start.x) / 2, y: (end.y - start.y) / 2 };
    const length = Math.hypot(half.x, half.y) || 1;
    const aside = (random() * 2 - 1) * bend;
    const by = { x: start.x + half.x - (half.y / length) * aside, y: start.y + half.y + (half.x / length) * aside };
    tween(coin)
      .together(tween(coin).to(0.3, { opacity: 255 }), tween(coin).by(0.3, { y: 25 }, 'backIn'))
      .wait(0.35 + 0.01 * number)
      .along(0.7, [start, by, end])
      .call(() => this.#land(coin))
      .start();
  }

  #land(coin: Node): void {
    if (this.goldPool.size < MOST_COINS) this.goldPool.put(coin);
    else coin.destroy();
    if (++this._doneCount < this._needCount) return;
    console.log('## flyDone');
    this.close();
  }
}
