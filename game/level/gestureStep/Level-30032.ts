import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { GestureStoryLevelBase } from './GestureStoryLevelBase.ts';
import type scene from './Level-30032.scene.ts';

const DOOR = { x: 285, y: -40 } as const;
const GIRLS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11] as const;

/** It doesn't matter which girl goes where. Each place and each thing keeps one of them busy. */
export default class Level30032 extends GestureStoryLevelBase<typeof scene> {
  protected readonly places = [
    { onto: 'chuang', brings: ['chuang1', 'nv'], hides: ['chuang'], says: 'book' },
    {
      onto: 'xiaoyi',
      when: () => this.at('chuang').active,
      brings: ['chuang1', 'nv'],
      hides: ['chuang'],
      says: 'book',
    },
    { onto: 'gou', when: () => !this.at('gou2').active, brings: ['gou2'], says: 'dog' },
    { onto: 'yizi', id: 3, hides: ['yizi'] },
    { onto: 'muma', id: 4, when: () => !this.completed.has(4) },
    { onto: 'mao', id: 9, when: () => !this.completed.has(9) },
  ] as const;

  protected override readonly boxes = {
    moveRole1: this.places,
    moveRole2: this.places,
    moveRole3: this.places,
    moveRole4: this.places,
    moveRole5: this.places,
    moveRole6: this.places,
    moveRole7: this.places,
    moveRole8: this.places,
    moveRole9: this.places,
    moveRole10: this.places,
    moveRole11: this.places,
    move1: { onto: 'nv', id: 1 },
    DSlide2: { hides: ['guizi'], brings: ['kaigui', 'move2'], sound: 'e3' },
    move2: { onto: 'gou2', id: 2, sound: 'e2' },
    click3: { brings: ['on3', 'yizi'] },
    move5: { onto: 'pile', id: 5, does: () => this.#takeOne() },
    RSlide6: { brings: ['move6'] },
    move6: { onto: 'pile', id: 6, does: () => this.#takeOne() },
    move7: { onto: 'pile', id: 7, of: 2, brings: ['yisheng'], does: () => this.#takeOne() },
    move77: [
      { onto: 'pile', id: 7, of: 2, brings: ['bingren'], does: () => this.#takeOne() },
      { onto: 'yisheng', id: 7, of: 2, brings: ['bingren'], does: () => this.#takeOne() },
    ],
    move8: { onto: 'pile', id: 8, does: () => this.#takeOne() },
    USlide9: { brings: ['mao'] },
    move10: { onto: 'pile', id: 10, does: () => this.#takeOne() },
  } as const;

  protected override async startGame(): Promise<void> {
    await this.tell('start');
    this.playLevelSound('e1');
    await this.tell('start2');
    for (const girl of GIRLS) this.#comeIn(this.at(`moveRole${girl}`));
    await this.tell('start3');
    this.state = 'waitTouch';
  }

  /** They all come through the same door. */
  #comeIn(girl: Node): void {
    const { x, y } = girl;
    Object.assign(girl, { ...DOOR, active: true, scale: 0.3 });
    tween(girl).to(1, { x, y, scale: 1 }).start();
  }

  /** The first girl gets it, and leaves the door. */
  #takeOne(): void {
    const girl = GIRLS.findLast(one => this.at(`moveRole${one}`).active);
    if (girl) this.hide(`moveRole${girl}`);
  }
}
