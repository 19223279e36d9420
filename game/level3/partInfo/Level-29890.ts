import type scene from './Level-29890.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

/** Each hair becomes a little monkey who does what is to be done there. The one from the wardrobe only dances. */
export default class Level29890 extends TrayLevelBase<typeof scene> {
  protected override readonly goals = {
    10: { when: () => this.at('yard').active },
    11: { when: () => this.at('yard').active },
    13: { when: () => this.at('yard').active },
    12: { when: () => this.at('closetDoor2').active },
    14: { when: () => this.at('closetDoor2').active, brings: ['dance1Sk', 'danceBox'] },
  } as const;

  protected override readonly boxes = {
    closetDoorBox: { doubleTap: 'closet', hides: ['closetDoor1'], brings: ['closetDoor2', 'area_12', 'area_14'] },
    doorBox: { doubleTap: 'door', hides: ['door'], brings: ['yard'] },
    danceBox: { id: 9, onto: 'danceNode', ...this.drawn('dance1Sk') },
  } as const;
}
