import { tween } from '../../../engine/tween.ts';
import { NodeAnimation } from '../../common/component/NodeAnimation.ts';
import type { NodeName } from '../../common/scene.ts';
import { ErrandLevelBase } from './ErrandLevelBase.ts';
import type scene from './Level-26270.scene.ts';

/** The rope begins at a stick on the cliff, and she hangs at its end, below the stick by the height of her head. */
const ROPE = { x: -25, y: 205, z: 200 } as const;
const HEAD = 45;
const PIECE = { width: 90, height: 32 } as const;
const PIECES = 9;
/** Until she has said what she thinks of the last one. */
const HINT_SECONDS = 2.5;
const TABLE = -578;
const SAND = -640;

/** Nine things make a rope, and a table the rest of the way. */
export default class Level26270 extends ErrandLevelBase<typeof scene> {
  protected override readonly boxes = {
    move1: this.#ties(1, 'move1'),
    move2: this.#ties(2, 'move2'),
    move3: {
      ...this.#ties(3, 'move3'),
      lifted: () => this.change('nan', { hides: ['clothes'], shows: ['zheng'] }),
      putBack: () => this.change('nan', { hides: ['zheng'], shows: ['clothes'] }),
    },
    move4: { ...this.#ties(4, 'move4'), does: () => this.#pluck() },
    move5: this.#ties(5, 'move5'),
    move6: this.#ties(6, 'move6'),
    click7: { brings: ['openChest', 'move7'] },
    move7: this.#ties(7, 'move7'),
    move8: this.#ties(8, 'move8'),
    LSlide9: { swipe: 'left', hides: ['tail'], brings: ['move9'] },
    move9: this.#ties(9, 'move9'),
    RSlide10: { id: 10, swipe: 'right', stays: true, does: () => this.#pushTable() },
    xie: { uses: [] },
    move11: { ...this.#ties(11, 'move11') },
    move12: { ...this.#ties(12, 'move12') },
  } as const;

  #ties(id: number, name: NodeName<typeof scene>) {
    return { id, onto: 'nvBox', stays: true, does: () => this.#tie(name) } as const;
  }

  async #tie(name: NodeName<typeof scene>) {
    const thing = this.at(name);
    const count = [...this.completed].filter(id => id < 10).length;
    this.#count(count + 1);
    this.clearEvent(thing);
    thing.zIndex = ROPE.z + count;
    const scale = Math.min(PIECE.width / thing.width, (PIECE.height + 26) / thing.height);
    await tween(thing)
      .to(0.3, { x: ROPE.x, y: ROPE.y - count * PIECE.height, scale })
      .start()
      .done();
    const lower = PIECE.height + (count === 0 ? HEAD : 0);
    this.glide('nvBox', { y: this.at('nvBox').y - lower }, 0.4);
    await this.glide('nv', { y: this.at('nv').y - lower }, 0.4);
    if (count < PIECES - 1) return;
    this.follow('last');
    this.after(HINT_SECONDS, () => this.#pointAtTable());
  }
  /** Without its feather the gull flies lower, and no longer straight. */
  async #pluck() {
    const flight = this.at('gull').get(NodeAnimation)!;
    flight.enabled = false;
    this.glide('gull', { y: 0 }).then(() =>
      Object.assign(flight, { motion: 'swing', size: 14, seconds: 0.9, enabled: true }),
    );
    await this.#tie('move4');
  }
  #pointAtTable() {
    if (this.state !== 'waitTouch') return;
    this.remark('last');
    this.sign(this.at('RSlide10'), 'right');
  }

  protected override initNode() {
    super.initNode();
    this.#count(0);
  }
  /** Things that break or wake the villain are tied on as well, and count. */
  #count(steps: number) {
    this.setText('countLabel', `(${steps}/${PIECES + 1})`);
  }

  async #pushTable() {
    this.clearEvent(this.at('RSlide10'));
    this.#count(PIECES + 1);
    await this.glide('RSlide10', { x: ROPE.x }, 0.4);
    await this.glide('nv', { y: TABLE }, 0.6);
  }

  /** The villain comes out of his hut, and his pillow hits her. */
  async #throw() {
    this.playLevelSound('reng');
    this.hide('before_lose');
    this.show('huairen');
    await this.glide('huairen', { x: -110 });
    await this.playAnimation('huairen', 'reng', false);
    this.change('huairen', { hides: ['zhen'] });
    this.show('zhentou');
    await this.glide('zhentou', { x: ROPE.x, y: this.at('nv').y + 230 }, 0.2);
    this.glide('zhentou', { x: 20, y: SAND });
  }

  /** One half stays on the rope. */
  #dropBread() {
    const { x, y, scale } = this.at('move12');
    this.glide('diao', { x: (70 - x) / scale, y: (SAND + 20 - y) / scale });
  }

  protected override async loseAnim() {
    const isAwake = this.isDone(11);
    if (isAwake) await this.#throw();
    else this.show('huairen');
    await this.speak('lose');
    if (isAwake) this.glide('move11', { x: 70, y: SAND + 20 });
    else this.#dropBread();
    await this.glide('nv', { y: SAND });
    this.playAnimation('nv', 'diao');
  }
}
