// A magnifying glass to look through: whatever lies under it is seen in its lens.

import { dot, oval, rect } from '../../art/draw.ts';
import { drawing } from '../../art/index.ts';
import { ring, turned } from '../../art/things/forms.ts';
import { area, group, type Place, picture } from './scene.ts';

const RIM = 18;
/** The handle's length, as a share of the lens's radius, and how wide it is for a thumb. */
const [HANDLE, THUMB] = [1.1, 70];

/** The middle of the lens is the drawing's foot: `stands: [x, y]` puts it there. */
const magnifyingGlass = (diameter: number) => {
  const r = diameter / 2;
  return drawing(
    () =>
      turned(-45, rect(-14, r + RIM, 28, r * HANDLE, '#6b48a8', 14)) +
      dot(0, 0, r, '#dff4ff', 'opacity=".14"') +
      ring(0, 0, r + RIM / 2 - 1, '#4a3558', RIM) +
      turned(-40, oval(0, -r * 0.78, r * 0.3, r * 0.07, '#ffffff', 'opacity=".8"')),
  );
};

/** The same as a thing to carry, by its lens or by its handle. What lies under "viewNode" is seen as it really is. */
export const lookingGlass = (diameter: number, at: Place['at']) => {
  const [size, r] = [diameter + 40, diameter / 2];
  const along = (r + RIM + (r * HANDLE) / 2) * Math.SQRT1_2;
  return group(
    {
      targetNodeBox: area([size, size]),
      glassHandle: area([THUMB, r * HANDLE], { at: [along, -along], angle: 45 }),
      glassSp: picture(magnifyingGlass(diameter), { stands: [0, 0] }),
      viewNode: area([diameter, diameter]),
    },
    { at, size: [size, size], hidden: true },
  );
};
