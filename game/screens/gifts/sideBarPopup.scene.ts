// The gift behind a host's side bar: the way there, then the gift.

import { drawUi, type PropName, person, UI } from '../../../art/index.ts';
import { appIcon } from '../../../workshop/editions.ts';
import { type Block, block, screen, sign } from '../../../workshop/kit/interface.ts';
import { area, component, group, picture, type Thing, words } from '../../../workshop/kit/scene.ts';
import type { Items } from '../../common/scene.ts';

const STEP = 184;

/** The way in three pictures; the game is the one in the middle. */
export function wayToGift(gift: string): Block {
  const icon = (what: PropName) => picture(what, { at: [0, 52], size: 104 });
  const game = picture(appIcon, { at: [0, 52], size: 104, has: [component('logoCtl', { isSmallLogo: true })] });
  const steps = [
    [icon('icon:mobile-phone'), '打开首页\n侧边栏'],
    [game, '点击\n本游戏'],
    [icon('icon:old-key'), `${gift}\n到手`],
  ] as const;
  const step = (what: Thing, says: string, i: number): Items => ({
    card: picture(drawUi('card', 166, 190, { chosen: i === steps.length - 1 }), { at: [0, 40] }),
    icon: what,
    says: words(says, { letters: 28, lineHeight: 38 }, { at: [0, -96], size: [176, 80] }),
    ...(i > 0 && { arrow: picture(sign('next', UI.primary), { at: [-STEP / 2, 40], size: 50 }) }),
  });
  const row = steps.map(([what, says], i) => group(step(what, says, i), { at: [(i - 1) * STEP, 0] }));
  return block(270, Object.fromEntries(row.map((part, i) => [`step${i + 1}`, part])));
}

/** A picture that the popup brings along: each edition shows its own host. */
export const ownPicture: Block = block(270, { imgIcon: area([540, 270], { has: [component('Sprite')] }) });

export function sideBarPopup(name: string, ...way: readonly Block[]): Thing {
  const { act, popup } = screen(name);
  return popup({
    title: '侧边栏福利',
    close: 'btnClick_cancel',
    guests: [{ who: person('girl', { mood: 'joy', acts: { animation: 'wave' } }), scale: 1.1, waist: 420 }],
    blocks: [
      ...way,
      block(104, {
        ...act('btnGo', 'primary', '去侧边栏', 'btnClick_go').parts,
        ...act('btnGet', 'primary', '领取奖励', 'btnClick_get').parts,
      }),
    ],
  });
}
