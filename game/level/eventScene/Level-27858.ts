import type scene from './Level-27858.scene.ts';
import { TurnsLevelBase } from './TurnsLevelBase.ts';

/** What the later pairs are tested with; the earlier ones are only touched. */
const TOOLS = { card7: 6, wool8: 7, phone9: 8 } as const;

/** Nine times two brides under red veils. Each pair is tested first, then the real one is kept. */
export default class Level27858 extends TurnsLevelBase<typeof scene> {
  protected readonly places = ['leftBox', 'rightBox'] as const;
  protected override readonly boxes = {
    brides: {
      uses: [
        { id: 11, swipe: 'up', when: () => this.curTurn === 0 },
        { id: 12, swipe: 'up', when: () => this.curTurn === 1 },
        { id: 13, swipe: 'up', when: () => this.curTurn === 2 },
        { id: 14, swipe: 'down', when: () => this.curTurn === 3 },
        { id: 15, doubleTap: 'knock', when: () => this.curTurn === 4 },
        { id: 16, swipe: 'up', when: () => this.curTurn === 5 },
      ],
    },
    card7: { id: 17, onto: 'middle' },
    wool8: { id: 18, onto: 'middle' },
    phone9: { id: 19, onto: 'middle' },
  } as const;

  protected override come() {
    this.setShown('brides', this.curTurn < TOOLS.card7);
    for (const [tool, turn] of Object.entries(TOOLS)) this.setShown(tool, this.curTurn === turn);
    super.come();
  }
}
