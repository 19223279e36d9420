import { GestureStoryLevelBase } from './GestureStoryLevelBase.ts';
import type scene from './Level-29979.scene.ts';

/** Four places, in any order, and in each of them one thing has to come first. */
export default class Level29979 extends GestureStoryLevelBase<typeof scene> {
  protected override readonly deeds = {
    move1: { onto: 'men', shows: ['baozhi', 'men2'], hides: ['men'] },
    move11: { onto: 'men2', tip: 1, when: () => this.at('baozhi').active, shows: ['saoba'], hides: ['feng1'] },
    click2: { shows: ['guan'], hides: ['huohua'] },
    DSlide2: [
      { when: () => this.at('guan').active, shows: ['xian2', 'xianqu'] },
      { tip: 9, when: () => !this.at('guan').active, stays: true },
    ],
    move2: { onto: 'xianqu', tip: 2, shows: ['zhuan'] },
    RSlide3: { shows: ['bing'] },
    move3: { onto: 'bing', tip: 3, shows: ['zhuobu'], hides: ['feng3'] },
    move4: { onto: 'chuang', shows: ['ban'] },
    LSlide4: { tip: 4, when: () => this.at('ban').active, shows: ['lian'], hides: ['feng4'] },
  } as const;
}
