/*
 * Stages the haircut story on top of the common clue hunt. The table of rooms ties beginnings,
 * endings, taps, drags and swipes to short sequences that move the camera, swap pictures and then
 * let the hunt go on. Both visits of the policeman run through one sequence, told apart by the
 * scene number: he knocks, walks in, speaks, and only then do his clues appear. A right answer
 * sends him out before the base class carries on.
 */
import { distance, type Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { touchEvent } from '../../common/LevelUtil.ts';
import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-25471.scene.ts';

type Visit = 4 | 5;

const KNOCKS = 3;
const PULLED = 30;
const BLINK_SECONDS = 0.25;

/** A bad haircut, and a policeman who has the same one. Two of the seven scenes hide no clues. */
export default class Level25471 extends ClueHuntLevelBase<typeof scene> {
  /** Switches the light of the police car off. */
  #dim: (() => void) | undefined;

  protected override readonly rooms = {
    1: { ends: () => this.#lookCloser({ x: 70, y: -385 }, 0.5) },
    2: { begins: () => this.#letLift(), ends: () => this.#unveil() },
    3: { begins: () => this.#stepBack() },
    4: {
      begins: () => this.#visit('notes4', 'slippers4', 'hair4', 'cap4', 'xiuziDrag'),
      tools: { xiuziDrag: { away: PULLED, does: () => this.show('comb4') } },
    },
    5: {
      begins: () => this.#visit('apples', 'eyes5', 'tear5', 'toufaDrag', 'zjClick', 'passEdge'),
      taps: { zjClick: () => this.#askForPass() },
      tools: { toufaDrag: { away: PULLED, does: () => this.show('plaster5') } },
    },
    6: { flicks: { jianshiqixiahuaDrag: ['down', () => this.#openDrawer(), 1] } },
    7: { tools: { toufaDrag2: { away: PULLED, does: () => this.show('same7') } } },
  } as const;

  protected override getClickNode(): [thing: Node, text: string][] {
    // Scene 6 has no clue to point at, so the hint names the drawer to be swiped.
    return this.currentSceneIndex === 6 ? [[this.at('jianshiqixiahuaDrag'), '下滑右边抽屉']] : super.getClickNode();
  }

  async #lookCloser(place: Point, seconds = 1) {
    await this.zoomOn(place, 1.7, seconds);
    await this.wait(1);
    // Comes last, so that the close-up has been seen before the level moves on.
    this.checkWin();
  }

  /** Lifting the towel means the same as tapping it. */
  #letLift() {
    const towel = this.at('towel2');
    touchEvent(towel, {
      // Runs again with further moves of the same drag, hence the check that the towel isn't found
      // yet. A pull of (20, 25) is about 32 long and counts; (20, 20) is about 28 and does not.
      mFunc: ({ startAt, at }) => distance(startAt, at) > PULLED && !this.isFound(towel) && this.find('towel2'),
    });
  }

  async #unveil() {
    await this.zoomOn({ x: -225, y: -50 }, 1.5, 0.6);
    this.hide('tou1');
    this.show('tou2');
    await this.speak('alive');
    this.checkWin();
  }

  async #stepBack() {
    // Set at once and not tweened: the scene opens close up and then draws back to scale 1 at the
    // origin before the choice is offered.
    Object.assign(this.scene(), { scale: 1.7, x: 260, y: 60 });
    await this.wait(0.5);
    await tween(this.scene()).to(2, { scaleX: 1, scaleY: 1, x: 0, y: 0 }).start().done();
    await this.wait(1);
    this.ShowChooseBtn();
  }

  // ---- the policeman -------------------------------------------------------------------------------

  async #visit(...things: Parameters<typeof this.show>) {
    // The cast holds because just rooms 4 and 5 begin with this method.
    const visit = this.currentSceneIndex as Visit;
    // Scene 5 has no such light. The blinking runs on beside the knocking, and #leave ends it
    // through the function kept here.
    if (visit === 4) this.#dim = this.blink('hongdneg', BLINK_SECONDS); // behind the door
    // One round lasts 3 × (0.2 + 0.1) + 0.4 = 1.3 seconds, so the door opens after about 2.6.
    for (let i = 0; i < 2; i++) await this.#knock(visit);
    this.playSound('open');
    this.hide(`doorclose${visit}`);
    this.show(`dooropen${visit}`, `jingcha${visit}`);
    await tween(this.at(`jingcha${visit}`))
      .to(0.8, { y: -430, scaleX: 0.92, scaleY: 0.92 })
      .start()
      .done();
    this.playAnimation(`jingcha${visit}`, 'animation');
    await this.speak(`hello${visit}`);
    if (visit === 5) this.playAnimation('jingcha5', 'glance');
    // Held back until he has arrived, since several of these lie on his body where he now stands.
    this.show(...things);
  }

  async #knock(visit: Visit) {
    this.playSound('knock');
    for (let i = 0; i < KNOCKS; i++) {
      this.show(`clickdoor${visit}`);
      await this.wait(0.2);
      this.hide(`clickdoor${visit}`);
      await this.wait(0.1);
    }
    await this.wait(0.4);
  }

  #askForPass() {
    this.hide('zjClick', 'passEdge');
    this.show('pass');
  }

  protected override async chosen(right: boolean) {
    const scene = this.currentSceneIndex;
    if (right && (scene === 4 || scene === 5)) {
      // The buttons go first, so no second choice can be pressed while he fades out.
      this.hide('btnLayer');
      await this.#leave(scene);
    }
    return super.chosen(right);
  }

  async #leave(visit: Visit) {
    this.#dim?.();
    this.scene('clue').active = this.scene('clue_tips').active = false;
    await this.playFadeOutAnim(`jingcha${visit}`, 1);
    this.playSound('open');
    this.hide(`dooropen${visit}`);
    this.show(`doorclose${visit}`);
    await this.wait(0.5);
  }

  // ---- the scissors --------------------------------------------------------------------------------

  async #openDrawer() {
    this.isDisableTouch(true);
    this.playSound('open');
    this.tipHelper!.delete(this.at('jianshiqixiahuaDrag'));
    this.hide('jianshiqixiahuaDrag');
    this.show('jianshiqi6');
    // The front slides from -258 down to -300 and bares the scissors behind it.
    await this.glide('chouti6', { y: -300 }, 0.8);
    this.playSound('snip');
    this.playAnimation('jianshiqi6', 'animation2');
    await this.wait(1);
    await this.#lookCloser({ x: 255, y: -260 });
  }

  /** The clues go with whoever comes forward. */
  protected override loseAnim() {
    this.scene('clue').active = this.scene('clue_tips').active = false;
    return super.loseAnim();
  }

  protected override async ending() {
    this.playAnimation('police7', 'laugh');
    this.playAnimation('husband7', 'cheer');
    await this.speak('win1', 'win2');
  }
}
