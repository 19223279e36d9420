import type { Node } from '../../../engine/node.ts';
import { NodeAnimation } from '../../common/component/NodeAnimation.ts';
import type scene from './Level-27559.scene.ts';
import { type Seat, SeatedPairJudgeLevelBase } from './SeatedPairJudgeLevelBase.ts';

const BROADCAST = 1;
const NEWSPAPER = 7;
const HONEST: Seat = 2;
const ARM = 392;
const HAND_SECONDS = 0.3;
const BAG_SECONDS = 0.5;
const MASK_SECONDS = 0.2;

type Arms = 'hand1' | 'hand2';

/** Lunch is for whoever asks the questions: everybody likes noodles, but only a cat likes the bag. */
export default class Level27559 extends SeatedPairJudgeLevelBase<typeof scene> {
  protected override readonly boxes = {
    broadcastNode: { id: BROADCAST, hold: 1, does: () => void this.playLevelSound('door') },
    computerBox: { swipe: 'up', does: () => this.show('propBox_5') },
    drawerBox: { swipe: 'down', does: () => this.show('drawer', 'propBox_9') },
    propBox_10: { uses: [this.#lunch(1), this.#lunch(2), { id: 10, onto: 'mainNode', beyond: 10 }] },
    hand1Box: this.#shake('hand2Box'),
    hand2Box: this.#shake('hand1Box'),
  } as const;

  #lunch(hand: 1 | 2) {
    return { onto: `handNode${hand}`, does: () => this.#eat(hand) } as const;
  }

  /** The noodles stay in the paw, the bag flies back to where they came from. */
  async #eat(hand: 1 | 2): Promise<void> {
    const bag = this.at('propBox_6');
    const home = bag.position;
    for (const arm of this.at('hand1').children) arm.get(NodeAnimation)!.enabled = false;
    this.show(`noodle${hand}`, 'propBox_6');
    bag.position = this.at(`handNode${hand}`).position;
    await this.glide('propBox_6', home, BAG_SECONDS);
    this.speak('fed');
  }

  #shake(other: 'hand1Box' | 'hand2Box') {
    const does = () => {
      this.hide(other);
      return this.#changeHands('hand1', 'hand2');
    };
    return { id: 8, swipe: 'up', does } as const;
  }

  async #changeHands(from: Arms, to: Arms): Promise<void> {
    await this.glide(from, { y: this.at(from).y - ARM }, HAND_SECONDS);
    this.hide(from);
    this.show(to);
    await this.glide(to, { y: this.at(to).y + ARM }, HAND_SECONDS);
  }

  /** The news has to sink in first. */
  protected override async answer(id: number, seat: Seat): Promise<void> {
    if (id !== BROADCAST) return super.answer(id, seat);
    await this.speakIn(this.bubbleOf(seat), `${id}_${seat}`);
    this.react(id, seat);
  }

  protected override react(id: number, seat: Seat): void {
    super.react(id, seat);
    if (id === NEWSPAPER && seat === HONEST) this.playLevelSound('bark');
  }

  protected override chooseAnim(seat: Seat): Promise<void> {
    if (this.at('hand2').active) this.#changeHands('hand2', 'hand1');
    return super.chooseAnim(seat);
  }

  protected async winAnim() {
    await this.#unmask();
    await this.speak('win');
    this.playAnimation('chief', 'calls');
    await this.speak('win2', 'win3');
    this.suc();
  }

  protected async loseAnim() {
    const innocent = (await this.#unmask())!;
    Object.assign(this.at('jail'), { x: innocent.x, y: innocent.y + innocent.height / 2 });
    await this.speak('innocent');
    this.playAnimation('chief', 'sorry');
    await this.speak('lose');
  }

  /** One face after the other comes off. Answers with the first cell that has a real dog in it. */
  async #unmask(): Promise<Node | undefined> {
    const cells = this.at('cells').children;
    const isDog = this.named('itemRoot').children.map(mark => mark.child('innocent')!.active);
    await this.changeScene(() => {
      this.show('endNode');
      for (const [i, cell] of cells.entries()) {
        cell.child('cat')!.active = !isDog[i];
        cell.child('dog')!.active = isDog[i]!;
      }
    });
    await this.speak('faces');
    for (const cell of cells) {
      cell.child('face')!.active = false;
      this.playLevelSound('pop');
      await this.wait(MASK_SECONDS);
    }
    return cells[isDog.indexOf(true)];
  }
}
