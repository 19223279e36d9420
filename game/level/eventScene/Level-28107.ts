import { tween } from '../../../engine/tween.ts';
import type scene from './Level-28107.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

const GUESTS = ['nv1', 'nv2', 'nv3', 'nv4', 'nv5', 'nv6'] as const;
const PLACES = [
  [-60, -490],
  [65, -455],
  [150, -430],
  [220, -410],
  [280, -395],
  [335, -382],
] as const;
const SCALES = [1.25, 1.08, 0.98, 0.9, 0.84, 0.78];
/** The way past the doorman. */
const DOOR = { x: -150, y: -325 };
const SCALE_AT_DOOR = 0.85;
const COURIER = 10;
const TAKEN = 10;

/** The first in the queue takes the next thing, wears it as something else, and may go in. */
export default class Level28107 extends RegisterEventLevelBase<typeof scene> {
  /** How many have gone in. */
  _served = 0;
  /** The costume that the doorman misses. Any other will do. */
  wished = 1;

  protected override readonly boxes = {
    manggun: { id: 1, onto: 'nv_box' },
    pijiuping: { id: 2, onto: 'nv_box' },
    zhixiang: { id: 3, onto: 'nv_box', behind: ['pijiuping'] },
    heisi_box: { id: 4, onto: 'nv_box' },
    flower: { id: 5, onto: 'nv_box' },
    guizi_box: { doubleTap: 'cupboard', brings: ['guizi_open', 'feiji'] },
    feiji: { id: 6, onto: 'nv_box' },
    chuanglian: { id: 7, onto: 'nv_box' },
    yueliang: { id: 8, onto: 'nv_box' },
    yujiaqiu: { id: 9, onto: 'nv_box' },
    fastfood: { id: COURIER, onto: 'buddy_box' },
  } as const;

  protected override initNode(): void {
    super.initNode();
    this.#lineUp(0);
  }

  #guest(place: number) {
    return GUESTS[(this._served + place) % GUESTS.length]!;
  }
  protected override get served() {
    return this.at(this.#guest(0));
  }

  /** Everybody moves up; nobody comes any more after the tenth. */
  #lineUp(seconds = 0.4): void {
    for (const [i, [x, y]] of PLACES.entries()) {
      const guest = this.#guest(i);
      const node = this.at(guest);
      node.active = this._served + i < TAKEN;
      node.zIndex = PLACES.length - i;
      node.scale = SCALES[i]!;
      if (seconds > 0) this.glide(guest, { x, y }, seconds);
      else node.position = { x, y };
    }
  }

  /** He brings it to whoever stands in front, and goes back to where he waited. */
  async #deliver(guest: (typeof GUESTS)[number]): Promise<void> {
    const { x, y, zIndex } = this.at('buddy');
    await this.tell(`${COURIER}`);
    this.at('buddy').zIndex = 99;
    await this.glide('buddy', { x: this.at(guest).x + 150, y: -470 }, 0.5);
    this.change('buddy', { hides: ['food'] });
    this.after(2.5, async () => {
      await this.glide('buddy', { x, y }, 0.5);
      this.at('buddy').zIndex = zIndex;
      this.playAnimation('buddy', 'waits');
    });
  }

  protected override async sayStep(id: number) {
    const guest = this.#guest(0);
    if (id === COURIER) await this.#deliver(guest);
    this.change(guest, { shows: [`c${id as 1}`] });
    if (id === 7) this.change(guest, { hides: ['clothes', 'clothes2'] });
    this.playAnimation(guest, 'shows');
    if (id === this.wished) this.playAnimation('men', 'likes');
    if (id === COURIER) await this.wait(2.5);
    else await this.tell(`${id}`);
    this.playAnimation(guest, 'walks');
    this.playAnimation('men', 'waits');
    tween(this.at(guest)).to(0.6, { scale: SCALE_AT_DOOR }).start();
    await this.glide(guest, DOOR, 0.6);
    await tween(this.at(guest)).to(0.2, { opacity: 0 }).start().done();
    this._served++;
    Object.assign(this.at(guest), { x: 480, y: -390, opacity: 255 });
    this.playAnimation(guest, 'waits');
    this.change(guest, { shows: ['hair2', 'clothes2'], hides: ['hair', 'clothes', `c${id as 1}`] });
    this.#lineUp();
    const wish = this.wishNow();
    this.wished = Number(wish[0]?.slice('wish_'.length));
    await this.tell(...wish);
  }
}
