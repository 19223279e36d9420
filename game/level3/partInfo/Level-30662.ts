import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { actMeanwhile } from '../../stagecraft/cues.ts';
import type scene from './Level-30662.scene.ts';
import { given, PartInfoLevelBase } from './PartInfoLevelBase.ts';

const [SNAKE, FEATHER, BITE] = [8, 9, 11];
/** Where his axe meets the rope, and where he waits. */
const [AT_ROPE, ASIDE] = [
  { x: -185, y: -285 },
  { x: -170, y: -250 },
];

/** Ten things protect the rope, and an axe gets through nearly all of them. The snake belongs to the eagle first. */
export default class Level30662 extends PartInfoLevelBase<typeof scene> {
  protected override readonly goes = {
    win: [
      ['nanSk', { x: -285 }, 0.4],
      ['nan2Sk', { x: -75 }, 2.5],
    ],
  } as const;

  protected override readonly boxes = {
    tieBox: { ...given(1), ...this.drawn('mainSk', 'tie') },
    stoneBox: given(2),
    stickBox: given(3),
    spiderWebBox: given(4),
    vineBox: given(5),
    branchBox: given(6),
    clothBox: given(7),
    snake2Box: given(SNAKE),
    featherBox: given(FEATHER),
    nestBox: { ...given(10), ...this.drawn('nest') },
    snake1Box: {
      uses: [{ onto: 'nestNode', makes: ['snake2Box', 'featherBox'], does: () => this.#strike() }, given(BITE)],
    },
    cloudBox: { doubleTap: 'cloud', brings: ['sunBox'] },
    sunBox: { onto: 'nanNode', brings: ['clothBox'], does: () => this.#undress() },
  } as const;

  #undress() {
    this.change('nanSk', { hides: ['clothes'] });
    this.change('nanSk', { shows: ['vest'] });
  }

  /** The eagle knocks the snake out and leaves, short of a feather. */
  async #strike() {
    this.show('snake2Sk');
    await this.glide('eagleSk', { x: 240, y: 40 }, 0.4);
    this.playRemoteSound(AUDIO_URL.HIT);
    this.show('stars');
    await this.wait(0.6);
    this.hide('stars', 'snake2Sk');
    this.glide('eagleSk', { x: 620, y: 300 }, 0.9);
  }

  protected override async act(id: number) {
    if (id !== BITE) return;
    await this.wait(0.6);
    this.playRemoteSound(AUDIO_URL.HIT);
  }

  /** It is round the rope as long as it holds. */
  protected override async partAnim(id: number) {
    if (id === BITE) return super.partAnim(id);
    const giveWay = actMeanwhile(this.dict, `while_${id}`, 'while');
    await this.tell(`${id}`, 'sneers');
    await this.#hack();
    giveWay();
    await this.tell('gloats');
    this.checkWin();
  }

  async #hack() {
    await this.glide('nanSk', AT_ROPE, 0.4);
    this.playAnimation('nanSk', 'hacks');
    await this.wait(1.2);
    this.playAnimation('nanSk', 'animation');
    this.glide('nanSk', ASIDE, 0.4);
  }

  protected override async loseAnim(_trap: number) {
    this.state = 'over';
    this.hide('rope', 'after_11');
    await this.glide('mainSk', { y: -1300 }, 0.8);
  }
}
