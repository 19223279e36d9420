import { beforehand } from '../../stagecraft/ways.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-29788.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

const DANCE = 9;

/** Any cat does for any job. Some jobs are behind doors, and who hears music wants a stage. */
export default class Level29788 extends TrayLevelBase<typeof scene> {
  protected override readonly boxes = {
    closetDoorBox: { doubleTap: 'closet', hides: ['closetDoor1'], brings: ['closetDoor2', 'area_12'] },
    doorBox: { doubleTap: 'door', hides: ['door'], brings: ['men1', 'area_10', 'area_11', 'area_13'] },
    danceBox: {
      id: DANCE,
      onto: 'danceNode',
      lifted: () => this.hide('dance1Sk'),
      putBack: () => this.show('dance1Sk'),
    },
  } as const;

  protected override wayTo(step: TipId): WayTo | undefined {
    const way = super.wayTo(step);
    return Number(step) === DANCE && this.at('area_9').active ? beforehand(way) : way;
  }
  /** The one at the radio only begins to dance. */
  protected override takeStep(id: number) {
    if (id !== DANCE || !this.at('area_9').active) return super.takeStep(id);
    this.hide('area_9');
    this.show('dance1Sk', 'danceBox');
    this.state = 'waitTouch';
    this.tell('dance');
  }
}
