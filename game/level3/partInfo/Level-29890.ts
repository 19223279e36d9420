import type scene from './Level-29890.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

const [CARPET, SUIT] = [9, 14];

/** Each hair becomes a little monkey who does what is to be done there. The one from the wardrobe only dances. */
export default class Level29890 extends TrayLevelBase<typeof scene> {
  protected override readonly goals = {
    10: { needs: ['yard'] },
    11: { needs: ['yard'] },
    13: { needs: ['yard'] },
    12: { needs: ['closetDoor2'] },
    [SUIT]: { needs: ['closetDoor2'], brings: ['dance1Sk', 'danceBox'] },
  } as const;

  protected override readonly boxes = {
    closetDoorBox: { doubleTap: 'closet', hides: ['closetDoor1'], brings: ['closetDoor2', 'area_12', 'area_14'] },
    doorBox: { doubleTap: 'door', hides: ['door'], brings: ['yard'] },
    danceBox: { id: CARPET, onto: 'danceNode', ...this.drawn('dance1Sk') },
  } as const;
}
