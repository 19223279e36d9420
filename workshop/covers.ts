// The covers of the stories, by chapter: where each plays and who it is about. And the cards that its sections stand on.

import { group } from '../art/draw.ts';
import {
  type BackdropName,
  backdrop,
  boxOf,
  COVERED,
  type Drawing,
  drawCharacter,
  drawing,
  drawUi,
  type PaletteName,
  person,
  type RoleName,
  toPng,
  UI,
  type ViewBox,
} from '../art/index.ts';

const CARD = [694, 304] as const;
const BANNER: ViewBox = { x: 0, y: 0, width: 666, height: 176 };
/** How much of the backdrop a banner shows. */
const SEEN = { width: 560, height: 148 };
/** How large somebody is on it, and how far his hair is from its upper edge. */
const [HERO, ABOVE] = [0.72, 6];

type Mood = NonNullable<NonNullable<Parameters<typeof person>[1]>['mood']>;
interface Cover {
  readonly card: string;
  readonly place: readonly [BackdropName, PaletteName, x: number, y: number];
  readonly hero: readonly [RoleName, Mood];
}
const COVERS: readonly Cover[] = [
  { card: '#ffd3e4', place: ['wedding', 'day', 190, 540], hero: ['bride', 'love'] },
  { card: '#cfe3fb', place: ['hauntedHouse', 'creepy', 60, 520], hero: ['ghost', 'smug'] },
  { card: '#e3d2fb', place: ['palace', 'day', 60, 130], hero: ['consort', 'bored'] },
  { card: '#ffe0c7', place: ['street', 'day', 60, 420], hero: ['oldWoman', 'smug'] },
  { card: '#fff1b8', place: ['heaven', 'day', 60, 420], hero: ['angel', 'shocked'] },
];

const image = (picture: Buffer, { x, y, width, height }: ViewBox) =>
  `<image x="${x}" y="${y}" width="${width}" height="${height}" href="data:image/png;base64,${picture.toString('base64')}"/>`;

const banner = ({ place: [name, palette, x, y], hero: [who, mood] }: Cover): Drawing =>
  drawing(
    () => {
      // Cut from the finished picture: what lies far outside a narrow window upsets the renderer.
      const whole = image(toPng(backdrop(name, palette), COVERED, { scale: 2 }), COVERED);
      const view = image(toPng(whole, { x, y, ...SEEN }, { scale: 2 }), BANNER);
      const drawn = drawCharacter(person(who, { mood }));
      const hero = group(`translate(524 ${ABOVE - boxOf(drawn).y * HERO}) scale(${HERO})`, drawn);
      const frame = `<clipPath id="banner"><rect width="${BANNER.width}" height="${BANNER.height}" rx="24"/></clipPath>`;
      return `${frame}<g clip-path="url(#banner)">${view}${hero}</g>`;
    },
    () => BANNER,
  );

const SECTION = [400, 218] as const;

export const STORY_PICTURES: Readonly<Record<string, Drawing>> = {
  ...Object.fromEntries(
    COVERS.flatMap((cover, i) => [
      [`bundle/local/plot/bg/bg_juqing${i + 1}`, drawUi('row', ...CARD, cover.card)],
      [`bundle/local/plot/banner/img_banner${i + 1}`, banner(cover)],
    ]),
  ),
  'bundle/local/plot/lv/bg_guanqia1': drawUi('row', ...SECTION, UI.paper),
  'bundle/local/plot/lv/bg_guanqia2': drawUi('row', ...SECTION, '#e7dcea'),
};
