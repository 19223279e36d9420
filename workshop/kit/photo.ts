// How a photo is taken: what the photographer sees, the flash, and what comes out of the camera.

import { group, line, path, rect } from '../../art/draw.ts';
import { drawing } from '../../art/index.ts';
import type { Item } from '../../game/common/scene.ts';
import type { Art } from './art.ts';
import { type Actor, drawActor, figureBox } from './figure.ts';
import { type Place, picture, type Thing, words } from './scene.ts';

const box = (width: number, height: number) => () => ({ x: 0, y: 0, width, height });

const corners = drawing(
  () =>
    ['0,90 0,0 90,0', '610,0 700,0 700,90', '0,630 0,720 90,720', '610,720 700,720 700,630']
      .map(corner => line(corner, '#ffffff', 12))
      .join('') + ['320,360 380,360', '350,330 350,390'].map(cross => line(cross, '#ffffff', 5)).join(''),
  box(700, 720),
);
export const viewfinder = (place: Place = {}): Thing => picture(corners, { hidden: true, ...place });

const light = drawing(() => rect(0, 0, 32, 32, '#ffffff'), box(32, 32));
/** Whitens all that any window shows. */
export const flash = (): Thing => picture(light, { size: [2400, 1800], hidden: true });

const paper = {
  ...drawing(() => path('M0 0H96V120H0ZM20 20V70H76V20Z', '#fffdf6', 'fill-rule="evenodd"'), box(96, 120)),
  insets: { left: 24, right: 24, top: 24, bottom: 54 },
};
/** The print: a white frame round the scene, with what somebody wrote below it. */
export const print = (caption: string, size: readonly [number, number], place: Place = {}): Thing<{ caption: Item }> =>
  picture(
    paper,
    { size, hidden: true, ...place },
    { caption: words(caption, { letters: 34 }, { at: [0, 26 - size[1] / 2], size: [size[0] - 60, 44] }) },
  );

/** How much of the people a photo shows, and the air above the tallest. Their feet are at `GROUND`. */
const [SEEN, HEAD_ROOM, GROUND] = [290, 44, 560];
/** So much is seen of whoever is small: he stands on something. */
const BUST = 195;

/** A photo of these people, from the waist up and side by side. */
export function photoOf(who: readonly Actor[], behind = '#a9dcf2'): Art {
  const step = who.length > 2 ? 150 : 175;
  const width = Math.max(280, who.length * step + 60);
  const top = GROUND - Math.max(...who.map(one => figureBox(one).height)) - HEAD_ROOM;
  const id = `photo${width}x${top}`;
  return drawing(() => {
    const people = who.map((one, i) => {
      const lift = Math.max(0, GROUND - figureBox(one).height - (top + SEEN - BUST));
      return group(`translate(${(i - (who.length - 1) / 2) * step} ${-lift})`, drawActor(one));
    });
    const view = `<clipPath id="${id}"><rect x="${-width / 2}" y="${top}" width="${width}" height="${SEEN}"/></clipPath>`;
    return group(
      'rotate(-4)',
      rect(-width / 2 - 26, top - 26, width + 52, SEEN + 104, '#d9d3dd', 6),
      rect(-width / 2 - 22, top - 24, width + 44, SEEN + 98, '#ffffff', 5),
      rect(-width / 2, top, width, SEEN, behind),
      `${view}<g clip-path="url(#${id})">${people.join('')}</g>`,
    );
  });
}
