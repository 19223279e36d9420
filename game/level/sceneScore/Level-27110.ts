import type scene from './Level-27110.scene.ts';
import { ToolTrayLevelBase } from './ToolTrayLevelBase.ts';

/** How the uncle takes it. */
const FACES = { 2: 'amazed', 4: 'sly', 6: 'sorry', 7: 'sorry', 9: 'sly', 13: 'proud', 15: 'proud' } as const;
const TRIAL_SECONDS = 2;

/** Everything on the bicycle that is a banana becomes a part, and then it carries bananas. */
export default class Level27110 extends ToolTrayLevelBase<typeof scene> {
  protected override readonly crashes = true;
  protected override readonly watcher = { who: 'owner', faces: FACES } as const;
  protected readonly tools = {
    1: { onto: 'frame_box', rubs: true, shows: ['welded'], hides: ['broken'] },
    2: { onto: 'frame_box', after: [1], shows: ['rims'] },
    3: { onto: 'gear_box', after: [1], shows: ['gear'] },
    4: { onto: 'gear_box', after: [3], shows: ['chain'] },
    5: { onto: 'gear_box', after: [3], shows: ['feet'] },
    6: { onto: 'seat_box', after: [1], shows: ['seat'], hides: ['oldSeat'] },
    7: { onto: 'bars_box', after: [1], shows: ['bars'], hides: ['oldBars'] },
    8: { onto: 'bars_box', after: [7], shows: ['lever'] },
    9: { onto: 'bars_box', after: [7], shows: ['bell'] },
    10: { onto: 'chain_box', after: [4], rubs: true, shows: ['oil'] },
    11: { onto: 'rear_box', after: [2], shows: ['stands'] },
    12: { onto: 'wheels_box', after: [2], shows: ['tyres'] },
    13: { onto: 'seat_box', after: [4, 5, 6, 7, 12], ruinsBefore: [8], does: () => this.#tries() },
    14: {
      onto: 'frame_box',
      after: [6, 7],
      rubs: true,
      shows: ['painted', 'yellowWreck'],
      hides: ['welded', 'rustyWreck'],
    },
    15: { onto: 'owner_box', after: [13, 14], does: () => this.#sells() },
    16: { onto: 'basket_box', shows: ['loaded'], made: { by: [15], from: 'owner' } },
  } as const;

  /** He gets off for it. */
  #sells(): void {
    this.hide('rider');
    this.show('basket', 'owner');
    this.change('owner', { shows: ['cash'] });
  }
  async #tries(): Promise<void> {
    this.hide('owner');
    this.show('rider');
    const brakes = this.isDone(8);
    this.playAnimation('rider', brakes ? 'animation' : 'brakeless');
    if (!brakes) return;
    await this.wait(TRIAL_SECONDS);
    this.hide('rider');
    this.show('owner');
  }
}
