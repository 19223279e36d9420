import { doubleFingerScaleCtl } from '../../common/component/doubleFingerScale/doubleFingerScaleCtl.ts';
import type scene from './Level-23497.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

const SCREEN = { width: 750, height: 1334 } as const;
/** From left to right, once nobody stands between the couple any more. */
const PLACES = [-205, -50, 105, 262] as const;
/** In the middle between the first two and the next two. */
const BETWEEN = [-127, 28] as const;
/** In the middle between the bride and whoever stands next to her at first. */
const BESIDE_BRIDE = 75;
/** The groomsman's place while the bridesmaid still keeps the groom from his. */
const FAR_LEFT = -265;

export default class Level23497 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly talkLocks = false;

  protected override readonly boxes = {
    g_head_box: {
      id: 1,
      swipe: 'right',
      past: 8,
      does: () => this.change('groom_sk', { shows: ['face2'], hides: ['face', 'phone'] }),
    },
    bm_hand_box: { id: 2, tap: 50, hides: ['bm_hand'] },
    bridesmaid: {
      uses: [
        { id: 3, onto: 'bride', stays: true, when: () => this.completed.has(2), does: () => this.#makeRoom() },
        { id: 3, onto: 'bm_place', stays: true, when: () => this.completed.has(2), does: () => this.#makeRoom() },
      ],
    },
    deng: { swipe: 'up', past: 8, brings: ['new_photo'] },
    new_photo: { id: 4, onto: 'old_photo', hides: ['old_photo'], brings: ['new_photo_there'] },
    hand_box: { id: 6, swipe: 'right', past: 30, when: () => this.completed.has(5), does: () => this.#holdHands() },
    b_hand_box: { id: 6, swipe: 'left', past: 30, when: () => this.completed.has(5), does: () => this.#holdHands() },
    gm_hand_box: { id: 5, tap: 50, hides: ['gm_hand'] },
    groomsman: {
      id: 8,
      onto: 'gm_place',
      stays: true,
      when: () => this.completed.has(5),
      does: () => this.#standBeside(),
    },
    bm_bag_box: { id: 9, onto: 'b_head', does: () => this.change('bride_sk', { shows: ['powder', 'lips'] }) },
    b_face_box: {
      id: 10,
      swipe: 'left',
      past: 8,
      does: () => this.change('bride_sk', { shows: ['face2'], hides: ['face', 'leg'] }),
    },
    hn1_box: this.#takes(() => this.change('ke1', { hides: ['bottle'] })),
    hn2: this.#takes(() => this.change('ke1', { hides: ['duck'] })),
    hn3: this.#takes(() => this.change('ke2', { hides: ['blocks'] })),
    koudai: { swipe: 'up', past: 8, hides: ['peek'], brings: ['redPacket2'] },
    redPacket2: this.#packet(12),
    shoe: { id: 13, onto: 'foot', does: () => this.change('bride_sk', { shows: ['heels'], hides: ['shoes', 'heel'] }) },
    redPacket1: this.#packet(14),
  } as const;

  /** Two fingers bring the room nearer. */
  protected override initNode() {
    const [view, room] = [this.named('game'), this.at('maskNode')];
    for (const node of [view, room]) Object.assign(node, SCREEN);
    view.put(new doubleFingerScaleCtl()).map = room;
    super.initNode();
  }

  /** One is for the bride, and one for the bed. */
  protected readonly packed: string[] = [];
  #packet(id: number) {
    const gives = (onto: 'bride' | 'chuang', does: () => void) =>
      ({
        id,
        onto,
        when: () => !this.packed.includes(onto),
        does: () => {
          this.packed.push(onto);
          does();
        },
      }) as const;
    return {
      uses: [
        gives('bride', () => this.change('bride_sk', { shows: ['packet'] })),
        gives('chuang', () => this.show('xi')),
      ],
    } as const;
  }

  /** The last of the three counts. */
  #takes(does: () => void) {
    const isLast = () => ['hn1_box', 'hn2', 'hn3'].filter(name => this.named(name).active).length === 1;
    return {
      uses: [
        { id: 11, tap: 50, when: isLast, does },
        { for: 11, tap: 50, does },
      ],
    } as const;
  }

  /** Whoever gets it thanks for it. */
  protected override sayStep(id: number) {
    const isHers = (id === 12 || id === 14) && this.packed.at(-1) === 'bride';
    return isHers ? this.tell('15') : super.sayStep(id);
  }

  /** The groom changes places with the bridesmaid if she still stands between them. */
  async #holdHands() {
    if (!this.completed.has(3)) {
      this.at('heart').x = BESIDE_BRIDE;
      const { x } = this.at('groom');
      await Promise.all([this.glide('groom', { x: 0 }), this.glide('bridesmaid', { x })]);
    }
    this.show('heart');
  }

  async #makeRoom() {
    this.clearEvent(this.at('bridesmaid'));
    this.playAnimation('bm_sk', 'sits');
    for (const hands of ['gm_hand', 'gm_hand_box'] as const) void this.glide(hands, { x: BETWEEN[1] }); // may be gone by then
    await Promise.all([this.glide('bridesmaid', { x: PLACES[3], y: -110 }), this.#lineUp()]);
  }

  /** The groomsman is at the bride's side until he is sent to the groom's. */
  async #lineUp(isSent = this.completed.has(8)) {
    const line = isSent ? (['groomsman', 'groom', 'bride'] as const) : (['groom', 'bride', 'groomsman'] as const);
    void this.glide('heart', { x: BETWEEN[isSent ? 1 : 0] });
    await Promise.all(line.map((one, i) => this.glide(one, { x: PLACES[i]!, y: -110 })));
  }

  async #standBeside() {
    this.clearEvent(this.at('groomsman'));
    if (this.completed.has(3)) await this.#lineUp(true);
    else await this.glide('groomsman', { x: FAR_LEFT, y: -110 });
  }

  protected override async winAnim() {
    this.named('game').get(doubleFingerScaleCtl)!.resetMap();
    await this.takePhoto();
    await this.glide('owner', { x: 110 }, 0.6);
    await this.speak('win', 'win2');
    this.suc();
  }
}
