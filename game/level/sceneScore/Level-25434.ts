/*
 * Gives each thing in the scene its move and step id, and turns the moves into ways of eating the
 * buns on the pile. Many of them end in #eat, which takes one bun away, plays how the people eat
 * it and may hand a dish to #serve, which shows it for a moment. Cutting and freezing go to #serve
 * directly, so they cost no bun. The field isCut links knife and meat: #cut sets it, #fill clears
 * it, and #serve looks at it when its timer ends.
 */
import type { Node } from '../../../engine/node.ts';
import type { NodeName, PartName } from '../../common/scene.ts';
import { ANYWHERE } from '../../stagecraft/gestures.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import type scene from './Level-25434.scene.ts';
import { SceneScoreLevelBase } from './SceneScoreLevelBase.ts';

type Scene = typeof scene;
type Dish = PartName<Scene, 'becomes'>;
/** What goes with the buns may as well be brought to her. */
const WITH_BUNS = ['pile', 'people'] as const;
const SHOWN_SECONDS = 1.4;
const FALL_SECONDS = 2.5;

export default class Level25434 extends SceneScoreLevelBase<Scene> {
  protected isCut = false;
  /**
   * Step 3 takes two moves: the knife is only `for` it, and the meat carries the id but waits for
   * isCut. The two refrigerator spots share id 10, so either will do.
   */
  protected override readonly boxes = {
    'chilli paste': { id: 1, onto: 'pile', does: () => this.#eat('la', 'la') },
    people_move: {
      id: 2,
      onto: 'toilet',
      lifted: () => this.hide('people'),
      putBack: () => this.show('people'),
      does: () => this.#makeRoom(),
    },
    knife: { for: 3, onto: 'pile', does: () => this.#cut() },
    meat: WITH_BUNS.map(onto => ({ id: 3, onto, when: () => this.isCut, does: () => this.#fill() })),
    curtain: [
      { swipe: 'right', brings: ['moon'] },
      { swipe: 'left', brings: ['moon'] },
    ],
    moon: WITH_BUNS.map(onto => ({ id: 4, onto, does: () => this.#eat('yue') })),
    plate: { id: 5, swipe: 'sideways', does: () => void this.playAnimation('child', 'qiang') },
    firecracker: { id: 6, onto: 'pile', does: () => this.#eat('bao') },
    mop: { id: 7, onto: 'people', does: () => this.#eat(undefined, 'lei') },
    slipper: { id: 8, onto: 'people', does: () => this.#hurry() },
    pillow: { id: 9, onto: 'people', does: () => this.#eat('tui', 'shui') },
    bun: {
      uses: [
        { id: 10, onto: 'refrigerator_box', does: () => this.#freeze() },
        { id: 10, onto: 'refrigerator_top', does: () => this.#freeze() },
        {
          id: 13,
          onto: 'baozhen',
          brings: ['mother', 'cang'],
          does: () => this.#catch(),
        },
      ],
    },
    'potted plant': WITH_BUNS.map(onto => ({ id: 11, onto, does: () => this.#eat('ye') })),
    door2: { id: 12, tap: ANYWHERE, does: () => void this.playAnimation('people', 'ken') },
  } as const;

  /** Each bun on the plate will do. */
  protected override boxOf(node: Node): Handling<NodeName<Scene>> {
    // A child of the pile is handled as 'bun', the one node with uses listed; other nodes go on as
    // they are.
    return super.boxOf(node.parent === this.at('pile') ? this.at('bun') : node);
  }

  #cut() {
    this.isCut = true;
    this.#serve('qie');
  }
  #fill() {
    // Cleared before the eating, because the timer in #serve reads it later and would bring the
    // empty cut bun back.
    this.isCut = false;
    this.#eat('rou');
  }
  /** Her mother's slipper is still in the air. */
  #hurry() {
    this.#eat(undefined, 'kuai');
    this.show('tuoxie');
    this.glide('tuoxie', { x: -262, y: -500, angle: -200 }, FALL_SECONDS);
  }
  #freeze() {
    this.#serve('gao');
    this.playAnimation('people', 'chi');
  }
  #makeRoom() {
    this.show('people');
    this.#eat(undefined, 'ken');
  }

  /** One less on the plate, the one in front at last. */
  #eat(as?: Dish, how: 'chi' | 'ken' | 'la' | 'lei' | 'kuai' | 'shui' = 'chi') {
    // 'bun' carries the uses, so it goes last: with two others active, the last child goes first,
    // then the other, then 'bun'.
    const left = this.at('pile').children.filter(bun => bun.active && bun !== this.at('bun'));
    (left.at(-1) ?? this.at('bun')).active = false;
    this.playAnimation('people', how);
    if (as) this.#serve(as);
  }

  /** The new dish is seen for a moment, and a cut bun until there is meat in it. */
  #serve(as: Dish) {
    for (const dish of this.at('becomes').children) dish.active = false;
    this.playFadeInAnim(as as NodeName<Scene>);
    this.after(SHOWN_SECONDS, () => {
      this.hide(as as NodeName<Scene>);
      // Read when the timer ends: meat added 1 second after the cut makes this false at 1.4, and
      // 'qie' stays hidden.
      if (this.isCut) this.show('qie');
    });
  }

  /** Half of the bun looks out from under the carpet. */
  #catch() {
    this.change('mother', { hides: ['zhenglong'] });
    this.playAnimation('people', 'ya');
  }

  protected override async winAnim() {
    this.show('mother');
    this.playAnimation('people', 'ya');
    this.playAnimation('child', 'animation'); // his one is eaten, too
    await super.winAnim();
  }
}
