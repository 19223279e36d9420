import { PUSH } from '../../stagecraft/gestures.ts';
import { GestureStoryLevelBase } from './GestureStoryLevelBase.ts';
import type scene from './Level-25469.scene.ts';

/** Which of the three she wants, round by round. */
const RIGHT = [1, 1, 3, 2, 3, 3] as const;
const LAST = RIGHT.length;
/** Pulled up to her, a card counts like one that is tapped. */
const GIVEN = { swipe: 'up', beyond: PUSH } as const;
/** Where she holds her phone in the end. */
const AT_HER_CHEST = { x: -128, y: -135 } as const;

type Round = 1 | 2 | 3 | 4 | 5 | 6;
type Card = `click${Round}${1 | 2 | 3}`;

/** The third wrong pick is one too many. */
export default class Level25469 extends GestureStoryLevelBase<typeof scene> {
  /** Over her head. */
  clouds = 0;

  protected override readonly boxes = {
    ...this.#picks(),
    DSlide7: {
      id: 7,
      after: RIGHT.map((_, i) => i + 1),
      hides: ['yun1', 'yun2'],
      brings: ['qingdan'],
      sound: 'e3',
      afterwards: () => this.hide('qingdan'),
    },
  } as const;

  #picks() {
    const cards = RIGHT.flatMap((right, i) =>
      ([1, 2, 3] as const).map(item => {
        const picks = this.clickItem((i + 1) as Round, item === right);
        return [`click${i + 1}${item}`, [...picks, ...picks.map(pick => ({ ...pick, ...GIVEN }))]] as const;
      }),
    );
    return Object.fromEntries(cards) as Record<Card, (typeof cards)[number][1]>;
  }

  protected clickItem(round: Round, isRight: boolean) {
    if (isRight) {
      const next = round < LAST ? [`round${(round + 1) as Round}` as const] : [];
      const afterwards = () => {
        this.show(...next);
        if (round === LAST) this.at('DSlide7').position = AT_HER_CHEST;
      };
      return [{ id: round, sound: 'e1', hides: [`round${round}` as const], afterwards }] as const;
    }
    return [
      { when: () => this.clouds === 0, says: 'cross1', brings: ['yun1'], sound: 'e2', does: () => void this.clouds++ },
      { when: () => this.clouds === 1, says: 'cross2', brings: ['yun2'], sound: 'e2', does: () => void this.clouds++ },
      { id: 8, sound: 'e2', hides: [`round${round}` as const], afterwards: () => this.hide('yun1', 'yun2') },
    ] as const;
  }
}
