import { tween } from '../../../engine/tween.ts';
import type scene from './Level-29553.scene.ts';
import { given, PartInfoLevelBase } from './PartInfoLevelBase.ts';

const [COAT, PHONE, BIRD, MOTOR, RICE, HELMET, CLOUD] = [1, 4, 5, 6, 7, 8, 9];
/** From one look of the hill to the next same one. */
const ROAD = { x: 400, y: 208 };
const ROAD_SECONDS = 2.8;

/** The road goes up and up, until nine parts have helped him. The tyres have had enough air. */
export default class Level29553 extends PartInfoLevelBase<typeof scene> {
  protected override readonly talksOn = true;
  protected override readonly work = { seconds: 2, scale: 1 };
  protected override readonly goes = {
    '8': [['while_8', { x: -350, y: -393 }, 2.9]], // as fast as the road
    '9': [['cloudBox', { x: 150 }, 0.6]],
  } as const;
  protected override readonly boxes = {
    clothBox: { id: COAT, swipe: 'down' },
    dogBox: { id: 2, onto: 'dogNode' },
    chocolateBox: given(3),
    phoneBox: given(4),
    birdBox: given(BIRD),
    electricalMachineryBox: { id: 6, onto: 'electricalMachineryNode' },
    foodBox: given(7),
    hatBox: given(HELMET),
    cloudBox: { id: 9, swipe: 'right', stays: true },
    backpackBox: { swipe: 'up', brings: ['backpackOpen', 'chocolateBox'] },
    pocketBox: { swipe: 'up', brings: ['phoneBox'] },
    doorBox: { doubleTap: 'door', brings: ['house2', 'foodBox', 'electricalMachineryBox'] },
  } as const;

  protected override act(id: number) {
    this.playAnimation('mainSk', 'animation'); // whatever he still holds
    if (id === COAT) this.change('mainSk', { hides: ['coat'] });
    if (id === BIRD) this.change('mainSk', { shows: ['bird'] });
    if (id === HELMET) this.change('mainSk', { shows: ['helmet'] });
    if (id === CLOUD) this.after(0.7, () => this.hide('sun'));
    if (id === PHONE) this.after(3, () => this.show('newRoad'));
    if (this.isDone(MOTOR, RICE) && (id === MOTOR || id === RICE)) this.swap('house2', 'house3');
  }

  protected override async initSk() {
    tween(this.at('roadNode')).by(ROAD_SECONDS, { x: -ROAD.x, y: -ROAD.y }).by(0, ROAD).forever().start();
    await super.initSk();
  }

  /** One last breath, and he is out of the picture. */
  protected override async winAnim() {
    this.show('qi');
    await this.wait(1.5);
    await this.glide('riderNode', { x: 600, y: 195 }, 1);
    await this.changeScene(() => {
      this.hide('riderNode', 'backpackBox', 'backpackOpen', 'pumpBox', 'cloudBox');
      this.show('winNode');
    });
    await super.winAnim();
  }

  protected override itemSound(id: number) {
    return this.tell(`${id}`);
  }
}
