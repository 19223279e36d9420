import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type scene from './Level-28922.scene.ts';
import { SceneScoreLevelBase } from './SceneScoreLevelBase.ts';

const ARM = 100;
const AWAY = { x: 500, y: 900 };

/** Each deed takes the lowest piece of the curtain away. */
export default class Level28922 extends SceneScoreLevelBase<typeof scene> {
  protected override readonly boxes = {
    fengshan: {
      uses: [
        { id: 1, onto: 'buMask', does: () => this.#lift('nan1', AWAY.x) },
        { id: 1, tap: 15, does: () => this.#lift('nan1', AWAY.x) },
      ],
    },
    jiandao: { id: 2, onto: 'buMask', does: () => this.#lift('nan2', 0, -AWAY.y) },
    gutou: { id: 3, onto: 'gou', does: () => void this.#tear() },
    kaiguan: { id: 4, swipe: 'down', does: () => this.#lift('nan2') },
    naicha: { id: 5, onto: 'nan2', does: () => this.#lift('nan2', AWAY.x), ...this.#wantedBy('nan2') },
    shouji: { id: 6, onto: 'nan1', does: () => this.#lift('nan1'), ...this.#wantedBy('nan1') },
    pentou: { id: 7, swipe: 'down', does: () => void this.#wash() },
    hand: {
      id: 8,
      onto: 'buMask',
      does: () => this.#lift('nan2', AWAY.x),
      lifted: () => this.playAnimation('nan2', 'shen'), // one arm is in the player's hand
      putBack: () => this.playAnimation('nan2', 'chi'),
    },
    mifeng: { id: 9, onto: 'buMask', does: () => this.#lift('nan2') },
    nan3Box: { id: 10, hold: 2, does: () => this.#wake() },
  } as const;

  /** He looks forward to it as long as it is in the player's hand. */
  #wantedBy(who: 'nan1' | 'nan2') {
    return { lifted: () => void this.playAnimation(who, 'yao'), putBack: () => void this.playAnimation(who, 'chi') };
  }

  hand = { x: 0, y: 0 };
  protected wet: Node | undefined;
  protected override initLevelNode() {
    this.hand = this.at('hand').position;
  }

  /** The more they see of her, the better they explain it. Who has been woken doesn't talk in his sleep. */
  protected override wishNow(): readonly string[] {
    const seen = `seen_${this.completed.size}`;
    const isAwake = seen === 'seen_4' && this.isDone(10);
    return this.table.lines?.[seen] && !isAwake ? [seen] : super.wishNow();
  }

  /** The lowest piece that nobody has taken yet. */
  #take(who: 'nan1' | 'nan2') {
    this.#shrink();
    const piece = this.at('buMask').children.find(one => one.active && one.opacity === 255);
    this.playAnimation(who, 'kan');
    if (!piece) return;
    if (piece === this.at('buMask').children.at(-1)) this.playAnimation('nv', 'animation3');
    piece.opacity = 254; // it is on its way
    return piece;
  }
  #lift(who: 'nan1' | 'nan2', x = 0, y = x ? 0 : AWAY.y) {
    const piece = this.#take(who);
    if (piece)
      tween(piece)
        .to(0.6, { x: piece.x + x, y: piece.y + y }, 'quadIn')
        .set({ active: false })
        .start();
  }
  /** The dog has it in its mouth from then on. */
  async #tear() {
    const piece = this.#take('nan1');
    if (!piece) return;
    const { x, y } = this.at('lan');
    await tween(piece).to(0.4, { x, y, scale: 0.2 }, 'quadIn').set({ active: false }).start().done();
    this.show('lan');
  }
  /** Water runs, the piece is wet, and shrinks. */
  async #wash() {
    const piece = this.#take('nan2');
    if (!piece) return;
    this.wet = piece;
    this.show('shui');
    await this.wait(2);
    if (!this.wet) return;
    this.hide('shui');
    this.at('shuishi').position = piece.position;
    this.show('shuishi');
    await this.wait(0.5);
    this.#shrink();
  }
  /** At once when the piece above it is taken. */
  #shrink() {
    const piece = this.wet;
    if (!piece) return;
    this.wet = undefined;
    this.hide('shui');
    for (const one of [piece, this.at('shuishi')])
      tween(one)
        .to(0.5, { y: one.y + AWAY.y, opacity: 0 })
        .set({ active: false })
        .start();
  }
  #wake() {
    this.playAnimation('nan3', 'xing');
    this.#lift('nan1', -AWAY.x);
  }

  /** The arm reaches as far as the hand has been pulled. */
  override onLevelUpdate(seconds: number) {
    super.onLevelUpdate(seconds);
    const [hand, arm] = [this.at('hand'), this.at('handBody')];
    const [x, y] = [hand.x - arm.x, hand.y - arm.y];
    arm.active = hand.live && Math.hypot(hand.x - this.hand.x, hand.y - this.hand.y) > 1;
    Object.assign(arm, { scaleY: Math.hypot(x, y) / ARM, angle: (Math.atan2(y, x) * 180) / Math.PI - 90 });
  }

  protected override async winAnim() {
    await this.wait(1.5); // they look, and so does the player
    this.playAnimation('nan1', 'shang');
    this.playAnimation('nan2', 'shang');
    await this.tell('win');
    this.playAnimation('nan3', 'gao');
    await this.tell('win2');
    this.playAnimation('nv', 'ma');
    await this.tell('win3', 'win4');
    this.suc();
  }
}
