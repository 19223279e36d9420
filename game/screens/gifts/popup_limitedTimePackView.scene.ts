import { drawIcon, drawUi, person, UI } from '../../../art/index.ts';
import { block, say, screen, show } from '../../../workshop/kit/interface.ts';
import { picture, words } from '../../../workshop/kit/scene.ts';

const { act, popup } = screen('popup_limitedTimePackView');

export default popup({
  title: '限时礼包',
  kind: 'rose',
  festive: true,
  close: 'btnClick_close',
  guests: [{ who: person('boy', { mood: 'love', acts: { animation: 'happy' } }), scale: 1.1, waist: 420 }],
  blocks: [
    show('gift', drawIcon('wrapped-gift'), 210),
    say('lbGift', '全部关卡解锁进度+2'),
    block(56, {
      plate: picture(drawUi('pill', 330, 56), { at: [0, 0] }),
      lbLockTime: words('', { letters: 28, color: UI.paper }, { at: [0, 0], size: [310, 44] }),
    }),
    act('btnGet', 'primary', '免费领取', 'btnClick_get'),
  ],
});
