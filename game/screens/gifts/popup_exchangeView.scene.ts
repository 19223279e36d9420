import { drawUi, person, UI } from '../../../art/index.ts';
import { block, screen } from '../../../workshop/kit/interface.ts';
import { component, picture, words } from '../../../workshop/kit/scene.ts';

const { act, popup } = screen('popup_exchangeView');

export default popup({
  title: '礼包码',
  close: 'btnClick_close',
  guests: [{ who: person('oldWoman', { mood: 'love', acts: { animation: 'clap' } }), waist: 350 }],
  blocks: [
    block(100, {
      editBoxExchange: picture(
        drawUi('field', 500, 100),
        { at: [0, 0], has: [component('EditBox', { placeholder: '请输入礼包码', maxLength: 40 })] },
        { text: words('', { letters: 34, color: UI.ink }, { at: [0, 0], size: [440, 50] }) },
      ),
    }),
    act('btnChange', 'primary', '兑换', 'btnClick_change'),
  ],
});
