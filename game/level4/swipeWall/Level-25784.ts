/*
 * Runs a level of dragged money with one way to win and two ways to lose. A single table ties each
 * thing to where it may be dropped and what follows, and money that can go to several places gets
 * the whole list of alternatives. On the winning branch a left and a right story are played side
 * by side, driven by numbered steps that are looked up in completed. On the losing branches the
 * receivers are noted in pleased instead, and the scene moves on once both have had a share. Those
 * branches end in a loss by themselves, while the winning one ends in winAnim.
 */
import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type { LineName, NodeName } from '../../common/scene.ts';
import { GestureStoryLevelBase } from '../../level/gestureStep/GestureStoryLevelBase.ts';
import type scene from './Level-25784.scene.ts';

type Name = NodeName<typeof scene>;
type LineOf = LineName<typeof scene>;

/** Where money lies, all of it to be carried. */
const PURSES = ['left', 'right', 'map4Money', 'map5Money', 'map8Money'] as const;
/**
 * The x to which an earner leaves. It lies left of the -290 where ba2 stops, so he can glide in
 * again from there for his second payday.
 */
const OUT_OF_SIGHT = -600;

/**
 * She is asked to give way. Both answers that she is offered lead through twenty years to a loss; the third one lies in a drawer,
 * and with it two families go on side by side, each with its own money.
 */
export default class Level25784 extends GestureStoryLevelBase<typeof scene> {
  /** People who have had their share in a family that stays together. */
  readonly pleased = new Set<Name>();
  /**
   * The change to left3, set by the last left step. Until then it is undefined, and awaiting
   * undefined simply passes on.
   */
  #left3: Promise<void> | undefined;

  /**
   * Private methods exist before field initialisers run, so the lists can be built here. Their
   * callbacks read pleased and completed only when something is dropped. Notes of one group get
   * the same list, so moveQian1 may pay for step 2, 3 or 4 just as moveQian2 may.
   */
  protected override readonly boxes = {
    click101: { brings: ['gui2', 'zhi', 'moveBi'], hides: ['gui1'], sound: 'chouti' },
    moveBi: { onto: 'zhi', brings: ['move101'], hides: ['zhi'], sound: 'xie', says: 'qian' },
    move101: { onto: 'area101', id: 1, does: () => this.#map1To2() },
    click102: { does: () => this.#giveIn('map4', () => this.#payday('ba4', '1501', 'moveQian41', 'moveQian42')) },
    click103: { does: () => this.#giveIn('map7', () => this.#map7To8()) },

    moveQian1: this.#left1(),
    moveQian2: this.#left1(),
    moveQian3: this.#left1(),
    moveQian4: this.#left2(),
    moveQian5: this.#left2(),
    moveQian6: this.#left2(),

    moveQian8: this.#right(),
    moveQian9: this.#right(),
    moveQian10: this.#right(),
    moveQian11: this.#right(),
    moveQian12: this.#right(),
    moveQian13: this.#right(),
    USlide14: { after: [13], brings: ['move14'], sound: 'zhi', says: 'kou' },
    move14: { onto: 'ma', id: 14 },

    moveQian41: this.#shares('di4', 'po4', () => this.#map4To5()),
    moveQian42: this.#shares('di4', 'po4', () => this.#map4To5()),
    moveQian51: this.#shares('di5', 'po5', () => this.#askBack('map5', 'map6', 'ba6', ['2201', '2202'])),
    moveQian52: this.#shares('di5', 'po5', () => this.#askBack('map5', 'map6', 'ba6', ['2201', '2202'])),
    moveQian81: this.#shares('di8', 'po8', () => this.#askBack('map8', 'map9', 'ba9', ['2801', '2802'])),
    moveQian82: this.#shares('di8', 'po8', () => this.#askBack('map8', 'map9', 'ba9', ['2801', '2802'])),
  } as const;

  protected override initAllEvent(): void {
    super.initAllEvent();
    // Without as const, 'right1' would widen to string and the list would lose its node names.
    for (const thing of [...PURSES, 'right1' as const].flatMap(group => this.at(group).children)) {
      this.addBox(thing);
    }
  }

  protected override async startGame(): Promise<void> {
    await this.speak('start', 'start2');
    // The two answers appear only after the opening lines, and touches are awaited last of all.
    this.show('click102', 'click103');
    this.state = 'waitTouch';
  }

  // ---- money -------------------------------------------------------------------------------------

  #bringOut(name: Name): void {
    const money: Node = this.at(name);
    // Made active and small before the tween, so the money visibly grows from 0.2 to 1.
    Object.assign(money, { active: true, scale: 0.2 });
    tween(money).to(0.3, { scale: 1 }, 'backOut').start();
  }

  /** He comes in, lays his wages down, and goes to earn more. */
  async #payday(who: Name, line: LineOf, ...money: Name[]): Promise<void> {
    this.tell(line);
    await this.glide(who, { x: who === 'ba2' ? -290 : -30 }, 0.5);
    this.playLevelSound('qian');
    for (const one of money) this.#bringOut(one);
    await this.wait(1);
    // Not awaited: the payday is over for its caller while he is still on his way out.
    this.glide(who, { x: OUT_OF_SIGHT }, 0.5);
  }

  /**
   * Three bills without an order among them. Each one paid calls #left1To2, which does nothing
   * until the last is in.
   */
  #left1() {
    const next = { sound: 'qian', afterwards: () => this.#left1To2() } as const;
    return [
      { onto: 'ying', id: 2, ...next },
      { onto: 'po2', id: 3, ...next },
      { onto: 'cai', id: 4, ...next },
    ] as const;
  }
  /**
   * All three drops land on di, whose picture goes from di1 to di2 to di3 and then gives way to
   * dage. The payday lays out moveQian4 only; steps 5 and 6 bring out the next note, and step 7
   * changes the scene.
   */
  #left2() {
    const next = { onto: 'di', sound: 'qian' } as const;
    return [
      { id: 5, hides: ['di1'], brings: ['di2'], afterwards: () => this.#bringOut('moveQian5'), ...next },
      { id: 6, hides: ['di2'], brings: ['di3'], afterwards: () => this.#bringOut('moveQian6'), ...next },
      { id: 7, hides: ['di3'], brings: ['dage'], afterwards: () => this.#left2To3(), ...next },
    ] as const;
  }
  /**
   * Each paid step brings out the next note, up to moveQian13. Two steps share ma, so step 13
   * waits for 12, which keeps the first note dropped there to step 8. Step 12 waits for 11 in the
   * same way, so fang cannot be paid early.
   */
  #right() {
    const then = (money: Name) => ({ sound: 'qian', afterwards: () => this.#bringOut(money) }) as const;
    return [
      { onto: 'ma', id: 8, hides: ['ma1'], brings: ['ma2', 'hai'], ...then('moveQian9') },
      { onto: 'hai', id: 9, hides: ['hai1'], brings: ['hai2'], ...then('moveQian10') },
      { onto: 'hai', id: 10, hides: ['hai2'], brings: ['hai3'], ...then('moveQian11') },
      { onto: 'hai', id: 11, hides: ['hai3'], brings: ['hai4'], ...then('moveQian12') },
      { onto: 'fang', id: 12, after: [11], hides: ['po12'], ...then('moveQian13') },
      { onto: 'ma', id: 13, after: [12], hides: ['ma2'], brings: ['ma3', 'USlide14'], sound: 'qian' },
    ] as const;
  }

  /** One for the little one, one for his mother. */
  #shares<B extends Name & LineOf, M extends Name & LineOf>(brother: B, mother: M, next: () => Promise<void>) {
    // Both notes of a pair get both receivers, and when refuses a second share. With moveQian41 on
    // di4, pleased holds di4 and nothing follows; moveQian42 is then taken by po4 alone, and next
    // runs. Receivers are named differently on each map, so the set need not be emptied in
    // between.
    const share = <N extends Name & LineOf>(who: N) =>
      ({
        onto: who,
        when: () => !this.pleased.has(who),
        sound: 'qian',
        does: () => void this.pleased.add(who),
        says: who,
        afterwards: async () => {
          if (this.pleased.has(brother) && this.pleased.has(mother)) await next();
        },
      }) as const;
    return [share(brother), share(mother)] as const;
  }

  // ---- two families ------------------------------------------------------------------------------

  async #map1To2(): Promise<void> {
    // Taken away first, so that neither losing answer can be picked while this branch is under
    // way.
    this.hide('click102', 'click103');
    await this.speak('rang');
    await this.cut('map1', 'map2');
    // Comes before the awaited payday, so the right side has its first note without waiting for
    // the left.
    this.#bringOut('moveQian8');
    await this.#payday('ba2', '201', 'moveQian1', 'moveQian2', 'moveQian3');
  }

  /** The years go by on the left alone. */
  #leftScene(from: Name, to: Name): Promise<void> {
    const change = () => {
      this.hide(from);
      this.show(to);
    };
    return this.showTransition(change, 0, 0.3, this.at('leftCutscene'));
  }
  #left1To2(): void {
    // With steps 2 and 4 done but 3 open, this returns. Only the full set changes the scene and
    // starts the second payday.
    if ([2, 3, 4].some(step => !this.completed.has(step))) return;
    this.#leftScene('left1', 'left2').then(() => this.#payday('ba2', '501', 'moveQian4'));
  }
  #left2To3(): void {
    this.#left3 = this.#leftScene('left2', 'left3');
  }

  /** Both have come to their end, in whichever order. */
  protected override async winAnim(): Promise<void> {
    // If the left side finishes last, its change of scene may still be running, and the ending
    // must not start in the middle of it.
    await this.#left3;
    await this.speak('1401');
    await this.glide('ba3', { x: -230 });
    await this.speak('1402');
    this.playLevelSound('kick');
    this.playAnimation('laoda', 'ti', false);
    // He turns a little more than once, 400 degrees, while flying off. The wait keeps the cut from
    // coming before he has landed.
    await tween(this.at('ba3')).to(0.6, { x: -520, y: 300, angle: 400 }).start().done();
    await this.cut('map2', 'map3');
    this.glide('ba1301', { x: -260 });
    await this.speak('1403', '1404');
    this.suc(0);
  }

  // ---- one family --------------------------------------------------------------------------------

  /** The play goes on, and is lost. */
  async #giveIn(map: 'map4' | 'map7', then: () => Promise<void>): Promise<void> {
    this.wrong(1);
    await this.cut('map1', map);
    // Runs after the cut, so that what follows plays on the new map and not on the one being left.
    await then();
  }
  async #map4To5(): Promise<void> {
    await this.cut('map4', 'map5');
    await this.#payday('ba5', '1801', 'moveQian51', 'moveQian52');
  }
  async #map7To8(): Promise<void> {
    await this.speak('22');
    await this.cut('map7', 'map8');
    await this.#payday('ba8', '2301', 'moveQian81', 'moveQian82');
  }
  /** Twenty years later he asks his brother for something. */
  async #askBack(from: Name, to: Name, who: Name, [plea, answer]: readonly [LineOf, LineOf]): Promise<void> {
    // The empty function only fills the third place, so that the caption, "twenty years later",
    // can be the fourth.
    await this.cut(from, to, () => {}, '二十年后');
    this.glide(who, { x: -190 });
    await this.speak(plea);
    // On map9 the mother moves in while the answer is spoken; on map6 the answer comes without
    // her.
    if (to === 'map9') this.glide('po9', { x: 270 });
    await this.speak(answer);
    await this.lose();
  }
}
