import type { Node } from '../../../engine/node.ts';
import type scene from './Level-30614.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Between all the monsters there is one man. */
const HUMAN = 3;

/** Each hides one thing, and has nothing against showing all others. */
export default class Level30614 extends ReplyDuelLevel<typeof scene> {
  /** The boss has more important things to do, until it's over. */
  protected override async showPrologue() {
    await super.showPrologue();
    await this.glide('ban', { x: -560 }, 0.6);
  }

  /** He may go in, no matter what he is asked for. */
  protected override isRightReply(index: number) {
    return this.curStep === HUMAN || super.isRightReply(index);
  }
  protected override chooseRight(index: number) {
    if (this.curStep === HUMAN) this.playAnimation('an', 'while_wrong'); // there is nothing to spray
    return super.chooseRight(index);
  }
  protected override nextOf(name: string) {
    if (name === 'wrong') return ''; // it was said before the answer
    return super.nextOf(name === 'right' && this.curStep === HUMAN ? 'wrong' : name);
  }
  /** The guard lets somebody in, and then hears what he thinks of it. */
  protected override tell(...lines: string[]) {
    const [reply = '', answer] = lines;
    if (reply.endsWith('04')) return super.tell(reply, 'right'); // a deed gives a monster away as a reply does
    const isLetIn = answer && reply in this.table.options && !this.isRightReply(Number(reply.at(-1)) - 1);
    return super.tell(...(isLetIn ? [reply, 'wrong', answer] : lines));
  }
  protected override async visitorLeaves(visitor: Node) {
    if (visitor === this.visitorFor(HUMAN)) this.isRight = false;
    await super.visitorLeaves(visitor);
  }

  protected override async winAnim() {
    await this.#bossComes(140);
    await super.winAnim();
  }
  protected override async loseAnim() {
    await this.#bossComes(250);
    await super.loseAnim();
  }
  /** Then the last visitor has gone. */
  async #bossComes(x: number) {
    if (this.visitor) await this.visitorLeaves(this.visitor);
    await this.glide('ban', { x, y: -465 }, 0.6);
  }
}
