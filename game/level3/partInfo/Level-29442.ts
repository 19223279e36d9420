import type { NodeName, SlotsOf } from '../../common/scene.ts';
import type scene from './Level-29442.scene.ts';
import { PhotoFixLevelBase } from './PhotoFixLevelBase.ts';

type Scene = typeof scene;
type Pilgrim = 'houzi' | 'bajie' | 'shifu' | 'shaseng';
const CASE = 6;

/** Everybody wears or holds what somebody else needs. */
export default class Level29442 extends PhotoFixLevelBase<Scene> {
  protected override readonly partInfo = 8;

  protected override readonly boxes = {
    jiashaBox: this.#belongs(1, 'jiasha', 'bajie', 'shifu'),
    jinguBox: this.#belongs(2, 'jingu', 'bajie', 'houzi'),
    fozhuBox: this.#belongs(3, 'fozhu', 'houzi', 'shaseng'),
    bangBox: this.#belongs(4, 'bang', 'shaseng', 'houzi'),
    paBox: this.#belongs(5, 'pa', 'shifu', 'bajie'),
    xingliBox: {
      id: CASE,
      onto: 'shaseng',
      lifted: () => this.hide('xingli'),
      putBack: () => this.show('xingli'),
      does: () => this.change('shaseng', { shows: ['xingli'] }),
    },
    baoziBox: { id: 7, does: () => this.change('bajie', { hides: ['baozi'] }) },
    yanjingBox: { id: 8, does: () => this.change('shifu', { hides: ['face'], shows: ['zhengyan'] }) },
  } as const;

  /** Both have a slot of that name. */
  #belongs<Has extends Pilgrim, Wants extends Pilgrim>(
    id: number,
    slot: SlotsOf<Scene, Has> & SlotsOf<Scene, Wants>,
    from: Has,
    to: Wants,
  ) {
    return {
      id,
      onto: to as NodeName<Scene>,
      lifted: () => this.updataSlot(from, slot, 0),
      putBack: () => this.updataSlot(from, slot, 1),
      does: () => this.updataSlot(to, slot, 1),
    };
  }

  protected override async initSk() {
    await super.initSk();
    await this.speak('start');
  }

  /** He isn't as tall as he looked. */
  protected override act(id: number) {
    if (id === CASE) return this.glide('houzi', { y: this.at('bajie').y }, 0.2);
  }

  protected override async afterPhoto() {
    this.setShown('shoot', false);
    this.show('yaojing');
    this.playAnimation('yaojing', 'xiao');
    for (const name of ['houzi', 'bajie', 'shifu', 'shaseng'] as const) this.playAnimation(name, 'jing');
    await this.speak('win', 'win2');
  }
}
