import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import { type Box, usesOf } from '../../stagecraft/BoxLevel.ts';
import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-28046.scene.ts';

const BUT_ONE = 11;
const READ_SECONDS = 2;

const PLACES = { moveNan1: 'nan1', moveNan2: 'nan2', moveNv1: 'nv1', moveNv2: 'nv2' } as const;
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

  protected override mended(fault: string) {
    if (!(fault in PLACES)) return;
    const who = PLACES[fault as keyof typeof PLACES];
    this.standing.push(who);
    this.move(who, { x: this.at(`area${fault.slice(4) as 'Nv1'}`).x, y: this.at(who).y });
  }

  /** Everybody wants the better half. */
  protected override async develop() {
    await this.wait(1.5);
    for (const who of ['nan1', 'nv1', 'nv2', 'nan2'] as const) this.playAnimation(who, 'pulls');
  }
}
