import type { Point } from '../../../engine/geometry.ts';
import type { Aside } from '../../common/scene.ts';
import type scene from './Level-29043.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

const SLIM = { lifu: ['thin_lifu'], tuzi: ['thin_tuzi', 'thin_tuzi_er'], xiaofu: ['thin_xiaofu'] } as const;

/** Money makes more of a brow pencil. Whatever she wears fits in the end. */
export default class Level29043 extends MakeOverLevelBase<typeof scene> {
  protected override readonly boxes = {
    qian: { onto: 'meibi', when: () => this.curStep === 5, brings: ['huazhuang'] },
  } as const;

  /** He doesn't look up from his phone: she answers for both. */
  protected override moveHead(aside: Aside, at: Point): void {
    super.moveHead(aside, at, this.named('nv'));
  }

  protected override dress(name: string): void {
    super.dress(name);
    if (name !== 'jiankang') return;
    this.change('nv', { shows: SLIM[this.myChoose[0] as keyof typeof SLIM] });
    if (this.myChoose.includes('heisi')) this.change('nv', { shows: ['thin_heisi', 'thin_jiao'] });
    if (this.myChoose.includes('jiaodai')) this.change('nv', { hides: ['jiaodai_2'], shows: ['thin_hong'] } as never);
    if (this.myChoose.includes('niezi')) this.change('nv', { shows: ['thin_tuimao'] });
  }
}
