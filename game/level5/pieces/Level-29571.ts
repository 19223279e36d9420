import type scene from './Level-29571.scene.ts';
import { PiecesLevelBase } from './PiecesLevelBase.ts';

/** Everybody has put one piece aside. */
export default class Level29571 extends PiecesLevelBase<typeof scene> {
  protected override readonly boxes = {
    leftDrawer: { swipe: 'down', does: () => this.#open('leftOpen', 'piece3', 'father') },
    rightDrawer: { swipe: 'down', does: () => this.#open('rightOpen', 'piece9', 'mother') },
    curtain: { swipe: 'up', does: () => this.#open('window', 'piece14', 'grandpa') },
  } as const;

  #open(inside: 'leftOpen' | 'rightOpen' | 'window', piece: `piece${number}`, owner: string) {
    this.show(inside, piece);
    this.tell(owner);
  }
}
