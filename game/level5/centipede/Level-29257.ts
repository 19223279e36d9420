import { distance, type Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { copy } from '../../../engine/prefab.ts';
import { random } from '../../../engine/random.ts';
import { tween } from '../../../engine/tween.ts';
import { LEVEL_EVENT } from '../../common/LevelConstant.ts';
import { onClickEvent, playSpineCallBack, touchEvent } from '../../common/LevelUtil.ts';
import { levelEvents } from '../../common/levelEvents.ts';
import { StoryLevel } from '../../stagecraft/StoryLevel.ts';
import type scene from './Level-29257.scene.ts';

/** To and fro down the room, to the bed. */
const CURVE: readonly Point[] = [
  { x: -480, y: 215 },
  { x: 255, y: 215 },
  { x: 320, y: 140 },
  { x: 255, y: 60 },
  { x: -255, y: 60 },
  { x: -320, y: -15 },
  { x: -255, y: -95 },
  { x: 230, y: -95 },
  { x: 300, y: -180 },
  { x: 240, y: -330 },
];
const LEGS = CURVE.slice(1).map((point, i) => distance(CURVE[i]!, point));
const LENGTH = LEGS.reduce((sum, leg) => sum + leg);
const SPACING = 52;
const PER_PART = 4;
/** Units a second. The head has so far to come when the shooting begins. */
const [SPEED, START] = [26, 620];
const PULL_SPEED = 420;
const BULLET = { speed: 1300, reach: 42, each: 0.12 } as const;
const FIRE_PORT: Point = { x: -20, y: -440 };
const [STOP_SECONDS, POWER_SECONDS] = [10, 15];
/** After a revive it begins so much further back. */
const REVIVE_BACK = 900;

interface Part {
  hp: number;
  readonly label: Node;
  readonly items: readonly Node[];
}
interface Bullet {
  readonly node: Node;
  readonly way: Point;
}

function getPosByDis(way: number): Point {
  let left = Math.max(0, way);
  for (const [i, leg] of LEGS.entries()) {
    const [from, to] = [CURVE[i]!, CURVE[i + 1]!];
    const share = left / leg;
    if (share <= 1) return { x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share };
    left -= leg;
  }
  return CURVE.at(-1)!;
}

/** A centipede crawls to a warm bed. Each of its parts leaves when all its feet have shoes. */
/** What the makers call the help of each button. */
const REWARDS = { btnStopMove10s: 'StopMove10s', btn5PowerBullet: 'AddBullet' } as const;

export default class Level29257 extends StoryLevel<typeof scene> {
  #parts: Part[] = [];
  /** The head first. What stands after each is how far it still has to go back, to close a gap. */
  #chain: Node[] = [];
  readonly #pull = new Map<Node, number>();
  #head = START;
  #isCrawling = false;
  #done = 0;
  readonly #bullets = new Set<Bullet>();
  #sinceShot = 1;
  #stopMoveTime = 0;
  #powerTime = 0;

  override async onAssetLoadedAllFinishHandle() {
    this.setTips(this.table.rows as []);
    this.#initNode();
    touchEvent(this.at('touchNode'), { sFunc: touch => this.createBullet(touch.at) });
    this.#initTool('btnStopMove10s', () => {
      this.#stopMoveTime = STOP_SECONDS;
      this.tell('stop');
    });
    this.#initTool('btn5PowerBullet', () => {
      this.#powerTime = POWER_SECONDS;
      this.tell('big');
    });
    this.moveInUpdate(0);
    await this.speak('start', 'start2');
    this.state = 'waitTouch';
    this.#isCrawling = true;
    this.tell('guide');
  }

  #initNode() {
    const rows = (this.table.typeConfigs as { hp: readonly { low: number; high: number }[] }).hp;
    const segment = (i: number) => this.named(`segment${i}` as 'bodies');
    this.#chain = Array.from({ length: rows.length * PER_PART + 1 }, (_, i) => segment(i));
    this.#parts = rows.map(({ low, high }, i) => ({
      hp: low + Math.floor(random() * (high - low + 1)),
      label: this.named(`hp${i + 1}` as 'bodies'),
      items: this.#chain.slice(i * PER_PART + 1, (i + 1) * PER_PART + 1),
    }));
  }

  /** The first help of each sort is free; more of it costs a video. */
  #initTool(name: keyof typeof REWARDS, help: () => void) {
    const free = this.at(name).child('free')!;
    onClickEvent(this.at(name), () => {
      if (!this.#isCrawling) return;
      const isFree = free.active;
      free.active = false;
      if (isFree) help();
      else levelEvents.emit(LEVEL_EVENT.REWARDVIDEO, () => this.node.valid && help(), REWARDS[name]);
    });
  }

  override update(seconds: number) {
    super.update?.(seconds);
    if (!this.#isCrawling) return;
    this.#sinceShot += seconds;
    this.#powerTime -= seconds;
    this.#stopMoveTime -= seconds;
    if (this.#stopMoveTime <= 0) this.#head += SPEED * seconds;
    this.moveInUpdate(seconds);
    this.moveBulletsInUpdate(seconds);
    if (this.#isCrawling && this.#head - (this.#pull.get(this.#chain[0]!) ?? 0) >= LENGTH) this.#lose();
  }

  // ---- the centipede -----------------------------------------------------------------------------

  protected moveInUpdate(seconds: number) {
    for (const [i, node] of this.#chain.entries()) {
      const pull = Math.max(0, (this.#pull.get(node) ?? 0) - PULL_SPEED * seconds);
      this.#pull.set(node, pull);
      node.position = getPosByDis(this.#head - i * SPACING + pull);
    }
    for (const { label, items, hp } of this.#parts) {
      const { x, y } = items[1]!;
      Object.assign(label, { x, y: y + 8 });
      this.setText(label.name as 'bodies', `${hp}`);
    }
  }

  #hit(part: Part) {
    const worth = this.#powerTime > 0 ? 5 : 1;
    this.playSound('hit');
    part.hp -= worth;
    const [bare] = part.items.filter(item => item.child('bare')!.active);
    const left = part.items.filter(item => item.child('bare')!.active).length;
    if (bare && part.hp <= (left - 1) * 2) this.#putOn(bare);
    if (part.hp <= 0) this.removeBody(part);
  }
  #putOn(item: Node) {
    item.child('bare')!.active = false;
    item.child('shod')!.active = true;
  }

  /** All its feet are warm: it goes home, and what is in front is pulled back. */
  protected removeBody(part: Part) {
    this.playSound('part');
    const first = this.#chain.indexOf(part.items[0]!);
    for (const node of this.#chain.slice(0, first))
      this.#pull.set(node, (this.#pull.get(node) ?? 0) + PER_PART * SPACING);
    this.#head -= PER_PART * SPACING;
    this.#chain = this.#chain.filter(node => !part.items.includes(node));
    this.#parts = this.#parts.filter(one => one !== part);
    part.label.active = false;
    const hearts = this.named('bodies').add(copy(this.at('hearts')), part.items[1]!.position);
    hearts.active = true;
    playSpineCallBack(hearts, 'animation', false, () => hearts.destroy());
    for (const item of part.items) {
      this.#putOn(item);
      tween(item)
        .by(0.7, { y: 90 }, 'quadOut')
        .call(() => void (item.active = false))
        .start();
      tween(item).to(0.7, { opacity: 0 }).start();
    }
    this.#done++;
    this.tell(`part${this.#done}` as 'part1');
    if (this.#parts.length === 0) this.#win();
  }

  // ---- shoes -------------------------------------------------------------------------------------

  protected createBullet(at: Point) {
    if (!this.#isCrawling || this.#sinceShot < BULLET.each) return;
    this.#sinceShot = 0;
    this.heed();
    const layer = this.at('bullets');
    const goal = layer.toLocal(at);
    const length = distance(FIRE_PORT, goal) || 1;
    const node = layer.add(copy(this.at('shoe')), FIRE_PORT);
    Object.assign(node, { active: true, scale: this.#powerTime > 0 ? 1.7 : 1 });
    this.#bullets.add({ node, way: { x: (goal.x - FIRE_PORT.x) / length, y: (goal.y - FIRE_PORT.y) / length } });
    this.playSound('fire');
    this.playAnimation('fireman', 'fire', false).then(() => this.playAnimation('fireman', 'animation'));
  }

  protected moveBulletsInUpdate(seconds: number) {
    for (const bullet of [...this.#bullets]) {
      const { node, way } = bullet;
      node.x += way.x * BULLET.speed * seconds;
      node.y += way.y * BULLET.speed * seconds;
      node.angle += 720 * seconds;
      const part = this.#parts.find(({ items }) => items.some(item => distance(item, node) < BULLET.reach));
      if (!part && Math.abs(node.x) < 420 && node.y < 420) continue;
      this.#bullets.delete(bullet);
      node.destroy();
      if (part) this.#hit(part);
    }
  }

  // ---- endings -----------------------------------------------------------------------------------

  #stop() {
    this.#isCrawling = false;
    this.state = 'over';
    for (const { node } of this.#bullets) node.destroy();
    this.#bullets.clear();
  }

  async #win() {
    this.#stop();
    this.hide('btnStopMove10s', 'btn5PowerBullet');
    this.tipHelper!.delete(1);
    await this.wait(1);
    this.playFadeOutAnim('bodies');
    this.playAnimation('fireman', 'glad');
    await this.playFadeInAnim('parade');
    await this.speak('win', 'win2');
    this.suc();
  }

  #lose() {
    this.#stop();
    this.mistakes.begins(() => {
      this.#head = Math.max(START, this.#head - REVIVE_BACK);
      this.#powerTime = POWER_SECONDS;
    });
    this.mistake('', ['lose']);
  }

  protected override resume() {
    super.resume();
    this.#isCrawling = true;
  }
}
