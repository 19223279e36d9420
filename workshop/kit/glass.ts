// A magnifying glass to look through: whatever lies under it is seen in its lens.

import { dot, oval, rect } from '../../art/draw.ts';
import { drawing } from '../../art/index.ts';
import { ring, turned } from '../../art/things/forms.ts';

const RIM = 18;

/** The middle of the lens is the drawing's foot: `stands: [x, y]` puts it there. */
export const magnifyingGlass = (diameter: number) => {
  const r = diameter / 2;
  return drawing(
    () =>
      turned(-45, rect(-14, r + RIM, 28, r * 1.1, '#6b48a8', 14)) +
      dot(0, 0, r, '#dff4ff', 'opacity=".14"') +
      ring(0, 0, r + RIM / 2 - 1, '#4a3558', RIM) +
      turned(-40, oval(0, -r * 0.78, r * 0.3, r * 0.07, '#ffffff', 'opacity=".8"')),
  );
};
