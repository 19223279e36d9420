import { distance } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { fisherYatesShuffle } from '../../common/LevelUtil.ts';
import type { NodeName } from '../../common/scene.ts';
import { showPicture } from '../../stagecraft/pictures.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import type { CardRow } from '../../stagecraft/TimedListLevelBase.ts';
import { type Handling, usesOf } from '../../stagecraft/uses.ts';
import type scene from './Level-29950.scene.ts';
import { idOf, ListPictureLevelBase } from './ListPictureLevelBase.ts';

const [FIRST_SECONDS, NEXT_SECONDS, COMES_SECONDS, LOOKS_SECONDS] = [0.8, 0.3, 0.3, 0.2] as const;
const FROM = -500;
/** Carried so far, he need not be heard any more. */
const AWAY = 100;
/** Sent away, he cries so long. */
const CRIES_SECONDS = 1;
const SIZE = 92;

/** They come forward one at a time, and each says what he has done for the dog. What he says stays until he is led away. */
export default class Level29950 extends ListPictureLevelBase<typeof scene> {
  protected override readonly stays = false;
  protected queue: CardRow[] = [];
  /** Where they stand, from left to right. */
  protected places: readonly number[] = [];
  /** The one who has come forward, and whether he has spoken. */
  protected now: Node | undefined;
  protected hasSpoken = false;

  protected override initUI(): void {
    super.initUI();
    this.queue = fisherYatesShuffle([...this.rows]);
    this.setTips(this.queue);
    this.places = this.named('queue').children.map(({ x }) => x);
    this.#moveUp(0);
    this.after(FIRST_SECONDS, () => this.#present());
  }

  /** The first one to wait stands first. */
  #moveUp(seconds: number = COMES_SECONDS): void {
    for (const [i, { id }] of this.queue.entries())
      tween(this.named(`queue${id}`))
        .to(seconds, { x: this.places[i]! }, 'quadOut')
        .start();
  }

  async #present(): Promise<void> {
    const row = this.queue.shift();
    if (!row) return;
    this.setShown(`queue${row.id}`, false);
    this.#moveUp();
    const person = (this.now = this.named(`item${row.id}`));
    const { x } = person;
    Object.assign(person, { active: true, x: FROM });
    if (this.state === 'waitTouch') this.state = 'checkWin'; // nobody takes him on his way
    await tween(person).to(COMES_SECONDS, { x }, 'quadOut').start().done();
    await this.wait(LOOKS_SECONDS);
    if (this.state === 'checkWin') this.state = 'waitTouch';
    this.tell(`come_${row.id}`);
    this.hasSpoken = true;
  }

  override isQuestion(line: string): boolean {
    return line.startsWith('come_') || super.isQuestion(line);
  }

  override lateUpdate(seconds: number): void {
    super.lateUpdate(seconds);
    if (!this.now?.valid || !this.hasSpoken) return;
    const { active, opacity } = this.named('dog');
    const isAnswering = active && opacity > 0;
    this.setShown('person', this.awayFromHome(this.now) < AWAY && !isAnswering);
  }

  /** In a free place of another row he shakes his head, and it costs a heart. Anywhere else he only goes back. */
  protected override back(person: Node): void {
    const isUnder = (slot: Node) =>
      distance(this.named(`place${idOf(slot)}`).worldPosition, person.worldPosition) < this.near;
    const place = this.slots.find(slot => !slot.active && isUnder(slot));
    super.back(person);
    if (!place) return;
    this.refuse(person, person.worldPosition);
    this.#look(person, 'wrong');
    this.after(CRIES_SECONDS, () => person.valid && this.#look(person, 'queue'));
    this.missed();
  }

  /** "wrong3" is the face of number 3 in a wrong row. A vacuum cleaner has none. */
  #look(person: Node, name: 'right' | 'wrong' | 'queue') {
    const face = this.dict.get(`${name}${person.name.replace(/\D+/, '')}`);
    if (face) showPicture(person, face, SIZE, SIZE);
  }

  /** Anywhere in his own row he goes to the next free place. */
  protected override boxOf(thing: Node): Handling<NodeName<typeof scene>> {
    const [box, row] = [super.boxOf(thing), this.pieceOf(thing)];
    if (!row) return box;
    const onto = `row${Math.ceil(row.id / 3)}` as NodeName<typeof scene>;
    const when = () => isAt(thing.worldPosition, this.named(onto)); // his name may hang down into the next row
    return { ...box, uses: [...usesOf(box), { id: row.id, onto, when }] };
  }
  protected override fill(slot: Node, row: CardRow): void {
    this.now = undefined;
    this.hasSpoken = false;
    this.setShown('person', false);
    this.#look(this.named(`slot${row.id}`), 'right');
    super.fill(slot, row);
    this.after(NEXT_SECONDS, () => this.#present());
  }
}
