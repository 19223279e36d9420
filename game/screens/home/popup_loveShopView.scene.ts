// Eight kinds of food for the family. Names and prices come from a table.

import { drawUi, type PropName, UI } from '../../../art/index.ts';
import { purse } from '../../../workshop/kit/gold.ts';
import { block, rimmed, screen } from '../../../workshop/kit/interface.ts';
import { group, picture, type Thing, words } from '../../../workshop/kit/scene.ts';

const { popup, press, tapped } = screen('popup_loveShopView');

const FOOD: readonly PropName[] = [
  'icon:red-apple',
  'icon:glass-of-milk',
  'icon:bread',
  'icon:poultry-leg',
  'icon:shortcake',
  'icon:bento-box',
  'icon:ice-cream',
  'icon:pot-of-food',
];
/** From this one on a video pays. */
const FIRST_FREE = 7;
const [WIDTH, HEIGHT] = [322, 172];

const price = (key: string): Thing =>
  group(
    {
      Background: picture(
        drawUi('button', 'secondary', 176, 92),
        { at: [0, 0] },
        {
          coin: picture(drawUi('coin', 20), { at: [-42, 5] }),
          lbGold: rimmed('', 'secondary', 34, { at: [22, 5], size: [84, 50] }),
        },
      ),
    },
    { at: [60, -22], size: [176, 92], has: [tapped('btnClick_gold', key)] },
  );

const item = (what: PropName, i: number): Thing => {
  const key = `${i + 1}`;
  return group(
    {
      plate: picture(drawUi('row', WIDTH, HEIGHT), { at: [0, 0] }),
      iconShow: picture(what, { at: [-101, 24], size: 92 }),
      [`loveBg${key}`]: group(
        {
          heart: picture(drawUi('heart', true, 14), { at: [-32, 0] }),
          lbLove: words('', { letters: 24, color: UI.wrong, align: 'left' }, { at: [32, 0], size: [84, 34] }),
        },
        { at: [-101, -50] },
      ),
      lbName: words('', { letters: 28 }, { at: [60, 50], size: [176, 40] }),
      ...(i + 1 < FIRST_FREE
        ? { btnGold: price(key) }
        : {
            btnVideo: press('video', '免费', 'btnClick_video', {
              at: [60, -22],
              width: 176,
              height: 92,
              letters: 28,
              data: key,
            }),
          }),
    },
    { at: [(i % 2 ? 0.5 : -0.5) * (WIDTH + 8), (1.5 - Math.floor(i / 2)) * (HEIGHT + 12)], size: [WIDTH, HEIGHT] },
  );
};

export default popup({
  title: '爱心商店',
  kind: 'rose',
  width: 714,
  close: 'btnClick_close',
  gap: 16,
  blocks: [
    block(64, { purse: purse('lbPurse', { at: [0, 12] }) }),
    block(4 * (HEIGHT + 12) - 12, {
      itemLayout: group(Object.fromEntries(FOOD.map((what, i) => [`${i + 1}`, item(what, i)]))),
    }),
  ],
});
