import { tween } from '../../../engine/tween.ts';
import type scene from './Level-31312.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

const FLIGHT = { seconds: 0.9, turns: 2 };

/** An exercise book makes learning of anything. Grandmother needs a cape and the window, and the boy belongs on his bed. */
export default class Level31312 extends TrayLevelBase<typeof scene> {
  protected override readonly door = 19;
  protected override readonly goals = {
    6: { brings: ['nanBox'], does: () => this.change('nanSk', { hides: ['hat'] }) },
  } as const;

  protected override readonly boxes = {
    carbinetBox: { doubleTap: 'cabinet', hides: ['cabinet'], brings: ['cabinet2', 'clothBox'] },
    windowBox: { doubleTap: 'window', hides: ['window1'], brings: ['window2', 'windowNode', 'area_4'] },
    clothBox: { onto: 'nvNode', brings: ['nvBox'], does: () => this.change('nvSk', { shows: ['cape'] }) },
    nvBox: { id: 5, onto: 'windowNode', ...this.drawn('nvSk'), brings: ['bedNode'] },
    nanBox: { onto: 'bedNode', ...this.drawn('nanSk'), brings: ['readingNode', 'area_9'] },
  } as const;

  protected override async act(id: number) {
    if (id !== 5) return;
    const { seconds, turns } = FLIGHT;
    this.show('flying');
    await tween(this.at('flying'))
      .to(seconds, { x: -75, y: 165, angle: 360 * turns, scaleX: 0.1, scaleY: 0.1 })
      .set({ active: false })
      .start()
      .done();
  }
}
