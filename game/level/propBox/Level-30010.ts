import { boxesMeet } from '../../../engine/geometry.ts';
import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { copy } from '../../../engine/prefab.ts';
import type { Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { fisherYatesShuffle } from '../../common/LevelUtil.ts';
import type scene from './Level-30010.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

type Kind = 'dishes' | 'others' | 'bangs';

const DISHES = 10;
const [POISONED, BLOWN_UP] = [2, 3];
/** What comes, again and again: two of five can be eaten. */
const RAIN: readonly Kind[] = [
  'dishes',
  'others',
  'others',
  'dishes',
  'others',
  'others',
  'dishes',
  'bangs',
  'others',
  'dishes',
];
const LANES = [0, 235, -235];
const [CLOUD, GROUND, EDGE] = [520, -620, 250];
const SECONDS_BETWEEN = 1.3;
const FALL_SECONDS = 4.6;

/** The monster is steered under the words that can be eaten. Whatever it leaves falls to the ground. */
export default class Level30010 extends PropBoxLevelBase<typeof scene> {
  /** What is left of each kind before it is shuffled anew. */
  protected readonly left = new Map<Kind, string[]>();
  protected readonly kinds = new Map<Node, Kind>();
  protected drops = 0;

  override onLevelLoad(): void {
    super.onLevelLoad();
    this._totalStep = DISHES;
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
  /** Whoever steers has tried nothing in vain. */
  override refuse(): void {}
  override beckon(): void {}

  async #rain() {
    while (this.state === 'waitTouch') {
      this.#drop(RAIN[this.drops++ % RAIN.length]!);
      await this.wait(SECONDS_BETWEEN);
    }
  }

  #next(kind: Kind): string {
    const left = this.left.get(kind) ?? [];
    if (left.length === 0) left.push(...fisherYatesShuffle([...(this.table[kind] as readonly string[])]));
    this.left.set(kind, left);
    return left.pop()!;
  }

  #drop(kind: Kind) {
    const word = this.named('falls').add(copy(this.named(kind === 'bangs' ? 'bang' : 'dish')));
    word.name = kind;
    word.child('text')!.get(Label)!.text = this.#next(kind);
    Object.assign(word, { active: true, x: LANES[this.drops % LANES.length], y: CLOUD });
    this.kinds.set(word, kind);
    tween(word)
      .to(FALL_SECONDS, { y: GROUND })
      .call(() => this.#remove(word))
      .start();
  }
  #remove(word: Node) {
    this.kinds.delete(word);
    word.destroy();
  }

  override update(): void {
    if (this.state !== 'waitTouch') return;
    const mouth = this.at('eater').child('mouth')!.worldBox();
    for (const [word, kind] of this.kinds) if (boxesMeet(word.worldBox(), mouth)) this.#eat(word, kind);
  }

  #eat(word: Node, kind: Kind) {
    this.#remove(word);
    this.playAnimation('eater', kind === 'dishes' ? 'chi' : kind === 'others' ? 'pei' : 'du', false);
    this.verdict(kind === 'dishes', this.at('eater'));
    if (kind === 'bangs') return void this.spring(this.row(BLOWN_UP)!.errorTips!, BLOWN_UP);
    if (kind === 'dishes') {
      this.curStep++;
      this.showProgress();
      if (this.isFinish()) this.finish();
    } else this.mistake(this.row(POISONED)!.errorTips!);
  }

  /** What is in the air is gone. */
  #stop() {
    for (const word of this.kinds.keys()) this.#remove(word);
  }

  protected override winAnim() {
    this.#stop();
    return super.winAnim();
  }
  protected override loseAnim(trap?: number) {
    this.#stop();
    return this.tell(trap === BLOWN_UP ? 'bang' : 'lose');
  }
}
