// Ground for three rows of benches in the park, up to the last one.

import { shape } from '../../../art/draw.ts';
import { drawing } from '../../../art/index.ts';
import { picture } from '../../../workshop/kit/index.ts';

const grass = (colour: string) =>
  picture(
    drawing(
      () => shape('0,60 190,20 380,50 570,14 760,56,0 760,610,0 0,610,0', colour),
      () => ({ x: 0, y: 0, width: 760, height: 610 }),
    ),
    { at: [0, -42] },
  );
export const lawn = grass('#add5a2');
export const eveningLawn = grass('#b6c48f');
