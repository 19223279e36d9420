// The tabs at the lower edge of the home screens.

import { drawIcon, drawUi, LIP, UI } from '../../art/index.ts';
import { atEdges, ground, screen, WIDEST } from '../../workshop/kit/interface.ts';
import { component, group, picture, type Thing, words } from '../../workshop/kit/scene.ts';

const { tapped } = screen('mainPageView');

/**
 * One tab, 150 wide: place 0 stands at -300, place 2 in the middle, place 4 at 300, which together
 * fill 750. mainPageView looks the parts up as Background/ and their name, so both have to stay as
 * they are. selectBg comes last and carries its own icon and title, because it covers the plain
 * ones; choosing a tab only changes its opacity. The name is also handed to btnClick_page with the
 * tap.
 */
const tab = (name: string, icon: string, title: string, place: number): Thing =>
  group(
    {
      Background: group({
        icon: picture(drawIcon(icon), { at: [0, 22], size: 72 }),
        lbName: words(title, { letters: 28, color: UI.soft }, { at: [0, -36] }),
        redNode: picture(drawUi('badge'), { at: [41, 51], hidden: true }),
        giftNode: picture('icon:wrapped-gift', {
          at: [42, 48],
          size: 50,
          hidden: true,
          has: [component('NodeAnimation', { motion: 'swing', size: 12, seconds: 0.8 })],
        }),
        lockNode: picture(drawUi('mark', 'lock', 'ink', 24), { at: [36, -2], hidden: true }),
        selectBg: group(
          {
            plate: picture(drawUi('row', 144, 200, UI.secondary), { at: [0, 0] }),
            face: picture(drawUi('row', 124, 190, '#8accff'), { at: [0, -4] }),
            icon: picture(drawIcon(icon), { at: [0, 50], size: 96 }),
            lbName: words(
              title,
              { letters: 28, color: UI.paper, rim: LIP.secondary },
              { at: [0, -36], size: [134, 40] },
            ),
          },
          { opacity: 0 },
        ),
      }),
    },
    { at: [-300 + place * 150, 72], size: [150, 152], has: [tapped('btnClick_page', name)] },
  );

/**
 * The keys of the tabs must match those of TABS in mainPageView. The two grounds come first, to
 * lie beneath the tabs. The edge reaches up to 152 and the cream to 144, which leaves a strip of 8
 * units visible along the top.
 */
export default group(
  {
    bar: group(
      {
        edge: ground(UI.edge, { at: [0, 76], size: [WIDEST, 152] }),
        cream: ground(UI.cream, { at: [0, 44], size: [WIDEST, 200] }), // reaches below the edge on long phones
        btnBuild: tab('btnBuild', 'house-with-garden', '家园', 0),
        btnPlot: tab('btnPlot', 'open-book', '剧情', 1),
        btnLevel: tab('btnLevel', 'brain', '闯关', 2),
        btnDailychallenge: tab('btnDailychallenge', 'calendar', '每日挑战', 3),
        btnTask: tab('btnTask', 'scroll', '任务', 4),
      },
      { size: [750, 0], anchor: [0.5, 0], has: atEdges({ bottom: 0 }) },
    ),
  },
  { size: [750, 1334], has: [component('mainPageView')] },
);
