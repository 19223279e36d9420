import { boxesMeet } from '../../../engine/geometry.ts';
import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { copy } from '../../../engine/prefab.ts';
import { random } from '../../../engine/random.ts';
import type { Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { fisherYatesShuffle } from '../../common/LevelUtil.ts';
import type { StepTable } from '../../stagecraft/StepLevel.ts';
import type scene from './Level-30010.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

type Kind = 'dishes' | 'others' | 'bangs';
type Bang = 'bomb' | 'firecracker' | 'keg';

const DISHES = 10;
const [POISONED, BLOWN_UP, HUNGRY] = [2, 3, 4];
/** So many wrong words come at once, one dish after them, and then the next. Now and then there is something that explodes. */
const [WAVE, SECONDS_BETWEEN] = [2, 3];
const BETWEEN_BANGS = [5, 9] as const;
const BANG_SECONDS = 0.8;
const [CLOUD, NEAR_GROUND, GROUND, EDGE] = [520, -440, -620, 250];
/** A word is seen whole wherever it falls. */
const SKY = 540;
const [FASTEST, SLOWEST] = [3.2, 9.4];
/** Words as large as this keep out of each other's way. They start in so many rows, and so often another way down is tried. */
const [WIDE, HIGH, ROWS, TRIES] = [215, 90, 3, 40];
const between = (least: number, most: number) => least + random() * (most - least);

/** Where a word falls, how high it is, and how fast. */
interface Way {
  readonly x: number;
  readonly y: number;
  readonly speed: number;
}
/** One hides the other now, or catches up with it before it lands. */
function meet(one: Way, other: Way): boolean {
  if (Math.abs(one.x - other.x) >= WIDE) return false;
  const [upper, lower] = one.y > other.y ? [one, other] : [other, one];
  const secondsLeft = Math.max(0, lower.y - NEAR_GROUND) / lower.speed;
  return upper.y - lower.y - Math.max(0, upper.speed - lower.speed) * secondsLeft < HIGH;
}

/** It bites into the middle of a word, and leaves what only brushes its cheek. */
const middleOf = (word: Node) => {
  const { x, width, ...box } = word.worldBox();
  return { ...box, x: x + width / 4, width: width / 2 };
};

/** The monster is steered under the words that can be eaten. Whatever it leaves falls to the ground. */
export default class Level30010 extends PropBoxLevelBase<typeof scene> {
  declare protected readonly table: StepTable &
    Readonly<Record<'dishes' | 'others', readonly string[]>> & { readonly bangs: Readonly<Record<string, Bang>> };
  override readonly showsHow = false;
  /** Words still to come: dishes in their order, and the others shuffled once. */
  protected readonly left: Record<Kind, string[]> = { dishes: [], others: [], bangs: [] };
  protected readonly kinds = new Map<Node, Kind>();
  /** How fast each word falls. */
  protected readonly speeds = new Map<Node, number>();
  /** Words that fall before the next one that explodes. */
  protected untilBang = 0;
  protected eaten = 0;

  protected override get stepCount() {
    return DISHES;
  }
  protected override get stepsDone() {
    return this.eaten;
  }

  override onLevelLoad(): void {
    super.onLevelLoad();
    const { dishes, others, bangs } = this.table;
    this.left.dishes = [...dishes];
    this.left.others = fisherYatesShuffle([...others]);
    this.left.bangs = fisherYatesShuffle(Object.keys(bangs));
    this.untilBang = Math.floor(between(...BETWEEN_BANGS));
    this.showProgress();
  }

  protected override async startGame() {
    this.named('eater').on('touchMove', (touch: Touch) => this.#steer(touch), this);
    await super.startGame();
    this.#rain();
  }

  #steer({ delta }: Touch) {
    const eater = this.named('eater');
    if (this.state === 'waitTouch') eater.x = Math.max(-EDGE, Math.min(EDGE, eater.x + delta.x));
  }
  /** Steering is never a touch in vain. */
  override refuse(): void {}
  override beckon(): void {}

  async #rain() {
    while (this.state === 'waitTouch' && this.left.others.length > 0) {
      for (let i = 0; i < WAVE; i++) {
        this.#drop('others');
        if (--this.untilBang > 0) continue;
        this.#drop('bangs');
        this.untilBang = Math.floor(between(...BETWEEN_BANGS));
      }
      this.#drop('dishes');
      await this.wait(SECONDS_BETWEEN);
    }
  }

  #drop(kind: Kind) {
    const text = this.left[kind].shift();
    if (text === undefined) return;
    const word = this.named('falls').add(copy(this.named(kind === 'bangs' ? 'bang' : 'dish')));
    word.name = kind;
    word.child('text')!.get(Label)!.text = text;
    const { x, y, speed } = this.#wayDown();
    Object.assign(word, { active: true, x, y });
    this.kinds.set(word, kind);
    this.speeds.set(word, speed);
    tween(word)
      .to((y - NEAR_GROUND) / speed, { y: NEAR_GROUND })
      .to(0.6, { y: GROUND, opacity: 0 })
      .call(() => this.#land(word))
      .start();
  }
  /** One on which it neither hides another word nor catches up with it, if there is any; else it meets as few as possible. */
  #wayDown(): Way {
    const ways = Array.from({ length: TRIES }, () => {
      const y = CLOUD + HIGH * Math.floor(between(0, ROWS));
      return { x: between(-SKY / 2, SKY / 2), y, speed: (y - NEAR_GROUND) / between(FASTEST, SLOWEST) };
    });
    const falling = [...this.speeds].map(([{ x, y }, speed]) => ({ x, y, speed }));
    const met = ways.map(way => falling.filter(word => meet(word, way)).length);
    return ways[met.indexOf(Math.min(...met))]!;
  }
  #land(word: Node) {
    this.#remove(word);
    this.#askForMore();
  }
  /** When nothing comes any more, the monster stays hungry. */
  #askForMore() {
    if (this.state === 'waitTouch' && this.kinds.size === 0 && this.left.others.length === 0) this.fallFor(HUNGRY);
  }
  #remove(word: Node) {
    this.kinds.delete(word);
    this.speeds.delete(word);
    word.destroy();
  }

  override onLevelUpdate(seconds: number): void {
    super.onLevelUpdate(seconds);
    if (this.state !== 'waitTouch') return;
    const mouth = this.at('eater').child('mouth')!.worldBox();
    for (const [word, kind] of this.kinds) if (boxesMeet(middleOf(word), mouth)) this.#eat(word, kind);
  }

  #eat(word: Node, kind: Kind) {
    const { text } = word.child('text')!.get(Label)!;
    this.setText('eaten', text);
    this.#remove(word);
    this.playAnimation('eater', kind === 'dishes' ? 'chi' : kind === 'others' ? 'pei' : 'du', false);
    this.verdict(kind === 'dishes', this.at('eater'));
    if (kind === 'bangs') return void this.#explode(this.table.bangs[text]!);
    if (kind === 'dishes') {
      this.eaten++;
      this.showProgress();
      if (this.isFinish()) this.finish();
    } else this.mistake(this.row(POISONED)!.errorTips!);
    this.#askForMore();
  }

  #explode(what: Bang): Promise<boolean> {
    return this.fallFor(BLOWN_UP, async () => {
      this.show(what);
      this.playLevelSound(what);
      await this.wait(BANG_SECONDS);
      this.hide(what);
    });
  }

  /** Removes the words that are in the air. */
  #stop() {
    for (const word of this.kinds.keys()) this.#remove(word);
  }

  protected override winAnim() {
    this.#stop();
    return super.winAnim();
  }
  protected override loseAnim(trap?: number) {
    this.#stop();
    return this.tell(trap === BLOWN_UP ? 'bang' : trap === HUNGRY ? 'hungry' : 'lose');
  }
}
