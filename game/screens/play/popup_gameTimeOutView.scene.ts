import { drawIcon, person } from '../../../art/index.ts';
import { rimmed, screen, show } from '../../../workshop/kit/interface.ts';

const { act, also, popup } = screen('popup_gameTimeOutView');
const more = act('btnAddTime', 'video', '', 'btnClick_addTime');

export default popup({
  title: '时间到！',
  kind: 'slate',
  guests: [{ who: person('man', { mood: 'shocked', wears: 'pyjamas', acts: { animation: 'scared' } }), scale: 0.95 }],
  blocks: [
    show('clock', drawIcon('alarm-clock')),
    { ...more, parts: { ...more.parts, lbTime: rimmed('增加30s', 'video', 40, { at: [34, 5], through: true }) } },
    also('btnClose', 'secondary', '重新开始', 'btnClick_close'),
  ],
});
