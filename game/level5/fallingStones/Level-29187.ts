import { distance, type Point } from '../../../engine/geometry.ts';
import { onClickEvent } from '../../common/LevelUtil.ts';
import { FallingStonesLevelBase } from './FallingStonesLevelBase.ts';
import type scene from './Level-29187.scene.ts';

/** Down beside the board, then along the ground to the salad. */
const PATH: readonly Point[] = [
  { x: -338, y: 420 },
  { x: -338, y: -590 },
  { x: -300, y: -632 },
  { x: 140, y: -632 },
];
const LEGS = PATH.slice(1).map((point, i) => distance(PATH[i]!, point));
const LENGTH = LEGS.reduce((sum, leg) => sum + leg);
const SPACING = 44;
/** What it forgets at home costs it so much time. */
const BACK_SECONDS = 12;

/** Where somebody is who has gone so far. */
function placeAt(way: number): Point {
  let left = Math.min(way, LENGTH);
  for (const [i, leg] of LEGS.entries()) {
    const [from, to] = [PATH[i]!, PATH[i + 1]!];
    const share = left / leg;
    if (share <= 1) return { x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share };
    left -= leg;
  }
  return PATH.at(-1)!;
}

/** A caterpillar crawls towards a salad, as long as the time runs. */
export default class Level29187 extends FallingStonesLevelBase<typeof scene> {
  protected override readonly columns = 10;
  override stoneCount = 80;
  #crawled = 0;
  #isCrawling = false;
  #backs = 3;

  protected override playStart() {
    super.playStart();
    onClickEvent(this.at('btnBack'), () => this.moveBodyBack());
    this.speak('start', 'start2');
  }

  protected override playMove() {
    this.#isCrawling = true;
  }
  protected override stopMove() {
    this.#isCrawling = false;
  }

  override update(seconds: number) {
    super.update?.(seconds);
    if (!this.#isCrawling) return;
    const goal = LENGTH * (1 - this.clock!.seconds / this.allTime);
    const most = LENGTH * (seconds / this.allTime);
    this.#crawled += Math.max(-most * 12, Math.min(most * 1.2, goal - this.#crawled));
    for (const segment of this.at('bodies').children) {
      const way = this.#crawled - Number(segment.name.replace('segment', '')) * SPACING;
      segment.position = way < 0 ? { x: PATH[0]!.x, y: PATH[0]!.y - way } : placeAt(way);
    }
  }

  /** It has forgotten something at home. */
  moveBodyBack() {
    if (!this.#isCrawling || !this.takesTouches) return;
    if (this.#backs === 0) {
      this.speak('noBack');
      return;
    }
    this.speak(`back${4 - this.#backs}` as 'back1');
    this.#backs--;
    this.setText('backCount', `${this.#backs}`);
    this.clock!.change(Math.min(BACK_SECONDS, this.allTime - this.clock!.seconds));
  }

  protected override handleClean() {
    if (!this.named('ready').active) this.speak('early');
    super.handleClean();
  }

  protected async winAnim() {
    this.hide('btnBack', 'backCount');
    this.playFadeOutAnim('bodies');
    this.playAnimation('guowang', 'shengli');
    await this.comeForward({ guowang: 170 });
    await this.speak('win');
    await this.playFadeInAnim('butterfly');
    await this.speak('win2');
  }

  protected async loseAnim() {
    this.hide('btnBack', 'backCount', 'salad');
    this.playAnimation('guowang', 'cry');
    await this.speak('lose');
  }
}
