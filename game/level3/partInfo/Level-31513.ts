import type scene from './Level-31513.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

const SWAP = 7;
const AWAY = 400;
const toHer = (id: number) => ({ id, onto: 'nvNode' }) as const;

/** Six things send her away for a moment. Then he changes seats with her. */
export default class Level31513 extends PartInfoLevelBase<typeof scene> {
  protected override readonly partInfo = {
    ...Object.fromEntries([1, 2, 3, 4, 5, 6].map(id => [id, {}])),
    [SWAP]: { precondition: [1, 2, 3, 4, 5, 6] },
  };
  protected override readonly boxes = {
    barBox: { id: 1, swipe: 'down', stays: true },
    bagBox: toHer(2),
    pocketBox: { swipe: 'up', does: () => this.show('sweetPotatoBox') },
    sweetPotatoBox: { id: 3, onto: 'nanBox' },
    sleeveBox: { swipe: 'left', does: () => this.show('hairTieBox') },
    hairTieBox: toHer(4),
    spiderBox: toHer(5),
    boxBox: { tap: 15, does: () => this.show('glove2', 'gasCanBox') },
    gasCanBox: { id: 6, onto: 'gaugeNode' },
    coverBox: { swipe: 'up', does: () => {} },
    nanBox: { id: SWAP, onto: 'nvNode', when: () => !this.at('coverBox').active, does: () => this.hide('nvSk') },
    paperMoneyBox: toHer(8),
    charmBox: toHer(9),
  } as const;

  /** She slides out of the car, and is back at once. */
  protected override async partAnim(id: number) {
    if (!this.partIds.includes(id) || id === SWAP) return super.partAnim(id);
    await this.tell(`${id}`);
    const { x } = this.at('nvSk');
    await this.glide('nvSk', { x: x - AWAY }, 0.3);
    await this.wait(0.5);
    await this.glide('nvSk', { x }, 0.3);
    this.calmDown();
    this.checkWin();
  }
}
