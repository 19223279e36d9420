/*
 * Runs the contest level: a table of boxes says what each piece does, and curtains cover each
 * change of sleeper. The opening and the scene change move curtains and lift doors through one
 * helper. The chapter number picks both the sleeper and the text of the name dialog, so it has to
 * be current once the change has run.
 */
import { Label } from '../../../engine/label.ts';
import { ErrandLevelBase } from './ErrandLevelBase.ts';
import type scene from './Level-27202.scene.ts';

const CLOSED = 198;
const OPEN = 575;
/** Whoever lies there, and the sign with his name. */
const toHim = ['areaRole', 'mingpai'] as const;
/** Their names, on the sign beside the bed. */
const NAMES = ['', '一号小明\n昨天睡到中午才起', '二号老李\n做梦都在开会', '三号王奶奶\n从不承认自己困'] as const;

/** The curtain closes, and somebody else has the bed. */
export default class Level27202 extends ErrandLevelBase<typeof scene> {
  /**
   * A drop on the sign gives the same id as a drop on the sleeper. The quilt may also land on
   * LSlide303, because that area overlaps areaRole. longClick302 tells a hold, which is step 11,
   * from a tap, which opens the rules.
   */
  protected override readonly boxes = {
    click101: { id: 1 },
    move102: { id: 2, onto: 'move103', brings: ['move1033'] },
    move1033: { id: 3, onto: 'areaRole' },
    move201: { uses: toHim.map(onto => ({ id: 5, onto, brings: ['move2011'] as const })) },
    longClick202: { hold: this.holdSeconds, brings: ['move202'] },
    move2011: { uses: [] }, // it may be brought to the wool
    move202: { id: 6, onto: 'move2011', hides: ['move2011'], brings: ['move203'] },
    move203: { uses: toHim.map(onto => ({ id: 7, onto })) },
    move301: {
      uses: [...toHim, 'LSlide303' as const].map(onto => ({ id: 10, onto })),
    },
    longClick302: {
      uses: [
        { id: 11, hold: this.holdSeconds, brings: ['huantai'] },
        { stays: true, brings: ['clickRuleDialog'] },
      ],
    },
    huantai: { id: 21, hold: this.holdSeconds },
    mingpai: { stays: true, brings: ['clickNameDialog'] },
    clickNameDialog: { does: () => {} },
    clickRuleDialog: { does: () => {} },
    LSlide303: { id: 12, swipe: 'left' },
  } as const;

  protected override async opening() {
    await this.speak('start');
    // The lift is taken away behind its closed doors, and the curtains are still closed when these
    // part.
    await this.#draw(CLOSED, 'men');
    this.hide('dianti');
    await this.#draw(OPEN, 'men');
    await this.#draw(OPEN);
    await this.speak('start2');
  }

  /** The curtains, or the doors of the lift. */
  async #draw(to: number, what: 'lian' | 'men' = 'lian') {
    // Not awaited, so both halves move at once; with equal durations the wait for the right one
    // covers both.
    this.glide(`${what}L`, { x: -to }, 0.4);
    await this.glide(`${what}R`, { x: to }, 0.4);
  }

  protected override async changeScene(change: () => void) {
    await this.#draw(CLOSED);
    change();
    this.named('clickNameDialog').child('text')!.get(Label)!.text = NAMES[this.chapter]!;
    // All three sleepers go, whoever was there, before this chapter's one comes. The night stage
    // after_1 goes too, so the next chapter starts lit.
    this.hide('clickNameDialog', 'clickRuleDialog', 'ren1', 'ren2', 'ren3', 'after_1');
    this.show(`ren${this.chapter as 1 | 2 | 3}`);
    await this.wait(0.3);
    await this.#draw(OPEN);
  }
}
