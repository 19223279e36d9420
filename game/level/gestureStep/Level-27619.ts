import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import { type Handling, type Use, usesOf } from '../../stagecraft/uses.ts';
import { ErrandLevelBase } from './ErrandLevelBase.ts';
import type scene from './Level-27619.scene.ts';

type Name = NodeName<typeof scene>;
const DOOR = { x: 305, y: -225 } as const;
/** Where the tea table doesn't hide her feet. */
const BESIDE_TABLE = 150;
/** Things that are as poor as they look. */
const GENUINE = { 21: 'LSlide12', 22: 'pingzi', 23: 'zhuwang' } as const;
/** Whatever has been exposed already, and by now everybody has noticed. */
const EXPOSED = 24;
const NOTICE_SECONDS = 1;
const ONCE = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 12] as const;

/** Everything in this home is better than it looks; some of it has to be found first. */
export default class Level27619 extends ErrandLevelBase<typeof scene> {
  protected readonly noticed = new Set<number>();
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
    cards: { uses: [...usesOf(this.places), ...this.#wrong()] },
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
    doubleClick13: this.#leaf('kai13', 'guan13'),
    doubleClick133: this.#leaf('kai133', 'guan133'),
  } as const;

  #wrong(): Use<Name>[] {
    const genuine = Object.entries(GENUINE).map(([id, onto]) => ({ id: Number(id), onto, stays: true as const }));
    const exposed = ONCE.map(step => ({
      id: EXPOSED,
      onto: `area${step}` as const,
      stays: true as const,
      when: () => this.noticed.has(step),
    }));
    return [...genuine, ...exposed];
  }

  /** Each door of the cupboard opens and shuts as often as anybody likes. What is in it is seen only while one is open. */
  #leaf(open: Name, shut: Name): Handling<Name> {
    const isHidden = () => !this.completed.has(13) && !this.at('area13').active;
    const turn = () => {
      const isOpen = !this.at(open).active;
      this.at(open).active = isOpen;
      this.at(shut).active = !isOpen;
      this.follow(open);
      const inside = this.completed.has(13) ? 'after_13' : 'area13';
      this.at(inside).active = this.at('kai13').active || this.at('kai133').active;
    };
    const use = { doubleTap: open, stays: true, does: turn } as const;
    return {
      uses: [
        { ...use, when: isHidden, brings: ['area13'] },
        { ...use, when: () => !isHidden() },
      ],
    };
  }

  /** No hand shows how to shut it again. */
  override gestureOn(thing: Node) {
    const isOpen = [13, 133].some(door => thing.name === `doubleClick${door}` && this.named(`kai${door}`).active);
    return isOpen ? undefined : super.gestureOn(thing);
  }

  /** She knocks at the door, which sounds too good, and is out until somebody exposes it. */
  protected override async opening() {
    await this.speak('start');
    await this.glide('nv', { x: 232 });
    this.playLevelSound('knock');
    this.playAnimation('nv', 'qiao');
    await this.speak('start2');
    this.playAnimation('nv', 'animation');
    await this.speak('start3');
    this.at('before_14').active = false;
    this.at('kaimen').active = true;
    await this.goOut('nv', DOOR);
    this.at('kaimen').active = false;
    this.at('before_14').active = true;
    this.show('cards');
  }

  /** It breaks the heart, but she goes on until the end. */
  protected override get trapsLose() {
    return false;
  }

  /** Nothing comes of a wrong one, and the card can be used again. */
  protected override using({ id }: Use<Name>, card: Node) {
    if (id !== undefined && this.isTrap(id)) this.putBack(card.name as Name);
  }

  protected override async takeStep(id: number) {
    if (id === 8) this.show('men8');
    if (id === 10) this.hide('hole', 'glimmer');
    if (id === 11) this.show('LSlide12');
    if (id === 12) this.hide('wan');
    if (id === 13) this.hide('area13');
    if (id === 14) {
      this.at('nv').x = BESIDE_TABLE;
      this.comeIn('nv', DOOR);
    }
    await super.takeStep(id);
    this.after(NOTICE_SECONDS, () => this.noticed.add(id));
  }
}
