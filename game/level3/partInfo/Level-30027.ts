/*
 * Pairs the eight children with the one place where each is useful, and has the mother walk on
 * before the inherited ending runs.
 */
import type scene from './Level-30027.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

/** What a child holds tells what it would be good at. */
export default class Level30027 extends PartInfoLevelBase<typeof scene> {
  /**
   * Equals the number of boxes below, whose ids run from 1 to 8; change both together.
   */
  protected readonly partInfo = 8;
  protected override readonly boxes = {
    huabi: { id: 1, onto: 'ban' },
    laba: { id: 2, onto: 'che' },
    jiandao: { id: 3, onto: 'tree' },
    chanzi: { id: 4, onto: 'pai' },
    wenhao: { id: 5, onto: 'zei' },
    luosidao: { id: 6, onto: 'jiuche' },
    huaban: { id: 7, onto: 'baoguo' },
    binggan: { id: 8, onto: 'tan' },
  } as const;

  protected override async winAnim(): Promise<void> {
    // She is hidden in the scene and speaks the first line of the ending, so she has to be there
    // before it starts.
    await this.comesIn('muqin');
    await super.winAnim();
  }
}
