import type { NodeName } from '../../common/scene.ts';
import type { Use } from '../../stagecraft/uses.ts';
import type scene from './Level-25916.scene.ts';
import { given } from './PartInfoLevelBase.ts';
import { SteppingLevelBase } from './SteppingLevelBase.ts';

const CROCODILE = 8;
const SOCK = 9;
const GRANDMA = 10;
const BRIDGE_CUT = 11;
/** Things that grandmother has to give before she comes herself. */
const HERS = [3, 5, SOCK];
/** So long the crocodile only watches. */
const PATIENCE = 8;
/** From the bridge down to the near bank. */
const SPOTS = Array.from({ length: 10 }, (_, i) => ({ x: -170 + i * 28 + (i % 2) * 40, y: -104 - i * 24 }));

/** The sock is good for two things, and the crocodile comes first: it attacks when she is nearly over. */
export default class Level25916 extends SteppingLevelBase<typeof scene> {
  protected readonly spots = SPOTS;
  isStunned = false;

  protected override readonly boxes = {
    paddle1Box: given(1),
    paddle2Box: given(2),
    walkingStickBox: { ...given(3), ...this.#held('nainaiguaizhang') },
    snakeBox: given(4),
    umbrallaBox: { ...given(5), ...this.#held('nainaishan') },
    boatPlankBox: given(6),
    treePlankBox: given(7),
    deadEyuBox: { ...given(CROCODILE), lifted: () => this.hide('eyu'), putBack: () => this.show('eyu') },
    sockBox: {
      uses: [
        { onto: 'sniffed', stays: true, when: () => !this.isStunned, makes: ['deadEyuBox'], does: () => this.#stun() },
        given(SOCK),
      ],
      ...this.#held('nainaiwazi', 'chouqi'),
    },
    grandmaBox: { ...given(GRANDMA), lifted: () => this.hide('grandmaSk'), putBack: () => this.show('grandmaSk') },
    axeBox: {
      uses: [
        { onto: 'tree', stays: true, makes: ['tree2', 'treePlankBox'], does: () => this.#chop('tree') },
        {
          onto: 'boatNode',
          stays: true,
          needs: ['boat'],
          makes: ['boatPlankBox'],
          does: () => this.#chop('boat'),
        },
        { id: BRIDGE_CUT, onto: 'normalBridge', unchecked: true },
      ],
    },
  } as const;

  #held(slot: 'nainaiguaizhang' | 'nainaishan' | 'nainaiwazi', smell?: 'chouqi') {
    const shown = (isShown: boolean) => {
      this.updataSlot('grandmaSk', slot, isShown ? 1 : 0);
      if (smell) this.setShown(smell, isShown);
    };
    return { lifted: () => shown(false), putBack: () => shown(true) };
  }

  protected override async initSk() {
    await this.uncover();
    await this.speak('start');
    this.state = 'waitTouch';
  }

  /** The sock is needed for the crocodile first. */
  protected override missingFor({ id }: Use<NodeName<typeof scene>>) {
    return id === SOCK && !this.isStunned ? [CROCODILE] : [];
  }

  async #stun() {
    this.playAnimation('eyu', 'animation3');
    await this.wait(1);
    this.isStunned = true;
    this.playAnimation('eyu', 'animation4');
    this.putBack('sockBox');
    this.speak('stunned');
  }

  async #chop(what: 'tree' | 'boat') {
    await this.#strike(what);
    this.hide(what);
    this.putBack('axeBox');
  }
  async #strike(what: 'tree' | 'boat' | 'normalBridge') {
    this.hide('axeBox');
    this.at('axeSk').position = this.at(what).position;
    await this.dealShowPlayAnim('axeSk');
  }

  protected override async partAnim(id: number) {
    if (id === BRIDGE_CUT) {
      const cut = () => Promise.all([this.speak('cut'), this.#strike('normalBridge')]);
      return this.spoil(this.row(id)!.errorTips!, cut, id); // whatever else the end would judge
    }
    if (id === SOCK && !this.isStunned) this.mistake(this.row(SOCK)!.errorTips!);
    await super.partAnim(id);
  }

  protected override async checkWin() {
    const isAttacked = this.completed.size === PATIENCE && !this.isStunned;
    if (HERS.every(id => this.completed.has(id)) && !this.completed.has(GRANDMA)) this.show('grandmaBox');
    if (!isAttacked) return super.checkWin();
    this.state = 'over';
    this.at('eyuSwims').position = this.at('eyu').position;
    this.swap('eyu', 'eyuSwims');
    await this.glide('eyuSwims', this.at('eyuRef').position, 1);
    await this.lose(SOCK);
  }

  protected override async loseAnim(_trap: number) {
    this.state = 'over';
    this.swap('normalBridge', 'brokenBridge');
    if (this.curStep === 0) return this.glide('mainSk', { y: this.at('mainSk').y + 50 }, 0.2); // half a bridge is left
    const { x, y } = this.at('mainSk').position;
    this.at('girlSwims').position = { x: x + 60, y };
    this.swap('mainSk', 'girlSwims');
    await this.glide('girlSwims', { y: y - 20 }, 0.5);
  }

  protected override async winAnim() {
    await this.walks({ x: 20, y: -600 });
    this.playAnimation('mainSk', 'safe');
    await this.speak('bag', 'end');
    this.suc();
  }
}
