import { Node } from '../../../engine/node.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import type scene from './Level-27766.scene.ts';
import { type Pick, SpeedGateLevelBase } from './SpeedGateLevelBase.ts';

const MOUNTS = 7;
/** The last wall comes slowly: he has to aim. */
const [LAST, SPEED, SLOW] = [8, 230, 92];

/** So long after a wall the next one sets out, at the earliest: where he met nothing, he says nothing. */
const PAUSE = 1.6;
const SPRINT = { after: 0.3, seconds: 1, speed: 2 } as const;

/** He runs for his life, and gets faster with whatever suits a runner. In the end he needs a rocket. */
export default class Level27766 extends SpeedGateLevelBase<typeof scene, 'mainSk' | 'mainSk2' | 'nan2'> {
  protected override readonly answer = [1, 2, 1, 1, 2, 1, 2, 3] as const;
  protected override readonly dressed = ['mainSk', 'mainSk2', 'nan2'] as const;
  override readonly _randomItem = false;
  protected override readonly goesBack = true;
  protected override readonly unwrapped = [9] as const;
  protected readonly looks = {
    1: { 1: { shows: ['toudai'] }, 2: { shows: ['yanzhao'] } },
    2: { 1: { shows: ['tongku'] } },
    3: { 1: { shows: ['yifu2'], hides: ['yifu3'] }, 2: { shows: ['yifu1'], hides: ['yifu3'] } },
    4: { 1: { shows: ['kuzi2'], hides: ['kuzi1'] }, 2: { shows: ['kuzi3'], hides: ['kuzi1'] } },
    5: { 1: { shows: ['xiezi1'], hides: ['xiezi3'] }, 2: { shows: ['xiezi2'], hides: ['xiezi3'] } },
    7: { 1: { shows: ['zixingche'] }, 2: { shows: ['motuo'] } },
    8: { 1: { shows: ['bianpao'] }, 2: { shows: ['qiyou'] }, 3: { shows: ['huo', 'huojian'] } },
  } as const;
  override pace = SPEED;
  override curScore = 20;

  protected override opening() {
    return this.speak('start', 'start1');
  }
  protected override gain(step: number, pick: Pick) {
    return pick === this.answer[step - 1] ? 10 : 5;
  }
  protected override scoreText() {
    return `当前速度:${Math.min(100, this.curScore)}/100`;
  }

  protected override updateWall(): void {
    this.pace = this.curStep === LAST ? SLOW : SPEED;
    super.updateWall();
    if (this.curStep !== LAST) return;
    this.putBack('moveTool');
    this.#firecracker.add(new Node('move'));
    this.initNodeEvent(this.item(1));
  }
  get #firecracker(): Node {
    return this.item(1).child('icon')!;
  }
  /** Firecracker and rocket are joined, whichever is carried to the other. */
  protected override boxOf(thing: Node): Handling<NodeName<typeof scene>> {
    if (thing !== this.#firecracker) return super.boxOf(thing);
    const rocket = this.at('moveTool');
    const when = () => this.curStep === LAST && !this.isOut;
    return { onto: 'moveTool', stays: true, when, does: () => void this.openWall(rocket) };
  }

  protected override async take(pick: Pick): Promise<void> {
    await Promise.all([super.take(pick), this.wait(PAUSE)]);
  }

  /** A good choice makes him sprint, and from wall 7 on he rides. */
  protected override happens(step: number, pick: Pick) {
    const isOnFoot = this.figure('mainSk').current?.name === 'animation';
    if (isOnFoot && pick === this.answer[step - 1]) this.#sprint();
    if (step === MOUNTS && pick !== 9) for (const who of ['mainSk', 'mainSk2'] as const) this.playAnimation(who, 'qi');
  }
  /** Once he is back between the lanes. */
  async #sprint(): Promise<void> {
    const runners = [this.figure('mainSk'), this.figure('mainSk2')];
    await this.wait(SPRINT.after);
    this.playRemoteSound(AUDIO_URL.RIGHT);
    for (const runner of runners) runner.speed = SPRINT.speed;
    await this.wait(SPRINT.seconds);
    for (const runner of runners) runner.speed = 1;
  }

  protected override async loseAnim(): Promise<void> {
    for (const who of ['mainSk', 'mainSk2'] as const) this.playAnimation(who, 'rest');
    await this.glide('gui' as NodeName<typeof scene>, { x: -45 }, 0.5);
    await super.loseAnim();
  }
}
