/*
 * Plays an escape puzzle against a captor who comes round at intervals. The `boxes` table says
 * what each thing does and what it brings, while `#walkRounds` runs beside it, started by `initSk`
 * and again by `resume`. The two meet in `isWatched`, which `#watch` sets and clears: while it is
 * true, a touch that reaches `handleTouchNode` counts as a mistake, unless it is on the poster.
 */
import type { Node } from '../../../engine/node.ts';
import type { Touch } from '../../../engine/touch.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type scene from './Level-29040.scene.ts';
import { given, PartInfoLevelBase } from './PartInfoLevelBase.ts';

const [PAPER, HAIR, POSTER, SPOON, LEAVE, HAMMER, MISSED] = [1, 2, 6, 7, 9, 10, 11] as const;
/** On his round. */
const AWAY_SECONDS = 9;
const WALK_SECONDS = 1.6;
const LOOK_SECONDS = 3;
const OUTSIDE = 420;

/** Eight preparations, none of them while the captor looks in. The prisoner may try to leave at any time. */
export default class Level29040 extends PartInfoLevelBase<typeof scene> {
  protected override readonly uncounted = [LEAVE];
  protected override readonly goes = {
    start: [['manWalks', { x: OUTSIDE }, WALK_SECONDS]],
    lose: [['manWalks', { x: 0 }, 0.3]],
  } as const;
  isWatched = false;
  rounds = 0;

  /**
   * Some things have to be won first: `handleBox` brings the hair, the paper brings the ball, hair
   * on the ball brings `headBox`, and the poster brings `hole1` for spoon or hammer. The poster
   * asks `isWatched` itself, since `handleTouchNode` passes over it while he looks.
   */
  protected override readonly boxes = {
    paperBox: { id: PAPER, onto: 'paperNode', brings: ['paperBall'] },
    hairBox: { id: HAIR, onto: 'paperBall', hides: ['paperBall'], brings: ['headBox'] },
    pillowBox: { id: 3, swipe: 'down' },
    headBox: { id: 4, onto: 'headNode', beyond: 10 },
    quiltBox: { id: 5, onto: 'paperNode' },
    posterNode: { id: POSTER, hold: 1, when: () => !this.isWatched, hides: ['poster1'], brings: ['hole1'] },
    spoonBox: { id: SPOON, onto: 'hole1', hides: ['hole1'], brings: ['hole2'] },
    garbageBagBox: given(8),
    hammerBox: { id: HAMMER, onto: 'hole1', makes: ['hole2'], does: () => this.#strike() },
    handleBox: { swipe: 'down', brings: ['water', 'hairBox'] },
    checkWinBox: {
      uses: [
        { id: LEAVE, stays: true },
        { id: MISSED, stays: true, when: () => !this.check(LEAVE) },
      ],
    },
  } as const;

  protected override async initSk() {
    this.hide('progressLbl'); // only the attempt tells whether it was enough
    await this.uncover();
    await this.tell('start');
    await this.changeScene(() => this.setShown('page_start', false));
    await this.tell('start2');
    this.state = 'waitTouch';
    // Not awaited, so `initSk` can end while the rounds go on.
    this.#walkRounds();
  }

  async #strike() {
    await this.dealShowPlayAnim('hammerSk');
    this.playRemoteSound(AUDIO_URL.HIT);
    this.hide('hole1');
  }

  // ---- the captor ----------------------------------------------------------------------------------

  async #walkRounds(): Promise<void> {
    // Waiting first gives the player 9 free seconds after the start. If the state is not
    // `waitTouch` by then, this visit is dropped and the wait begins anew. An undisturbed round
    // takes 9 + 1.6 + 3 + 1.6 = 15.2 seconds.
    await this.wait(AWAY_SECONDS);
    if (this.isEnd) return;
    if (this.state === 'waitTouch') await this.#lookIn();
    return this.#walkRounds();
  }

  async #lookIn() {
    // He left at 420, so he is moved to -420 to pass through in the same direction again.
    this.at('manWalks').x = -OUTSIDE;
    await this.glide('manWalks', { x: 0 }, WALK_SECONDS);
    this.#watch(true);
    // `rounds` rises only when he speaks: 0 gives `hello`, 1 gives `hello2`, 2 gives `hello`
    // again.
    if (this.state === 'waitTouch' && !this.isSpeaking) this.speak(this.rounds++ % 2 ? 'hello2' : 'hello');
    await this.wait(LOOK_SECONDS);
    // This return leaves `isWatched` true; `resume` clears it.
    if (this.state === 'over') return; // he has seen something
    this.#watch(false);
    await this.glide('manWalks', { x: OUTSIDE }, WALK_SECONDS);
  }

  /** As long as he looks, the prisoner reads. */
  #watch(isWatched: boolean) {
    this.isWatched = isWatched;
    this.setShown('eyes', isWatched);
    this.playAnimation('man', isWatched ? 'looks' : 'animation');
    if (this.state === 'waitTouch') this.playAnimation('mainSk', isWatched ? 'hides' : 'animation');
  }

  /** Nothing is expected of anybody whom he looks at. */
  override get takesTouches() {
    return super.takesTouches && !this.isWatched;
  }
  override get isBusy() {
    return this.state !== 'waitTouch' && super.isBusy;
  }

  protected override handleTouchNode(box: Node, touch: Touch) {
    if (!this.isWatched) return super.handleTouchNode(box, touch);
    if (box.name === 'posterNode') return; // a hand on a poster is innocent
    if (box.child('move')) this.back(box);
    this.mistakes.begins(this.moment());
    this.mistake('您已游戏失败，不要在坏人出现的时候操作');
  }

  protected override resume() {
    super.resume();
    this.#watch(false);
    // Not awaited: these 1.6 seconds fit into the 9 that the new round begins with.
    this.glide('manWalks', { x: OUTSIDE }, WALK_SECONDS);
    this.#walkRounds();
  }
}
