import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import { ChangePlacesLevelBase } from '../eventScene/ChangePlacesLevelBase.ts';
import type scene from './Level-27300.scene.ts';

const RAIN = 9;
const SNOW = 10;

/** Everybody belongs above one of the names. One of them is thirsty, and one isn't cold enough for his. */
export default class Level27300 extends ChangePlacesLevelBase<typeof scene> {
  protected override readonly shuffles = 'inOneCycle';
  protected override readonly boxes = {
    LSlide3: { swipe: 'left', brings: ['area3', 'sky'] },
    hat: {
      uses: [{ onto: 'area3', brings: ['rainHat'], does: () => void this.playAnimation('laoshi', 'animation') }],
      lifted: () => void this.playAnimation('laoshi', 'guang'),
      putBack: () => void this.playAnimation('laoshi', 'animation'),
    },
    rainHat: { id: RAIN, onto: 'move3' },
    sky: { doubleTap: 'sky', brings: ['xue', 'snowflake'] },
    snowflake: { id: SNOW, onto: 'move6' },
  } as const;

  /** Their tips begin with where they belong, and end with the rain, or the snow. */
  protected override wayTo(step: TipId): WayTo | undefined {
    const way = super.wayTo(step);
    return way && (way.before ? { ...way, before: way.before - 1 } : { ...way, done: 0 });
  }
}
