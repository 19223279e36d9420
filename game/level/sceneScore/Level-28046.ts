import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import { type Box, usesOf } from '../../stagecraft/BoxLevel.ts';
import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-28046.scene.ts';

const BUT_ONE = 11;
const READ_SECONDS = 2;

const PLACES = { moveNan1: 'nan1', moveNan2: 'nan2', moveNv1: 'nv1', moveNv2: 'nv2' } as const;
const PEOPLE = Object.values(PLACES);
/** As far from the middle of the place as somebody may be put down. */
const REACH = 90;

export default class Level28046 extends GroupPhotoLevelBase<typeof scene> {
  /** Who is where he belongs. */
  protected readonly standing: string[] = [];

  protected override fix(id: number) {
    super.fix(id);
    if (this.completed.size === BUT_ONE) this.#wonder();
  }

  /** There is one thing left that nobody wears or holds. */
  async #wonder(): Promise<void> {
    this.hide('daoju');
    await this.wait(READ_SECONDS);
    if (this.state !== 'over') await this.tell('mixed');
  }

  /** Only with the last of the four the photo is right. */
  protected override boxOf(node: Node): Box<NodeName<typeof scene>> {
    const box = super.boxOf(node);
    if (!(node.name in PLACES)) return box;
    const isLast = this.standing.length === 3;
    const { id, ...use } = usesOf(box)[0]!;
    const { lifted, putBack } = box;
    return { ...use, lifted, putBack, within: REACH, ...(isLast && { id }) } as Box<NodeName<typeof scene>>;
  }

  /** Whoever stood there goes where the other one came from. */
  protected override mended(fault: string) {
    if (!(fault in PLACES)) return;
    const who = PLACES[fault as keyof typeof PLACES];
    this.standing.push(who);
    const { x: from, y } = this.at(who);
    const { x } = this.at(`area${fault.slice(4) as 'Nv1'}`);
    const isInTheWay = (one: (typeof PEOPLE)[number]) =>
      !this.standing.includes(one) && Math.abs(this.at(one).x - x) < REACH;
    const other = PEOPLE.find(isInTheWay);
    this.move(who, { x, y });
    if (other) this.move(other, { x: from, y });
  }

  /** Who wants to change places too early hears what comes first. */
  override refuse(thing: Node | undefined, at: Point) {
    const isPerson = Object.entries(PLACES)
      .flat()
      .includes(thing?.name ?? '');
    if (isPerson && this.completed.size < BUT_ONE) this.remark('not_12');
    else super.refuse(thing, at);
  }

  /** Everybody wants the better half. */
  protected override async develop() {
    this.hide('di');
    await this.wait(1.5);
    for (const who of PEOPLE) this.playAnimation(who, 'pulls');
  }
}
