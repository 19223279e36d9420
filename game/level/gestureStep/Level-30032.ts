import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { GestureStoryLevelBase } from './GestureStoryLevelBase.ts';
import type scene from './Level-30032.scene.ts';

const DOOR = { x: 285, y: -40 } as const;
const GIRLS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11] as const;

/** What each of the five looks consists of. */
const LOOKS = [
  ['hair', 'clothes'],
  ['hair1', 'dress1'],
  ['hair2', 'dress2'],
  ['hair3', 'dress3'],
  ['hair4', 'dress4'],
] as const;
type Busy =
  | 'chuang1'
  | 'gou2'
  | 'after_3'
  | 'after_4'
  | 'who5'
  | 'who6'
  | 'yisheng'
  | 'bingren'
  | 'after_8'
  | 'who9'
  | 'after_10';

/** It doesn't matter which girl goes where. Each place and each thing keeps one of them busy. */
export default class Level30032 extends GestureStoryLevelBase<typeof scene> {
  protected override readonly boxes = {
    moveRole1: this.#places(1),
    moveRole2: this.#places(2),
    moveRole3: this.#places(3),
    moveRole4: this.#places(4),
    moveRole5: this.#places(5),
    moveRole6: this.#places(6),
    moveRole7: this.#places(7),
    moveRole8: this.#places(8),
    moveRole9: this.#places(9),
    moveRole10: this.#places(10),
    moveRole11: this.#places(11),
    move1: [
      { onto: 'nv', id: 1 },
      { onto: 'chuang1', id: 1 },
    ],
    DSlide2: { hides: ['guizi'], brings: ['kaigui', 'move2'], sound: 'e3' },
    move2: [
      { onto: 'gou2', id: 2, sound: 'e2' },
      { onto: 'gou', id: 2, sound: 'e2', when: () => this.at('gou2').active },
    ],
    click3: { brings: ['on3', 'yizi'] },
    move5: this.#gives('who5', { id: 5 }),
    RSlide6: { brings: ['move6'] },
    move6: this.#gives('who6', { id: 6 }),
    move7: this.#gives('yisheng', { id: 7, of: 2, brings: ['yisheng'] }),
    move77: [
      ...this.#gives('bingren', { id: 7, of: 2, brings: ['bingren'] }),
      { onto: 'yisheng', id: 7, of: 2, brings: ['bingren'], does: () => this.#take('bingren') },
    ],
    move8: this.#gives('after_8', { id: 8 }),
    USlide9: { brings: ['mao'] },
    move10: this.#gives('after_10', { id: 10 }),
  } as const;

  protected override async startGame(): Promise<void> {
    await this.tell('start');
    this.playLevelSound('e1');
    for (const girl of GIRLS) this.#comeIn(this.at(`moveRole${girl}`));
    await this.tell('start2', 'start3');
    this.state = 'waitTouch';
  }

  /** They all come through the same door. */
  #comeIn(girl: Node): void {
    const { x, y } = girl;
    Object.assign(girl, { ...DOOR, active: true, scale: 0.3 });
    tween(girl).to(1, { x, y, scale: 1 }).start();
  }

  /** Where a girl can be carried. */
  #places(girl: number) {
    const inBed = {
      brings: ['chuang1', 'nv'],
      hides: ['chuang'],
      says: 'book',
      does: () => this.#dress('chuang1', girl),
    } as const;
    return [
      { onto: 'chuang', ...inBed },
      { onto: 'xiaoyi', needs: ['chuang'], ...inBed },
      {
        onto: 'gou',
        when: () => !this.at('gou2').active,
        brings: ['gou2'],
        says: 'dog',
        does: () => this.#dress('gou2', girl),
      },
      { onto: 'yizi', id: 3, hides: ['yizi'], does: () => this.#dress('after_3', girl) },
      { onto: 'muma', id: 4, when: () => !this.completed.has(4), does: () => this.#dress('after_4', girl) },
      { onto: 'mao', id: 9, when: () => !this.completed.has(9), does: () => this.#dress('who9', girl) },
    ] as const;
  }

  /** Whichever girl it is brought to gets it; between them, the first one. */
  #gives<const D extends object>(who: Busy, deed: D) {
    return [
      { onto: 'pile', ...deed, does: () => this.#take(who) },
      ...GIRLS.map(girl => ({ onto: `moveRole${girl}`, ...deed, does: () => this.#take(who, girl) }) as const),
    ] as const;
  }

  /** She leaves the door. */
  #take(who: Busy, girl = GIRLS.findLast(one => this.at(`moveRole${one}`).active)): void {
    if (!girl) return;
    this.hide(`moveRole${girl}`);
    this.#dress(who, girl);
  }
  #dress(who: Busy, girl: number): void {
    this.change(who, { hides: LOOKS.flat(), shows: LOOKS[(girl - 1) % LOOKS.length]! });
  }
}
