// The settings. Who looks over the panel dances as long as there is music.

import { drawUi, person, type SignName, UI } from '../../art/index.ts';
import { type Block, block, screen } from '../../workshop/kit/interface.ts';
import { component, picture, type Thing, words } from '../../workshop/kit/scene.ts';
import type { Items } from '../common/scene.ts';

const { also, popup, tapped } = screen('popup_setView');
const [WIDTH, HEIGHT] = [540, 112];
const AT_THE_END = { at: [182, 2] } as const;

const option = (name: string, sign: SignName, says: string, has: Thing['place']['has'], states: Items): Block =>
  block(HEIGHT, {
    [name]: picture(
      drawUi('row', WIDTH, HEIGHT),
      { at: [0, 0], has },
      {
        sign: picture(drawUi('mark', sign, 'secondary', 34), { at: [-212, 2] }),
        words: words(says, { letters: 34, align: 'left' }, { at: [-16, 2], size: [288, 50] }),
        ...states,
      },
    ),
  });

/** Two pictures: what a tap would do is the name of what is shown. */
const sound = (what: 'music' | 'sound', sign: SignName, says: string): Block =>
  option(`btn_${what}`, sign, says, [tapped(`btnCLick_${what}`)], {
    [`${what}Close`]: picture(drawUi('toggle', true), AT_THE_END),
    [`${what}Open`]: picture(drawUi('toggle'), AT_THE_END),
  });

const toggle = (name: string, sign: SignName, says: string, handler: string): Block =>
  option(
    name,
    sign,
    says,
    [
      component('Toggle', {
        changes: [{ component: 'popup_setView', handler }],
      }),
    ],
    { off: picture(drawUi('toggle'), AT_THE_END), on: picture(drawUi('toggle', true), AT_THE_END) },
  );

export default popup({
  title: '设置',
  close: 'btnClick_close',
  gap: 14,
  guests: [
    {
      who: person('man', {
        slots: { headphones: { look: 'headphones' } },
        acts: {
          animation: { motion: 'dance', mood: 'joy' },
          quiet: { motion: 'idle', mood: 'asleep', hides: ['headphones'] },
        },
      }),
      scale: 0.92,
    },
  ],
  blocks: [
    sound('music', 'note', '音乐'),
    sound('sound', 'speaker', '音效'),
    toggle('toggleReplay', 'replay', '过关后重玩', 'toogleChange'),
    toggle('togglePath', 'modes', '显示关卡路径', 'toogleChange_path'),
    toggle('toggleErrorToEnd', 'close', '走错就失败', 'toogleChange_errorToEnd'),
    toggle('toggleOpenLoseView', 'tick', '显示失败弹窗', 'toogleChange_openLoseView'),
    also('btnExchange', 'secondary', '礼包码', 'btnClick_exchange'),
    block(34, { lbFiling: words('', { letters: 24, color: UI.soft }, { at: [0, 0], size: [540, 34] }) }),
  ],
});
