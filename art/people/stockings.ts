// Stockings so thin that one sees through them.

import { group, pair, rect, shape } from '../draw.ts';
import { type Drawing, drawing } from '../things/drawing.ts';

export const sheerStockings = (color: string, opacity: number): Drawing =>
  drawing(() =>
    pair(s =>
      group(
        `translate(${s * 32} 0)`,
        shape('-17,-130,0 17,-130,0 12,-40 34,-14,0.6 26,0,0.4 -14,0,0.4 -12,-40', color, `fill-opacity="${opacity}"`),
        rect(-18, -134, 36, 18, color, 4),
      ),
    ),
  );
