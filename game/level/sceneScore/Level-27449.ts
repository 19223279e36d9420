import type scene from './Level-27449.scene.ts';
import { SceneScoreLevelBase } from './SceneScoreLevelBase.ts';

const [LOOK, SEATS] = [5, 10] as const;

/** The groom's little sister sits in the bride's sedan chair, and that is only one of thirteen things that are wrong. */
export default class Level27449 extends SceneScoreLevelBase<typeof scene> {
  /** It can be swiped where she is taken hold of, too. */
  get #robe() {
    const does = () => this.change('mm', { hides: ['mmli1_shenti1'], shows: ['clothes'] });
    return { id: 13, swipe: 'down', when: () => this.isDone(2, 3), does } as const;
  }
  protected override readonly boxes = {
    jinhulu: { id: 1, swipe: 'up', brings: ['jinhulu2'] },
    mm_face: { id: 2, tap: 15, does: () => this.change('mm', { hides: ['mmli1_tou2'], shows: ['mmli1_tou1'] }) },
    mm_hand: { id: 3, hold: 1 },
    mm_hua: { id: 4, onto: 'xn_body_box', does: () => this.change('xn', { shows: ['xnwai_hua'] }) },
    xl_face: [
      { id: LOOK, swipe: 'left', when: () => this.isDone(SEATS), does: () => this.#seesHer() },
      { id: LOOK, swipe: 'right', does: () => this.#seesHer() },
    ],
    xl_koudai: { swipe: 'up', brings: ['pen'] },
    pen: { id: 6, onto: 'yusan', brings: ['yusan2'] },
    redword: { id: 7, tap: 15, brings: ['redword2'] },
    xn_face: { id: 8, tap: 15, does: () => this.change('xn', { hides: ['xnwai_tou'], shows: ['face'] }) },
    xiantou_box: { swipe: 'down', brings: ['xiantou_kai', 'xiantou'] },
    xiantou: { id: 9, onto: 'xn_body_box', does: () => this.change('xn', { hides: ['xnwai_buding'] }) },
    mm_move: {
      uses: [
        { id: SEATS, onto: 'xn_body_box', does: () => this.#changeSeats() },
        { ...this.#robe, returns: true, hides: ['mm_cloth_box'] },
      ],
      lifted: () => this.hide('mm'),
      putBack: () => this.show('mm'),
    },
    bukuai: { id: 11, swipe: 'up' },
    hongdaizi: { id: 12, swipe: 'up', does: () => this.change('xl', { shows: ['xl_daizi1'] }) },
    mm_cloth_box: this.#robe,
  } as const;

  #seesHer(): void {
    this.playAnimation('xl', 'animation2');
  }
  /** He still has eyes for his sister alone, and the bride is on his other side now. */
  #looksAfterSister(): void {
    this.playAnimation('xl', 'animation4');
    Object.assign(this.tipHelper!.getData(LOOK)!, { tips: '左滑新郎的脸' });
  }

  /** Bride and sister change places, with all that is still wrong about them. */
  #changeSeats(): void {
    const [bride, sister] = [this.at('xn'), this.at('mm')];
    const [inside, outside] = [sister.position, bride.position];
    const [dx, dy] = [outside.x - inside.x, outside.y - inside.y];
    bride.setParent(this.at('inside'));
    sister.setParent(this.at('outside'));
    [bride.position, sister.position] = [{ x: inside.x, y: inside.y - 75 }, outside];
    this.at('xnBoxes').position = { x: -dx, y: -dy - 75 };
    this.at('mmBoxes').position = { x: dx, y: dy };
    const [x, y] = [(this.at('xl').x + outside.x) / 2 - 12, this.at('mm_hand').y - 60];
    this.at('mm_hand').position = { x, y }; // he has not let go of her yet
    sister.active = true;
    if (!this.isDone(LOOK)) this.#looksAfterSister();
  }

  protected override async winAnim(): Promise<void> {
    this.show('winNode');
    this.playAnimation('xl', 'animation3');
    await super.winAnim();
  }
}
