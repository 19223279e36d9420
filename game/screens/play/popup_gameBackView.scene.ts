/*
 * Describes the layout of the pause popup as data: two wide buttons, then a row of three stickers.
 * Handlers and nodes are tied to the class popup_gameBackView by string alone, so renaming
 * btnShare, lbShare or a btnClick method has to be done on both sides.
 */
import { drawIcon, person } from '../../../art/index.ts';
import { block, screen } from '../../../workshop/kit/interface.ts';
import { component, group } from '../../../workshop/kit/scene.ts';

const { act, popup, sticker } = screen('popup_gameBackView');

export default popup({
  title: '休息一下',
  guests: [{ who: person('man', { mood: 'sleepy', wears: 'pyjamas', hair: 'messy' }), scale: 0.95 }],
  blocks: [
    act('btnClose', 'primary', '继续', 'btnClick_close'),
    act('btnReplay', 'secondary', '重玩', 'btnClick_replay'),
    block(140, {
      others: group(
        {
          btnSet: sticker(drawIcon('gear'), '设置', 'btnClick_set', {}, 92),
          btnClose2: sticker(drawIcon('left-arrow'), '返回', 'btnClick_close2', {}, 92),
          btnShare: sticker(drawIcon('mobile-phone-with-arrow'), '分享', 'btnClick_share', {}, 92, 'lbShare'),
        },
        { has: [component('Layout', { kind: 'row', spacingX: 60 })] },
      ),
    }),
  ],
});
