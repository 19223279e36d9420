import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import { GestureStoryLevelBase } from './GestureStoryLevelBase.ts';
import type scene from './Level-28536.scene.ts';

type Name = NodeName<typeof scene>;

const PLATFORM = { x: -230, y: -450 } as const;
const INSIDE = { x: 40, y: -340 } as const;
/** Where her feet are then. */
const SMELL = { x: 100, y: -300 } as const;
const RIDERS = ['ck1', 'ck2', 'ck3', 'ck4', 'ck5', 'ck6', 'ck7'] as const;
const [OPEN, SHUT] = [300, 100];
/** Things that stand about at each stop. */
const STOPS: Readonly<Record<number, readonly Name[]>> = {
  2: ['USlide2', 'zhan_2'],
  3: ['lin', 'move3', 'move13', 'zhan_3'],
  4: ['nvhai', 'nanhai', 'DSlide4', 'RSlide4', 'zhan_4'],
  5: ['zhan_5'],
  6: ['move6', 'zhantai'],
};

/** Each stop has a way in of its own. At the next one she is out again. */
export default class Level28536 extends GestureStoryLevelBase<typeof scene> {
  protected override readonly holdSeconds = 0.6;
  protected override readonly boxes = {
    DSlide1: { id: 1, brings: ['xiezi', 'chouqi'], does: () => this.#disgust('xie'), afterwards: () => this.#ride(2) },
    USlide2: { brings: ['move2', 'move12'] },
    move2: {
      onto: 'nv',
      id: 2,
      does: () => this.change('nv', { shows: ['tiaofu'], hides: ['clothes', 'bao'] }),
      afterwards: () => this.#ride(3),
    },
    move3: { onto: 'nv', id: 3, does: () => this.#eat(), afterwards: () => this.#ride(4) },
    DSlide4: { id: 4, of: 2, afterwards: () => this.#unload() },
    RSlide4: { id: 4, of: 2, afterwards: () => this.#unload() },
    longClick5: {
      id: 5,
      when: () => this.stop === 5,
      brings: ['hei'],
      does: () => void this.playAnimation('nv', 'han'),
      afterwards: () => this.#empty(),
    },
    move6: { onto: 'zhantai', id: 6, does: () => this.#out(), afterwards: () => this.show('yuan') },
  } as const;
  stop = 1;

  #disgust(slot: 'xie'): void {
    this.change('nv', { hides: [slot] });
    for (const rider of RIDERS) this.playAnimation(rider, 'xun');
  }

  #eat(): void {
    this.playAnimation('nv', 'chi');
    for (const rider of RIDERS) this.playAnimation(rider, 'xun');
  }

  async #unload(): Promise<void> {
    if (this.completed.has(4)) await this.#ride(5);
  }

  /** They believe her, and the train is all right again. */
  async #empty(): Promise<void> {
    for (const rider of RIDERS) this.playAnimation(rider, 'pao');
    const off = RIDERS.map(rider => this.at(rider));
    await Promise.all(
      off.map(who =>
        tween(who)
          .to(0.5, { y: who.y - 100, opacity: 0 })
          .start()
          .done(),
      ),
    );
    this.hide('hei');
    this.show('longClick5');
    await this.#ride(6);
  }

  #out(): void {
    this.show('nv');
    this.at('nv').position = { x: -90, y: -470 };
  }

  #doors(x: number): Promise<unknown> {
    this.playLevelSound('men');
    return Promise.all([this.glide('men1', { x: -x }, 0.5), this.glide('men2', { x }, 0.5)]);
  }

  async #ride(stop: number): Promise<void> {
    if (stop !== 3) this.playAnimation('nv', 'jian'); // she has folded herself up
    const goes = [this.glide('nv', INSIDE, 0.8), this.tell(`jin${stop}`)];
    if (this.at('chouqi').active) goes.push(this.glide('chouqi', SMELL, 0.8));
    await Promise.all(goes);
    this.hide('nv', 'chouqi');
    await this.#doors(SHUT);
    await this.changeScene(() => this.#arrive(stop), 0.5, stop === 6 ? '第六站' : `第${'一二三四五'[stop - 1]}站`);
    await this.#doors(OPEN);
    await this.tell(`zhan${stop}`);
  }

  #arrive(stop: number): void {
    this.stop = stop;
    this.hide('DSlide1', 'USlide2', 'move2', 'move12', 'lin', 'move13', 'DSlide4', 'RSlide4');
    this.hide('xiezi', 'nvhai', 'nanhai', 'zhan_1', 'zhan_2', 'zhan_3', 'zhan_4', 'zhan_5');
    this.show(...(STOPS[stop] ?? []));
    if (stop < 6) this.show('nv');
    this.at('nv').position = PLATFORM;
    this.playAnimation('nv', 'animation');
    for (const rider of RIDERS) this.playAnimation(rider, 'animation');
  }
}
