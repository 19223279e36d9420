import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import { type Handling, usesOf } from '../../stagecraft/uses.ts';
import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-26239.scene.ts';

const MOVED_UP = { xl: -275, xn: -145, bn: -10, ap: 120 } as const;

export default class Level26239 extends GroupPhotoLevelBase<typeof scene> {
  /** The chicken also goes when the finger doesn't rest on it, and no sooner. */
  protected override boxOf(node: Node): Handling<NodeName<typeof scene>> {
    const box = super.boxOf(node);
    if (node.name !== 'xl_belly') return box;
    const { hold, ...held } = usesOf(box)[0]!;
    const later = async () => {
      await this.wait(hold!);
      held.does!();
    };
    return {
      uses: [
        { ...held, hold: hold! },
        { ...held, tap: 10, does: later },
      ],
    };
  }

  /** The bride goes to the groom, who gives her his hand, and the others make room. */
  protected override mended(fault: string) {
    if (fault !== 'xn_move') return;
    const [second, third, last] = (['bn', 'ap', 'xn'] as const).map(who => this.at(who).position);
    this.move('xn', second!);
    this.move('bn', third!);
    this.move('ap', last!);
    this.playAnimation('xl', 'wan', false);
  }

  /** Somebody has looked for her in every hall. The others move up for him. */
  protected override async develop() {
    await this.wait(0.4);
    this.show('xl2');
    for (const [who, x] of Object.entries(MOVED_UP)) this.glide(who as keyof typeof MOVED_UP, { x }, 0.6);
    await this.glide('xl2', { x: 265 }, 0.6);
    this.playAnimation('xl2', 'dao');
    this.playAnimation('xl', 'jing');
    this.playAnimation('xn', 'xiao');
  }
}
