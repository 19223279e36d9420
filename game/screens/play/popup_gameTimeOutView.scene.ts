/*
 * Describes the layout of the popup for time run out: a clock, a video button for more time and a
 * restart. The class rewrites lbTime on start with the seconds really granted.
 */
import { drawIcon, person } from '../../../art/index.ts';
import { screen, show } from '../../../workshop/kit/interface.ts';

const { act, also, popup } = screen('popup_gameTimeOutView');

export default popup({
  title: '时间到！',
  kind: 'slate',
  guests: [{ who: person('man', { mood: 'shocked', wears: 'pyjamas', acts: { animation: 'scared' } }), scale: 0.95 }],
  blocks: [
    show('clock', drawIcon('alarm-clock')),
    act('btnAddTime', 'video', '增加30s', 'btnClick_addTime', { label: 'lbTime' }),
    also('btnClose', 'secondary', '重新开始', 'btnClick_close'),
  ],
});
