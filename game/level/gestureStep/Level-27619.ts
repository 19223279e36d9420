import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import { type Use, usesOf } from '../../stagecraft/uses.ts';
import { ErrandLevelBase } from './ErrandLevelBase.ts';
import type scene from './Level-27619.scene.ts';

type Name = NodeName<typeof scene>;
const GENUINE = 21;

/** Everything in this home is better than it looks; some of it has to be found first. */
export default class Level27619 extends ErrandLevelBase<typeof scene> {
  override harmsOnlyWhenMeant = true;
  protected readonly places = this.spots({
    1: 'area1',
    2: 'area2',
    3: 'area3',
    4: 'area4',
    5: 'area5',
    6: 'area6',
    7: 'area7',
    8: 'area8',
    9: 'area9',
    10: 'area10',
    11: 'area11',
    12: 'area12',
    13: 'area13',
    14: 'area14',
  });
  protected override readonly boxes = {
    cards: { uses: [...usesOf(this.places), { id: GENUINE, onto: 'LSlide12', stays: true } as const] },
    longClick10: { hold: this.holdSeconds, brings: ['area10'] },
    LSlide12: {
      swipe: 'left',
      stays: true,
      brings: ['before_8', 'area8', 'wan', 'area12'],
      does: () => {
        this.follow('LSlide12');
        tween(this.at('LSlide12')).to(0.3, { x: -95, scale: 0.55 }).start();
      },
    },
    doubleClick13: { doubleTap: 'safe', brings: ['area13'] },
  } as const;

  /** She is out until somebody exposes the door. */
  protected override async opening() {
    await super.opening();
    this.playLevelSound('knock');
    await this.glide('nv', { x: 620 });
  }

  /** It breaks the heart, but she goes on until the end. */
  protected override fallFor(trap: number, tip = this.row(trap)?.errorTips ?? ''): Promise<boolean> {
    return this.mistake(tip);
  }

  /** A genuine thing leaves the card unused. */
  protected override using({ id }: Use<Name>, card: Node) {
    if (id === GENUINE) this.putBack(card.name as Name);
  }

  protected override async takeStep(id: number) {
    if (id === 8) this.show('doubleClick13');
    if (id === 10) this.hide('area10');
    if (id === 11) this.show('LSlide12');
    if (id === 12) this.hide('wan');
    if (id === 13) this.hide('area13');
    if (id === 14) this.glide('nv', { x: 285 });
    await super.takeStep(id);
  }
}
