import { GestureStoryLevelBase } from './GestureStoryLevelBase.ts';
import type scene from './Level-27852.scene.ts';

const CHORES = [1, 2, 3, 4, 5, 6, 7, 8, 9];

/** Ten chores, and her husband is one of them. */
export default class Level27852 extends GestureStoryLevelBase<typeof scene> {
  protected override readonly boxes = {
    move11: { onto: 'bin', id: 1, of: 3 },
    move12: { onto: 'bin', id: 1, of: 3 },
    move13: { onto: 'bin', id: 1, of: 3 },
    move2: { onto: 'chizi', id: 2 },
    move3: { onto: 'moveNv', id: 3 },
    USlide4: { brings: ['move4'] },
    move4: { onto: 'moveNv', id: 4 },
    USlide6: { id: 6, hides: ['torn', 'USlide66'], brings: ['item6'] },
    USlide66: { id: 6, hides: ['torn', 'USlide6'], brings: ['item6'] },
    move5: [
      { onto: 'diban', needs: ['stain5'], brings: ['mo5'], returns: true },
      { onto: 'chuang', when: () => !this.completed.has(7), brings: ['mo7'], returns: true },
    ],
    move7: [
      { onto: 'moveNv', id: 5, needs: ['mo5'], hides: ['mo5', 'stain5'], returns: true },
      { onto: 'moveNv', id: 7, needs: ['mo7'], hides: ['mo7'], returns: true },
    ],
    moveNan: { onto: 'chuang', id: 8, sound: 'e2' },
    move91: { onto: 'bin', id: 9, of: 3 },
    move92: { onto: 'bin', id: 9, of: 3 },
    move93: { onto: 'bin', id: 9, of: 3 },
    moveNv: { onto: 'cesuo', id: 10, after: CHORES, sound: 'e3' },
  } as const;

  protected override async startGame(): Promise<void> {
    await this.speak('start', 'start2');
    this.hide('kaichang_nan');
    this.playAnimation('kaichang_nv', 'animation2');
    await this.wait(0.5);
    await this.cut('map1', 'map2');
    this.state = 'waitTouch';
  }
}
