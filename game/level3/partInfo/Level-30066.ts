import { tween } from '../../../engine/tween.ts';
import type scene from './Level-30066.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

/** The water that one gate lets out, as in the scene. */
const LAYER = 63;
/** So many gates bring her down to the ledge. */
const TO_LEDGE = 4;
const TRUNK = 5;
const RAISED_SECONDS = 4;

/** Nine gates, from the top down, and each is opened by something else. The water sinks, and she with it, to the ledge. */
export default class Level30066 extends PartInfoLevelBase<typeof scene> {
  protected override readonly pauseSeconds = 0;

  protected override readonly boxes = {
    bodyBox: { swipe: 'up', brings: ['keyBox'], does: () => this.follow('rolled') },
    keyBox: { id: 1, onto: 'door1' },
    radioNode: { id: 2, hold: 1 },
    sunBox: { id: 3, doubleTap: 'sun', stays: true },
    apple1Box: { onto: 'headNode', makes: ['apple2Box'], does: () => this.#wash() },
    apple2Box: { id: 4, onto: 'door4' },
    noseBox: { id: 5, swipe: 'up', stays: true },
    phoneBox: { id: 6, onto: 'door6' },
    waterMelonBox: { id: 7, onto: 'door7' },
    birdBox: { id: 8, onto: 'door8', ...this.drawn('bird1Sk') },
    pillarBox: { id: 9, onto: 'door9' },
  } as const;

  async #wash() {
    this.show('splash');
    await this.wait(0.6);
    this.hide('splash');
    this.tell('washed');
  }

  #raiseTrunk() {
    this.swap('elephant', 'trunkUp');
    this.at('door5').child('keeper')!.active = false; // it has the peanuts now
    this.after(RAISED_SECONDS, () => this.swap('trunkUp', 'elephant'));
  }

  protected override async act(id: number) {
    if (id === TRUNK) this.#raiseTrunk();
    const opener = this.named(`opener${id}`);
    opener.active = true;
    await this.wait(1);
    opener.active = false;
    const door = this.named(`door${id}`);
    const { y } = door.position;
    const out = Object.assign(this.at('waterSk'), { active: true, y });
    await tween(door).to(0.4, { opacity: 0 }).start().done();
    door.active = false;
    if (id <= TO_LEDGE)
      for (const part of ['nvSk', 'headNode'] as const) this.glide(part, { y: this.at(part).y - LAYER }, 0.7);
    await this.glide('water', { y: this.at('water').y - LAYER }, 0.7);
    out.active = false;
    if (id === this.partIds.length) this.hide('water');
  }
}
