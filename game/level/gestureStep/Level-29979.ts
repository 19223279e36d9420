import type { NodeName } from '../../common/scene.ts';
import { GestureStoryLevelBase } from './GestureStoryLevelBase.ts';
import type scene from './Level-29979.scene.ts';

type Name = NodeName<typeof scene>;

/** Four places, in any order, and in each of them one thing has to come first. Otherwise the wind takes all that was put there. */
export default class Level29979 extends GestureStoryLevelBase<typeof scene> {
  protected override readonly boxes = {
    move1: [
      { onto: 'men', when: () => !this.at('saoba').active, brings: ['baozhi'] },
      { onto: 'men', ...this.#blows(1, ['baozhi', 'saoba'], ['move1', 'move11']) },
    ],
    move11: [
      { onto: 'men', id: 1, needs: ['baozhi'], brings: ['saoba', 'men2'], hides: ['men', 'feng1'] },
      { onto: 'men', when: () => !this.at('baozhi').active, harms: true, brings: ['saoba'] },
    ],
    click2: { brings: ['guan', 'DSlide2'], hides: ['huohua'], does: () => this.follow('click2') },
    DSlide2: [
      { id: 9, when: () => !this.at('guan').active, stays: true },
      { needs: ['guan'], when: () => !this.at('zhuan').active, brings: ['xian2', 'xianqu'] },
      { needs: ['guan'], ...this.#blows(2, ['zhuan'], ['move2', 'DSlide2']) },
    ],
    move2: [
      { onto: 'xianqu', id: 2, brings: ['zhuan'] },
      { onto: 'shui', when: () => !this.at('xianqu').active, harms: true, brings: ['zhuan'] },
    ],
    RSlide3: [
      { when: () => !this.at('zhuobu').active, brings: ['bing'], does: () => this.#slide() },
      this.#blows(3, ['zhuobu'], ['move3', 'RSlide3']),
    ],
    move3: [
      { onto: 'bing', id: 3, brings: ['zhuobu'], hides: ['feng3'] },
      { onto: 'dong', when: () => !this.at('bing').active, harms: true, brings: ['zhuobu'] },
    ],
    move4: [
      { onto: 'chuang', when: () => !this.at('lian').active, brings: ['ban'] },
      { onto: 'chuang', ...this.#blows(4, ['ban', 'lian'], ['move4', 'LSlide4']) },
    ],
    LSlide4: [
      { id: 4, needs: ['ban'], brings: ['lian'], hides: ['feng4'] },
      { when: () => !this.at('ban').active, harms: true, brings: ['lian'] },
    ],
  } as const;

  /** From where it stood to the hole. */
  async #slide(): Promise<void> {
    const { x } = this.at('bing');
    this.at('bing').x = this.at('RSlide3').x;
    await this.glide('bing', { x }, 0.3);
  }

  /** Blows off the things that were put there, and they lie where they lay before. */
  #blows<Step extends number>(step: Step, placed: readonly Name[], things: readonly Name[]) {
    const does = async (): Promise<void> => {
      this.show(...placed);
      await Promise.all(placed.map(name => this.#flyOff(name)));
      for (const name of things) {
        const thing = this.at(name);
        this.spent.delete(thing);
        thing.active = true;
        this.back(thing);
      }
    };
    return { for: step, does, says: `blown_${step}` } as const;
  }
  async #flyOff(name: Name): Promise<void> {
    const { x, y } = this.at(name);
    await this.glide(name, { x: x - 800, y: y + 150 }, 0.7);
    Object.assign(this.at(name), { x, y, active: false });
  }
}
