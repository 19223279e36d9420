import { distance, type Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { onClickEvent } from '../../common/LevelUtil.ts';
import { FallingStonesLevelBase } from './FallingStonesLevelBase.ts';
import type scene from './Level-29187.scene.ts';
import { StoneGate } from './StoneGate.ts';
import type { Solid } from './TorqueLevelBase.ts';

/** Things forgotten at home may cost it so much time in all: then the salad is 120 seconds away, and not 90. */
const BACK_SECONDS = 30;
/** It runs home faster than it crawls. */
const BACK_STEP_SECONDS = 0.06;
const NOT_YET = -1;
const EXCUSES = ['back1', 'back2', 'back3'] as const;

/** A part of the caterpillar. The head is the first. */
interface Segment {
  readonly node: Node;
  readonly _mBodyIndex: number;
  /** The point of the path that it is heading for. */
  _mPathIndex: number;
  /** … and the one that it runs back to. */
  _mPathBackIndex: number;
  _mIsBackBody: boolean;
}

/** A caterpillar crawls towards a salad, and is there when the time is up. */
export default class Level29187 extends FallingStonesLevelBase<typeof scene> {
  protected override readonly columns = 10;
  protected override readonly reach = 44;
  protected override readonly swapReach = 22;
  /** What it says is read beside its house, over the stones. */
  override get overhead(): readonly Node[] {
    return this.at('talk2').active ? super.overhead.filter(({ name }) => name !== 'touchNode') : super.overhead;
  }
  protected segments: Segment[] = [];
  /** It has smelt the salad. */
  protected isMoveAfter = false;
  /** Seconds for each unit of the way. */
  protected pace = 0;
  protected backSeconds = BACK_SECONDS;
  protected backs = 0;

  protected override initNode() {
    super.initNode();
    this.at('collisionClean3').put(new StoneGate(), {
      stones: this.named('stoneContainer').children,
      onOutView: stone => this.onStoneOutView(stone),
    });
    this.segments = [...this.at('bodies').children].reverse().map((node, _mBodyIndex) => ({
      node,
      _mBodyIndex,
      _mPathIndex: NOT_YET,
      _mPathBackIndex: NOT_YET,
      _mIsBackBody: false,
    }));
    onClickEvent(this.at('btnBack'), () => this.#scare());
  }

  /** The stones lie there from the beginning, and stay where they fall. */
  protected override genStone() {
    const stone = super.genStone();
    stone.active = true;
    this.makeBall(stone, this.radiusOf(stone));
    return stone;
  }
  protected override watch() {}
  protected override releaseStone(_stone: Solid) {}

  // ---- the caterpillar -----------------------------------------------------------------------------

  protected override playMove() {
    this.ongoing.add('crawls');
    this.increaBody();
    this.resetBodyMove();
  }
  protected override stopMove() {
    this.stopBodyMove();
  }

  get #head(): Segment {
    return this.segments[0]!;
  }
  get #path(): readonly Node[] {
    return this.at('paths').children;
  }
  /** Before the first point it is at home. */
  getPathPoint(index: number): Node {
    return this.#path[index] ?? this.at('home');
  }

  /** The next part of it comes out of the house. */
  increaBody() {
    const next = this.segments.find(({ _mPathIndex }) => _mPathIndex === NOT_YET);
    if (!next) return;
    next._mPathIndex = 0;
    this.updateBodyMove(next);
  }

  updateBodyMove(segment: Segment) {
    const { x, y, angle } = this.getPathPoint(segment._mPathIndex);
    tween(segment.node)
      .to(this.getMoveSpeed(distance(segment.node.position, { x, y })), { x, y, angle })
      .call(() => this.#arrive(segment))
      .start();
  }

  #arrive(segment: Segment) {
    const index = ++segment._mPathIndex;
    if (index >= this.#path.length - segment._mBodyIndex - 1) {
      if (segment === this.#head) this.checkWin();
      return;
    }
    if (index === 1) this.increaBody();
    if (segment === this.#head && !this.isMoveAfter && index > this.#middle) {
      this.#smell();
      this.resetBodyMove();
    } else this.updateBodyMove(segment);
  }

  get #middle(): number {
    return this.#path.indexOf(this.at('middlePathPoint'));
  }
  #smell() {
    this.isMoveAfter = this.#head._mPathIndex >= this.#middle;
    this.playAnimation('dragon_head', this.isMoveAfter ? 'animation2' : 'animation');
  }

  /** The time that a piece of the way takes: the salad is as far away as the end of the countdown. */
  getMoveSpeed(way: number): number {
    return way * this.pace;
  }

  /** Goes on from where it is. */
  resetBodyMove() {
    this.pace = this.clock!.seconds / Math.max(1, this.#wayTo(this.#path.length - 2));
    for (const segment of this.segments) {
      if (segment._mPathIndex === NOT_YET || segment._mIsBackBody) continue;
      segment.node.stopTweens();
      this.updateBodyMove(segment);
    }
  }
  /** How far the head has to go to a point that lies before it. */
  #wayTo(index: number): number {
    const points: Point[] = [this.#head.node, ...this.#path.slice(this.#head._mPathIndex, index + 1)];
    return points.slice(1).reduce((sum, point, i) => sum + distance(points[i]!, point), 0);
  }
  stopBodyMove() {
    this.ongoing.delete('crawls');
    for (const { node } of this.segments) node.stopTweens();
  }

  /** It is there. */
  checkWin() {
    this.stopBodyMove();
    if (this.state === 'waitTouch') this.lose();
  }

  // ---- back home -----------------------------------------------------------------------------------

  /** Half of the way is lost. */
  moveBodyBack() {
    this.resetBodyBackMove();
    const back = Math.ceil(Math.max(0, this.#head._mPathIndex) / 2);
    const started = this.segments.filter(({ _mPathIndex }) => _mPathIndex !== NOT_YET);
    for (const [i, segment] of started.entries()) {
      segment._mPathBackIndex = Math.max(NOT_YET, back - i);
      segment._mIsBackBody = true;
      segment.node.stopTweens();
      this.updateBodyBackMove(segment);
    }
  }

  updateBodyBackMove(segment: Segment) {
    const way = tween(segment.node);
    for (let i = segment._mPathIndex - 1; i >= segment._mPathBackIndex; i--) {
      const { x, y, angle } = this.getPathPoint(i);
      way.to(BACK_STEP_SECONDS, { x, y, angle });
    }
    way
      .call(() => {
        segment._mPathIndex = segment._mPathBackIndex;
        if (segment !== this.#head) return;
        this.resetBodyBackMove();
        this.resetBodyMove();
      })
      .start();
  }

  /** All are there at once. */
  resetBodyBackMove() {
    for (const segment of this.segments) {
      if (!segment._mIsBackBody) continue;
      segment._mIsBackBody = false;
      segment._mPathIndex = segment._mPathBackIndex;
      segment.node.stopTweens();
      const { x, y, angle } = this.getPathPoint(segment._mPathIndex);
      Object.assign(segment.node, { x, y, angle });
    }
    this.#smell();
  }

  /** It has forgotten something. The way that it loses is time won, as long as there is some. */
  #scare() {
    if (!this.takesTouches) return;
    if (!this.ongoing.has('crawls') || this.#head._mPathIndex < 2) {
      this.speak('tooSoon');
      return;
    }
    if (this.backSeconds === 0) {
      this.speak('noBack');
      return;
    }
    const before = this.#head._mPathIndex;
    this.moveBodyBack();
    const lost = this.getMoveSpeed((before - this.#head._mPathBackIndex) * distance(this.#path[0]!, this.#path[1]!));
    const won = Math.min(this.backSeconds, Math.ceil(lost));
    this.clock!.change(won);
    this.backSeconds -= won;
    this.setText('backSeconds', `${this.backSeconds}秒`);
    this.speak(EXCUSES[this.backs++ % EXCUSES.length]!);
  }

  // ---- endings -------------------------------------------------------------------------------------

  /** Fallen stones lie still. */
  protected override winAnim(): Promise<void> {
    this._torque.pause();
    return super.winAnim();
  }

  protected async ending() {
    this.hide('btnBack', 'backSeconds');
    this.show('heap');
    this.playAnimation('guowang', 'shengli');
    await this.comeForward({ guowang: 170 });
    await this.speak('win');
    await this.playFadeOutAnim('bodies');
    await this.playFadeInAnim('butterfly');
    await this.speak('win2', 'win3');
  }

  /** The vegetables stay where they are, on their board: they would bury both. */
  protected override collapse() {
    this.named('panel').active = true;
  }

  protected async loseAnim() {
    this.hide('btnBack', 'backSeconds');
    this.playAnimation('guowang', 'cry');
    await this.speak('lose');
  }
}
