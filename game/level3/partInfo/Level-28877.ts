import { actMeanwhile } from '../../stagecraft/cues.ts';
import type scene from './Level-28877.scene.ts';
import { given, PartInfoLevelBase } from './PartInfoLevelBase.ts';

/** As in the scene. */
const STOREY = 1000;
const GROUND = -420;
/** With each thing that floats. */
const RISE = 112;
/** From there to the last lid. */
const LEFT = 112;
const CLIMB_SECONDS = 0.9;
/** How high the water stands on her, as in the scene. */
const WATERLINE = 165;
/** So much lower the water is at first. */
const DROUGHT = 350;
const [KEY, AXE, LEAP] = [5, 10, 14] as const;
/** On the water of each chamber. */
const AFLOAT = ['afloat1', undefined, 'afloat3'] as const;

/** Three chambers of three things each. A lid between them has to be opened, and the last one is met head first. */
export default class Level28877 extends PartInfoLevelBase<typeof scene> {
  protected override readonly pauseSeconds = 0.2;
  /** The chamber that she is in. */
  storey = 0;

  protected override readonly boxes = {
    plasticBagBox: given(1),
    woodBox: given(2),
    seaTurtleBox: given(3),
    snakeBox: given(4),
    keyBox: given(KEY),
    balloon1: { hold: 1, brings: ['balloon2Box'] },
    balloon2Box: given(6),
    pufferBox: { doubleTap: 'puffer', brings: ['puffer2Box'] },
    puffer2Box: given(7),
    flowerBox: given(8),
    sweetPotatoBox: given(9),
    aex1Box: given(AXE),
    axe2Box: { onto: 'bambooNode', hides: ['bambooNode'], brings: ['bambooBox'] },
    bambooBox: given(11),
    birdBox: given(12),
    duckBox: given(13),
    bodyBox: { id: LEAP, swipe: 'down', stays: true },
  } as const;

  /** Down the well to her, and then the water comes. */
  protected override async initSk() {
    const { y } = this.at('water');
    this.at('mapRoot').y = -2 * STOREY;
    this.at('water').y = y - DROUGHT;
    this.at('afloat1').y = -DROUGHT;
    this.hide('seaTurtleBox');
    await this.uncover();
    await this.glide('mapRoot', { y: 0 }, 3);
    this.glide('afloat1', { y: 0 }, 1);
    await this.glide('water', { y }, 1);
    this.show('seaTurtleBox');
    await this.tell('start');
    this.state = 'waitTouch';
  }

  /** She and the water, which stays below her neck. */
  async #rise(y: number, seconds = CLIMB_SECONDS) {
    this.glide('water', { y: y + WATERLINE }, seconds);
    const afloat = AFLOAT[this.storey];
    if (afloat) this.glide(afloat, { y: y - GROUND - this.storey * STOREY }, seconds);
    await this.glide('humanRoot', { y }, seconds);
  }

  /** She speaks before it carries her up, and keeps it until she has spoken of it again. */
  protected override async partAnim(id: number) {
    if (id === LEAP || !this.partIds.includes(id)) return super.partAnim(id);
    const letGo = actMeanwhile(this.dict, `while_${id}`);
    await this.itemSound(id);
    await this.#climb(id);
    await this.itemSound(id, 2);
    letGo();
    this.checkWin();
  }

  async #climb(id: number) {
    const isAtLid = this.isDone(11, 12, 13);
    if (id === KEY || id === AXE) await this.#nextStorey(id === KEY ? 'wellLid1' : 'wellLid2');
    else await this.#rise(this.at('humanRoot').y + RISE + (isAtLid ? LEFT : 0));
    if (isAtLid) this.show('bodyBox');
  }

  /** Down to leap, or with what doesn't float. */
  protected override async act(id: number) {
    const { y } = this.at('humanRoot');
    if (id === LEAP) await this.glide('humanRoot', { y: y - 70 }, 0.4);
    else this.glide('humanRoot', { y: y - 60 }, 0.5);
  }

  async #nextStorey(lid: 'wellLid1' | 'wellLid2') {
    await this.playFadeOutAnim(lid, 0.4);
    this.storey++;
    this.glide('mapRoot', { y: -this.storey * STOREY }, 1.6);
    await this.#rise(this.storey * STOREY + GROUND, 1.6);
  }

  async #leap() {
    const { y } = this.at('humanRoot');
    this.playFadeOutAnim('wellLid3', 0.3);
    await this.glide('humanRoot', { y: y + STOREY }, 0.5);
  }

  /** With nothing left to float on, she has to jump: her head is at the last lid. */
  protected override checkWin() {
    super.checkWin();
    if (this.at('bodyBox').active && !this.completed.has(LEAP)) this.tell('lid');
  }

  protected override async winAnim() {
    await this.#leap();
    await this.showTransition(() => this.swap('mapRoot', 'winNode'), 0.1, 0.3);
    await super.winAnim();
  }
}
