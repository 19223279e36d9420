import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type scene from './Level-27164.scene.ts';
import { SceneScoreLevelBase } from './SceneScoreLevelBase.ts';

const HERS = [11, 12, 13, 14, 15];
/** His hair, his teeth and the rose. With a mask and a pillow one can go, too. */
const HIS = [22, 27, 28];
const DOOR = 29;
const BRUSHED = [24, 25, 26, 27];

/** Under each thing lies the next one. First she gets ready, then he, and they think of different things. */
export default class Level27164 extends SceneScoreLevelBase<typeof scene> {
  protected override readonly boxes = {
    hualan: { id: 11, tap: 15, brings: ['lanzi', 'chuizi_move'] },
    chuizi_move: {
      id: 13,
      onto: 'stone1',
      brings: ['stone2', 'weapon'],
      does: () => {
        this.hide('stone1');
      },
    },
    weapon: {
      id: 14,
      onto: 'nvhai',
      brings: ['weapon_box', 'dian'],
      does: () => {
        this.change('nvhai', { shows: ['sword'] });
        this.playAnimation('nvhai', 'animation2');
      },
    },
    weapon_box: {
      id: 15,
      hold: 1,
      hides: ['dian'],
      does: () => {
        this.change('nvhai', { shows: ['flame'] });
        this.playAnimation('nvhai', 'animation4');
      },
    },
    faquan: { id: 12, swipe: 'down', does: () => this.change('nvhai', { hides: ['tou1'], shows: ['tou2'] }) },
    id_16: {
      id: 16,
      swipe: 'right',
      when: () => this.isDone(...HERS),
      does: () => this.change('nvhai', { shows: ['cape'] }),
    },
    yanjing: { id: 21, swipe: 'down', does: () => this.change('nan', { hides: ['yanjing'] }) },
    baozheng: { id: 23, swipe: 'down', does: () => this.change('nan', { hides: ['baozhen'] }) },
    shuzi: { id: 22, onto: 'hair', does: () => this.change('nan', { hides: ['toufa2'], shows: ['toufa'] }) },
    shuaya_right1: { id: 24, swipe: 'right', brings: ['foam', 'shuaya_left2'] },
    shuaya_left2: { id: 25, swipe: 'left', brings: ['shuaya_right3'] },
    shuaya_right3: { id: 26, swipe: 'right', brings: ['shuaya_left4'] },
    shuaya_left4: {
      id: 27,
      swipe: 'left',
      brings: ['nan_hand1'],
      does: () => {
        this.hide('foam');
        this.change('nan', { hides: ['teeth'] });
        this.playAnimation('nan', 'animation3');
      },
    },
    nan_hand1: {
      id: 28,
      swipe: 'up',
      does: () => {
        this.change('nan', { shows: ['rose'] });
        this.playAnimation('nan', 'animation5');
      },
    },
    nan_hand2: { id: 29, swipe: 'right', brings: ['men'], when: () => this.isDone(...HIS) },
  } as const;

  /** Says what is missing, one thing at a time. */
  protected override comesFirst(step: TipId) {
    const before = { 16: HERS, [DOOR]: HIS }[Number(step)];
    return before ? before.filter(id => !this.isDone(id)) : super.comesFirst(step);
  }

  /** He is ready as soon as he is out of the door. */
  protected override checkWin() {
    if (this.state !== 'over' && this.isDone(DOOR)) this.finish();
  }

  protected override takeStep(id: number) {
    this.playSound(BRUSHED.includes(id) ? '24' : `${id}`);
    super.takeStep(id);
    if (id === 16) this.#hisTurn();
  }

  async #hisTurn(): Promise<void> {
    this.playAnimation('nvhai', 'animation6');
    await this.wait(1.5);
    await this.speak('10002');
    await this.goTo(2);
    this.tell('20001');
  }

  protected override async winAnim() {
    this.change('nvhai3', { hides: ['tou1'], shows: ['tou2', 'sword', 'flame', 'cape'] });
    this.change('nan3', { hides: ['toufa2', 'teeth'], shows: ['toufa', 'rose'] });
    if (this.isDone(21)) this.change('nan3', { hides: ['yanjing'] });
    if (this.isDone(23)) this.change('nan3', { hides: ['baozhen'] });
    await this.goTo(3);
    this.hide('progress');
    await this.speak('meet');
    this.playAnimation('nan3', 'amazed');
    await this.speak('meet2');
    this.show('dragon');
    await this.speak('win');
    this.suc();
  }
}
