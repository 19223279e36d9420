import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import type { TipId } from '../../level3/ZcTipHelper.ts';
import type { Box } from '../../stagecraft/BoxLevel.ts';
import type { WayTo } from '../../stagecraft/StoryLevel.ts';
import { SceneScoreLevelBase } from '../sceneScore/SceneScoreLevelBase.ts';
import type scene from './Level-28884.scene.ts';

type Name = NodeName<typeof scene>;

const [NEAR, ZOOM_SECONDS, LOOK_SECONDS] = [2.6, 0.35, 2.4];

/** A tap brings a part of the photo near, the next one says what is wrong with it. */
export default class Level28884 extends SceneScoreLevelBase<typeof scene> {
  protected override readonly talkLocks = false;
  /** The clue that is seen from close by. */
  near = 0;

  protected override readonly boxes = {
    c1: this.#clue(1),
    c2: this.#clue(2),
    c3: this.#clue(3),
    c4: this.#clue(4),
    c5: this.#clue(5),
    dian: { tap: 30, stays: true, does: () => this.#zoom(0) },
    fenshou: { tap: 30, stays: true, does: () => this.#breakUp() },
    menBox: { tap: 40, stays: true, does: () => this.#enter() },
  } as const;

  #clue(id: number): Box<Name> {
    return {
      uses: [
        { tap: 30, stays: true, when: () => this.near !== id, does: () => this.#zoom(id) },
        { id, tap: 30, when: () => this.near === id, does: () => this.#found(id) },
      ],
    };
  }

  protected override initLevelNode(): void {
    for (const things of ['hong', 'guodao']) this.initNodeEvent(this.named(things));
  }

  async #zoom(id: number): Promise<void> {
    this.near = id;
    const scale = id ? NEAR : 1;
    const { x, y } = id ? this.named(`c${id}`) : { x: 0, y: 0 };
    await tween(this.at('imgNode'))
      .to(ZOOM_SECONDS, { x: -x * scale, y: -y * scale, scale }, 'sineInOut')
      .start()
      .done();
  }

  #found(id: number): void {
    this.setShown(`q${id}`, true);
    this.after(LOOK_SECONDS, () => this.near === id && this.#zoom(0));
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    const thing = this.dict.get(`c${step}`);
    return thing?.active ? { thing, gesture: 'tap', isInSight: true } : undefined;
  }

  // ---- behind the door ---------------------------------------------------------------------------

  /** All is seen: she puts the phone away. */
  protected override async winAnim(): Promise<void> {
    await this.showTransition(() => {
      this.hide('shouji');
      this.show('guodao');
    });
    this.state = 'waitTouch';
    await this.tell('start2');
  }

  async #enter(): Promise<void> {
    this.state = 'over';
    await this.showTransition(() => this.show('jingxi'), 0.8);
    await this.tell('win', 'win2');
    this.suc();
  }

  async #breakUp(): Promise<void> {
    this.saveDeed();
    this.show('zao');
    await this.mistake('您已游戏失败，不能点击分手');
  }
}
