// The way to the gift behind a host's side bar, in three pictures.

import { drawUi, type PropName, person, UI } from '../../../art/index.ts';
import { block, screen, sign } from '../../../workshop/kit/interface.ts';
import { group, picture, type Thing, words } from '../../../workshop/kit/scene.ts';

const STEP = 184;

export function sideBarPopup(name: string, gift: string): Thing {
  const { act, popup } = screen(name);
  const steps: readonly (readonly [what: PropName, says: string])[] = [
    ['icon:mobile-phone', '打开首页\n侧边栏'],
    ['icon:video-game', '点击\n本游戏'],
    ['icon:old-key', `${gift}\n到手`],
  ];
  const last = steps.length - 1;
  return popup({
    title: '侧边栏福利',
    close: 'btnClick_cancel',
    guests: [{ who: person('girl', { mood: 'joy', acts: { animation: 'wave' } }), scale: 1.1, waist: 420 }],
    blocks: [
      block(
        270,
        Object.fromEntries(
          steps.map(([what, says], i) => [
            `step${i + 1}`,
            group(
              {
                card: picture(drawUi('card', 166, 190, { chosen: i === last }), { at: [0, 40] }),
                icon: picture(what, { at: [0, 52], size: 104 }),
                says: words(says, { letters: 28, lineHeight: 38 }, { at: [0, -96], size: [176, 80] }),
                ...(i > 0 && { arrow: picture(sign('next', UI.primary), { at: [-STEP / 2, 40], size: 50 }) }),
              },
              { at: [(i - 1) * STEP, 0] },
            ),
          ]),
        ),
      ),
      block(104, {
        ...act('btnGo', 'primary', '去侧边栏', 'btnClick_go').parts,
        ...act('btnGet', 'primary', '领取奖励', 'btnClick_get').parts,
      }),
    ],
  });
}
