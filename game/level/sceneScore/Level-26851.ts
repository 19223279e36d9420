import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Use } from '../../stagecraft/uses.ts';
import type scene from './Level-26851.scene.ts';
import { SceneScoreLevelBase } from './SceneScoreLevelBase.ts';

const CHILDREN = 8;
const STROLL = 50;
/** Out of the crowd, where a child says why it goes, then to the door, and through it. */
const FRONT = { x: 30, y: -600 } as const;
const SAY_SECONDS = 1.8;
const DOOR = { x: 150, y: -225 } as const;
const RUN_SECONDS = 1;
const [MOTHER, SUPERMAN] = [2, 5];
const READ_SECONDS = 2.5;

/** They all go together, to and fro, and whoever hears a good reason runs home. */
export default class Level26851 extends SceneScoreLevelBase<typeof scene> {
  protected override readonly boxes = {
    curtain1: { id: 2, swipe: 'left', hides: ['han'], brings: ['curtain2'] },
    clock1: { id: 3, hold: 1, brings: ['clock2'] },
    gz_right_box: { doubleTap: 'chips', brings: ['gz_right', 'chips'] },
    chips: { id: 4, onto: 'xionghiazi' },
    curtain2: { id: SUPERMAN, onto: 'xionghiazi' },
    gz_left_box: { swipe: 'left', brings: ['gz_left', 'gundam_move'] },
    gundam_move: { id: 6, onto: 'xionghiazi' },
    chouti_box: { swipe: 'down', brings: ['chouti2', 'gameDisc'] },
    gameDisc: { id: 7, onto: 'xionghiazi' },
    redPocket: { id: 8, onto: 'xionghiazi' },
    man_box: { hold: 2, hides: ['pocket'], brings: ['control'] },
    control: { id: 9, onto: 'xionghiazi', does: () => void this.playFadeOutAnim('uav') },
  } as const;

  protected override opening() {
    const group = this.at('xionghiazi');
    tween(group).to(1, { x: STROLL }).to(2, { x: -STROLL }).to(1, { x: 0 }).forever().start();
    return this.tell('1');
  }

  get #next() {
    return `xiaohai${this.completed.size + 1}` as 'xiaohai1';
  }

  /** Whoever is about to leave steps forward, and gets what was brought. */
  protected override using(use: Use<NodeName<typeof scene>>) {
    if (use.onto !== 'xionghiazi') return;
    const child = this.at(this.#next);
    child.moveTo(this.at('showLayer'));
    child.x = this.at('xionghiazi').x;
    child.y = FRONT.y;
  }

  protected override takeStep(id: number) {
    const child = this.#next;
    if (id === MOTHER) this.after(READ_SECONDS, () => this.hide('ma'));
    if (id === SUPERMAN) this.change(child, { shows: ['cape'] });
    this.#sendOut(this.at(child), id === SUPERMAN);
    this.speaker = this.at(child);
    this.follow('gone');
    if (this.completed.size >= 3 && !this.at('chouti2').active) this.show('chouti_box');
    this.playAnimation('nan', 'glad');
    super.takeStep(id);
    if (this.completed.size === CHILDREN - 1 && !this.isDone(SUPERMAN))
      this.after(READ_SECONDS, () => {
        if (this.isDone(SUPERMAN)) return;
        this.speaker = this.at(this.#next);
        return this.tell('cape');
      });
  }

  /** Superman flies, and takes the stairs. */
  #sendOut(child: Node, flies: boolean): void {
    child.moveTo(this.at('showLayer'));
    child.get(Skeleton)!.play(flies ? 'fei' : 'pao1', true);
    tween(child)
      .to(0.2, FRONT)
      .wait(SAY_SECONDS)
      .to(RUN_SECONDS, flies ? { ...DOOR, y: DOOR.y + 60 } : DOOR)
      .to(0.2, { opacity: 0 })
      .set({ active: false })
      .start();
  }

  protected override async winAnim() {
    this.playAnimation('nan', 'animation2');
    await this.speak('10');
    this.show('xiaohai9');
    this.playAnimation('nan', 'amazed');
    await this.speak('win');
    this.suc(2);
  }
}
